/*
 * The building blocks of a post: its author, its text, its media and its place. Each takes a post
 * whose fields may be missing and leaves out what it has no data for. Author, topics and pictures
 * answer presses of their own, apart from whatever surrounds them.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Icon, Photo } from '@/components/media/Picture'
import { showPictures } from '@/components/media/showPictures'
import { VideoThumbnail } from '@/components/media/VideoThumbnail'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { listOf } from '@/utils/values'
import type { CirclePost } from './CirclePost'

/**
 * Partial, so every block has to cope with absent fields, even those that `CirclePost` itself
 * requires.
 */
interface Props {
  post: Partial<CirclePost>
}

/**
 * `!!` turns an empty picture address into false. A bare empty string would otherwise be rendered
 * outside a `Text`, which React Native doesn't allow. The name is cut to one line, so a long one
 * can't make the row taller.
 */
export const PostAuthorRow = ({ post: { user_id, user_pic, user_name, publish_time } }: Props) => (
  <Pressable
    role="link"
    hitSlop={SW(8)}
    style={styles.author}
    onPress={() => NavigationService.navigate('UserDetails', { user_id })}
  >
    {!!user_pic && <Photo uri={user_pic} style={styles.avatar} />}
    <View style={styles.names}>
      <Text numberOfLines={1} style={[look.cardTitle, styles.name]}>
        {user_name}
      </Text>
      <Text style={look.time}>{publish_time}</Text>
    </View>
  </Pressable>
)

/** Its label, its topics and its words, as one text. */
export const PostText = ({ post, lines }: Props & { lines?: number }) => (
  <Text numberOfLines={lines} style={[look.body, styles.text]}>
    {!!post.share_cover_pic && <Icon picture={post.share_cover_pic} width={45} height={40} style={styles.label} />}
    {listOf(post.topic_info).map(({ topic_id: id, topic_name }) => (
      <Text
        key={id}
        role="link"
        style={look.link}
        onPress={() => NavigationService.navigate('HotSearchDetail', { id })}
      >
        {topic_name}{' '}
      </Text>
    ))}
    {post.discuss_desc}
  </Text>
)

/** Its pictures and videos, up to three in a row. A tile's `size` is in design units. */
export function PostMedia({ post, size = 195 }: Props & { size?: number }) {
  // Pictures come before videos, whatever their order in the post. A pressed picture opens the
  // viewer with all pictures and its own index, so the videos are not part of that series.
  // Pictures are keyed by position, which stays unique even if one address occurs twice.
  const pictures = listOf(post.discuss_pics)
  const videos = listOf(post.discuss_videos)
  // Returning null matters in a parent that spaces its children with `gap`: an empty view would
  // still take up a gap of its own.
  if (!pictures.length && !videos.length) return null
  return (
    // Sizes are rounded up, so only their own sum is sure to hold three.
    <View style={[styles.tiles, { width: 3 * SW(size) + 2 * GAP + 1 }]}>
      {pictures.map((uri, index) => (
        <Pressable key={index} role="button" aria-label="查看图片" onPress={() => showPictures(pictures, index)}>
          <Photo uri={uri} style={[styles.picture, { width: SW(size), height: SW(size) }]} />
        </Pressable>
      ))}
      {videos.map(({ path, video_pic }) => (
        <VideoThumbnail key={path} videoItem={{ file_path: path, video_cover_pic: video_pic }} videoWidth={size} />
      ))}
    </View>
  )
}

/**
 * Gives false without an address, so neither the icon nor an empty line is left behind.
 */
export const PostPlace = ({ post }: Props) =>
  !!post.publish_address && (
    <View style={styles.place}>
      <Icon picture="/zorGroup/addressGray.png" width={24} />
      <Text numberOfLines={1} style={[look.time, styles.address]}>
        {post.publish_address}
      </Text>
    </View>
  )

/**
 * Used both between the tiles and in the width computed for them, which must agree or the third
 * tile could wrap. `styles` reads it while the module loads, so it has to stay above it;
 * `PostMedia` reads it only when rendering.
 */
const GAP = SW(17)

/**
 * The shrinking names let a long one be cut instead of pushing past the row. The avatar's radius
 * of 35 is half its side of 70, which makes it a circle.
 */
const styles = StyleSheet.create({
  author: { flexShrink: 1, maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: SW(18) },
  avatar: { width: SW(70), height: SW(70), borderRadius: SW(35) },
  names: { flexShrink: 1, gap: SW(5) },
  name: { fontSize: ST(24) },
  text: { lineHeight: ST(42) },
  label: { marginRight: SW(10), verticalAlign: 'top' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', maxWidth: '100%', gap: GAP },
  picture: { borderRadius: SW(12) },
  place: { flexDirection: 'row', alignItems: 'center', gap: SW(8) },
  address: { flexShrink: 1 },
})
