import { kindOf } from './ways'

test.each([
  [[], 1],
  [[1, '1'], 1],
  [['1,2', '1,2'], '1,2'],
  [['1,2', 1], 1],
  [[4, '1,2'], 4],
  [[1, 2], 2],
  [[1, 4, 1], 2],
])('lines of the kinds %j make an order of kind %j', (kinds, kind) => {
  expect(kindOf(kinds.map((goods_type) => ({ goods_type })))).toBe(kind)
})
