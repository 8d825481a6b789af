import { StyleSheet, View } from 'react-native'
import { ShopManageApi } from '@/api/ShopManageApi'
import { PageHeader } from '@/components/bars/PageHeader'
import { Page } from '@/components/basics/Page'
import { FormPlaceholder } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { Cut, Gap, Line } from '@/components/cards/listing'
import { Price } from '@/components/cards/Price'
import { PageGround } from '@/components/media/Picture'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { color, CommonStyles, look } from '@/styles'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { listOf, type Id } from '@/utils/values'

interface LiveReport {
  live_title: string
  live_time: string
  live_length: Id
  watch_num: Id
  sales_volume: Id
  live_goods_list: { goods_name: string; goods_price: Id; goods_stock: Id; sales_num: Id }[]
}

/** What a show has brought its shop. */
export default function LocalECommerceLiveDetail({ live_id }: { live_id: Id }) {
  const report = useLoad(() => ShopManageApi.getShopLiveInfo<LiveReport>({ live_id }), [live_id])
  const { data } = report
  const figures = [
    [data.live_length, '实播时长'],
    [data.watch_num, '观众数量'],
    [data.sales_volume, '销售额'],
  ]
  return (
    <View style={CommonStyles.container}>
      <View>
        <PageGround picture="/LocalECommerce/myShop/bgimg.png" />
        <PageHeader navTitle={t('liveForDetails')} showLeftBtn type={1} />
        <View style={styles.head}>
          <Text style={[look.heading, styles.white]}>{data.live_title}</Text>
          {data.live_time && <Text style={[look.secondary, styles.white]}>直播时间：{data.live_time}</Text>}
        </View>
      </View>
      <Page {...report} skeleton={<FormPlaceholder />} style={styles.page}>
        <View style={styles.figures}>
          {figures.map(([value, caption], at) => (
            <View key={caption} style={[styles.figure, at > 0 && styles.ruled]}>
              <Text style={[look.heading, styles.value]}>{value}</Text>
              <Text style={look.hint}>{caption}</Text>
            </View>
          ))}
        </View>
        <Text role="heading" style={look.heading}>
          参与商品：
        </Text>
        {listOf(data.live_goods_list).map((goods, at) => (
          <View key={at} style={styles.goods}>
            <Cut style={look.cardTitle}>{goods.goods_name}</Cut>
            <Line>
              <Price amount={goods.goods_price} />
              <Gap />
              <Text style={look.secondary}>库存:{goods.goods_stock}</Text>
              <Text style={look.secondary}>售出:{goods.sales_num}</Text>
            </Line>
          </View>
        ))}
      </Page>
    </View>
  )
}

const styles = StyleSheet.create({
  head: { gap: SH(12), minHeight: SH(110), paddingHorizontal: SW(30), paddingBottom: SH(30) },
  white: { color: color.white },
  page: { gap: SH(30), padding: SW(30) },
  figures: {
    flexDirection: 'row',
    paddingVertical: SH(30),
    borderRadius: SW(16),
    backgroundColor: color.inputBackground,
  },
  figure: { flex: 1, alignItems: 'center', gap: SH(12), paddingHorizontal: SW(12) },
  value: { lineHeight: ST(44), textAlign: 'center' },
  ruled: { borderLeftWidth: SW(1), borderColor: color.borderBottomColor },
  goods: { ...StyleSheet.flatten(CommonStyles.borderLine_1px), gap: SW(12), paddingBottom: SH(24) },
})
