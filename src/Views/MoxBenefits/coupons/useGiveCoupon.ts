/*
 * Turns a press on a coupon into a share sheet. The server first issues a `give_coupon_id` for the
 * user's coupon, and that id goes into the link that is shared, beside a text made of the coupon's
 * amount, condition and range. A refusal is told and the list loaded again.
 */
import { BenefitsApi } from '@/api/BenefitsApi'
import { tellFailure } from '@/api/client/ApiClient'
import type { CouponRecord } from '@/components/coupons/CouponRecord'
import { conditionOf, rangeOf, unitOf } from '@/components/coupons/Ticket'
import { openShareSheet } from '@/components/share/ShareSheet'
import { PosterKind } from '@/components/share/SharePoster/kinds'
import { useAction } from '@/hooks/useAction'
import { BenefitActivity, ShareTitleKind } from '@/utils/numberings'
import type { Id } from '@/utils/values'

/** Gives a coupon to whoever opens its link first; until then it stays with the user. `refresh` is that of its list. */
export function useGiveCoupon(refresh: () => void) {
  const act = useAction()
  // On success the list isn't refreshed here: `refresh` goes to the sheet as `shareSuccess`, so it
  // is left to the sheet when to call it.
  return (coupon: CouponRecord) =>
    act(
      () => BenefitsApi.giveCoupon<{ give_coupon_id: Id }>({ user_coupon_id: coupon.user_coupon_id }),
      ({ data: { give_coupon_id } }) =>
        openShareSheet(
          {
            title: '您的好友赠送您一张优惠券',
            des: [[coupon.coupon_money, unitOf(coupon)].join(''), conditionOf(coupon), rangeOf(coupon)].join('  '),
            linkUrl: `couponSharing?give_coupon_id=${give_coupon_id}&type=${BenefitActivity.couponSharing}`,
            share_module: ShareTitleKind.benefits,
            posterData: { ...coupon, type: PosterKind.coupon },
          },
          { shareSuccess: refresh },
        ),
      (refusal) => {
        tellFailure(refusal)
        refresh() // somebody has taken it meanwhile
      },
    )
}
