/*
 * Draws one house type of a development as a card with its picture, numbered tag, name and area,
 * in a plain or an active form.
 */
import { StyleSheet, View } from 'react-native'
import { card, Tag } from '@/components/cards/listing'
import { Text } from '@/components/basics/Text'
import { Photo } from '@/components/media/Picture'
import { look } from '@/styles'
import { SW, twoDigits } from '@/utils/ScreenUtils'
import type { NewHouseTypeRecord } from './records'

interface Props {
  content: NewHouseTypeRecord
  /** Its place, counted from 1. */
  index: number
  /** Drawn larger. */
  isActive?: boolean
}

/**
 * Being active changes the tag's colour and the text styles as well as the size.
 */
export const NewBuiltHouseTypeCard = ({ content, index, isActive }: Props) => (
  <View style={[styles.card, isActive && styles.activeCard]}>
    <Photo uri={content.house_pic} style={[styles.picture, isActive && styles.activePicture]} />
    <Tag style={[styles.place, isActive ? card.orangeTag : card.themeTag]}>{twoDigits(index)}户型</Tag>
    <Text numberOfLines={1} style={isActive ? look.heading : look.cardTitle}>
      {content.house_type}
    </Text>
    <Text numberOfLines={1} style={isActive ? look.body : look.secondary}>
      面积：{content.house_area}㎡
    </Text>
  </View>
)

/**
 * The active styles lie over the plain ones and hold only what differs. Width grows from 258 to
 * 308 and the picture's height from 172 to 206, both by about a fifth, so the picture keeps its
 * proportions; change them together.
 */
const styles = StyleSheet.create({
  card: { gap: SW(12), width: SW(258) },
  activeCard: { width: SW(308) },
  picture: { height: SW(172), borderRadius: SW(12) },
  activePicture: { height: SW(206) },
  place: { alignSelf: 'flex-start' },
})
