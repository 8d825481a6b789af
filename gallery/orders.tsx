/*
 * Draws order, review, chat and housing components with fixed sample data, several states of one
 * side by side. An export here has the name of the component it shows, so the real one is imported
 * under a short alias such as `State` or `Stars`; without the alias the two names would clash.
 * Data flows one way, from the constants into props. StarRatingInput and LiveRoomChatList also
 * keep state, so that a press changes what they draw, and ReviewList is handed a loader instead of
 * rows.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { photo } from '../server/pictures/photo'
import { FamilyShopApi } from '@/api/FamilyShopApi'
import { ContactBar as Bar } from '@/components/bars/ContactBar'
import { DashLine as Dashes } from '@/components/basics/DashLine'
import { StarRating as Stars } from '@/components/basics/RatingStars'
import { Text } from '@/components/basics/Text'
import { HouseWantedCard } from '@/components/cards/HouseWantedCard'
import { StarRatingInput as StarInput } from '@/components/forms/StarRatingInput'
import { LiveRoomChatList as Chat } from '@/components/lists/LiveRoomChatList'
import { AutoCancelCountdown as State } from '@/components/orders/AutoCancelCountdown'
import { DeliveryInfoBlock as Delivery } from '@/components/orders/DeliveryInfoBlock'
import type { Evaluation } from '@/components/orders/EvaluationItem'
import { OrderGoodsRow as GoodsRow } from '@/components/orders/OrderGoodsRow'
import { OrderShops as Shops } from '@/components/orders/OrderShops'
import { ReceiverCard as Receiver } from '@/components/orders/ReceiverCard'
import { ReviewItem as Review } from '@/components/orders/ReviewItem'
import { ReviewList as Reviews } from '@/components/orders/ReviewList'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { ReplyUserButton as Reply } from '@/Views/LocalECommerce/components/ReplyUserButton'

/**
 * Position counts here: it is the id given to `photo`, and the samples below pick by it, so 0 is
 * the noodles, 1 the strawberries, 2 the cake and 4 the coffee. New names belong at the end.
 * `location.origin` is read once, as the module loads.
 */
const pictures = ['牛肉面', '草莓', '蛋糕', '自行车', '咖啡'].map((name, id) => location.origin + photo(name, id))

/**
 * The first two rows have the same status, once as a number and once as a string, and so have
 * their expiry times, so both forms get drawn. The cancelled rows differ only in
 * `cancel_order_type`, and the last row carries that field without being cancelled.
 */
const orders = [
  { order_status: 1, userTip: '待支付', order_expire_time: 1790 },
  { order_status: '1', userTip: '待支付', order_expire_time: '90050' },
  { order_status: 6, userTip: '已取消', cancel_order_type: 3 },
  { order_status: 6, userTip: '已取消', cancel_order_type: 0 },
  { order_status: 2, userTip: '待发货', order_expire_time: 600, cancel_order_type: 1 },
]

/**
 * The rows have no id, and two of them share status and tip, so the position is the key. That
 * holds because the list never changes order.
 */
export const AutoCancelCountdown = () => (
  <View testID="states" style={styles.head}>
    {orders.map((order, place) => (
      <State key={place} content={order} />
    ))}
  </View>
)

/**
 * Common base for the goods below. It has no picture and no id, so each use adds its own
 * `cover_pic`.
 */
const line = { goods_name: '招牌红烧牛肉面', goods_spec_name: '大碗 加辣', goods_price: '26.80', goods_num: 2 }

/**
 * In the last two rows the used and remaining write-offs add up to the `goods_num` of 2: 1 + 1 for
 * a half-used line, 2 + 0 for one used up.
 */
export const OrderGoodsRow = () => (
  <View style={styles.sheet}>
    <GoodsRow goodInfo={{ ...line, cover_pic: pictures[0] }} />
    <GoodsRow goodInfo={{ ...line, cover_pic: pictures[0], refund_status: 1 }} type={1} />
    <GoodsRow goodInfo={{ ...line, cover_pic: pictures[0], success_write_off_num: 1, write_off_surplus_num: 1 }} />
    <GoodsRow goodInfo={{ ...line, cover_pic: pictures[0], success_write_off_num: 2, write_off_surplus_num: 0 }} />
  </View>
)

