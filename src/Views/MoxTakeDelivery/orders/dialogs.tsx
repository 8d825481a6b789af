// What is asked before an errand moves on.
import { confirm } from '@/components/dialogs/confirm'
import { Text } from '@/components/basics/Text'
import { color } from '@/styles'
import { maskedPhone } from '@/utils/contact'
import { yuan, type Id } from '@/utils/values'
import { differenceText, isPaidBack, type ErrandOrderRecord } from './ErrandOrderRecord'

export const ASK = { cancleText: '取消', sureText: '确认' }

const inOrange = { color: color.orange }

export const askDamages = (price?: Id) =>
  confirm(
    <>
      此时取消订单需<Text style={inOrange}>扣除{price}元</Text>违约金，是否继续取消？
    </>,
    ASK,
  )

/** The service fee follows the price of the goods. Without a word the sum would look wrong. */
const includesFee = ({ price, old_goods_price, price_difference }: ErrandOrderRecord) =>
  Math.abs(Number(price) - Number(old_goods_price)).toFixed(2) !== Number(price_difference).toFixed(2)

export const askDifference = (order: ErrandOrderRecord) =>
  confirm(
    <>
      物品价格有偏差，捎货员已修正{'\n'}原物品费：{yuan(order.old_goods_price, '￥')}
      {'\n'}
      <Text style={inOrange}>现物品费：{yuan(order.price, '￥')}</Text>
      {'\n'}
      <Text style={inOrange}>{differenceText(order)}</Text>
      {includesFee(order) && '（含服务费调整）'}
      {isPaidBack(order) && '\n（多出金额会在“确认差价”后退款）'}
    </>,
    { ...ASK, name: '物品价格调整', sureText: '确认差价', sureBgColor: color.orange },
  )

/** The courier's question: what they have paid for the goods is what both sides settle. `difference` is the server's. */
export function askPaidPrice(listed?: Id, paid?: string, difference?: Id) {
  if (!paid)
    return confirm(
      <>
        确定以<Text style={inOrange}>{yuan(listed)}</Text>的价格购买该商品吗？操作后将不可更改，请仔细核对
      </>,
      ASK,
    )
  const change = Number(paid) - Number(listed)
  if (change === 0) return confirm('商品价格无变化，是否确认商品并开始配送？', ASK)
  return confirm(
    <>
      调整物品费后会向用户<Text style={inOrange}>{change > 0 ? '收款' : '退款'}</Text>
      {yuan(difference)}，且服务费会做出相应的调整，是否继续？
    </>,
    ASK,
  )
}

export const checkAddress = ({
  recipient_linkman = '',
  recipient_phone,
  recipient_address_info = '',
}: ErrandOrderRecord) =>
  confirm(`${recipient_linkman}：${maskedPhone(recipient_phone)}\n${recipient_address_info}`, {
    ...ASK,
    name: '请确认收货地址',
  })
