interface Transfer {
  url: string
  /** The file on the phone, and the form's field for it. */
  uri: string
  field: string
  /** Of the file, where the system doesn't know it. */
  mimeType: string
  texts: Record<string, string>
  /** From 0 to 1. */
  onProgress(share: number): void
  signal: AbortSignal
}

/** Posts a file as a multipart form, without reading it here. Rejects when it fails or is cancelled. */
export type SendFile = (transfer: Transfer) => Promise<{ status: number; body: string }>