/**
 * The index serves twice, as `goods_id` and as the place in `pictures`, so these names must keep
 * the order of the first three pictures. The cake, for example, gets id 2 and `pictures[2]`.
 * `line` is spread first so that `goods_name` replaces the shared one, while all three keep the
 * price of 26.80 and the quantity of 2.
 */
const [noodles, berries, cake] = ['招牌红烧牛肉面', '奶油草莓', '生日蛋糕'].map((goods_name, goods_id) => ({
  ...line,
  goods_id,
  goods_name,
  cover_pic: pictures[goods_id],
}))
/**
 * A set is a goods line that holds further lines. Its id 3 follows the ids 0 to 2 made above, so
 * none is used twice. The quantity of 2 is the set's own; berries and cake each bring another 2
 * from `line`.
 */
const suit = {
  goods_id: 3,
  cart_type: 2,
  suit_name: '生日套装',
  goods_price: '49.90',
  goods_num: 2,
  goods_list: [berries, cake],
}

/**
 * One shop holds a plain line and the other a set, so `goods_list` is drawn with both shapes.
 */
export const OrderShops = () => (
  <View style={styles.sheet}>
    <Shops
      title="代付订单"
      shops={[
        { shop_id: 301, shop_name: '老街面馆', goods_list: [noodles] },
        { shop_id: 302, shop_name: '甜时烘焙', goods_list: [suit] },
      ]}
    />
  </View>
)

/**
 * The phone is a string in the first card and a number in the second, whose long name and address
 * also show how the text wraps.
 */
export const ReceiverCard = () => (
  <View style={styles.cards}>
    <Receiver shopInfo={{ linkman: '周老师', phone: '13800001002', address_info: '临禾区文渊路96号二楼' }} />
    <Receiver
      shopInfo={{
        linkman: '一位名字很长很长很长很长的收件人',
        phone: 13900001046,
        address_info: '澄溪市临禾区青澜街道长风小区十二栋二单元601室，门口有一棵桂花树，没人在家请放到东门的快递柜',
      }}
    />
  </View>
)

/**
 * Steps come in two shapes, `AcceptStation` with `AcceptTime` and `name` with `time`. The second
 * block also goes without `info`, as an order has no courier there.
 */
export const DeliveryInfoBlock = () => (
  <View style={styles.sheet}>
    <Delivery
      info={{ express_company: '澄溪速运', express_code: 'CX20261226001' }}
      logistics={[
        { AcceptStation: '已签收，签收人：本人', AcceptTime: '2026-12-26 10:12:40' },
        {
          AcceptStation: '快件已到达临禾区青澜街道营业点，快递员正在派送，请保持电话畅通',
          AcceptTime: '2026-12-26 08:03:11',
        },
        { AcceptStation: '已揽收', AcceptTime: '2026-12-25 17:45:02' },
      ]}
    />
    <Delivery logistics={[{ name: '商家已接单', time: '12-26 11:20' }]} />
  </View>
)

export const DashLine = () => (
  <View style={styles.sheet}>
    <Dashes />
    <View style={styles.short}>
      <Dashes len={5} backgroundColor={color.orange} />
    </View>
  </View>
)

/**
 * Covers a number, numeric text with a worded grade, and no props at all.
 */
export const StarRating = () => (
  <View style={styles.sheet}>
    <Stars num={3.5} grade={3.5} />
    <Stars num="4" grade="4.0分" />
    <Stars />
  </View>
)

export function StarRatingInput() {
  // The rating lives here, not in the input: `setRating` has to feed the new value back, or the
  // `rating` handed down would stay 0.
  const [rating, setRating] = useState(0)
  return <StarInput rating={rating} valueChanged={setRating} />
}

/**
 * `service_id` comes after the spread of `asked`, so 7001 wins even if the list asks with an id of
 * its own. The fixed height of `styles.screen` gives the list a bounded space.
 */
