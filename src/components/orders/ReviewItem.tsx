import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, listOf, type Id } from '@/utils/values'
import { RatingStars } from '../basics/RatingStars'
import { Text } from '../basics/Text'
import { card, Cut, Gap, Line } from '../cards/listing'
import { Photo } from '../media/Picture'
import { showPictures } from '../media/showPictures'

export interface ReviewRecord {
  user_pic?: string
  user_name?: string
  /** For home services it may be called `evaluate_score`, for an expert's `service_score`. */
  goods_score?: Id
  service_score?: Id
  evaluate_score?: Id
  evaluate_time?: string
  evaluate_content?: string
  evaluate_pic?: string[]
  reply_content?: string | null
}

interface Props {
  groupInfo: ReviewRecord
  /** Which of the seller's offers it is about. */
  tag?: string
  seller?: string
  style?: StyleProp<ViewStyle>
}

/** What a buyer thinks of goods or a service, and the seller's reply. Its host keeps it off the edges. */
export function ReviewItem({ groupInfo: review, tag, seller, style }: Props) {
  const graded = Number(review.goods_score) || review.evaluate_score // an expert's is graded by the server alone
  return (
    <View role="article" style={[styles.review, card.hairline, style]}>
      <View style={styles.head}>
        <Photo uri={review.user_pic} style={styles.avatar} />
        <View style={styles.reviewer}>
          <Line>
            <Cut style={look.cardTitle}>{review.user_name}</Cut>
            <Gap />
            <Text style={[look.time, styles.time]}>{review.evaluate_time}</Text>
          </Line>
          <RatingStars num={graded ?? review.service_score} grade={graded} />
        </View>
      </View>
      {!!tag && <ReviewTag text={tag} />}
      {!!review.evaluate_content && <Text style={[look.body, styles.content]}>{review.evaluate_content}</Text>}
      <ReviewPictures pictures={listOf(review.evaluate_pic)} />
      <SellerReply text={review.reply_content} seller={seller} />
    </View>
  )
}

/** By `evaluate_type`: here the server judges, not the stars. */
const GRADES: Record<number, string> = { 1: '好评', 2: '中评', 3: '差评' }

interface Grade {
  label: string
  stars?: Id
  evaluate_type?: Id
}

export const ReviewGrade = ({ label, stars, evaluate_type }: Grade) => (
  <Line>
    <Text style={look.body}>{label}</Text>
    <RatingStars num={stars} />
    <Text style={[look.body, styles.grade]}>{GRADES[int(evaluate_type)]}</Text>
  </Line>
)

export const ReviewTag = ({ text }: { text: string }) => <Text style={[look.time, styles.tag]}>{text}</Text>

export const ReviewPictures = ({ pictures }: { pictures: string[] }) =>
  pictures.length > 0 && (
    <View style={styles.pictures}>
      {pictures.map((uri, index) => (
        <Pressable
          key={index}
          role="button"
          aria-label={`查看图片${index + 1}`}
          onPress={() => showPictures(pictures, index)}
        >
          <Photo uri={uri} style={styles.picture} />
        </Pressable>
      ))}
    </View>
  )

export const SellerReply = ({ text, seller = '卖家' }: { text?: string | null; seller?: string }) =>
  !!text && (
    <Text style={[look.secondary, styles.reply]}>
      {seller}回复：{text}
    </Text>
  )

const styles = StyleSheet.create({
  review: { gap: SW(16), paddingVertical: SW(24) },
  head: { flexDirection: 'row', alignItems: 'center', gap: SW(16) },
  avatar: { width: SW(76), height: SW(76), borderRadius: SW(38) },
  reviewer: { flex: 1, gap: SW(6) },
  time: { flexShrink: 0 },
  grade: { color: color.orange },
  tag: {
    alignSelf: 'flex-start',
    paddingVertical: SW(6),
    paddingHorizontal: SW(14),
    borderRadius: SW(8),
    overflow: 'hidden',
    backgroundColor: color.inputBackground,
  },
  content: { lineHeight: ST(40) },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: SW(12) },
  picture: { width: SW(195), height: SW(195), borderRadius: SW(12) },
  reply: {
    padding: SW(20),
    borderRadius: SW(12),
    overflow: 'hidden',
    backgroundColor: color.inputBackground,
    lineHeight: ST(34),
  },
})
