import { Image } from 'react-native'
import { computeImageSize } from './computeImageSize'
import { addLink, checkPrice, formatNum, formatTime, formatTime1, parseTime, SW } from './ScreenUtils'

/** The module as it loads on a phone of 375 × 667 points. */
async function onPhone(fontScale: number): Promise<typeof import('./ScreenUtils')> {
  jest.resetModules()
  const { Dimensions } = await import('react-native')
  Dimensions.set({ window: { width: 375, height: 667, scale: 2, fontScale } })
  return import('./ScreenUtils')
}

test('sizes of the canvas become points of the phone, each up to the next whole one', async () => {
  const { SW, SH, ST } = await onPhone(1)
  expect([SW(0), SW(30), SW(750), SW(-160), SH(90), ST(28)]).toEqual([1, 16, 376, -79, 46, 15])
})

test('the user’s larger text size doesn’t break the layout', async () => {
  const { ST, lineOf } = await onPhone(1.3)
  expect([ST(28), lineOf(26)]).toEqual([11, 20])
})

test('a picture keeps its proportions, and one that can’t be read is as small as can be', async () => {
  const getSize = jest.spyOn(Image, 'getSize')
  getSize.mockImplementationOnce((_uri, done) => done?.(200, 100))
  expect(await computeImageSize('a.png', 300)).toEqual({ width: SW(300), height: SW(150) })
  getSize.mockImplementationOnce((_uri, _done, fail) => fail?.(new Error()))
  expect(await computeImageSize('gone.png', 300)).toEqual({ width: 1, height: 1 })
})

const sunday = new Date(2021, 2, 7, 9, 7, 5)
test.each([
  [sunday, undefined, '2021-03-07 09:07:05'],
  [sunday.getTime(), undefined, '2021-03-07 09:07:05'],
  [sunday.getTime() / 1000, undefined, '2021-03-07 09:07:05'],
  [String(sunday.getTime() / 1000), undefined, '2021-03-07 09:07:05'],
  ['2021-03-07 09:07:05', undefined, '2021-03-07 09:07:05'],
  ['2021-03-07', undefined, '2021-03-07 00:00:00'],
  [sunday, '{m}/{dd} 周{a}', '03/07 周日'],
  ['', undefined, null],
  [0, undefined, null],
  [null, undefined, null],
])('parseTime(%p, %p) gives %p', (time, pattern, text) => {
  expect(parseTime(time, pattern)).toBe(text)
})

describe('how long ago', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2021, 2, 7, 9, 7, 5) }))
  afterEach(() => jest.useRealTimers())

  test.each([
    [-60, '刚刚'],
    [29, '刚刚'],
    [30, '1分钟前'],
    [3599, '60分钟前'],
    [3600, '1小时前'],
    [3601, '2小时前'],
    [86400, '1天前'],
    [172800, '3月5日9时7分'],
  ])('%d seconds: %s', (seconds, text) => {
    expect(formatTime(Date.now() - seconds * 1000)).toBe(text)
  })

  test('takes a date text and a pattern', () => {
    expect(formatTime1('2021-03-07 08:07:05')).toBe('1小时前')
    expect(formatTime1('2021-03-05 09:07:05', '{m}-{d}')).toBe('03-05')
  })
})

test.each([
  [10000, 10000],
  [10001, '1W'],
  ['99999', '9W'],
])('formatNum(%p) gives %p', (n, text) => {
  expect(formatNum(n)).toBe(text)
})

const img = (src: string) => `<img src="${src}" alt="" style="max-width: 100%;" />`
test.each([
  ['<p>a</p><IMG width="9" src="a.png" height=9><b>c</b>', `<p>a</p>${img('a.png')}<b>c</b>`],
  ['<img src="a.png"/><img src="b.png"/>', img('a.png') + img('b.png')],
  ['<img src="small.png" data-src="big.png">', img('big.png')],
  [`<img src='a" onerror="alert(1)'>`, img('a&quot; onerror=&quot;alert(1)')],
  ['<img src=a.png>', '<img src=a.png>'],
])('addLink(%s)', (html, result) => {
  expect(addLink(html)).toBe(result)
})

test.each([
  ['', ''],
  ['.5', '0'],
  ['0.5', '0.5'],
  ['00.5', '0.5'],
  ['05', '5'],
  ['00', '0'],
  ['12.345', '12.34'],
  ['1..2', '1.2'],
  ['1.2.3', '1.23'],
  ['abc12', '12'],
  ['3*4', '3*4'],
])('checkPrice(%p) gives %p', (typed, text) => {
  expect(checkPrice(typed)).toBe(text)
})
