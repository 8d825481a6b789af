/*
 * Lists a bank's offers for some goods, one line each, with an optional sign in front.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { isOne, listOf, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'
import { Cut, Line } from './listing'

/**
 * The flag and the list belong together: the list counts only while the flag is 1.
 */
export interface BankOffers {
  is_bank_activity_goods?: Id
  bank_activity?: { bank_logo?: string; bank_name?: string; coupon_fee?: Id }[]
}

interface Props {
  /**
   * Left out, the line begins with the bank's name.
   */
  goodsInfo: BankOffers
  /** What stands before each offer: a tick, the bank's logo, or nothing. */
  showImageType?: 'select' | 'logo'
  /**
   * Applied after the bar's own style, so it can override padding or background.
   */
  style?: StyleProp<ViewStyle>
}

/** What paying by a bank's card saves. Without offers it takes no space. */
export function BankActivityBar({ goodsInfo, showImageType, style }: Props) {
  // Goods whose flag is not 1 are treated as having no offers, even if a list came along.
  const offers = isOne(goodsInfo.is_bank_activity_goods) ? listOf(goodsInfo.bank_activity) : []
  // Leaves before the box is drawn, because its padding and background would show even without
  // lines.
  if (!offers.length) return null
  return (
    <View style={[styles.box, style]}>
      {offers.map(({ bank_logo, bank_name, coupon_fee }, place) => (
        <Line key={place}>
          {showImageType === 'select' && <Icon picture="/zorGroup/selected.png" width={32} />}
          {showImageType === 'logo' && <Icon picture={bank_logo} width={60} />}
          <Cut>{bank_name}</Cut>
          <Text style={[look.secondary, styles.saving]}>享{coupon_fee}元优惠</Text>
        </Line>
      ))}
    </View>
  )
}

/**
 * The saving does not shrink in a tight row, so the amount stays readable beside a long bank name.
 */
const styles = StyleSheet.create({
  box: { gap: SH(20), padding: SW(20), borderRadius: SW(12), backgroundColor: '#FFF6EF' },
  saving: { flexShrink: 0, color: color.orange },
})
