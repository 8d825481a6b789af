/*
 * Checks how presses change the chosen places and how saved ids are found again among the options.
 */
import { placesIn, press } from './moreFilter'

test.each([
  ['joins the others', [2, 5], [3], [2, 5, 3]],
  ['leaves at a second press', [0], [2, 5, 2], [5]],
  ['takes the place of the first', [0], [3], [3]],
  ['gives way to the first', [2, 5], [0], [0]],
  ['leaves the first behind when it was the last', [4], [4], [0]],
])('a pressed label %s', (_, places, presses, after) => expect(presses.reduce(press, places)).toEqual(after))

// '5,3' gives [2, 0], in the order of the ids and not of the options; an unknown id falls back to
// the first.
test.each([
  ['5,3', [2, 0]],
  ['9', [0]],
  [undefined, [0]],
])('what was chosen before, %s, is found among the options', (ids, places) => {
  const options = [{ label_id: 3 }, { label_id: 4 }, { label_id: 5 }]
  const group = { title: '标签', field: 'label_id', idKey: 'label_id', nameKey: 'label_name', options }
  expect(placesIn(group, ids ? { label_id: ids } : {})).toEqual(places)
})
