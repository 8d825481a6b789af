// Activities as shops, for goods and for home services, run and join them. And their goods as buyers find them.
import type { Operation } from '@/api/client/operation'
import { FamilyShopManageApi } from '@/api/FamilyShopManageApi'
import { ShopManageApi } from '@/api/ShopManageApi'
import { CouponCondition, EventStatus } from '@/utils/numberings'
import { needed, pageOf, Refusal, said, serve, serveUser, signedIn } from '../answers'
import { now } from '../clock'
import { control } from '../controls'
import { sumOf } from '../money'
import { goodsOrders } from '../state/orderBook'
import { listIn, numberOf, textOf, type Form } from '../records/forms'
import { activityTypeOf, coverOf, specificationIn, type Goods } from '../records/goods'
import { yuan } from '../records/offerForms'
import { lines, offersOf, workplaceOf, type Line } from '../records/offers'
import { PLENTY } from '../records/services'
import { reviewOf } from '../records/shelf'
import {
  activitiesFor,
  allOffers,
  entries,
  entriesOf,
  entriesOnSale,
  isOpenTo,
  newActivityId,
  newEntry,
  obstacleOf,
  REFUSED,
  review,
  statusOf,
  WAITS,
  type Entry,
  type ShopActivity,
} from '../records/shopActivities'
import { worksAt, type Shop } from '../records/shops'
import { specIdOf, specNameOf } from '../records/specifications'
import { byId, fromPhone, region, timeOf, timeText } from '../region'
import type { User } from '../region/users'

const PRESALE = 'presale'
/**
 * No shop can start one, as OWN_KINDS lacks it, but goods can be entered in one. Its goal is kept
 * as a sum of money, unlike that of a presale.
 */
const CROWDFUNDING = 'crowdfunding'

/**
 * Drops the last three characters, the seconds, from the written time.
 */
const minuteText = (relative: string) => timeText(timeOf(relative)).slice(0, -3)

/**
 * The status is worked out at each call and not stored. Without a shop the number of entered goods
 * stays undefined, as on the page of a single activity.
 */
const activityRecord = (activity: ShopActivity, shop?: Shop) => ({
  id: activity.id,
  activity_type: activityTypeOf(activity.kind),
  activity_name: activity.title,
  activity_desc: activity.about,
  start_time: minuteText(activity.start_at),
  end_time: minuteText(activity.end_at),
  activity_status: statusOf(activity),
  examine_status: reviewOf(activity),
  activity_start_type: activity.shop_id ? 2 : 1,
  shop_goods_num: shop ? entriesOf(shop, activity).length : undefined,
})

const OWN = '2'

/**
 * Searches only what is open to this user, so the id of another activity is treated like one that
 * does not exist.
 */
const openActivity = (id: string, user?: User) =>
  byId(
    region.shopActivities.filter((activity) => isOpenTo(user, activity)),
    id,
  )

/** Kinds of activities that a shop can run itself, by their number. */
const OWN_KINDS = new Map([
  ['1', PRESALE],
  ['2', 'seckill'],
  ['3', 'promotion'],
])
const RATE = '1'

/**
 * Both conditions and both ways to discount are always filled in, the unused ones with values that
 * change nothing: 0 for sum, pieces and off, 1 for rate. A form with condition_type '2', threshold
 * '2' and strength '0.8' gives { sum: 0, pieces: 2, rate: 0.8, off: 0 }.
 */
function discountIn(form: Form) {
  const isBySum = Number(form.condition_type) === CouponCondition.amount
  const above = numberOf(form, 'activity_threshold', `${isBySum ? '订单金额' : '商品数量'}条件`)
  const condition = isBySum ? { sum: above, pieces: 0 } : { sum: 0, pieces: above }
  if (form.discount_type !== RATE)
    return { ...condition, rate: 1, off: numberOf(form, 'discount_money', '优惠金额', 0.01) }
  const rate = numberOf(form, 'discount_strength', '折扣力度', 0.01)
  // The rate is the share still to be paid, so 1 would take nothing off, and 8 for 80% is refused
  // as well.
  if (rate >= 1) throw new Refusal(2000, '折扣力度应在0到1之间')
  return { ...condition, rate, off: 0 }
}

/** What goods, or one of their specifications, usually cost. Unless told otherwise their shop gets all of it. */
const usualOf = ({
  price,
  supply_price = price,
  stock = PLENTY,
}: Partial<Goods> & Pick<Goods, 'price' | 'supply_price' | 'stock'>) => ({
  old_supply_price: yuan(supply_price),
  old_goods_price: yuan(price),
  old_goods_stock: stock,
})

