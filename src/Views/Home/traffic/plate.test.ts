/*
 * Runs plates through `mark` and `typeInto`, then compares the joined cells and the marked
 * position, so it covers what is shown and where the next key goes.
 */
import { cellsOf, mark, PlateType, typeInto } from './plate'

const { ordinary, newEnergy } = PlateType

test.each([
  ['a full plate takes no more', ordinary, '', 0, 'ab123cd', 'AB123C', 6],
  ['a missing last letter shows', newEnergy, '', 0, 'ad1234', 'AD1234新', 6],
  ['the first key keeps a stored plate', ordinary, 'A6K213', 0, 'b', 'B6K213', 1],
  ['a half-typed plate is corrected in place', ordinary, 'A6K2', 1, 'x', 'AXK2', 2],
  ['a tap further on marks the first empty cell', newEnergy, 'AD', 6, '5', 'AD5新', 3],
  ['correcting stays in the last cell', ordinary, 'A6K213', 4, 'xyz', 'A6K2XZ', 5],
])('%s', (_, type, letters, tapped, keys, sent, marked) => {
  const plate = typeInto(mark({ type, letters, marked: 0 }, tapped), ' ', ` ${keys}`)
  expect([cellsOf(plate).join(''), plate.marked]).toEqual([sent, marked])
})

test('erasing empties the last letter and marks its cell', () => {
  // One space fewer counts as one erased character: seven letters become six, the mark moves to
  // cell 6, and that cell shows 新.
  const plate = typeInto({ type: newEnergy, letters: 'AD50917', marked: 0 }, '  ', ' ')
  expect([cellsOf(plate).join(''), plate.marked]).toEqual(['AD5091新', 6])
})
