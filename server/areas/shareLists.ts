// What users have shared, goods and home services apart. A thing stands there as often as it was shared.
import { FamilyEntryApi } from '../../src/api/FamilyEntryApi'
import { ShopEntryApi } from '../../src/api/ShopEntryApi'
import { pageOf, serve, serveUser } from '../answers'
import { goodsOnSale, goodsRecord } from '../records/goods'
import { goodsShops, homeShops, shopRecord, type Shop } from '../records/shops'
import { byId, region, type Fact } from '../region'
import { sampleUser, type User } from '../region/users'

/** As `share_type`. */
const Shared = { item: 1, shop: 2 }

/** Makes the row that shows it to its user. */
type Draw = (user: User, lng: string, lat: string) => object

const goodsRow =
  (goods: Fact<'goods'>): Draw =>
  (user) => ({ ...goodsRecord(goods, user), share_type: Shared.item })

const shopRow =
  (shop: Shop): Draw =>
  (_, lng, lat) => ({ ...shopRecord(shop, lng, lat), share_type: Shared.shop })

let lastId = 0

function shareList() {
  let shares: { log_id: number; by: number; draw: Draw }[] = []
  /** The newest first. */
  const of = (user: User) => shares.filter(({ by }) => by === user.id)
  return {
    of,
    add: (user: User, draw: Draw) => void shares.unshift({ log_id: ++lastId, by: user.id, draw }),
    remove(user: User, log_id: string) {
      shares = shares.filter((share) => share.by !== user.id || String(share.log_id) !== String(log_id))
    },
  }
}

export const shoppingShares = shareList()
const homeShares = shareList()

// Guests share too; nobody lists that.
serve(ShopEntryApi.addShopShare, ({ share_type, goods_id, shop_id }, user) => {
  const isShop = Number(share_type) === Shared.shop
  const draw = isShop ? shopRow(byId(goodsShops(), shop_id)) : goodsRow(byId(region.goods, goods_id))
  if (user) shoppingShares.add(user, draw)
})

for (const [list, remove, shares] of [
  [ShopEntryApi.getShopUserShareList, ShopEntryApi.delShopShare, shoppingShares],
  [FamilyEntryApi.getShareServiceList, FamilyEntryApi.delShareService, homeShares],
] as const) {
  serveUser(list, ({ page, limit }, user, { position }) => {
    const rows = shares
      .of(user)
      .map(({ log_id, draw }) => ({ ...draw(user, String(position?.lng), String(position?.lat)), log_id }))
    return pageOf(rows, page, limit)
  })
  serveUser(remove, ({ log_id }, user) => shares.remove(user, log_id))
}

const READY = 25

/** Every eighth share is one of a shop, by turns of the first two: so the first stands there twice. */
function fill(shares: typeof homeShares, items: Draw[], shops: Shop[]) {
  for (let n = 0; n < READY; n++)
    shares.add(sampleUser('buyer'), n % 8 === 3 ? shopRow(shops[(n >> 3) % 2]) : items[n % items.length])
}

fill(
  shoppingShares,
  goodsOnSale()
    .filter((_, i) => i % 7 === 5)
    .map(goodsRow),
  goodsShops(),
)
fill(homeShares, homeShops().map(shopRow), homeShops())
