// What opens a record or a line, as the app's `jumpDirection` takes it.
import type { From } from '../answers'
import { byId, region } from '../region'
import { goodsRecord } from './goods'
import { isClosed, platformOf } from './platforms'

/** The `jump_id` of each line's home, and of some other pages. */
export const LINES = {
  购物: 129,
  招聘: 5,
  房产: 95,
  二手: 30,
  捎货: 4,
  捎货员: 61,
  我的捎货: 62,
  到家: 111,
  拼车: 40,
  我的拼车: 53,
  圈子: 127,
  专业服务: 150,
  福利: 145,
  福袋: 171,
  砸金蛋: 172,
  积分: 217,
  资讯: 20,
  直播: 137,
  招聘会: 81,
  面试邀请: 202,
  零工: 73,
  专家: 161,
  掌柜: 166,
  返乡创业: 15,
  联系平台: 300,
}

/** The `jump_id` of each kind of record that a link can open, but for homes. */
const DETAILS = {
  goods_id: 144,
  order_id: 214,
  /** The list with it, on either side. */
  home_order_id: 209,
  shop_id: 132,
  live_id: 139,
  service_id: 126,
  service_collection_id: 125,
  job_id: 66,
  resume_id: 72,
  company_id: 80,
  agency_id: 191,
  expert_id: 163,
  advice_order_id: 198,
  need_order_id: 200,
  news_id: 23,
  post_id: 128,
  secondhand_id: 33,
  /** As its owner sees it. */
  own_secondhand_id: 219,
  errand_id: 204,
  /** A driver's, with free seats. */
  ride_id: 46,
}

/** The same for homes, by their kind. */
const HOMES = { sale: 98, rent: 181, commercial: 183, transfer: 189, development: 185 }

const OPEN = 1
const CLOSED = 2

/** For `JSON.stringify`: every link into a line that the platform hasn't opened says so. */
export const closingLinks = ({ platformId }: From) =>
  platformOf(platformId)?.closed &&
  ((_: string, one: { jump_id?: unknown } | null) =>
    isClosed(platformId, one?.jump_id) ? { ...one, is_jump: CLOSED } : one)

export const lineLink = (line: string) => ({ jump_id: LINES[line as keyof typeof LINES], is_jump: OPEN })

interface Target extends Partial<Record<keyof typeof DETAILS | 'home_id', number>> {
  line?: string
  /** Of an order with two: 1 its customer's, 2 its provider's. */
  side?: number
}

export function linkTo({ line, home_id, side = 1, ...record }: Target) {
  if (line) return lineLink(line)
  if (home_id) {
    const { kind } = byId(region.homes, home_id)
    return { jump_id: HOMES[kind as keyof typeof HOMES], is_jump: OPEN, detail_id: home_id }
  }
  const [kind, detail_id] = Object.entries(record)[0]
  const goods = region.goods.find((one) => one.id === record.goods_id)
  const activity_type = goods && goodsRecord(goods).activity_type
  // An order is told to its buyer, unless it says otherwise.
  const order_type = /order_id$/.test(kind) ? side : undefined
  return { jump_id: DETAILS[kind as keyof typeof DETAILS], is_jump: OPEN, detail_id, activity_type, order_type }
}
