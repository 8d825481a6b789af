/*
 * Delivers against a queue of four answers, from which each request takes the next, so the test
 * also shows how many requests are made.
 */
import { setTransport } from '@/api/client/operation'
import { overlays } from '@/platform/overlays'
import { deliverResume, hasDelivered } from './deliverResume'

test('a job gets one delivery, whoever sends it, and another try after a failure', async () => {
  overlays.toast = jest.fn()
  const answers = [
    { code: 2000 },
    { code: 200, data: { is_can_send: 2 } },
    { code: 200, data: { hotline: '400' } },
    { code: 200, data: { is_can_send: '1' } },
  ]
  setTransport({ request: async () => answers.shift() as never, system: 'android' })
  const deliver = () => deliverResume({ job_id: 2001, resume_id: 4001 })

  expect(await hasDelivered(2001)).toBeUndefined()
  // Both deliveries share the first answer, and '2001' finds the same entry as 2001. The next try
  // takes two answers, the refusal and the hotline. The last delivery needs none.
  expect(await Promise.all([deliver(), deliver(), hasDelivered('2001')])).toEqual([false, false, false])
  expect(await deliver()).toBe(false) // whatever becomes of the prompt
  expect(await hasDelivered(2001)).toBe(false)
  expect(await deliver()).toBe(true)
  expect(await deliver()).toBe(true)
})
