// What somebody sells, from its review to its end: its `state` tells where it is, on the shelf it has none.
import { Review, Shelf } from '@/utils/numberings'
import { needed, Refusal, said } from '../answers'
import type { User } from '../region/users'
import { DELETED } from './lists'

const REVIEWS = new Map<string | undefined, number>([
  ['review', Review.waiting],
  ['refused', Review.refused],
])

/** How the platform has judged it. */
export const reviewOf = ({ state }: { state?: string }) => REVIEWS.get(state) ?? Review.approved

/** By the `status` that the app asks for. */
const MOVES = new Map<number, { state?: string; msg: string }>([
  [Shelf.on, { state: undefined, msg: '上架成功' }],
  [Shelf.off, { state: 'off', msg: '下架成功' }],
  [Shelf.deleted, { state: DELETED, msg: '删除成功' }],
])

/** Why it can be neither put up nor taken off. */
const HELD = new Map([
  ['review', '正在审核中，通过后将自动上架'],
  ['refused', '未通过审核，请修改后重新提交'],
  ['takenDown', '已被平台下架，请联系平台'],
])

/** Puts what somebody sells on the shelf, takes it off or deletes it. */
export function moveOnShelf(offer: { name: string; state?: string }, status: string) {
  const { state, msg } = needed(MOVES.get(Number(status)), '操作有误')
  const reason = HELD.get(offer.state ?? '')
  if (reason && state !== DELETED) throw new Refusal(2000, `“${offer.name}”${reason}`)
  offer.state = state
  return said(msg)
}

/** Takes what somebody shows or sells off the platform, as its administrator alone may. */
export function takeOffPlatform(user: User, offer: { state?: string }) {
  if (user.role !== 'administrator') throw new Refusal(2000, '只有管理员可以下架')
  offer.state = 'takenDown'
  return said('下架成功')
}
