/** @jest-environment node */
import { DeliverApi } from '../../src/api/DeliverApi'
import { DeliverOrderApi } from '../../src/api/DeliverOrderApi'
import { setClock } from '../clock'
import { sampleUser } from '../region/users'
import { errands } from '../records/errands'
import { ask } from './ask'
import './errands'
import './search'

beforeAll(() => setClock(Date.parse('2027-01-01T12:00+08:00')))

test('a courier takes an errand of somebody else, once', () => {
  const openOnes = () => {
    const { list } = ask('buyer', DeliverOrderApi.taskList, { page: '1', limit: '99' }) as {
      list: { order_id: number }[]
    }
    return list.map(({ order_id }) => order_id)
  }
  // Two open errands: the first is made the courier's own in the next line, the second stays
  // somebody else's.
  const [own, taken] = openOnes()
  errands().find(({ id }) => id === own)!.person_id = sampleUser('courier').id
  const take = (order_id: number, role: 'buyer' | 'courier' = 'courier') =>
    ask(role, DeliverApi.orderGrabbing, { order_id })

  expect(() => take(taken, 'buyer')).toThrow('不是捎货员')
  expect(() => take(own)).toThrow('自己')
  expect(take(taken)).toMatchObject({ msg: '抢单成功' })
  // The second attempt fails on the state that the first has set.
  expect(() => take(taken)).toThrow('接走')
  // A refused attempt must leave the errand in the list for others.
  expect(openOnes()).toContain(own)
  expect(openOnes()).not.toContain(taken)
})
