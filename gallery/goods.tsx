/*
 * Draws goods as cards, tiles and list entries, beside the countdowns. `useGoods` loads rows by
 * id, `cardOf` derives the props the cards share, and `withExtras` crowds a row with long text and
 * badges to test the layout. The cart sample also listens to app events: it reloads when the cart
 * count changes and answers requests for a specification itself.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SampleGoodsApi } from '../server/SampleGoodsApi'
import { Text } from '@/components/basics/Text'
import { CountdownTimer, GoodsCountdown } from '@/components/cards/countdowns'
import { GoodsCard as Card, type Goods } from '@/components/cards/GoodsCard'
import { GoodsListCard as ListCard } from '@/components/cards/GoodsListCard'
import { GoodsTile as Tile } from '@/components/cards/GoodsTile'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useRows } from '@/hooks/useLoad'
import { toast } from '@/platform/overlays'
import { color, look } from '@/styles'
import { AppEvents } from '@/utils/AppEvents'
import { SW } from '@/utils/ScreenUtils'

/**
 * The ids travel as one string: useGoods(2002, 2011) asks for "2002,2011". Callers map `data` at
 * once, so it has to be an array even before the load ends.
 */
const useGoods = (...ids: number[]) => useRows(() => SampleGoodsApi.goods<Goods[]>({ ids: ids.join() }), [ids])

/** A flash sale that runs and one to come, presale, crowdfunding, promotion, group buying, a voucher, sold out. */
const EVERY_KIND = [2145, 2021, 2141, 2038, 2009, 2016, 2006, 2005]

const cardOf = (goodInfo: Goods) => ({ goodInfo, type: goodInfo.activity_type, title: '首页' })

/**
 * Returns a copy, so the loaded row stays as it was and can be shown plain beside the crowded one.
 */
const withExtras = (goods: Goods): Goods => ({
  ...goods,
  goods_name: `${goods.goods_name}，一个很长很长、两行也写不完的名字，后面还跟着产地、重量和保质期`,
  coupon_list: ['满59减8', '满129减20', '3件享8.5折', '新客立减10元'],
  shopkeeper_profit: '1.20',
  shopkeeper_show_title: '掌柜赚',
  is_bank_activity_goods: 1,
  bank_activity: [
    { bank_name: '澄溪农商银行', coupon_fee: 5 },
    { bank_name: '临禾村镇银行', coupon_fee: 3 },
  ],
})

export function Countdowns() {
  // Date.now is passed uncalled, so React runs it once on mount. Deadlines counted from it stay
  // put when the component renders again; a fresh time on each render would keep pushing them
  // away.
  const [start] = useState(Date.now)
  // 90,061,000 ms is 1 day, 1 hour, 1 minute and 1 second, so each unit has a value to show. The
  // second runs 120 hours, or 5 days, and the third 10 minutes.
  return (
    <View style={[styles.grid, styles.white]}>
      <CountdownTimer deadline={start + 90_061_000} />
      <GoodsCountdown deadline={start + 120 * 3_600_000} />
      <CountdownTimer deadline={start + 600_000} backColor={color.themeColor} endTimeAction={() => toast('时间到')} />
    </View>
  )
}

export const GoodsCard = () => (
  <View style={styles.rows}>
    {useGoods(...EVERY_KIND).data.map((goods) => (
      <Card key={goods.goods_id} {...cardOf(goods)} maxWidth={430} />
    ))}
  </View>
)

/** The last two are festive on an open platform only. */
export function GoodsCardLooks() {
  const [goods] = useGoods(2145).data
  // Until the row has loaded there is nothing to build the variants from. This return may stand
  // here because no hook follows it.
  if (!goods) return null
  const inSuit = { ...goods, spec_name: '两斤装', suit_goods_num: 2 }
  return (
    <View style={styles.rows}>
      <Card {...cardOf(withExtras(goods))} />
      <Card goodInfo={inSuit} type={0} showSpec suitType={1} maxWidth={360} title="确认订单" />
      <Card goodInfo={{ goods_id: 7001, activity_type: 0, service_name: '日常保洁' }} shop_or_family={2}>
        <Text style={look.link}>再次分享</Text>
      </Card>
      <Card {...cardOf(withExtras(goods))} isNewYear />
      <Card {...cardOf(goods)} isNewYear isGiftPacks hideLine />
    </View>
  )
}

type Chosen = { goods_spec_id: number }

/** As in a shop, for a user who is signed in: plain goods, one a person, specifications, sold out, a voucher. */
export function GoodsCardWithCart() {
  // The server's `cart_num` feeds the cards' `card_num`, so a reload is what brings the numbers up
  // to date.
  const { data, reload } = useGoods(2002, 2011, 2001, 2005, 2006)
  useAppEvent(AppEvents.UPDATE_SHOP_PEOPLE_CAR_COUNT_SPETION, () => reload())
  // In place of the shop's picker: a default specification counts as chosen.
  useAppEvent(AppEvents.UPDATE_SHOP_PEOPLE_CAR, ({ goods_id, goodInfo, default_spec_info }) => {
    // Writes into the object that came with the event, since a copy made here would reach nobody
    // else. Without a default specification the object is left alone and the toast says 选择规格.
    if (default_spec_info)
      Object.assign(goodInfo, { select_goods_spec_id: (default_spec_info as Chosen).goods_spec_id })
    toast(`${default_spec_info ? '默认规格' : '选择规格'} ${goods_id}`)
  })
  // Only announces the request; nothing is added to the cart here.
  useAppEvent(AppEvents.CONFIRM_SPECIFICATIONS_ADD_PRODUCTS, ({ goods_num, goods_spec_id }) =>
    toast(`再加 ${goods_num} 件规格 ${goods_spec_id}`),
  )
  return (
    <View style={styles.rows}>
      {data.map((goods) => (
        <Card
          key={goods.goods_id}
          {...cardOf(goods)}
          status={2}
          shop_id={301}
          card_num={goods.cart_num}
          handleA={() => reload()}
        />
      ))}
    </View>
  )
}

export const GoodsTile = () => (
  <View style={[styles.grid, styles.white]}>
    {useGoods(...EVERY_KIND).data.map((goods) => (
      <Tile key={goods.goods_id} goodInfo={goods} title="首页" />
    ))}
  </View>
)

/**
 * The extra entry repeats the second row with the crowded data. data[1] is undefined until two
 * rows are there, hence the check.
 */
export function GoodsListCard() {
  const { data } = useGoods(...EVERY_KIND)
  return (
    <View style={styles.grid}>
      {data.map((goods) => (
        <ListCard key={goods.goods_id} {...cardOf(goods)} source="1" />
      ))}
      {data[1] && <ListCard {...cardOf(withExtras(data[1]))} source="2" />}
    </View>
  )
}

const styles = StyleSheet.create({
  rows: { gap: SW(8), paddingHorizontal: SW(30), backgroundColor: color.white },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: SW(20), padding: SW(30) },
  white: { backgroundColor: color.white },
})
