/** Ids and flags come as numbers or as texts, from links always as texts. 0 is a real id. */
export type Id = number | string

export const int = (value: unknown) => parseInt(String(value), 10)

/** The server's yes; its no is 2, seldom 0. */
export const isOne = (value: unknown) => String(value) === '1'

export const isRecord = (value: unknown): value is Record<string, unknown> => !!value && typeof value === 'object'

/** Whether the server has told a sum. */
export const isSum = (amount: unknown) => !Number.isNaN(parseFloat(String(amount)))

/** A sum within a text. What the server leaves out is 0. */
export const yuan = (amount?: Id | null, sign = '¥') => sign + (amount ?? 0)

/** By value, 3 being "3". */
export const isSame = (a: unknown, b: unknown): boolean =>
  isRecord(a) && isRecord(b)
    ? Object.keys({ ...a, ...b }).every((field) => isSame(a[field], b[field]))
    : String(a ?? undefined) === String(b ?? undefined)

/** Counts come as texts too, and may lack. */
export const plus = (count: unknown, more: number) => Math.max(0, (int(count) || 0) + more)

export const within = (least: number, value: number, most: number) => Math.max(least, Math.min(value, most))

/** Where a record has no list, the server may send anything in its place. */
export const listOf = <Item>(list?: Item[]) => (Array.isArray(list) ? list : [])
