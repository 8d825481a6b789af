import { StyleSheet, View } from 'react-native'
import { Text } from '../../../../components/basics/Text'
import { OfferTag } from '../../../../components/cards/goods/parts'
import { PictureStrip } from '../../../../components/media/PictureStrip'
import { VideoThumbnail } from '../../../../components/media/VideoThumbnail'
import { Pressable } from '../../../../platform/Pressable'
import { look } from '../../../../styles'
import { SH, SW } from '../../../../utils/ScreenUtils'
import { listOf } from '../../../../utils/values'
import { ExpandableText } from '../../components/ExpandableText'
import type { Shop } from './Shop'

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
      <Pictures title="店铺环境" pictures={listOf(info.images)} />
      {!!info.video && (
        <View>
          <Heading>店铺视频</Heading>
          <VideoThumbnail videoItem={{ video_cover_pic: info.video_pic, file_path: info.video }} videoWidth={206} />
        </View>
      )}
      <Pictures title="店铺资质" pictures={listOf(info.qualification)} />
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

const Heading = ({ children }: { children: string }) => (
  <Text role="heading" style={[look.heading, styles.heading]}>
    {children}
  </Text>
)

const Pictures = ({ title, pictures }: { title: string; pictures: string[] }) => (
  <View>
    <Heading>{title}</Heading>
    <PictureStrip title={title} pictures={pictures} />
  </View>
)

const styles = StyleSheet.create({
  section: { gap: SH(24), padding: SW(30) },
  heading: { marginBottom: SW(16) },
  offers: { flexDirection: 'row' },
  tags: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'center', gap: SW(12) },
})
