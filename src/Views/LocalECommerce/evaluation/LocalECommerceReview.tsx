import { StyleSheet, View } from 'react-native'
import { GoodsOrderApi } from '../../../api/GoodsOrderApi'
import { Page } from '../../../components/basics/Page'
import { GroupDiscussPlaceholder } from '../../../components/basics/Placeholders'
import { Text } from '../../../components/basics/Text'
import { card, Cut, Line } from '../../../components/cards/listing'
import { Icon } from '../../../components/media/Picture'
import { ReviewerLine } from '../../../components/orders/EvaluationItem'
import { OrderGoodsRow, type OrderGoods } from '../../../components/orders/OrderGoodsRow'
import { ReviewGrade, ReviewPictures, type Review } from '../../../components/orders/ReviewItem'
import { useLoad } from '../../../hooks/useLoad'
import { look } from '../../../styles'
import { ST, SW } from '../../../utils/ScreenUtils'
import { listOf, type Id } from '../../../utils/values'

interface OrderReview extends Review {
  shop_name?: string
  goods_evaluate_list?: (OrderGoods & Review & { evaluate_type?: Id })[]
}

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
            <ReviewGrade label="评星：" stars={goods.goods_score} evaluate_type={goods.evaluate_type} />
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
  content: { lineHeight: ST(40) },
})
