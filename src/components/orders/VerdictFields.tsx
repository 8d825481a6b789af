import { StyleSheet, View } from 'react-native'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { Line } from '../cards/listing'
import { CountedTextArea } from '../forms/CountedTextArea'
import { StarRatingInput } from '../forms/StarRatingInput'
import { MultiImageUploader } from '../upload/MultiImageUploader'

export const UNTOUCHED = { evaluate_content: '', evaluate_pic: [] as string[], goods_score: 0 }
export type Verdict = typeof UNTOUCHED

interface StarsProps {
  /** What is judged: 商品评价. */
  title: string
  stars: number
  onChange(stars: number): void
}

export const StarsLine = ({ title, stars, onChange }: StarsProps) => (
  <Line style={styles.score}>
    <Text role="heading" style={look.heading}>
      {title}
    </Text>
    <StarRatingInput rating={stars} valueChanged={onChange} />
  </Line>
)

interface Props {
  title: string
  verdict: Verdict
  edit(to: (now: Verdict) => Partial<Verdict>): void
}

/** What a buyer says of one thing: stars, a text and pictures. */
export const VerdictFields = ({ title, verdict, edit }: Props) => (
  <>
    <StarsLine title={title} stars={verdict.goods_score} onChange={(goods_score) => edit(() => ({ goods_score }))} />
    <View style={styles.panel}>
      <CountedTextArea
        title="输入内容......"
        maxLength={200}
        value={verdict.evaluate_content}
        getText={({ nativeEvent: { text } }) => edit(() => ({ evaluate_content: text }))}
      />
    </View>
    <Text role="heading" style={look.heading}>
      添加图片
    </Text>
    <MultiImageUploader
      numShow
      imageList={verdict.evaluate_pic}
      imageAdd={(path) => edit((now) => ({ evaluate_pic: [...now.evaluate_pic, path] }))}
      closeImg={(gone) => edit((now) => ({ evaluate_pic: now.evaluate_pic.filter((_, at) => at !== gone) }))}
    />
  </>
)

const styles = StyleSheet.create({ score: { columnGap: SW(24) }, panel: { marginBottom: SW(16) } })
