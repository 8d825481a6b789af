// What shops ask for sending their goods: schemes, each with a rule for the whole country and others for some regions.
import { centsOf } from '../money'
import { note } from '../notes'
import { provinces, type Place } from './country'
import type { Form } from './forms'
import { CITY, PROVINCE } from './places'

/** As a form has sent it, but for its id. What is changed becomes a new one. */
export type FreightRule = Form & { template_id: string }

export interface FreightScheme {
  id: number
  shop_id: number
  name: string
  isFree: boolean
  /** That for the whole country stands first. */
  rules: FreightRule[]
  state?: string
}

let lastSchemeId = 0
let lastRuleId = 0

/** Those that the scheme `had` keep their ids. */
export const rulesOf = (sent: Form[], had: FreightRule[] = []): FreightRule[] =>
  sent.map(({ id, ...rule }) => {
    const isKept = had.some(({ template_id }) => template_id === id)
    return { ...rule, template_id: isKept ? id! : String(++lastRuleId) }
  })

type NewScheme = Omit<FreightScheme, 'id' | 'rules'> & { rules: Form[] }
const made = (scheme: NewScheme): FreightScheme => ({ ...scheme, id: ++lastSchemeId, rules: rulesOf(scheme.rules) })

const costs = (first: number, further: number) => ({
  first_count: '1',
  first_freight_fee: first.toFixed(2),
  keep_count: '1',
  keep_freight_fee: further.toFixed(2),
})
const EVERYWHERE = { address: '全国', province_id: '0', city_id: '' }

/** A province or one of its cities, as the app's picker tells it. */
function areaOf(province: string, city = '全部') {
  const { id, within } = provinces.find(({ name }) => name === province)!
  return {
    address: `${province}${city}全部`,
    province_id: String(id),
    city_id: String(within.find(({ name }) => name === city)?.id ?? 0),
    region_id: '0',
    street_name: '全部',
    allAddressInfo: `${province}${city}全部全部`,
  }
}

export const freightSchemes = [
  {
    shop_id: 301,
    name: '真空包装寄全国',
    isFree: false,
    rules: [
      { ...EVERYWHERE, ...costs(12, 5) },
      { ...areaOf(PROVINCE, CITY), ...costs(6, 1) },
      { ...areaOf('岚山省'), ...costs(9, 3) },
    ],
  },
  { shop_id: 301, name: '老顾客包邮', isFree: true, rules: [] },
  {
    shop_id: 301,
    name: '冷链（加冰袋和泡沫箱，只发次日能到的地方）',
    isFree: false,
    rules: [{ ...EVERYWHERE, ...costs(28, 10) }],
  },
].map(made)
note(
  'shops',
  "The shopOwner's freight",
  'has three schemes: one with rules for two regions (goods 2181 and 2189), one free',
)

export const addScheme = (scheme: NewScheme) => void freightSchemes.push(made(scheme))

interface Sent {
  freight_id?: number | string
  deliver_plan?: number | string
}

/** That by which goods are sent. It may have been deleted since. */
const schemeOf = ({ freight_id }: Sent) => freightSchemes.find((scheme) => scheme.id === Number(freight_id))

export function freightOf(goods: Sent) {
  const { id = '', name = '' } = schemeOf(goods) ?? {}
  return { freight_id: id, freight_name: name }
}

const EXPRESS = 1

/** Goods that go another way keep their scheme, for the day on which they are sent by it again. */
const schemeInUse = (goods: Sent) => (Number(goods.deliver_plan) === EXPRESS ? schemeOf(goods) : undefined)

const FREE: FreightRule = { ...costs(0, 0), template_id: '' }

/** That by which goods are sent to a place. Nothing where no scheme says so. */
export function freightRuleOf(goods: Sent, area: Partial<Place>[]) {
  const scheme = schemeInUse(goods)
  if (scheme?.isFree) return FREE
  return scheme?.rules.findLast(({ province_id, city_id, region_id }) =>
    [province_id, city_id, region_id].every((id, level) => !Number(id) || Number(id) === area.at(level)?.id),
  )
}

/** What so many pieces cost that are sent together, in cents. */
export function freightCentsOf(rule: FreightRule, pieces: number) {
  const further = Math.max(0, Math.ceil((pieces - Number(rule.first_count)) / Number(rule.keep_count)))
  return centsOf(rule.first_freight_fee!) + further * centsOf(rule.keep_freight_fee!)
}

/** For the first piece, in most of the country. Nothing where no scheme says so. */
export function firstFeeOf(goods: Sent) {
  const scheme = schemeInUse(goods)
  return scheme?.isFree ? '0.00' : scheme?.rules[0]?.first_freight_fee
}
