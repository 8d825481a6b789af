// The coupons that shops, for goods and for home services, give away: their own, and those of the platform that they join.
import { FamilyShopManageApi } from '@/api/FamilyShopManageApi'
import { ShopManageApi } from '@/api/ShopManageApi'
import { CouponCondition, CouponPublisher, CouponRange, CouponType, Shelf, ShopOrFamily } from '@/utils/numberings'
import { needed, pageOf, Refusal, said, serveUser } from '../answers'
import { reviewControl } from '../controls'
import { classIdOf, classNameOf } from '../records/classes'
import { copiesTakenOf, couponRecord, isVoucher, lineOf, takingTimeOf, type Coupon } from '../records/coupons'
import { listIn, numberOf, textOf, type Form } from '../records/forms'
import { goodsRecord, specificationsOf } from '../records/goods'
import { DELETED, isThere } from '../records/lists'
import { lines, offersOf, workplaceOf, type Line } from '../records/offers'
import { PLENTY, serviceSpecifications, type HomeService } from '../records/services'
import { reviewOf } from '../records/shelf'
import { workplaceIn } from '../records/shops'
import { byId, dayText, fromPhone, idsAfter, region, timeOf, type Fact } from '../region'
import type { User } from '../region/users'

/**
 * One counter for own coupons and joined copies of both lines, since all of them are kept in
 * region.coupons.
 */
const newCouponId = idsAfter(region.coupons)

/** Of each coupon that the platform offers to shops, the user's shop has its own once it has joined. */
function platformCoupons(line: Line, shop_id: number) {
  const isFor = line === lines.goods ? ShopOrFamily.shops : ShopOrFamily.homeServices
  // A share for the shop without a shop_id marks an offer of the platform itself. The copies that
  // shops have joined carry a share too, but also their shop_id.
  const offers = region.coupons.filter(
    (coupon) => coupon.shop_share !== undefined && !coupon.shop_id && lineOf(coupon) === isFor,
  )
  // The copy takes the place of its offer in the list, so a shop sees either one or the other. An
  // offer not yet joined comes through unchanged, without a shop_id.
  return offers.map(
    ({ id }, i) => region.coupons.find((one) => one.joined_id === id && one.shop_id === shop_id) ?? offers[i],
  )
}

/**
 * Any publisher but the platform gives the shop's own coupons, without joined copies and vouchers.
 * The latest come first, and reversing is harmless to region.coupons because filter made a new
 * array.
 */
function couponsOf(line: Line, user: User, publisher: number) {
  const { id } = workplaceOf(line, user)
  const own = region.coupons.filter((one) => one.shop_id === id && !one.joined_id && !isVoucher(one))
  return (publisher === CouponPublisher.platform ? platformCoupons(line, id) : own).filter(isThere).reverse()
}

/**
 * Joined copies are not found here, they are changed through editPlatformCoupon.
 */
const ownCoupon = (line: Line, user: User, id: string) => byId(couponsOf(line, user, CouponPublisher.shop), id)

const WITHDRAWN = 4

/** As the shop sees it, in its list and on its page. */
function sellerRecord(coupon: Coupon) {
  // Any state at all means off the shelf, as an approved coupon has none. A share of 30 gives a
  // shop_ratio of 30 and a platform_ratio of 70, while without a share the shop bears all 100.
  // is_add_coupon is 2 once a shop has the coupon and 1 for a bare offer.
  const { shop_id, shop_share, state } = coupon
  const [first, last] = takingTimeOf(coupon).map(dayText)
  return {
    ...couponRecord(coupon),
    publish_type: shop_share === undefined ? CouponPublisher.shop : CouponPublisher.platform,
    examine_status: state === 'withdrawn' ? WITHDRAWN : reviewOf(coupon),
    status: state ? Shelf.off : Shelf.on,
    get_start_time: first,
    get_end_time: last,
    get_time: `${first} 至 ${last}`,
    shop_ratio: shop_share ?? 100,
    platform_ratio: 100 - (shop_share ?? 100),
    is_add_coupon: shop_id ? 2 : 1,
  }
}

/** By the `status` that the app asks for. */
const FILTERS = new Map<string, (coupon: Coupon) => boolean>([
  ['1', ({ state }) => !state],
  ['2', ({ state }) => state === 'off'],
  ['3', ({ state }) => state === 'review'],
  ['4', ({ state }) => state === 'refused'],
])

/**
 * The common shape into which waresOf brings goods and services, so that the rows after it need
 * not tell them apart.
 */
interface Ware {
  goods_id: number
  goods_name: string
  goods_price: string
  goods_stock: number
}

