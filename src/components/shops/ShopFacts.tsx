import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { RatingStars } from '../basics/RatingStars'
import { Text } from '../basics/Text'
import { Icon, Photo } from '../media/Picture'
import type { Shop } from './Shop'

interface Props {
  /** Until it has come only its room is kept. */
  shop?: Shop
  /** Whether it has left a deposit with the platform. Told beside the checks that it has passed, if at all. */
  hasDeposit?: boolean
  /** Of the frame around its state. */
  tint?: string
  /** At the end of the name's line. */
  children?: ReactNode
}

/** A shop's logo beside its name, its score and what the platform has checked. */
export const ShopFacts = ({ shop, hasDeposit, tint = color.themeColor, children }: Props) => (
  <View style={styles.who}>
    <Photo uri={shop?.logo} name={shop?.name} style={styles.logo} />
    {shop && (
      <View style={styles.facts}>
        <View style={styles.line}>
          <Text numberOfLines={2} style={[look.heading, styles.name]}>
            {shop.name}
          </Text>
          {children}
        </View>
        <View style={styles.line}>
          <RatingStars num={shop.shop_score} grade={shop.shop_score} />
          {!!shop.business_status && (
            <Text numberOfLines={1} style={[look.time, styles.status, { borderColor: tint, color: tint }]}>
              {shop.business_status}
            </Text>
          )}
        </View>
        <View style={styles.line}>
          {hasDeposit !== undefined && (
            <View style={styles.badges}>
              <Badge name="shiming" />
              <Badge name="zhizhao" />
              {hasDeposit && <Badge name="baozheng" />}
            </View>
          )}
          <Text style={look.hint}>成交量：{shop.deal_num}</Text>
        </View>
      </View>
    )}
  </View>
)

const Badge = ({ name }: { name: string }) => <Icon picture={`/LocalECommerce/myShop/${name}.png`} width={32} />

const styles = StyleSheet.create({
  who: { flexDirection: 'row', gap: SW(24), paddingVertical: SH(24) },
  logo: { width: SW(150), height: SW(150), borderRadius: SW(12) },
  facts: { flex: 1, justifyContent: 'space-between', gap: SH(8) },
  line: { flexDirection: 'row', alignItems: 'center', gap: SW(10) },
  name: { flex: 1 },
  status: { flexShrink: 1, marginLeft: 'auto', paddingHorizontal: SW(10), borderWidth: 1, borderRadius: SW(6) },
  badges: { flexDirection: 'row', gap: SW(10), marginRight: SW(10) },
})
