/*
 * Logs who shared what, and follows up when somebody opens it. A share is pushed onto a list, and
 * its place there gives the log id that travels with the link. bindRelationShip later finds the
 * share by that id, rewards its sharer through help and binds the reader to the inviter.
 * Separately, createToken and exchangeUrl turn a link into a code for the clipboard and back. All
 * of this is kept in memory, so a restart empties it.
 */
import { randomBytes } from 'node:crypto'
import { BenefitsApi } from '@/api/BenefitsApi'
import { CommonApi } from '@/api/CommonApi'
import { ShareTitleKind } from '@/utils/numberings'
import { Refusal, serve, serveUser } from '../answers'
import { now } from '../clock'
import { websiteOf } from '../hosts'
import { bind } from '../state/invitees'
import { addPoints, suspensionOf } from '../state/points'
import { shareLinks } from '../records/shareLinks'
import { region } from '../region'
import type { User } from '../region/users'
import { countDeed, Deed } from '../state/tasks'

serve(CommonApi.getShareDomain, (_, _user, { origin }) => ({ domain_url: origin ? websiteOf(origin) : '' }))

const keywords = new Map<number, string>([
  [ShareTitleKind.homeServices, '保洁、维修、搬家，本地师傅上门服务'],
  [ShareTitleKind.shops, '家门口的好店好货，下单更省心'],
  [ShareTitleKind.news, '澄溪身边事，第一时间知道'],
  [ShareTitleKind.release, '本地权威发布，政策通知不错过'],
  [ShareTitleKind.secondHand, '同城闲置好物，当面交易更放心'],
  [ShareTitleKind.consulting, '有问题，问问本地的专业人士'],
  [ShareTitleKind.expert, '本地专家在线，一对一为您解答'],
  [ShareTitleKind.development, '网站、小程序、设计，找本地团队'],
  [ShareTitleKind.houseAgency, '熟悉澄溪的经纪人，帮您找到好房'],
  [ShareTitleKind.house, '买房租房，看看澄溪的真实房源'],
  [ShareTitleKind.jobs, '好工作就在家门口'],
  [ShareTitleKind.circle, '来看看街坊们都在聊什么'],
  [ShareTitleKind.errands, '帮买帮送，同城顺路捎到'],
  [ShareTitleKind.benefits, '本地福利天天有，快来一起领'],
])

serve(CommonApi.getShareKeywords, ({ share_module }, user) => {
  // Asking for the shopkeeper's text is what counts as the deed of sharing a poster.
  if (Number(share_module) === ShareTitleKind.shopkeeper) countDeed(user, Deed.sharePoster)
  return { keywords: keywords.get(Number(share_module)) ?? '“Ovani”让本地生活更方便' }
})

interface Share {
  user: User
  /** Of what the platform recommends for sharing. */
  link_id?: number
  /** Whom its link has brought first. */
  helpers: User[]
}

/** By the log's id less one. */
const shares: Share[] = []
/**
 * push returns the new length, so the first share has log id 1 and sits at index 0. Shares must
 * never be removed or reordered, or ids already given out would point to others. A missing id
 * becomes NaN and finds nothing.
 */
const shareOf = (log_id?: string): Share | undefined => shares[Number(log_id) - 1]
export const sharerOf = (log_id?: string) => shareOf(log_id)?.user

/** Returns the log's id. */
export const logShare = (user: User, link_id?: number) => shares.push({ user, link_id, helpers: [] })

// Without a share_link_id the share holds NaN, which equals no link's id, so it is logged but
// earns nothing in help.
serveUser(BenefitsApi.addShareLog, ({ share_link_id }, user) => ({ log_id: logShare(user, Number(share_link_id)) }))

/** When which job was shared. */
const jobShares: { job_id: string; time: number }[] = []

serveUser(CommonApi.getAddShareLogId, ({ job_id }, user) => {
  jobShares.push({ job_id, time: now() })
  return { share_log_id: logShare(user) }
})

/**
 * The start belongs to the period and the end doesn't, so a share on the border of two adjoining
 * periods is counted once.
 */
export const timesJobShared = (id: number, from: number, to: number) =>
  jobShares.filter(({ job_id, time }) => Number(job_id) === id && time >= from && time < to).length

export const timesShared = (user: User) => shares.filter((share) => share.user === user).length

/** How often a user has shared a recommended thing, and whom that has brought. */
export function sharesOf(user: User, link_id: number) {
  const own = shares.filter((share) => share.user === user && share.link_id === link_id)
  return { times: own.length, helpers: own.flatMap(({ helpers }) => helpers) }
}

/** Whoever opens what was recommended earns its sharer points, once. */
function help({ user, link_id, helpers }: Share, reader: User) {
  const link = shareLinks.find(({ id }) => id === link_id)
  // The reader is looked for among the helpers of all the user's shares of this link, so sharing
  // it twice doesn't earn points twice for the same reader.
  if (!link || user === reader || suspensionOf(user) || sharesOf(user, link.id).helpers.includes(reader)) return
  helpers.push(reader)
  addPoints(user, link.points!, `${reader.nickname}打开了您的分享`)
}

serveUser(CommonApi.bindRelationShip, ({ log_id, share_user_id, shopkeeper_id }, user) => {
  const share = shareOf(log_id)
  if (share) help(share, user)
  // These ids matter only when the log id leads to no share; an empty share_user_id gives way to
  // shopkeeper_id.
  const named = Number(share_user_id || shopkeeper_id)
  const inviter = share?.user ?? region.people.find(({ id }) => id === named)
  if (inviter) bind(user, inviter)
})

/** The links by the code within their token. */
const links = new Map<string, string>()

serveUser(CommonApi.createToken, ({ share_url }, user) => {
  if (!share_url) throw new Refusal(400, '缺少分享链接')
  // Six bytes make 12 hex digits, which the pattern in exchangeUrl finds between the two signs.
  const code = `￥${randomBytes(6).toString('hex')}￥`
  links.set(code, share_url)
  return { share_token: `${user.nickname}给你分享了好内容，复制这段话 ${code} 打开Ovani服务即可查看` }
})

// It gets whatever is on the clipboard, where a chat may have put more words around the token.
serve(CommonApi.exchangeUrl, ({ share_token = '' }) => {
  // If the text holds several codes, the first counts. Text without one finds no link and is
  // refused below.
  const share_url = links.get(/￥\w+￥/.exec(share_token)?.[0] ?? '')
  if (!share_url) throw new Refusal(400, '口令无效或已过期')
  return { share_url }
})
