// The promotions of the job line, and the codes by which people are invited to them.
import { HomeApi } from '@/api/HomeApi'
import { pageOf, Refusal, serve, serveUser } from '../answers'
import { websiteOf } from '../hosts'
import { yuanText } from '../money'
import { eventPicture, photo } from '../pictures/photo'
import { qrCode } from '../pictures/qrCode'
import { DEEDS, type DeedKind } from '../state/promotionRewards'
import { invitersOf, promotionsOf } from '../state/promotions'
import {
  mostCents,
  openPromotions,
  promotionById,
  promotionKind,
  promotionStatus,
  type Promotion,
} from '../records/promotions'
import { dayText, timeOf } from '../region'

const MINE = '2'

const joinType = ({ everyone }: Promotion) => (everyone ? 2 : 1)

const daysOf = ({ starts_at, ends_at }: Promotion) => `${dayText(timeOf(starts_at))} 至 ${dayText(timeOf(ends_at))}`

serve(HomeApi.activityList, ({ page, limit, join_type }, user) => {
  const shown = join_type !== MINE ? openPromotions() : user ? promotionsOf(user) : []
  const rows = shown.map((promotion) => ({
    id: promotion.id,
    activity_type: promotionKind(promotion),
    activity_status: promotionStatus(promotion),
    activity_title: promotion.name,
    activity_cover_pic: promotion.photos.length ? photo(promotion.photos[0], promotion.id) : '',
    show_time_info: daysOf(promotion),
    recommend_income: `${yuanText(mostCents(promotion))}元/人`,
    join_type: joinType(promotion),
  }))
  return pageOf(rows, page, limit)
})

/** The rules, as the platform's editor writes them. */
function rulesOf(promotion: Promotion) {
  const { invitation, everyone, rewards, active = [] } = promotion
  const rows = [
    ...Object.entries(rewards).map(([kind, [money, daily]]) => [DEEDS[kind as DeedKind], `${money}元`, `${daily}次`]),
    ...active.map(({ days, money }) => [`新人累计活跃${days}天`, `${money}元`, '不限']),
  ]
  const cells = (row: unknown[]) =>
    `<tr>${row.map((cell) => `<td style="padding: 6px 8px">${cell}</td>`).join('')}</tr>`
  return [
    `<img src="${eventPicture(promotion.id, [690, 360])}">`,
    `<p style="text-align: center"><b>${invitation}</b></p>`,
    `<h3>活动时间</h3><p>${daysOf(promotion)}</p>`,
    `<h3>谁能参加</h3><p>${everyone ? '所有街坊都可以参加。' : '审核通过的掌柜。'}</p>`,
    `<h3>奖励</h3><table>${[['做到什么', '奖励', '每天最多'], ...rows].map(cells).join('')}</table>`,
    '<h3>怎么算数</h3><p>简历完善度要到80%，并且通过审核。同一个人只算第一位邀请人。</p>',
    '<p>帮别人填假简历的，奖励收回，以后的活动也不能再参加。</p>',
  ].join('')
}

serve(HomeApi.PromonDetail, ({ activity_id }) => {
  const promotion = promotionById(activity_id)
  return {
    activity_title: promotion.name,
    activity_detail: rulesOf(promotion),
    join_type: joinType(promotion),
    income_money: yuanText(mostCents(promotion)),
    share_title: promotion.share,
    share_cover_pic: eventPicture(promotion.id, [600, 510]),
  }
})

/** The inviter, their platform and, unless it is missing, the log of the share. */
const SCENE = /^1-1-(\d+)-(\d+)-(\d*)$/

serveUser(HomeApi.createWechatCode, ({ page_info, scene, other_id }, user, { origin = '' }) => {
  const promotion = promotionById(other_id)
  const [, user_id, platformid, log_id] = SCENE.exec(scene) ?? []
  if (Number(user_id) !== user.id) throw new Refusal(400, '邀请码参数有误')
  invitersOf.set(user, promotion.id, true)
  const fields = { type: '1', join_type: `${joinType(promotion)}`, platformid, log_id, user_id, release_type: '1' }
  const link_url = `${websiteOf(origin)}/api/H5Index/index#/${page_info}?${new URLSearchParams(fields)}`
  return { qr_code_pic: qrCode(link_url), link_url }
})
