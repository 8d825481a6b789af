/*
 * Lists further goods as cards in two columns, with a foot that either asks for more or marks the
 * end. The parent owns the rows and the paging: it passes `groupList` and `dataFlag`, and hears of
 * a press on the foot through `retry`. A card leads to the detail page of its own goods.
 */
import { StyleSheet, View } from 'react-native'
import { Section, SectionButton } from '../../../../components/basics/Section'
import { Text } from '../../../../components/basics/Text'
import type { Goods } from '../../../../components/cards/goods/goods'
import { HALF_WIDTH } from '../../../../components/cards/goods/parts'
import { card, Cut, Gap, Line } from '../../../../components/cards/listing'
import { Photo } from '../../../../components/media/Picture'
import { Pressable } from '../../../../platform/Pressable'
import { NavigationService } from '../../../../router/NavigationService'
import { look } from '../../../../styles'
import { SW } from '../../../../utils/ScreenUtils'

interface Props {
  groupList: Goods[]
  /**
   * True keeps the button for more at the foot, and false replaces it with the words that the list
   * has ended.
   */
  dataFlag: boolean
  /** Asks for the next page, also after it has failed. */
  retry(): void
}

/** Other goods in two columns, under those that the page shows. */
export const RecommendedGoods = ({ groupList, dataFlag, retry }: Props) => (
  <Section title="精选推荐">
    <View style={styles.grid}>
      {groupList.map((goods) => (
        <Card key={goods.goods_id} goods={goods} />
      ))}
    </View>
    {dataFlag ? (
      <SectionButton title="查看更多" onPress={retry} />
    ) : (
      <Text style={[look.hint, styles.end]}>我是有底线的</Text>
    )}
  </Section>
)

/**
 * Names the goods' page as the source, because these cards stand on it.
 */
const open = ({ goods_id, activity_type }: Goods) =>
  NavigationService.push('localECommerceGoodDetail', { goods_id, activity_type, source_page_title: '商品详情页' })

/**
 * The struck market price appears only if it is a number other than 0: "12.50" is shown, while "0"
 * and a missing price are not. The double negation matters, as a bare 0 would be rendered as text
 * outside a `Text`, which React Native refuses.
 */
const Card = ({ goods }: { goods: Goods }) => (
  <Pressable role="link" style={styles.card} onPress={() => open(goods)}>
    <Photo uri={goods.cover_pic} style={styles.photo} />
    <Cut lines={2} style={look.cardTitle}>
      {goods.goods_name}
    </Cut>
    <Cut lines={2} style={look.hint}>
      {goods.goods_label}
    </Cut>
    <Gap />
    {!!Number(goods.market_price) && <Text style={[look.time, styles.struck]}>¥{goods.market_price}</Text>}
    <Line style={styles.prices}>
      <Text style={card.price}>¥{goods.goods_price}</Text>
      <Cut style={look.time}>已售{goods.total_sales_num}</Cut>
    </Line>
  </Pressable>
)

/**
 * The gap between the columns is whatever two cards of `HALF_WIDTH` leave free, and an odd last
 * card stays on the left. The photo's height equals the card's width, which makes it square.
 */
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
