/** Links that open the app, shared pages and push messages, and links by which the app opens others. */
export interface Links {
  /** The link by which the app begins, if there is one. An app that has ended and begins anew has none. */
  first(): Promise<string | null>
  /** Links that come later. Heard for as long as the app's window is there. Returns the listener's removal. */
  onLink(listener: (url: string) => void): () => void
  /** Puts a place, "HouseInfo?id=3", into the app's own address; an empty one is its start. No listener hears of it. */
  show(place: string): void
  canOpen(url: string): Promise<boolean>
  /** Opens a web page, the dialler ("tel:"), on phones another app by its scheme. Fails for what can't be opened. */
  open(url: string): Promise<void>
}
