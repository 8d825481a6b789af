// What companies buy of the platform: memberships, and what adds to them.
import { CompanyLine, PayType, type ValueOf } from '../src/utils/numberings'
import { now } from './clock'
import { centsOf } from './money'
import { ownAgency } from './records/agencies'
import { approvedFirmOf } from './recruiters'
import { timeOf } from './region'
import { sampleUser, type User } from './region/users'

export type Line = ValueOf<typeof CompanyLine>

export interface Offer {
  id: number
  name: string
  expire: string
  marketPrice: string
  price: string
  /** What it brings, by name, and how often. */
  rights: [title: string, count: number][]
  about: string
}

const MONTH: Offer = {
  id: 1,
  name: '月度会员',
  expire: '30天',
  marketPrice: '99.00',
  price: '68.00',
  rights: [],
  about: '会员权益自支付成功之日起生效，到期后剩余次数清零。',
}
const YEAR: Offer = { ...MONTH, id: 2, name: '年度会员', expire: '365天', marketPrice: '999.00', price: '588.00' }
const EXTRA: Offer = { ...MONTH, id: 11, name: '刷新包', expire: '90天', marketPrice: '60.00', price: '39.00' }

export const offers: Record<Line, { levels: Offer[]; packages: Offer[] }> = {
  [CompanyLine.jobs]: { levels: [MONTH, YEAR], packages: [EXTRA] },
  [CompanyLine.houses]: { levels: [MONTH, YEAR], packages: [EXTRA] },
}

export interface CompanyOrder {
  id: number
  line: Line
  /** The firm's or the agency's id: one company can be both. */
  company_id: number
  kind: 'levels' | 'packages'
  offer: Offer
  cents: number
  pay_type: number
  /** In milliseconds. */
  at: number
}

const companyOf = (user: User, line: Line) => (line === CompanyLine.jobs ? approvedFirmOf(user) : ownAgency(user)).id

let orders: CompanyOrder[] | undefined

/** The employer has twelve for jobs, the agency two for homes. */
const companyOrders = () =>
  (orders ??= [...readyOrders('employer', CompanyLine.jobs, 12), ...readyOrders('agency', CompanyLine.houses, 2)])

function readyOrders(role: 'employer' | 'agency', line: Line, count: number) {
  const company_id = companyOf(sampleUser(role), line)
  return Array.from({ length: count }, (_, at): CompanyOrder => {
    const kind = at % 3 ? 'packages' : 'levels'
    const offer = offers[line][kind][0]
    const pay_type = at % 2 ? PayType.balance : PayType.wechat
    const bought = { kind, offer, cents: centsOf(offer.price), pay_type } as const
    return { id: line * 1000 + count - at, line, company_id, ...bought, at: timeOf(`-${at * 30 + 12}d 10:${10 + at}`) }
  })
}

/** What a user's company has bought for a line, the latest first. */
export function companyOrdersOf(user: User, line: Line) {
  const company_id = companyOf(user, line)
  return companyOrders().filter((order) => order.line === line && order.company_id === company_id)
}

export function addCompanyOrder(
  user: User,
  bought: Pick<CompanyOrder, 'line' | 'kind' | 'offer' | 'cents' | 'pay_type'>,
) {
  const id = Math.max(...companyOrders().map((order) => order.id)) + 1
  companyOrders().unshift({ id, company_id: companyOf(user, bought.line), at: now(), ...bought })
}
