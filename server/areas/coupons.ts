// The coupons that a buyer holds and gives away.
import { BenefitsApi } from '@/api/BenefitsApi'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { CouponStatus, ShopOrFamily } from '@/utils/numberings'
import { pageOf, Refusal, serve, serveUser } from '../answers'
import { control } from '../controls'
import {
  appliesTo,
  copiesOf,
  couponRecord,
  isOver,
  isVoucher,
  lineOf,
  statusOf,
  walletOf,
  type Copy,
  type Coupon,
} from '../records/coupons'
import { goodsOnSale, goodsRecord, priceOf } from '../records/goods'
import { hasWords, lowestFirst } from '../records/lists'
import { userNamed } from '../records/people'
import { asGoods, homeServiceRecord, homeServices, type HomeService } from '../records/services'
import { byId, region, type Fact } from '../region'
import type { User } from '../region/users'

/** A user's own of one status, the newest first. */
const ticketsOf = (user: User, vouchers: boolean, coupon_status: number) =>
  copiesOf(user)
    .filter((copy) => isVoucher(copy.coupon) === vouchers && statusOf(copy) === coupon_status)
    .map(({ user_coupon_id, coupon }) => ({ ...couponRecord(coupon, user), user_coupon_id, coupon_status }))
    .reverse()

/** The usable ones of a line. Without a line, those for shopping. */
const usableBy = (user: User, vouchers: boolean, shop_or_family?: string) =>
  ticketsOf(user, vouchers, CouponStatus.usable).filter(
    (row) => row.shop_or_family === Number(shop_or_family || ShopOrFamily.shops),
  )

serveUser(ShopEntryApi.getUserCouponList, ({ page, limit, coupon_type, shop_or_family }, user) => {
  const rows = usableBy(user, false, shop_or_family).filter((row) => row.coupon_type === Number(coupon_type))
  return pageOf(rows, page, limit)
})

serveUser(ShopEntryApi.getUserCashCouponList, ({ page, limit, shop_or_family }, user) =>
  pageOf(usableBy(user, true, shop_or_family), page, limit),
)

/** A coupon stays with its giver until it is claimed: the link may never be sent. */
const gifts: { id: number; giver: User; copy: Copy; isClaimed: boolean }[] = []

serveUser([ShopEntryApi.giveCoupon, BenefitsApi.giveCoupon], ({ user_coupon_id }, giver) => {
  const copy = walletOf(giver).find((one) => one.user_coupon_id === Number(user_coupon_id))
  if (!copy || isOver(copy.coupon)) throw new Refusal(2000, '优惠券已失效或已转赠')
  const open = gifts.find((gift) => gift.copy === copy && !gift.isClaimed)
  if (open) return { give_coupon_id: open.id }
  const id = 9601 + gifts.length
  gifts.push({ id, giver, copy, isClaimed: false })
  return { give_coupon_id: id }
})

/** What has become of a gift. The giver may have used it before anybody came. */
function stateOf({ copy, isClaimed }: (typeof gifts)[number], user: User) {
  if (isClaimed) return copy.user_id === user.id ? 'mine' : 'gone'
  return statusOf(copy) === CouponStatus.usable ? 'open' : 'over'
}

export function giftRecord(give_coupon_id: number | string, user: User) {
  const gift = byId(gifts, give_coupon_id)
  return {
    coupon: couponRecord(gift.copy.coupon, user),
    from: gift.giver.nickname,
    isOwn: gift.giver === user,
    state: stateOf(gift, user),
  }
}

export function claimGift(user: User, give_coupon_id: number | string) {
  const gift = byId(gifts, give_coupon_id)
  if (gift.isClaimed) throw new Refusal(2000, '来晚了，优惠券已被领取')
  if (stateOf(gift, user) === 'over') throw new Refusal(2000, '来晚了，优惠券已经失效')
  if (gift.giver.id === user.id) throw new Refusal(2000, '不能领取自己赠送的优惠券')
  gift.isClaimed = true
  gift.copy.user_id = user.id
}

control<{ give_coupon_id: number; role: string }>('claimCoupon', {
  group: 'shops',
  title: 'Claim a given coupon as a sample user',
  hint: 'As they would on the page that a gift link opens. The first one given has the id 9601.',
  fields: { give_coupon_id: 9601, role: 'jobSeeker' },
  run({ give_coupon_id, role }) {
    claimGift(userNamed(role), give_coupon_id)
  },
})

serveUser(BenefitsApi.myCouponList, ({ page, limit, coupon_status }, user) =>
  pageOf(ticketsOf(user, false, Number(coupon_status)), page, limit),
)

// The list of what was bought has names of its own for the same.
serveUser(BenefitsApi.myVoucherList, ({ page, limit, coupon_status }, user) => {
  const rows = ticketsOf(user, true, Number(coupon_status)).map((voucher) => ({
    ...voucher,
    voucher_money: voucher.coupon_money,
    use_class: voucher.coupon_title,
    buy_money: `购买价￥${voucher.cash_coupon_price}`,
  }))
  return pageOf(rows, page, limit)
})

type Offer = Fact<'goods'> | HomeService

/** What a coupon or a voucher can be used on. */
function offersFor(coupon: Coupon): Offer[] {
  const isForHome = lineOf(coupon) === ShopOrFamily.homeServices
  const offers = isForHome
    ? homeServices().filter((service) => appliesTo(coupon, asGoods(service)))
    : goodsOnSale().filter((goods) => appliesTo(coupon, goods))
  return coupon.shop_id ? offers.filter(({ shop_id }) => shop_id === coupon.shop_id) : offers
}

/** By the `order` asked for; the lowest comes first. */
const RANKS = new Map<string, (offer: Offer) => number>([
  ['1', (offer) => -priceOf(offer)],
  ['2', priceOf],
  ['3', ({ sold }) => -sold],
  ['4', ({ sold, shop_id }) => -sold * byId(region.shops, shop_id).score],
])

const offerRecord = (offer: Offer, user?: User) =>
  'class' in offer
    ? goodsRecord(offer, user)
    : { ...homeServiceRecord(offer), goods_id: offer.id, total_sales_num: offer.sold }

for (const [operation, vouchers] of [
  [BenefitsApi.getUseCouponGoodsList, false],
  [BenefitsApi.getUseCashCouponGoodsList, true],
] as const)
  serve(operation, ({ coupon_id, page, limit, order, keywords }, user) => {
    const coupon = byId(
      region.coupons.filter((one) => isVoucher(one) === vouchers),
      coupon_id,
    )
    const found = offersFor(coupon).filter(({ name, label }) => hasWords([name, label], keywords))
    const rows = lowestFirst(found, RANKS.get(order) ?? (() => 0))
    return pageOf(
      rows.map((offer) => offerRecord(offer, user)),
      page,
      limit,
    )
  })
