import type { ReactNode } from 'react'
import { NavigationService } from '@/router/NavigationService'
import { GoodsActivity, ShopOrFamily } from '@/utils/numberings'
import { int, isOne, listOf, type Id } from '@/utils/values'

/** Goods, or a home service, as the lists give them. */
export interface Goods {
  goods_id: Id
  activity_type?: Id
  cover_pic?: string
  spec_pic?: string
  goods_name?: string
  service_name?: string
  goods_label?: string
  spec_name?: string
  goods_stock?: Id
  /** 1 = may go into the cart from its card, 3 = group buying. */
  wares_type?: Id
  goods_price?: Id
  market_price?: Id
  total_sales_num?: Id
  suit_goods_num?: Id
  support_num?: Id
  /** 1 = the activity runs, 2 = it is to come; `surplus_time` are the seconds to its end or its start. */
  is_start?: Id
  surplus_time?: Id
  progress?: Id
  coupon_list?: string[]
  /** 1 = delivered, 2 = written off in the shop, up to `write_off_max_num` times. */
  goods_type?: Id
  write_off_max_num?: Id | null
  is_write_off_activity_goods?: Id
  shopkeeper_profit?: Id
  shopkeeper_show_title?: string
  is_bank_activity_goods?: Id
  bank_activity?: { bank_name: string; coupon_fee: Id }[]
  is_end?: Id
  status?: Id
  // The cart's state. The stepper and the shop's page write it into the record that they share.
  cart_id?: Id
  cart_num?: Id
  select_goods_spec_id?: Id
}

/** What `GoodsCard` and `GoodsListCard` have in common. */
export interface GoodsProps {
  goodInfo: Goods
  /** The `GoodsActivity` to show, mostly the record's `activity_type`. */
  type?: Id
  /** Of the page: the detail reports it as where the user came from. */
  title?: string
  /** Shows the specification in place of the label. */
  showSpec?: boolean
  /** Any hides the sold count; 1 shows how many of these goods the suit holds. */
  suitType?: Id
  /** 2 = in a shop's own list, with the cart's stepper. */
  status?: Id
  /** The quantity that the stepper shows: the record's `cart_num`. */
  card_num?: Id
  shop_id?: Id
  /** Follows a "−". The next one waits for it, as it may have to find another cart line. */
  handleA?(changed: true): Promise<void> | void
  /** 2 = a home service. */
  shop_or_family?: Id
  /** In place of the price and what stands under it. */
  children?: ReactNode
}

export const isInShop = ({ status }: GoodsProps) => int(status) === 2

export const isAmong = (type: Id | undefined, ...kinds: (keyof typeof GoodsActivity)[]) =>
  kinds.some((kind) => GoodsActivity[kind] === int(type))

export const hasActivity = (type?: Id) => isAmong(type, 'presale', 'seckill', 'promotion', 'crowdfunding')

export const nameOf = (goods: Goods) => goods.goods_name || goods.service_name

export const couponsOf = ({ goodInfo, type }: GoodsProps) =>
  isAmong(type, 'none', 'seckill', 'promotion') ? listOf(goodInfo.coupon_list) : []

export const bankOffersOf = (goods: Pick<Goods, 'is_bank_activity_goods' | 'bank_activity'>) =>
  isOne(goods.is_bank_activity_goods)
    ? listOf(goods.bank_activity).map((offer) => `${offer.bank_name}享${offer.coupon_fee}元优惠`)
    : []

export function openGoods({ goodInfo: { goods_id, activity_type }, type, title, shop_or_family }: GoodsProps) {
  if (isAmong(type, 'crowdfunding')) NavigationService.navigate('LocalECommerceRaiseDetail', { goods_id })
  else if (int(shop_or_family) === ShopOrFamily.homeServices)
    NavigationService.navigate('ReachHomeServiceDetail', { service_id: goods_id, service_type: activity_type })
  else NavigationService.navigate('localECommerceGoodDetail', { goods_id, activity_type, source_page_title: title })
}
