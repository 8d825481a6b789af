/*
 * Opens a shop's page by its `shop_id`, on one route for ordinary shops and another for home
 * services.
 */
import { NavigationService } from '@/router/NavigationService'
import type { Id } from '@/utils/values'

export const openShop = (shop_id: Id) => NavigationService.navigate('LocalECommerceUserShopDetail', { shop_id })

/** One that offers home services. */
export const openHomeShop = (shop_id: Id) => NavigationService.navigate('ReachHomeUserShopDetail', { shop_id })
