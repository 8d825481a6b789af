/*
 * Shows a shop's promotions and its coupons as two titled groups of tags. A group without entries
 * is left out, title and all. Only the coupon group can be pressed, which calls `selectCoupon`;
 * the promotions are plain text.
 */
import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { listOf } from '@/utils/values'
import { Text } from '../basics/Text'
import { OfferTag } from '../cards/goods/parts'
import type { Shop } from './Shop'

/** What a shop's promotions and coupons offer. A press on these asks for them. */
export function ShopOffers({ shop, selectCoupon }: { shop: Shop; selectCoupon(): void }) {
  const promotions = listOf(shop.activity_list)
  const coupons = listOf(shop.coupon_list)
  return (
    <>
      {promotions.length > 0 && <Offers title="促       销：" texts={promotions} />}
      {coupons.length > 0 && (
        <Pressable role="button" hitSlop={SH(12)} onPress={() => selectCoupon()}>
          <Offers title="领       券：" texts={coupons} />
        </Pressable>
      )}
    </>
  )
}

/**
 * Draws both groups alike. The place serves as key, since two offers may have the same words.
 */
const Offers = ({ title, texts }: { title: string; texts: string[] }) => (
  <View style={styles.offers}>
    <Text style={look.body}>{title}</Text>
    <View style={styles.tags}>
      {texts.map((text, place) => (
        <OfferTag key={place} text={text} />
      ))}
    </View>
  </View>
)

/**
 * Tags that don't fit on a line wrap within the column beside the title.
 */
const styles = StyleSheet.create({
  offers: { flexDirection: 'row' },
  tags: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'center', gap: SW(12) },
})
