/*
 * Draws one need for the customer who posted it, from two requests: the order and the shops' bids
 * on it. `viewOf` turns the order's status and refund into a title, a way of showing the price and
 * the right to choose a shop, and `buttonsFor` reads the same view for the bar at the bottom. Both
 * requests start with the page, but the bids are drawn only while the status is `offered`.
 * Choosing a bid saves nothing here; it opens the confirmation page with the need and the shop.
 */
import { View } from 'react-native'
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { PageHeader } from '@/components/bars/PageHeader'
import { FailedView } from '@/components/basics/EmptyView'
import { ImageContentLeft } from '@/components/basics/Placeholders'
import { OrderAmountBlock } from '@/components/orders/OrderAmountBlock'
import { OrderActionBar } from '@/components/orders/OrderActionBar'
import { BlockRow, OrderBlock } from '@/components/orders/OrderBlock'
import { useOrderChanges } from '@/components/orders/orderChanges'
import { BlocksPage } from '@/components/orders/OrderPage'
import { useLoad, useRows } from '@/hooks/useLoad'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles } from '@/styles'
import { HomeOrderStatus } from '@/utils/numberings'
import { int, listOf, yuan, type Id } from '@/utils/values'
import { BidShopList } from './BidShopList'
import { buttonsFor } from './buttons'
import { NeedBlock } from './components/NeedBlock'
import type { NeedBid, NeedOrder } from './NeedOrder'
import { viewOf } from './states'

/** A need as its customer follows it, from the payment of the bounty over the shops' offers to the end. */
export default function ReachHomeNeedOrderDetail({ order_id }: { order_id: Id }) {
  // The bar at the bottom waits for the state `ready`, since only then is `data` treated as a
  // whole `NeedOrder`; everything above it has to cope with missing fields.
  const { data, ...order } = useLoad(() => FamilyClassifyApi.getOrderInfo<NeedOrder>({ order_id }), [order_id], {
    onReturn: true,
    showsRefusal: true,
  })
  const offers = useRows(() => FamilyOrderApi.diffList<NeedBid[]>({ order_id }), [order_id], { onReturn: true })
  // Order and bids are fetched again together, because a new status can open or close the list of
  // bids. `reload` is passed after the spread of `order`, so it replaces the one that would
  // refetch the order alone.
  function reload() {
    order.reload()
    offers.reload()
  }
  useOrderChanges(reload)
  // The server's status name is only the default: a title from `viewOf`, such as a refund's name,
  // wins over it. With `isOffer` the price is one row, the customer's own bid; otherwise it is the
  // order's amount and the voucher taken off.
  const { title = data.order_status_name, isOffer, canChoose } = viewOf(data)

  // Reaches the list only with `canChoose`, which needs the status `offered`, so the order has
  // been read before `need_id` is used.
  const choose = ({ shop_id }: NeedBid) =>
    NavigationService.navigate('ReachHomeConfirmNeedOrderDetail', { order_id, need_id: data.need_id!, shop_id })

  return (
    <View style={CommonStyles.container}>
      <PageHeader navTitle={title} type={2} showLeftBtn />
      <BlocksPage {...order} reload={reload}>
        <NeedBlock need={data} title={title} time={data.service_date}>
          <OrderAmountBlock
            called="共计"
            total={data.order_amount}
            rows={
              isOffer
                ? [['用户出价', yuan(data.goods_money)]]
                : [
                    ['订单金额', yuan(data.goods_money)],
                    ['代金券', yuan(data.cash_coupon_money, '-¥')],
                  ]
            }
          />
        </NeedBlock>
        {int(data.order_status) === HomeOrderStatus.offered && (
          <OrderBlock title="抢单商家">
            {offers.state === 'loading' && <ImageContentLeft />}
            {offers.state === 'failed' && <FailedView isSmall retry={offers.reload} refusal={offers.refusal} />}
            <BidShopList list={offers.data} onChoose={canChoose ? choose : undefined} />
          </OrderBlock>
        )}
        <OrderBlock title="订单信息">
          {listOf(data.time_list).map((event, place) => (
            <BlockRow key={place} label={event.title ?? ''} value={event.time} />
          ))}
        </OrderBlock>
      </BlocksPage>
      {order.state === 'ready' && <OrderActionBar {...buttonsFor(data as NeedOrder)} />}
    </View>
  )
}
