/*
 * Draws the card at the top of a shop's page, or a placeholder card as long as no shop is passed.
 * The caller decides which by giving or withholding the shop; nothing is loaded here. Opening
 * hours and address appear just when the shop has them, and a press on the coupons goes back to
 * the caller through selectCoupon.
 */
import { StyleSheet, View } from 'react-native'
import { ImgContent, Paragraph } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { card } from '@/components/cards/listing'
import type { Shop } from '@/components/shops/Shop'
import { ShopAddress } from '@/components/shops/ShopAddress'
import { ShopFacts } from '@/components/shops/ShopFacts'
import { ShopOffers } from '@/components/shops/ShopOffers'
import { ShopPictures } from '@/components/shops/ShopPictures'
import { ShopSummary } from '@/components/shops/ShopSummary'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

/** All that a shop tells of itself, above what it offers. Until it has come, its room is kept. */
export const ShopHead = ({ shop, selectCoupon }: { shop?: Shop; selectCoupon(): void }) =>
  shop ? (
    <View style={styles.card}>
      <View style={card.hairline}>
        <ShopFacts shop={shop}>
          <Text style={[look.hint, styles.distance]}>{shop.distance}</Text>
        </ShopFacts>
        <ShopSummary shop={shop} called="服务种类" />
      </View>
      {!!shop.business_time && <Text style={look.body}>营业时间：{shop.business_time}</Text>}
      {!!shop.address_info && <ShopAddress shop={shop} />}
      <ShopOffers shop={shop} selectCoupon={selectCoupon} />
      <ShopPictures {...shop} licences={shop.qualification} />
    </View>
  ) : (
    <View style={[styles.card, styles.room]}>
      <ShopFacts />
      <Paragraph widths={[100, 60]} />
      <Paragraph widths={[70, 90, 50, 50]} />
      <ImgContent width={194} height={194} radius={12} />
    </View>
  )

/**
 * The placeholder shares the card's style and adds a fixed height, so the tabs and rows below
 * stand roughly where they will be later. The loaded card has no fixed height and grows with its
 * content. marginTop overrides the general margin for the top edge, 12 instead of 30.
 */
const styles = StyleSheet.create({
  card: {
    gap: SW(24),
    margin: SW(30),
    marginTop: SW(12),
    paddingHorizontal: SW(24),
    paddingBottom: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.white,
  },
  distance: { flexShrink: 0 },
  room: { height: SW(940) },
})
