/*
 * Pins down the module helpers and the conversion between house numberings by worked examples.
 * Only the menu test needs a server, which a mocked transport plays; the others call the functions
 * directly, one of them under a faked clock.
 */
import { setTransport } from '@/api/client/operation'
import { convert, HouseListKind, HouseRouteKind, HouseServerKind, ShareTokenModule } from '@/utils/numberings'
import {
  getCityData,
  getFormData,
  getHasOpenModule,
  getShareTitle,
  getWorkTradeData,
  supplyData,
  timeFormat,
} from './ModuleHelpers'

// The entry without a type stays, '3' is open by `hand_switch`, 4 is closed by its 2, and 13
// belongs to no known module and so counts as closed.
test('a menu keeps what is open, nothing after a refusal, and learns of a lost request', async () => {
  const menu = [{ name: '扫码' }, { MODULE_TYPE: '3' }, { MODULE_TYPE: 4 }, { MODULE_TYPE: 13 }]
  const request = jest.fn()
  setTransport({ system: 'ios', request })
  request.mockResolvedValueOnce({ code: 200, data: { hand_switch: '1', job_switch: 2 } })
  expect(await getHasOpenModule(menu)).toEqual(menu.slice(0, 2))
  request.mockResolvedValueOnce({ code: 2000 })
  expect(await getHasOpenModule(menu)).toEqual([])
  request.mockRejectedValueOnce(new Error('offline'))
  await expect(getHasOpenModule(menu)).rejects.toThrow('offline')
})

// Fourteen characters stay whole and the fifteenth brings the cut. The emoji takes two UTF-16
// units, so the cut at 14 would halve it; the left half is dropped and 13 characters remain.
test.each([
  [3, '字'.repeat(14), `${'字'.repeat(14)}【二手市场】 欢乐集市`],
  [3, '字'.repeat(15), `${'字'.repeat(14)}···【二手市场】 欢乐集市`],
  [13, `${'字'.repeat(13)}😂`, `${'字'.repeat(13)}···【模块名不存在】 欢乐集市`],
])('the share title in module %s of %s', (type, title, whole) => expect(getShareTitle(type, title)).toBe(whole))

// 90061 is 86400 + 3600 + 60 + 1, one of each unit.
test.each([
  [59, '00天00小时00分59秒'],
  [90061, '01天01小时01分01秒'],
])('%s seconds are %s', (seconds, text) => expect(getFormData(seconds)).toBe(text))

// The second case shows the added hour carrying over into the next day, month and year.
test.each([
  ['2027-01-05T09:07', '2047-01-05 10:07'],
  ['2027-12-31T23:30', '2048-01-01 00:30'],
])('at %s pickers end at %s', (now, end) => {
  // A date and time without a zone is read as local time, so the result is the same wherever the
  // test runs.
  jest.useFakeTimers({ now: new Date(now) })
  expect(timeFormat()).toBe(end)
})

test('trees with missing levels still fill the wheels', () => {
  expect(getCityData([{ name: '省', children: [{ name: '市' }] }, { name: '岛' }])).toEqual([
    { 省: [{ 市: [] }] },
    { 岛: [] },
  ])
  // Kept in a variable because the blanks must also appear in the tree passed in, not only in the
  // result.
  const trades = [{ specialty_name: '其他' }]
  expect(getWorkTradeData(trades)).toEqual([{ 其他: [{ ' ': [''] }] }])
  expect(trades).toHaveProperty('0.children.0.children.0.specialty_name', '')
  expect(supplyData([{ specialty_id: 1, specialty_name: '其他' }])).toHaveProperty(
    '0.children.0.children.0.specialty_id',
    '',
  )
})

// Results stand in the order of the inputs: for the first numbering '3' becomes 2, though given as
// text, 6 becomes 3, and 5 has no counterpart.
test.each([
  [HouseServerKind, [1, 4, 2, 5, undefined, 3]],
  [HouseListKind, [1, 2, 3, 5, undefined, 4]],
  [ShareTokenModule, [7, 8, 9, 11, undefined, 10]],
])('the kinds of houses in another numbering, %#', (other, kinds) =>
  expect([1, 2, '3', 4, 5, 6].map((kind) => convert(kind, HouseRouteKind, other))).toEqual(kinds),
)
