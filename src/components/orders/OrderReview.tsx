/*
 * Shows a finished review of an order: who wrote it and when, the shop, then a verdict for each
 * thing judged. The head reads from `review`, while stars, words, pictures and the seller's reply
 * come from each entry of `goods`. How the judged thing itself looks is left to the owner's
 * `draw`, so the page needs to know only the fields of `Judgement`.
 */
import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { listOf, type Id } from '@/utils/values'
import { Page } from '../basics/Page'
import { GroupDiscussPlaceholder } from '../basics/Placeholders'
import { Text } from '../basics/Text'
import { card, Cut, Line } from '../cards/listing'
import { Icon } from '../media/Picture'
import { ReviewerLine } from './EvaluationItem'
import { ReviewGrade, ReviewPictures, SellerReply, type ReviewRecord } from './ReviewItem'

/** How one thing was judged. */
export interface Judgement extends ReviewRecord {
  /**
   * Goes to `ReviewGrade` together with the stars of the same entry.
   */
  evaluate_type?: Id
}

/**
 * Takes what `Page` takes except `children`, which are built here. The rest is spread before
 * `skeleton`, so a skeleton passed by the owner is overridden.
 */
interface Props<Goods> extends Omit<ComponentProps<typeof Page>, 'children'> {
  review: ReviewRecord & { shop_name?: string }
  /**
   * Drawn in the given order and keyed by position. When empty, only the reviewer and the shop are
   * left.
   */
  goods: Goods[]
  /** Draws the row of what was judged. */
  draw(goods: Goods): ReactNode
}

/** The page on which a customer reads what they have said of an order. */
export const OrderReview = <Goods extends Judgement>({ review, goods, draw, ...loaded }: Props<Goods>) => (
  <Page {...loaded} skeleton={<GroupDiscussPlaceholder />}>
    <View style={styles.page}>
      <ReviewerLine userInfo={review} time={review.evaluate_time} />
      <Line>
        <Icon picture="/LocalECommerce/user/myShop.png" width={34} />
        <Cut style={look.cardTitle}>{review.shop_name}</Cut>
        <Icon picture="/LocalECommerce/order/more.png" width={12} height={22} />
      </Line>
      {goods.map((one, place) => (
        <View key={place} role="article" style={styles.verdict}>
          <View style={[card.frame, styles.goods]}>{draw(one)}</View>
          <ReviewGrade label="评星：" stars={one.goods_score} evaluate_type={one.evaluate_type} />
          {!!one.evaluate_content && <Text style={[look.body, styles.content]}>{one.evaluate_content}</Text>}
          <ReviewPictures pictures={listOf(one.evaluate_pic)} />
          <SellerReply text={one.reply_content} />
        </View>
      ))}
    </View>
  </Page>
)

/**
 * The verdict's margin adds to the page's gap: 28 + 12 = 40 between two verdicts, against 28
 * between the lines of the head, which sets the verdicts apart.
 */
const styles = StyleSheet.create({
  page: { gap: SW(28), padding: SW(30) },
  verdict: { gap: SW(20), marginBottom: SW(12) },
  goods: { paddingHorizontal: SW(20) },
  content: { lineHeight: ST(40) },
})