/** Goods or a service, and each of its specifications. */
function waresOf(line: Line, offer: ReturnType<typeof offersOf>[number]) {
  const isGoods = line === lines.goods
  const { goods_id, goods_name, goods_price, goods_stock }: Ware = isGoods
    ? goodsRecord(offer as Fact<'goods'>)
    : { goods_id: offer.id, goods_name: offer.name, goods_price: `${offer.price}`, goods_stock: offer.stock ?? PLENTY }
  // The empty specification id marks the row for the whole, and goodsRows then falls back on
  // goods_id.
  const whole = { goods_id, goods_name, goods_price, goods_stock, goods_spec_id: '' as number | '' }
  const specifications = isGoods
    ? specificationsOf(offer as Fact<'goods'>)
    : serviceSpecifications(offer as unknown as HomeService)
  const single = specifications.map(({ spec_name, goods_spec_id, goods_price, goods_stock }) => ({
    goods_id,
    goods_name: goods_name + spec_name,
    goods_spec_id,
    goods_price,
    goods_stock,
  }))
  return [whole, ...single]
}

/** What it is for, by the ids of goods and specifications. */
const goodsRows = (line: Line, { id, goods_ids }: Coupon, user: User) =>
  offersOf(line, user)
    .flatMap((offer) => waresOf(line, offer))
    .flatMap((row) => {
      // goods_ids mixes ids of goods and of specifications in one list, so one id per row is
      // enough to compare. Joined with the coupon's id, as in 2541-200102, it names the row for
      // delCouponGoods, which splits it again.
      const ware_id = row.goods_spec_id || row.goods_id
      return goods_ids?.includes(ware_id) ? { ...row, coupon_goods_id: `${id}-${ware_id}` } : []
    })

/**
 * Takes in both days entirely, from 00:00 of the first to 23:59 of the last. A missing day is
 * refused before it is put together with the hour.
 */
const spanIn = (form: Form, which: 'get' | 'use', called: string) => [
  fromPhone(`${needed(form[`${which}_start_time`], `请选择${called}`)} 00:00`),
  fromPhone(`${needed(form[`${which}_end_time`], `请选择${called}`)} 23:59`),
]

/**
 * Classes are stored by name, and getEditCouponInfo turns them back into ids. Ids without a name
 * are dropped.
 */
const classesIn = (form: Form) =>
  needed(form.second_classify_id, '请选择参与分类')
    .split(',')
    .flatMap((id) => classNameOf(id) ?? [])

/** The ids of the goods, or of those specifications that were chosen alone. */
const goodsIn = (form: Form) =>
  listIn(needed(form.coupon_goods_info, '请选择参与商品')).flatMap(({ goods_id, goods_spec_id }) =>
    (goods_spec_id || goods_id || '').split(',').map(Number),
  )

/**
 * The field that does not apply is set to undefined on purpose: editShopCoupon assigns the result
 * onto an existing coupon, and a former amount would otherwise remain beside a new discount.
 * couponIn does the same with its conditions, classes and goods.
 */
function worthIn(form: Form) {
  if (Number(form.coupon_type) === CouponType.amountOff)
    return { kind: 'off', amount: numberOf(form, 'coupon_money', '优惠金额', 0.01), discount: undefined }
  const discount = numberOf(form, 'coupon_money', '优惠折扣', 0.1)
  if (discount >= 10) throw new Refusal(2000, '优惠折扣应小于10')
  return { kind: 'discount', discount, amount: undefined }
}

function couponIn(form: Form) {
  const title = textOf(form, 'coupon_title', '优惠券名称')
  const total = numberOf(form, 'coupon_num', '优惠券数量', 1)
  const [take_start_at, take_end_at] = spanIn(form, 'get', '领取时间')
  const [start_at, end_at] = spanIn(form, 'use', '使用时间')
  // Otherwise a coupon could be taken after its use had ended. Ending on the same day is fine, as
  // both then end at 23:59.
  if (timeOf(end_at) < timeOf(take_end_at)) throw new Refusal(2000, '使用时间不能比领取时间先结束')
  const condition =
    Number(form.condition_type) === CouponCondition.count
      ? { min_items: numberOf(form, 'condition_num', '条件数量'), min_spend: undefined }
      : { min_spend: numberOf(form, 'condition_money', '条件金额'), min_items: undefined }
  // Any scope besides classes and goods leaves both lists undefined.
  const scope = Number(form.coupon_range_type)
  return {
    title,
    total,
    take_start_at,
    take_end_at,
    start_at,
    end_at,
    ...condition,
    ...worthIn(form),
    classes: scope === CouponRange.classes ? classesIn(form) : undefined,
    goods_ids: scope === CouponRange.goods ? goodsIn(form) : undefined,
    follow: Number(form.is_focus_shop) === 1,
    alone: Number(form.is_overlay_shop_coupon) === 2,
  }
}

