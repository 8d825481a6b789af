import { int } from './values'

/** -1 when the first is older, 1 when it is newer. A part that begins with no digit decides nothing. */
export function compareVersions(a: string, b: string) {
  const [first, second] = [a.split('.'), b.split('.')]
  for (let i = 0; i < Math.max(first.length, second.length); i++) {
    const difference = int(first[i] ?? 0) - int(second[i] ?? 0)
    if (difference) return Math.sign(difference)
  }
  return 0
}
