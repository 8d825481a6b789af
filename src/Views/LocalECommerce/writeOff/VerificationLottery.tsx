/*
 * Confirms a write-off and offers the lottery that comes with it. The three ids load the activity;
 * the grid gets them again as the ticket for its draw, and pick_goods_ids from the loaded activity
 * tells PickedGoods which collection to ask for. Banners, the success line and the links stand
 * outside the loading states, while rules, prizes and goods wait for 'ready'.
 */
import { StyleSheet, View } from 'react-native'
import { GoodsApi } from '@/api/GoodsApi'
import { FailedView } from '@/components/basics/EmptyView'
import { Page } from '@/components/basics/Page'
import { NewsItemPlaceholder } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { ImageSwiper } from '@/components/media/ImageSwiper'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { isSum, listOf } from '@/utils/values'
import { PickedGoods } from './components/PickedGoods'
import { PrizeGrid } from './components/PrizeGrid'
import type { LotteryActivity, LotteryTicket } from './LotteryActivity'

/** Follows the write-off of goods that take part in a lottery. It has no bar, so its ways out show in every state. */
export default function VerificationLottery({ activity_id, goods_id, order_id }: LotteryTicket) {
  // Sent along with the draw by PrizeGrid. It is a new object on each render, so the load below
  // lists the three ids as its dependencies; this object would count as changed every time.
  const ticket = { activity_id, goods_id, order_id }
  const {
    data: activity,
    state,
    page,
  } = useLoad(
    () => GoodsApi.getShopActivityInfo<LotteryActivity>({ activity_id, goods_id, order_id }),
    [activity_id, goods_id, order_id],
  )
  // Used for the way to the orders, so that going back from them doesn't lead to this page again.
  const { replace } = useScreen()
  // A missing entry gives undefined instead of throwing, but still counts in banners.length, which
  // sets the top margin of the row below: SW(10) under a banner, SW(160) when there is none to
  // fill the top.
  const banners = listOf(activity.activity_banner).map((banner) => banner?.banner_pic)
  // Reads the rules from the loaded activity, so its link belongs in the 'ready' part only.
  const showRules = () =>
    NavigationService.navigate('DefaultRichText', { info: { content: activity.activity_rule, title: '活动规则' } })

  return (
    <Page style={styles.page}>
      <ImageSwiper swiperList={banners} />
      <View style={[styles.row, { marginTop: SW(banners.length ? 10 : 160) }]}>
        <Text style={[look.heading, styles.wide]}>
          核销成功！
          {isSum(activity.order_amount) && <Text style={styles.amount}>￥{activity.order_amount}</Text>}
        </Text>
        <Link title="查看订单" onPress={() => replace('LocalECommerceMyOrder', { type: 0 })} />
        <Link title="返回首页" onPress={() => NavigationService.navigate('LocalECommerceHome')} />
      </View>
      {state === 'loading' && <NewsItemPlaceholder />}
      {state === 'failed' && <FailedView {...page} />}
      {state === 'ready' && (
        <>
          <View style={styles.row}>
            <Text role="heading" style={[look.title, styles.wide]}>
              {activity.activity_name}
            </Text>
            <Link title="活动规则" onPress={showRules} />
          </View>
          <PrizeGrid activity={activity} ticket={ticket} />
          <PickedGoods collection_id={activity.pick_goods_ids} />
        </>
      )}
    </Page>
  )
}

/**
 * The text alone is a small target, so hitSlop lets touches count up to SW(14) outside it on each
 * side.
 */
const Link = ({ title, onPress }: { title: string; onPress(): void }) => (
  <Pressable role="button" hitSlop={SW(14)} onPress={onPress}>
    <Text style={look.link}>{title}</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  page: { paddingBottom: SW(40) },
  row: { flexDirection: 'row', alignItems: 'center', gap: SW(28), paddingHorizontal: SW(30), paddingVertical: SW(22) },
  wide: { flex: 1 },
  amount: { color: color.orange },
})
