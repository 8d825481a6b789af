/*
 * Draws a shop's page from the constants below, without any request. ShopHead and ServiceGoodsCard
 * get SHOP and SERVICE just as they would get loaded records. The chosen tab is the one piece of
 * state, and it moves the mark in the tab list without changing the card beneath.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { BarSign, DetailBar } from '@/components/bars/DetailBar'
import { PageHeader } from '@/components/bars/PageHeader'
import { TopTabList } from '@/components/bars/tabs'
import { ServiceGoodsCard } from '@/components/cards/ServiceGoodsCard'
import { PageGround } from '@/components/media/Picture'
import { t } from '@/i18n'
import { color, CommonStyles } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { ShopHead } from './components/ShopHead'

/**
 * Shared by the shop's images, its qualification and the cover of the service, so a change here
 * shows in all three.
 */
const PICTURES = ['/ReachHome/common/homebg.png', '/LocalECommerce/myShop/shopBg.png']

/**
 * Must keep to the type ShopHead takes. Its name, logo, score and distance are also read by
 * SERVICE below, so it has to be declared first.
 */
const SHOP = {
  name: '示例店铺',
  logo: '/LocalECommerce/user/myShop.png',
  distance: '3.4km',
  shop_score: 4.7,
  business_status: '营业中',
  deal_num: 1201,
  desc: '这里是店铺介绍的示例文字，告诉顾客店铺提供哪些到家服务。',
  goods_num: 105,
  activity_num: 105,
  fans_num: 105,
  share_num: 105,
  business_time: '08:00-18:00',
  address_info: '示例路1号',
  activity_list: ['满10赠1', '满300减40', '满1000减100'],
  coupon_list: ['满100赠10', '满300减40', '满1000减100'],
  images: PICTURES,
  video: '/',
  qualification: PICTURES,
}

/**
 * What concerns the shop is taken from SHOP, so the card and the head above it cannot disagree.
 */
const SERVICE = {
  id: 0,
  service_name: '家政服务',
  goods_label: '日常保洁 擦玻璃 家电清洗',
  cover_pic: PICTURES[0],
  goods_price: '20起',
  deal_num: 888,
  logo: SHOP.logo,
  shop_name: SHOP.name,
  shop_score: SHOP.shop_score,
  distance: SHOP.distance,
}

/**
 * Each type_id is the place in the array, from 0 for 综合 to 3 for 好评率; reordering the names
 * renumbers them.
 */
const ORDERS = ['综合', '销量', '距离', '好评率'].map((type_name, type_id) => ({ type_id, type_name }))

/**
 * Fills the callbacks that the components ask for; the views around them take no touches anyway.
 */
const nothing = () => {}

/** What the page of a shop looks like. But for the tabs nothing on it can be pressed. */
export default function ReachHomeShopHomepage() {
  // Holds a type_id, not a label, and begins with the first, 0. The setter serves directly as the
  // tab list's handler.
  const [order, choose] = useState(ORDERS[0].type_id)
  return (
    <View style={CommonStyles.greyContainer}>
      <PageGround picture="/LocalECommerce/myShop/shopBg.png" height={256} resizeMode="cover" />
      <PageHeader navTitle={t('myShop')} showLeftBtn type={1} />
      <ScrollView>
        <View style={styles.still}>
          <ShopHead shop={SHOP} selectCoupon={nothing} />
        </View>
        <TopTabList TopTabList={ORDERS} activeIndex={order} handleClick={choose} />
        <View style={[styles.still, styles.service]}>
          <ServiceGoodsCard info={SERVICE} maxWidth={434} notShowDistance />
        </View>
      </ScrollView>
      <View style={{ pointerEvents: 'none' }}>
        <DetailBar
          buttons={[
            { title: '客服电话', ground: color.orange, onPress: nothing },
            { title: '在线服务', onPress: nothing },
          ]}
        >
          <BarSign title="关注" picture="/zorGroup/collect.png" onPress={nothing} />
          <BarSign title="分享" picture="/zorGroup/share.png" onPress={nothing} />
        </DetailBar>
      </View>
    </View>
  )
}

/**
 * The still blocks ignore touches themselves, but a drag that starts on them can still reach the
 * ScrollView around them. The tab list stands between two such blocks and not inside one, or it
 * could not be pressed.
 */
const styles = StyleSheet.create({
  still: { pointerEvents: 'none' },
  service: { marginTop: SW(2), backgroundColor: color.white },
})
