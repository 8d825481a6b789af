import { listOf, type Id } from '@/utils/values'

/** What goods or services are told apart by, such as the colour. */
export interface SpecKey {
  spec_key_id: Id
  key_name: string
  spec_value_list: SpecValue[]
}
export interface SpecValue {
  spec_value_id: Id
  value_name: string
}

/** Something that comes with what is sold. */
export interface Contained {
  contain_goods_name: string
  /** In yuan. */
  contain_goods_price: string
  contain_goods_num: string
}

/** What each specification has, or all that is sold where there is only one. */
const UNPRICED = {
  supply_price: '',
  goods_price: '',
  market_price: '',
  goods_stock: '',
  spec_pic: '',
  contain_goods_id: [] as Contained[],
}
export type Priced = typeof UNPRICED

/** One value of every key. What else the server knows of it goes back with it. */
export interface SpecRow extends Priced {
  /** Of the server; missing for a new one. */
  id?: Id
  /** It is told by these: "12:40". */
  spec_value_ids: string
  /** "红-XL" */
  specValues: string
  total: SpecValue[]
  status: Id
}

export const NO_SPECS = {
  ...UNPRICED,
  /** A `GoodsSpec`. */
  goods_spec: 1 as Id,
  spec_list: [] as SpecKey[],
  goods_spec_list: [] as SpecRow[],
}
/** The part of a form that says how something is sold. */
export type Specs = typeof NO_SPECS

/**
 * A row for every combination of the keys' values, the last key's change fastest. What a combination had `before` it keeps
 * but for its name; with another key all are new.
 */
export function rowsOf(keys: SpecKey[], before: Partial<SpecRow>[]): SpecRow[] {
  const lists = keys.map(({ spec_value_list }) => listOf(spec_value_list)).filter(({ length }) => length)
  if (!lists.length) return []
  const combinations = lists.reduce<SpecValue[][]>(
    (rows, values) => rows.flatMap((row) => values.map((value) => [...row, value])),
    [[]],
  )
  return combinations.map((total) => {
    const spec_value_ids = total.map((value) => value.spec_value_id).join(':')
    const specValues = total.map((value) => value.value_name).join('-')
    const known = before.find((row) => row.spec_value_ids === spec_value_ids)
    return { ...UNPRICED, status: 1, ...given(known), spec_value_ids, specValues, total }
  })
}

const given = (row: object = {}) =>
  Object.fromEntries(Object.entries(row).filter(([, value]) => value !== undefined && value !== null))

/** As the server's records tell it. */
export interface ToldSpecs extends Partial<Omit<Specs, 'contain_goods_id'>> {
  goods_contain_info?: Contained[]
  /** With one specification it may be missing or an empty list. */
  goods_spec_info?: { spec_key_value?: SpecKey[]; goods_spec?: Partial<SpecRow>[] } | null
}

/** As a form holds it. */
export function specsOf({ goods_spec_info, goods_contain_info }: ToldSpecs) {
  const spec_list = listOf(goods_spec_info?.spec_key_value)
  return {
    spec_list,
    goods_spec_list: rowsOf(spec_list, listOf(goods_spec_info?.goods_spec)),
    contain_goods_id: listOf(goods_contain_info),
  }
}
