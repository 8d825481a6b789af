import { ReceiveType, type CouponRecord } from '@/components/coupons/CouponRecord'
import { t } from '@/i18n'
import { CouponStatus, CouponType } from '@/utils/numberings'
import { int, isOne, isSum } from '@/utils/values'

/** What a press on a ticket's button does. */
export type TicketDeed = 'use' | 'give' | 'take'

export interface TicketLook {
  ground: string
  /** What can no longer be used bears one. */
  stamp?: string
  /** From left to right. Those without a deed only tell how things stand. */
  buttons: { title: string; deed?: TicketDeed }[]
}

/**
 * How a coupon looks under the tab of a `CouponStatus`, which holds even where the record says otherwise. Without a tab it
 * is one of those on offer, and may not be the user's yet.
 */
export const couponLook = (coupon: CouponRecord, tab?: number): TicketLook => ({
  ...paperOf(coupon, tab, int(coupon.coupon_type) === CouponType.amountOff ? AMOUNT_OFF : DISCOUNT),
  buttons: tab ? buttonsUnder(tab, coupon, [GIVE, USE]) : offeredCoupon(coupon),
})

/** The same of a voucher. */
export const voucherLook = (voucher: CouponRecord, tab?: number): TicketLook => ({
  ...paperOf(voucher, tab, VOUCHER),
  buttons: tab ? buttonsUnder(tab, voucher, [USE]) : offeredVoucher(voucher),
})

const AMOUNT_OFF = { fresh: 'fullReduction_icons', spent: 'fullReduction_used' }
const DISCOUNT = { fresh: 'discount_icon', spent: 'discount_used' }
const VOUCHER = { fresh: 'vouchers_icon', spent: 'voucher_used' }

const STAMPS = new Map<number, string>([
  [CouponStatus.used, '/moxBenefits/used.png'],
  [CouponStatus.expired, '/moxBenefits/overdue.png'],
])

function paperOf({ coupon_status }: CouponRecord, tab = 0, { fresh, spent }: typeof VOUCHER) {
  const stamp = STAMPS.get(tab) ?? STAMPS.get(int(coupon_status))
  return { stamp, ground: `/moxBenefits/${stamp ? spent : fresh}.png` }
}

const GIVE = { title: t('increase'), deed: 'give' } as const
const USE = { title: t('toUse'), deed: 'use' } as const

function buttonsUnder(tab: number, { coupon_status }: CouponRecord, usable: TicketLook['buttons']) {
  if (tab === CouponStatus.usable) return usable
  return isOne(coupon_status) ? [{ title: t(tab === CouponStatus.expired ? 'outOfDate' : 'used') }] : []
}

function offeredCoupon(coupon: CouponRecord): TicketLook['buttons'] {
  const { coupon_status, is_receive_coupon, receive_type, exchange_integral } = coupon
  if (int(coupon_status)) return isOne(coupon_status) ? [GIVE, USE] : [USE]
  if (isOne(is_receive_coupon)) return [{ title: '已领取' }]
  const costsPoints = int(receive_type) === ReceiveType.points
  return [{ title: costsPoints ? `${exchange_integral ?? 0}积分` : t('receive'), deed: 'take' }]
}

/** Whether a voucher on offer costs nothing. */
export const isFree = ({ cash_coupon_price: price }: CouponRecord) => isSum(price) && !Number(price)

function offeredVoucher(voucher: CouponRecord): TicketLook['buttons'] {
  const status = int(voucher.coupon_status)
  if (!status) return [{ title: t(isFree(voucher) ? 'receive' : 'buy'), deed: 'take' }]
  if (status === CouponStatus.usable) return [USE]
  return status === CouponStatus.used ? [{ title: t('used') }] : []
}
