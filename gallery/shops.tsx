/*
 * Draws shop, evaluation and activity components from fixed records, several of them in more than
 * one state. The records build on one another: the pictures go into nearly every sample, and the
 * activity is spread into the seckill, so a change to one shows in several places. The callbacks
 * only show a toast, so pressing never alters the data.
 */
import { StyleSheet, View } from 'react-native'
import { photo } from '../server/pictures/photo'
import { ExpandableText as Folded } from '@/components/basics/ExpandableText'
import { card } from '@/components/cards/listing'
import { ShopCard as Card } from '@/components/cards/ShopCard'
import { EvaluationItem } from '@/components/orders/EvaluationItem'
import { ShopAddress } from '@/components/shops/ShopAddress'
import { ShopFacts } from '@/components/shops/ShopFacts'
import { ShopOffers } from '@/components/shops/ShopOffers'
import { ShopPictures } from '@/components/shops/ShopPictures'
import { ShopSummary } from '@/components/shops/ShopSummary'
import { toast } from '@/platform/overlays'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { ActivityCard, ActivityGoodsCard, ActivityGoodsHeader, ActivityGoodsStrip } from '@/Views/LocalECommerce'

/**
 * The index is also photo's second argument, 0 for 牛肉面 up to 3 for 咖啡. Keep the order: other
 * records pick the logo by 0, the reviewer by 1 and the licence by 3.
 */
const pictures = ['牛肉面', '草莓', '蛋糕', '咖啡'].map((name, id) => location.origin + photo(name, id))

const shop = { shop_id: 1, logo: pictures[0], shop_name: '老街面馆', shop_score: 3.5, total_sales_num: 86 }

/**
 * The second card keeps shop_name and gets a long `name` besides, four coupons and a deal_num of
 * 0. Only that one is given jumpStore.
 */
export const ShopCard = () => (
  <View style={styles.sheet}>
    <Card shopInfo={shop} />
    <Card
      shopInfo={{
        ...shop,
        name: '一家名字很长很长很长很长很长很长很长很长的店',
        live_status: 1,
        distance: '12.5km',
        business_status: '营业中',
        coupon_list: ['满30减5', '满100减20', '满200减50', '全场八折'],
        deal_num: 0,
      }}
      jumpStore={(id) => toast(`店铺 ${id}`)}
    />
  </View>
)

/**
 * The description is 16 characters repeated ten times, so 160 in all.
 */
const page = {
  logo: pictures[0],
  name: '老街面馆',
  shop_score: 4.5,
  business_status: '营业中',
  deal_num: 86,
  desc: '汤底每天清晨现熬，面条当天手擀。'.repeat(10),
  goods_num: 12,
  activity_num: 1,
  fans_num: 318,
  share_num: 7,
  address_info: '澄溪市临禾区老街18号',
  lng: 120.1,
  lat: 30.2,
  activity_list: ['年货节'],
  coupon_list: ['满30减5', '满100减20', '满200减50', '全场八折'],
  images: pictures,
}

/**
 * ShopPictures takes the record's fields as props of their own, not as `shop`. `licences` follows
 * the spread, so it would win over a field of that name.
 */
export const ShopPageHead = () => (
  <View style={[styles.sheet, styles.texts]}>
    <ShopFacts shop={page} hasDeposit />
    <ShopSummary shop={page} called="商品数量" />
    <ShopAddress shop={page} />
    <ShopOffers shop={page} selectCoupon={() => toast('领券')} />
    <ShopPictures {...page} licences={[pictures[3]]} />
  </View>
)

const evaluation = {
  evaluate_id: 1,
  user_pic: pictures[1],
  user_name: '周老师',
  evaluate_time: '2026-12-24 18:30',
  goods_name: '红烧牛肉面',
  goods_score: 3.5,
  evaluate_content: '送到的时候还是热的，分量很足。',
}

const activity = {
  id: 3,
  activity_name: '年货节',
  expire_time: 93000,
  goods_list: pictures.map((cover_pic) => ({ cover_pic, goods_price: '19.90' })),
}

/**
 * The first evaluation has pictures and a reply handler, the second a reply already given and
 * neither of those.
 */
export const ShopPageRows = () => (
  <View style={styles.sheet}>
    <EvaluationItem hideBtn={1} content={{ ...evaluation, evaluate_pic: pictures }} handleReply={() => toast('回复')} />
    <EvaluationItem hideBtn={1} content={{ ...evaluation, reply_content: '欢迎再来！' }} />
    <ActivityGoodsStrip type={9} content={activity} titleText="活动商品" />
  </View>
)

/**
 * The spread comes first, so that fields named here win. The id, name, expire_time and goods_list
 * stay those of the activity.
 */
const seckill = {
  ...activity,
  activity_type: 2,
  activity_desc: '午饭时间便宜卖，卖完就没有了。'.repeat(5),
  start_time: '2026-12-24 11:00',
  end_time: '2026-12-26 13:30',
  activity_status: 2,
  shop_goods_num: 2,
}
const entry = {
  id: 1,
  activity_id: 3,
  goods_id: 2001,
  goods_name: '红烧牛肉面',
  cover_pic: pictures[0],
  goods_stock: 20,
  buy_num: 3,
  supply_price: '9.00',
  goods_price: '9.90',
}
/**
 * Spread into the cards, so the keys are prop names and must keep their spelling,
 * handleCancleApply included.
 */
const changes = {
  deleteInfo: () => toast('删除'),
  jumpGoodsInfo: () => toast('修改信息'),
  handleCancleApply: () => toast('取消申请'),
}

/**
 * In the first loop one number sets both activity_type and examine_status, overriding the
 * seckill's type 2. The last goods card has user_auth but no examine_status. Keys 2 and 3 occur in
 * both loops, which React allows, as keys need to differ only within one array.
 */
export const ShopActivities = () => (
  <>
    {[2, 3].map((examine_status) => (
      <View key={examine_status} style={card.column}>
        <ActivityCard type={9} content={{ ...seckill, activity_type: examine_status, examine_status, user_auth: 1 }} />
      </View>
    ))}
    {[1, 2, 3].map((examine_status) => (
      <View key={examine_status} style={card.column}>
        <ActivityGoodsCard content={{ ...entry, examine_status }} {...changes} />
      </View>
    ))}
    <View style={card.column}>
      <ActivityGoodsCard content={entry} user_auth {...changes} />
    </View>
    <View style={card.column}>
      <ActivityGoodsHeader content={seckill} goodsInfo={{ ...entry, total_sales_num: 3 }} />
    </View>
  </>
)

/**
 * The second text reaches the component as two children, the label and the repeated sentence, not
 * as one string.
 */
export const ExpandableText = () => (
  <View style={[styles.sheet, styles.texts]}>
    <Folded>店铺介绍：一行就说完了。</Folded>
    <Folded>店铺介绍：{'汤底每天清晨现熬，面条当天手擀。'.repeat(10)}</Folded>
  </View>
)

const styles = StyleSheet.create({
  sheet: { backgroundColor: color.white },
  texts: { gap: SW(30), padding: SW(30) },
})
