import { StyleSheet, View } from 'react-native'
import { deadlineOf } from '../../../api/client/deadlines'
import { Text } from '../../../components/basics/Text'
import { CountdownTimer } from '../../../components/cards/countdowns'
import { card, Cut, Gap, Line } from '../../../components/cards/listing'
import { Price } from '../../../components/cards/Price'
import { Icon, Photo } from '../../../components/media/Picture'
import { Pressable } from '../../../platform/Pressable'
import { NavigationService } from '../../../router/NavigationService'
import { look } from '../../../styles'
import { SW } from '../../../utils/ScreenUtils'
import { int, isOne, listOf, type Id } from '../../../utils/values'

export interface ShopActivity {
  id?: Id
  activity_id?: Id
  activity_name?: string
  /** Seconds until it ends. */
  expire_time?: Id
  goods_list?: { cover_pic?: string; goods_price?: Id }[]
  user_auth?: Id
  shop_id?: Id
}

interface Props {
  content: ShopActivity
  /** 9 = a shop of goods, 7 = one of home services. */
  type: Id
  /** Of the page that it opens. */
  titleText?: string
}

const GOODS_PAGES = new Map([
  [9, 'LocalECommerceManagementGoods'],
  [7, 'ReachHomeManGoods'],
] as const)

/** An activity of a shop with its first goods. It opens all of them. */
export function ActivityGoodsStrip({ content, type, titleText }: Props) {
  const open = () => {
    const route = GOODS_PAGES.get(int(type) as 7 | 9)
    if (!route) return
    NavigationService.navigate(route, {
      activity_id: int(content.id) ? content.id : content.activity_id,
      user_auth: !isOne(content.user_auth),
      shop_id: content.shop_id,
      titleText,
    })
  }
  return (
    <Pressable role="link" style={[styles.box, card.hairline]} onPress={open}>
      <Line>
        <Cut style={look.heading}>{content.activity_name}</Cut>
        <Gap />
        <Icon picture="/moxBenefits/more.png" width={15} height={25} />
      </Line>
      <Line>
        <Text style={look.hint}>距离结束</Text>
        <CountdownTimer deadline={deadlineOf(content, 'expire_time')} />
      </Line>
      <View style={styles.row}>
        {listOf(content.goods_list)
          .slice(0, 3)
          .map((goods, place) => (
            <View key={place} style={styles.goods}>
              <Photo uri={goods.cover_pic} style={styles.photo} />
              <Price amount={goods.goods_price} />
            </View>
          ))}
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  box: { gap: SW(16), marginHorizontal: SW(30), paddingVertical: SW(24) },
  row: { flexDirection: 'row', gap: SW(45) },
  goods: { alignItems: 'center', gap: SW(8), width: SW(192) },
  photo: { width: SW(192), height: SW(192), borderRadius: SW(12) },
})
