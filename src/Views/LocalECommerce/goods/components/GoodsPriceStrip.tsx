import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { deadlineOf } from '../../../../api/client/deadlines'
import { Text } from '../../../../components/basics/Text'
import { CountdownTimer } from '../../../../components/cards/countdowns'
import { Activity } from '../../../../components/cards/goods/goods'
import { card, Cut, Gap, Line, Tag } from '../../../../components/cards/listing'
import { Ground } from '../../../../components/media/Picture'
import { color, look } from '../../../../styles'
import { ST, SW } from '../../../../utils/ScreenUtils'
import { int, isOne, type Id } from '../../../../utils/values'
import { WaresType } from '../../codes'
import { BankActivityBar } from '../../components/BankActivityBar'
import type { GoodsRecord } from '../GoodsRecord'

const ACTIVITIES = new Map<number, { ground: string; over: string; tint: string }>([
  [Activity.seckill, { ground: '/LocalECommerce/home/seckillBack.png', over: '秒杀已结束', tint: color.orange }],
  [Activity.presale, { ground: '/LocalECommerce/home/advanceBack.png', over: '预售开始', tint: color.blue_2 }],
  [Activity.promotion, { ground: '/LocalECommerce/home/promoteBack.png', over: '促销已结束', tint: color.yellow }],
])

interface Props {
  goodsInfo: GoodsRecord
  /** A countdown has run out, so the price may no longer hold. */
  endTimeAction?(): void
}

/** The price, in a strip for each activity that the goods take part in, then their name and the banks' offers. */
export function GoodsPriceStrip({ goodsInfo: goods, endTimeAction }: Props) {
  const activity = ACTIVITIES.get(int(goods.activity_type))
  const isGroupBuy = int(goods.wares_type) === WaresType.groupBuy
  const isAssisted = int(goods.wares_type) === WaresType.assistance
  const runs = int(goods.surplus_time) > 0
  const countdown = (field: 'surplus_time' | 'assistance_end_time', tint: string) =>
    int(goods[field]) > 0 && (
      <CountdownTimer deadline={deadlineOf(goods, field)} backColor={tint} endTimeAction={endTimeAction} />
    )

  return (
    <View>
      {activity && (
        <Strip
          ground={activity.ground}
          price={runs ? goods.activity_goods_price : goods.activity_target_price}
          struck={goods.market_price}
          label={runs ? `距离${isOne(goods.is_start) ? '结束' : '开始'}时间` : activity.over}
          countdown={countdown('surplus_time', activity.tint)}
        />
      )}
      {isGroupBuy && (
        <Strip ground="/Phase2/shop/groupBuyBg.png" price={goods.goods_price} struck={goods.market_price} />
      )}
      {isAssisted && (
        <Strip
          ground="/Phase2/shop/sponsoredBg.png"
          price={goods.assistance_goods_price}
          struck={goods.goods_price}
          label={isOne(goods.is_start_assistance) && int(goods.assistance_end_time) > 0 && '距离结束时间'}
          countdown={countdown('assistance_end_time', color.orange)}
        />
      )}
      <View style={styles.words}>
        {int(goods.activity_type) === Activity.none && !isGroupBuy && !isAssisted && (
          <Line>
            <Prices price={goods.goods_price} struck={goods.market_price} />
            <Tag style={card.outlinedTag}>新品</Tag>
            <Gap />
            <Text style={[look.hint, styles.whole]}>已售：{goods.sales_num}</Text>
          </Line>
        )}
        <Cut lines={3} style={[look.heading, styles.name]}>
          {goods.goods_name}
        </Cut>
        {!!goods.goods_title && <Cut lines={2}>{goods.goods_title}</Cut>}
        <BankActivityBar goodsInfo={goods} showImageType="select" />
      </View>
    </View>
  )
}

interface Amounts {
  price?: Id
  struck?: Id
}

const Prices = ({ price, struck, ink }: Amounts & { ink?: { color: string } }) => (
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
  countdown?: ReactNode
}

const Strip = ({ ground, label, countdown, ...amounts }: StripProps) => (
  <Line style={styles.strip}>
    <Ground picture={ground} />
    <Prices {...amounts} ink={styles.white} />
    <Gap />
    {(label || countdown) && (
      <View style={styles.clock}>
        {label && <Text style={look.secondary}>{label}</Text>}
        {countdown}
      </View>
    )}
  </Line>
)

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
  prices: { flexShrink: 1, alignItems: 'baseline' },
  price: { fontSize: ST(48) },
  sign: { fontSize: ST(28) },
  struck: { textDecorationLine: 'line-through' },
  white: { color: color.white },
  whole: { flexShrink: 0 },
  words: { gap: SW(14), paddingHorizontal: SW(30), paddingVertical: SW(24) },
  name: { lineHeight: ST(46) },
})
