// The platform's notices, and what comes of those that invite somebody.
import { CommonApi } from '@/api/CommonApi'
import { InvitationReply, MessageModule } from '@/utils/numberings'
import { pageOf, Refusal, serveUser, TopLevel } from '../answers'
import { control } from '../controls'
import { markSeen, noticesOf, unseenNotices, type Notice } from '../state/notices'
import { decline, identityAmongHomes, invitationTo, join } from '../records/agencies'
import { linkTo } from '../records/links'
import { userNamed } from '../records/people'
import { byId, timeOf, timeText } from '../region'
import type { User } from '../region/users'
import { joinTeam } from '../state/shopkeepers'
import { hire } from '../state/staff'

const REPLIES = new Map<number, string>([
  [InvitationReply.accepted, '已接受'],
  [InvitationReply.refused, '已拒绝'],
  [InvitationReply.cancelled, '已取消'],
])

const inviterOf = ({ shop_id, company_id, owner_id }: Notice) => (shop_id ?? company_id ?? owner_id)!

function noticeRecord(notice: Notice, user: User) {
  const { id, at, title = '', text, module, to, invite, reply } = notice
  return {
    id,
    send_time: timeText(timeOf(at)).slice(0, 16),
    message_title: reply ? `${title}（${REPLIES.get(reply)}）` : title,
    content: text,
    confirm_type: invite && !reply ? 1 : 0,
    modular_type: MessageModule[module],
    ...(to ? linkTo(to) : { jump_id: 0, detail_id: invite && inviterOf(notice) }),
    user_type: identityAmongHomes(user), // the page of one's own homes asks for it
  }
}

// There is no other operation that marks them as read.
serveUser(CommonApi.getSystemMessageList, ({ page, limit, modular_type }, user) => {
  const notices = noticesOf(user, modular_type)
  markSeen(user, notices)
  return pageOf(
    notices.map((notice) => noticeRecord(notice, user)),
    page,
    limit,
  )
})

/** The field of each module's count. */
const COUNTS: Record<string, keyof typeof MessageModule> = {
  news: 'news',
  hand: 'secondHand',
  car: 'carpool',
  deliver: 'errands',
  job: 'jobs',
  house: 'houses',
  family: 'homeServices',
  friend: 'circle',
  shop: 'shops',
  welfare: 'benefits',
  service: 'professional',
  content: 'content',
  system: 'system',
}

serveUser(CommonApi.getModularUnreadNum, (_, user) => {
  const unseen = unseenNotices(user)
  const countOf = (module: string) => unseen.filter((notice) => notice.module === module).length
  return Object.fromEntries(Object.entries(COUNTS).map(([field, module]) => [field, countOf(module)]))
})

// Invitations

interface Ends {
  accept(user: User, inviterId: number): void
  refuse?(user: User, inviterId: number): void
}

const staff: Ends = { accept: hire }

/** What an answer to an invitation brings about, by the module that the invitation is from. */
const ends: Partial<Record<Notice['module'], Ends>> = {
  shops: staff,
  homeServices: staff,
  houses: {
    accept(user, agencyId) {
      const agent = invitationTo(user, agencyId)
      if (!agent) throw new Refusal(2000, '该邀请已失效')
      join(agent)
    },
    refuse(user, agencyId) {
      const agent = invitationTo(user, agencyId)
      if (agent) decline(agent)
    },
  },
  system: { accept: joinTeam },
}

function reply(user: User, invitation: Notice, type: number) {
  const { accept, refuse } = ends[invitation.module]!
  if (invitation.reply === InvitationReply.cancelled) throw new Refusal(2000, '对方已取消该邀请')
  if (invitation.reply) throw new Refusal(2000, `您${REPLIES.get(invitation.reply)}过该邀请`)
  if (type !== InvitationReply.accepted && type !== InvitationReply.refused) throw new Refusal(2000, '请选择接受或拒绝')
  const end = type === InvitationReply.accepted ? accept : refuse
  end?.(user, inviterOf(invitation))
  invitation.reply = type
  return new TopLevel({ msg: `${REPLIES.get(type)}邀请` })
}

const invitationsTo = (user: User) => noticesOf(user).filter(({ invite }) => invite)

function answer(module: Notice['module'], inviterId: string, message_id: string, type: string, user: User) {
  const from = invitationsTo(user).filter((one) => one.module === module && String(inviterOf(one)) === inviterId)
  return reply(user, byId(from, message_id), Number(type))
}

serveUser(CommonApi.userDealShopInvite, ({ message_id, shop_id, type }, user) =>
  answer('shops', shop_id, message_id, type, user),
)
serveUser(CommonApi.userDealFamilyInvite, ({ message_id, shop_id, type }, user) =>
  answer('homeServices', shop_id, message_id, type, user),
)
serveUser(CommonApi.userDealIntermediaryInvite, ({ message_id, intermediary_id, type }, user) =>
  answer('houses', intermediary_id, message_id, type, user),
)
serveUser(CommonApi.userDealShopkeeperInvite, ({ message_id, shopkeeper_id, type }, user) =>
  answer('system', shopkeeper_id, message_id, type, user),
)

control<{ user: string }>('acceptInvitation', {
  group: 'people',
  title: 'Accept the last invitation to a shop, an agency or a team',
  hint: 'The user is a role or a phone number.',
  fields: { user: '13800009111' },
  run(order) {
    const user = userNamed(order.user)
    const invitation = invitationsTo(user).find((one) => !one.reply)
    if (!invitation) throw new Refusal(400, 'Nobody has invited them')
    reply(user, invitation, InvitationReply.accepted)
  },
})
