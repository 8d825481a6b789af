// The shops for home services as the lists of their line find and tell them.
import type { User } from '../region/users'
import { homeServiceRecord, homeServices } from './services'
import { followers } from './followers'
import { fansOf, homeShops, shopRecord, type Shop } from './shops'

/** Firms are of `entry_type` 1, those of one person of 2. */
export const homeShopsOfType = (entry_type: string) =>
  homeShops().filter(({ personal, state }) => !state && !!personal === (Number(entry_type) === 2))

export const servicesOf = ({ id }: Shop) => homeServices().filter(({ shop_id }) => shop_id === id)

/** With the first of its services, which the card of a personal shop shows. */
export const homeShopRecord = (shop: Shop, lng?: string, lat?: string, user?: User) => ({
  ...shopRecord(shop, lng, lat),
  fans_num: fansOf(shop),
  user_is_focus: followers.flag(user, shop.id),
  shop_goods: servicesOf(shop)
    .slice(0, 10)
    .map((service) => ({ ...homeServiceRecord(service), shop_id: shop.id })),
})
