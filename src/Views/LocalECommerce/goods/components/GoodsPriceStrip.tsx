/*
 * Chooses how the price is shown from `wares_type` and `activity_type`, and puts the name, title
 * and bank offers below it. Group buying and friends' help have strips with grounds of their own,
 * and goods without either or an activity get a plain row. Both the activity strip and the help
 * strip pass `endTimeAction` on, so the page hears of the end of either countdown.
 */
import { StyleSheet, View } from 'react-native'
import { deadlineOf } from '@/api/client/deadlines'
import { Text } from '@/components/basics/Text'
import { BankActivityBar } from '@/components/cards/BankActivityBar'
import { card, Cut, Gap, Line, Tag } from '@/components/cards/listing'
import { ActivityStrip, Prices, PriceStrip } from '@/components/purchase/prices'
import { look } from '@/styles'
import { GoodsActivity, WaresType } from '@/utils/numberings'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, isOne } from '@/utils/values'
import type { GoodsRecord } from '../GoodsRecord'

interface Props {
  goodsInfo: GoodsRecord
  /** A countdown has run out, so the price may no longer hold. */
  endTimeAction?(): void
}

/** The price, in a strip for each activity that the goods take part in, then their name and the banks' offers. */
export function GoodsPriceStrip({ goodsInfo: goods, endTimeAction }: Props) {
  const isGroupBuy = int(goods.wares_type) === WaresType.groupBuy
  const isAssisted = int(goods.wares_type) === WaresType.assistance
  // Decides on the countdown of the help strip. With 3600 seconds left there is a deadline, and
  // its label too if `is_start_assistance` is 1. With 0 left both are false, and the strip shows
  // the prices alone: the helped price, with the usual `goods_price` struck through.
  const isHelpOpen = int(goods.assistance_end_time) > 0

  return (
    <View>
      <ActivityStrip offer={goods} endTimeAction={endTimeAction} />
      {isGroupBuy && (
        <PriceStrip ground="/Phase2/shop/groupBuyBg.png" price={goods.goods_price} struck={goods.market_price} />
      )}
      {isAssisted && (
        <PriceStrip
          ground="/Phase2/shop/sponsoredBg.png"
          price={goods.assistance_goods_price}
          struck={goods.goods_price}
          label={isOne(goods.is_start_assistance) && isHelpOpen && '距离结束时间'}
          deadline={isHelpOpen && deadlineOf(goods, 'assistance_end_time')}
          endTimeAction={endTimeAction}
        />
      )}
      <View style={styles.words}>
        {int(goods.activity_type) === GoodsActivity.none && !isGroupBuy && !isAssisted && (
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

const styles = StyleSheet.create({
  whole: { flexShrink: 0 },
  words: { gap: SW(14), paddingHorizontal: SW(30), paddingVertical: SW(24) },
  name: { lineHeight: ST(46) },
})
