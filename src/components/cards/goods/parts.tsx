/*
 * Draws the small parts of a goods card: badge, tags, countdown, progress bar, price row, and the
 * row of earnings and stepper. Most take the same goods record and activity `type`, decide for
 * themselves whether they apply, and otherwise draw nothing, so a card can place them without
 * conditions of its own. `badgeOf` only picks a look, which `Badge` then draws. `Label` and
 * `EarningsAndCart` share `GoodsNote` for their text, and `KindMark` is an `OfferTag` in other
 * colours. Nothing here keeps state.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native'
import { deadlineOf } from '@/api/client/deadlines'
import { t } from '@/i18n'
import { color, CommonStyles, look } from '@/styles'
import { GoodsActivity } from '@/utils/numberings'
import { lineOf, screenW, SH, ST, SW } from '@/utils/ScreenUtils'
import { int, isOne, within, type Id } from '@/utils/values'
import { Text } from '../../basics/Text'
import { CountdownTimer } from '../countdowns'
import { Price } from '../Price'
import { CartStepper, hasStepper } from './CartStepper'
import { hasActivity, isAmong, isInShop, type Goods, type GoodsProps } from './goods'

/** Of a card in two columns, with margins and a gap of 30. */
export const HALF_WIDTH = screenW / 2 - SW(45)
export const FESTIVE = { ground: '#FFF0EB', badge: '#CC0619' }

interface BadgeLook {
  text: string
  ground: string
}

/**
 * Takes precedence over an activity's badge, since `badgeOf` looks at the stock first.
 */
export const SOLD_OUT = { text: '售罄', ground: color.iconGray }
const GROUP_BUYING = { text: '团购', ground: color.yellow }
/**
 * An activity without an entry gets no badge: the lookup gives undefined, and `Badge` then draws
 * nothing.
 */
export const ACTIVITY_BADGES = new Map<number, BadgeLook>([
  [GoodsActivity.presale, { text: '预售', ground: color.blue_2 }],
  [GoodsActivity.seckill, { text: '秒杀', ground: color.orange }],
  [GoodsActivity.promotion, { text: '促销', ground: color.yellow }],
  [GoodsActivity.crowdfunding, { text: '众筹', ground: color.orange }],
])

/**
 * Stock decides first: 0 gives the sold-out look whatever the activity. A stock that is negative
 * or no number fails `> 0` too but isn't 0, so such goods get no badge at all. With stock left,
 * goods outside an activity whose `wares_type` is 3 count as group buying; the rest go by `type`.
 */
export function badgeOf({ goodInfo, type }: GoodsProps) {
  const stock = int(goodInfo.goods_stock)
  if (!(stock > 0)) return stock === 0 ? SOLD_OUT : undefined
  return isAmong(type, 'none') && int(goodInfo.wares_type) === 3 ? GROUP_BUYING : ACTIVITY_BADGES.get(int(type))
}

/** The tab over a picture's corner. A festive look has one `ground` for all of them. */
export const Badge = ({ badge, ground }: { badge?: BadgeLook; ground?: string }) =>
  badge && (
    <Text
      style={[CommonStyles.TextTenFontI, CommonStyles.tag, styles.badge, { backgroundColor: ground ?? badge.ground }]}
    >
      {badge.text}
    </Text>
  )

/**
 * `style` comes last, so a caller can override the border and text colours, as `KindMark` does.
 */
export const OfferTag = ({ text, style }: { text: string; style?: StyleProp<TextStyle> }) => (
  <Text numberOfLines={1} style={[CommonStyles.TextTenFontO, styles.tag, style]}>
    {text}
  </Text>
)

export function ActivityTime({ goodInfo, type }: GoodsProps) {
  // `is_start` counts from 1: 1 picks the time to the end, 2 the time to the start. Anything else
  // misses the array, which leaves the label undefined and hides the countdown.
  const label = ['距离结束', '距离开始'][int(goodInfo.is_start) - 1]
  if (!label || !hasActivity(type)) return null
  return (
    <View style={styles.row}>
      <Text style={CommonStyles.TextTenFontTS}>{label}</Text>
      <CountdownTimer deadline={deadlineOf(goodInfo, 'surplus_time')} />
    </View>
  )
}

/**
 * With `showSpec` an empty `spec_name` doesn't fall back to `goods_label`; nothing is drawn.
 */
export function Label({ goodInfo, showSpec }: GoodsProps) {
  const text = showSpec ? goodInfo.spec_name : goodInfo.goods_label
  return text ? <GoodsNote text={text} style={look.hint} /> : null
}

/**
 * A given `style` replaces the default one instead of adding to it. The text may shrink, so that
 * in a row it is cut before it pushes its neighbours out.
 */