const rowsOf = (goods: Goods) =>
  (goods.specifications ?? []).flatMap((one, index) => {
    // Specifications without a name are left out here and not filtered beforehand, because
    // specIdOf needs the index in the full list. After a filter the later ones would get wrong
    // ids.
    const spec_name = specNameOf(goods.shop_id, one)
    return spec_name === undefined ? [] : { goods_spec_id: specIdOf(goods, index), spec_name, ...usualOf(one) }
  })

const goodsForm = (goods: Goods) => ({
  goods_id: goods.id,
  goods_name: goods.name,
  cover_pic: coverOf(goods),
  goods_spec: goods.specifications ? 2 : 1,
  total_goods_stock: goods.stock ?? PLENTY,
  total_sales_num: goods.sold,
  supply_price: yuan(goods.supply_price ?? goods.price),
  goods_price: yuan(goods.price),
  limit_buy_num: goods.limit ?? 0,
  ...usualOf(goods),
})

/**
 * Looks only among what the user's own shop offers, which is also what keeps a user from entering
 * or changing the goods of another shop.
 */
const ownGoods = (line: Line, id: string | number, user: User) => byId(offersOf(line, user), id) as Goods

/**
 * Each figure may be missing: a specification that was not entered passes an empty object, and its
 * stock and least number come out as empty text.
 */
const figuresOf = ({ supply_price, price, stock, least }: Partial<ReturnType<typeof priceIn>>) => ({
  supply_price: yuan(supply_price),
  goods_price: yuan(price),
  goods_stock: stock ?? '',
  start_buy_num: least ?? '',
})

/** A crowdfunding has its goal in 元, the form asks for pieces. */
const targetOf = ({ goal = 0, raised, price = 1 }: Entry['terms']) =>
  raised === undefined ? goal : Math.round(goal / price)

/**
 * numberOf checks the lower bound, then fractions such as 2.5 are refused.
 */
function countOf(form: Form, field: string, called: string, least = 0) {
  const count = numberOf(form, field, called, least)
  if (!Number.isInteger(count)) throw new Refusal(2000, `请填写正确的${called}`)
  return count
}

/** `of` tells which specification it is. */
function priceIn(form: Form, usual: Pick<Goods, 'price' | 'stock'>, of = '') {
  const supply_price = numberOf(form, 'supply_price', `${of}活动供货价`)
  const price = numberOf(form, 'goods_price', `${of}活动售出价`, 0.01)
  // The usual price itself is still allowed, only more is refused.
  if (price > usual.price) throw new Refusal(2000, `${of}活动售出价不能高于原售出价`)
  const stock = countOf(form, 'goods_stock', `${of}活动库存`, 1)
  // Where the usual stock is undefined this comparison is false, so an offer without a stock of
  // its own sets no upper bound.
  if (stock > usual.stock) throw new Refusal(2000, `${of}活动库存不能高于库存数量`)
  const least = form.start_buy_num ? countOf(form, 'start_buy_num', `${of}起购数量`) : 0
  // More than the stock could never be bought at once, so nobody could order.
  if (least > stock) throw new Refusal(2000, `${of}起购数量不能高于活动库存`)
  return { price, supply_price, stock, least }
}

/**
 * Builds all that an entry keeps about its goods, both for a new entry and for a changed one.
 * Since `sold` starts at 0 and the whole object is new, nothing of earlier terms is carried over.
 */
function termsIn(form: Form, goods: Goods, kind: string): Entry['terms'] {
  const target = kind === PRESALE || kind === CROWDFUNDING ? countOf(form, 'target_num', '目标数量', 1) : undefined
  const limit = form.limit_buy_num ? countOf(form, 'limit_buy_num', '限购数量') : undefined
  const specifications = goods.specifications && specificationsIn(form, goods)
  // Goods with specifications take their figures from the rows of the form, and the first row's
  // price stands for the whole. Reading [0] works because specificationsIn refuses an empty list.
  const priced = specifications ? { price: specifications[0].price, specifications } : priceIn(form, goods)
  // For a crowdfunding 100 pieces at 9.9 become a goal of 990, and `raised` marks it as one.
  // targetOf divides by the price again and rounds off what floating point leaves over. Other
  // kinds keep the pieces, or undefined.
  const goal = kind === CROWDFUNDING ? { goal: target! * priced.price, raised: 0 } : { goal: target }
  return { ...priced, ...goal, limit, sold: 0 }
}

function specificationsIn(form: Form, goods: Goods) {
  const rows = listIn(form.data)
  if (!rows.length) throw new Refusal(2000, '请选择参加活动的规格')
  return rows.map((row) => {
    const id = Number(row.goods_spec_id)
    const usual = needed(specificationIn(goods, id), '规格已被删除，请重新选择商品')
    // The limits are those of this one specification, and its name in front tells which row a
    // refusal is about. One bad row refuses the whole form.
    return { id, ...priceIn(row, usual, `“${specNameOf(goods.shop_id, usual)}”的`) }
  })
}

