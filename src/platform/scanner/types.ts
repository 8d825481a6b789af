/** What the camera on the phone's back sees, and the codes in it: QR codes and all kinds of bar codes. It fills its box. */
export interface ScannerProps {
  /** Hears of a code again and again, for as long as it is in view. */
  onRead(text: string): void
  /** There is no camera that it may use, or nothing to read with. */
  onFail(): void
}
