// What the shops offer, goods and home services alike, as those who sell it find and change it.
import { Shelf } from '@/utils/numberings'
import { Refusal } from '../answers'
import { now } from '../clock'
import { byId, idsAfter, region, timeOf, type Fact } from '../region'
import type { User } from '../region/users'
import { classTrees, isClass } from './classes'
import * as goodsLogs from './goodsLogs'
import { isThere } from './lists'
import * as serviceLogs from './serviceLogs'
import { allHomeServices, type HomeService } from './services'
import { reviewOf } from './shelf'
import { goodsShops, homeShops, workplaceIn } from './shops'

type Goods = Fact<'goods'>

/** What goods and home services have in common. Only goods are always counted. */
export type Offer = Omit<Goods, 'class' | 'stock' | 'specifications'> & {
  stock?: number
  specifications?: Specification[]
  /** Goods have them once their shop has chosen some: the town's own are of their shop's class. */
  classes?: string[]
}
export type Specification = Omit<NonNullable<Goods['specifications']>[number], 'stock'> & { stock?: number }

export const newOfferId = idsAfter([...region.goods, ...region.services])

/** Goods and services are told alike, in fields of their own. */
export const lines = {
  goods: {
    shops: goodsShops,
    offers: () => region.goods as Offer[],
    add: (offer: Offer) => void region.goods.push({ stock: 0, ...offer } as Goods),
    classesOf: (offer: Offer) =>
      offer.classes ?? [byId(region.shops, offer.shop_id).classes[0], (offer as Goods).class],
    classified: (classes: string[]) => ({ class: classes[1], classes }),
    classes: classTrees.goods,
    reviewsOf: ({ id }: Offer) => region.goodsReviews.filter(({ goods_id }) => goods_id === id),
    viewsOf: (offer: Offer) => goodsLogs.viewed.count(offer as Goods),
    collectionsOf: (offer: Offer) => goodsLogs.collected.count(offer as Goods),
    fields: { id: 'goods_id', name: 'goods_name', text: 'goods_desc', pictures: 'goods_pic' },
  },
  services: {
    shops: homeShops,
    offers: () => allHomeServices() as Offer[],
    add: (offer: Offer) => void region.services.push({ ...offer, kind: 'service', duration: '' } as HomeService),
    classesOf: (offer: Offer) => (offer as HomeService).classes,
    classified: (classes: string[]) => ({ classes }),
    classes: classTrees.services,
    reviewsOf: (offer: Offer) => (offer as HomeService).reviews ?? [],
    viewsOf: (offer: Offer) => serviceLogs.viewed.count(offer as HomeService),
    collectionsOf: (offer: Offer) => serviceLogs.collected.count(offer as HomeService),
    fields: { id: 'service_id', name: 'service_name', text: 'service_desc', pictures: 'service_pic' },
  },
} as const
export type Line = (typeof lines)[keyof typeof lines]

export function isOfClasses(goods: Offer, first?: string, second?: string) {
  const [one, two] = lines.goods.classesOf(goods)
  return isClass(one, first) && isClass(two, second)
}

/** Where the user works, or a refusal. */
export function workplaceOf(line: Line, user?: User) {
  const shop = workplaceIn(line.shops(), user)
  if (!shop) throw new Refusal(2000, '您还没有店铺')
  return shop
}

/** The shop that the user owns. Staff are refused. */
export function ownShop(line: Line, user: User) {
  const shop = workplaceOf(line, user)
  if (shop.owner_id !== user.id) throw new Refusal(2000, '只有店主才能操作')
  return shop
}

/** All that the user's shop has ever put up and not deleted, the newest first. */
export function offersOf(line: Line, user?: User) {
  const shop = workplaceOf(line, user)
  return line
    .offers()
    .filter((offer) => offer.shop_id === shop.id && isThere(offer))
    .reverse()
}

/** How the platform has judged it, and whether it is on the shelf. */
export const stateOf = (offer: Offer) => ({
  examine_status: reviewOf(offer),
  status: offer.state ? Shelf.off : Shelf.on,
})

/** Whether it takes part in an activity, be that yet to come, which keeps it from being deleted. */
export const isInActivity = ({ activity }: Offer) => !!activity?.end_at && timeOf(activity.end_at) > now()
