/** Encrypts what must not lie readable in the storage. Its key never leaves the device's protected place. */
export interface Vault {
  /** The encrypted text, or null where nothing can be kept safe. */
  seal(text: string): Promise<string | null>
  /** The text again; rejects when the key is another one by now. */
  open(sealed: string): Promise<string>
}
