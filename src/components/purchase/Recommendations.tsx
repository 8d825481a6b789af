/*
 * Lays recommended offers out as a titled section of wrapping cards, ended by a button for the
 * next page or by a closing line of text. The section keeps no state: its owner supplies the cards
 * as children, decides through `dataFlag` which ending shows, and loads more in `retry`. The card
 * likewise gets its texts and its press handler from outside, so neither part fetches or navigates
 * by itself.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { Section, SectionButton } from '../basics/Section'
import { Text } from '../basics/Text'
import { HALF_WIDTH } from '../cards/goods/parts'
import { card, Cut, Gap, Line } from '../cards/listing'
import { Photo } from '../media/Picture'

interface Props {
  /** The cards. */
  children: ReactNode
  /**
   * True keeps the button that calls `retry`; false puts the closing line in its place, after
   * which nothing here can ask for another page.
   */
  dataFlag: boolean
  /** Asks for the next page, also after it has failed. */
  retry(): void
}

/** What else is on offer, in two columns at the end of a detail. */
export const Recommendations = ({ children, dataFlag, retry }: Props) => (
  <Section title="精选推荐">
    <View style={styles.grid}>{children}</View>
    {dataFlag ? (
      <SectionButton title="查看更多" onPress={retry} />
    ) : (
      <Text style={[look.hint, styles.end]}>我是有底线的</Text>
    )}
  </Section>
)

interface OfferProps {
  /** As goods and home services name them alike. */
  offer: { cover_pic?: string; goods_label?: string; goods_price?: Id; market_price?: Id }
  name?: string
  sold?: Id
  onPress(): void
}

/**
 * A market price that is missing, zero or no number is left out: "59.00" is shown struck through,
 * "0.00" is not. The `!!` is needed, for a bare 0 or NaN would be rendered as text outside a
 * `Text`, which React Native refuses.
 */
export const RecommendedOffer = ({ offer, name, sold, onPress }: OfferProps) => (
  <Pressable role="link" style={styles.card} onPress={onPress}>
    <Photo uri={offer.cover_pic} style={styles.photo} />
    <Cut lines={2} style={look.cardTitle}>
      {name}
    </Cut>
    <Cut lines={2} style={look.hint}>
      {offer.goods_label}
    </Cut>
    <Gap />
    {!!Number(offer.market_price) && <Text style={[look.time, styles.struck]}>¥{offer.market_price}</Text>}
    <Line style={styles.prices}>
      <Text style={card.price}>¥{offer.goods_price}</Text>
      <Cut style={look.time}>已售{sold}</Cut>
    </Line>
  </Pressable>
)

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: SW(30),
    marginHorizontal: SW(30),
  },
  card: { width: HALF_WIDTH, gap: SW(4) },
  photo: { height: HALF_WIDTH, marginBottom: SW(10), borderRadius: SW(12) },
  struck: { textDecorationLine: 'line-through' },
  prices: { alignItems: 'baseline', justifyContent: 'space-between' },
  end: { paddingVertical: SW(36), textAlign: 'center' },
})
