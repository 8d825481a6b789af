import { StyleSheet, View } from 'react-native'
import { ImgContent, Paragraph } from '../../../components/basics/Placeholders'
import { Text } from '../../../components/basics/Text'
import { card, Cut, Gap, Line } from '../../../components/cards/listing'
import { Photo } from '../../../components/media/Picture'
import { color, look } from '../../../styles'
import { SW } from '../../../utils/ScreenUtils'
import type { Id } from '../../../utils/values'

export interface OwnGoods {
  cover_pic?: string
  goods_name: string
  goods_stock?: Id
  supply_price?: Id
  total_sales_num?: Id
  goods_price?: Id
}

/** A shop's own goods, with what its seller wants to know of them. What isn't told, as prices to others, is left out. */
export const OwnGoodsRow = ({ goods }: { goods: OwnGoods }) => (
  <View style={styles.row}>
    <Photo uri={goods.cover_pic} style={styles.cover} />
    <View style={card.beside}>
      <Cut lines={2} style={look.cardTitle}>
        {goods.goods_name}
      </Cut>
      <Gap />
      <Line style={styles.figures}>
        <Figure label="库存:" value={goods.goods_stock} isFirst />
        <Figure label="供货价:￥" value={goods.supply_price} />
      </Line>
      <Line style={styles.figures}>
        <Figure label="已售:" value={goods.total_sales_num} isFirst />
        <Figure label="售出价:￥" value={goods.goods_price} />
      </Line>
    </View>
  </View>
)

/** A long one goes on below: cut, it would read as another. */
const Figure = ({ label, value, isFirst }: { label: string; value?: Id; isFirst?: boolean }) =>
  value !== undefined && (
    <Text style={[look.hint, isFirst ? styles.first : styles.second]}>
      {label}
      <Text style={styles.number}>{value}</Text>
    </Text>
  )

export const OwnGoodsSkeleton = () => (
  <View style={[styles.row, styles.skeleton]}>
    <ImgContent width={COVER} height={COVER} radius={12} />
    <View style={card.beside}>
      <Paragraph widths={[90, 70, 80]} />
    </View>
  </View>
)

const COVER = 200

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', gap: SW(16), paddingVertical: SW(16) },
  skeleton: { paddingHorizontal: SW(20) },
  cover: { width: SW(COVER), height: SW(COVER), borderRadius: SW(12) },
  figures: { flexWrap: 'wrap' },
  first: { minWidth: '42%' },
  second: { flexShrink: 1 },
  number: { color: color.textGrayColor },
})
