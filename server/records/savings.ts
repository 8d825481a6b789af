// What promotions, coupons and vouchers take off an order.
import { ShopOrFamily } from '@/utils/numberings'
import { now } from '../clock'
import { centsOf } from '../money'
import { totalsOf, type OrderLine, type Saving } from '../state/orders'
import { byId, region, timeOf } from '../region'
import type { User } from '../region/users'
import { appliesTo, couponRecord, isOver, isVoucher, lineOf, walletOf, type Coupon } from './coupons'
import { asGoods, type HomeService } from './services'

/** Takes off what promotions promise for goods that are ordered together, shared out by what each costs. */
export function applyPromotions(lines: OrderLine[]) {
  for (const { id, discount } of region.shopActivities) {
    if (!discount) continue
    const own = lines.filter(({ ware, activity_type }) => activity_type && ware.activity?.id === id)
    const { goods, pieces } = totalsOf({ lines: own })
    if (goods <= centsOf(discount.sum) || pieces <= discount.pieces) continue
    let saved = Math.min(goods, goods - Math.round(goods * discount.rate) + centsOf(discount.off))
    let rest = goods
    for (const line of own) {
      const cents = line.cents * line.goods_num
      line.promotionCents = Math.round((saved * cents) / rest)
      saved -= line.promotionCents
      rest -= cents
    }
  }
  return lines
}

/** Never more than the goods cost that it is for, and never the freight. 0 where it can't be used. */
function centsOff(coupon: Coupon, lines: OrderLine[]) {
  const { shop_id, alone } = coupon
  const covered = lines
    .filter(({ ware, goods_spec_id }) => appliesTo(coupon, ware, goods_spec_id))
    .filter(({ ware, activity_type }) => (!shop_id || ware.shop_id === shop_id) && !(alone && activity_type))
  const { net, pieces } = totalsOf({ lines: covered })
  return centsOffSum(coupon, net, pieces)
}

/** The same once it is known what the coupon covers: so many pieces for a sum in cents. */
function centsOffSum(
  { start_at, min_spend = 0, min_items = 0, amount = 0, discount }: Coupon,
  sum: number,
  pieces: number,
) {
  if (now() < timeOf(start_at) || sum < centsOf(min_spend) || pieces < min_items) return 0
  return discount ? sum - Math.round((sum * discount) / 10) : Math.min(sum, centsOf(amount))
}

type Kind = 'coupon' | 'voucher'

/** The user's vouchers, or else coupons, for a line. The best comes first. */
const bestOf = (user: User, kind: Kind, line: number, worthOf: (coupon: Coupon) => number): Saving[] =>
  walletOf(user)
    .filter(({ coupon }) => isVoucher(coupon) === (kind === 'voucher'))
    .filter(({ coupon }) => !isOver(coupon) && lineOf(coupon) === line)
    .map((copy) => ({ copy, cents: worthOf(copy.coupon) }))
    .sort((a, b) => b.cents - a.cents)

export const savingsOf = (user: User, lines: OrderLine[], kind: Kind) =>
  bestOf(user, kind, ShopOrFamily.shops, (coupon) => centsOff(coupon, lines))

/** What a home service, or the work that a need asks for, costs before anything is taken off. */
export interface HomeBill {
  /** Missing for a need: that is for no service that a coupon could name. */
  service?: HomeService
  goods_spec_id?: number
  shop_id: number
  cents: number
  count: number
  isInActivity?: boolean
}

export function homeSavingsOf(user: User, bill: HomeBill, kind: Kind) {
  const { shop_id, service, goods_spec_id, cents, count, isInActivity } = bill
  return bestOf(user, kind, ShopOrFamily.homeServices, (coupon) => {
    const isFor =
      (!coupon.shop_id || coupon.shop_id === shop_id) &&
      !(coupon.alone && isInActivity) &&
      (service ? appliesTo(coupon, asGoods(service), goods_spec_id) : !coupon.classes && !coupon.goods_ids)
    return isFor ? centsOffSum(coupon, cents, count) : 0
  })
}

/**
 * The id by which a preview names the coupon that it has taken off, 0 for none. The app sends it with the next preview,
 * and so tells that it isn't the first.
 */
export const savingId = (saving?: Saving) => saving?.copy.user_coupon_id ?? 0

/** The first preview proposes the best. Whatever was taken off since stays so. */
export const isFirstPreview = (...sent: (string | undefined)[]) => !sent.some(Boolean)

/** As the checkouts' pickers show them. */
export const savingRows = (savings: Saving[], chosenId?: number | string) =>
  savings.map(({ copy: { user_coupon_id, coupon }, cents }) => {
    const record = couponRecord(coupon)
    const shop = coupon.shop_id ? byId(region.shops, coupon.shop_id).name : '全部店铺'
    return {
      ...record,
      id: user_coupon_id,
      title: coupon.title,
      content: shop + (coupon.min_spend ? `满${coupon.min_spend}元可用` : '可用'),
      show_time: `${record.use_start_time}至${record.use_end_time}`,
      is_use: cents ? 1 : 2,
      is_select: cents && user_coupon_id === Number(chosenId) ? 1 : 2,
    }
  })
