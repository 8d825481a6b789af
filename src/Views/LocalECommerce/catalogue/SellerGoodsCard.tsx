import { StyleSheet, View } from 'react-native'
import { ImgContent, Paragraph } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { card, Cut, Gap, Line } from '@/components/cards/listing'
import { Photo } from '@/components/media/Picture'
import { color, look } from '@/styles'
import { Review } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import type { ShopKind } from '../components/shopKinds'

/** Goods or a home service, as their own shop gets them. Name, id and figures stand in the fields of the `ShopKind`. */
export interface SellerGoods {
  [field: string]: Id | undefined
  /** A `Review`. */
  examine_status: Id
  /** 1: on the shelf. */
  status: Id
  cover_pic: string
  goods_price: Id
  /** A `SellerWaresType`. */
  wares_type?: Id
}

export const isApproved = ({ examine_status }: SellerGoods) => int(examine_status) === Review.approved

function stateOf({ card: { states } }: ShopKind, goods: SellerGoods) {
  if (isApproved(goods)) return isOne(goods.status) ? states.on : states.off
  return int(goods.examine_status) === Review.waiting ? states.waiting : states.refused
}

interface Props {
  kind: ShopKind
  goods: SellerGoods
}

/** What a shop sells, with its figures. */
export function SellerGoodsCard({ kind, goods }: Props) {
  const state = stateOf(kind, goods)
  return (
    <>
      <Line>
        <Cut style={look.cardTitle}>{goods[kind.fields.name]}</Cut>
        <Gap />
        <Text style={[look.secondary, state === kind.card.states.refused && styles.refused]}>{state}</Text>
      </Line>
      <View style={styles.body}>
        <Photo uri={goods.cover_pic} style={styles.cover} />
        <View style={card.beside}>
          <View style={styles.figures}>
            {Object.entries(kind.card.figures).map(([label, field]) => (
              <Text key={field} numberOfLines={1} style={[look.hint, styles.figure]}>
                {label.replaceAll(' ', NO_BREAK)}
                <Text style={styles.number}>{goods[field]}</Text>
              </Text>
            ))}
          </View>
        </View>
      </View>
    </>
  )
}

export const SellerGoodsSkeleton = () => (
  <>
    <Paragraph widths={[40]} />
    <View style={styles.body}>
      <ImgContent width={COVER} height={COVER} radius={12} />
      <View style={card.beside}>
        <Paragraph widths={[90, 90, 90, 90, 90, 60]} />
      </View>
    </View>
  </>
)

export const SellerPrice = ({ kind, goods }: Props) => {
  const [before, after] = kind.card.price
  return (
    <Line style={styles.price}>
      {!!before && <Text style={look.hint}>{before}</Text>}
      <Text style={card.price}>
        <Text style={card.yuan}>￥</Text>
        {goods.goods_price}
        {!!after && <Text style={[look.hint, styles.after]}>{after}</Text>}
      </Text>
    </Line>
  )
}

const COVER = 228

/** A browser would join other spaces, which keep the labels equally wide. */
const NO_BREAK = '\u00a0'

const styles = StyleSheet.create({
  refused: { color: color.orange },
  body: { flexDirection: 'row', gap: SW(20) },
  cover: { width: SW(COVER), height: SW(COVER), borderRadius: SW(12) },
  figures: { flexGrow: 1, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'space-between' },
  // Two to a line, but a long one has its own: a figure that is cut reads as another. Phones take this percentage of the
  // view around `figures`, which is as wide for that.
  figure: { flexGrow: 1, minWidth: '50%', maxWidth: '100%' },
  number: { color: color.textGrayColor },
  price: { flexShrink: 1 },
  after: { fontWeight: '400' },
})
