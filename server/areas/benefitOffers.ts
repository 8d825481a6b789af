// The coupons and vouchers that the benefits offer to everybody.
import { BenefitsApi } from '@/api/BenefitsApi'
import { Refusal, pageOf, serve, serveUser } from '../answers'
import { centsOf } from '../money'
import { charge } from '../state/payments'
import {
  copiesOf,
  couponRecord,
  giveCoupon,
  isOnOffer,
  isOver,
  isVoucher,
  isVoucherOnSale,
  statusOf,
  type Coupon,
} from '../records/coupons'
import { followers } from '../records/followers'
import { authorRecord } from '../records/people'
import { byId, region } from '../region'
import type { User } from '../region/users'

const SOME = '20'

/** Among the coupons of all shops, its title tells whose one is. */
function shopFields({ shop_id, title }: Coupon, user?: User) {
  if (!shop_id) return {}
  const { name } = byId(region.shops, shop_id)
  return { shop_id, shop_name: name, is_focus: followers.flag(user, shop_id), coupon_title: `${name}：${title}` }
}

serve(BenefitsApi.couponList, ({ page, limit }, user) => {
  const rows = region.coupons
    .filter((coupon) => isOnOffer(coupon) || (!isVoucher(coupon) && !isOver(coupon) && copyOf(coupon, user)))
    .map((coupon) => {
      const record = couponRecord(coupon, user)
      return {
        ...record,
        ...shopFields(coupon, user),
        is_receive_coupon: record.is_receive,
        receive_type: coupon.points ? 2 : 1,
        exchange_integral: coupon.points ?? 0,
        is_focus_shop: coupon.follow ? 1 : 2,
      }
    })
  return pageOf(rows.reverse(), page || '1', limit || SOME)
})

const copyOf = (coupon: Coupon, user?: User) => copiesOf(user).find((copy) => copy.coupon === coupon)

// One that costs something can be bought again, so only of a free one the list tells what has become of it.
serve(BenefitsApi.voucherList, ({ page, limit }, user) => {
  const rows = region.coupons.filter(isVoucherOnSale).map((voucher) => {
    const copy = copyOf(voucher, user)
    return {
      ...couponRecord(voucher, user),
      cash_id: voucher.id,
      coupon_status: copy && !voucher.price ? statusOf(copy) : null,
    }
  })
  return pageOf(rows, page || '1', limit || SOME)
})

function voucherOnSale(id: string) {
  const voucher = byId(region.coupons, id)
  if (!isVoucherOnSale(voucher)) throw new Refusal(2000, '来晚了，代金券已售完')
  return voucher
}

function hand(user: User, voucher: Coupon) {
  voucher.taken++
  giveCoupon(user, voucher)
}

// What costs nothing is given with the answer, once.
serveUser(BenefitsApi.checkIsPayByCash, ({ cash_id }, user) => {
  const voucher = voucherOnSale(cash_id)
  if (voucher.price) return { is_pay: 1 }
  if (copyOf(voucher, user)) throw new Refusal(2000, '您已经领过这张代金券了')
  hand(user, voucher)
  return { is_pay: 2 }
})

serveUser(BenefitsApi.buyCashCoupon, ({ cash_coupon_id, pay_type }, user) => {
  const voucher = voucherOnSale(cash_coupon_id)
  if (!voucher.price) throw new Refusal(2000, '这张代金券不用购买，直接领取即可')
  return charge(pay_type, {
    title: voucher.title,
    cents: centsOf(voucher.price),
    onPaid: () => void voucherOnSale(cash_coupon_id), // somebody else may have paid for the last one
    onNotice: () => hand(user, voucher),
  })
})

serveUser(BenefitsApi.userInfo, (_, user) => authorRecord(user.id))
