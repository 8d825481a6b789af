import { LiveStatus } from '@/utils/numberings'
import type { Id } from '@/utils/values'

/** A live show, as its room gets it. */
export interface LiveRecord {
  live_id: Id
  /** A `LiveStatus`. */
  live_status: Id
  /** Once it is over: a `LiveEnding`. */
  end_live_type?: Id
  /** For its anchor alone. */
  push_url?: string
  play_url?: string
  room_id?: Id
  /** Of the chatroom. The server may still be opening that. */
  chat_addr?: string[]
  shop_id?: Id
  shop_name?: string
  logo?: string
  cover_pic?: string
  /** How the user is called in the chatroom, and looks. */
  user_name?: string
  user_pic?: string
  /** 1 = the user follows the shop. */
  is_focus?: Id
  random_watch_num?: Id
  live_person_multiple?: Id
}

export const STATUS_TEXTS = new Map<number, string>([
  [LiveStatus.planned, '未开始'],
  [LiveStatus.waiting, '待直播'],
  [LiveStatus.onAir, '直播中'],
  [LiveStatus.over, '已结束'],
  [LiveStatus.cancelled, '已取消'],
])

/** Why there is nothing to watch. */
export const OFF_AIR_TEXTS = new Map<number, string>([
  [LiveStatus.planned, '直播还未开始'],
  [LiveStatus.waiting, '主播暂未开播，请耐心等待开播'],
  [LiveStatus.over, '直播已结束'],
  [LiveStatus.cancelled, '直播已取消'],
])
