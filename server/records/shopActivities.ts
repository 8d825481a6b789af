// What shops and the platform sell at a better price for a while, with the goods that were entered for it.
import { EventStatus, SellerWaresType } from '@/utils/numberings'
import { now } from '../clock'
import { byId, idsAfter, region, timeOf, type Fact } from '../region'
import type { User } from '../region/users'
import { goodsOnSale, tellActivity, type Goods } from './goods'
import { isThere } from './lists'
import { allHomeServices, homeServices } from './services'
import { worksAt, type Shop } from './shops'

/** The platform's has no shop. */
export type ShopActivity = Fact<'shopActivities'>

/** Goods, or a home service, in an activity. Once both are approved, the `terms` are the `activity` of the goods. */
export interface Entry {
  id: number
  activity_id: number
  goods_id: number
  /** Else it is approved. */
  state?: string
  terms: NonNullable<Goods['activity']>
}

export const WAITS = 'review'
export const REFUSED = 'refused'

const NAMES: Record<string, string> = {
  seckill: '限时秒杀',
  presale: '新品预售',
  helpPrice: '好友助力',
  crowdfunding: '众筹',
}

/** What buyers read of an offer's own activity. */
export const nameOf = ({ kind = '', title }: { kind?: string; title?: string }) => title ?? NAMES[kind]

/** What can take part. Services are never counted, unless few are left. */
export const allOffers = () => [...region.goods, ...allHomeServices()] as Goods[]

// An activity that stands with the town's goods themselves is one of their shop, for them alone, and has their id.
for (const { id, shop_id, label: about, activity } of allOffers()) {
  if (!activity?.end_at || activity.id) continue
  const { kind = '', start_at = 'now', end_at } = activity
  activity.id = id
  region.shopActivities.push({ id, shop_id, kind, title: nameOf(activity), about, start_at, end_at })
}

export const newActivityId = idsAfter(region.shopActivities)

/** Far from the activities' own, for both are reviewed by their ids. */
let lastEntryId = 70_000
export const newEntry = (entry: Omit<Entry, 'id'>): Entry => ({ ...entry, id: ++lastEntryId })

export const entries = [
  ...region.shopActivities.flatMap(({ id, goods = [] }) =>
    goods.map(({ goods_id, state, ...terms }) => newEntry({ activity_id: id, goods_id, state, terms })),
  ),
  ...allOffers().flatMap(({ id, activity }) =>
    activity?.id ? newEntry({ activity_id: activity.id, goods_id: id, terms: activity }) : [],
  ),
]

export const isApproved = ({ state }: { state?: string }) => !state

/** An `EventStatus`. */
export const statusOf = ({ start_at, end_at }: ShopActivity) =>
  now() < timeOf(start_at) ? EventStatus.toCome : now() < timeOf(end_at) ? EventStatus.running : EventStatus.over

const activityOfEntry = ({ activity_id }: Entry) => byId(region.shopActivities, activity_id)

/** Of goods that are still there. The newest come first. */
export const entriesOf = (shop: Shop, activity: ShopActivity) =>
  entries
    .filter(({ activity_id, goods_id }) => {
      const goods = allOffers().find(({ id }) => id === goods_id)
      return activity_id === activity.id && goods?.shop_id === shop.id && isThere(goods)
    })
    .reverse()

/** Those that its buyers see. */
export const entriesOnSale = (shop: Shop, activity: ShopActivity) => {
  const onSale = [...goodsOnSale(), ...homeServices()].map(({ id }) => id)
  return entriesOf(shop, activity).filter((entry) => isApproved(entry) && onSale.includes(entry.goods_id))
}

/** What the user's shop can enter goods in: the platform's and its own. Nobody funds a home service. */
export const activitiesFor = ({ id, kind }: Shop) =>
  region.shopActivities.filter(
    (one) =>
      one.shop_id === id || (!one.shop_id && isApproved(one) && !(kind === 'home' && one.kind === 'crowdfunding')),
  )

/** Whoever works there also sees those that aren't approved. */
export const isOpenTo = (user: User | undefined, { shop_id, state }: ShopActivity) =>
  isApproved({ state }) || (!!shop_id && worksAt(user, byId(region.shops, shop_id)))

/** Why goods can't be entered, if so: they take part in one activity at a time. */
export function obstacleOf(goods: Goods, isCrowdfunding: boolean) {
  if (goods.state) return '未上架，不能参加活动'
  if (goods.stock === 0) return '库存不足，不能参加活动'
  if ((goods.wares_type === SellerWaresType.crowdfunded) !== isCrowdfunding) return '不能参加此类活动'
  const isTaken = entries.some((entry) => {
    const activity = activityOfEntry(entry)
    const isRefused = [entry.state, activity.state].includes(REFUSED)
    return entry.goods_id === goods.id && !isRefused && statusOf(activity) !== EventStatus.over
  })
  if (isTaken) return '已报名活动，结束后才能参加其他活动'
}

/** Buyers get what both reviews have approved. */
function settle(entry: Entry) {
  const goods = byId(allOffers(), entry.goods_id)
  const activity = activityOfEntry(entry)
  if (isApproved(entry) && isApproved(activity)) {
    goods.activity = entry.terms
    tellActivity(goods, activity)
  } else if (goods.activity === entry.terms) goods.activity = undefined
}

export function review(id: number | undefined, state: string | undefined) {
  const all = [...region.shopActivities, ...entries]
  const meant = id ? [byId<(typeof all)[number]>(all, id)] : all.filter((one) => one.state === WAITS)
  for (const one of meant) one.state = state
  for (const entry of entries) if (meant.includes(entry) || meant.includes(activityOfEntry(entry))) settle(entry)
}

/** With all its goods. */
export function moveActivity(id: number, times: Pick<ShopActivity, 'start_at' | 'end_at'>) {
  const activity = Object.assign(byId(region.shopActivities, id), times)
  for (const goods of allOffers()) if (goods.activity?.id === id) tellActivity(goods, activity)
}
