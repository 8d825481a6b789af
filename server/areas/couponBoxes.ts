// The boxes of coupons that the shops and the home services offer.
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { ShopOrFamily } from '@/utils/numberings'
import { pageOf, Refusal, serve, serveUser, TopLevel } from '../answers'
import { marks } from '../state/marks'
import { centsOf, yuanText } from '../money'
import { charge } from '../state/payments'
import { couponRecord, giveCoupon, isVoucher, lineOf } from '../records/coupons'
import { byId, region, type Fact } from '../region'

type Box = Fact<'couponBoxes'>

const contentsOf = (box: Box) => box.coupon_ids.map((id) => byId(region.coupons, id))

/** In cents. A discount is worth what it saves on the least order. */
const worthOf = ({ amount, discount = 10, min_spend = 0 }: Fact<'coupons'>) =>
  centsOf(amount ?? min_spend * (1 - discount / 10))

function boxRecord(box: Box) {
  const contents = contentsOf(box)
  const vouchers = contents.filter(isVoucher).length
  const worth = String(contents.reduce((sum, coupon) => sum + worthOf(coupon), 0) / 100)
  return {
    coupon_box_id: box.id,
    box_name: box.name,
    box_desc: box.about,
    coupon_num: contents.length - vouchers,
    cash_coupon_num: vouchers,
    count_price: worth,
    coupon_count_price: worth,
    is_fee: box.free ? 2 : 1,
    box_price: yuanText(centsOf(box.price)),
  }
}

const takers = marks()

for (const [line, list, detail, take] of [
  [ShopOrFamily.shops, ShopEntryApi.couponBoxList, ShopEntryApi.couponBoxDetailInfo, ShopEntryApi.addUserGetCouponBox],
  [
    ShopOrFamily.homeServices,
    FamilyEntryApi.getCouponBoxList,
    FamilyEntryApi.getCouponBoxDetailInfo,
    FamilyEntryApi.addUserGetCouponBox,
  ],
] as const) {
  const boxes = region.couponBoxes.filter((box) => lineOf(contentsOf(box)[0]) === line)

  serve(list, ({ page, limit }) => pageOf(boxes.map(boxRecord), page, limit))

  serve(detail, ({ coupon_box_id }, user) => {
    const box = byId(boxes, coupon_box_id)
    const box_coupon_list = contentsOf(box).map((coupon) => ({
      ...couponRecord(coupon, user),
      coupon_or_cash: isVoucher(coupon) ? 2 : 1,
    }))
    return { ...boxRecord(box), box_coupon_list }
  })

  // What costs nothing is given once; the others can be bought again.
  serveUser(take, ({ coupon_box_id, pay_type }, user) => {
    const box = byId(boxes, coupon_box_id)
    const cents = box.free ? 0 : centsOf(box.price)
    if (!cents && takers.has(user, box.id)) throw new Refusal(2000, '您已经领过这个券包了')
    const onNotice = () => {
      takers.set(user, box.id, true)
      for (const coupon of contentsOf(box)) giveCoupon(user, coupon)
    }
    const data = charge(pay_type, { title: box.name, cents, onNotice })
    return new TopLevel({ msg: cents ? '购买成功' : '领取成功', data })
  })
}
