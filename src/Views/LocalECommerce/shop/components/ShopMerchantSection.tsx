import { StyleSheet, View } from 'react-native'
import { Text } from '../../../../components/basics/Text'
import { OfferTag } from '../../../../components/cards/goods/parts'
import { Pressable } from '../../../../platform/Pressable'
import { look } from '../../../../styles'
import { SH, SW } from '../../../../utils/ScreenUtils'
import { listOf } from '../../../../utils/values'
import { ExpandableText } from '../../components/ExpandableText'
import { ShopPictures } from '../../components/ShopPictures'
import type { Shop } from '../../components/Shop'

/** What a shop tells about itself. */
export function ShopMerchantSection({ info, selectCoupon }: { info: Shop; selectCoupon(): void }) {
  const promotions = listOf(info.activity_list)
  const coupons = listOf(info.coupon_list)
  return (
    <View style={styles.section}>
      <Text style={look.body}>营业时间：{info.business_time}</Text>
      {!!info.desc && <ExpandableText style={look.body}>店铺介绍：{info.desc}</ExpandableText>}
      {promotions.length > 0 && <Offers title="促       销：" texts={promotions} />}
      {coupons.length > 0 && (
        <Pressable role="button" hitSlop={SH(12)} onPress={() => selectCoupon()}>
          <Offers title="领       券：" texts={coupons} />
        </Pressable>
      )}
      <ShopPictures {...info} licences={info.qualification} />
    </View>
  )
}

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

const styles = StyleSheet.create({
  section: { gap: SH(24), padding: SW(30) },
  offers: { flexDirection: 'row' },
  tags: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'center', gap: SW(12) },
})
