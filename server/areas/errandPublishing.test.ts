/** @jest-environment node */
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { setClock } from '../clock'
import { addressBookOf } from '../records/addresses'
import { sampleUser, type Role } from '../region/users'
import { ask } from './ask'
import './errandOrders'
import './errandPublishing'

// At 11:00 on the 9th the slot from 12:00 to 14:00 is still to come, while every slot of the 8th
// is over.
beforeAll(() => setClock(Date.parse('2026-12-09T11:00+08:00')))

const addressOf = (role: Role) => String(addressBookOf(sampleUser(role), 'errands')[0].id)
/**
 * The second address is real but in the courier's book, so the buyer can't send anything to it.
 */
const [home, foreign] = [addressOf('buyer'), addressOf('courier')]

/**
 * A form that passes as it is. Each case below spoils one thing in it, so the refusal can come
 * from that alone.
 */
const purchase = { buy_type: '2', recipient_id: home, goods_name: '感冒冲剂', number: '1', price: '36.5' }
const brought = (day: string, slot: string) => ({ send_goods_day_time: day, send_goods_time_id: slot })

test.each([
  ['请选择收件人', { recipient_id: undefined }],
  ['请选择收件人', { recipient_id: foreign }],
  ['请填写物品名称', { goods_name: ' ' }],
  ['请填写正确的物品总价', { price: '-3' }],
  ['请填写正确的数量', { number: '0' }],
  ['请选择定点购买地址', { buy_type: '1' }],
  ['送达时间已过', brought('2026-12-8', '8')],
  ['请选择送达时间', brought('2026-12-10', '99')],
])('%s: nothing is bought with %j', (reason, change) => {
  expect(() => ask('buyer', DeliverOrderApi.addHelpBuy, { ...purchase, ...change })).toThrow(reason)
})

test('it is bought at a place of the town, and brought on a day as the picker writes it', () => {
  const place = { buy_type: '1', address_info: '澄溪市临禾区青澜街道', shop_name: '大药房' }
  const made = ask('buyer', DeliverOrderApi.addHelpBuy, { ...purchase, ...place, ...brought('2026-12-9', '4') })
  // A hundredth of 36.50 is 0.365, rounded to 0.37, which makes 36.87. The pattern leaves the yuan
  // open, so whatever else is charged has to be in whole yuan.
  expect(ask('buyer', DeliverOrderApi.orderInfo, made as { order_id: number })).toMatchObject({
    shop_name: '大药房',
    lat: expect.any(Number),
    send_goods_day_time: '2026-12-09',
    send_goods_time_name: '12:00-14:00',
    order_amount: expect.stringMatching(/^\d+\.87$/), // with a hundredth for the platform
  })
})
