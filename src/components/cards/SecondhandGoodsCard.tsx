/*
 * Draws one second-hand post as an upright card of fixed width: picture with tag, name, price with
 * read count, then the poster with the distance. The rules for the cover, tag, price and distance
 * come from `SecondhandPostCard`, so a change there shows here too. A press hands the post to
 * `jumpInfo`.
 */
import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { Photo } from '../media/Picture'
import { Avatar, card, Cut, Gap, Line } from './listing'
import { coverOf, distanceOf, PostTag, PostPrice, Views, type SecondhandPost } from './SecondhandPostCard'

interface Props<Post> {
  content: Post
  /**
   * Gets the very object passed as `content`, in the caller's own type, so fields beyond
   * `SecondhandPost` stay usable. Without it a press does nothing.
   */
  jumpInfo?(content: Post): void
}

/** A second-hand post in a grid of two columns. */
export const SecondhandGoodsCard = <Post extends SecondhandPost>({ content, jumpInfo }: Props<Post>) => (
  <Pressable role="link" style={[card.column, card.frame, styles.card]} onPress={() => jumpInfo?.(content)}>
    <View>
      <Photo uri={coverOf(content)} style={styles.picture} />
      <PostTag post={content} />
    </View>
    <Cut style={look.cardTitle}>{content.goods_name}</Cut>
    <Line>
      <PostPrice post={content} />
      <Gap />
      <Views post={content} />
    </Line>
    <Line>
      <Avatar uri={content.user_pic} />
      <Cut style={look.hint}>{content.username}</Cut>
      <Gap />
      <Text style={[look.time, styles.whole]}>{distanceOf(content)}</Text>
    </Line>
  </Pressable>
)

const styles = StyleSheet.create({
  card: { width: SW(330), padding: SW(12) },
  picture: { height: SW(288), borderRadius: SW(12) },
  whole: { flexShrink: 0 },
})
