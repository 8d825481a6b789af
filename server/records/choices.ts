// What filters and forms of the recruitment offer. The town knows it by name, the wire wants ids.
import { region } from '../region'

const distinct = (names: string[]) => [...new Set(names)]

/** By the field of the facts that they are about. A choice's id is its place, from 1 on. */
export const choices = {
  education: ['初中', '高中', '中专', '大专', '本科', '硕士'],
  experience: ['应届', '1年以内', '1-3年', '3-5年', '5年以上'],
  gender: ['男', '女'],
  start: ['随时', '当天', '三天内', '一周内', '一个月内'],
  nature: distinct(region.companies.map(({ nature }) => nature)),
  size: ['20人以下', '20-99人', '100-499人', '500人以上'],
  industry: distinct(region.companies.map(({ industry }) => industry)),
}

/** Nothing, an empty text and 0 are no condition. */
const isSet = (id?: string) => !!Number(id)

export const isChosen = (field: keyof typeof choices, value?: string, id?: string) =>
  !isSet(id) || (!!value && choices[field][Number(id) - 1] === value)

/** Pay in a month: the text, from, and up to. */
export const SALARIES: [string, number, number][] = [
  ['3000元以下', 0, 3000],
  ['3000-5000元', 3000, 5000],
  ['5000-8000元', 5000, 8000],
  ['8000元以上', 8000, Infinity],
]

/** What a full month has of each. Work that is paid by the piece belongs to no band. */
const A_MONTH = new Map([
  ['月', 1],
  ['天', 22],
  ['小时', 22 * 8],
])

export function isPaid({ pay, per }: { pay: number[]; per: string }, id?: string) {
  if (!isSet(id)) return true
  const [, from, to] = SALARIES[Number(id) - 1] ?? []
  const [least, most] = [pay[0], pay[pay.length - 1]].map((sum) => sum * (A_MONTH.get(per) ?? NaN))
  return least < to && most > from
}

/** How many days ago at most. */
export const UPDATES: [string, number][] = [
  ['一天内', 1],
  ['三天内', 3],
  ['一周内', 7],
  ['一个月内', 30],
]

// Work functions: classes, each with those below it. No name stands for two of them.

const working = [...region.jobs, ...region.resumes].map(({ classes }) => classes)
const tops = distinct(working.map(([top]) => top))
const below = (top: string) => distinct(working.flatMap(([first, second]) => (first === top ? second : [])))
const functions = [...tops, ...tops.flatMap(below)]

const functionNode = (name: string, children: object[]) => ({
  specialty_id: functions.indexOf(name) + 1,
  specialty_name: name,
  children,
})

/** Of the functions that have these words in their name, or all of them. */
export const functionTree = (words = '') =>
  tops.flatMap((top) => {
    const found = below(top).filter((name) => (top + name).includes(words))
    return found.length
      ? functionNode(
          top,
          found.map((name) => functionNode(name, [])),
        )
      : []
  })

/** The ids come one by one or joined by commas. A class stands for those below it. */
export function hasFunction(classes: string[], ids = '') {
  const wanted = ids.split(',').filter(isSet)
  return !wanted.length || wanted.some((id) => classes.includes(functions[Number(id) - 1]))
}

/** The functions of what is done by the hour or the day. */
export const partTimeTypes = distinct(
  [...region.jobs, ...region.resumes].flatMap(({ kind, classes }) => (kind === 'partTime' ? classes[1] : [])),
).map((name) => ({ id: functions.indexOf(name) + 1, name }))
