/*
 * Draws one topic of a ranked list, with its description below where there is one. The caller
 * gives the position and the jump, so the row knows nothing of navigation and hands back just the
 * topic's id. The counts come from the same component as on the detail screen, which keeps their
 * wording alike.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Photo } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import type { CircleTopic } from '../../components/CircleTopic'
import { TopicCounts } from './TopicHead'

interface Props {
  itemInfo: CircleTopic
  /** Its place in the ranking, from 0. */
  index: number
  jumpDetail(id: Id): void
}

/**
 * The place shown is index + 1: index 2 shows 3 and still gets the leading colour, index 3 shows 4
 * and keeps the plain one.
 */
export const HotTopicRow = ({ itemInfo: topic, index, jumpDetail }: Props) => (
  <Pressable role="link" style={styles.row} onPress={() => jumpDetail(topic.id)}>
    <View style={styles.head}>
      <Photo uri={topic.topic_pic} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.title}>
          <View style={[styles.badge, index < 3 && styles.leading]}>
            <Text style={[look.time, styles.place]}>{index + 1}</Text>
          </View>
          <Text numberOfLines={1} style={[look.heading, styles.name]}>
            {topic.topic_name}
          </Text>
        </View>
        <TopicCounts topic={topic} />
      </View>
    </View>
    {!!topic.topic_desc && <Text style={[look.body, styles.description]}>{topic.topic_desc}</Text>}
  </Pressable>
)

/**
 * The badge has a minimum width instead of a fixed one, so that a place such as 10 can widen it.
 */
const styles = StyleSheet.create({
  row: { gap: SW(20), padding: SW(30), paddingRight: SW(50), borderBottomWidth: SW(12), borderColor: color.searchBgc },
  head: { flexDirection: 'row', alignItems: 'center', gap: SW(22) },
  picture: { width: SW(100), height: SW(100), borderRadius: SW(12) },
  texts: { flex: 1, gap: SW(15) },
  title: { flexDirection: 'row', alignItems: 'center', gap: SW(12) },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: SW(32),
    height: SW(32),
    paddingHorizontal: SW(6),
    borderRadius: SW(4),
    backgroundColor: color.numBoxColor,
  },
  leading: { backgroundColor: color.numBoxColorTwo },
  place: { color: color.white, fontWeight: '700' },
  name: { flexShrink: 1 },
  description: { color: color.textGrayColorFirst, lineHeight: ST(40) },
})
