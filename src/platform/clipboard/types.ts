export interface Clipboard {
  /** The text in the clipboard; empty when there is none or the user keeps it to himself. */
  read(): Promise<string>
  write(text: string): Promise<void>
}
