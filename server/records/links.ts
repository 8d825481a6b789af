// What opens a record or a line, as the app's `jumpDirection` takes it.
import { JobKind } from '@/utils/numberings'
import type { From } from '../answers'
import { byId, region } from '../region'
import { goodsRecord } from './goods'
import { jobKind } from './jobs'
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
  我的房源: 218,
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
  收到的简历: 215,
  零工: 73,
  专家: 161,
  掌柜: 166,
  返乡创业: 15,
  联系平台: 300,
}

// Of what has several pages, by its kind.
const JOBS = new Map<number, number>([
  [JobKind.fullTime, 66],
  [JobKind.worker, 89],
  [JobKind.shop, 86],
  [JobKind.partTime, 69],
  [JobKind.quick, 69],
])
const HOMES = { sale: 98, rent: 181, commercial: 183, transfer: 189, development: 185 }
const NEWS = { article: 23, video: 29, release: 26 }

/** The `jump_id` of each kind of record that a link can open. */
const DETAILS = {
  goods_id: 144,
  order_id: 214,
  /** An application for after-sale. */
  refund_id: 212,
  /** Opens the list that has it, the customer's or the shop's. */
  home_order_id: 209,
  shop_id: 132,
  live_id: 139,
  service_id: 126,
  service_collection_id: 125,
  job_id: (id: number) => JOBS.get(jobKind(byId(region.jobs, id))),
  resume_id: 72,
  company_id: 80,
  agency_id: 191,
  expert_id: 163,
  advice_order_id: 198,
  need_order_id: 200,
  home_id: (id: number) => HOMES[byId(region.homes, id).kind as keyof typeof HOMES],
  news_id(id: number) {
    const { release, video } = byId(region.news, id)
    return NEWS[release ? 'release' : video ? 'video' : 'article']
  },
  post_id: 128,
  secondhand_id: 33,
  /** As its owner sees it. */
  own_secondhand_id: 219,
  errand_id: 204,
  /** A driver's, with free seats. */
  ride_id: 46,
}

const OPEN = 1
const CLOSED = 2

/** For `JSON.stringify`: every link into a line that the platform hasn't opened says so. */
export const closingLinks = ({ platformId }: From) =>
  platformOf(platformId)?.closed &&
  ((_: string, one: { jump_id?: unknown } | null) =>
    isClosed(platformId, one?.jump_id) ? { ...one, is_jump: CLOSED } : one)

export const lineLink = (line: string) => ({ jump_id: LINES[line as keyof typeof LINES], is_jump: OPEN })

interface Target extends Partial<Record<keyof typeof DETAILS, number>> {
  line?: string
  /** Of an order with two: 1 its customer's, 2 its provider's. */
  side?: number
}

export function linkTo({ line, side = 1, ...record }: Target) {
  if (line) return lineLink(line)
  const [kind, detail_id] = Object.entries(record)[0]
  const goods = region.goods.find((one) => one.id === record.goods_id)
  const activity_type = goods && goodsRecord(goods).activity_type
  // An order is told to its buyer, unless it says otherwise.
  const order_type = /(order|refund)_id$/.test(kind) ? side : undefined
  const page = DETAILS[kind as keyof typeof DETAILS]
  const jump_id = typeof page === 'number' ? page : page(detail_id)
  return { jump_id, is_jump: OPEN, detail_id, activity_type, order_type }
}
