/** Links that open the app, shared pages and push messages, and links by which the app opens others. */
export interface Links {
  /** The link that started the app, if one did. */
  first(): Promise<string | null>
  /** Links that come while the app runs. Returns the listener's removal. */
  onLink(listener: (url: string) => void): () => void
  /** Hands a link to the system: "tel:" opens the dialler. */
  open(url: string): Promise<void>
}
