import type { Id } from '@/utils/values'

/** What a lottery is asked for by: its own id, and the goods and order that were written off. */
export interface LotteryTicket {
  activity_id: Id
  goods_id: Id
  order_id: Id
}

export interface LotteryPrize {
  id: Id
  title?: string
  cover_pic?: string
}

export interface LotteryActivity {
  activity_name: string
  /** Rich text. */
  activity_rule: string
  activity_banner: { banner_pic: string }[]
  activity_prize: LotteryPrize[]
  is_auto_draw: Id
  /** As it was on opening. Whether a further draw is left, the server decides. */
  is_can_draw: Id
  /** The collection whose goods are recommended. */
  pick_goods_ids: Id
  order_amount: Id
}

export interface DrawResult {
  /** Of the draw: a prize is claimed by it. */
  id?: Id
  prize_id?: Id
  /** 0 or empty when nothing was won. */
  is_prize?: Id
}
