/*
 * Shows what an order consisted of, line by line, below a notice about how snapshots serve in
 * disputes. The `type` of the route decides which API is asked, and its numeric form later travels
 * on with the press. Each loaded entry is drawn either as a single goods row or, for a suit, as a
 * titled group of rows. A press hands the entry to `open`, which builds the parameters of the
 * snapshot's own page from that entry.
 */
import { StyleSheet, View } from 'react-native'
import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { Page } from '@/components/basics/Page'
import { OrderPlaceholder } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { card } from '@/components/cards/listing'
import { OrderGoodsRow, type OrderGoods } from '@/components/orders/OrderGoodsRow'
import { useRows } from '@/hooks/useLoad'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { CartType } from '@/utils/numberings'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, listOf, type Id } from '@/utils/values'
import { SnapshotOf } from './SnapshotOf'

interface Entry extends OrderGoods {
  order_id: Id
  goods_id: Id
  goods_spec_id?: Id
  /** In a service order: the snapshot's own. */
  id: Id
  service_id: Id
  cart_type?: Id
  suit_name?: string
  suit_goods_num?: Id
  goods_list?: OrderGoods[]
}

/** The lines of an order, each leading to what was on offer when it was ordered. */
export default function SnapshotList({ order_id, type }: { order_id: Id; type: Id }) {
  // An `Id` can be a string or a number, so `type` goes through `int` before the strict
  // comparison. A type that is neither 9 nor 7 makes both flags false, and `when` is then false
  // too.
  const isGoods = int(type) === SnapshotOf.goods
  const isService = int(type) === SnapshotOf.service
  const { data, page } = useRows(
    () =>
      isService
        ? FamilyOrderApi.getOrderSnapshotList<Entry[]>({ order_id })
        : GoodsOrderApi.getSnapshotList<Entry[]>({ order_id }),
    [isService, order_id],
    { when: isGoods || isService },
  )
  return (
    <Page {...page} skeleton={<OrderPlaceholder />} style={styles.page}>
      <Text style={[look.secondary, styles.box, styles.note]}>
        交易快照包含订单创建时的服务描述和下单信息，买卖双方和平台在发生交易争议时，该页面作为判定依据。
      </Text>
      {data.map((entry, place) => (
        // The box takes the press, as a row would refuse it once it is written off.
        <Pressable key={place} role="link" style={styles.box} onPress={() => open(entry, int(type))}>
          {int(entry.cart_type) === CartType.suit ? <Suit suit={entry} /> : <OrderGoodsRow goodInfo={entry} />}
        </Pressable>
      ))}
    </Page>
  )
}

/**
 * The target page takes the same parameter names for both kinds, so a service entry is mapped onto
 * them: with type 7, `{ id: 31, service_id: 8 }` becomes `order_id: 31, goods_id: 8`. With type 9
 * the entry's own `order_id` and `goods_id` go along as they are. A missing specification is sent
 * as an empty string.
 */
const open = ({ order_id, goods_id, goods_spec_id, id, service_id }: Entry, type: number) =>
  NavigationService.navigate('LocalECommerceQuickTipsForTrading', {
    ...(type === SnapshotOf.service ? { order_id: id, goods_id: service_id } : { order_id, goods_id }),
    goods_spec_id: goods_spec_id ?? '',
    type,
  })

/**
 * The count in the title is the server's `suit_goods_num`, not the length of `goods_list`. The
 * hairline goes below each goods row except the last: of three, places 0 and 1 get it.
 */
const Suit = ({ suit }: { suit: Entry }) => (
  <>
    <Text style={[look.cardTitle, styles.suit]}>
      套装名称：{suit.suit_name}(共{suit.suit_goods_num}件)
    </Text>
    {listOf(suit.goods_list).map((goods, place, { length }) => (
      <View key={place} style={place < length - 1 && card.hairline}>
        <OrderGoodsRow goodInfo={goods} />
      </View>
    ))}
  </>
)

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: SW(20), padding: SW(30), backgroundColor: color.inputBackground },
  box: { paddingHorizontal: SW(20), borderRadius: SW(16), overflow: 'hidden', backgroundColor: color.white },
  note: { paddingVertical: SW(20), lineHeight: ST(38) },
  suit: { paddingTop: SW(24) },
})