/** Goods are entered, or once refused entered again, only where they can take part. */
function checkEntry(goods: Goods, activity: ShopActivity) {
  if (statusOf(activity) === EventStatus.over) throw new Refusal(2000, '活动已结束')
  if (activity.state === REFUSED) throw new Refusal(2000, '活动未通过审核')
  // The obstacle is worded to follow the name of the goods, as in the message below. An activity
  // that still waits for its review is no obstacle by the checks above.
  const obstacle = obstacleOf(goods, activity.kind === CROWDFUNDING)
  if (obstacle) throw new Refusal(2000, `“${goods.name}”${obstacle}`)
}

/** An entry of the user's shop in this state, or else a refusal. */
function entryIn(line: Line, id: string | number, user: User, state: string, otherwise: string) {
  const entry = byId(entries, id)
  // Called only for its check: `entries` holds those of all shops, and this fails when the goods
  // are not the user's.
  ownGoods(line, entry.goods_id, user)
  if (entry.state !== state) throw new Refusal(2000, otherwise)
  return entry
}

const isMeant = (entry: Entry, { activity_id, goods_id }: Record<'activity_id' | 'goods_id', string>) =>
  entry.activity_id === Number(activity_id) && entry.goods_id === Number(goods_id)

/**
 * Changes the shared list in place. The entry must be in it, since indexOf would otherwise give -1
 * and splice would take out the last one. Both callers get theirs from entryIn, which finds it
 * there.
 */
const remove = (entry: Entry) => void entries.splice(entries.indexOf(entry), 1)

function entryRecord(entry: Entry, isOwn: boolean) {
  const { id, activity_id, goods_id, terms } = entry
  const goods = byId(allOffers(), goods_id)
  // Shows the first specification's figures, or those of the terms. What is missing falls back on
  // the goods' usual price, and a missing supply price on that of the goods and then on the price.
  const { price = goods.price, supply_price = goods.supply_price ?? price } = terms.specifications?.[0] ?? terms
  return {
    id,
    activity_id,
    goods_id,
    goods_name: goods.name,
    cover_pic: coverOf(goods),
    goods_stock: terms.specifications
      ? sumOf(terms.specifications, ({ stock }) => stock)
      : (terms.stock ?? goods.stock ?? PLENTY),
    buy_num: terms.sold ?? (goods.activity === terms ? goods.sold : 0),
    goods_price: yuan(price),
    examine_status: reviewOf(entry),
    ...(isOwn && { supply_price: yuan(supply_price) }),
  }
}

