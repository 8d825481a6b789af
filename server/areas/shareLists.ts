// What users have shared, goods and home services apart. A thing stands there as often as it was shared.
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { pageOf, serve, serveUser } from '../answers'
import { note } from '../notes'
import { goodsOnSale, goodsRecord } from '../records/goods'
import { homeServiceRecord, homeServices, type HomeService } from '../records/services'
import { goodsShops, homeShops, shopRecord, type Shop } from '../records/shops'
import { byId, region, type Fact } from '../region'
import { sampleUser, type User } from '../region/users'

interface Shared {
  /** 1 goods or a service, 2 a shop. */
  share_type: number
  /** The shop itself, or whoever sells it. */
  shop_id: number
  /** The row of a list that shows it to its user. */
  record(user: User, lng: string, lat: string): object
}

const ofGoods = (goods: Fact<'goods'>): Shared => ({
  share_type: 1,
  shop_id: goods.shop_id,
  record: (user) => goodsRecord(goods, user),
})
const ofService = (service: HomeService): Shared => ({
  share_type: 1,
  shop_id: service.shop_id,
  record: (_, lng, lat) => homeServiceRecord(service, lng, lat),
})
const ofShop = (shop: Shop): Shared => ({
  share_type: 2,
  shop_id: shop.id,
  record: (_, lng, lat) => shopRecord(shop, lng, lat),
})
const isShop = (share_type: string) => Number(share_type) === 2

let lastId = 0

function shareList() {
  let shares: (Shared & { log_id: number; by: number })[] = []
  return {
    /** The newest first. */
    of: (user: User) => shares.filter(({ by }) => by === user.id),
    count: ({ id }: Shop) => shares.filter(({ shop_id }) => shop_id === id).length,
    /** Guests share too, but have no list. */
    add(user: User | undefined, shared: Shared) {
      if (user) shares.unshift({ ...shared, log_id: ++lastId, by: user.id })
    },
    remove(user: User, log_id: string) {
      shares = shares.filter((share) => share.by !== user.id || share.log_id !== Number(log_id))
    },
  }
}

export const shoppingShares = shareList()
export const homeShares = shareList()

serve(ShopEntryApi.addShopShare, ({ share_type, goods_id, shop_id }, user) =>
  shoppingShares.add(
    user,
    isShop(share_type) ? ofShop(byId(goodsShops(), shop_id)) : ofGoods(byId(region.goods, goods_id)),
  ),
)

serve(FamilyEntryApi.addShareService, ({ share_type, service_id, shop_id }, user) =>
  homeShares.add(
    user,
    isShop(share_type) ? ofShop(byId(homeShops(), shop_id)) : ofService(byId(homeServices(), service_id)),
  ),
)

for (const [list, remove, shares] of [
  [ShopEntryApi.getShopUserShareList, ShopEntryApi.delShopShare, shoppingShares],
  [FamilyEntryApi.getShareServiceList, FamilyEntryApi.delShareService, homeShares],
] as const) {
  serveUser(list, ({ page, limit }, user, { position }) => {
    const rows = shares.of(user).map(({ log_id, share_type, record }) => ({
      ...record(user, String(position?.lng), String(position?.lat)),
      log_id,
      share_type,
    }))
    return pageOf(rows, page, limit)
  })
  serveUser(remove, ({ log_id }, user) => shares.remove(user, log_id))
}

/** The buyer has shared 25 times, every eighth time a shop: the first two in turn, so one of them is there twice. */
function fill(shares: typeof homeShares, items: Shared[], shops: Shop[]) {
  for (let n = 0; n < 25; n++)
    shares.add(sampleUser('buyer'), n % 8 === 3 ? ofShop(shops[(n >> 3) % 2]) : items[n % items.length])
}

const someGoods = goodsOnSale().filter((_, i) => i % 7 === 5)
fill(shoppingShares, someGoods.map(ofGoods), goodsShops())
fill(homeShares, homeServices().map(ofService), homeShops())
note('shops', 'The buyer', 'has shared 25 things, and as many of the home services; one shop twice in each line')
