/*
 * Draws goods as a half-width card for two-column blocks: a square picture with a badge, then
 * name, offers, label, progress and price. A press passes the props to `openGoods`. `Offers` adds
 * a strip row made from the activity's phase and the first coupon, but the card leaves it out as
 * soon as the goods have any bank activity. Passed children replace the price, the bank offer and
 * the earnings part together.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { deadlineOf } from '@/api/client/deadlines'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, isOne, listOf } from '@/utils/values'
import { Text } from '../basics/Text'
import { Icon, Photo } from '../media/Picture'
import { GoodsCountdown, stripStyles } from './countdowns'
import { bankOffersOf, couponsOf, hasActivity, nameOf, openGoods, type GoodsProps } from './goods/goods'
import { MarkedName } from './goods/MarkedName'
import {
  ActivityTime,
  Badge,
  badgeOf,
  EarningsAndCart,
  HALF_WIDTH,
  KindMark,
  Label,
  GoodsNote,
  PriceRow,
  Progress,
} from './goods/parts'

/**
 * The colours of each gradient from left to right. The keys are strings and also form the type of
 * `source`, so a new key here becomes a permitted source at once.
 */
const MARKS = { '1': ['#FE7849', '#FE9054', '#FFAB61'], '2': ['#5136D8', '#3D5ED7', '#3C60D7'] } as const

interface Props extends GoodsProps {
  /** Colours the reward's mark: "1" on the app's home, "2" on that of the shops. */
  source?: keyof typeof MARKS
}

/** Goods in the two-column blocks of a home. */
export function GoodsListCard(props: Props) {
  // Of the bank offers just the first is shown. `mark` is used where the goods are flagged as
  // write-off activity goods; without a `source` it stays undefined and `MarkedName` gets no
  // ground.
  const { goodInfo, source, children } = props
  const [bankOffer] = bankOffersOf(goodInfo)
  const mark = source && <LinearGradient colors={MARKS[source]} start={[0, 0]} end={[1, 0]} style={styles.ground} />
  return (
    <Pressable role="link" style={styles.card} onPress={() => openGoods(props)}>
      <Photo uri={goodInfo.cover_pic || goodInfo.spec_pic} style={styles.photo} />
      <Badge badge={badgeOf(props)} ground="#C25323" />
      <View style={styles.texts}>
        {isOne(goodInfo.is_write_off_activity_goods) ? (
          <MarkedName name={nameOf(goodInfo)} lines={1} ground={mark} />
        ) : (
          <GoodsNote text={nameOf(goodInfo) ?? ''} style={look.cardTitle} />
        )}
        {!listOf(goodInfo.bank_activity).length && <Offers {...props} />}
        <Label {...props} />
        <Progress {...props} />
        <KindMark {...props} />
        {children || (
          <>
            <PriceRow {...props} />
            {!!bankOffer && <GoodsNote text={bankOffer} />}
            <EarningsAndCart {...props} />
          </>
        )}
      </View>
    </Pressable>
  )
}

/** The activity's time and the first coupon, in one row where there is room. */
function Offers(props: GoodsProps) {
  // Without an activity `phase` is falsy and matches neither number. Phase 1 shows a countdown to
  // the `surplus_time` deadline, phase 2 the activity's time. With `is_start` at 0 and no coupon
  // the function returns null, so that no empty row adds a gap to the column; with a coupon the
  // row holds that alone.
  const phase = hasActivity(props.type) && int(props.goodInfo.is_start)
  const [coupon] = couponsOf(props)
  if (phase !== 1 && phase !== 2 && !coupon) return null
  return (
    <View style={styles.offers}>
      {phase === 1 && (
        <View style={CommonStyles.flexCenter}>
          <StripLabel text="距离结束" picture="/home/News/shopdistance.png" width={93} />
          <GoodsCountdown deadline={deadlineOf(props.goodInfo, 'surplus_time')} />
        </View>
      )}
      {phase === 2 && <ActivityTime {...props} />}
      {!!coupon && (
        <View style={[CommonStyles.flexCenter, styles.shrinks]}>
          <StripLabel text="惠" picture="/home/News/business_hui_bg.png" width={33} />
          <View style={[stripStyles.strip, styles.shrinks, styles.coupon]}>
            <GoodsNote text={coupon} style={stripStyles.text} />
          </View>
        </View>
      )}
    </View>
  )
}

/**
 * The picture is positioned absolutely and lies behind the text, so it takes no room and the outer
 * view must be given the width. That is why `width` is used twice: scaled by `SW` for the view and
 * as the bare number for `Icon`.
 */
const StripLabel = ({ text, picture, width }: { text: string; picture: string; width: number }) => (
  <View style={[stripStyles.label, { width: SW(width) }]}>
    <Icon picture={picture} width={width} height={30} style={styles.ground} />
    <Text style={[stripStyles.text, styles.label]}>{text}</Text>
  </View>
)

/**
 * The picture's height equals the card's width, which makes it square. The picture has no radius
 * of its own here; `overflow: 'hidden'` on the card cuts it to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { width: HALF_WIDTH, overflow: 'hidden', borderRadius: SW(18), backgroundColor: color.white },
  photo: { height: HALF_WIDTH },
  texts: { flexGrow: 1, gap: SH(8), padding: SW(16) },
  ground: { position: 'absolute', inset: 0 },
  offers: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SW(6) },
  label: { color: '#FE481E' },
  coupon: { paddingHorizontal: SW(8) },
  shrinks: { flexShrink: 1 },
})
