/** @jest-environment node */
import { DeliverApi } from '../../src/api/DeliverApi'
import { DeliverOrderApi } from '../../src/api/DeliverOrderApi'
import { setClock } from '../clock'
import { ask } from './ask'
import './errandOrders'
import './search'

beforeAll(() => setClock(Date.parse('2027-01-01T12:00+08:00')))

test('x', () => {
  console.log(ask('buyer', DeliverOrderApi.userOrderList, { page: '1', limit: '99', type: '1', order_status: '0' }))
  console.log(ask('courier', DeliverOrderApi.orderInfo, { order_id: 7416 }))
})
