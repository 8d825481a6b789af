import { asker, askFor } from './screens'

let end = () => {}
export const firstRow = new Promise<void>((resolve) => (end = resolve))

/** The home shows its first row, or has nothing to show. */
export const showFirstRow = () => end()

/** Does what the start can do without: once the home shows its first row, later on at once, for the screen of now. */
export function afterFirstRow(deed: () => unknown) {
  const screen = asker()
  void firstRow.then(() => askFor(screen, deed))
}
