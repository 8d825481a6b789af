/*
 * Draws one after-sale application as a card in a list, for the buyer or for the shop.
 * `is_show_pic` decides between a row of pictures and a summary of the goods, and `userStatus`
 * decides the foot: the seller gets a single button to the details, anyone else the buttons that
 * `buttonsFor` picks for the application.
 */
import { StyleSheet, View } from 'react-native'
import { OutlineActionButton } from '@/components/buttons/OutlineActionButton'
import { OrderButtons } from '@/components/orders/OrderButtons'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { int, type Id } from '@/utils/values'
import { buttonsFor } from '../../orders/buttons'
import { GoodsOrderCard, OrderTotal } from '../../orders/GoodsOrderCard'
import { GoodsShape, Side } from '../../orders/GoodsOrderRecord'
import { OrderGoodsSummary, OrderPictures } from '../../orders/OrderGoodsSummary'
import type { AfterSaleOrder } from '../AfterSaleOrder'

export function RefundOrderCard({ sale, userStatus }: { sale: AfterSaleOrder; userStatus: Id }) {
  // Goods, total and the seller's button share this one way in. The detail screen gets the
  // application's own `id` under the name `order_id`, and `userStatus` so that it knows the side
  // too.
  const open = () => NavigationService.navigate('LocalECommerceSaleOrderDetail', { order_id: sale.id, userStatus })
  return (
    <GoodsOrderCard order={sale}>
      {int(sale.is_show_pic) === GoodsShape.pictures ? (
        <OrderPictures
          pictures={sale.pic_list}
          amount={sale.goods_order_amount}
          count={sale.goods_total_num}
          onPress={open}
        />
      ) : (
        <Pressable role="link" onPress={open}>
          <OrderGoodsSummary goodInfo={{ ...sale, goods_num: sale.goods_total_num }} />
        </Pressable>
      )}
      <OrderTotal amount={sale.refund_money} onPress={open} />
      {int(userStatus) === Side.seller ? (
        <View style={styles.right}>
          <OutlineActionButton title="查看详情" handleClick={open} />
        </View>
      ) : (
        <OrderButtons {...buttonsFor('afterSale', sale)} />
      )}
    </GoodsOrderCard>
  )
}

const styles = StyleSheet.create({ right: { alignItems: 'flex-end' } })
