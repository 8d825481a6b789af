// The posts of the second-hand market: one store for the market, the home feed and the search.
import { PostingFee, PostWithdrawal, Review, Shelf } from '@/utils/numberings'
import { yuanText } from '../money'
import { photo } from '../pictures/photo'
import { byId, region, type Fact } from '../region'
import type { User } from '../region/users'
import { video } from '../videos/video'
import { agoText, distanceText, isThere, newestFirst } from './lists'
import { authorRecord } from './people'
import type { Point } from './places'
import { userLog } from './userLog'

export type SecondhandPost = Fact<'secondhand'> & {
  /** What the app has sent, in place of what the town knows. */
  sent?: {
    pictures: string[]
    video?: { goods_video: string; video_pic: string }
    phone: string
    place?: Point
    address: string
    /** As the page shows it. */
    car?: object
  }
  /** Why it was refused. */
  reason?: string
}

export const secondhand: SecondhandPost[] = region.secondhand

export const collected = userLog<SecondhandPost>()
export const viewed = userLog<SecondhandPost>({ isDaily: true })

/** In cents. */
export const POSTING_FEE = 300

const ON_SHELF = {
  pay_status: PostingFee.settled,
  examine_status: Review.approved,
  cancel_status: PostWithdrawal.none,
  status: Shelf.on,
  is_deal: 2,
  off_goods_type: 2,
}
const IN_REVIEW = { ...ON_SHELF, examine_status: Review.waiting }

/** How the wire tells each `state`. A post without one is on the shelf. */
const STANDINGS = new Map<string | undefined, Record<keyof typeof ON_SHELF, number>>([
  ['unpaid', { ...IN_REVIEW, pay_status: PostingFee.due }],
  ['expired', { ...IN_REVIEW, pay_status: PostingFee.late }],
  ['waiting', IN_REVIEW],
  ['withdrawn', { ...IN_REVIEW, cancel_status: PostWithdrawal.byUser }],
  ['refused', { ...ON_SHELF, examine_status: Review.refused }],
  ['off', { ...ON_SHELF, status: Shelf.off }],
  ['takenDown', { ...ON_SHELF, status: Shelf.off, off_goods_type: 1 }],
  ['sold', { ...ON_SHELF, status: 3, is_deal: 1 }],
])

export const standingFields = ({ state, reason }: SecondhandPost) => ({
  ...(STANDINGS.get(state) ?? ON_SHELF),
  examine_reason: reason ?? '',
})

/** `goods_type` */
export const typeOfPost = ({ vehicle }: SecondhandPost) => (vehicle ? 2 : 1)

/** None where it is to be agreed on. */
export const priceOf = ({ kind, price }: SecondhandPost) => (kind === 'give' ? 0 : price)

export const placeOfPost = ({ person_id, sent }: SecondhandPost): Point =>
  sent?.place ?? byId(region.places, byId(region.people, person_id).place_id)

export const labelsOf = ({ condition, labels }: SecondhandPost) => [condition ?? [], labels].flat()

const picturesOf = ({ id, sent, photos = [] }: SecondhandPost) =>
  sent?.pictures ?? photos.map((name, i) => photo(name, id + i))

function videoOf({ id, sent, video: its }: SecondhandPost) {
  if (sent?.video) return sent.video
  return its ? { goods_video: video(id), video_pic: photo(its.photo, id) } : { goods_video: '', video_pic: '' }
}

/** A row of any list, for a reader at this position. */
export function secondhandRecord(post: SecondhandPost, lng?: string, lat?: string) {
  const { user_name: username, user_pic } = authorRecord(post.person_id)
  const price = priceOf(post)
  return {
    goods_id: post.id,
    goods_name: post.title,
    goods_pic: picturesOf(post)[0] ?? '',
    goods_type: typeOfPost(post),
    publish_type: post.kind === 'want' ? 2 : 1,
    label_name: labelsOf(post),
    car_classify: post.vehicle?.model,
    car_color: post.vehicle?.color,
    is_meet_discuss: price === undefined ? 1 : 2,
    goods_price: String(price ?? '面议'),
    user_pic,
    username,
    distance: distanceText(placeOfPost(post), lng, lat),
    read_num: post.views,
  }
}

function carFields({ vehicle, sent }: SecondhandPost) {
  if (!vehicle) return {}
  const { motor, km, year, engine, age } = vehicle
  const facts = {
    car_kilometer_num: km && `${km / 10_000}万`,
    car_license_time: year && `${year}年`,
    car_emissions: engine,
    buy_year: age && `${age}年`,
  }
  return { car_type: motor ? 1 : 2, ...(sent?.car ?? facts) }
}

/** What the page of a post gets. */
export const secondhandDetail = (post: SecondhandPost, user?: User, lng?: string, lat?: string) => ({
  ...secondhandRecord(post, lng, lat),
  ...carFields(post),
  ...standingFields(post),
  order_amount: yuanText(POSTING_FEE),
  user_id: post.person_id,
  publish_time: agoText(post.at),
  goods_desc: post.text,
  goods_pic: picturesOf(post),
  ...videoOf(post),
  phone: post.sent?.phone ?? byId(region.people, post.person_id).phone,
  address_info: post.sent?.address ?? post.handover,
  is_collect: collected.flag(user, post),
})

/** All that anybody finds, the latest first. */
export const secondhandOnOffer = () => newestFirst(secondhand.filter(({ state }) => !state))

/** One's own, in every state. */
export const ownSecondhand = (user: User) =>
  newestFirst(secondhand.filter((post) => isThere(post) && post.person_id === user.id))
