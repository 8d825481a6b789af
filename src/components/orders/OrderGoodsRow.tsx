import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { OrderStatusTexts } from '@/utils/OrderStatusTexts'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { card, Cut, Gap, Line } from '../cards/listing'
import { Price } from '../cards/Price'
import { Photo } from '../media/Picture'

/** One line of an order. */
export interface OrderGoods {
  cover_pic?: string
  goods_name?: string
  goods_spec_name?: string
  goods_price?: Id
  goods_num?: Id
  /** 0 or absent: no after-sale. */
  refund_status?: Id
  refund_type?: Id
  success_write_off_num?: Id
  /** Absent where nothing is written off. */
  write_off_surplus_num?: Id
}

/** Of several uses one may be spent and another not. */
export function isUsedUp({ write_off_surplus_num, success_write_off_num }: OrderGoods) {
  const left = int(write_off_surplus_num)
  return Number.isNaN(left) ? int(success_write_off_num) > 0 : left === 0
}

/** A `refund_status`: asked for or done. After any other end the goods are still the buyer's. */
const GIVEN_BACK = [1, 2]

interface Props<Goods> {
  goodInfo: Goods
  /** In place of its price in yuan. */
  amount?: ReactNode
  /** Not for a closed line. */
  handleClick?(goodInfo: Goods): void
  /** Any keeps a closed line, or one that is given back, from fading. */
  type?: Id
  /** By default that of which no use is left. */
  isClosed?: boolean
}

/** Its owner gives it the room at its sides. */
export function OrderGoodsRow<Goods extends OrderGoods>(props: Props<Goods>) {
  const { goodInfo, amount = <Price amount={goodInfo.goods_price} />, handleClick, type } = props
  const { isClosed = isUsedUp(goodInfo) } = props
  const isFaded = type === undefined && (isClosed || GIVEN_BACK.includes(int(goodInfo.refund_status)))
  const row = (
    <View style={[styles.row, isFaded && styles.faded]}>
      <Photo uri={goodInfo.cover_pic} style={styles.photo} />
      <View style={card.beside}>
        <Cut lines={2} style={look.cardTitle}>
          {goodInfo.goods_name}
        </Cut>
        <Cut style={look.hint}>{goodInfo.goods_spec_name}</Cut>
        <Gap />
        <Line>
          {amount}
          <Gap />
          <Text style={look.secondary}>
            {OrderStatusTexts.afterSaleStatus(goodInfo.refund_status, goodInfo.refund_type)}
            {'  '}x{goodInfo.goods_num}
          </Text>
        </Line>
      </View>
    </View>
  )
  return handleClick && !isClosed ? (
    <Pressable role="link" onPress={() => handleClick(goodInfo)}>
      {row}
    </Pressable>
  ) : (
    row
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SW(20), paddingVertical: SW(20) },
  faded: { opacity: 0.2 },
  photo: { width: SW(180), height: SW(180), borderRadius: SW(12) },
})
