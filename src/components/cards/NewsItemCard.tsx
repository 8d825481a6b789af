/*
 * Draws an article, a video, a notice or a post as a row of texts and a picture, and hands a press
 * to the caller. The first filled name among several fields becomes the title, so one card serves
 * items of different shape. On the home of an open platform it turns into a white card with a
 * square picture and other counts; elsewhere it is a plain row with a wide one. Items already read
 * are dimmed.
 */
import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { ButtonTexts } from '@/store/ButtonTexts'
import { useAppState } from '@/store/useAppState'
import { color, CommonStyles, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { Icon, Photo } from '../media/Picture'

/** An article, a video, a notice or a reader's post. Each has its own name for title and picture. */
export interface NewsItem {
  /**
   * Each item needs an `id` or a `notice_id`: the press passes on the first truthy one and asserts
   * that it is there, so the type checker won't report an item with neither.
   */
  id?: Id
  notice_id?: Id
  /**
   * The title tries `information_name`, then `notice_name`, then `news_name`; an empty string
   * counts as missing. The picture does the same with `information_pic` and `cover_pic`.
   */
  information_name?: string
  notice_name?: string
  news_name?: string
  information_pic?: string
  cover_pic?: string
  /** A small picture before the title. */
  share_cover_pic?: string
  read_num?: Id
  review_num?: Id
  /**
   * The white card shows this time alone. The plain row puts `upload_time` before it and drops
   * whichever is empty, so no stray spaces are left.
   */
  publish_time?: string
  upload_time?: string
  /** 1 an article, 2 a video. */
  news_type?: Id
  /** Taken down. */
  is_undercarriage?: Id
  is_read?: Id
}

interface Props<Item> {
  content: Item
  /** With the picture on the left the comments aren't counted. */
  imagePosi?: 'left' | 'right'
  /** Set means no line under it. */
  hasBottmLine?: boolean
  /** On the home of an open platform it is a white card. */
  isHome?: boolean
  /**
   * Gets the item in the caller's own type, so fields that this card doesn't know remain usable
   * there.
   */
  handleJumpInfo(id: Id, content: Item): void
}

export function NewsItemCard<Item extends NewsItem>(props: Props<Item>) {
  const { content, imagePosi, hasBottmLine, isHome, handleJumpInfo } = props
  // The hook stands before `&&` so that it runs on every render. With `isHome` first it would be
  // skipped whenever that is false, which breaks React's rule of calling hooks in the same order.
  const isCard = useAppState(ButtonTexts.getOpenPlatform) && isHome
  // The texts come first in the markup, so the picture is on the right by default and
  // `row-reverse` brings it to the left. There the comment count is left out in both looks.
  const isLeft = imagePosi === 'left'
  // The small picture is positioned absolutely and takes no room in the text. Eight no-break
  // spaces before the title indent its first line to make way for it, so its width of 45 and their
  // number belong together.
  const { share_cover_pic, read_num, review_num } = content
  return (
    <Pressable
      role="link"
      style={[
        isCard ? styles.card : styles.row,
        { flexDirection: isLeft ? 'row-reverse' : 'row' },
        !hasBottmLine && CommonStyles.borderLine_1px,
        isOne(content.is_read) && styles.read,
      ]}
      onPress={() => handleJumpInfo((content.id || content.notice_id)!, content)}
    >
      <View style={styles.texts}>
        {!!share_cover_pic && <Icon picture={share_cover_pic} width={45} height={40} style={styles.badge} />}
        <Text numberOfLines={2} style={[look.body, isCard ? styles.cardTitle : styles.title]}>
          {!!share_cover_pic && '\u00a0'.repeat(8)}
          {content.information_name || content.notice_name || content.news_name}
        </Text>
        {isCard ? (
          <View style={styles.facts}>
            {!isLeft && <Count picture="/home/News/rdtj_xiaoxi.png" count={review_num} />}
            <Count picture="/home/News/readNum.png" count={read_num} />
            <Time>{content.publish_time}</Time>
          </View>
        ) : (
          <View style={styles.facts}>
            <Count picture="/LocalInformation/readIcon.png" count={read_num} />
            {!isLeft && <Text style={look.time}>评论 {review_num}</Text>}
            <Time>{[content.upload_time, content.publish_time].filter(Boolean).join('  ')}</Time>
          </View>
        )}
      </View>
      <View style={[styles.picture, isCard ? styles.square : styles.wide]}>
        <Photo uri={content.information_pic || content.cover_pic} style={StyleSheet.absoluteFill} />
        {int(content.news_type) === 2 && <Icon picture="/LocalInformation/videoPlay.png" width={50} />}
        {isOne(content.is_undercarriage) && (
          <View style={[StyleSheet.absoluteFill, styles.veil]}>
            <Icon picture="/LocalInformation/offSelf.png" width={104} height={82} />
          </View>
        )}
      </View>
    </Pressable>
  )
}

/**
 * A count of 0 is shown as 0; a missing one leaves the picture alone.
 */
const Count = ({ picture, count }: { picture: string; count?: Id }) => (
  <View style={styles.count}>
    <Icon picture={picture} width={24} />
    <Text style={look.time}>{count}</Text>
  </View>
)

/**
 * `flex: 1` takes the width the counts leave over, so the time is aligned to the right edge and
 * cut to one line when short of room.
 */
const Time = ({ children }: { children?: string }) => (
  <Text numberOfLines={1} style={[look.time, styles.time]}>
    {children}
  </Text>
)

/**
 * `as const` keeps the literal types. As plain strings the two values would not fit the style
 * types once they are spread below.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const

/**
 * `veil` fills the picture's box and is drawn last, so it pales the photo and the play mark
 * beneath it. `picture` centres the play mark and clips the photo to its rounded corners.
 */
const styles = StyleSheet.create({
  row: { alignSelf: 'center', width: SW(690), gap: SW(24), paddingVertical: SW(24) },
  card: {
    gap: SW(20),
    marginHorizontal: SW(20),
    marginBottom: SW(20),
    padding: SW(20),
    borderRadius: SW(10),
    backgroundColor: color.white,
  },
  read: { opacity: 0.4 },
  texts: { flex: 1, justifyContent: 'space-between', gap: SW(8) },
  badge: { position: 'absolute' },
  title: { lineHeight: ST(44) },
  cardTitle: { lineHeight: ST(38), fontWeight: '500' },
  facts: { flexDirection: 'row', alignItems: 'center', gap: SW(20) },
  count: { flexDirection: 'row', alignItems: 'center', gap: SW(8) },
  time: { flex: 1, textAlign: 'right' },
  picture: { ...centred, borderRadius: SW(10), overflow: 'hidden' },
  square: { width: SW(120), height: SW(120) },
  wide: { width: SW(224), height: SW(156) },
  veil: { ...centred, backgroundColor: 'rgba(255, 255, 255, 0.4)' },
})
