/*
 * Draws a second-hand post as a row, in a framed or an open layout, and exports the small pieces
 * that other cards of such posts reuse. `useOpenLayout` picks the layout from `isHome`, and nearly
 * every part of the row then depends on that one answer. The helpers below turn the raw fields
 * into a word, a picture path or a distance, so that all users show the same post alike.
 */
import { StyleSheet, View, type TextStyle } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { Icon, Photo } from '../media/Picture'
import { Avatar, card, Cut, Gap, joined, Labels, Line, OrangeFlag, Tag, useOpenLayout } from './listing'

/**
 * The numbers may arrive as numbers or as texts, so compare them through `int` or `isOne` and not
 * with a bare `===`.
 */
export interface SecondhandPost {
  goods_id: Id
  goods_name?: string
  /** None for what is wanted and was posted without. */
  goods_pic?: string
  /** 1 goods, 2 cars. */
  goods_type?: Id
  /** 1 for sale, else wanted. */
  publish_type?: Id
  label_name?: string[]
  car_classify?: string
  car_color?: string
  /** 1 negotiable, 2 with a price. */
  is_meet_discuss?: Id
  goods_price?: Id
  user_pic?: string
  username?: string
  /** A text, or 0 for none. */
  distance?: Id
  read_num?: Id
}

interface Props {
  content: SecondhandPost
  /** 1 goods, 2 cars. */
  goods_type?: Id
  /** In design units. */
  width?: number
  /** Without the frame. */
  removeShodow?: boolean
  /** The picture stands at the right. */
  isReverse?: boolean
  isHome?: boolean
  jumpInfo?(content: SecondhandPost): void
}

export function SecondhandPostCard({ content, goods_type, width, removeShodow, isReverse, isHome, jumpInfo }: Props) {
  // The open layout is 640 wide instead of 690 unless `width` is given, and there `removeShodow`
  // changes nothing, as the frame is gone anyway. The word for sale or wanted moves from the
  // picture's corner to a flag beside the name, which is cut to one line.
  const isOpen = useOpenLayout(isHome)
  // Falsy when there is nothing to show. The open layout joins it to the user's name, the framed
  // one puts it at the end of the last line.
  const distance = distanceOf(content)
  // Made once because its place differs: beside the price in the framed layout, beside the user in
  // the open one. Passing `undefined` lets the default picture of `Views` apply.
  const views = <Views post={content} picture={isOpen ? '/home/NewYear/readIcon.png' : undefined} />

  return (
    <Pressable
      role="link"
      style={[
        card.row,
        styles.card,
        { width: SW(width ?? (isOpen ? 640 : 690)) },
        isOpen ? styles.flush : !removeShodow && card.frame,
        isReverse && styles.reversed,
      ]}
      onPress={() => jumpInfo?.(content)}
    >
      <View>
        <Photo uri={coverOf(content)} style={[styles.picture, isOpen && styles.narrow]} />
        {!isOpen && <PostTag post={content} />}
      </View>
      <View style={card.beside}>
        <Line>
          <Cut lines={isOpen ? 1 : 2} style={look.cardTitle}>
            {content.goods_name}
          </Cut>
          {isOpen && <OrangeFlag>{offerOf(content)}</OrangeFlag>}
        </Line>
        <Labels texts={content.label_name} most={isOpen ? 3 : undefined} style={!isOpen && card.outlinedTag} />
        {int(goods_type) === 2 && <Cut>车型：{joined('  |  ', content.car_classify, content.car_color)}</Cut>}
        <Line style={isOpen && [card.hairline, styles.ruled]}>
          <PostPrice post={content} />
          <Gap />
          {!isOpen && views}
        </Line>
        <Line>
          <Avatar uri={content.user_pic} />
          <Cut style={look.hint}>{joined('·', content.username, isOpen && distance)}</Cut>
          <Gap />
          {isOpen ? views : !!distance && <Text style={look.time}>{distance}</Text>}
        </Line>
      </View>
    </Pressable>
  )
}

interface Post {
  /** Only lists have one picture alone. */
  post: Omit<SecondhandPost, 'goods_pic'>
}

/**
 * Whatever is not 1, a missing type included, reads as wanted. `PostTag` picks its colour by the
 * same test, so change both together.
 */
export const offerOf = (post: Post['post']) => (isOne(post.publish_type) ? '出售' : '求购')

/** Without a picture of its own, the sign of its kind. */
export const coverOf = ({ goods_pic, goods_type }: SecondhandPost) =>
  goods_pic || `/scondHandMarket/${int(goods_type) === 2 ? 'unSelectCar' : 'unSelectGoods'}.png`

/**
 * Both 0 and '0' give false. A text such as '1.2km' becomes NaN, which is not 0, and so is
 * returned as it stands.
 */
export const distanceOf = ({ distance }: SecondhandPost) => Number(distance) !== 0 && distance

/** Over the picture's corner, unless it has another style. */
export const PostTag = ({ post, style = card.cornerTag }: Post & { style?: TextStyle }) => (
  <Tag style={[style, !isOne(post.publish_type) && styles.wanted]}>{offerOf(post)}</Tag>
)

/**
 * The price is shown as it came, and the currency sign appears only when `is_meet_discuss` is 2.
 * It does not shrink beside its neighbours, but `maxWidth` stops it at the width of its line.
 */
export const PostPrice = ({ post, style }: Post & { style?: TextStyle }) => (
  <Text numberOfLines={1} style={[look.price, styles.whole, style]}>
    {int(post.is_meet_discuss) === 2 && <Text style={card.yuan}>￥</Text>}
    {post.goods_price}
  </Text>
)

/**
 * Returns two siblings without a box of their own, so the parent must be a row to set the icon and
 * the count side by side.
 */
export const Views = ({ post, picture = '/LocalInformation/readIcon.png' }: Post & { picture?: string }) => (
  <>
    <Icon picture={picture} width={28} />
    <Cut style={look.time}>{post.read_num}</Cut>
  </>
)

/**
 * Later entries of a style list win, so `narrow` has to follow `picture`: it replaces the width of
 * 230 with 170 and keeps the height of 230.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'center' },
  flush: { paddingHorizontal: 0 },
  reversed: { flexDirection: 'row-reverse' },
  picture: { width: SW(230), height: SW(230), borderRadius: SW(12) },
  narrow: { width: SW(170) },
  wanted: card.orangeTag,
  whole: { flexShrink: 0, maxWidth: '100%' },
  ruled: { paddingBottom: SW(10) },
})
