import { hasOpened } from './hasOpened'

test.each([
  ['2021-03-05', true],
  ['2021年3月5日', true],
  ['2021-03-05 09:00:00', true],
  ['2199-03-05', false],
  ['2021年底', false],
  ['待定', false],
  ['', false],
  [undefined, false],
])('a development that opens on %s has opened: %s', (opening_time, expected) => {
  expect(hasOpened(opening_time)).toBe(expected)
})
