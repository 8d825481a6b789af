// Who has ordered what is done at home, and of which shop.
import {
  hold,
  isBought,
  isNeed,
  newHomeOrder,
  type HomeOrder,
  type Placed,
  type ServiceOrder,
  type NeedOrder,
} from './homeOrders'
import { readyHomeOrders } from './readyHomeOrders'
import type { HomeService } from '../records/services'
import { homeShops, workplaceIn } from '../records/shops'
import { byId, idsAfter } from '../region'
import type { User } from '../region/users'

let orders: HomeOrder[] | undefined

/** Made when first asked for: they need the region's time, which a test may still want to set. */
export const homeOrders = () => (orders ??= readyHomeOrders())

const without = (user: User, all: HomeOrder[]) => all.filter(({ deletedBy }) => !deletedBy.has(user.id))

export const homeOrdersOf = (user: User) =>
  without(
    user,
    homeOrders().filter(({ user_id }) => user_id === user.id),
  )

export const ownNeed = (user: User, order_id: string): NeedOrder => byId(homeOrdersOf(user).filter(isNeed), order_id)
export const ownServiceOrder = (user: User, order_id: string): ServiceOrder =>
  byId(homeOrdersOf(user).filter(isBought), order_id)

/** Those of the shop where the user works. */
export function homeOrdersSoldBy(user: User) {
  const shop = workplaceIn(homeShops(), user)
  return shop
    ? without(
        user,
        homeOrders().filter(({ shop_id }) => shop_id === shop.id),
      )
    : []
}

/** Of either side. */
export const homeOrderOpenTo = (user: User, order_id: string) =>
  byId([...homeOrdersOf(user), ...homeOrdersSoldBy(user)], order_id)

/** How many of a service the user has ordered, in all or in one activity. */
export const bookedBy = (user: User, { id }: HomeService, activity_id?: number) =>
  homeOrders()
    .filter(isBought)
    .filter(({ user_id, state, bought }) => user_id === user.id && state !== 'cancelled' && bought.service.id === id)
    .filter(({ bought }) => !activity_id || bought.activity_id === activity_id)
    .reduce((sum, { bought }) => sum + bought.count, 0)

export function placeHomeOrder(user: User, placed: Placed) {
  const order = newHomeOrder(idsAfter(homeOrders())(), user.id, placed)
  homeOrders().push(order)
  hold(order, true)
  return order
}
