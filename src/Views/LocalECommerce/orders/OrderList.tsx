import { useEffect, useState, type ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { answerOf } from '../../../api/client/ApiClient'
import { GoodsApi } from '../../../api/GoodsApi'
import { GoodsOrderApi } from '../../../api/GoodsOrderApi'
import { OrderPlaceholder } from '../../../components/basics/Placeholders'
import { CountTabStrip, TopTabList } from '../../../components/bars/tabs'
import { PagedList } from '../../../components/lists/PagedList'
import type { ListAnswer, RowOf } from '../../../hooks/rows'
import { useLoad } from '../../../hooks/useLoad'
import { usePagedList } from '../../../hooks/usePagedList'
import { ButtonTexts } from '../../../store/ButtonTexts'
import { color } from '../../../styles'
import { int, type Id } from '../../../utils/values'
import { useOrderChanges } from '../../../components/orders/orderChanges'

interface Props<Whole extends ListAnswer> {
  tabs: { type_id: number; type_name: string }[]
  /** The tab that opens. */
  type?: Id
  /** The `Side` whose orders the tabs count. Without it they show no counts. */
  countsOf?: Id
  load(tab: number, page: number, limit: number): Promise<Whole>
  card(row: RowOf<Whole>): ReactElement
}

type Counts = Record<number, { total_num?: Id } | undefined>

/** Orders or applications under their tabs. It keeps up with whatever changes an order. */
export function OrderList<Whole extends ListAnswer>({ tabs, type, countsOf, load, card }: Props<Whole>) {
  const [chosen, choose] = useState<number>()
  const tab = chosen ?? (tabs.find(({ type_id }) => type_id === int(type)) ?? tabs[0]).type_id
  // eslint-disable-next-line react-hooks/exhaustive-deps -- a screen always loads the same list
  const orders = usePagedList((page, limit) => load(tab, page, limit), [tab], { id: (row) => (row as { id: Id }).id })
  // eslint-disable-next-line react-hooks/exhaustive-deps -- the rule can't look into the condition
  const counts = useLoad(countsOf ? () => GoodsApi.getOrderNumInfo<Counts>({ type: countsOf }) : undefined, [countsOf])
  useEffect(() => void loadButtonTexts(), [])
  const withCounts = (loadOrders: () => void) => () => {
    loadOrders()
    counts.reload()
  }
  useOrderChanges(withCounts(orders.refresh))

  const Tabs = countsOf ? CountTabStrip : TopTabList
  return (
    <View style={styles.ground}>
      <Tabs
        // The whole answer's data, since counts by number may come as a list too.
        TopTabList={tabs.map((one) => ({ ...one, total_num: counts.beside.data?.[one.type_id]?.total_num }))}
        activeIndex={tab}
        handleClick={(type_id) => (type_id === tab ? orders.restart() : choose(type_id))}
      />
      <PagedList
        {...orders}
        _onRefresh={withCounts(orders.restart)}
        retry={withCounts(orders.retry)}
        skeleton={<OrderPlaceholder />}
        renderList={({ item }) => card(item)}
      />
    </View>
  )
}

let hasButtonTexts = false

/** Once in a run. Until they are here the buttons show their own. */
async function loadButtonTexts() {
  if (hasButtonTexts) return
  const answer = await answerOf(GoodsOrderApi.getButtonName<{ data: Record<string, string> }>())
  if (answer?.code !== 200) return
  hasButtonTexts = true
  ButtonTexts.setButtonTexts(answer.data?.data)
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: color.inputBackground },
})
