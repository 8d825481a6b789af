// What has been exchanged or won, once it is ordered.
import { BenefitsApi } from '@/api/BenefitsApi'
import { CommonApi } from '@/api/CommonApi'
import { pageOf, Refusal, said, serveUser } from '../answers'
import { writeOffAnswer } from '../state/codes'
import { control } from '../controls'
import {
  exchangeById,
  exchangeOf,
  exchangeShown,
  exchangesOf,
  firmOf,
  isSent,
  mayWriteOff,
  receiveExchange,
  shipExchange,
  redeemExchange,
  type Exchange,
} from '../state/exchanges'
import { exchangeLine, exchangeRecord } from '../records/exchanges'
import { tellUser } from '../besides/writeOffSocket'

serveUser(BenefitsApi.getOrderList, ({ page, limit }, user) =>
  pageOf(exchangesOf(user).map(exchangeRecord), page, limit),
)

// The order is looked up for the asking user, so somebody else's id is answered as one that does
// not exist.
serveUser(BenefitsApi.getOrderInfo, ({ order_id }, user) => exchangeRecord(exchangeOf(user, order_id)))

serveUser(BenefitsApi.userReceiveGoods, ({ order_id }, user) => {
  receiveExchange(exchangeOf(user, order_id))
  return said('收货成功')
})

/**
 * Shared by the shop's request and the control below. Redeeming comes first: if it throws, the
 * owner is not told of a use that did not happen.
 */
function writeOff(exchange: Exchange) {
  redeemExchange(exchange)
  const shop_name = firmOf(exchange.item)?.name
  // The message goes to whoever owns the order, not to the staff who wrote it off.
  tellUser(exchange.user_id, { order_id: exchange.id, shop_name, goods_id: 0, activity_id: 0 })
}

serveUser(CommonApi.getUserWriteOffInfo, (_, user) => ({ is_write_off: mayWriteOff(user) ? 1 : 2 }))

// The work is passed as a function, so that `writeOffAnswer` can turn a refusal inside it into an
// answer with a status and a message.
serveUser(BenefitsApi.writeWelfareOffGoods, ({ goods_code }, user) =>
  writeOffAnswer(() => {
    const exchange = exchangeShown(user, goods_code)
    writeOff(exchange)
    // Set only after the code was redeemed, so a refused attempt leaves no name on the order.
    exchange.staff_id = user.id
    return exchangeLine(exchange)
  }),
)

control<{ order_id: number }>('shipExchange', {
  group: 'benefits',
  title: 'Ship what was exchanged or won',
  fields: { order_id: 790024 },
  run: ({ order_id }) => shipExchange(exchangeById(order_id)),
})

control<{ order_id: number }>('writeOffExchange', {
  group: 'benefits',
  title: 'Write off the code of what was exchanged or won, as its shop',
  fields: { order_id: 790023 },
  run({ order_id }) {
    const exchange = exchangeById(order_id)
    // Checked before `writeOff`, since goods that are sent are received by their buyer and not
    // redeemed by a code.
    if (isSent(exchange.item)) throw new Refusal(400, 'It is delivered and has no code')
    writeOff(exchange)
  },
})
