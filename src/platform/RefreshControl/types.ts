/** Given to a scrolling view as its `refreshControl`: a pull at its upper end reloads what it shows. */
export interface Refreshing {
  /** The mark shows. */
  refreshing: boolean
  onRefresh(): void
  color: string
}