for (const { line, api } of [
  { line: lines.goods, api: ShopManageApi },
  { line: lines.services, api: FamilyShopManageApi },
]) {
  // A status or type that is empty, missing or 0 filters nothing. The reversal puts the latest
  // added first and leaves the shared list alone, as the filters made a new array.
  serveUser(api.getActivityList, ({ page, limit, type, activity_status, activity_type }, user) => {
    const shop = workplaceOf(line, user)
    const rows = activitiesFor(shop)
      .filter(({ shop_id }) => !!shop_id === (type === OWN))
      .map((activity) => activityRecord(activity, shop))
      .filter((one) => !Number(activity_status) || one.activity_status === Number(activity_status))
      .filter((one) => !Number(activity_type) || one.activity_type === Number(activity_type))
    return pageOf(rows.reverse(), page, limit)
  })

  serve(api.getActivityInfo, ({ id }, user) => activityRecord(openActivity(id, user)))

  serveUser(api.addActivity, (form, user) => {
    const { id: shop_id } = workplaceOf(line, user)
    const kind = needed(OWN_KINDS.get(form.activity_type), '请选择活动类型')
    const title = textOf(form, 'activity_name', '活动名称')
    const start_at = fromPhone(needed(form.start_time, '请选择开始时间'))
    const end_at = fromPhone(needed(form.end_time, '请选择结束时间'))
    if (timeOf(end_at) <= timeOf(start_at)) throw new Refusal(2000, '结束时间应晚于开始时间')
    // The start may lie in the past, and then the activity runs once approved. Only an end that
    // has passed is refused.
    if (timeOf(end_at) <= now()) throw new Refusal(2000, '结束时间已过，请重新选择')
    const discount = kind === 'promotion' ? discountIn(form) : undefined
    const told = { kind, title, about: form.activity_desc, start_at, end_at, discount }
    // Drawn after all checks, so a refused form uses up no id.
    const id = newActivityId()
    region.shopActivities.push({ id, shop_id, ...told, state: WAITS })
    return line === lines.goods ? { activity_id: id } : { id }
  })

  serveUser(api.getAddGoodsInfo, ({ goods_id }, user) => {
    const goods = ownGoods(line, goods_id, user)
    return { ...goodsForm(goods), spec_list: rowsOf(goods) }
  })

  serveUser(api.getActivityGoodsInfo, ({ activity_id, goods_id }, user) => {
    const activity = openActivity(activity_id, user)
    const { terms } = needed(
      entriesOf(workplaceOf(line, user), activity).find((one) => one.goods_id === Number(goods_id)),
      '该商品未参加活动',
    )
    const goods = ownGoods(line, goods_id, user)
    // Checked before the form is filled in, so that nobody edits an entry that would be refused on
    // sending.
    checkEntry(goods, activity)
    const told = { ...goodsForm(goods), limit_buy_num: terms.limit ?? 0, target_num: targetOf(terms) }
    // figuresOf comes last to put the entered prices in place of the usual ones, which stay
    // readable in the old_ fields.
    if (!goods.specifications) return { ...told, ...figuresOf(terms) }
    // Every named specification gets a row, so that others can be chosen too: is_success_add is 1
    // for those entered and 2 for the rest.
    const data = rowsOf(goods).map((row) => {
      const own = terms.specifications?.find(({ id }) => id === row.goods_spec_id)
      return { ...row, ...figuresOf(own ?? {}), is_success_add: own ? 1 : 2 }
    })
    return { ...told, data }
  })

  serveUser(api.addActivityGoods, (form, user) => {
    const activity = byId(activitiesFor(workplaceOf(line, user)), form.activity_id)
    const goods = ownGoods(line, form.goods_id, user)
    checkEntry(goods, activity)
    const terms = termsIn(form, goods, activity.kind)
    entries.push(newEntry({ activity_id: activity.id, goods_id: goods.id, state: WAITS, terms }))
    return said('提交成功，请等待审核')
  })

  serveUser(api.editActivityGoods, (form, user) => {
    const entry = entryIn(line, form.id, user, REFUSED, '审核中或已通过的商品不能修改')
    const activity = byId(region.shopActivities, entry.activity_id)
    const goods = ownGoods(line, entry.goods_id, user)
    checkEntry(goods, activity)
    // termsIn refuses a bad form before anything is assigned, so the old terms survive a failed
    // edit. Afterwards the entry waits for a review again.
    entry.terms = termsIn(form, goods, activity.kind)
    entry.state = WAITS
    return said('修改成功，请等待审核')
  })

  // For home services the app names the service, not the entry.
  serveUser<Operation<'id' | 'activity_id' | 'goods_id'>>(api.delActivityGoods, (fields, user) => {
    // Without an id the entry is found by activity and goods. If there is none, the empty id goes
    // on to entryIn, whose lookup deals with it.
    const { id = entries.find((one) => isMeant(one, fields))?.id ?? '' } = fields
    remove(entryIn(line, id, user, REFUSED, '审核中或已通过的商品不能删除'))
  })

  // The counterpart of deleting: waiting entries can be cancelled and refused ones deleted, while
  // approved ones can be removed by neither.
  serveUser(api.cancelApplyActivity, ({ id }, user) => {
    remove(entryIn(line, id, user, WAITS, '该商品已审核，不能取消申请'))
    return said('已取消申请')
  })

  // Buyers name the shop and see what they can buy. Whoever works there sees all that was entered.
  serve(api.getActivityGoodsList, ({ page, limit, activity_id, shop_id }, user) => {
    // With a shop_id nobody needs to be signed in. Without one the shop is the user's own
    // workplace, so a user is required.
    const shop = shop_id ? byId(line.shops(), shop_id) : workplaceOf(line, signedIn(user))
    const isOwn = worksAt(user, shop)
    const activity = openActivity(activity_id, user)
    // The same flag decides about the supply price in entryRecord, which buyers must not get to
    // see.
    const shown = isOwn ? entriesOf(shop, activity) : entriesOnSale(shop, activity)
    return pageOf(
      shown.map((entry) => entryRecord(entry, isOwn)),
      page,
      limit,
    )
  })
}

control<{ id?: number; answer: 'approved' | 'refused' }>('reviewActivity', {
  group: 'shops',
  title: 'Review activities of shops, and goods that were entered in one',
  hint: 'Without an id all that wait.',
  fields: { id: 2725, answer: ['approved', 'refused'] },
  run({ id, answer }) {
    goodsOrders() // the sample orders are older than what is approved now, and not part of it
    // Approved is the absence of a state, so undefined clears it. With REFUSED an entry can be
    // edited or deleted.
    review(id, answer === 'approved' ? undefined : REFUSED)
  },
})
