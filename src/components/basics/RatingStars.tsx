import { StyleSheet, View } from 'react-native'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { Icon } from '../media/Picture'
import { Text } from './Text'

interface Props {
  num?: Id
  /** The score that the word after the stars judges; no word without it. */
  grade?: Id
  textColor?: string
}

/** A score from 0 to 5, and what it means in a word. */
export const RatingStars = ({ num, grade, textColor }: Props) => (
  <Stars num={num} label={wordOf(int(grade))} textColor={textColor} />
)

/** The same stars with the `grade` as it is, "4.8". Without a score they are empty. */
export const StarRating = ({ num, grade }: Pick<Props, 'num' | 'grade'>) => (
  <Stars num={num || 0} label={String(grade ?? '')} />
)

const Stars = ({ num, label, textColor = color.orange }: Omit<Props, 'grade'> & { label: string }) => (
  <View role="img" aria-label={`评分${num ?? '暂无'}`} style={styles.row}>
    {[1, 2, 3, 4, 5].map((place) => (
      <Icon key={place} picture={starOf(place, parseFloat(String(num)))} width={34} />
    ))}
    {!!label && <Text style={[look.body, { color: textColor }]}>{label}</Text>}
  </View>
)

/** Any fraction counts as a half. */
function starOf(place: number, score: number) {
  if (Number.isNaN(score)) return undefined
  if (place <= score) return '/moxBenefits/xing_select.png'
  return `/${place < score + 1 ? 'common/halfXing' : 'moxBenefits/xing'}.png`
}

function wordOf(grade: number) {
  if (grade >= 4) return '好评'
  if (grade >= 3) return '中评'
  return grade < 3 ? '差评' : ''
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 0, columnGap: SW(10) },
})
