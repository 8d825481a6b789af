// What becomes of the experts' orders, on both of their sides.
import { ProfessionalServicesApi } from '../../src/api/ProfessionalServicesApi'
import { needed, serveUser } from '../answers'
import { control } from '../controls'
import { centsOf } from '../money'
import { charge } from '../payments'
import {
  accept,
  askDifference,
  differenceKeyOf,
  mustBe,
  ownProOrder,
  pay,
  priceKeyOf,
  priceOf,
  proOrders,
  settleDifference,
  tell,
} from '../proOrders'
import { byId } from '../region'

const DIFFERENCE = '2'

serveUser(ProfessionalServicesApi.toPay, ({ order_id, pay_type, type }, user) => {
  const order = ownProOrder(user, order_id)
  const title = order.service.name
  if (type !== DIFFERENCE)
    return charge(pay_type, {
      ...{ title, key: priceKeyOf(order), cents: priceOf(order) },
      onPaid: () => mustBe(order, 'unpaid'),
      onNotice() {
        pay(order)
        tell(order, 'provider', '您有一个新的订单')
      },
    })
  const { cents } = needed(order.difference, '该订单无需补差价')
  return charge(pay_type, {
    ...{ title: `补差价：${title}`, key: differenceKeyOf(order), cents },
    onPaid: () => mustBe(order, 'difference'),
    onNotice() {
      settleDifference(order, 'paid')
      tell(order, 'provider', '客户已支付差价')
    },
  })
})

control<{ order_id: number; price: string }>('expertDifference', {
  title: "Ask for more money for an expert's order",
  fields: { order_id: 7683, price: '120.00' },
  run({ order_id, price }) {
    const order = byId(proOrders(), order_id)
    mustBe(order, 'serving')
    askDifference(order, centsOf(price))
    tell(order, 'customer', '您的订单需要补差价')
  },
})

control<{ order_id: number }>('acceptNeed', {
  title: "Accept a customer's need, as no expert can",
  fields: { order_id: 7682 },
  run({ order_id }) {
    const order = byId(proOrders(), order_id)
    mustBe(order, 'waiting')
    accept(order)
    tell(order, 'customer', '您的需求已接单')
  },
})

control<{ order_id: number; seconds: number }>('callTime', {
  title: "Set how long an expert's order can still be talked about",
  fields: { order_id: 7673, seconds: 0 },
  run: ({ order_id, seconds }) => void (byId(proOrders(), order_id).callSeconds = Number(seconds)),
})
