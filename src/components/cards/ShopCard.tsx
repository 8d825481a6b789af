/*
 * Draws a shop as a row with its logo, name, stars, coupons and deals. `ShopFrame` holds the
 * layout, and `ShopCard` fills its free places with the distance, the business status and the
 * count of deals. The small helpers settle which of several alternative fields is shown.
 * `ShopPlaceholder` imitates the shape with a picture of the frame's default size, 240.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'
import { ImgContent, Paragraph } from '../basics/Placeholders'
import { RatingStars } from '../basics/RatingStars'
import { Text } from '../basics/Text'
import { Icon, Photo } from '../media/Picture'
import { card, Cut, Gap, Labels, Line, Tag } from './listing'

/** A shop of goods or of home services, as the lists give it. */
export interface ShopRow {
  shop_id: Id
  logo?: string
  /** 1 = it is live now. */
  live_status?: Id
  name?: string
  service_name?: string
  shop_name?: string
  distance?: Id
  shop_score?: Id
  business_status?: string
  coupon_list?: string[]
  deal_num?: Id
  total_sales_num?: Id
}

/**
 * The caller's own type of shop, so that `jumpStore` gets the full record back and not just the
 * fields of `ShopRow`.
 */
interface Props<Shop> {
  shopInfo: Shop
  /** The left margin in points. */
  marginL?: number
  jumpStore?(shop_id: Id, shopInfo: Shop): void
}

/**
 * `marginL` goes into the style as it is, and its default has already been through `SW`. A caller
 * who has design units must convert them first.
 */
export const ShopCard = <Shop extends ShopRow>({ shopInfo: shop, marginL = SW(30), jumpStore }: Props<Shop>) => (
  <ShopFrame
    shop={shop}
    style={[card.hairline, styles.card, { marginLeft: marginL }]}
    besideName={shop.distance}
    besideStars={shop.business_status}
    deals={`成交量：${dealsOf(shop)}`}
    onPress={() => jumpStore?.(shop.shop_id, shop)}
  />
)

/**
 * Only null and undefined fall through: `deal_num` 0 beside `total_sales_num` 12 gives 0, not 12.
 * The final empty text keeps the word "undefined" out of the label.
 */
export const dealsOf = ({ deal_num, total_sales_num }: ShopRow) => deal_num ?? total_sales_num ?? ''

interface FrameProps {
  /**
   * `ShopFrame` scales it with `SW`, so it must not be converted beforehand.
   */
  shop: ShopRow
  /** The picture's side, in design units. */
  side?: number
  style?: StyleProp<ViewStyle>
  /**
   * This and `besideStars` stand at the right ends of the first two lines. Left out, they leave
   * their places empty.
   */
  besideName?: Id
  besideStars?: Id
  /**
   * The complete text with its label, as the frame adds no words to it.
   */
  deals: string
  /**
   * Gets no arguments, so the caller has to bind the shop itself, as `ShopCard` does.
   */
  onPress(): void
}

/** What all cards of shops in one row share. */
export const ShopFrame = ({ shop, side = 240, style, besideName, besideStars, deals, onPress }: FrameProps) => (
  <Pressable role="link" style={[styles.row, style]} onPress={onPress}>
    <View>
      <Photo uri={shop.logo} name={titleOf(shop)} style={[styles.logo, { width: SW(side), height: SW(side) }]} />
      <LiveMark shop={shop} />
    </View>
    <View style={card.beside}>
      <Line style={styles.head}>
        <Cut lines={2} style={look.cardTitle}>
          {titleOf(shop)}
        </Cut>
        <Gap />
        <Text style={[look.hint, styles.whole]}>{besideName}</Text>
      </Line>
      <Line>
        <RatingStars num={shop.shop_score} grade={shop.shop_score} />
        <Gap />
        <Cut style={look.hint}>{besideStars}</Cut>
      </Line>
      <Labels texts={shop.coupon_list} style={card.outlinedTag} />
      <Line>
        <Cut style={look.hint}>{deals}</Cut>
        <Gap />
        <Tag style={[card.outlinedTag, styles.enter]}>进店</Tag>
      </Line>
    </View>
  </Pressable>
)

/**
 * Unlike `dealsOf` it passes over empty texts too, so a blank `name` gives way to `service_name`
 * and then to `shop_name`. The logo gets the same title as its `name`.
 */
export const titleOf = (shop: ShopRow) => shop.name || shop.service_name || shop.shop_name

/** Over the logo of a shop that is live now. */
export const LiveMark = ({ shop }: { shop: Pick<ShopRow, 'live_status'> }) =>
  isOne(shop.live_status) && (
    <Line style={styles.live}>
      <Icon picture="/LocalECommerce/Live/living.png" width={28} />
      <Text style={[look.time, styles.white]}>直播中</Text>
    </Line>
  )

/** Also stands for a `GoodsCard`. */
export const ShopPlaceholder = () => (
  <Line style={styles.placeholder}>
    <ImgContent width={240} height={240} radius={12} />
    <View style={card.beside}>
      <Paragraph widths={[90, 60, 40]} />
    </View>
  </Line>
)

/**
 * `live` is placed absolutely, so its offsets count from the box around the logo. Anyone who uses
 * `LiveMark` elsewhere must wrap it together with the picture in such a box.
 */
const styles = StyleSheet.create({
  card: { width: SW(690), paddingVertical: SW(30) },
  row: { flexDirection: 'row', gap: SW(20) },
  logo: { borderRadius: SW(12) },
  live: {
    position: 'absolute',
    top: SW(10),
    left: SW(10),
    height: SW(40),
    paddingHorizontal: SW(12),
    borderRadius: SW(20),
    backgroundColor: 'rgba(0,0,0,0.45)',
  },
  white: { color: color.white },
  head: { alignItems: 'baseline' },
  whole: { flexShrink: 0 },
  enter: {
    paddingHorizontal: SW(26),
    borderColor: color.orange,
    borderRadius: SW(24),
    fontSize: ST(24),
    lineHeight: ST(44),
  },
  placeholder: { columnGap: SW(20), padding: SW(30) },
})
