/*
 * Draws one goods item as a pressable row, the picture with its badge beside a column of texts; a
 * press hands the props to `openGoods`. The open-platform flag and two props settle on one of
 * three looks, and that choice then decides picture size, badge ground and which parts appear.
 * Most parts get the props whole and work out for themselves what to show. Passed children take
 * the place of the price and of the earnings and cart part, while the bank offers stay above them.
 */
import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { ButtonTexts } from '@/store/ButtonTexts'
import { useAppState } from '@/store/useAppState'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { Photo } from '../media/Picture'
import { bankOffersOf, couponsOf, isInShop, nameOf, openGoods, type GoodsProps } from './goods/goods'
import {
  ActivityTime,
  Badge,
  badgeOf,
  EarningsAndCart,
  FESTIVE,
  KindMark,
  Label,
  GoodsNote,
  PriceRow,
  Progress,
  OfferTag,
} from './goods/parts'

export type { Goods } from './goods/goods'

interface Props extends GoodsProps {
  /** Of the text column in design units; without it, and in the festive looks, the text fills the row. */
  maxWidth?: number
  /**
   * In the plain and festive looks this drops the border line. In the gift pack look no such line
   * is drawn, and the flag sets the row direction instead.
   */
  hideLine?: boolean
  /** The festive look, on an open platform only; with `isGiftPacks` its short form. */
  isNewYear?: boolean
  isGiftPacks?: boolean
}

/** Goods or a home service in one row. */
export function GoodsCard(props: Props) {
  const { goodInfo, suitType, maxWidth, hideLine, isNewYear, isGiftPacks, children } = props
  const isOpenPlatform = useAppState(ButtonTexts.getOpenPlatform)
  // `isNewYear` counts on an open platform alone, and `isGiftPacks` only together with
  // `isNewYear`. With `isGiftPacks` set but `isNewYear` missing the result is still "plain".
  const layout = !isOpenPlatform || !isNewYear ? 'plain' : isGiftPacks ? 'giftPack' : 'festive'
  const isGiftPack = layout === 'giftPack'
  // The gift pack look is tested first, so its 160 wins even for goods in a shop, which otherwise
  // get 200 in place of 240.
  const side = SW(isGiftPack ? 160 : isInShop(props) ? 200 : 240)
  const coupons = couponsOf(props)

  return (
    <Pressable
      role="link"
      style={[
        styles[layout],
        isGiftPack ? hideLine && styles.row : [styles.row, !hideLine && CommonStyles.borderLine_1px],
      ]}
      onPress={() => openGoods(props)}
    >
      <View>
        <Photo uri={goodInfo.cover_pic || goodInfo.spec_pic} style={[styles.photo, { width: side, height: side }]} />
        <Badge badge={badgeOf(props)} ground={layout === 'festive' ? FESTIVE.badge : undefined} />
      </View>
      <View style={[styles.texts, layout === 'plain' && !!maxWidth && { flexGrow: 0, width: SW(maxWidth) }]}>
        {!isGiftPack && <ActivityTime {...props} />}
        <Text numberOfLines={2} style={look.cardTitle}>
          {nameOf(goodInfo)}
        </Text>
        <Label {...props} />
        {!isGiftPack && (
          <>
            <Progress {...props} />
            {coupons.length > 0 && (
              <View style={[styles.coupons, layout === 'plain' && styles.wrapping]}>
                {coupons.map((text, place) => (
                  <OfferTag key={place} text={text} style={styles.coupon} />
                ))}
              </View>
            )}
            <KindMark {...props} />
          </>
        )}
        {!children &&
          (isGiftPack ? (
            <PriceRow goodInfo={goodInfo} suitType={suitType} compares />
          ) : (
            <>
              <PriceRow {...props} />
              <EarningsAndCart {...props} />
            </>
          ))}
        {bankOffersOf(goodInfo).map((text, place) => (
          <GoodsNote key={place} text={text} />
        ))}
        {children}
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  plain: { gap: SW(20), paddingVertical: SH(24), backgroundColor: color.white },
  festive: { gap: SW(20), padding: SW(20), borderRadius: SW(18), backgroundColor: FESTIVE.ground },
  giftPack: { gap: SW(20) },
  row: { flexDirection: 'row' },
  photo: { borderRadius: SW(12) },
  texts: { flexGrow: 1, flexShrink: 1, minWidth: 0, gap: SH(8) },
  coupons: { flexDirection: 'row', gap: SW(8), overflow: 'hidden' },
  wrapping: { flexWrap: 'wrap' },
  coupon: { flexShrink: 0 },
})
