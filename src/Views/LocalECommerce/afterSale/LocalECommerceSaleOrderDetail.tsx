/*
 * Shows one after-sale application: its status, goods, grounds, buyer and order details, with an
 * action bar below. A single load feeds all the blocks, and `goodsOf` decides which goods rows
 * appear. The side given by `userStatus` affects only the choice of buttons.
 */
import { StyleSheet, View } from 'react-native'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { Text } from '@/components/basics/Text'
import { Cut, Line } from '@/components/cards/listing'
import { Icon, Photo } from '@/components/media/Picture'
import { showPictures } from '@/components/media/showPictures'
import { OrderActionBar } from '@/components/orders/OrderActionBar'
import { OrderBlock } from '@/components/orders/OrderBlock'
import { useOrderChanges } from '@/components/orders/orderChanges'
import { OrderGoodsRow } from '@/components/orders/OrderGoodsRow'
import { OrderInfoBlock } from '@/components/orders/OrderInfoBlock'
import { BlocksPage } from '@/components/orders/OrderPage'
import { BuyerBlock } from '@/components/orders/PersonBlock'
import { useLoad } from '@/hooks/useLoad'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { Distribution } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, listOf, type Id } from '@/utils/values'
import { OrderTracking } from '../orders/blocks/delivery'
import { buttonsFor } from '../orders/buttons'
import { Side } from '../orders/GoodsOrderRecord'
import { SnapshotOf } from '../snapshots/SnapshotOf'
import { goodsOf, type AfterSaleOrder } from './AfterSaleOrder'
import { RefundStatusHeader } from './components/RefundStatusHeader'

interface Props {
  /** The application's id, not its order's. */
  order_id: Id
  /** A `Side`. */
  userStatus?: Id
}

/**
 * `order_id` is renamed to `id` at once, because it names the application. The order's own id is
 * `sale.order_id`, which comes with the answer and goes to the snapshots.
 */
export default function LocalECommerceSaleOrderDetail({ order_id: id, userStatus = Side.buyer }: Props) {
  const loaded = useLoad(() => GoodsOrderApi.getRefundOrderInfo<AfterSaleOrder>({ id }), [id], { onReturn: true })
  // Hands `reload` to the order changes hook, next to the `onReturn` option of the load itself.
  useOrderChanges(loaded.reload)
  const sale = loaded.data

  // The action bar stands outside `BlocksPage`, so it is rendered in every load state and
  // `buttonsFor` must cope with a `sale` that has no fields yet. Tracking is left out for errand
  // deliveries.
  return (
    <>
      <BlocksPage {...loaded}>
        <RefundStatusHeader content={sale} />
        <Goods sale={sale} />
        <Grounds sale={sale} />
        <BuyerBlock content={sale} />
        <OrderInfoBlock content={sale} snapshots={{ order_id: sale.order_id!, type: SnapshotOf.goods }} />
        {int(sale.distribution_type) !== Distribution.errand && <OrderTracking content={sale} />}
      </BlocksPage>
      <OrderActionBar {...buttonsFor(int(userStatus) === Side.seller ? 'shopAfterSale' : 'afterSale', sale)} />
    </>
  )
}

/**
 * Partial, so a block has to allow for any field being undefined.
 */
type Part = { sale: Partial<AfterSaleOrder> }

/**
 * `goodsOf` may give the application itself as the only row, since it also carries the fields of a
 * line. If `is_show_goods_list` is neither 1 nor 2 there are no rows, and only the shop and the
 * amount remain.
 */
const Goods = ({ sale }: Part) => (
  <OrderBlock>
    <Line>
      <Icon picture="/LocalECommerce/user/myShop.png" width={34} />
      <Cut style={look.cardTitle}>{sale.shop_name}</Cut>
      <Icon picture="/LocalECommerce/order/more.png" width={12} height={22} />
    </Line>
    {goodsOf(sale).map((goods, at) => (
      <OrderGoodsRow key={at} goodInfo={goods} type={1} />
    ))}
    <Text style={[look.secondary, styles.amount]}>
      退款金额：<Text style={look.price}>¥{sale.refund_money}</Text>
    </Text>
  </OrderBlock>
)

/**
 * The first two grounds keep their labels even without a value; the refusal appears only once
 * there is one.
 */
function Grounds({ sale }: Part) {
  // Thumbnails and viewer share this filtered list, so the index of a tap fits both. From ['a',
  // '', 'c'] it keeps ['a', 'c'], and a tap on c opens index 1.
  const pictures = listOf(sale.pic).filter(Boolean)
  return (
    <OrderBlock>
      <Ground label="申请原因：" value={sale.refund_reason} />
      <Ground label="申请理由：" value={sale.user_refund_reason} />
      {!!sale.shop_deny_reason && <Ground label="拒绝理由：" value={sale.shop_deny_reason} />}
      <View style={styles.pictures}>
        {pictures.map((uri, at) => (
          <Pressable key={at} role="button" aria-label="查看图片" onPress={() => showPictures(pictures, at)}>
            <Photo uri={uri} style={styles.picture} />
          </Pressable>
        ))}
      </View>
    </OrderBlock>
  )
}

/** Somebody's own words, which may take several lines. */
const Ground = ({ label, value }: { label: string; value?: string }) => (
  <View style={styles.ground}>
    <Text style={look.secondary}>{label}</Text>
    <Text selectable style={[look.body, styles.words]}>
      {value}
    </Text>
  </View>
)

/**
 * The space above the pictures belongs to each picture, not to their row, so an application
 * without pictures shows no gap. `words` takes the width that the label leaves, which lets long
 * text wrap beside it.
 */
const styles = StyleSheet.create({
  amount: {
    paddingTop: SW(20),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
    textAlign: 'right',
  },
  ground: { flexDirection: 'row', alignItems: 'baseline', paddingVertical: SW(10) },
  words: { flex: 1 },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SW(20) },
  picture: { width: SW(188), height: SW(188), marginTop: SW(20), borderRadius: SW(12) },
})
