import type { From } from '../answers'
import { bannerPicture } from '../pictures/photo'
import { region, type Fact } from '../region'
import { goodsRecord } from './goods'
import { isClosed, isOpen } from './platforms'

/** The `jump_id` of each line's home. */
export const LINES = {
  购物: 129,
  招聘: 5,
  房产: 95,
  二手: 30,
  捎货: 4,
  到家: 111,
  拼车: 40,
  圈子: 127,
  专业服务: 150,
  福利: 145,
  资讯: 20,
  直播: 137,
  招聘会: 81,
  零工: 73,
  专家: 161,
  掌柜: 166,
  返乡创业: 15,
}

/** The `jump_id` of each kind of record that a banner can open. */
const DETAILS = {
  goods_id: 144,
  shop_id: 132,
  service_id: 126,
  company_id: 80,
  agency_id: 191,
  home_id: 185,
  expert_id: 153,
  news_id: 23,
}

const OPEN = 1
const CLOSED = 2

/** A copy of the blocks in which every link into a line that the platform hasn't opened says so. */
export const withClosedLinks = (blocks: object[], { platformId }: From): object[] =>
  JSON.parse(JSON.stringify(blocks), (_, one) =>
    isClosed(platformId, one?.jump_id) ? { ...one, is_jump: CLOSED } : one,
  )

export const lineLink = (line: string) => ({ jump_id: LINES[line as keyof typeof LINES], is_jump: OPEN })

function linkOf({ id, to }: Fact<'banners'>) {
  if (to.line) return { id, ...lineLink(to.line) }
  const [[kind, detail_id]] = Object.entries(to)
  const goods = region.goods.find((one) => one.id === to.goods_id)
  const activity_type = goods && goodsRecord(goods).activity_type
  return { id, jump_id: DETAILS[kind as keyof typeof DETAILS], is_jump: OPEN, detail_id, activity_type }
}

/** The banners that hang `on` a place as links, each with its picture of this size in the named field. */
export const linksOn = (on: string, field: 'banner_pic' | 'ad_pic' | 'ad_cover' | 'cover_pic', size: number[]) =>
  hanging(on).map((banner) => ({ ...linkOf(banner), [field]: bannerPicture(banner.id, size) }))

/** The banners across a page, where the open platform's look has them lower. */
export const bannersOn = (on: string, from: From) => linksOn(on, 'banner_pic', [690, isOpen(from) ? 200 : 320])

/** The banners that hang `on` a list, as the adverts between its rows. */
export const advertsOn = (on: string) =>
  hanging(on).map((banner) => ({
    ...linkOf(banner),
    is_ad: 1,
    ad_type: 2,
    file_path: [bannerPicture(banner.id, [690, 160])],
    // Among jobs, the search takes it for a company's.
    company_id: banner.to.company_id,
  }))

const hanging = (on: string) => region.banners.filter((banner) => banner.on === on)
