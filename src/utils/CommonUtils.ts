import * as ScreenUtils from './ScreenUtils'
import { Storage } from './Storage'
import type { Id } from './values'

export { parseTime } from './ScreenUtils'

export const checkIsLogin = () =>
  Storage.load<{ user_token?: string }>('AppUserInfo')
    .then((user) => !!user.user_token)
    .catch(() => false)

let pressable = true

/** Whether a press counts: one anywhere in the app shuts out all others for two seconds. */
export function preventclick() {
  if (!pressable) return false
  pressable = false
  setTimeout(() => (pressable = true), 2000)
  return true
}

/** A time left, given in seconds, as 1天02:03:04; what the pattern lacks of "dd hh:mm:ss" is left out. */
export function formatTimestamp(seconds: number, pattern = 'dd hh:mm:ss') {
  const part = (unit: number, most: number) => ScreenUtils.twoDigits(Math.floor(seconds / unit) % most)
  return (
    pattern &&
    pattern.replace(
      /^(dd[ -:]+)?(?:hh([ -:])+)?(?:mm([ -:])+)?(?:ss)?/,
      (_, days?: string, afterHours?: string, afterMinutes?: string) =>
        (days ? `${Math.floor(seconds / 86400)}天` : '') +
        (afterHours ? part(3600, 24) + afterHours : '') +
        (afterMinutes ? part(60, 60) + afterMinutes : '') +
        part(1, 60),
    )
  )
}

/** The time above a chat message; none above one that has just been sent. */
export function formatChatTime(ms: number) {
  if (Date.now() - ms < 1200) return ''
  const date = new Date(ms)
  const isToday = date.toDateString() === new Date().toDateString()
  return (isToday ? '' : `${date.getMonth() + 1}月${date.getDate()}日 `) + ScreenUtils.parseTime(date, '{h}:{i}')
}

/** As that of ScreenUtils, for a time in seconds. */
export const formatTime = (seconds: number, pattern?: string) => ScreenUtils.formatTime(seconds * 1000, pattern)

type Row = Record<string, unknown>

// Ids come as numbers or as texts.
const same = (a: unknown, b: unknown) => String(a) === String(b)
const childrenOf = (row: Row, children: string) => (row[children] ?? []) as Row[]

/** Builds a tree out of rows that name their parent. It changes the rows: they get children, level and ids as texts. */
export function list2Tree(
  list: Row[],
  { id, pId, child, level } = { id: 'id', pId: 'parentId', child: 'children', level: 'level' },
) {
  let waiting = list
  const grow = (node: Row, depth: number) => {
    const parents = depth ? [node[id]] : [0, false, null, undefined, '']
    const found = waiting.filter((row) => parents.some((parent) => same(parent, row[pId])))
    waiting = waiting.filter((row) => !found.includes(row))
    for (const row of found) {
      if (typeof row[id] === 'number') row[id] = String(row[id])
      if (typeof row[pId] === 'number') row[pId] = String(row[pId])
    }
    if (found.length || !node[child]) node[level] = depth
    if (found.length) node[child] = [...childrenOf(node, child), ...found]
    for (const next of childrenOf(node, child)) grow(next, depth + 1)
    return node
  }
  return grow({ [id]: false, [child]: [] }, 0)
}

/** The ids from the topmost ancestor down to the row with this id. */
export function findAllParents(id: unknown, list: Row[], keys = { id: 'id', pId: 'parentId' }): unknown[] {
  const row = id ? list.find((one) => same(one[keys.id], id)) : undefined
  return row ? [...findAllParents(row[keys.pId], list, keys), row[keys.id]] : []
}

/** The nodes from the top of the tree down to the one with this id. */
export function findTreeNode(tree: Row[], id: Id, keys = { id: 'id', children: 'children' }): Row[] {
  for (const node of tree) {
    if (same(node[keys.id], id)) return [node]
    const path = findTreeNode(childrenOf(node, keys.children), id, keys)
    if (path.length) return [node, ...path]
  }
  return []
}

/** A map whose keys count as texts. */
export function getMap<Value>() {
  const map = new Map<string, Value>()
  return {
    put: (key: Id, value: Value) => void map.set(String(key), value),
    get: (key: Id) => map.get(String(key)),
    remove: (key: Id) => void map.delete(String(key)),
    /** Of an empty map one empty text. */
    keyset: () => (map.size ? [...map.keys()] : ['']),
  }
}
