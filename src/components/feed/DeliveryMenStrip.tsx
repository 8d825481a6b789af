/*
 * Draws a headed list of delivery people, one row each with photo, name, number of orders taken
 * and stars. It holds no state and shows the entries in the order given.
 */
import { StyleSheet, View } from 'react-native'
import { color, CommonStyles, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { RatingStars } from '../basics/RatingStars'
import { SectionTitle } from '../basics/SectionTitle'
import { Text } from '../basics/Text'
import { Photo } from '../media/Picture'

/**
 * Each field may be missing: without a name or an order count the row still stands, with that text
 * left blank.
 */
export interface DeliveryMan {
  user_pic?: string
  username?: string
  receive_order_num?: Id
  cargo_score?: Id
}

/**
 * The entries carry no id, so the index is the key. A score that is missing, null or empty counts
 * as 0 stars.
 */
export const DeliveryMenStrip = ({ list }: { list: DeliveryMan[] }) => (
  <View style={styles.strip}>
    <SectionTitle leftTitle="捎货达人" />
    {list.map((man, index) => (
      <View key={index} style={[styles.row, CommonStyles.borderLine_1px]}>
        <Photo uri={man.user_pic} style={styles.avatar} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={look.cardTitle}>
            {man.username}
          </Text>
          <Text style={look.hint}>接单量：{man.receive_order_num}</Text>
        </View>
        <RatingStars num={man.cargo_score || 0} />
      </View>
    ))}
  </View>
)

/**
 * The texts take the width left between avatar and stars, so a long name is cut instead of pushing
 * the stars out. The radius of 40 is half of 80, which makes the avatar round.
 */
const styles = StyleSheet.create({
  strip: { backgroundColor: color.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: SW(20), marginHorizontal: SW(30), paddingVertical: SW(20) },
  avatar: { width: SW(80), height: SW(80), borderRadius: SW(40) },
  texts: { flex: 1, gap: SW(4) },
})
