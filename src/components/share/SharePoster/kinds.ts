import type { Id } from '@/utils/values'
import type { ErrandPlaces } from '../../lists/DeliveryOrderSection'

export const PosterKind = {
  secondHand: 1,
  job: 2,
  /** `typeSecond` 1 an agency, 2 a listing. */
  house: 3,
  homeService: 4,
  post: 6,
  goods: 7,
  /** `typeSecond` 1 help-buy, 2 help-send. */
  errand: 8,
  activity: 9,
  /** `typeSecond` 1 an article or a video, 2 an authority's release. */
  news: 10,
  /** `typeSecond` 1 a consulting service, 2 an expert, 3 a development service. */
  professional: 12,
  coupon: 13,
  shopkeeper: 14,
} as const
export type Kind = (typeof PosterKind)[keyof typeof PosterKind]

type Fields<Name extends string> = Partial<Record<Name, Id | null>>

/** The fields of all cards; each reads its own. An errand's are the order itself. */
export type CardData = ErrandPlaces & {
  /** Chooses the card among those of its kind. */
  typeSecond?: Id
  /** What the QR code says: the share link. */
  qrCodeKeywords?: string
  benefits?: string[] | null
} & Fields<'user_pic' | 'user_name' | 'publish_time' | 'title' | 'cover_pic' | 'goods_price' | 'address_info'> &
  Fields<'goods_pic' | 'goods_desc' | 'publish_type'> &
  Fields<'job_name' | 'money_area' | 'job_type' | 'is_attestation'> &
  Fields<'company_name' | 'company_quailty' | 'company_scale' | 'company_trade'> &
  Fields<'logo' | 'name' | 'phone' | 'business_area' | 'agent_num' | 'house_num' | 'service_num'> &
  Fields<'covers' | 'residential_quarters' | 'house_type' | 'house_type_name' | 'price' | 'pay_way'> &
  Fields<'shop_logo' | 'shop_name' | 'shop_address' | 'service_name' | 'service_price' | 'goods_name' | 'wares_type'> &
  Fields<'discuss_pic' | 'discuss_desc' | 'publish_address'> &
  Fields<'share_cover' | 'activity_name' | 'start_end_time' | 'join_num'> &
  Fields<'platform_name' | 'author'> &
  Fields<'classify_name' | 'expert_cover' | 'expert_name' | 'employment_name' | 'major_name' | 'expert_detail'> &
  Fields<'coupon_money' | 'coupon_type' | 'coupon_range_type' | 'use_start_time' | 'use_end_time'> &
  Fields<'condition_type' | 'condition_money' | 'condition_num'> &
  Fields<'background_cover' | 'username' | 'content'>

/** As a share record holds it. */
export type PosterData = CardData & { type?: Kind }

export interface CardProps {
  data: CardData
  /** The poster's own, not that of the data. */
  typeSecond?: number
}
