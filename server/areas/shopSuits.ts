// The suits that a shop puts together of its goods.
import { SuitApi } from '@/api/SuitApi'
import { Shelf, SuitEnd, SuitReview, Way } from '@/utils/numberings'
import { needed, pageOf, Refusal, said, serveUser } from '../answers'
import { reviewControl } from '../controls'
import { sumOf } from '../money'
import { listIn, numberOf, textOf, type Form } from '../records/forms'
import { freightOf } from '../records/freight'
import { kindOf, specificationIn } from '../records/goods'
import { isThere } from '../records/lists'
import { keptOf, optional, sumIn, yuan } from '../records/offerForms'
import { lines, workplaceOf } from '../records/offers'
import { moveOnShelf } from '../records/shelf'
import { contentsOf, isInStock, suitRecord, type Ware } from '../records/suits'
import { byId, idsAfter, region } from '../region'
import type { User } from '../region/users'

/**
 * Lets the people of a shop list, put up, edit, withdraw and shelve suits, which are bundles of
 * the shop's own goods kept in region.suits. The handlers reach existing suits through suitsOf, so
 * a request can only touch those of the user's own shop. Adding and editing both pass the form
 * through suitIn, which checks the goods and the stock before anything is written. A new suit
 * starts in 'review', and standingOf turns its state and stock into the tab and the numbers that
 * the list shows.
 */
const suits: Ware[] = region.suits

const newSuitId = idsAfter(suits)

/** The newest first. */
function suitsOf(user: User) {
  const { id } = workplaceOf(lines.goods, user)
  // filter() makes a new array, so reverse() turns that copy round and leaves region.suits in the
  // order in which suits were pushed.
  return suits.filter((suit) => suit.shop_id === id && isThere(suit)).reverse()
}

/**
 * States that settle the standing by themselves, whatever the stock. The key may be undefined
 * because suit.state is looked up as it is, and a suit whose state has no entry here is judged by
 * its stock instead. 'off' and 'takenDown' share tab '4' and differ only in off_suit_type.
 */
const STATES = new Map<string | undefined, [tab: string, examine_status: number, off_suit_type: number]>([
  ['review', ['2', SuitReview.waiting, 0]],
  ['refused', ['3', SuitReview.refused, SuitEnd.byPlatform]],
  ['off', ['4', SuitReview.approved, SuitEnd.byShop]],
  ['takenDown', ['4', SuitReview.approved, SuitEnd.byPlatform]],
])

function standingOf(suit: Ware) {
  // A listed state wins over the stock: a suit in review lands on tab '2' even with nothing left.
  // Without one, a suit in stock goes to tab '1' and a sold-out one to tab '4'.
  const [tab, examine_status, off_suit_type] =
    STATES.get(suit.state) ??
    (isInStock(suit) ? ['1', SuitReview.approved, 0] : ['4', SuitReview.approved, SuitEnd.outOfStock])
  return { tab, examine_status, off_suit_type, status: tab === '1' ? Shelf.on : Shelf.off }
}

serveUser(SuitApi.getShopGoodsSuitList, ({ page, limit, status }, user) => {
  // Returning [] drops a suit of another tab, so flatMap filters and maps in one pass. The
  // standing is spread after suitRecord and replaces any fields of the same name.
  const rows = suitsOf(user).flatMap((suit) => {
    const { tab, ...standing } = standingOf(suit)
    return tab === status ? { ...suitRecord(suit), ...standing, goods_price: String(suit.price) } : []
  })
  return pageOf(rows, page, limit)
})

serveUser(SuitApi.editGoodsSuitStatus, ({ id, status }, user) => {
  const suit = byId(suitsOf(user), id)
  // Only putting a suit on sale is checked. Taking it off goes straight to moveOnShelf, so a shop
  // can do that even when some of the goods are gone.
  if (Number(status) === Shelf.on) {
    checkGoods(suit)
    if (suit.stock < 1) throw new Refusal(2000, '库存不足，请先修改库存')
  }
  return moveOnShelf(suit, status)
})

serveUser(SuitApi.cancelExamineSuit, ({ suit_id }, user) => {
  const suit = byId(suitsOf(user), suit_id)
  if (suit.state !== 'review') throw new Refusal(2000, '该套装已审核，无法取消')
  // The suit is kept and moves from tab '2' to tab '4'.
  suit.state = 'off'
  return said('已取消审核')
})