export const ReviewList = () => (
  <View style={styles.screen}>
    <Reviews load={(asked) => FamilyShopApi.getGoodsEvaluateList<Evaluation[]>({ ...asked, service_id: 7001 })} />
  </View>
)

/**
 * The score arrives under a different field or type each time: the number 4.5, the string '0'
 * beside an `evaluate_score` of 3, and `service_score` alone. Pictures are five, an empty list,
 * then absent, and one reply is null.
 */
export const ReviewItem = () => (
  <View style={styles.reviews}>
    <Review
      groupInfo={{
        user_pic: pictures[1],
        user_name: '一位名字很长很长很长很长很长的买家',
        goods_score: 4.5,
        evaluate_time: '2026-12-24 18:30',
        evaluate_content: '送到的时候还是热的，分量很足，包装也仔细。家里老人和孩子都爱吃，下次还来。',
        evaluate_pic: pictures,
        reply_content: '谢谢您的喜欢，欢迎再来！',
      }}
    />
    <Review
      groupInfo={{
        user_pic: pictures[4],
        user_name: '周老师',
        goods_score: '0',
        evaluate_score: 3,
        evaluate_time: '2026-12-20 09:05',
        evaluate_content: '打扫得还算干净，就是晚到了半小时。',
        evaluate_pic: [],
        reply_content: null,
      }}
    />
    <Review
      tag="类型：合同文书 看合同"
      seller="商家"
      groupInfo={{
        user_pic: pictures[2],
        user_name: '小满',
        service_score: 5,
        evaluate_time: '2026-12-18 20:15',
        evaluate_content: '六页合同，画了三个圈，一个都没注意到。',
        reply_content: '签之前再问一次也行。',
      }}
    />
  </View>
)

const talk = [
  { fromNick: '小满', text: '小满进入直播间' },
  { fromNick: '周老师', text: '草莓今天下单，明天能送到吗？' },
  { fromNick: '阿青', text: '已拍两盒' },
]

export function LiveRoomChatList() {
  // Each press builds a new array, which is what makes React draw again; pushing into `talk` would
  // not. The list grows from 3 to 6 to 9, and the added messages are the same objects as before.
  const [list, setList] = useState(talk)
  return (
    <View style={styles.room}>
      <Chat list={list} />
      <Text role="button" style={look.link} onPress={() => setList([...list, ...talk])}>
        再来三条
      </Text>
    </View>
  )
}

/**
 * Leaves out the phone on purpose of contrast: the first bar below adds one, the second is drawn
 * without it and with `isHome`.
 */
const wanted = {
  id: 7,
  publish_type: 1,
  title: '求租两室一厅',
  linkman: '周老师',
  user_pic: pictures[4],
  residential_quarters: '长风小区',
  requirement: '近学校，能做饭',
  house_rent: '1800元/月',
}

export const ContactBar = () => (
  <View style={styles.posts}>
    <View>
      <HouseWantedCard info={wanted} />
      <Bar item={{ ...wanted, phone: '13800001002' }} />
    </View>
    <Bar item={wanted} isHome />
  </View>
)

/**
 * `atEnd` keeps the button at its own width on the right, where a column would otherwise stretch
 * it.
 */
export const ReplyUserButton = () => (
  <View style={[styles.sheet, styles.atEnd]}>
    <Reply order_id={2301} />
  </View>
)

/**
 * Can stand last because the components read it when they render, after the whole module has run.
 * The sample constants can't all move like this, since `pictures` and `line` are read while the
 * module loads.
 */
const styles = StyleSheet.create({
  head: { gap: SW(30), paddingVertical: SW(30), backgroundColor: '#0A97B4' },
  cards: { gap: SW(20) },
  posts: { gap: SW(20), paddingHorizontal: SW(30) },
  sheet: { gap: SW(40), padding: SW(30), backgroundColor: color.white },
  atEnd: { alignItems: 'flex-end' },
  short: { width: SW(100) },
  reviews: { paddingHorizontal: SW(30), backgroundColor: color.white },
  screen: { height: SH(1000) },
  room: { gap: SW(20), height: SW(660), padding: SW(30), backgroundColor: color.drakGray },
})
