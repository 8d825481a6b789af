import { StyleSheet, View } from 'react-native'
import { OutlineActionButton } from '../../../../components/buttons/OutlineActionButton'
import { Pressable } from '../../../../platform/Pressable'
import { NavigationService } from '../../../../router/NavigationService'
import { int, type Id } from '../../../../utils/values'
import { GoodsShape, Side } from '../../orders/GoodsOrderRecord'
import { OrderButtons } from '../../orders/OrderButtons'
import { OrderCard, OrderTotal } from '../../orders/OrderCard'
import { OrderGoodsSummary, OrderPictures } from '../../orders/OrderGoodsSummary'
import type { AfterSaleOrder } from '../AfterSaleOrder'

export function RefundOrderCard({ sale, userStatus }: { sale: AfterSaleOrder; userStatus: Id }) {
  const open = () => NavigationService.navigate('LocalECommerceSaleOrderDetail', { order_id: sale.id, userStatus })
  return (
    <OrderCard order={sale}>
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
        <OrderButtons place="afterSale" order={sale} />
      )}
    </OrderCard>
  )
}

const styles = StyleSheet.create({ right: { alignItems: 'flex-end' } })
