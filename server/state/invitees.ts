// Who has brought whom to the platform. For a month the inviter, if a shopkeeper, earns by what the invited buys.
import { now } from '../clock'
import { note } from '../notes'
import { atNow, idsAfter, region, timeOf } from '../region'
import { sampleUser, type User } from '../region/users'

export interface Invitee {
  id: number
  user_id: number
  inviter_id: number
  at: string
}

export const invitees: Invitee[] = []
const nextId = idsAfter([{ id: 9200 }])

export const inviteesOf = ({ id }: User) => invitees.filter(({ inviter_id }) => inviter_id === id)

const MONTH = 30 * 24 * 3_600_000

export const lapseOf = ({ at }: Invitee) => timeOf(at) + MONTH

/** Until that, 0 once it is over. */
export const secondsLeft = (invitee: Invitee) => Math.max(0, Math.ceil((lapseOf(invitee) - now()) / 1000))

/** Whose guest somebody was at that time. */
export const inviteeAt = (user_id: number, time: number) =>
  invitees.findLast((one) => one.user_id === user_id && timeOf(one.at) <= time && time < lapseOf(one))

export const addInvitee = (user_id: number, inviter_id: number, at = atNow()) =>
  void invitees.push({ id: nextId(), user_id, inviter_id, at })

/** The first inviter stays until the month is over. */
export function bind(user: User, inviter: User) {
  if (user.id !== inviter.id && !inviteeAt(user.id, now())) addInvitee(user.id, inviter.id)
}

// Of the `shopkeeper`'s guests, the first four have lapsed.
const inviter_id = sampleUser('shopkeeper').id
region.people
  .filter(({ id, role }) => !role && id > 1110)
  .slice(0, 11)
  .forEach(({ id }, i) => addInvitee(id, inviter_id, `-${38 - 3 * i}d 15:2${i % 10}`))
addInvitee(sampleUser('buyer').id, inviter_id, '-20d 19:12')
note('shopkeepers', 'buyer', 'was invited by the shopkeeper, who earns by whatever the buyer buys')
