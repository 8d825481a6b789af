import { StyleSheet, View } from 'react-native'
import { deadlineOf } from '@/api/client/deadlines'
import { Text } from '@/components/basics/Text'
import { CountdownTimer } from '@/components/cards/countdowns'
import { card, Cut, Gap, Line } from '@/components/cards/listing'
import { Price } from '@/components/cards/Price'
import { Icon, Photo } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { listOf, type Id } from '@/utils/values'
import { openActivityGoods, type ShopActivity } from './ShopActivity'

export interface RunningActivity extends ShopActivity {
  /** Seconds until it ends. */
  expire_time?: Id
  goods_list?: { cover_pic?: string; goods_price?: Id }[]
}

interface Props {
  content: RunningActivity
  /** The `UserStatus` of its line. */
  type: Id
  /** Of the page that it opens. */
  titleText?: string
}

/** An activity of a shop with its first goods. It opens all of them. */
export const ActivityGoodsStrip = ({ content, type, titleText }: Props) => (
  <Pressable
    role="link"
    style={[styles.box, card.hairline]}
    onPress={() => openActivityGoods(content, type, titleText)}
  >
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
            <Price amount={goods.goods_price} room={192} />
          </View>
        ))}
    </View>
  </Pressable>
)

const styles = StyleSheet.create({
  box: { gap: SW(16), marginHorizontal: SW(30), paddingVertical: SW(24) },
  row: { flexDirection: 'row', gap: SW(45) },
  goods: { alignItems: 'center', gap: SW(8), width: SW(192) },
  photo: { width: SW(192), height: SW(192), borderRadius: SW(12) },
})
