import { randomBytes } from 'node:crypto'
import { BenefitsApi } from '../../src/api/BenefitsApi'
import { CommonApi } from '../../src/api/CommonApi'
import { ShareTitleKind } from '../../src/utils/numberings'
import { Refusal, serve, serveUser } from '../answers'
import { region } from '../region'
import type { User } from '../region/users'

// Shared pages lie on the platform's own address.
serve(CommonApi.getShareDomain, () => ({ domain_url: '' }))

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

serve(CommonApi.getShareKeywords, ({ share_module }) => ({
  keywords: keywords.get(Number(share_module)) ?? '“Ovani”让本地生活更方便',
}))

/** Who has shared, by the log's id less one. */
const sharers: User[] = []
export const sharerOf = (log_id?: string): User | undefined => sharers[Number(log_id) - 1]

serveUser(BenefitsApi.addShareLog, (_, user) => ({ log_id: sharers.push(user) }))
serveUser(CommonApi.getAddShareLogId, (_, user) => ({ share_log_id: sharers.push(user) }))

/** Who has brought whom, by the id of the invited user. The first inviter stays. */
export const inviters = new Map<number, User>()

serveUser(CommonApi.bindRelationShip, ({ log_id, share_user_id, shopkeeper_id }, user) => {
  const named = Number(share_user_id || shopkeeper_id)
  const inviter = sharerOf(log_id) ?? region.people.find(({ id }) => id === named)
  if (inviter && inviter.id !== user.id && !inviters.has(user.id)) inviters.set(user.id, inviter)
})

/** The links by the code within their token. */
const links = new Map<string, string>()

serveUser(CommonApi.createToken, ({ share_url }, user) => {
  if (!share_url) throw new Refusal(400, '缺少分享链接')
  const code = `￥${randomBytes(6).toString('hex')}￥`
  links.set(code, share_url)
  return { share_token: `${user.nickname}给你分享了好内容，复制这段话 ${code} 打开Ovani服务即可查看` }
})

// It gets whatever is on the clipboard, where a chat may have put more words around the token.
serve(CommonApi.exchangeUrl, ({ share_token = '' }) => {
  const share_url = links.get(/￥\w+￥/.exec(share_token)?.[0] ?? '')
  if (!share_url) throw new Refusal(400, '口令无效或已过期')
  return { share_url }
})
