// What companies buy of the platform: memberships, and what adds to them.
import { CompanyLine, PayType, type ValueOf } from '@/utils/numberings'
import { now } from '../clock'
import { centsOf, yuanText } from '../money'
import { ownAgency } from '../records/agencies'
import { approvedFirmOf } from './recruiters'
import { region, timeOf } from '../region'
import { sampleUser, type User } from '../region/users'

export type Line = ValueOf<typeof CompanyLine>

export interface Offer {
  id: number
  name: string
  /** In days. */
  expire: string
  marketPrice: string
  price: string
  /** What it brings, by name, and how often. */
  rights: [title: string, count: number][]
  about: string
  isOffSale?: boolean
}

const ABOUT = '会员权益自支付成功之日起生效，到期后剩余次数清零。'

/** The price without a reduction, and the one to pay. */
type Prices = [market: number, price: number]

const offer = (id: number, name: string, days: number, [market, price]: Prices, rights: Offer['rights']): Offer => ({
  id,
  name,
  expire: `${days}天`,
  marketPrice: yuanText(market * 100),
  price: yuanText(price * 100),
  rights,
  about: ABOUT,
})

/** The same in several sizes, the price for one being given. */
const sizes = (firstId: number, name: string, right: string, price: number, counts: number[]) =>
  counts.map((count, at) =>
    offer(firstId + at, `${name}（${count}次）`, 90, [count * price, count * price * 0.8], [[right, count]]),
  )

const forEmployers = (views: number, invites: number, fairs: number, refreshes: number): Offer['rights'] => [
  ['查看人才联系方式', views],
  ['邀请人才面试', invites],
  ['招聘会入场', fairs],
  ['职位刷新', refreshes],
  ['职位发布', Math.ceil(refreshes / 5)],
]

const forAgencies = (all: number, single: number): Offer['rights'] => [
  ['每日一键刷新全部房源', all],
  ['单套房源刷新', single],
]

const LONG_ABOUT = `${ABOUT}会员期内再次购买，有效期顺延，剩余次数累加。权益仅限本企业账号使用，不可转让、不可折现；如需为多家分店统一开通，请先联系客服，由平台为您合并开票并分配次数。`

export const offers: Record<Line, { levels: Offer[]; packages: Offer[] }> = {
  [CompanyLine.jobs]: {
    levels: [
      offer(11, '月度会员', 30, [99, 68], forEmployers(30, 10, 1, 20)),
      offer(12, '季度会员', 90, [297, 188], forEmployers(100, 40, 3, 80)),
      {
        ...offer(
          13,
          '年度旗舰会员（含春秋两季招聘会与校园招聘专场）',
          365,
          [1188, 588.5],
          forEmployers(500, 200, 12, 400),
        ),
        about: LONG_ABOUT,
      },
      offer(14, '新企业体验会员', 7, [19, 0], forEmployers(3, 1, 0, 2)),
    ],
    packages: [
      ...sizes(21, '联系方式包', '查看人才联系方式', 3, [10, 30, 50, 100, 200]),
      ...sizes(31, '面试邀请包', '邀请人才面试', 3, [10, 30, 50, 100]),
      ...sizes(41, '招聘会入场包', '招聘会入场', 50, [1, 3, 5]),
      ...sizes(45, '职位刷新包', '职位刷新', 2, [10, 30]),
    ],
  },
  [CompanyLine.houses]: {
    levels: [
      offer(51, '月度会员', 30, [129, 88], forAgencies(3, 30)),
      { ...offer(52, '年度会员', 365, [1548, 799], forAgencies(5, 500)), about: LONG_ABOUT },
      offer(53, '新门店体验会员', 7, [29, 0], forAgencies(1, 5)),
    ],
    packages: sizes(61, '房源刷新包', '单套房源刷新', 1, [20, 50, 100]),
  },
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

/** The employer has twelve for jobs, and was a member until lately. The agency has two for homes, and is one. */
export const companyOrders = () =>
  (orders ??= [
    ...readyOrders('employer', CompanyLine.jobs, { count: 12, level: '月度会员', daysAgo: 40 }),
    ...readyOrders('agency', CompanyLine.houses, { count: 2, level: '年度会员', daysAgo: 165 }),
  ])

interface Ready {
  count: number
  level: string
  /** When the latest was bought. */
  daysAgo: number
}

function readyOrders(role: 'employer' | 'agency', line: Line, { count, level, daysAgo }: Ready) {
  // Not by `companyOf`, which refuses a company that the platform hasn't approved.
  const { id: company_id } = region.companies.find(({ contact_id }) => contact_id === sampleUser(role).id)!
  const { levels, packages } = offers[line]
  return Array.from({ length: count }, (_, at): CompanyOrder => {
    const kind = at % 3 ? 'packages' : 'levels'
    const offer = at % 3 ? packages[at % packages.length] : levels.find(({ name }) => name === level)!
    const pay_type = at % 2 ? PayType.balance : PayType.wechat
    const bought = { kind, offer, cents: centsOf(offer.price), pay_type } as const
    const time = timeOf(`-${at * 30 + daysAgo}d 10:${10 + at}`)
    return { id: line * 1000 + count - at, line, company_id, ...bought, at: time }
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
