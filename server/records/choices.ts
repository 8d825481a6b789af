// What filters and forms of the recruitment offer. The town knows it by name, the wire wants ids.
import { region } from '../region'

export const distinct = (names: string[]) => [...new Set(names)]

export interface Choice {
  id: number
  name: string
}

export const numbered = (names: string[], first = 1): Choice[] => names.map((name, i) => ({ id: first + i, name }))

/** By the field of the facts that they are about. */
export const choices = {
  education: numbered(['初中', '高中', '中专', '大专', '本科', '硕士']),
  experience: numbered(['应届', '1年以内', '1-3年', '3-5年', '5年以上']),
  gender: numbered(['男', '女']),
  start: numbered(['随时', '当天', '三天内', '一周内', '一个月内']),
  // The app begins with the last one.
  state: numbered(['在职，暂不考虑', '在职，考虑机会', '应届毕业生', '离职，随时到岗']),
  settle: numbered(['日结', '周结', '月结', '当次结', '完工结']),
  per: numbered(['小时', '天', '月', '次', '件']),
  political: numbered(['群众', '团员', '党员']),
  // The app begins with the first one, by its number.
  marital: numbered(['未婚', '已婚', '离异'], 13),
  nature: numbered(distinct(region.companies.map(({ nature }) => nature))),
  size: numbered(['20人以下', '20-99人', '100-499人', '500人以上']),
  industry: numbered(distinct(region.companies.map(({ industry }) => industry))),
}

export const nameOf = (rows: Choice[], id?: string) => rows.find((row) => String(row.id) === id)?.name

/** Empty for what isn't offered: the town's people put some things in their own words. */
export const idOf = (rows: Choice[], name?: string) => rows.find((row) => row.name === name)?.id ?? ''

/** Nothing, an empty text and 0 are no condition. */
export const isSet = (id?: string) => !!Number(id)

export const isChosen = (field: keyof typeof choices, value?: string, id?: string) =>
  !isSet(id) || (!!value && nameOf(choices[field], id) === value)

/** From, and up to. */
type Pay = number[]

export const payText = ([from, to = from]: Pay, unit = '元') =>
  from === 0
    ? `${to}${unit}以下`
    : to === Infinity
      ? `${from}${unit}以上`
      : `${[...new Set([from, to])].join('-')}${unit}`

/** A choice of sums or sizes, from each of the limits up to the next. */
export function bands(unit: string, ...limits: number[]) {
  const pays = [0, ...limits].map((from, i): Pay => [from, limits[i] ?? Infinity])
  const offered = numbered(pays.map((pay) => payText(pay, unit)))
  const isWithin = (sum: number, [from, to]: Pay) => sum >= from && sum < to
  return {
    offered,
    payOf: (id?: string): Pay | undefined => pays[Number(id) - 1],
    bandOf: ([least]: Pay): Choice | undefined => offered[pays.findIndex((pay) => isWithin(least, pay))],
  }
}

/** What someone may earn, as the forms offer it: by the month, or else for each hour, day or piece. */
export const monthlyPay = bands('元', 3000, 5000, 8000)
export const partTimePay = bands('元', 20, 50, 100, 200, 500)

/** What a full month has of each. Work that is paid by the piece belongs to no band. */
const A_MONTH = new Map([
  ['月', 1],
  ['天', 22],
  ['小时', 22 * 8],
])

export function isPaid({ pay, per }: { pay: number[]; per: string }, id?: string) {
  if (!isSet(id)) return true
  const [from, to] = monthlyPay.payOf(id) ?? []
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
const functions = numbered([...tops, ...tops.flatMap(below)])

const functionNode = (name: string, children: object[]) => ({
  specialty_id: idOf(functions, name),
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
  return !wanted.length || wanted.some((id) => classes.includes(nameOf(functions, id)!))
}

/** Without the classes above them. */
export const functionsIn = (classes: string[]) =>
  functions.filter(({ name }) => classes.includes(name) && !tops.includes(name))

/** What someone has chosen, each below its class. */
export const classesOf = (ids = '') =>
  ids.split(',').flatMap((id) => {
    const name = nameOf(functions, id)
    const top = tops.find((one) => name && below(one).includes(name))
    return name && top ? [top, name] : []
  })

const partTimeNames = [...region.jobs, ...region.resumes].flatMap(({ kind, classes }) =>
  kind === 'partTime' ? classes[1] : [],
)

/** The functions of what is done by the hour or the day. */
export const partTimeTypes = functions.filter(({ name }) => partTimeNames.includes(name))
