import { StyleSheet, View } from 'react-native'
import { deadlineOf } from '@/api/client/deadlines'
import { color, look } from '@/styles'
import { GoodsActivity } from '@/utils/numberings'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { CountdownTimer } from '../cards/countdowns'
import { Cut, Gap, Line } from '../cards/listing'
import { Ground } from '../media/Picture'

interface Amounts {
  price?: Id
  struck?: Id
}

export const Prices = ({ price, struck, ink }: Amounts & { ink?: { color: string } }) => (
  <Line style={styles.prices}>
    <Text style={[look.price, styles.price, styles.whole, ink]}>
      <Text style={styles.sign}>￥</Text>
      {price}
    </Text>
    {!!Number(struck) && <Cut style={[look.hint, styles.struck, ink]}>￥{struck}</Cut>}
  </Line>
)

interface StripProps extends Amounts {
  ground: string
  label?: string | false
  /** For a countdown in this `tint`. */
  deadline?: number | false
  tint?: string
  /** The countdown has run out, so the price may no longer hold. */
  endTimeAction?(): void
}

/** The price at the head of a detail, on the colours of what makes it lower. */
export const PriceStrip = ({ ground, label, deadline, tint, endTimeAction, ...amounts }: StripProps) => (
  <Line style={styles.strip}>
    <Ground picture={ground} />
    <Prices {...amounts} ink={styles.white} />
    <Gap />
    {(label || deadline) && (
      <View style={styles.clock}>
        {label && <Text style={look.secondary}>{label}</Text>}
        {deadline && <CountdownTimer deadline={deadline} backColor={tint} endTimeAction={endTimeAction} />}
      </View>
    )}
  </Line>
)

const ACTIVITIES = new Map<number, { ground: string; over: string; tint: string }>([
  [GoodsActivity.seckill, { ground: '/LocalECommerce/home/seckillBack.png', over: '秒杀已结束', tint: color.orange }],
  [GoodsActivity.presale, { ground: '/LocalECommerce/home/advanceBack.png', over: '预售开始', tint: color.blue_2 }],
  [GoodsActivity.promotion, { ground: '/LocalECommerce/home/promoteBack.png', over: '促销已结束', tint: color.yellow }],
])

/** What goods and home services tell of the activity that they take part in. */
export interface OfferInActivity {
  activity_type?: Id
  /** 1 = it has begun; only goods tell. */
  is_start?: Id
  /** The seconds to its end or its beginning, 0 once it is over. */
  surplus_time?: Id
  /** While the activity lasts, and after it. */
  activity_goods_price?: Id
  activity_target_price?: Id
  market_price?: Id
}

interface ActivityProps extends Pick<StripProps, 'endTimeAction'> {
  offer: OfferInActivity
}

/** The price in an activity, and how long it lasts. Outside one there is nothing. */
export function ActivityStrip({ offer, endTimeAction }: ActivityProps) {
  const activity = ACTIVITIES.get(int(offer.activity_type))
  if (!activity) return null
  const runs = int(offer.surplus_time) > 0
  return (
    <PriceStrip
      ground={activity.ground}
      price={runs ? offer.activity_goods_price : offer.activity_target_price}
      struck={offer.market_price}
      label={runs ? `距离${isOne(offer.is_start ?? 1) ? '结束' : '开始'}时间` : activity.over}
      deadline={runs && deadlineOf(offer, 'surplus_time')}
      tint={activity.tint}
      endTimeAction={endTimeAction}
    />
  )
}

const styles = StyleSheet.create({
  strip: { height: SW(104), paddingLeft: SW(30) },
  // Light, for the countdown has the colour of its strip.
  clock: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: SW(6),
    width: SW(290),
    height: '100%',
    backgroundColor: 'rgba(255, 255, 255, 0.88)',
  },
  prices: { flexShrink: 1, flexWrap: 'wrap', alignItems: 'baseline' },
  price: { fontSize: ST(48) },
  sign: { fontSize: ST(28) },
  struck: { textDecorationLine: 'line-through' },
  white: { color: color.white },
  whole: { flexShrink: 0 },
})
