export interface BackKey {
  /** The handler added last is asked first; one that returns true has used the press. Returns its removal. */
  onPress(handler: () => boolean): () => void
}