serveUser(SuitApi.getEditSuitInfo, ({ suit_id }, user) => {
  const suit = byId(suitsOf(user), suit_id)
  const { goods_list } = suitRecord(suit)
  // Order matters here: the first two values are defaults that the kept fields may replace, while
  // the fields named below the spreads replace whatever those bring.
  return {
    deliver_plan: 3,
    verify_goods_type: 1,
    ...keptOf(suit),
    ...freightOf(suit),
    suit_name: suit.name,
    supply_price: yuan(suit.supply_price),
    goods_price: yuan(suit.price),
    goods_stock: suit.stock,
    limit_buy_num: suit.limit ?? 0,
    goods_type: kindOf(suit),
    desc: suit.label,
    goods_list: goods_list.map(({ goods_spec_id, ...goods }) => ({ ...goods, id: goods_spec_id || undefined })),
  }
})

/** All of them must be on sale. */
function checkGoods(suit: Pick<Ware, 'contents'>) {
  const gone = contentsOf(suit).find(({ isGone }) => isGone)
  if (gone) throw new Refusal(2000, `“${gone.goods.name}”已下架，请先从套装中移除`)
}

/** There must be enough for all the suits: the form begins with the whole stock of each of its goods in one. */
function checkStock(suit: Pick<Ware, 'contents' | 'stock'>) {
  // With 2 of an article in each suit and 30 suits, 60 are needed: a stock of 60 passes, 59 is
  // refused. The stock of the chosen specification counts if one is found, otherwise that of the
  // goods.
  const short = contentsOf(suit).find(
    ({ goods, goods_spec_id, count }) => count * suit.stock > (specificationIn(goods, goods_spec_id) ?? goods).stock,
  )
  if (short) throw new Refusal(2000, `“${short.goods.name}”每套${short.count}件，库存不够${suit.stock}套`)
}

/** How often a suit can be used: each of its goods by itself. */
const usesIn = (suit: Pick<Ware, 'contents'>) =>
  sumOf(contentsOf(suit), ({ goods, count }) => (goods.uses ?? 1) * count)

/**
 * Both adding and editing build the suit's fields here. It throws at the first thing that is wrong
 * and changes nothing itself, so a refused form leaves the stored suits as they were.
 */
function suitIn(form: Form, user: User) {
  const shop = workplaceOf(lines.goods, user)
  const own = region.goods.filter(({ shop_id }) => shop_id === shop.id)
  const contents = listIn(needed(form.suit_goods_list, '请选择商品')).map(({ goods_id, goods_spec_id, goods_num }) => {
    const { id, name } = byId(own, goods_id!)
    // Written as a negated comparison so that NaN, which a missing or non-numeric count becomes,
    // is refused too; a test for "<= 0" would let it pass.
    if (!(Number(goods_num) > 0)) throw new Refusal(2000, `请填写“${name}”的数量`)
    return { goods_id: id, goods_spec_id: optional(goods_spec_id), count: Number(goods_num) }
  })
  checkGoods({ contents })
  const stock = numberOf(form, 'goods_stock', '库存', 1)
  checkStock({ contents, stock })
  // The first article in the list lends the suit its class, photos and cover, so sending the same
  // goods in another order can change how the suit looks.
  const first = byId(own, contents[0].goods_id)
  return {
    ...keptOf(form),
    name: textOf(form, 'suit_name', '套装名称'),
    price: sumIn(form, 'goods_price', '售出价'),
    supply_price: sumIn(form, 'supply_price', '供货价'),
    stock,
    limit: optional(form.limit_buy_num),
    uses: form.goods_type === String(Way.atStore) ? usesIn({ contents }) : undefined,
    label: form.desc ?? '',
    class: first.class,
    photos: first.photos,
    cover: first.cover,
    contents,
  }
}

serveUser(SuitApi.addGoodsSuit, (form, user) => {
  const { id: shop_id } = workplaceOf(lines.goods, user)
  // suitIn runs first within the literal, so a refused form throws before an id is drawn or
  // anything is pushed.
  suits.push({ ...suitIn(form, user), id: newSuitId(), shop_id, unit: '套', sold: 0, state: 'review' })
  return said('提交成功，请等待审核')
})

serveUser(SuitApi.editGoodsSuit, (form, user) => {
  const suit = byId(suitsOf(user), form.suit_id)
  // Editing a refused suit sends it back to review; any other state stays as it is. The state is
  // read before the assignment and passed last, so nothing from the form can replace it.
  const state = suit.state === 'refused' ? 'review' : suit.state
  Object.assign(suit, suitIn(form, user), { state })
  return said(state === 'review' ? '修改成功，请等待审核' : '修改成功')
})

reviewControl('shops', 'reviewSuit', 'the suits that a shop has put up', 2284, () => suits)
