/** Texts that outlive the app's run. */
export interface KeyValue {
  get(keys: string[]): Promise<(string | null)[]>
  set(key: string, text: string): Promise<void>
  remove(key: string): Promise<void>
}
