// What shops do at the counter and at the door: they take the codes that buyers show.
import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { Refusal, serveUser } from '../answers'
import { codesOf, NO_SUCH_CODE, takeShown, writeOffAnswer } from '../state/codes'
import { control } from '../controls'
import { homeOrders, homeOrdersSoldBy } from '../state/homeOrderBook'
import { readCode, tellCustomer } from '../state/homeOrders'
import { goodsOrders } from '../state/orderBook'
import { isDelivered, type OrderLine } from '../state/orders'
import { homeOrderRow } from '../records/homeOrders'
import { lineRecord } from '../records/orders'
import { byId } from '../region'

/** At the counter it is one use of them, however many were bought. */
function handedOver([line, ...others]: OrderLine[]) {
  const record = lineRecord(line)
  if (!isDelivered(line)) return { ...record, goods_num: 1 }
  return { ...record, ...(others.length && { goods_name: `${record.goods_name}等${others.length + 1}种商品` }) }
}

serveUser(GoodsOrderApi.writeOffGoods, ({ goods_code }, user) =>
  writeOffAnswer(() => handedOver(takeShown(user, goods_code))),
)

serveUser(FamilyOrderApi.writeOffHomeGoods, ({ goods_code }, user) =>
  writeOffAnswer(() => {
    const code = goods_code.trim()
    const order = homeOrdersSoldBy(user).find(({ codes }) => codes.includes(code))
    if (!order) throw new Refusal(2000, NO_SUCH_CODE)
    readCode(order, code, user.id)
    tellCustomer(order, order.state === 'done' ? '服务已完成，请评价' : '服务已开始')
    const { service_name, spec_name, cover_pic, goods_num } = homeOrderRow(order)
    return { goods_name: service_name, goods_spec_name: spec_name, cover_pic, goods_num }
  }),
)

control<{ order_id: number; place?: number }>('code', {
  group: 'orders',
  title: "Read an order's code",
  hint: 'They are made anew at each start. An order may have several, a home service has one for its beginning and one for its end: the place counts from 0.',
  fields: { order_id: 8032, place: 0 },
  run({ order_id, place = 0 }) {
    const home = homeOrders().find(({ id }) => id === order_id)
    if (home) return home.codes[place]
    const shown = codesOf(byId(goodsOrders(), order_id))[place]
    if (!shown?.code) throw new Refusal(400, 'The order has no such code')
    return shown.code
  },
})
