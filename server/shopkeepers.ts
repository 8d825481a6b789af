// Who earns by recommending the platform, and in whose team.
import { Review } from '../src/utils/numberings'
import { Refusal } from './answers'
import { control } from './controls'
import { userNamed } from './records/people'
import { sampleUser, type User } from './region/users'

/** How the platform has judged who has applied, by the person's id. */
const reviews = new Map([[sampleUser('shopkeeper').id, Review.approved]])

/** 0 = has never applied. */
export const shopkeeperReview = ({ id }: User) => reviews.get(id) ?? 0

/** The id of the shopkeeper in whose team somebody is. */
const leaders = new Map<number, number>()

export function joinTeam(user: User, leaderId: number) {
  if ([0, Review.refused].includes(shopkeeperReview(user))) throw new Refusal(2000, '您尚未入驻掌柜，请先申请！')
  if (leaders.has(user.id)) throw new Refusal(2000, '您已在其他掌柜的团队中')
  leaders.set(user.id, leaderId)
}

control<{ user: string; answer: 'approved' | 'refused' }>('reviewShopkeeper', {
  title: 'Make somebody a shopkeeper, or refuse them',
  hint: 'The user is a role or a phone number.',
  fields: { user: '19900008247', answer: ['approved', 'refused'] },
  run: ({ user, answer }) => void reviews.set(userNamed(user).id, Review[answer]),
})
