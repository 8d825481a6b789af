/** A plate's `is_ev`. */
export const PlateType = { newEnergy: 1, ordinary: 2 } as const

/** A plate as it is being typed. */
export interface Plate {
  type: number
  /** After the province, from the first cell on and without gaps. */
  letters: string
  /** The cell that the next key goes into. Past the last one, none is marked. */
  marked: number
}

const lengthOf = ({ type }: Plate) => (type === PlateType.newEnergy ? 7 : 6)

/** Joined, they are what is sent: with "新" for a missing last letter, or six would pass as an ordinary plate. */
export const cellsOf = (plate: Plate) =>
  Array.from({ length: lengthOf(plate) }, (_, at) => plate.letters[at] ?? (at === 6 ? '新' : ''))

export const mark = (plate: Plate, cell: number): Plate => ({ ...plate, marked: Math.min(cell, plate.letters.length) })

function write(plate: Plate, key: string): Plate {
  const { letters, marked } = plate
  const last = lengthOf(plate) - 1
  if (marked > last) return plate
  return {
    ...plate,
    letters: letters.slice(0, marked) + key + letters.slice(marked + 1),
    marked: marked < letters.length ? Math.min(marked + 1, last) : marked + 1,
  }
}

function erase(plate: Plate): Plate {
  const letters = plate.letters.slice(0, -1)
  return { ...plate, letters, marked: letters.length }
}

/** Presses the keys by which a field's text has become another, wherever its caret stood. */
export function typeInto(plate: Plate, before: string, after: string) {
  const [gone, come] = [[...before], [...after]]
  while (gone.length && gone[0] === come[0]) for (const text of [gone, come]) text.shift()
  while (gone.length && gone.at(-1) === come.at(-1)) for (const text of [gone, come]) text.pop()
  return [...come.join('').replace(/\s/g, '').toUpperCase()].reduce(write, gone.reduce(erase, plate))
}
