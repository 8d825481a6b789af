import type { Id } from '@/utils/values'

/** A shop as its buyers see it. */
export interface Shop {
  name?: string
  logo?: string
  desc?: string
  video?: string
  video_pic?: string
  degree_heat_num?: Id
  distance?: string
  /** 1 = the user follows it. */
  is_focus?: Id
  shop_score?: Id
  /** 1 = it is live now, in the show with this id. */
  live_status?: Id
  live_id?: Id
  /** In words: open or closed. */
  business_status?: string
  business_time?: string
  deal_num?: Id
  /** How much it offers, goods or services. */
  goods_num?: Id
  activity_num?: Id
  fans_num?: Id
  share_num?: Id
  address_info?: string
  lng?: Id
  lat?: Id
  phone?: string
  /** What its promotions and coupons offer, in a few words each. */
  activity_list?: string[]
  coupon_list?: string[]
  images?: string[]
  qualification?: string[]
}
