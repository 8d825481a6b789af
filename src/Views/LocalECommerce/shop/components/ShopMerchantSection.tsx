/*
 * Lays out the merchant tab's only row from one shop record: hours, description, offers and
 * pictures. The fields are read without a check, so `info` has to be a record when this is drawn.
 */
import { StyleSheet, View } from 'react-native'
import { ExpandableText } from '@/components/basics/ExpandableText'
import { Text } from '@/components/basics/Text'
import type { Shop } from '@/components/shops/Shop'
import { ShopOffers } from '@/components/shops/ShopOffers'
import { ShopPictures } from '@/components/shops/ShopPictures'
import { look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'

/** What a shop tells about itself. */
export const ShopMerchantSection = ({ info, selectCoupon }: { info: Shop; selectCoupon(): void }) => (
  <View style={styles.section}>
    <Text style={look.body}>营业时间：{info.business_time}</Text>
    {!!info.desc && <ExpandableText style={look.body}>店铺介绍：{info.desc}</ExpandableText>}
    <ShopOffers shop={info} selectCoupon={selectCoupon} />
    <ShopPictures {...info} licences={info.qualification} />
  </View>
)

/**
 * The gap falls only between children that are drawn, so a missing description leaves no hole.
 */
const styles = StyleSheet.create({ section: { gap: SH(24), padding: SW(30) } })
