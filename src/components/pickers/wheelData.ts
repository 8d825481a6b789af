/** What wheels show: texts, or records of one key each, whose key is the text and whose value fills the next wheel. */
export type WheelData = (string | { [text: string]: WheelData })[]

/** An entry that a wheel should show: by its text, and by its position where a text occurs more than once. */
export interface Wanted {
  text: string
  position?: number
}

const textOf = (entry: WheelData[number]) => (typeof entry === 'string' ? entry : Object.keys(entry)[0])

/** Follows the wanted entries from wheel to wheel. Where one isn't there, the wheel shows its first entry. */
export function followWheels(data: WheelData, wanted: Wanted[]) {
  const columns: string[][] = []
  const indexes: number[] = []
  let next: WheelData | undefined = data
  while (next) {
    const texts: string[] = next.map(textOf)
    const { text, position = -1 } = wanted[columns.length] ?? {}
    const at = text !== undefined && texts[position] === text ? position : Math.max(0, texts.indexOf(text ?? ''))
    const entry: WheelData[number] | undefined = next[at]
    columns.push(texts)
    indexes.push(at)
    next = typeof entry === 'object' ? entry[texts[at]] : undefined
  }
  const values = columns.map((texts, i) => texts[indexes[i]])
  return { columns, indexes, values, isComplete: columns.every((texts) => texts.length > 0) }
}
