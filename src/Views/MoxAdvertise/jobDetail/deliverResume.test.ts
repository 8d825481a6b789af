import { setTransport } from '../../../api/client/operation'
import { deliverResume } from './deliverResume'

test('a job gets one delivery, whoever sends it, and another try after a failure', async () => {
  const refused = { code: 2000 }
  const usedUp = { code: 200, data: { is_can_send: 0 } }
  const delivered = { code: 200, data: { is_can_send: '1' } }
  const answers = [refused, usedUp, delivered]
  setTransport({ request: async () => answers.shift() as never, system: 'android' })
  const deliver = () => deliverResume({ job_id: 2001, resume_id: 4001 })

  expect(await Promise.all([deliver(), deliver()])).toEqual([refused, refused])
  expect(await deliver()).toBe(usedUp)
  expect(await deliver()).toBe(delivered)
  expect(await deliver()).toBe(delivered)
})
