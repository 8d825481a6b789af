import { StyleSheet, View } from 'react-native'
import { GoodsOrderApi } from '../../../api/GoodsOrderApi'
import { Page } from '../../../components/basics/Page'
import { GroupDiscussPlaceholder } from '../../../components/basics/Placeholders'
import { RatingStars } from '../../../components/basics/RatingStars'
import { Text } from '../../../components/basics/Text'
import { card, Cut, Line } from '../../../components/cards/listing'
import { Icon } from '../../../components/media/Picture'
import { OrderGoodsRow, type OrderGoods } from '../../../components/orders/OrderGoodsRow'
import { ReviewPictures, type Review } from '../../../components/orders/ReviewItem'
import { useLoad } from '../../../hooks/useLoad'
import { color, look } from '../../../styles'
import { ST, SW } from '../../../utils/ScreenUtils'
import { int, listOf, type Id } from '../../../utils/values'
import { ReviewerLine } from '../components/EvaluationItem'

interface OrderReview extends Review {
  shop_name?: string
  goods_evaluate_list?: (OrderGoods & Review & { evaluate_type?: Id })[]
}

/** By `evaluate_type`: here the server judges, not the stars. */
const WORDS: Record<number, string> = { 1: '好评', 2: '中评', 3: '差评' }

export default function LocalECommerceReview({ order_id }: { order_id: Id }) {
  const review = useLoad(() => GoodsOrderApi.getEvaluateDetailInfo<OrderReview>({ order_id }), [order_id])
  const { evaluate_time, shop_name, goods_evaluate_list } = review.data

  return (
    <Page {...review} skeleton={<GroupDiscussPlaceholder />}>
      <View style={styles.page}>
        <ReviewerLine userInfo={review.data} time={evaluate_time} />
        <Line>
          <Icon picture="/LocalECommerce/user/myShop.png" width={34} />
          <Cut style={look.cardTitle}>{shop_name}</Cut>
          <Icon picture="/LocalECommerce/order/more.png" width={12} height={22} />
        </Line>
        {listOf(goods_evaluate_list).map((goods, place) => (
          <View key={place} role="article" style={styles.verdict}>
            <View style={[card.frame, styles.goods]}>
              <OrderGoodsRow goodInfo={goods} type={1} />
            </View>
            <Line>
              <Text style={look.body}>评星：</Text>
              <RatingStars num={goods.goods_score} />
              <Text style={[look.body, styles.word]}>{WORDS[int(goods.evaluate_type)]}</Text>
            </Line>
            {!!goods.evaluate_content && <Text style={[look.body, styles.content]}>{goods.evaluate_content}</Text>}
            <ReviewPictures pictures={listOf(goods.evaluate_pic)} />
          </View>
        ))}
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({
  page: { gap: SW(28), padding: SW(30) },
  verdict: { gap: SW(20), marginBottom: SW(12) },
  goods: { paddingHorizontal: SW(20) },
  word: { color: color.orange },
  content: { lineHeight: ST(40) },
})
