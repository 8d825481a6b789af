/** The login with the phone's own number, which its carrier vouches for. */
export interface OneTap {
  /** The carrier's page asks the user, and then this address of the platform. A user who leaves it gives no result. */
  oneStepLogin(url: string): void
  /** Hears what the platform has answered, as JSON. Returns the listener's removal. */
  onResult(listener: (text: string) => void): () => void
}
