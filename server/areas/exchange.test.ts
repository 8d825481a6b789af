/** @jest-environment node */
import { BenefitsApi } from '@/api/BenefitsApi'
import { exchangesOf } from '../state/exchanges'
import { pointsOf } from '../state/points'
import { bagsOf } from '../state/prizes'
import { addressBookOf } from '../records/addresses'
import { byId, region } from '../region'
import { sampleUser, type Role } from '../region/users'
import '.'
import { ask } from './ask'

const buyer = sampleUser('buyer')
/**
 * An address of the buyer. The helpers below send it for any role, which is how the shopOwner case
 * comes to use somebody else's.
 */
const address_id = String(addressBookOf(buyer, 'shops')[0].id)
const forPoints = (goods_id: number, more = {}) => ({ goods_id, address_id, user_note: '', ...more })
const inActivity = (id: number, more = {}) => ({ order_type: '2', id, address_id, user_note: '', ...more })
const BAGS = 7761

// Three ways, three prices: 480 points, 3 bags, and nothing for a prize already won. Each adds one
// exchange, so the count rises by 3.
test('each way of ordering takes its price, once, and gives one piece', () => {
  const [points, bags, count] = [pointsOf(buyer), bagsOf(buyer, BAGS), exchangesOf(buyer).length]
  // Takes the number out before ordering. Holding on to the reward instead would compare its stock
  // with itself.
  const { stock } = byId(region.rewards, 7716)
  ask('buyer', BenefitsApi.addExchangeGoods, forPoints(7716))
  ask('buyer', BenefitsApi.exchangeGoods, inActivity(7774))
  ask('buyer', BenefitsApi.receivePrize, inActivity(9907))
  expect(pointsOf(buyer)).toBe(points - 480)
  expect(bagsOf(buyer, BAGS)).toBe(bags - 3)
  expect(byId(region.rewards, 7716).stock).toBe(stock! - 1)
  expect(exchangesOf(buyer)).toHaveLength(count + 3)
})

// The texts are parts of the messages, as toThrow looks for a substring. Prize 9905 appears twice:
// its winner is stopped by the missing address, while the courier doesn't find it at all.
test.each<[string, Role, { path: string }, object]>([
  ['请选择收货地址', 'buyer', BenefitsApi.addExchangeGoods, forPoints(7719, { address_id: '' })],
  ['请选择收货地址', 'shopOwner', BenefitsApi.addExchangeGoods, forPoints(7719)], // that of another user
  ['积分不足，还差', 'buyer', BenefitsApi.addExchangeGoods, forPoints(7725)],
  ['已兑完', 'buyer', BenefitsApi.addExchangeGoods, forPoints(7721)],
  ['已兑完', 'buyer', BenefitsApi.exchangeGoods, inActivity(7772)],
  ['福袋不足，还差', 'buyer', BenefitsApi.exchangeGoods, inActivity(7773)],
  ['请选择收货地址', 'buyer', BenefitsApi.receivePrize, inActivity(9905, { address_id: '' })],
  ['奖品已领取', 'buyer', BenefitsApi.receivePrize, inActivity(9901)],
  ['不存在', 'courier', BenefitsApi.receivePrize, inActivity(9905)],
])('"%s": the %s keeps points and bags, and gets nothing', (reason, role, operation, fields) => {
  const user = sampleUser(role)
  // A function, so that it counts afresh before and after the refused attempt.
  const owned = () => [pointsOf(user), bagsOf(user, BAGS), exchangesOf(user).length]
  const before = owned()
  expect(() => ask(role, operation, fields)).toThrow(reason)
  expect(owned()).toEqual(before)
})

// Two are ordered and the third is refused already on asking for the order's details, before
// anything could be paid. What the buyer has spent in the tests above is gone, so their points
// must still cover both.
test('who has had as many as are allowed gets no more', () => {
  ask('buyer', BenefitsApi.addExchangeGoods, forPoints(7727))
  ask('buyer', BenefitsApi.addExchangeGoods, forPoints(7727))
  expect(() => ask('buyer', BenefitsApi.getExchangeOrderInfo, { goods_id: 7727 })).toThrow('每人限兑2份')
})
