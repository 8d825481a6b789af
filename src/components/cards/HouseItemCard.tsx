/*
 * Draws a home, a commercial property or a development as a list row, and a matching placeholder
 * for the time before there is data. The words come from `houseTexts` unless the caller passes its
 * own; the kind and the layout then decide which tags stand by the title and whether the labels go
 * above or below the details. A press goes to the caller's handler with the item and the type as
 * they were given.
 */
import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { HouseRouteKind } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { ImgContent, Paragraph } from '../basics/Placeholders'
import { Text } from '../basics/Text'
import { Photo } from '../media/Picture'
import { houseTexts, type HouseListItem, type HouseTexts } from './houseTexts'
import { card, Cut, joined, Labels, Line, Marker, OrangeFlag, Tag, useOpenLayout } from './listing'

export type { HouseListItem }

interface Props {
  content: HouseListItem
  /** A `HouseRouteKind`; 5 is a transfer too. */
  type: Id
  /**
   * Handed to `useOpenLayout`, whose answer picks between the two layouts.
   */
  isHome?: boolean
  hasBline?: boolean
  /** In place of what a list says of it. */
  texts?: HouseTexts
  /** How many labels it shows at most. */
  maxLableLen?: number
  /**
   * Navigation is left to the caller: without a handler a press does nothing.
   */
  handleClick?(content: HouseListItem, type: Id): void
}

/**
 * These kinds are compared by size as well as by equality (`<= rental`, `>= newDevelopment`), so
 * their numeric order matters. Renumbering them would change which tags appear and where the
 * labels stand.
 */
const { secondHandHome, rental, commercial, newDevelopment } = HouseRouteKind

/**
 * The default for `texts` is worked out from `content` and `type`, which must therefore stand
 * before it in the pattern. It applies when `texts` is undefined, so a caller's own texts replace
 * the whole set and are not merged with it.
 */
export function HouseItemCard({
  content,
  type,
  isHome,
  hasBline,
  texts = houseTexts(content, int(type)),
  maxLableLen = 3,
  handleClick,
}: Props) {
  // The labels are built once and placed under two opposite conditions, so they appear in exactly
  // one of the two spots. Below the details they stand in the open layout alone, for kinds under
  // `newDevelopment`.
  const isOpen = useOpenLayout(isHome)
  const kind = int(type)
  const { title, details, price, besidePrice } = texts
  const labels = <Labels texts={content.label_name} most={maxLableLen} />
  const labelsComeFirst = !isOpen || kind >= newDevelopment

  return (
    <Pressable role="link" style={[card.row, hasBline && card.hairline]} onPress={() => handleClick?.(content, type)}>
      <View>
        <Photo uri={content.covers} style={isOpen ? styles.upright : styles.cover} />
        {!isOpen && !!content.house_mold && <Tag style={card.cornerTag}>{content.house_mold}</Tag>}
      </View>
      <View style={card.beside}>
        <Line>
          <Marker uri={content.share_cover_pic} />
          {kind === commercial && (
            <Tag style={isOpen ? card.orangeTag : card.themeTag}>{content.publish_type_name}</Tag>
          )}
          <Cut style={look.cardTitle}>{title}</Cut>
          {isOpen && kind <= rental && <Tag style={card.orangeTag}>{kind === rental ? '租' : '售'}</Tag>}
          {isOpen && kind === secondHandHome && !!content.house_mold && <OrangeFlag>{content.house_mold}</OrangeFlag>}
        </Line>
        {labelsComeFirst && labels}
        <Cut>{joined(isOpen ? '·' : ' | ', ...details)}</Cut>
        {!labelsComeFirst && labels}
        <Line style={styles.prices}>
          <Text style={look.price}>{price}</Text>
          <Cut style={look.time}>{besidePrice}</Cut>
        </Line>
      </View>
    </Pressable>
  )
}

/**
 * The picture's 240 by 191 with radius 12 repeats `styles.cover`, so the row keeps its picture
 * size when the real card arrives. A change to one needs the other.
 */
export const HousePlaceholder = () => (
  <View style={card.row}>
    <ImgContent width={240} height={191} radius={12} />
    <View style={card.beside}>
      <Paragraph widths={[90, 60, 40]} />
    </View>
  </View>
)

/**
 * `cover` is the lying picture of the ordinary layout, `upright` the standing one of the open
 * layout.
 */
const styles = StyleSheet.create({
  cover: { width: SW(240), height: SW(191), borderRadius: SW(12) },
  upright: { width: SW(160), height: SW(200), borderRadius: SW(12) },
  prices: { alignItems: 'baseline' },
})
