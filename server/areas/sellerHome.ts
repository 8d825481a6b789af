// What the owner of a shop, for goods or for home services, settles at its home.
import { CommonApi } from '@/api/CommonApi'
import { FamilyShopManageApi } from '@/api/FamilyShopManageApi'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { BusinessStatus } from '@/utils/numberings'
import { Refusal, said, serveUser } from '../answers'
import { lines, ownShop } from '../records/offers'
import { pauses } from '../records/shops'

for (const [line, editStatus] of [
  [lines.goods, ShopEntryApi.editShopBusinessStatus],
  [lines.services, FamilyShopManageApi.editHomeShopBusinessStatus],
] as const)
  serveUser(editStatus, ({ business_status, suspend_business_reason, suspend_business_content = '' }, user) => {
    const { id } = ownShop(line, user)
    if (Number(business_status) !== BusinessStatus.paused) return void pauses.delete(id)
    pauses.set(id, { suspend_business_reason: Number(suspend_business_reason), suspend_business_content })
  })

/** Shops that are to be closed, once the platform agrees. */
const closing = new Set<number>()

serveUser(CommonApi.applyCloseShop, ({ shop_type }, user) => {
  const { id } = ownShop(Number(shop_type) === 2 ? lines.services : lines.goods, user)
  if (closing.has(id)) throw new Refusal(2000, '您已申请关闭店铺，请等待平台审核')
  closing.add(id)
  return said('已申请关闭店铺，请等待平台审核')
})
