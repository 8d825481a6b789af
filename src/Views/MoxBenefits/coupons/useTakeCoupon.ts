import { quietly, tellFailure } from '@/api/client/ApiClient'
import { FamilyShopApi } from '@/api/FamilyShopApi'
import { GoodsApi } from '@/api/GoodsApi'
import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { ReceiveType, type OfferedCoupon } from '@/components/coupons/CouponRecord'
import { confirm } from '@/components/dialogs/confirm'
import { useAction } from '@/hooks/useAction'
import { toast } from '@/platform/overlays'
import { ShopOrFamily } from '@/utils/numberings'
import { int, isOne, isSame } from '@/utils/values'

const NOT_FOLLOWED = 2

interface Offers {
  rows: OfferedCoupon[]
  patchRow(row: OfferedCoupon, change: Partial<OfferedCoupon>): void
  reload(): void
}

/** Gives `take`. What a coupon costs, in points or by following its shop, the user is asked first. */
export function useTakeCoupon({ rows, patchRow, reload }: Offers) {
  const act = useAction()

  return function take(coupon: OfferedCoupon) {
    const { coupon_id, shop_id, shop_name = '', exchange_integral } = coupon
    const follows = isOne(coupon.is_focus_shop) && int(coupon.is_focus) === NOT_FOLLOWED
    if (isOne(coupon.is_receive_coupon)) return

    const agrees = async () =>
      (!follows ||
        (await confirm(`领取该优惠券需要关注${shop_name}，是否关注店铺并领取优惠券？`, {
          name: '温馨提示',
          cancleText: '取消',
          sureText: '继续领取',
        }))) &&
      (int(coupon.receive_type) !== ReceiveType.points ||
        (await confirm(`兑换该优惠券需要${exchange_integral}积分，确认是否兑换？`, {
          name: '提示',
          cancleText: '取消',
          sureText: '确认',
        })))

    act(
      async () => {
        if (!(await agrees())) return
        const answer = await ShopClassifyApi.addUserGetCoupon({ coupon_id })
        const shops = int(coupon.shop_or_family) === ShopOrFamily.shops ? GoodsApi : FamilyShopApi
        // The list loads after it, or it wouldn't know of that.
        if (answer.code === 200 && follows) await quietly(() => shops.addUserFocusShop({ shop_id }))
        return answer
      },
      ({ msg }) => {
        toast(msg)
        // The list may be slow. Until it is here, the shop's next coupon would ask to follow again, which ends it.
        if (follows) for (const row of rows) if (isSame(row.shop_id, shop_id)) patchRow(row, { is_focus: 1 })
        patchRow(coupon, { is_receive_coupon: 1 })
        reload()
      },
      (refusal) => {
        tellFailure(refusal)
        reload() // it may be gone, or taken after all
      },
    )
  }
}
