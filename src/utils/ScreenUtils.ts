import { Dimensions } from 'react-native'
import { letterScale, phoneIn } from '@/platform/system'

const { width, height, scale, fontScale } = Dimensions.get('window')
/** By how much letters turn out larger than the app sets them. */
const growth = fontScale * letterScale()

/** The window as it was at start: what is built from it at load doesn't change later. */
export const screenW = width
export const screenH = height
export const screenPxW = Math.round(width * scale)
export const screenPxH = Math.round(height * scale)

/** The canvas on which every size of the design is given. */
const CANVAS_W = 750
const CANVAS_H = 1334
const phone = phoneIn(width, height)
const phonePxW = Math.round(phone.width * scale)
const phonePxH = Math.round(phone.height * scale)
const fontRatio = Math.min(phone.width / CANVAS_W, phone.height / CANVAS_H)

// The whole part plus one, also for a size that is whole: the layouts count on it.
export const SW = (x: number) => Math.floor((x * phonePxW) / CANVAS_W / scale) + 1
export const SH = (x: number) => Math.floor((x * phonePxH) / CANVAS_H / scale) + 1
export const ST = (x: number) => Math.floor((x * fontRatio) / growth) + 1
/**
 * The `lineHeight` that fills a box of this height: phones enlarge it with the user's texts, and the box stays. Newer
 * Androids hardly enlarge a high line: a text in a high box also has `textAlignVertical: 'center'`.
 */
export const lineOf = (height: number) => height / growth
/** What a phone makes of a text's measure, for the texts that it leaves as they are: those of web views. */
export const enlarged = (size: number) => size * fontScale
/** The font size in which so many digits aren't cut within a width: that of `ST`, or as much smaller as it takes. */
export const sizeWithin = (width: number, digits: number, size: number) =>
  Math.min(ST(size), SW(width) / (digits * DIGIT) / growth)
/** The width of a bold digit, in heights of it, in the widest typeface of phones and browsers. */
const DIGIT = 0.7

/** A date, its milliseconds or (ten digits) seconds, or a text of either or of the form 2021-03-05 09:07:00. */
type Time = Date | number | string

export function toDate(time: Time) {
  if (time instanceof Date) return time
  const number = Number(time)
  if (!Number.isNaN(number)) return new Date(String(number).length === 10 ? number * 1000 : number)
  // Read by hand, since not every engine takes such a text, nor as local time.
  const [y, m = 1, d = 1, h = 0, i = 0, s = 0] = (String(time).match(/\d+/g) ?? []).map(Number)
  return new Date(y, m - 1, d, h, i, s)
}

export const twoDigits = (n: number) => String(n).padStart(2, '0')

/** The time in local time, {a} being the weekday; null without a time. */
export function parseTime(time?: Time | null, pattern = '{y}-{m}-{d} {h}:{i}:{s}') {
  if (!time) return null
  const date = toDate(time)
  const fields = {
    y: date.getFullYear(),
    m: twoDigits(date.getMonth() + 1),
    d: twoDigits(date.getDate()),
    h: twoDigits(date.getHours()),
    i: twoDigits(date.getMinutes()),
    s: twoDigits(date.getSeconds()),
    a: '日一二三四五六'[date.getDay()],
  }
  return pattern.replace(/\{[ymdhisa]*([ymdhisa])\}/g, (_, field: keyof typeof fields) => `${fields[field]}`)
}

/** How long ago a time in milliseconds was; from two days on the time itself. */
export function formatTime(ms: number, pattern?: string) {
  const seconds = (Date.now() - ms) / 1000
  if (seconds < 30) return '刚刚'
  if (seconds < 3600) return `${Math.ceil(seconds / 60)}分钟前`
  if (seconds < 86400) return `${Math.ceil(seconds / 3600)}小时前`
  if (seconds < 172800) return '1天前'
  const date = new Date(ms)
  if (pattern) return parseTime(date, pattern)
  return `${date.getMonth() + 1}月${date.getDate()}日${date.getHours()}时${date.getMinutes()}分`
}

export const formatTime1 = (text: string, pattern?: string) => formatTime(toDate(text).getTime(), pattern)

/** A count from 10001 on in whole tens of thousands. */
export const formatNum = (n: number | string) => (Number(n) >= 10001 ? `${Math.floor(Number(n) / 10000)}W` : n)

/** Leaves the pictures of server HTML nothing but their source, so that none is wider than the screen. */
export const addLink = (html: string) =>
  html.replace(/<img [^<>]*>/gi, (tag) => {
    const src = tag.match(/.*src=(["'])(.*?)\1/is)?.[2]
    return src === undefined ? tag : `<img src="${src.replaceAll('"', '&quot;')}" alt="" style="max-width: 100%;" />`
  })

const withOnePoint = (text: string) =>
  text.replace(/\./g, (point, at: number, all: string) => (at === all.indexOf('.') ? point : ''))

/** What stays of digits while they are typed, a point among them. */
export const checkDigits = (text: string) => withOnePoint(text.replace(/[^\d.]/g, '').replace(/^\./, ''))

/** What stays of a count while it is typed. */
export const checkCount = (text: string) => text.replace(/\D/g, '').replace(/^0/, '')

/** What stays of a price while it is typed. */
export const checkPrice = (text: string) =>
  withOnePoint(
    text
      .replace(/^\..*/, '0')
      .replace(/^0+(?=0\.|[1-9])/, '')
      .replace(/[^\d.*]/g, ''),
  )
    .replace(/^(\d+\.\d\d).*/, '$1')
    .replace(/^0([^.])$/, '$1')
