import { useState, type ReactElement } from 'react'
import { View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import type { ListAnswer, RowOf } from '@/hooks/rows'
import { useLoad } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { CommonStyles } from '@/styles'
import { int, type Id } from '@/utils/values'
import { TopTabList } from '../bars/tabs'
import { OrderPlaceholder } from '../basics/Placeholders'
import { PagedList } from '../lists/PagedList'
import { useOrderChanges } from './orderChanges'

/** By the tabs' `type_id`. */
type Counts = Record<number, { total_num?: Id } | undefined>

interface Props<Whole extends ListAnswer> {
  tabs: { type_id: number; type_name: string }[]
  /** The tab that opens. */
  type?: Id
  /** Where one screen has several kinds of orders: `load` gets it, and another kind keeps the tab if it has that. */
  kind?: Id
  /** Asks what waits behind each tab. */
  count?(): Promise<Answer<Counts>>
  load(tab: number, page: number, limit: number, kind?: Id): Promise<Whole>
  card(row: RowOf<Whole>): ReactElement
}

/** Orders or applications under their tabs. It keeps up with whatever changes an order. */
export function OrderList<Whole extends ListAnswer>({ tabs, type, kind, count, load, card }: Props<Whole>) {
  const [chosen, choose] = useState(int(type))
  const tab = (tabs.find(({ type_id }) => type_id === chosen) ?? tabs[0]).type_id
  const orders = usePagedList((page, limit) => load(tab, page, limit, kind), [load, tab, kind], { id: idOf })
  const counts = useLoad(async () => count!(), [count], { when: !!count, onReturn: true })
  const withCounts = (loadOrders: () => void) => () => {
    loadOrders()
    counts.reload()
  }
  useOrderChanges(withCounts(orders.refresh))

  return (
    <View style={CommonStyles.greyContainer}>
      <TopTabList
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

/** An application has an id of its own beside its order's. */
const idOf = (row: unknown) => {
  const { id, order_id } = row as { id?: Id; order_id?: Id }
  return id ?? order_id
}
