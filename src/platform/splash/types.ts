/** The picture that the system shows while the app starts. */
export interface Splash {
  /** From the first moment on, or the system hides it by itself. */
  keep(): void
  hide(): void
}
