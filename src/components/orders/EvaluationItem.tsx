/*
 * Draws one evaluation as a card, and exports the line about its reviewer, which `OrderReview`
 * puts at its head too. All data comes down through `content`; the only way back is the reply
 * button, which hands the same row to `handleReply`. No state is kept here, so after an answer the
 * button goes only when the owner passes a row with `reply_content` or with `is_reply` 1.
 */
import { StyleSheet, View } from 'react-native'
import { look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { isOne, listOf, type Id } from '@/utils/values'
import { RatingStars } from '../basics/RatingStars'
import { Text } from '../basics/Text'
import { OutlinedPill } from '../buttons/small'
import { card, Cut, Gap, Line } from '../cards/listing'
import { Photo } from '../media/Picture'
import { ReviewPictures, SellerReply, type ReviewRecord } from './ReviewItem'

export interface Evaluation extends ReviewRecord {
  evaluate_id: Id
  goods_name?: string
  /** 1 = the viewer may answer for the shop. */
  user_auth?: Id
  /** 1 = the shop has answered, be it without a word. */
  is_reply?: Id
}

/**
 * `Row` is the owner's own type, so `handleReply` gets its row back with whatever fields it has
 * beyond `Evaluation`.
 */
interface Props<Row> {
  content: Row
  /** In spite of its name, 1 shows the seller's reply, or the button for it. */
  hideBtn?: Id
  /**
   * The button that calls it needs three things: `hideBtn` is 1, `reply_content` is empty and
   * `is_reply` isn't 1. With `hideBtn` 1, no text and `is_reply` 1 there is no button, because a
   * wordless answer counts as one.
   */
  handleReply?(content: Row): void
}

/** An evaluation of a shop's goods or home services. Its pictures open over the screen. */
export const EvaluationItem = <Row extends Evaluation>({ content, hideBtn, handleReply }: Props<Row>) => (
  <View role="article" style={[card.column, card.frame, styles.box]}>
    <ReviewerLine userInfo={content} time={content.evaluate_time} />
    <Cut lines={2}>产品：{content.goods_name}</Cut>
    <Line>
      <Text style={look.secondary}>评星：</Text>
      <RatingStars num={content.goods_score} grade={content.goods_score} />
    </Line>
    {!!content.evaluate_content && <Text style={[look.body, styles.content]}>{content.evaluate_content}</Text>}
    <ReviewPictures pictures={listOf(content.evaluate_pic)} />
    {isOne(hideBtn) && <SellerReply text={content.reply_content} />}
    {isOne(hideBtn) && !content.reply_content && !isOne(content.is_reply) && (
      <Line>
        <Gap />
        <OutlinedPill title="回复" onPress={() => handleReply?.(content)} />
      </Line>
    )}
  </View>
)

interface Reviewer {
  /**
   * `review_time` stands in when `time` is absent or empty; a given `time` wins.
   */
  userInfo: { user_pic?: string; user_name?: string; review_time?: string }
  time?: string
}

/**
 * The gap pushes the time to the right edge. The time may not shrink, so a long name gives way
 * instead.
 */
export const ReviewerLine = ({ userInfo, time }: Reviewer) => (
  <Line>
    {!!userInfo.user_pic && <Photo uri={userInfo.user_pic} style={styles.avatar} />}
    <Cut style={look.cardTitle}>{userInfo.user_name}</Cut>
    <Gap />
    <Text style={[look.time, styles.time]}>{time || userInfo.review_time}</Text>
  </Line>
)

/**
 * The avatar's radius is half its side, 32 of 64, which makes it a circle; change them together.
 */
const styles = StyleSheet.create({
  box: { marginHorizontal: SW(30), marginTop: SW(20) },
  content: { lineHeight: ST(40) },
  avatar: { width: SW(64), height: SW(64), marginRight: SW(6), borderRadius: SW(32) },
  time: { flexShrink: 0 },
})
