// Goods and home services as their shop's forms get and send them.
import { EITHER_WAY, Way } from '@/utils/numberings'
import { needed, Refusal } from '../answers'
import { centsOf, sumOf, yuanText } from '../money'
import { pathOf, photo } from '../pictures/photo'
import { byId, region } from '../region'
import { classIdOf, classNameOf } from './classes'
import { listIn, numberOf, textOf, type Form } from './forms'
import { freightOf } from './freight'
import { coverOf, kindOf, waresTypeOf } from './goods'
import { lines, stateOf, type Line, type Offer, type Specification } from './offers'
import { specIdOf, specKeysOf, specNameOf, type SpecKey } from './specifications'

type Goods = Parameters<typeof kindOf>[0]

/** Fields that only the forms use. They are kept under their own names. */
const KEPT = [
  'deliver_plan',
  'verify_goods_type',
  'freight_id',
  'parcel_radius',
  'deliver_radius',
  'book_term',
  'wares_type',
  'sales_start_time',
  'sales_end_time',
  'use_start_time',
  'use_end_time',
]
/**
 * Serves both directions: `offerIn` keeps these fields from a form, and `offerForm` spreads them
 * over its defaults, so that a stored `deliver_plan` replaces the 3.
 */
export const keptOf = (fields: object) =>
  Object.fromEntries(Object.entries(fields).filter(([name]) => KEPT.includes(name)))

/** What one buys, or one specification of it. */
type Priced = Pick<Specification, 'price' | 'former_price' | 'supply_price' | 'stock' | 'includes'>

/**
 * Only a missing price becomes an empty text; 0 is still written as a sum.
 */
export const yuan = (price?: number) => (price === undefined ? '' : yuanText(centsOf(price)))

/**
 * A former price of 0 means there is none and shows as empty, whereas a stock of 0 stays 0 and
 * only an uncounted one is empty.
 */
const pricesOf = ({ price, former_price, supply_price, stock }: Priced) => ({
  supply_price: yuan(supply_price),
  goods_price: yuan(price),
  market_price: former_price ? yuan(former_price) : '',
  goods_stock: stock ?? '',
})

/**
 * The form takes prices and counts as texts, and an item without a count is one piece.
 */
export const containedIn = ({ includes = [] }: Pick<Priced, 'includes'>) =>
  includes.map(({ name, price, count = 1 }) => ({
    contain_goods_name: name,
    contain_goods_price: String(price),
    contain_goods_num: String(count),
  }))

const keyRecord = ({ id, name, values }: SpecKey) => ({
  spec_key_id: id,
  key_name: name,
  spec_value_list: values.map((value) => ({ spec_value_id: value.id, value_name: value.name })),
})

/** Without those whose values are gone. */
function rowsOf(offer: Offer) {
  const { id, shop_id, specifications = [] } = offer
  // Moves the offer's former price by as much as the specification costs more than the offer. With
  // an offer at 50, formerly 80, a specification at 60 gets 80 + 60 - 50 = 90.
  const dearer = (sum: number, { price }: Specification) => sum + price - offer.price
  // A dropped row leaves no gap in the result, but `i` still counts it, so `specIdOf` gets the
  // place among the stored specifications.
  return specifications.flatMap((one, i) => {
    const specValues = specNameOf(shop_id, one)
    if (specValues === undefined) return []
    return {
      id: specIdOf(offer as Goods, i),
      status: 1,
      spec_value_ids: one.values!.join(':'),
      specValues,
      ...pricesOf({
        ...one,
        former_price: one.former_price ?? (offer.former_price && dearer(offer.former_price, one)),
      }),
      spec_pic: one.photo ? photo(one.photo, id) : '',
      contain_goods_id: containedIn({ includes: one.includes ?? offer.includes }),
    }
  })
}

/** As a form gets it to be edited. */
export function offerForm(line: Line, offer: Offer) {
  const { id, name, label, limit, notice, photos, specifications, description = [] } = offer
  const [first, second] = line.classesOf(offer)
  const { fields } = line
  // Stays undefined for an offer without specifications, and the empty lists at the end of the
  // form then take its place.
  const several = specifications && { spec_key_value: specKeysOf(offer).map(keyRecord), goods_spec: rowsOf(offer) }
  // Later spreads win over earlier ones, so the defaults must stay on top. `goods_spec` tells here
  // whether there are specifications, 2 or 1, while the one inside `goods_spec_info` holds their
  // rows.
  return {
    deliver_plan: 3,
    verify_goods_type: 1,
    wares_type: waresTypeOf(offer),
    ...keptOf(offer),
    ...freightOf(offer),
    ...stateOf(offer),
    [fields.id]: id,
    [fields.name]: name,
    goods_type: String(kindOf(offer as Goods)),
    goods_classify_1_id: classIdOf(first),
    goods_classify_1_name: first,
    goods_classify_2_id: classIdOf(second),
    goods_classify_2_name: second,
    limit_buy_num: limit ?? '',
    goods_label: label,
    buy_notice: notice ?? byId(region.shops, offer.shop_id).notice,
    cover_pic: coverOf(offer),
    banner_pic: photos.map((one) => photo(one, id)),
    detail: description.map(({ text = '', photos: shown = [] }) => ({
      [fields.text]: text,
      [fields.pictures]: shown.map((one) => photo(one, id)),
    })),
    goods_spec: specifications ? 2 : 1,
    ...pricesOf(offer),
    spec_pic: '',
    goods_contain_info: specifications ? [] : containedIn(offer),
    goods_spec_info: several ?? { spec_key_value: [], goods_spec: [] },
  }
}

