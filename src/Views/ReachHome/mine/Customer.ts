import type { Id } from '@/utils/values'

/** The user, as the home services know them. */
export interface Customer {
  user_id: Id
  username: string
  user_pic: string
  /** 1: has proved their name. */
  is_auth: Id
  coupon_num: Id
  user_score: Id
  share_num: Id
  focus_num: Id
}
