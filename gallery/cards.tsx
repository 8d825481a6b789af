/*
 * Shows the cards of errands, courier routes, services and points goods, from full records down to
 * ones with little more than an id. For each kind there is a plain record and a long one that
 * spreads it and replaces some fields, so a field added to the plain record reaches both. Numbers
 * and flags come partly as text, to try the cards with either form.
 */
import { StyleSheet, View } from 'react-native'
import { photo } from '../server/pictures/photo'
import { Text } from '@/components/basics/Text'
import { CourierHealthBar } from '@/components/cards/CourierHealthBar'
import { DeliveryRouteCard as Route } from '@/components/cards/DeliveryRouteCard'
import { ErrandOrderCard as Errand, ErrandTaskCard } from '@/components/cards/ErrandOrderCard'
import { PointsGoodsRow as Points } from '@/components/cards/PointsGoodsRow'
import { ServiceGoodsCard as Service } from '@/components/cards/ServiceGoodsCard'
import { toast } from '@/platform/overlays'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

/**
 * Puts the page's origin in front to make the address absolute. The records below call it while
 * the module loads, so importing this needs a browser's `location`.
 */
const picture = (name: string) => location.origin + photo(name, 1)

const parcel = {
  order_id: 9101,
  type: 2,
  goods_name: '一箱青禾大米',
  is_insured: 1,
  goods_weight: '10kg',
  publish_time: '2026-12-24 18:30',
  distance: '3.2km',
  freight_fee: '12.00',
  address_info: '临禾区青澜大道240号',
  shop_name: '禾味粮油店',
  user_address_info: '临禾区柳浪新居3栋2单元501',
  remarks: '到了打电话',
}
/**
 * Takes its freight fee from `parcel`, and the amounts agree: 1286.50 + 3.00 + 12.00 = 1301.50.
 * Whoever changes one of them has to change `order_amount` too, as nothing here adds them up.
 */
const purchase = {
  ...parcel,
  order_id: '9102',
  type: '1',
  buy_type: 1,
  goods_name: '感冒灵颗粒两盒、退热贴一盒、电子体温计一支，如果没有这个牌子就买药师推荐的，要有发票',
  number: 4,
  goods_price: '1286.50',
  service_fee: '3.00',
  order_amount: '1301.50',
  address_info: '临禾区青澜街道青澜大道240号禾味产业园三号楼一层东侧',
  remarks: '孩子发烧，麻烦快一点。门口有狗，不咬人；电梯坏了，要走楼梯上五楼，东西放在门口的鞋柜上就行。',
}
/**
 * Spread into the errand cards; the last card goes without, and so has no handlers.
 */
const kept = { handleClick: () => toast('查看'), clickBtn: () => toast('接单') }

/**
 * The third card changes the purchase to the other `buy_type` and hides the bottom. The last has
 * only an id, so each other field of it is undefined.
 */
export const ErrandOrderCard = () => (
  <View style={styles.cards}>
    <ErrandTaskCard content={parcel} {...kept} />
    <Errand content={purchase} {...kept} buttonStatus={1} />
    <Errand content={{ ...purchase, buy_type: 2, goods_name: '一束花', is_insured: 2 }} {...kept} hideBottom />
    <Errand content={{ order_id: 1 }} />
  </View>
)

const route = {
  id: 7501,
  user_pic: picture('头像'),
  user_name: '小孟跑得快',
  evaluate_star: 4.9,
  set_out_time: '2026-12-25 07:10',
  departure_address: '柳浪新居',
  destination_address: '丰和广场',
  car_type: 2,
  car_classify_name: '两轮电动车',
  health_log: { temperature: '36.5℃', is_vaccine: 1, is_nuclein: 2 },
}
/**
 * Its `health_log` replaces that of `route` as a whole, since a spread doesn't merge nested
 * objects; a field left out here would be gone. The flags are text here and numbers there.
 */
const longRoute = {
  ...route,
  user_name: '临禾区青澜街道捎货互助队的老罗和他的朋友们',
  evaluate_star: '3.5',
  departure_address: '临禾区青澜街道青澜大道240号禾味产业园三号楼一层东侧装卸区',
  destination_address: '栖云市儿童公园东门停车场入口',
  car_type: '1',
  car_classify_name: '七座商务车',
  health_log: { temperature: '36.8℃', is_vaccine: '2', is_nuclein: '1' },
}

