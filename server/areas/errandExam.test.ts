/** @jest-environment node */
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { courierOf } from '../state/couriers'
import { sampleUser } from '../region/users'
import { ask } from './ask'
import './errandExam'

const handIn = (ids: string) => ask('expert', DeliverOrderApi.submitTestPaper, { ids })
/**
 * Relies on courierOf giving the same object each time: the test sets the status on it and later
 * sees what the exam has changed.
 */
const expert = courierOf(sampleUser('expert').id)

test('an applicant passes with four of five questions, and no question counts twice', () => {
  expect(() => handIn('1,2,3,4,5,6,7,8,9,10')).toThrow('请先提交')
  expert.status = 3
  // None reaches ten: nothing at all, nine right ones, one question repeated, and nine right ones
  // padded with ids that don't exist.
  for (const ids of ['', '1,2,3,4,5,6,7,8,9', '1,1,1,1,1,1,1,1,1,1,1,1', '1,2,3,4,5,6,7,8,9,0,13,x']) {
    expect(handIn(ids)).toEqual({ is_again_answer: 1 })
    expect(expert.status).toBe(3)
  }
  expect(handIn('1,2,3,4,5,6,7,8,9,10')).toEqual({ is_again_answer: 2 })
  expect(expert.status).toBe(4)
})
