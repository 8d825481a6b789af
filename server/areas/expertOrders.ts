// What becomes of the experts' orders, on both of their sides.
import { control } from '../controls'
import { centsOf } from '../money'
import { accept, askDifference, mustBe, proOrders, tell } from '../proOrders'
import { byId } from '../region'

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
