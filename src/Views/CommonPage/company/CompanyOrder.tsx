import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { tabsOf, TopTabList } from '@/components/bars/tabs'
import { Text } from '@/components/basics/Text'
import { SmallButton } from '@/components/buttons/small'
import { Cut, Gap, Line } from '@/components/cards/listing'
import { Price } from '@/components/cards/Price'
import { CardList } from '@/components/lists/CardList'
import { usePagedList } from '@/hooks/usePagedList'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { listOf, type Id } from '@/utils/values'
import { companyLine } from './lines'

interface Order {
  id: Id
  title: string
  pay_status: string
  list: { buy_title: string; total_num: Id }[]
  order_sn: string
  order_amount: string
  pay_time: string
  pay_title: string
}

const TABS = tabsOf('全部', '会员订单', '增值订单')
/** What the server calls the orders of each tab. */
const Kind = { all: 1, memberships: 2, extras: 3 } as const

/** What a company has bought of the platform. `type` is a `CompanyLine`. */
export default function CompanyOrder({ type }: { type: Id }) {
  const [tab, setTab] = useState(0)
  // They load at once, so that each tab is there when it is pressed.
  const orders = [useOrders(type, Kind.all), useOrders(type, Kind.memberships), useOrders(type, Kind.extras)]
  return (
    <>
      <TopTabList TopTabList={TABS} activeIndex={tab} handleClick={setTab} />
      <CardList key={tab} {...orders[tab]} draw={(order) => <OrderCard order={order} type={type} />} />
    </>
  )
}

const useOrders = (line: Id, type: number) =>
  usePagedList((page, limit) => companyLine(line).orders<Order[]>({ page, limit, type }), [line, type], { id: 'id' })

const OrderCard = ({ order, type }: { order: Order; type: Id }) => (
  <>
    <Line>
      <Cut lines={2} style={look.cardTitle}>
        {order.title}
      </Cut>
      <Gap />
      <Text style={[look.secondary, styles.state]}>{order.pay_status}</Text>
    </Line>
    {listOf(order.list).map(({ buy_title, total_num }, place) => (
      <Text key={place} style={look.secondary}>
        {buy_title}
        {'    '}
        {total_num}
      </Text>
    ))}
    <Line style={styles.numbers}>
      <Cut>订单号：{order.order_sn}</Cut>
      <Line style={styles.amount}>
        <Text style={look.secondary}>金额：</Text>
        <Price amount={order.order_amount} />
      </Line>
    </Line>
    <Text style={look.secondary}>下单时间：{order.pay_time}</Text>
    <Line>
      <Cut>支付方式：{order.pay_title}</Cut>
      <Gap />
      <SmallButton
        onPress={() => NavigationService.navigate('ApplyInvoice', { id: order.id, order_sn: order.order_sn, type })}
      >
        <Text style={[look.secondary, styles.link]}>开具发票</Text>
      </SmallButton>
    </Line>
  </>
)

const styles = StyleSheet.create({
  state: { flexShrink: 0, color: color.themeColor },
  // A long sum goes to a line of its own.
  numbers: { flexWrap: 'wrap' },
  amount: { marginLeft: 'auto', columnGap: 0 },
  link: { color: color.themeColor, textDecorationLine: 'underline' },
})
