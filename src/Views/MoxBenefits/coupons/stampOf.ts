import { CouponStatus } from '../../../components/coupons/CouponRecord'
import { int, type Id } from '../../../utils/values'

const STAMPS = new Map<number, string>([
  [CouponStatus.used, '/moxBenefits/used.png'],
  [CouponStatus.expired, '/moxBenefits/overdue.png'],
])

/** What can no longer be used bears a stamp: that of the tab under which it stands, else its own. */
export const stampOf = (coupon_status?: Id, tab?: number) => STAMPS.get(tab ?? 0) ?? STAMPS.get(int(coupon_status))