/** A price above 0. */
export const sumIn = (form: Form, field: string, called: string) => {
  const sum = numberOf(form, field, called)
  if (!sum) throw new Refusal(2000, `请填写正确的${called}`)
  return sum
}

/**
 * Empty, missing, unreadable and "0" all give undefined; `pricedIn` turns that back into 0 for the
 * former price.
 */
export const optional = (text?: string) => (Number(text) ? Number(text) : undefined)

/** `of` tells which of many it is. */
const pricedIn = (form: Form, contained: unknown, isCounted: boolean, of = ''): Priced => ({
  price: sumIn(form, 'goods_price', `${of}售出价`),
  former_price: optional(form.market_price) ?? 0, // it has none
  supply_price: optional(form.supply_price),
  stock: isCounted || form.goods_stock ? numberOf(form, 'goods_stock', `${of}库存`) : undefined,
  includes: listIn(contained).map((one) => ({
    name: textOf(one, 'contain_goods_name', '包含商品的名称'),
    price: numberOf(one, 'contain_goods_price', '包含商品的价格'),
    count: numberOf(one, 'contain_goods_num', '包含商品的数量', 1),
  })),
})

/** Far from the ids of the town's own. */
let lastSpecId = 900_000

function specificationIn(row: Form, shop_id: number, isCounted: boolean): Specification {
  // Undoes the join in `rowsOf`: "12:15" becomes [12, 15]. An empty text becomes [0], not an empty
  // list.
  const values = (row.spec_value_ids ?? '').split(':').map(Number)
  // The name is put together from the shop's own values, not taken from the form, so a value
  // deleted in the meantime shows up as undefined and the row is refused.
  const name = specNameOf(shop_id, { name: '', values })
  if (name === undefined) throw new Refusal(2000, `规格“${row.specValues}”已被删除，请重新编辑规格`)
  // A stored row keeps its id. A new one sends "0", which `Number` makes falsy, so it takes the
  // next id, 900001 for the first.
  return {
    ...pricedIn(row, row.contain_goods_id, isCounted, `“${name}”的`),
    id: Number(needed(row.id, `规格“${name}”没有编号`)) || ++lastSpecId, // what isn't stored yet comes with 0
    name,
    values,
    photo: row.spec_pic ? pathOf(row.spec_pic) : undefined,
  }
}

/**
 * The undefined entries are written out so that they clear an earlier `way` when the result is
 * spread over a stored offer.
 */
const WAYS = new Map<string | undefined, Partial<Goods>>([
  [String(Way.delivered), { way: undefined, uses: undefined }],
  [String(Way.atStore), { way: undefined, uses: 1 }],
  [EITHER_WAY, { way: 'either', uses: 1 }],
])

/** What a form says, or a refusal that names what is missing. */
export function offerIn(line: Line, form: Form, shop_id: number, before?: Offer) {
  const { name, text, pictures } = line.fields
  const isCounted = line === lines.goods
  const called = textOf(form, name, '名称')
  // An id without a class name drops out here, so one unknown class leaves a single name and the
  // form is refused.
  const classes = [form.goods_classify_1_id, form.goods_classify_2_id].flatMap((id) => classNameOf(id) ?? [])
  if (classes.length < 2) throw new Refusal(2000, '请选择分类')
  const rows = form.goods_spec === '2' ? listIn(form.goods_spec_list) : []
  if (form.goods_spec === '2') needed(rows.length, '请添加规格')
  // Without `before` the offer is new, and ids sent along with its rows are set to "0" so that
  // each specification gets a fresh one.
  const specifications = rows.map((row) => specificationIn(before ? row : { ...row, id: '0' }, shop_id, isCounted))
  const stocks = specifications.flatMap(({ stock }) => stock ?? [])
  // With specifications, the offer takes the prices and contents of the first and the stocks of
  // all: 5, 0 and 7 make 12. If none of them is counted, the stock is undefined, not 0. The form's
  // own price fields are then not read.
  const priced: Priced = specifications.length
    ? { ...specifications[0], stock: stocks.length ? sumOf(stocks, Number) : undefined }
    : pricedIn(form, form.contain_goods_info, isCounted)
  // Picked one by one because `priced` may be a whole specification, whose `id`, `name`, `values`
  // and `photo` must not end up in the offer.
  const { price, former_price, supply_price, stock, includes } = priced
  // Home services have no such choice, and a `goods_type` that isn't in the map leaves `way` out
  // of the result.
  const way = isCounted ? (WAYS.get(form.goods_type) ?? {}) : {}
  // The kept fields come first so that `wares_type`, a text in the form, is replaced by its
  // number. Goods used at the store keep the `uses` they had: 5 stays 5, new ones start with 1,
  // and a change to delivery clears it. A purchase limit of 0 is stored as none.
  return {
    ...keptOf(form),
    wares_type: optional(form.wares_type),
    name: called,
    ...line.classified(classes),
    ...way,
    uses: way.uses && (before?.uses ?? way.uses),
    price,
    former_price,
    supply_price,
    stock,
    includes,
    specifications: specifications.length ? specifications : undefined,
    limit: form.limit_buy_num ? numberOf(form, 'limit_buy_num', '限购数量') || undefined : undefined,
    label: textOf(form, 'goods_label', '标签'),
    notice: textOf(form, 'buy_notice', '购买须知'),
    cover: pathOf(needed(form.cover_pic, '请上传封面')),
    photos: listIn<string>(needed(form.banner_pic, '请上传轮播图')).map(pathOf),
    description: listIn(form.detail).map((block) => ({
      text: block[text] ?? '',
      photos: listIn<string>(block[pictures]).map(pathOf),
    })),
  }
}
