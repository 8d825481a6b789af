import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { OrderAmountBlock } from '@/components/orders/OrderAmountBlock'
import { BlockRow, OrderBlock } from '@/components/orders/OrderBlock'
import { OrderShops } from '@/components/orders/OrderShops'
import { SW } from '@/utils/ScreenUtils'
import { listOf, yuan } from '@/utils/values'
import type { GoodsOrderLine, GoodsOrderRecord, OrderShopEntry } from '../GoodsOrderRecord'
import { amountRows } from './amounts'

interface Props {
  content: Partial<GoodsOrderRecord>
  /** The buyer's message in a shop's block. */
  noteOf(shop: OrderShopEntry): string | undefined
  /** For the shop itself, which needs no way to its own pages. */
  withoutLinks?: boolean
  below?(line: GoodsOrderLine): ReactNode
}

/** A block for each shop with its goods. The amounts close the only shop's block, or follow those of several. */
export function OrderGoodsBlocks({ content, noteOf, withoutLinks, below }: Props) {
  const shops = listOf(content.shop_list)
  const amounts = (
    <OrderAmountBlock rows={amountRows(content)} total={content.pay_order_money} count={content.total_num} />
  )
  return (
    <>
      {shops.map((shop, place) => (
        <OrderBlock key={place}>
          <View style={styles.goods}>
            <OrderShops shops={[shop]} title={withoutLinks ? undefined : '订单详情'} below={below} />
          </View>
          {shops.length === 1 ? amounts : <ShopAmounts shop={shop} />}
          <BlockRow label="留言：" value={noteOf(shop)} />
        </OrderBlock>
      ))}
      {shops.length > 1 && <OrderBlock>{amounts}</OrderBlock>}
    </>
  )
}

const ShopAmounts = ({ shop }: { shop: OrderShopEntry }) => (
  <>
    <BlockRow label={Number(shop.freight_fee) ? '运费' : '配送方式'} value={yuan(shop.freight_fee)} />
    <BlockRow label="店铺优惠" value={yuan(shop.activity_coupon_money, '-¥')} />
  </>
)

// The shop's line brings its own room.
const styles = StyleSheet.create({ goods: { marginTop: -SW(20) } })