for (const { line, api } of [
  { line: lines.goods, api: ShopManageApi },
  { line: lines.services, api: FamilyShopManageApi },
]) {
  serveUser(api.getShopCouponList, ({ page, limit, status, publish_type }, user) => {
    // An unknown status finds no filter and shows all. Here coupon_num is what is left, so 9 with
    // 2 taken gives 7, whereas the page for editing gives the total of 9.
    const rows = couponsOf(line, user, Number(publish_type))
      .filter(FILTERS.get(status) ?? (() => true))
      .map((coupon) => ({
        ...sellerRecord(coupon),
        get_num: coupon.taken,
        coupon_num: coupon.total - coupon.taken,
        use_num: (coupon.used ?? 0) + copiesTakenOf(coupon).filter(({ isSpent }) => isSpent).length,
      }))
    return pageOf(rows, page, limit)
  })

  serveUser(api.getEditCouponInfo, ({ coupon_id }, user) => {
    // The id does not tell who published the coupon, so both kinds are searched.
    const coupon = byId(
      Object.values(CouponPublisher).flatMap((publisher) => couponsOf(line, user, publisher)),
      coupon_id,
    )
    return {
      ...sellerRecord(coupon),
      coupon_num: coupon.total,
      second_classify_id: coupon.classes?.map(classIdOf).join() ?? '',
      coupon_goods_info: goodsRows(line, coupon, user),
      is_focus_shop: coupon.follow ? 1 : 2,
      is_overlay_shop_coupon: coupon.alone ? 2 : 1,
    }
  })

  serveUser(api.addShopCoupon, (form, user) => {
    const { id: shop_id } = workplaceOf(line, user)
    // The form is read before the id is drawn, so a refused one uses up none. In review the coupon
    // cannot be taken yet.
    region.coupons.push({ ...couponIn(form), id: newCouponId(), shop_id, taken: 0, state: 'review' })
    return said('提交成功，请等待审核')
  })

  // Buyers may have taken it already, so only its goods can be changed. Home services can change all of it.
  serveUser(api.editShopCoupon, (form, user) => {
    const coupon = ownCoupon(line, user, form.coupon_id)
    // The form yields neither id nor number taken, so these survive the assignment, and the
    // service coupon has to be reviewed again. A goods coupon keeps its state, and one that names
    // no goods stays as it is.
    if (line === lines.services) Object.assign(coupon, couponIn(form), { state: 'review' })
    else if (coupon.goods_ids) coupon.goods_ids = goodsIn(form)
    return said('保存成功')
  })

  serveUser(api.editPlatformCoupon, ({ coupon_id, ...form }, user) => {
    const coupon = byId(couponsOf(line, user, CouponPublisher.platform), coupon_id)
    // Without a shop_id this is the platform's offer, which all shops share, so a change would
    // reach every one of them.
    if (!coupon.shop_id) throw new Refusal(2000, '请先将该优惠券添加到店铺')
    // The form's goods are read only if the coupon names some already, so one without such a list
    // never gets it here.
    coupon.goods_ids &&= goodsIn(form)
    return said('保存成功')
  })

  serveUser(api.delCouponGoods, ({ coupon_goods_id }, user) => {
    const [coupon_id, ware_id] = coupon_goods_id.split('-')
    const coupon = anyCoupon(user, coupon_id)
    // Makes a new list instead of changing the old one, which a joined copy may share with its
    // offer. Removing the last id leaves an empty list, not undefined.
    coupon.goods_ids = coupon.goods_ids?.filter((id) => id !== Number(ware_id))
    return said('删除成功')
  })

  serveUser(api.addShopPlatformCoupon, ({ coupon_id }, user) => {
    const { id: shop_id } = workplaceOf(line, user)
    const offer = byId(couponsOf(line, user, CouponPublisher.platform), coupon_id)
    if (offer.shop_id) throw new Refusal(2000, '您的店铺已添加该优惠券')
    // The spread carries over shop_share, which keeps the copy among the platform's coupons, while
    // joined_id leads back to the offer. That is how platformCoupons finds it and why the shop
    // cannot join twice.
    region.coupons.push({ ...offer, id: newCouponId(), shop_id, joined_id: offer.id })
    return said('添加成功')
  })
}

// Both lines share these two.

function anyCoupon(user: User, id: string) {
  // Only lines in which the user has a workplace are searched, as couponsOf needs the id of a shop
  // there.
  const own = Object.values(lines).filter((line) => workplaceIn(line.shops(), user))
  const all = own.flatMap((line) =>
    Object.values(CouponPublisher).flatMap((publisher) => couponsOf(line, user, publisher)),
  )
  return byId(all, id)
}

serveUser(ShopManageApi.delShopCoupon, ({ coupon_id }, user) => {
  const coupon = anyCoupon(user, coupon_id)
  if (coupon.state !== 'refused') throw new Refusal(2000, '只能删除审核未通过的优惠券')
  // Only marked and not taken out of region.coupons, unlike the entries of activities.
  coupon.state = DELETED
  return said('删除成功')
})

serveUser(ShopManageApi.disEnableCoupon, ({ coupon_id, status }, user) => {
  const coupon = anyCoupon(user, coupon_id)
  // Only an approved coupon, without a state or 'off', can be switched. Otherwise a shop could
  // clear the state 'review' and so approve its own coupon.
  if (coupon.state && coupon.state !== 'off') throw new Refusal(2000, '优惠券还没有通过审核')
  coupon.state = status === '1' ? undefined : 'off'
  return said(coupon.state ? '下架成功' : '上架成功')
})

// Passes a function, so the coupons are looked up when it is called and not when this module
// loads.
reviewControl('shops', 'reviewCoupon', 'coupons of shops', 2545, () => region.coupons)
