import type { BankOffers } from '@/components/cards/BankActivityBar'
import type { Detail } from '@/components/media/Description'
import type { OfferInActivity } from '@/components/purchase/prices'
import type { GoodsForSale } from '@/components/purchase/purchase'
import type { Id } from '@/utils/values'

/** A home service as its own page gets it, with its shop. */
export interface ServiceRecord extends GoodsForSale, OfferInActivity, BankOffers {
  service_name?: string
  goods_label?: string
  banner_pic?: string[]
  deal_num?: Id
  spec_info?: { spec_value_name?: string }[]
  /** Short texts; the coupons themselves are asked for apart. */
  coupon_list?: string[]
  contain_goods_list?: { contain_goods_name?: string; contain_goods_price?: Id; contain_goods_num?: Id }[]
  buy_notice?: string
  detail?: Detail
  is_collect?: Id

  shop_id: Id
  shop_name?: string
  shop_logo?: string
  shop_score?: Id
  /** Its word after the stars. */
  favorable_rate?: Id
  shop_address?: string
  shop_lng?: Id
  shop_lat?: Id
  /** As a text. */
  distance?: string
  phone?: string
}
