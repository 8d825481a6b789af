/** @jest-environment node */
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import type { Role } from '../region/users'
import { ask } from './ask'
import './errandEvaluations'

const { addCargoManEvaluate, addUserEvaluate, getUserEvaluateInfo } = DeliverOrderApi
/**
 * Holds the scores of both sides, so that one form suits both operations. Each side reads only the
 * names it knows.
 */
const stars = { service_score: '5', integrity_score: '5', speed_score: '5', user_score: '5' }

// The first three fail at the lookup, because each operation searches only the asker's own side of
// the errands. The last two find the errand and fail on its state or on an earlier judgement.
test.each<[string, Role, { path: string }, number, string]>([
  ['who has no part in it', 'shopOwner', addCargoManEvaluate, 7448, '不存在'],
  ['its courier in the place of its publisher', 'courier', addCargoManEvaluate, 7448, '不存在'],
  ['its publisher in the place of its courier', 'buyer', addUserEvaluate, 7448, '不存在'],
  ['its publisher before it is there', 'buyer', addCargoManEvaluate, 7446, '状态已变化'],
  ['who has judged it already', 'buyer', addCargoManEvaluate, 7447, '已评价'],
])('an errand is not judged by %s', (_, role, call, order_id, refusal) => {
  expect(() => ask(role, call, { ...stars, order_id })).toThrow(refusal)
})

test('a judgement is read by who has written it', () => {
  expect(ask('buyer', getUserEvaluateInfo, { order_id: 7447 })).toMatchObject({ service_score: 4 })
  // This operation looks among published errands, so the courier doesn't find the errand there.
  expect(() => ask('courier', getUserEvaluateInfo, { order_id: 7447 })).toThrow('不存在')
})
