/** Texts that outlive the app's run. */
export interface KeyValue {
  get(key: string): Promise<string | null>
  set(key: string, text: string): Promise<void>
  remove(key: string): Promise<void>
}
