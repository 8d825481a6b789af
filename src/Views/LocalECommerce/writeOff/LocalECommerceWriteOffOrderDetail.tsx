/*
 * Shows an order on its way to being written off: the goods of each shop with a code below one
 * line, then stores, amounts, notes and action buttons. Three loads feed it: the order, its
 * stores, and the code of the first line when that line is used at the store. shownCode then
 * chooses between the order's own code and the line's. Once the order is done, the page gives way
 * to the detail page for finished orders.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { GoodsApi } from '@/api/GoodsApi'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { PageHeader } from '@/components/bars/PageHeader'
import { Text } from '@/components/basics/Text'
import { CodeBlock } from '@/components/orders/CodeBlock'
import { OrderActionBar } from '@/components/orders/OrderActionBar'
import { OrderAmountBlock } from '@/components/orders/OrderAmountBlock'
import { OrderBlock } from '@/components/orders/OrderBlock'
import { useOrderChanges } from '@/components/orders/orderChanges'
import { OrderInfoBlock } from '@/components/orders/OrderInfoBlock'
import { BlocksPage } from '@/components/orders/OrderPage'
import { OrderShops } from '@/components/orders/OrderShops'
import { ReceiverCard } from '@/components/orders/ReceiverCard'
import { useWriteOffSocket } from '@/components/orders/WriteOffSocket'
import { useLoad, useRows } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { t } from '@/i18n'
import { CommonStyles, look } from '@/styles'
import { Distribution, GoodsOrderStatus, Way } from '@/utils/numberings'
import { OrderStatusTexts } from '@/utils/OrderStatusTexts'
import { SW } from '@/utils/ScreenUtils'
import { int, listOf, type Id } from '@/utils/values'
import type { ApplicableStore } from '../components/ApplicableStoresModal'
import { amountRowsWithWay } from '../orders/blocks/amounts'
import { DeliveryPersonBlock, OrderTracking } from '../orders/blocks/delivery'
import { Validity } from '../orders/blocks/Validity'
import { buttonsFor } from '../orders/buttons'
import { isExchange, linesOf, type GoodsOrderRecord } from '../orders/GoodsOrderRecord'
import { SnapshotOf } from '../snapshots/SnapshotOf'
import { LotteryHint } from './components/LotteryHint'
import { StoresBlock } from './components/StoresBlock'
import { firstShopsLines, shownCode, showsStores } from './shown'
import type { WriteOffCodeInfo } from './WriteOffCodeInfo'

export default function LocalECommerceWriteOffOrderDetail({ order_id }: { order_id: Id }) {
  const loaded = useLoad(() => GoodsOrderApi.getOrderInfo<GoodsOrderRecord>({ order_id }), [order_id], {
    onReturn: true,
  })
  const stores = useRows(
    () => GoodsApi.getWriteOffGoodsShopList<ApplicableStore[]>({ goods_id: '', order_id }),
    [order_id],
    { onReturn: true },
  )
  const order = OrderStatusTexts.oStatus(loaded.data)
  const status = int(order.order_status)
  // Undefined as long as the order has no shop or no goods, so whatever is read from it must bear
  // that.
  const first = firstShopsLines(order).at(0)
  const isAtStore = int(first?.goods_type) === Way.atStore
  const order_goods_id = first?.order_goods_id
  // Hangs on the order load: order_goods_id is known only from there, and the condition holds only
  // for a first line that is used at the store. As order_goods_id is a dependency, a different
  // first line asks for its own code.
  const lineCode = useLoad(
    () => GoodsOrderApi.getWriteOffGoodsInfo<WriteOffCodeInfo>({ order_goods_id }),
    [order_goods_id],
    { when: isAtStore, onReturn: true },
  )
  // Either the order's code below a delivered line, or lineCode below the first line of the first
  // shop, or undefined. The goods blocks find the line by comparing objects with ===, so shownCode
  // and the shop list must be fed from the same order object; a copied line would never match and
  // the code would not appear.
  const shown = shownCode(order, lineCode.data)
  // Lines without the code show their validity instead, but only when the order has more than one
  // line. A single line without a code gets nothing below it.
  const hasSeveral = linesOf(order).length > 1

  // The three parts are reloaded together. The stores carry numbers that run out and the line code
  // has a state of its own, so renewing the order alone could leave them out of step with it.
  const reload = () => [loaded, stores, lineCode].forEach((part) => part.reload())
  useOrderChanges(reload)
  // Takes no handler here, unlike on the certificate page: this page renews itself through the
  // order changes above.
  useWriteOffSocket()

  const { replace } = useScreen()
  const isDone = status === GoodsOrderStatus.done
  const isExchanged = isExchange(order)
  // Navigation is a side effect, so it waits until after rendering. Until the other page is there,
  // the state below is forced to 'loading' and the action bar is left out, so a finished order
  // doesn't flash up here. Replacing rather than pushing keeps this page out of the way back,
  // where it would only redirect again.
  useEffect(() => {
    if (isDone) replace(isExchanged ? 'ExchangeOrderInfo' : 'LocalECommerceOrderDetail', { order_id })
  }, [isDone, isExchanged, order_id, replace])

  // Stores need both a status that allows them and a list that isn't empty. Their uses are counted
  // only when the first line is used at the store, the same condition that loads the line's code.
  return (
    <View style={CommonStyles.container}>
      <PageHeader type={2} navTitle={order.userTip ?? t('detailToBePaid')} showLeftBtn />
      <BlocksPage {...loaded} state={isDone ? 'loading' : loaded.state} reload={reload}>
        {linesOf(order).some((line) => int(line.goods_type) === Way.delivered) && <ReceiverCard shopInfo={order} />}
        {status === GoodsOrderStatus.toReceive && int(order.distribution_type) === Distribution.byShop && (
          <DeliveryPersonBlock content={order} />
        )}
        {listOf(order.shop_list).map((shop, place) => (
          <OrderBlock key={place}>
            <View style={styles.goods}>
              <OrderShops
                shops={[shop]}
                title="订单详情"
                type={1}
                below={(line) =>
                  line === shown?.line ? (
                    <CodeBlock code={shown.code} />
                  ) : (
                    hasSeveral && <Validity line={line} order_id={order_id} />
                  )
                }
              />
            </View>
          </OrderBlock>
        ))}
        {showsStores(order) && stores.data.length > 0 && <StoresBlock stores={stores.data} isCounted={isAtStore} />}
        <OrderBlock title="订单金额">
          <OrderAmountBlock rows={amountRowsWithWay(order)} total={order.pay_order_money} count={order.total_num} />
        </OrderBlock>
        {!!order.user_note && (
          <OrderBlock title="留言">
            <Text style={look.body}>{order.user_note}</Text>
          </OrderBlock>
        )}
        <OrderInfoBlock content={order} snapshots={isExchanged ? undefined : { order_id, type: SnapshotOf.goods }} />
        <OrderTracking content={order} />
        <LotteryHint activity_id={order.activity_id} />
      </BlocksPage>
      {!isDone && <OrderActionBar {...buttonsFor('detail', order)} />}
    </View>
  )
}

// The goods bring their own room.
const styles = StyleSheet.create({ goods: { marginVertical: -SW(20) } })
