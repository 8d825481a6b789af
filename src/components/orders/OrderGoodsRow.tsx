import { StyleSheet, View } from 'react-native'
import { Pressable } from '../../platform/Pressable'
import { look } from '../../styles'
import { OrderStatusTexts } from '../../utils/OrderStatusTexts'
import { SW } from '../../utils/ScreenUtils'
import { int, type Id } from '../../utils/values'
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
  success_write_off_num?: Id
  /** Absent where nothing is written off. */
  write_off_surplus_num?: Id
}

interface Props<Goods> {
  goodInfo: Goods
  /** Not for a line that has been written off. */
  handleClick?(goodInfo: Goods): void
  /** Any keeps a refunded or written-off line from fading. */
  type?: Id
}

/** Its owner gives it the room at its sides. */
export function OrderGoodsRow<Goods extends OrderGoods>({ goodInfo, handleClick, type }: Props<Goods>) {
  const isWrittenOff = int(goodInfo.success_write_off_num) > 0 || int(goodInfo.write_off_surplus_num) === 0
  const isFaded = type === undefined && (isWrittenOff || !!int(goodInfo.refund_status))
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
          <Price amount={goodInfo.goods_price} />
          <Gap />
          <Text style={look.secondary}>
            {OrderStatusTexts.afterSaleStatus(goodInfo.refund_status)}
            {'  '}x{goodInfo.goods_num}
          </Text>
        </Line>
      </View>
    </View>
  )
  return handleClick && !isWrittenOff ? (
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
