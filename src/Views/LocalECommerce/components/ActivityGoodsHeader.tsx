import { StyleSheet, View } from 'react-native'
import { Cut, Line } from '@/components/cards/listing'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { ActivityLabel } from './ActivityLabel'
import { OwnGoodsRow, type OwnGoods } from './OwnGoodsRow'
import type { ShopActivity } from './ShopActivity'

interface Props {
  content: ShopActivity
  goodsInfo: Partial<OwnGoods> & { total_goods_stock?: OwnGoods['goods_stock'] }
}

/** For which activity, and for which goods, prices are being set. */
export const ActivityGoodsHeader = ({ content: activity, goodsInfo: goods }: Props) => (
  <View style={styles.head}>
    <Line>
      <ActivityLabel activity_type={activity.activity_type} onGoods />
      <Cut style={look.heading}>{activity.activity_name}</Cut>
    </Line>
    <Cut>
      活动时间：{activity.start_time}-{activity.end_time}
    </Cut>
    <OwnGoodsRow goods={{ goods_name: '', ...goods, goods_stock: goods.total_goods_stock || goods.goods_stock }} />
  </View>
)

const styles = StyleSheet.create({ head: { gap: SW(12), paddingTop: SW(24) } })
