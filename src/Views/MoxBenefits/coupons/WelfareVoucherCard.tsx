import { StyleSheet, View } from 'react-native'
import { Text } from '../../../components/basics/Text'
import { OutlinedPill } from '../../../components/buttons/small'
import { CouponCondition, CouponRange, CouponStatus, type CouponRecord } from '../../../components/coupons/CouponRecord'
import { Ticket } from '../../../components/coupons/Ticket'
import { Icon } from '../../../components/media/Picture'
import { t } from '../../../i18n'
import { NavigationService } from '../../../router/NavigationService'
import { color, look } from '../../../styles'
import { ShopOrFamily } from '../../../utils/numberings'
import { SW } from '../../../utils/ScreenUtils'
import { int, isOne } from '../../../utils/values'
import { stampOf } from './stampOf'

interface Props {
  voucher: CouponRecord
  /** The `CouponStatus` under whose tab it stands. */
  tab: number
}

export function WelfareVoucherCard({ voucher, tab }: Props) {
  const { coupon_id, coupon_status, coupon_range_type, shop_or_family, use_time, get_time } = voucher
  const stamp = stampOf(coupon_status, tab)
  const openGoods = () => NavigationService.navigate('CouponProducts', { coupon_id, type: 1, shop_or_family })
  return (
    <Ticket
      coupon={voucher}
      ground={stamp ? '/moxBenefits/voucher_used.png' : '/moxBenefits/vouchers_icon.png'}
      stamp={stamp}
      unit={t('yuan')}
      condition={[conditionOf(voucher), RANGES.get(int(coupon_range_type))].join('\n')}
      validity={use_time || get_time}
    >
      <LineBadge line={int(shop_or_family)} isGrey={tab !== CouponStatus.usable} />
      {tab === CouponStatus.usable ? (
        <OutlinedPill title={t('toUse')} tint={color.orange} onPress={openGoods} />
      ) : (
        isOne(coupon_status) && <OutlinedPill title={t(tab === CouponStatus.expired ? 'outOfDate' : 'used')} />
      )}
    </Ticket>
  )
}

const conditionOf = ({ condition_type, condition_money, condition_num }: CouponRecord) =>
  int(condition_type) === CouponCondition.amount ? `满￥${condition_money || 0}可用` : `满${condition_num || 0}件可用`

const RANGES = new Map<number, string>([
  [CouponRange.all, '店铺所有商品'],
  [CouponRange.classes, '部分分类'],
  [CouponRange.goods, '部分商品'],
])

const LINES = new Map<number, { name: string; picture: string }>([
  [ShopOrFamily.shops, { name: '商业街', picture: 'shop' }],
  [ShopOrFamily.homeServices, { name: 'Ovani到家', picture: 'reachHome' }],
])

/** Where it can be used. */
function LineBadge({ line, isGrey }: { line: number; isGrey: boolean }) {
  const badge = LINES.get(line)
  return (
    badge && (
      <View style={styles.badge}>
        <Icon picture={`/moxBenefits/${badge.picture}${isGrey ? 1 : 2}.png`} width={26} height={24} />
        <Text style={look.hint}>{badge.name}</Text>
      </View>
    )
  )
}

const styles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', gap: SW(8) },
})
