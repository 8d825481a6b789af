/*
 * Draws the hot topics as tiles, two in a row, ending with a link to the full list. While loading,
 * five placeholders and that link make six tiles, or three full rows. The link doesn't depend on
 * the data: with no topics it is the only tile left.
 */
import { StyleSheet, View } from 'react-native'
import { ImgContent } from '@/components/basics/Placeholders'
import { SectionTitle } from '@/components/basics/SectionTitle'
import { Text } from '@/components/basics/Text'
import { Icon, Photo } from '@/components/media/Picture'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { CircleTopic } from '../../components/CircleTopic'

/** The topics of the day, two in a row, and the way to all others. */
export const HotTopics = ({ topics, isLoading }: { topics: CircleTopic[]; isLoading: boolean }) => (
  <View>
    <SectionTitle leftTitle={t('hotTopics')} />
    <View style={styles.tiles}>
      {isLoading && [1, 2, 3, 4, 5].map((place) => <TilePlaceholder key={place} />)}
      {topics.map((topic) => (
        <Tile key={topic.id} {...topic} />
      ))}
      <Pressable
        role="link"
        style={[styles.tile, styles.more]}
        onPress={() => NavigationService.navigate('MoreHotSearch')}
      >
        <Text style={look.link}>{t('moreTopics')}</Text>
        <Icon picture="/zorGroup/themeBack.png" width={24} />
      </Pressable>
    </View>
  </View>
)

/**
 * Gets the topic's fields as its props; `id` is passed on as the parameter of the topic's screen.
 */
const Tile = ({ id, topic_name, topic_pic }: CircleTopic) => (
  <Pressable role="link" style={styles.tile} onPress={() => NavigationService.navigate('HotSearchDetail', { id })}>
    <Photo uri={topic_pic} style={styles.picture} />
    <Text numberOfLines={1} style={[look.body, styles.name]}>
      {topic_name}
    </Text>
  </Pressable>
)

/**
 * Shares the style of a real tile, so it takes up the same half row and height, and a topic that
 * replaces it doesn't shift the layout.
 */
const TilePlaceholder = () => (
  <View style={styles.tile}>
    <ImgContent width={72} height={72} radius={12} />
    <ImgContent width={180} height={28} radius={6} />
  </View>
)

/**
 * Two tiles of 50% fill a row exactly. A gap between tiles would push the second onto a line of
 * its own, so spacing belongs inside the tile.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: SW(30) },
  tile: { flexDirection: 'row', alignItems: 'center', gap: SW(18), width: '50%', height: SW(90) },
  more: { gap: SW(6) },
  picture: { width: SW(72), height: SW(72), borderRadius: SW(12) },
  name: { width: SW(240) },
})