/**
 * The third card has an empty health log and zero stars, the fourth no log at all, which are two
 * different cases for the card. The bar at the end stands alone, with a flag that neither route
 * has and without `is_nuclein`.
 */
export const DeliveryRouteCard = () => (
  <View style={styles.cards}>
    <Route content={route} />
    <Route content={longRoute}>
      <Text style={[look.link, styles.kind]}>审核中</Text>
    </Route>
    <Route
      content={{ id: 1, evaluate_star: 0, departure_address: '汽车站', destination_address: '医院', health_log: {} }}
    />
    <Route content={{ id: 2, user_name: '老罗' }} />
    <CourierHealthBar content={{ temperature: '36.5℃', is_vaccine: 3 }} />
  </View>
)

const service = {
  id: 3101,
  activity_type: 1,
  cover_pic: picture('保洁'),
  service_name: '日常保洁两小时',
  goods_label: '自带工具，擦完再付',
  goods_price: '89.00',
  deal_num: 326,
  logo: picture('拖把'),
  shop_name: '青禾家政',
  shop_score: 4.5,
  distance: '1.2km',
}
/**
 * Has a price of five digits and a deal count of six, so that numbers as well as names compete for
 * the width.
 */
const longNames = {
  ...service,
  activity_type: 2,
  service_name: '开荒保洁，新房装修完第一次打扫，全屋除胶除漆点',
  goods_label: '三个师傅一天做完，窗户里外都擦，垃圾带下楼',
  goods_price: '12680.00',
  deal_num: 128086,
  shop_name: '青禾家政服务有限公司青澜大道第二分公司',
  distance: '128.5km',
}

/**
 * The widths go from 434 down to 344, with the same long names in most cards, to show where they
 * are cut. The activity type changes as well, and the last card has a `service_id` instead of an
 * `id` and no price or picture.
 */
export const ServiceGoodsCard = () => (
  <View style={styles.sheet}>
    <Service info={service} maxWidth={434} notShowDistance />
    <Service info={longNames} maxWidth={434} notShowDistance />
    <Service info={{ ...longNames, activity_type: 3 }} maxWidth={390} />
    <Service info={{ ...longNames, activity_type: 0 }} maxWidth={349} />
    <Service info={longNames} maxWidth={344} cover={200} />
    <Service info={{ service_id: 5, service_name: '修水管' }} maxWidth={434} notShowDistance />
  </View>
)

const goods = {
  goods_id: 801,
  id: 61,
  cover_pic: picture('雨伞'),
  goods_name: '折叠晴雨伞',
  goods_label: '一把能放进包里的伞',
  integral_num: 1200,
  stock: 12,
  exchange_num: 88,
}
/**
 * Keeps the ids, picture and numbers of `goods`; the rows below override the numbers where they
 * need large ones.
 */
const longGoods = {
  ...goods,
  goods_name: '澄溪禾味食品有限公司的青禾大米礼盒，十斤装，今年的新米，过年送人也拿得出手，全家都爱吃',
  goods_label: '当季新米，产地直发，收到不满意可以换',
}

/**
 * The index is written by hand and has to go up with the rows. Two rows are marked as one's own by
 * `isMy` and differ in `is_receive`, 1 and 2; only the second of them has an `activity_id`. The
 * last has a name and an id but no stock, points or picture.
 */
export const PointsGoodsRow = () => (
  <View style={styles.sheet}>
    <Points goodInfo={goods} index={0} />
    <Points goodInfo={{ ...longGoods, integral_num: 1280000 }} index={1} />
    <Points
      goodInfo={{ ...longGoods, stock: 10000, exchange_num: 88888 }}
      index={2}
      activity_type={4}
      activity_id={7}
    />
    <Points goodInfo={{ ...goods, is_receive: 1 }} index={3} isMy={1} activity_type={4} />
    <Points goodInfo={{ ...goods, is_receive: 2 }} index={4} isMy={1} activity_type={4} activity_id={7} />
    <Points goodInfo={{ goods_id: 802, goods_name: '抽纸' }} index={5} />
  </View>
)

const styles = StyleSheet.create({
  cards: { gap: SW(20), paddingHorizontal: SW(30) },
  sheet: { alignItems: 'center', backgroundColor: color.white },
  kind: { textAlign: 'right' },
})
