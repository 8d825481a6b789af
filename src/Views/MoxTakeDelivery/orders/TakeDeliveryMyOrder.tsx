/*
 * Lists the user's own errands, split by kind in the upper tabs and by status in the tabs below.
 * The chosen kind is the only state kept here; it decides which status tabs OrderList gets and is
 * passed on to it. OrderList fetches through `load`, and pressing a card opens the errand's page.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { TopTabList } from '@/components/bars/tabs'
import { Text } from '@/components/basics/Text'
import { ErrandOrderCard, ErrandTypeText } from '@/components/cards/ErrandOrderCard'
import { Gap, Line } from '@/components/cards/listing'
import { OrderList } from '@/components/orders/OrderList'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles, look } from '@/styles'
import { ErrandType } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'
import type { ErrandOrderRecord } from './ErrandOrderRecord'
import { wordOf } from './states'

const KINDS = [
  { type_id: ErrandType.send, type_name: '帮送' },
  { type_id: ErrandType.buy, type_name: '帮买' },
]

/** By the number under which the server finds them. */
const FILTERS = [
  '全部',
  '待支付',
  '待审核',
  '待接单',
  '待取货',
  '待送达',
  '已送达',
  '已取消',
  '审核未通过',
  '待确认',
].map((type_name, type_id) => ({ type_id, type_name }))

/** Nobody confirms the price of what is only sent. */
const FILTERS_OF = { [ErrandType.buy]: FILTERS, [ErrandType.send]: FILTERS.slice(0, -1) }

/**
 * The status is a place in FILTERS: 0 is 全部, 1 is 待支付, 9 is 待确认. A new entry in the middle would
 * shift all numbers after it, and 待确认 has to stay last because the sent errands drop it by cutting
 * off the end.
 */
const load = (order_status: number, page: number, limit: number, type?: Id) =>
  DeliverOrderApi.userOrderList<ErrandOrderRecord[]>({ page, limit, type, order_status })

/** What the user has had fetched and bought. */
export default function TakeDeliveryMyOrder({ type, order_status }: { type?: Id; order_status?: Id }) {
  // A missing type, like one other than 1, opens the sent errands. The parameter counts only for
  // the first render; afterwards the tabs decide.
  const [kind, setKind] = useState<1 | 2>(isOne(type) ? ErrandType.buy : ErrandType.send)
  return (
    <View style={CommonStyles.container}>
      <TopTabList TopTabList={KINDS} activeIndex={kind} handleClick={setKind} />
      <OrderList
        kind={kind}
        tabs={FILTERS_OF[kind]}
        type={order_status}
        load={load}
        card={(order) => <Card order={order} />}
      />
    </View>
  )
}

/**
 * Only the id is passed on, so the errand's page loads its own record instead of relying on the
 * one from the list.
 */
const Card = ({ order }: { order: ErrandOrderRecord }) => (
  <View style={styles.card}>
    <ErrandOrderCard
      content={order}
      hideBottom
      handleClick={({ order_id }) => NavigationService.navigate('TakeDeliveryOrderInfo', { order_id })}
    >
      <Line>
        <ErrandTypeText order={order} />
        <Gap />
        <Text style={look.secondary}>{wordOf(order)}</Text>
      </Line>
    </ErrandOrderCard>
  </View>
)

const styles = StyleSheet.create({
  card: { marginTop: SW(20), marginHorizontal: SW(30) },
})
