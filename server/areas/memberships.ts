// The memberships of companies, and what adds to them: what is on sale, and what a company has of it once it has paid.
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { CompanyLine } from '@/utils/numberings'
import { pageOf, Refusal, serve, serveUser, TopLevel } from '../answers'
import { now, schedule } from '../clock'
import {
  addCompanyOrder,
  companyOrdersOf,
  offers,
  type CompanyOrder,
  type Line,
  type Offer,
} from '../state/companyOrders'
import { control } from '../controls'
import { centsOf } from '../money'
import { charge } from '../state/payments'
import { ownAgency } from '../records/agencies'
import { logoOf } from '../records/firms'
import { addRefreshes } from '../records/listings'
import { approvedFirmOf, QUOTAS, standingOf } from '../state/recruiters'
import { byId, dayText, inSeconds, timeOf } from '../region'
import type { User } from '../region/users'

type Kind = CompanyOrder['kind']

const onSale = (line: Line, kind: Kind) => offers[line][kind].filter(({ isOffSale }) => !isOffSale)

const offerRecord = ({ id, name, expire, marketPrice, price, rights, about }: Offer) => ({
  id,
  vip_name: name,
  vip_expire: expire,
  market_price: marketPrice,
  vip_price: price,
  list: rights.filter(([, count]) => count).map(([title, count]) => `${title}${count}次`),
  vip_desc: about,
})

// What a company has bought

/** Who buys before the end loses none of the days. */
function prolonged(until: string, { expire }: Offer) {
  const left = Math.max(0, Math.round((timeOf(until) - now()) / 1000))
  return inSeconds(left + parseInt(expire) * 24 * 3600)
}

interface Members {
  /** Refuses who has no approved firm, or no agency. */
  isMember(user: User): boolean
  join(user: User, level: Offer): void
  grant(user: User, right: string, count: number): void
}

const employers: Members = {
  isMember: (user) => standingOf(approvedFirmOf(user)).is_vip === 1,
  join(user, level) {
    const standing = standingOf(approvedFirmOf(user))
    if (standing.is_vip !== 1)
      Object.assign(standing, { is_vip: 1, vip_until: 'now' }, ...QUOTAS.map(({ quota }) => ({ [quota]: 0 })))
    const until = (standing.vip_until = prolonged(standing.vip_until, level))
    schedule(timeOf(until), () => standing.vip_until === until && (standing.is_vip = 2))
  },
  grant(user, right, count) {
    const { quota } = QUOTAS.find((one) => one.right === right)!
    standingOf(approvedFirmOf(user))[quota] += count
  },
}

const agencies: Members = {
  isMember: (user) => !!ownAgency(user).membership,
  join(user, level) {
    const agency = ownAgency(user)
    const membership = { name: level.name, until: prolonged(agency.membership?.until ?? 'now', level) }
    agency.membership = membership
    schedule(timeOf(membership.until), () => {
      if (agency.membership === membership) Object.assign(agency, { membership: undefined, refreshes: 1 })
    })
  },
  grant(user, right, count) {
    if (right === '单套房源刷新') addRefreshes(user, count)
    else ownAgency(user).refreshes += count
  },
}

const members: Record<Line, Members> = { [CompanyLine.jobs]: employers, [CompanyLine.houses]: agencies }

function buy(user: User, line: Line, kind: Kind, id: string, pay_type: string) {
  const { isMember, join, grant } = members[line]
  const isJoined = isMember(user)
  const offer = byId(onSale(line, kind), id)
  const cents = centsOf(offer.price)
  if (kind === 'packages' && !isJoined) throw new Refusal(2000, '增值服务仅限会员购买，请先开通会员套餐')
  if (!cents && companyOrdersOf(user, line).some((order) => order.offer.id === offer.id))
    throw new Refusal(2000, '体验会员每家企业限领一次')
  return charge(pay_type, {
    title: offer.name,
    cents,
    onPaid: () => void isMember(user),
    onNotice() {
      if (kind === 'levels') join(user, offer)
      for (const [right, count] of offer.rights) grant(user, right, count)
      addCompanyOrder(user, { line, kind, offer, cents, pay_type: Number(pay_type) })
    },
  })
}

