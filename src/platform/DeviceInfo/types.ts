export interface DeviceInfo {
  /** The app's version name. */
  getVersion(): string
  getModel(): string
  /** The 64-bit instruction sets of the device; none on a 32-bit one. */
  supported64BitAbis(): Promise<string[]>
}
