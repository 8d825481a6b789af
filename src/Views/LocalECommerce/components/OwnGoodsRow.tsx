import { StyleSheet, View } from 'react-native'
import { ImgContent, Paragraph } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { card, Cut, Gap } from '@/components/cards/listing'
import { Photo } from '@/components/media/Picture'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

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
      <View style={styles.figures}>
        <Figure label="库存:" value={goods.goods_stock} width={140} />
        <Figure label="已售:" value={goods.total_sales_num} width={140} />
      </View>
      <View style={styles.figures}>
        <Figure label="供货价:￥" value={goods.supply_price} width={PRICE} />
        <Figure label="售出价:￥" value={goods.goods_price} width={PRICE} />
      </View>
    </View>
  </View>
)

/** So wide that a list either has room for two side by side in all its rows, or in none. */
const PRICE = 200

const Figure = ({ label, value, width }: { label: string; value?: Id; width: number }) =>
  value !== undefined && (
    <Text style={[look.hint, { minWidth: SW(width) }]}>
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
  figures: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SW(12), rowGap: SW(6), marginTop: SW(6) },
  number: { color: color.textGrayColor },
})
