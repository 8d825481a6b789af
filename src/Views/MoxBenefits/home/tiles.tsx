/*
 * Draws the two kinds of offer as tiles: vouchers, which are pressed as a whole, and coupons,
 * which are taken with a button inside the tile. Both work out from the record whether the user
 * already has the offer, and then switch the press off and show the caption for taken ones.
 * Neither sends a request: the caller does the taking in `onPress` or `onTake` and has to pass a
 * new record for the tile to change.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { SmallButton } from '@/components/buttons/small'
import { ReceiveType, type OfferedCoupon, type OfferedVoucher } from '@/components/coupons/CouponRecord'
import { amountSize, conditionOf, tintOf } from '@/components/coupons/Ticket'
import { Ground } from '@/components/media/Picture'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { CouponRange, CouponType } from '@/utils/numberings'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, isOne, yuan } from '@/utils/values'
import { isFree } from '../coupons/ticketLooks'

/**
 * Keyed by number, so look it up with `int()` first. A range that is not listed yields undefined,
 * and its line on the tile stays empty.
 */
const VOUCHER_RANGES = new Map<number, string>([
  [CouponRange.all, '平台通用'],
  [CouponRange.classes, '部分分类可用'],
])

/**
 * The whole tile is the button. A free voucher can be had once: with `coupon_status` 1 it is
 * disabled and reads 已领取. With a price, the same status leaves it open and the caption names the
 * price again.
 */
export function VoucherTile({ voucher, onPress }: { voucher: OfferedVoucher; onPress(): void }) {
  const { coupon_money, coupon_range_type, coupon_status, cash_coupon_price } = voucher
  // Drops trailing zeros and guards against text that is no number: "50.00" shows as 50, while a
  // missing amount shows as 0 instead of NaN.
  const worth = Number(coupon_money) || 0
  // What costs something can be bought again.
  const isTaken = isFree(voucher) && int(coupon_status) > 0
  return (
    <Pressable role="button" disabled={isTaken} style={[styles.tile, styles.voucher]} onPress={onPress}>
      <Ground picture="/moxBenefits/voucherIconBack.png" />
      <Text style={look.hint}>{t('voucher')}</Text>
      <Text numberOfLines={1} style={[styles.amount, { fontSize: amountSize(worth, 44), color: color.ticketColor }]}>
        {worth}
        <Text style={styles.unit}>{t('yuan')}</Text>
      </Text>
      <Text numberOfLines={1} style={look.hint}>
        {VOUCHER_RANGES.get(int(coupon_range_type))}
      </Text>
      <Text style={[styles.kind, styles.foot, { color: isTaken ? color.textGrayColorTwo : color.ticketColor }]}>
        {isTaken ? '已领取' : isFree(voucher) ? '免费' : `购买${yuan(cash_coupon_price, '￥')}${t('yuan')}`}
      </Text>
    </Pressable>
  )
}

/**
 * One range more than the vouchers have: a coupon can also be limited to certain goods.
 */
const COUPON_RANGES = new Map<number, string>([
  [CouponRange.all, '所有商品可用'],
  [CouponRange.classes, '部分分类可用'],
  [CouponRange.goods, '部分商品可用'],
])

/**
 * Only the button reacts, not the tile. Its caption is chosen in order: a taken coupon says 已领取
 * however it was to be got, then one paid in points says 兑 换, and the rest say 领 取. Once taken,
 * the button gets no handler at all, so `onTake` cannot run for it.
 */
export function CouponTile({ coupon, onTake }: { coupon: OfferedCoupon; onTake(): void }) {
  const { coupon_money, coupon_range_type } = coupon
  // This one test picks the picture, the heading and the unit together, so they cannot disagree.
  // Any type other than `amountOff` is drawn as a discount.
  const isAmount = int(coupon.coupon_type) === CouponType.amountOff
  const isTaken = isOne(coupon.is_receive_coupon)
  const tint = tintOf(coupon)
  return (
    <View style={[styles.tile, styles.coupon]}>
      <Ground picture={`/moxBenefits/${isAmount ? 'fullReduction' : 'discount'}.png`} />
      <View style={styles.texts}>
        <Text style={[styles.kind, { color: tint }]}>{t(isAmount ? 'fullDiscount' : 'Coupon')}</Text>
        <Text numberOfLines={1} style={[styles.amount, { fontSize: amountSize(coupon_money, 44), color: tint }]}>
          {coupon_money}
          <Text style={styles.unit}>{t(isAmount ? 'yuan' : 'fracture')}</Text>
        </Text>
        {!!coupon.shop_name && (
          <Text numberOfLines={1} style={look.hint}>
            {coupon.shop_name}
          </Text>
        )}
        <Text numberOfLines={2} style={look.hint}>
          {conditionOf(coupon)}
        </Text>
        <Text numberOfLines={1} style={look.hint}>
          {COUPON_RANGES.get(int(coupon_range_type))}
        </Text>
      </View>
      <SmallButton onPress={isTaken ? undefined : onTake}>
        <Text style={isTaken ? look.hint : [look.link, { color: tint }]}>
          {isTaken ? '已领取' : int(coupon.receive_type) === ReceiveType.points ? '兑 换' : '领 取'}
        </Text>
      </SmallButton>
    </View>
  )
}

/**
 * The tiles have a fixed width but only a least height, so longer texts make them grow. `foot`
 * takes up the spare room above itself, which keeps the voucher's last line at the bottom edge.
 */
const styles = StyleSheet.create({
  tile: { minHeight: SW(230), padding: SW(20), borderRadius: SW(12), overflow: 'hidden' },
  voucher: { gap: SW(8), width: SW(240) },
  coupon: { flexDirection: 'row', alignItems: 'center', gap: SW(8), width: SW(340) },
  texts: { flex: 1, gap: SW(4) },
  kind: { fontSize: ST(24), fontWeight: '700' },
  amount: { fontWeight: '700' },
  unit: { fontSize: ST(24) },
  foot: { marginTop: 'auto' },
})
