// What the platform tells its users, beside what they write to each other.
import { MessageModule } from '@/utils/numberings'
import { marks } from './marks'
import { note } from '../notes'
import { atNow, idsAfter, region, timeOf, type Fact } from '../region'
import { sampleUser, type User } from '../region/users'

/** What the carpool has to tell is the system's: the message centre shows none of its own. */
type Module = Exclude<keyof typeof MessageModule, 'carpool'>

export type Notice = Fact<'messages'> & {
  module: Module
  at: string
  /** What has become of an invitation, an `InvitationReply`. */
  reply?: number
  to?: { refund_id?: number }
}

const isNotice = (message: Fact<'messages'>): message is Notice => message.kind === 'notice'

const nextId = idsAfter(region.messages)

export const notify = (notice: Omit<Notice, 'id' | 'kind' | 'at'>) =>
  region.messages.push({ ...notice, id: nextId(), kind: 'notice', at: atNow() })

// Too many for the town's files: a month of points, as their log tells it.
for (let day = 3; day <= 32; day++)
  region.messages.push({
    id: nextId(),
    kind: 'notice',
    module: 'benefits',
    person_id: sampleUser('buyer').id,
    at: `-${day}d 08:${10 + day}`,
    title: '积分到账',
    text: '今天来看一眼，5积分已经到账。',
    to: { line: '福利' },
  })
note('chats', "The buyer's notices", 'come from every line but jobs and carpool; those of the benefits fill four pages')

/** The newest first: of one module by its number, or of all. */
export const noticesOf = (user: User, modular_type?: string) =>
  region.messages
    .filter(isNotice)
    .filter(({ person_id = user.id }) => person_id === user.id)
    .filter(({ module }) => !modular_type || MessageModule[module] === Number(modular_type))
    .reverse() // of those from the same minute the last one comes first
    .sort((a, b) => timeOf(b.at) - timeOf(a.at))

/** What somebody has deleted can't be opened any more, so their notices of it lead nowhere. */
export function unlink(user: User, gone: NonNullable<Notice['to']>) {
  const [[kind, id]] = Object.entries(gone)
  for (const notice of noticesOf(user)) if (notice.to?.[kind as keyof typeof gone] === id) notice.to = undefined
}

/** Those that nobody has answered yet, the newest first. */
const openInvitations = () =>
  region.messages
    .filter(isNotice)
    .filter(({ invite, reply }) => invite && !reply)
    .reverse()
    .sort((a, b) => timeOf(b.at) - timeOf(a.at))

/** Into the team of this shopkeeper. */
export const teamInvitations = (leader: User) => openInvitations().filter(({ owner_id }) => owner_id === leader.id)

export const shopInvitations = (id: number) => openInvitations().filter(({ shop_id }) => shop_id === id)

const seen = marks()

export const markSeen = (user: User, notices = noticesOf(user)) => notices.forEach(({ id }) => seen.set(user, id, true))

/** Those of the last two days that the user hasn't asked for. */
export const unseenNotices = (user: User) =>
  noticesOf(user).filter(({ id, at }) => timeOf(at) > timeOf('-2d') && !seen.has(user, id))