export const GoodsNote = ({
  text,
  style = CommonStyles.TextTenFontO,
}: {
  text: string
  style?: StyleProp<TextStyle>
}) => (
  <Text numberOfLines={1} style={[style, styles.shrinks]}>
    {text}
  </Text>
)

/**
 * The bar's width is bounded to 0 to 100 and takes 0 for what is no number, while the text beside
 * it shows `progress` as it came. The bar is narrower in a shop, 230 against 284, and may shrink
 * further; the texts at its sides may not.
 */
export function Progress(props: GoodsProps) {
  if (!isAmong(props.type, 'presale', 'crowdfunding')) return null
  const { progress } = props.goodInfo
  return (
    <View style={styles.row}>
      <Text style={[look.time, styles.whole]}>进度</Text>
      <View style={[styles.bar, { width: SW(isInShop(props) ? 230 : 284) }]}>
        <View style={[styles.reached, { width: `${within(0, int(progress) || 0, 100)}%` }]} />
      </View>
      <Text style={[look.time, styles.whole]}>{progress || 0}%</Text>
    </View>
  )
}

/**
 * `goods_type` 1 or 2 picks the text, and any other value gives none. Outside a shop, goods in an
 * activity don't get the mark.
 */
export function KindMark(props: GoodsProps) {
  const text = ['配送商品', '核销商品'][int(props.goodInfo.goods_type) - 1]
  return text && (isInShop(props) || isAmong(props.type, 'none')) ? <OfferTag text={text} style={styles.kind} /> : null
}

interface PriceRowProps {
  goodInfo: Goods
  type?: Id
  /**
   * Left undefined, the row shows the sales count. With 1 it shows the number of pieces in the set
   * instead, and with any other value neither.
   */
  suitType?: Id
  /** Shows the market price struck through, as a flash sale always does. */
  compares?: boolean
}

/**
 * The default for `compares` applies only when it is undefined, so an explicit false hides the
 * market price of a flash sale too. A market price of 0, "0.00" or no number isn't shown either.
 * Counts that don't apply are false and filtered out before joining; crowdfunding goods without a
 * `suitType` show two, sales and supporters.
 */
export const PriceRow = ({ goodInfo, type, suitType, compares = isAmong(type, 'seckill') }: PriceRowProps) => (
  <View style={styles.prices}>
    <Price amount={goodInfo.goods_price} />
    {compares && !!Number(goodInfo.market_price) && (
      <Text style={[look.time, styles.struck]}>￥{goodInfo.market_price}</Text>
    )}
    <Text style={[look.time, styles.counts]}>
      {[
        suitType === undefined && `${t('confirmed')}${goodInfo.total_sales_num ?? ''}`,
        isOne(suitType) && `X${goodInfo.suit_goods_num ?? ''}`,
        isAmong(type, 'crowdfunding') && `支持人次${goodInfo.support_num ?? ''}`,
      ]
        .filter(Boolean)
        .join('  ')}
    </Text>
  </View>
)

/** Under the price: what a shopkeeper earns, and the cart's stepper. */
export function EarningsAndCart(props: GoodsProps) {
  const { shopkeeper_profit, shopkeeper_show_title } = props.goodInfo
  // The goods' own page has the sum without its label, and hands that on to a chat.
  const earns = Number(shopkeeper_profit) > 0 && !!shopkeeper_show_title
  const steps = hasStepper(props)
  // Without this an empty row would still be a child of the card and take up any gap set between
  // its children.
  if (!earns && !steps) return null
  return (
    <View style={styles.row}>
      {earns && <GoodsNote text={`${shopkeeper_show_title}：¥${shopkeeper_profit}`} />}
      {steps && <CartStepper {...props} />}
    </View>
  )
}

/**
 * The automatic margins do the placing: `prices` takes the free height above it and so sits at the
 * foot of its column, and `counts` takes the free width and so ends at the right, even when
 * wrapped onto a line of its own.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SW(10) },
  whole: { flexShrink: 0 },
  shrinks: { flexShrink: 1 },
  badge: { top: SW(16), height: SW(36), lineHeight: lineOf(SW(36)), overflow: 'hidden', fontWeight: '700' },
  tag: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingHorizontal: SW(10),
    lineHeight: ST(30),
    borderWidth: SW(1),
    borderColor: '#FDB88A',
    borderRadius: SW(6),
  },
  kind: { borderColor: color.borderGray, color: color.textGrayColorFirst },
  bar: {
    flexShrink: 1,
    height: SH(10),
    overflow: 'hidden',
    borderRadius: SH(5),
    backgroundColor: color.progress_first,
  },
  reached: { height: '100%', borderRadius: SH(5), backgroundColor: color.progress_two },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: SW(8), marginTop: 'auto' },
  struck: { textDecorationLine: 'line-through' },
  counts: { marginLeft: 'auto' },
})
