// What is asked before an errand moves on.
import { confirm } from '../../../components/dialogs/confirm'
import { Text } from '../../../components/basics/Text'
import { color } from '../../../styles'
import { maskedPhone } from '../../../utils/contact'
import { yuan, type Id } from '../../../utils/values'
import { differenceText, isPaidBack, type ErrandOrderRecord } from './ErrandOrderRecord'

export const ASK = { cancleText: '取消', sureText: '确认' }

const inOrange = { color: color.orange }
const inYellow = { color: color.yellow }

export const askDamages = (price?: Id) =>
  confirm(
    <>
      此时取消订单需<Text style={inOrange}>扣除{price}元</Text>违约金，是否继续取消？
    </>,
    ASK,
  )

export const askDifference = (order: ErrandOrderRecord) =>
  confirm(
    <>
      物品价格有偏差，捎货员已修正{'\n'}原物品费：{yuan(order.old_goods_price, '￥')}
      {'\n'}
      <Text style={inYellow}>现物品费：{yuan(order.price, '￥')}</Text>
      {'\n'}
      <Text style={inOrange}>{differenceText(order)}</Text>
      {isPaidBack(order) && '\n（多出金额会在“确认差价”后退款）'}
    </>,
    { ...ASK, name: '物品价格调整', sureText: '确认差价', sureBgColor: color.orange },
  )

export const checkAddress = ({
  recipient_linkman = '',
  recipient_phone,
  recipient_address_info = '',
}: ErrandOrderRecord) =>
  confirm(`${recipient_linkman}：${maskedPhone(recipient_phone)}\n${recipient_address_info}`, {
    ...ASK,
    name: '请确认收货地址',
  })
