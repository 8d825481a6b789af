// By what a shop tells its goods or services apart: keys, such as the colour, each with its values.
import { byId, region } from '../region'
import type { Offer } from './offers'

export interface SpecValue {
  id: number
  name: string
}
export interface SpecKey extends SpecValue {
  shop_id: number
  values: SpecValue[]
}

/** Far from the ids of the town's few. */
let lastId = 70_000
const numbered = (name: string): SpecValue => ({ id: ++lastId, name })

let keys: SpecKey[] = region.goods.flatMap(({ shop_id, spec_keys = [] }) =>
  spec_keys.map((key) => Object.assign(key, { shop_id })),
)

const keysOf = (shop_id: number) => keys.filter((key) => key.shop_id === shop_id)

export function newKey(shop_id: number, name: string) {
  const key: SpecKey = { ...numbered(name), shop_id, values: [] }
  keys.push(key)
  return key
}

export function newValue(key: SpecKey, name: string) {
  const value = numbered(name)
  key.values.push(value)
  return value
}

export const keyOf = (shop_id: number, id: string) => byId(keysOf(shop_id), id)

/** The key that has a value. */
const keyWith = (shop_id: number, valueId: string | number) =>
  keysOf(shop_id).find(({ values }) => values.some(({ id }) => String(id) === String(valueId)))

/** The town's have the id of their goods with two more digits, those that a shop has saved an `id` of their own. */
export const specIdOf = ({ id, specifications = [] }: Offer, index: number) =>
  specifications[index].id ?? id * 100 + index + 1

/** By the names that its values have now; nothing once one of them is gone. What the town tells apart has a name alone. */
export function specNameOf(shop_id: number, { name, values }: { name: string; values?: number[] }) {
  if (!values) return name
  const names = values.map((value) => keyWith(shop_id, value)?.values.find(({ id }) => id === value)?.name)
  return names.includes(undefined) ? undefined : names.join('-')
}

// What is gone already needs no refusal: the answer to its deletion may have been lost.
export function removeKey(shop_id: number, id: string) {
  keys = keys.filter((key) => key.shop_id !== shop_id || String(key.id) !== id)
}
export function removeValue(shop_id: number, id: string) {
  for (const key of keysOf(shop_id)) key.values = key.values.filter((value) => String(value.id) !== id)
}

/** Most specifications of the town have a name and no values. Their names become the values of one key. */
export function specKeysOf(offer: Offer) {
  const { shop_id, specifications = [] } = offer
  if (specifications.some(({ values }) => !values)) {
    const key = newKey(shop_id, '规格')
    for (const one of specifications) one.values = [newValue(key, one.name).id]
  }
  const used = specifications.flatMap(({ values = [] }) => values)
  return [...new Set(used.map((id) => keyWith(shop_id, id)))]
    .filter((key) => !!key)
    .map((key) => ({ ...key, values: key.values.filter(({ id }) => used.includes(id)) }))
}
