import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { color, look } from '@/styles'
import { CouponCondition, CouponRange, CouponType } from '@/utils/numberings'
import { sizeWithin, ST, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { SmallButton } from '../buttons/small'
import { Icon } from '../media/Picture'
import type { CouponRecord } from './CouponRecord'

interface Props {
  coupon: CouponRecord
  /** Its picture, if not that of the coupon's type. */
  ground?: string
  /** Without one no amount is shown. */
  unit?: string
  condition?: string
  description?: string
  validity?: string
  /** The picture of a stamp across its corner. */
  stamp?: string
  /** The buttons at its foot. */
  children?: ReactNode
}

/** The worth on the coloured stub, the rest beside it. */
export function Ticket({
  coupon,
  ground = groundOf(coupon),
  unit,
  condition,
  description,
  validity,
  stamp,
  children,
}: Props) {
  const amount = String(coupon.coupon_money ?? '')
  return (
    <View style={styles.ticket}>
      <Icon picture={ground} {...SIZE} resizeMode="stretch" style={styles.ground} />
      {!!stamp && <Icon picture={stamp} width={104} style={styles.stamp} />}
      <View style={styles.stub}>
        {!!unit && (
          <Text numberOfLines={1} style={[styles.amount, { fontSize: amountSize(amount, 56) }]}>
            {amount}
            <Text style={styles.small}>{unit}</Text>
          </Text>
        )}
        {!!condition && <Text style={styles.small}>{condition}</Text>}
      </View>
      <View style={styles.rest}>
        <Text numberOfLines={1} style={[look.cardTitle, !!stamp && styles.besideStamp]}>
          {coupon.coupon_title}
        </Text>
        {!!description && (
          <Text numberOfLines={1} style={look.secondary}>
            {description}
          </Text>
        )}
        {!!validity && (
          <Text numberOfLines={2} style={look.time}>
            {validity}
          </Text>
        )}
        <View style={styles.foot}>{children}</View>
      </View>
    </View>
  )
}

/** Of its letters: a long amount gets smaller ones than `most`, so that it can be read to its end. */
export const amountSize = (amount: Id = '', most: number) => sizeWithin(147, String(amount).length, most)

export const VOUCHER_GROUND = '/LocalECommerce/user/vouchersBack.png'

const groundOf = ({ coupon_type }: CouponRecord) =>
  `/LocalECommerce/user/${int(coupon_type) === CouponType.amountOff ? 'countBack' : 'discount'}.png`

export const ReceiveButton = ({ onPress }: { onPress(): void }) => (
  <SmallButton style={styles.pill} onPress={onPress}>
    <Text style={[look.hint, styles.white]}>点击领取</Text>
  </SmallButton>
)

export const ReceivedMark = () => (
  <View style={[styles.pill, styles.received]}>
    <Text style={look.hint}>已经领取</Text>
  </View>
)

const UNITS = new Map<number, string>([
  [CouponType.amountOff, '元'],
  [CouponType.discount, '折'],
])

export const unitOf = ({ coupon_type }: CouponRecord) => UNITS.get(int(coupon_type))

/** The colour of its buttons, which is that of its ground. */
export const tintOf = ({ coupon_type }: CouponRecord) =>
  int(coupon_type) === CouponType.amountOff ? color.themeColor : '#3B99FB'

export const conditionOf = ({ condition_type, condition_money, condition_num }: CouponRecord) =>
  int(condition_type) === CouponCondition.amount ? `满${condition_money || 0}元可用` : `满${condition_num || 0}件可用`

const RANGES = new Map<number, string>([
  [CouponRange.all, '店铺所有商品'],
  [CouponRange.classes, '部分分类'],
  [CouponRange.goods, '部分商品'],
])

/** What it can be used on. */
export const rangeOf = ({ coupon_range_type }: CouponRecord) => RANGES.get(int(coupon_range_type))

const SIZE = { width: 690, height: 194 }

const styles = StyleSheet.create({
  ticket: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: SW(SIZE.width),
    height: SW(SIZE.height),
    borderRadius: SW(12),
    overflow: 'hidden',
  },
  ground: { position: 'absolute' },
  stamp: { position: 'absolute', top: SW(4), right: SW(12) },
  besideStamp: { marginRight: SW(100) },
  stub: { alignItems: 'center', justifyContent: 'center', width: SW(206), paddingHorizontal: SW(8) },
  amount: { fontWeight: '700', color: color.white },
  small: { fontSize: ST(22), fontWeight: '400', textAlign: 'center', color: color.white },
  rest: { flex: 1, gap: SW(8), paddingHorizontal: SW(24), paddingVertical: SW(16) },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: SW(20), marginTop: 'auto' },
  pill: {
    justifyContent: 'center',
    minHeight: SW(52),
    paddingHorizontal: SW(22),
    borderRadius: SW(26),
    backgroundColor: color.themeColor,
  },
  received: { backgroundColor: '#efefef' },
  white: { color: color.white },
})
