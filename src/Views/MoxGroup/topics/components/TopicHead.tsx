/*
 * Draws the picture, name and counts of a topic, and a placeholder of the same layout for the time
 * before it has loaded. TopicCounts also serves the rows of the topic list by itself.
 */
import { StyleSheet, View } from 'react-native'
import { ImgContent } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { Photo } from '@/components/media/Picture'
import { t } from '@/i18n'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { CircleTopic } from '../../components/CircleTopic'

interface Props {
  /**
   * Partial, so that a topic with fields still missing can be drawn.
   */
  topic: Partial<CircleTopic>
}

export const TopicHead = ({ topic }: Props) => (
  <View style={styles.head}>
    <Photo uri={topic.topic_pic} style={styles.picture} />
    <View style={styles.texts}>
      <Text role="heading" numberOfLines={2} style={look.title}>
        {topic.topic_name}
      </Text>
      <TopicCounts topic={topic} />
    </View>
  </View>
)

/**
 * A count that is null or undefined reads as 0.
 */
export const TopicCounts = ({ topic }: Props) => (
  <View style={styles.counts}>
    <Text style={look.hint}>{`${topic.read_num ?? 0}${t('read')}`}</Text>
    <Text style={look.hint}>{`${topic.focus_num ?? 0}${t('discuss')}`}</Text>
  </View>
)

/**
 * Shares its styles with TopicHead and repeats the picture's 128 and radius of 12; change them
 * together, or the content shifts when the topic arrives.
 */
export const TopicPlaceholder = () => (
  <View style={styles.head}>
    <ImgContent width={128} height={128} radius={12} />
    <View style={styles.texts}>
      <ImgContent width={260} height={36} radius={6} />
      <ImgContent width={340} height={24} radius={6} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(32),
    paddingHorizontal: SW(30),
    paddingVertical: SW(28),
    borderBottomWidth: SW(2),
    borderColor: color.borderBottomColor,
  },
  picture: { width: SW(128), height: SW(128), borderRadius: SW(12) },
  texts: { flex: 1, gap: SW(20) },
  counts: { flexDirection: 'row', gap: SW(40) },
})
