/*
 * Shows a post by somebody who is looking for a home to rent or to buy. Whether it is to rent
 * decides the tag or picture and whether the wish names a price or an area. The estate and the
 * wish are built once and placed differently by the two layouts; the review status and the
 * poster's picture appear in the ordinary layout alone.
 */
import { StyleSheet } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { Review } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'
import { Avatar, card, Cut, Gap, Line, Tag, useOpenLayout } from './listing'

/**
 * Each field is optional, and the captions are printed even where their value is missing.
 */
export interface HouseWantedPost {
  /** 1 to rent, else to buy. */
  publish_type?: Id
  title?: string
  linkman?: string
  user_pic?: string
  residential_quarters?: string
  requirement?: string
  house_rent?: Id
  house_area?: Id
  examine_status?: Id
}

/**
 * A status other than these three finds no entry, and the review text stays blank.
 */
const REVIEW: Record<number, string> = { 1: '待审核', 2: '审核通过', 3: '审核拒绝' }

interface Props {
  info: HouseWantedPost
  /**
   * Passed to `useOpenLayout` to choose the layout.
   */
  isHome?: boolean
  /** Of the wishes at most; 0 shows them whole. */
  lines?: number
  /**
   * Without it the card has no link role and a press does nothing.
   */
  jumpPage?(): void
}

/**
 * `lines` limits the requirement in the ordinary layout; the open layout always cuts it at two.
 */
export function HouseWantedCard({ info, isHome, lines = 0, jumpPage }: Props) {
  const isOpen = useOpenLayout(isHome)
  // A `publish_type` of 1 with a `house_rent` of 1500 gives "价格：1500", and the open layout puts
  // "期望" in front. Any other type shows `house_area` after "面积：" instead, so a rent given with
  // such a post is not shown.
  const toRent = isOne(info.publish_type)
  const review = int(info.examine_status)
  const estate = <Cut>意向小区：{info.residential_quarters}</Cut>
  const wish = (
    <Text style={look.secondary}>
      {isOpen && '期望'}
      {toRent ? '价格：' : '面积：'}
      <Text style={card.price}>{toRent ? info.house_rent : info.house_area}</Text>
    </Text>
  )

  return (
    <Pressable role={jumpPage && 'link'} style={[card.column, card.hairline]} onPress={() => jumpPage?.()}>
      {isOpen ? (
        <>
          <Line>
            <Cut style={look.cardTitle}>{info.linkman}</Cut>
            <Icon
              picture={toRent ? '/home/News/SeekingRent@2x.png' : '/home/News/wantToBuy@2x.png'}
              width={72}
              height={32}
            />
          </Line>
          {estate}
          <Cut lines={2}>求租要求：{info.requirement}</Cut>
          {wish}
        </>
      ) : (
        <>
          <Line>
            <Tag style={card.themeTag}>{toRent ? '求租' : '求购'}</Tag>
            <Cut style={look.cardTitle}>{info.title}</Cut>
            <Gap />
            <Text style={[look.hint, styles.review, review === Review.refused && styles.refused]}>
              {REVIEW[review]}
            </Text>
          </Line>
          <Line>
            <Avatar uri={info.user_pic} />
            <Cut>{info.linkman}</Cut>
            <Gap />
            {wish}
          </Line>
          {estate}
          <Cut lines={lines}>要求：{info.requirement}</Cut>
        </>
      )}
    </Pressable>
  )
}

/**
 * `refused` stands last in the style list, so its orange wins over the colour of the hint.
 * `flexShrink: 0` keeps the status whole beside a long title.
 */
const styles = StyleSheet.create({
  review: { flexShrink: 0 },
  refused: { color: color.orange },
})