// The same for both lines

const { jobs, houses } = CompanyLine

type Paging = Record<'page' | 'limit', string>
const offered =
  (line: Line, kind: Kind) =>
  ({ page, limit }: Paging) =>
    pageOf(onSale(line, kind).map(offerRecord), page, limit)

serve(RecruitmentApi.vipLevelList, offered(jobs, 'levels'))
serve(RecruitmentApi.vipPackageList, offered(jobs, 'packages'))
serve(HouseAgencyApi.houseVipLevelList, offered(houses, 'levels'))
serve(HouseAgencyApi.houseVipPackageList, offered(houses, 'packages'))

serveUser(RecruitmentApi.buyVip, ({ vip_id, pay_type }, user) => buy(user, jobs, 'levels', vip_id, pay_type))
serveUser(RecruitmentApi.buyVipPackage, ({ vip_package_id, pay_type }, user) =>
  buy(user, jobs, 'packages', vip_package_id, pay_type),
)
serveUser(HouseAgencyApi.houseBuyVip, ({ vip_id, pay_type }, user) => buy(user, houses, 'levels', vip_id, pay_type))
serveUser(HouseAgencyApi.houseBuyVipPackage, ({ vip_package_id, pay_type }, user) =>
  buy(user, houses, 'packages', vip_package_id, pay_type),
)

// What an employer has bought

const levelsOf = (user: User) => companyOrdersOf(user, jobs).filter(({ kind }) => kind === 'levels')
const endOf = ({ at, offer }: CompanyOrder) => dayText(at + parseInt(offer.expire) * 24 * 3600_000)

serveUser(RecruitmentApi.firmVipInfo, (_, user) => {
  const firm = approvedFirmOf(user)
  const standing = standingOf(firm)
  const level = levelsOf(user).at(0)?.offer ?? offers[jobs].levels[0]
  return {
    is_vip: standing.is_vip,
    logo: logoOf(firm),
    firm_name: firm.name,
    vip_name: level.name,
    vip_desc_list: [{ vip_name: level.name, vip_desc: level.about }],
    list: QUOTAS.map(({ quota, right, filed, about }) => ({
      filed,
      title: right,
      total_num: standing[quota],
      content: about,
      end_time: dayText(timeOf(standing.vip_until)),
    })),
  }
})

const MEMBERSHIP = '1'

serveUser(RecruitmentApi.vipDetails, ({ type, field }, user) => {
  if (type === MEMBERSHIP)
    return new TopLevel({
      list: levelsOf(user).map((order) => ({ vip_name: order.offer.name, end_time: endOf(order) })),
    })
  const right = QUOTAS.find(({ filed }) => filed === field)?.right
  const list = companyOrdersOf(user, jobs).flatMap((order) =>
    order.offer.rights
      .filter(([title, count]) => title === right && count)
      .map(([, count]) => ({ title: order.offer.name, total_name: count, end_time: endOf(order) })),
  )
  return new TopLevel({ list })
})

control<{ id: number; offered: boolean; price: string }>('memberships', {
  group: 'jobs',
  title: 'Change what memberships are on sale, and for how much',
  hint: 'For employers 11 to 14, and 21 to 46 once they are members; for agencies 51 to 53, and 61 to 63. 14 and 53 are free, but only once. Without an id all change. What is left out stays.',
  fields: { id: 11, offered: false, price: '88.00' },
  run({ id, offered, price }) {
    const all = Object.values(offers).flatMap(({ levels, packages }) => [...levels, ...packages])
    for (const offer of all.filter((one) => id === undefined || one.id === Number(id))) {
      if (offered !== undefined) offer.isOffSale = !offered
      if (price !== undefined) offer.price = price
    }
  },
})
