import { StyleSheet, View } from 'react-native'
import { Pressable } from '../../platform/Pressable'
import { color, look } from '../../styles'
import { SW } from '../../utils/ScreenUtils'
import { int, isOne, type Id } from '../../utils/values'
import { Text } from '../basics/Text'
import { Icon, Photo } from '../media/Picture'
import { Avatar, card, Cut, Gap, joined, Labels, Line, OrangeFlag, Tag, useOpenLayout } from './listing'

export interface SecondhandPost {
  goods_id: Id
  goods_name?: string
  goods_pic?: string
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
  const isOpen = useOpenLayout(isHome)
  const isForSale = isOne(content.publish_type)
  const offer = isForSale ? '出售' : '求购'
  const distance = Number(content.distance) !== 0 && content.distance
  const views = (
    <>
      <Icon picture={isOpen ? '/home/NewYear/readIcon.png' : '/LocalInformation/readIcon.png'} width={28} />
      <Text style={look.time}>{content.read_num}</Text>
    </>
  )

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
        <Photo uri={content.goods_pic} style={[styles.picture, isOpen && styles.narrow]} />
        {!isOpen && <Tag style={[card.cornerTag, !isForSale && styles.wanted]}>{offer}</Tag>}
      </View>
      <View style={card.beside}>
        <Line>
          <Cut lines={isOpen ? 1 : 2} style={look.cardTitle}>
            {content.goods_name}
          </Cut>
          {isOpen && <OrangeFlag>{offer}</OrangeFlag>}
        </Line>
        <Labels texts={content.label_name} most={isOpen ? 3 : undefined} style={!isOpen && card.outlinedTag} />
        {int(goods_type) === 2 && <Cut>车型：{joined('  |  ', content.car_classify, content.car_color)}</Cut>}
        <Line style={isOpen && [card.hairline, styles.ruled]}>
          <Cut style={look.price}>
            {int(content.is_meet_discuss) === 2 && <Text style={card.yuan}>￥</Text>}
            {content.goods_price}
          </Cut>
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

const styles = StyleSheet.create({
  card: { alignSelf: 'center' },
  flush: { paddingHorizontal: 0 },
  reversed: { flexDirection: 'row-reverse' },
  picture: { width: SW(230), height: SW(230), borderRadius: SW(12) },
  narrow: { width: SW(170) },
  wanted: { color: color.white, backgroundColor: color.blue_2 },
  ruled: { paddingBottom: SW(10) },
})
