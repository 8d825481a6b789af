import { byId, region, timeOf, timeText } from '.'
import { Refusal } from '../answers'
import { setClock } from '../clock'

// In the town it is past midnight, in Greenwich still the day before.
beforeAll(() => {
  jest.useFakeTimers()
  setClock(Date.parse('2027-01-01T01:30+08:00'))
})

test.each([
  ['now', '2027-01-01 01:30:00'],
  ['-20m', '2027-01-01 01:10:00'],
  ['+3h', '2027-01-01 04:30:00'],
  ['-1d', '2026-12-31 01:30:00'],
  ['08:00', '2027-01-01 08:00:00'],
  ['-2d 18:30', '2026-12-30 18:30:00'],
])('%s is %s', (relative, shown) => expect(timeText(timeOf(relative))).toBe(shown))

test('what is to come draws nearer', () => {
  const end = timeOf('+3h')
  setClock(end)
  expect(timeOf('+3h')).toBe(end)
})

test('a record is found by the text of its id, a missing one is refused', () => {
  expect(byId(region.shops, '301').name).toBe('老罗牛肉面')
  expect(() => byId(region.shops, '')).toThrow(Refusal)
})

test('every time in the files can be read, and every person and shop they name is there', () => {
  JSON.stringify(region, (field, value) => {
    if (/(^|_)at$/.test(field)) timeOf(value)
    if (/(person|owner|contact|agent|staff)_ids?$/.test(field)) [value].flat().forEach((id) => byId(region.people, id))
    if (/shop_ids?$/.test(field)) [value].flat().forEach((id) => byId(region.shops, id))
    return value
  })
})

test('within a file, each id stands for one record', () => {
  for (const records of Object.values(region)) {
    const ids = records.map(({ id }) => id)
    expect(ids).toEqual([...new Set(ids)])
  }
})
