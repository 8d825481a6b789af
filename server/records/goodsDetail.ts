/*
 * Builds what the page of one piece of goods shows. The list record comes first, page fields are
 * laid over it, and those of a help-price or crowdfunding activity come last, so a later layer
 * wins wherever names meet. Price, stock and activity are taken from one chosen specification, so
 * that they agree with each other.
 */
import { now } from '../clock'
import { centsOf, yuanText } from '../money'
import { emblem, goodsPoster, photo } from '../pictures/photo'
import { qrCode } from '../pictures/qrCode'
import { byId, region, timeOf } from '../region'
import type { User } from '../region/users'
import { couponsToTake, couponTexts } from './coupons'
import { goodsRecord, isForSale, specificationIn, specificationsOf, type Goods } from './goods'

/** A description's `goods_desc_type`. */
export const Description = { blocks: 1, richText: 2 } as const

/** What a promoter gets of a price, in cents. */
export const commissionOf = (cents: number) => Math.floor(cents * 0.05)
const DAY_SECONDS = 24 * 60 * 60

/**
 * Rounded up, so that half a second left still counts as 1; a time that has passed gives 0.
 */
export const secondsUntil = (time = 'now') => Math.max(0, Math.ceil((timeOf(time) - now()) / 1000))

/** Goods without a description have their label. */
export const blocksOf = ({ id, label, description = [{ text: label }] }: Pick<Goods, 'id' | 'label' | 'description'>) =>
  description.map(({ text = '', photos = [] }) => ({ text, pictures: photos.map((name) => photo(name, id)) }))

/**
 * Empty text gives no tag at all, so a block of mere pictures leaves no blank paragraph.
 */
export const paragraph = (text?: string) => (text ? `<p>${text}</p>` : '')

export const richTextOf = (goods: Parameters<typeof blocksOf>[0]) =>
  blocksOf(goods)
    .flatMap(({ text, pictures }) => [
      paragraph(text),
      ...pictures.map((src) => `<img src="${src}" style="width:100%">`),
    ])
    .join('')

/** Goods as their own page gets them. Price and stock are those of the specification, or of the best one in stock. */
export function goodsDetail(goods: Goods, user?: User, goods_spec_id?: string | number) {
  const { id, name, label, activity } = goods
  const shop = byId(region.shops, goods.shop_id)
  const record = goodsRecord(goods, user)
  const all = specificationsOf(goods)
  const inStock = all.filter((one) => one.goods_stock > 0)
  // The one asked for wins even when it is sold out. Otherwise one in stock that takes part in the
  // activity goes before others in stock, and sold-out goods still show their first. Without an id
  // the number is NaN, which equals none.
  const specification =
    all.find((one) => one.goods_spec_id === Number(goods_spec_id)) ??
    inStock.find((one) => one.activity_type) ??
    inStock.at(0) ??
    all.at(0)
  // The list record has the same four fields, so it can stand in for goods without specifications.
  const { goods_price, market_price, goods_stock, activity_type } = specification ?? record
  return {
    ...record,
    goods_title: label,
    goods_classify_1_name: shop.classes[0],
    goods_classify_2_name: goods.class,
    banner_pic: goods.photos.map((one) => photo(one, id)),
    shop_name: shop.name,
    shop_logo: photo(shop.photos[0], shop.id),
    goods_spec_id: specification?.goods_spec_id ?? 0,
    spec_info: specification ? [{ spec_value_name: specification.spec_name }] : [],
    goods_price,
    goods_stock,
    market_price,
    activity_type,
    activity_goods_price: goods_price,
    activity_target_price: String((specificationIn(goods, specification?.goods_spec_id) ?? goods).price),
    coupon_list: couponTexts(couponsToTake(goods, user)),
    activity_title: (activity_type && activity?.title) || '',
    sales_num: goods.sold,
    examine_status: goods.state === 'review' ? 1 : 2,
    is_end: isForSale(goods) || goods.state === 'review' ? 2 : 1,
    buy_notice: paragraph(goods.notice ?? shop.notice),
    goods_desc_type: Description.richText,
    detail: richTextOf(goods),
    share_content: `${shop.name}的${name}，${goods_price}元。${label}`,
    short_link: `/ovani/s/${id}`,
    shopkeeper_profit: yuanText(commissionOf(centsOf(goods_price))),
    share_background_pic: goodsPoster(id),
    applets_wx_pic: qrCode(`goods_id=${id}`),
    ...(activity?.kind === 'helpPrice' && helpPriceOf(activity)),
    ...(activity?.kind === 'crowdfunding' && record.activity_type > 0 && fundingOf(goods)),
  }
}

function helpPriceOf({ price, end_at }: NonNullable<Goods['activity']>) {
  const seconds = secondsUntil(end_at)
  return {
    assistance_goods_price: String(price),
    assistance_end_time: seconds,
    is_start_assistance: seconds ? 1 : 2,
    goods_help_cover: emblem('red-envelope'),
  }
}

/**
 * Days are rounded up: 90,000 seconds left make 2. Without a rich story the HTML is replaced by
 * blocks, and `goods_desc_type` must change with `detail`, since it says which of the two forms
 * was sent.
 */
const fundingOf = (goods: Goods) => ({
  crowd_funding_amount: String(goods.activity?.raised),
  activity_end_time: Math.ceil(secondsUntil(goods.activity?.end_at) / DAY_SECONDS),
  ...(!goods.rich_story && {
    goods_desc_type: Description.blocks,
    detail: blocksOf(goods).map(({ text, pictures }) => ({ goods_desc: text, goods_pic: pictures })),
  }),
})
