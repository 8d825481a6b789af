/** The picture that the system shows while the app starts. It stays until it is hidden. */
export interface Splash {
  hide(): void
}
