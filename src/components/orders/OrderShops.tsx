import { Fragment, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { CartType } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, listOf, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { Cut, Line } from '../cards/listing'
import { Icon } from '../media/Picture'
import { OrderGoodsRow, type OrderGoods } from './OrderGoodsRow'

/** Single goods, or a suit with its own. */
export interface OrderEntry extends OrderGoods {
  /** 0 where they weren't bought: then they have no page. */
  goods_id: Id
  activity_type?: Id
  cart_type?: Id
  suit_name?: string
  goods_list?: OrderEntry[]
}

export interface OrderShop {
  /** 0 where it has no page in the shops' line. */
  shop_id: Id
  shop_name?: string
  goods_list?: OrderEntry[]
}

interface Props<Shop extends OrderShop> {
  shops?: Shop[]
  /** Of the page, which the goods' page names as its source. Without it neither shops nor goods open. */
  title?: string
  /** Any keeps single goods from fading, as for an `OrderGoodsRow`. */
  type?: Id
  /** Below one of them. */
  below?(entry: NonNullable<Shop['goods_list']>[number]): ReactNode
}

/** An order's goods under their shops; both open. Its owner gives it the room at its sides. */
export function OrderShops<Shop extends OrderShop>({ shops, title, type, below }: Props<Shop>) {
  const openGoods = ({ goods_id, activity_type }: OrderEntry) =>
    NavigationService.navigate('localECommerceGoodDetail', { goods_id, activity_type, source_page_title: title })

  const isLink = ({ shop_id }: Shop) => !!title && int(shop_id) > 0

  return listOf(shops).map((shop, place) => (
    <View key={place} style={place > 0 && styles.later}>
      <Pressable
        role={isLink(shop) ? 'link' : undefined}
        disabled={!isLink(shop)}
        style={styles.shop}
        onPress={() => NavigationService.navigate('LocalECommerceUserShopDetail', { shop_id: shop.shop_id })}
      >
        <Icon picture="/LocalECommerce/user/myShop.png" width={34} />
        <Cut style={look.cardTitle}>{shop.shop_name}</Cut>
        {isLink(shop) && <Icon picture="/common/more.png" width={12} height={22} />}
      </Pressable>
      {listOf(shop.goods_list).map((entry, at) => (
        <Fragment key={at}>
          <OrderEntryRows entry={entry} type={type} open={title ? openGoods : undefined} />
          {below?.(entry)}
        </Fragment>
      ))}
    </View>
  ))
}

function OrderEntryRows({ entry, type, open }: { entry: OrderEntry; type?: Id; open?(goods: OrderEntry): void }) {
  if (int(entry.cart_type) !== CartType.suit)
    return <OrderGoodsRow goodInfo={entry} type={type} handleClick={int(entry.goods_id) ? open : undefined} />
  return (
    <>
      <Line style={styles.suit}>
        <Cut style={look.body}>{entry.suit_name}：</Cut>
        <Text style={[look.body, styles.price]}>¥{entry.goods_price}</Text>
        <Text style={[look.secondary, styles.count]}>(共{entry.goods_num}件)</Text>
      </Line>
      {listOf(entry.goods_list).map((goods, at) => (
        <OrderGoodsRow key={at} goodInfo={goods} handleClick={open} />
      ))}
    </>
  )
}

const styles = StyleSheet.create({
  later: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: color.borderBottomColor },
  shop: { flexDirection: 'row', alignItems: 'center', gap: SW(12), height: SH(84), marginBottom: -SW(14) },
  suit: { paddingTop: SW(20) },
  price: { flexShrink: 0, fontWeight: '700', color: look.price.color },
  count: { flexShrink: 0 },
})
