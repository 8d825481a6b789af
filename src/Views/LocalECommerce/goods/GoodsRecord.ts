import type { BankOffers } from '@/components/cards/BankActivityBar'
import type { OfferInActivity } from '@/components/purchase/prices'
import type { GoodsForSale } from '@/components/purchase/purchase'
import type { Id } from '@/utils/values'

/** Goods as their own page gets them. Prices and stock are those of the specification `goods_spec_id`. */
export interface GoodsRecord extends GoodsForSale, OfferInActivity, BankOffers {
  goods_name?: string
  goods_title?: string
  goods_classify_1_name?: string
  goods_classify_2_name?: string
  banner_pic?: string[]
  sales_num?: Id
  goods_spec_id?: Id
  spec_info?: { spec_value_name?: string }[]
  /** Rich texts. */
  buy_notice?: string
  detail?: string

  /** 3 = group buying, 4 = cheaper with the help of friends. */
  wares_type?: Id
  activity_title?: string
  /** Short texts; the coupons themselves are asked for apart. */
  coupon_list?: string[]

  /** Once enough friends have helped. */
  assistance_goods_price?: Id
  is_start_assistance?: Id
  /** Seconds. */
  assistance_end_time?: Id
  goods_help_cover?: string
  /** Who has sent the link. */
  share_user_name?: string
  share_user_pic?: string

  /** 2 = approved. */
  examine_status?: Id
  /** 2 = off the shelf. */
  status?: Id
  /** 1 = the sale has ended, 2 = on sale. */
  is_end?: Id
  is_collect?: Id

  // For those who promote it.
  share_content?: string
  short_link?: string
  shopkeeper_profit?: Id
  share_background_pic?: string
  applets_wx_pic?: string
}
