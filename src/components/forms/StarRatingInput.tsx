import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { Icon } from '../media/Picture'

interface Props {
  /** 0 before the first press. */
  rating: number
  valueChanged(rating: number): void
}

/** One to five whole stars. Its owner keeps the score. */
export const StarRatingInput = ({ rating, valueChanged }: Props) => (
  <View role="radiogroup" aria-label="评分" style={styles.row}>
    {[1, 2, 3, 4, 5].map((stars) => (
      <Pressable
        key={stars}
        role="radio"
        aria-label={`${stars}星`}
        aria-checked={stars === rating}
        style={styles.star}
        onPress={() => valueChanged(stars)}
      >
        <Icon picture={stars <= rating ? '/moxBenefits/xing_select.png' : '/moxBenefits/xing.png'} width={44} />
      </Pressable>
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // The gaps belong to the stars, so that no press falls between two.
  star: { alignItems: 'center', justifyContent: 'center', width: 36, height: 44 },
})
