// Who earns by recommending the platform, and in whose team.
import { Review } from '@/utils/numberings'
import { Refusal } from '../answers'
import { control } from '../controls'
import { note } from '../notes'
import { townArea } from '../records/addresses'
import type { Place } from '../records/country'
import { userNamed } from '../records/people'
import { atNow, byId, region } from '../region'
import { sampleUser, type Role, type User } from '../region/users'

/** What somebody has told of themselves. */
export interface Application {
  name: string
  /** 1 a man, 2 a woman. */
  sex: number
  phone: string
  work: string
  area: Place[]
  address: string
  person_num: string
}

interface Shopkeeper {
  /** How the platform has judged the application, a `Review`. */
  review: number
  /** Why it was refused. */
  reason?: string
  isDisabled?: boolean
  application?: Application
  /** Who leads the team they are in, by id. */
  leaderId?: number
  joinedAt?: string
  isLeader?: boolean
}

/** Whoever has applied, by the person's id. */
export const shopkeepers = new Map<number, Shopkeeper>()

/** 0 = has never applied. */
export const shopkeeperReview = ({ id }: User) => shopkeepers.get(id)?.review ?? 0

export const isShopkeeper = (user: User) => shopkeeperReview(user) === Review.approved

export const isLeader = ({ id }: User) => !!shopkeepers.get(id)?.isLeader

export const membersOf = (leader: User) =>
  region.people.filter(({ id }) => shopkeepers.get(id)?.leaderId === leader.id) as User[]

export function joinTeam(user: User, leaderId: number) {
  const shopkeeper = shopkeepers.get(user.id)
  if (!shopkeeper || shopkeeper.review === Review.refused) throw new Refusal(2000, '您尚未入驻掌柜，请先申请！')
  if (shopkeeper.leaderId) throw new Refusal(2000, '您已在其他掌柜的团队中')
  Object.assign(shopkeeper, { leaderId, joinedAt: atNow() })
}

/** The sample users have never filled in the form: what the town knows of them stands for it. */
export function applicationOf(user: User): Application {
  const known = shopkeepers.get(user.id)?.application
  if (known) return known
  const { name, gender, phone, job, place_id, room } = user
  const { district, street, address, name: home } = byId(region.places, place_id)
  const area = townArea(district, street)
  return {
    name,
    sex: gender === '男' ? 1 : 2,
    phone,
    work: job,
    area,
    address: `${address}${home}${room}`,
    person_num: '250户 780人',
  }
}

const leader = sampleUser('shopkeeper')

const samples: [Role, Shopkeeper, text: string][] = [
  ['shopkeeper', { review: Review.approved, isLeader: true }, 'leads a team of 25'],
  ['shopStaff', { review: Review.approved, leaderId: leader.id }, "is in the shopkeeper's team"],
  ['jobSeeker', { review: Review.waiting }, 'has applied'],
  [
    'carOwner',
    { review: Review.refused, reason: '所填手机号无法接通，请核对后重新提交' },
    'was refused; becomes the guest of the first shopkeeper whose link they open',
  ],
  ['courier', { review: Review.refused, isDisabled: true }, 'is disabled as a shopkeeper'],
]
for (const [role, shopkeeper, text] of samples) {
  shopkeepers.set(sampleUser(role).id, shopkeeper)
  note('shopkeepers', role, text)
}

/** The team begins with 24 residents beside the `shopStaff`: some wait for their review, two were refused. */
const residents = region.people.filter(({ id, role }) => !role && id > 1030).slice(0, 24)
residents.forEach(({ id }, i) => {
  const review = i % 8 === 3 ? Review.waiting : i % 12 === 7 ? Review.refused : Review.approved
  shopkeepers.set(id, { review, leaderId: leader.id, joinedAt: `-${400 - 3 * i}d 19:${10 + i}` })
})

/** Ten others lead small teams of their own. */
const others = region.people.filter(({ id, role }) => !role && id > 1140)
others.forEach(({ id }, i) => {
  const team = i < 10 ? { isLeader: true } : { leaderId: others[(i * i) % 10].id, joinedAt: '-300d 20:00' }
  shopkeepers.set(id, { review: Review.approved, ...team })
})

control<{ user: string; answer: 'approved' | 'refused' | 'waiting'; reason: string }>('reviewShopkeeper', {
  group: 'shopkeepers',
  title: 'Make somebody a shopkeeper, or refuse them',
  hint: 'The user is a role or a phone number.',
  fields: { user: '19900008247', answer: ['approved', 'refused', 'waiting'], reason: '资料不完整，请补充后重新提交' },
  run({ user, answer, reason }) {
    const { id } = userNamed(user)
    shopkeepers.set(id, { ...shopkeepers.get(id), review: Review[answer], reason })
  },
})
