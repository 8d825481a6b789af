/** A capture may end with other codes too, as when the user leaves it. */
export const RemindCode = { passed: 0, timedOut: 36 } as const

export interface FaceResult {
  remindCode: number
  /** JPEG pictures in Base64, by their names. */
  images?: Record<string, string> | null
}

/** The check that a living person is in front of the camera, which a plain photo can't replace. */
export interface FaceCapture {
  /** Tells whether there is one to open. */
  open(): boolean
  /** Returns the listener's removal. */
  onResult(listener: (result: FaceResult) => void): () => void
}
