import { StyleSheet, View } from 'react-native'
import { ImgContent, Paragraph } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { DeleteButton, SignButton } from '@/components/buttons/small'
import { useRest } from '@/components/buttons/useRest'
import { Cut, Gap, Line, Tag } from '@/components/cards/listing'
import type { CouponRecord } from '@/components/coupons/CouponRecord'
import { amountSize, conditionOf, unitOf } from '@/components/coupons/Ticket'
import { t } from '@/i18n'
import { color, look } from '@/styles'
import { CouponPublisher, CouponType, Review } from '@/utils/numberings'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'

/** A coupon as the shop that gives it away sees it. */
export interface ShopCoupon extends CouponRecord {
  coupon_id: Id
  /** A `CouponPublisher`. */
  publish_type: Id
  /** A `Review`, or 4 when the shop has taken the coupon back. */
  examine_status: Id
  /** 1: on the shelf. */
  status: Id
  get_num?: Id
  /** What is left. */
  coupon_num?: Id
  use_num?: Id
  /** In percent, what the shop and the platform bear of the discount. */
  shop_ratio?: Id
  platform_ratio?: Id
  /** 1: the platform's, which the shop may join. */
  is_add_coupon?: Id
}

const REVIEWS = new Map<number, string>([
  [Review.waiting, '待审核'],
  [Review.approved, '审核通过'],
  [Review.refused, '审核拒绝'],
  [4, '用户取消审核'],
])

interface Props {
  content: ShopCoupon
  /** Puts it on the shelf or takes it off. */
  changeStatus(coupon: ShopCoupon): void
  toDel(coupon: ShopCoupon): void
  addToShop(coupon: ShopCoupon): void
  /** For now no button calls it. */
  handleEdit?(coupon: ShopCoupon): void
}

/** What a card of a `CardList` holds, for the seller. */
export function ShopCouponCard({ content, changeStatus, toDel, addToShop }: Props) {
  const isOwn = int(content.publish_type) === CouponPublisher.shop
  const review = int(content.examine_status)
  const isOn = isOne(content.status)
  const isResting = useRest(String(isOn))
  const isAmountOff = int(content.coupon_type) === CouponType.amountOff
  const amount = String(content.coupon_money ?? '')

  return (
    <>
      <Line style={styles.head}>
        <View style={styles.bar} />
        <Cut style={look.cardTitle}>
          {isOwn ? '店铺' : '平台'}({REVIEWS.get(review)})
        </Cut>
        <Gap />
        {isOwn && review === Review.approved && (
          <SignButton
            title={t(isOn ? 'off' : 'up')}
            picture={`/moxBenefits/enterprise/${isOn ? 'down' : 'up'}.png`}
            onPress={isResting ? undefined : () => changeStatus(content)}
          />
        )}
        {review === Review.refused && <DeleteButton onPress={() => toDel(content)} />}
      </Line>
      {!isOwn && (
        <Text style={look.secondary}>
          出资比例：商家{content.shop_ratio}% : 平台{content.platform_ratio}%
        </Text>
      )}
      <View style={styles.coupon}>
        <View style={[styles.face, !isAmountOff && styles.discount]}>
          <Text numberOfLines={1} style={[styles.amount, { fontSize: amountSize(amount, 56) }]}>
            {amount}
            <Text style={styles.small}>{unitOf(content)}</Text>
          </Text>
          <Text style={styles.small}>{conditionOf(content)}</Text>
        </View>
        <View style={styles.facts}>
          <Line>
            <Cut style={look.cardTitle}>{content.coupon_title}</Cut>
            <Tag style={styles.kind}>{isAmountOff ? '满减券' : '折扣券'}</Tag>
          </Line>
          <Cut style={look.time}>使用时间：{content.use_time}</Cut>
          <Cut style={look.time}>领取时间：{content.get_time}</Cut>
          <Line style={styles.figures}>
            <Text style={look.secondary}>已领取{content.get_num}</Text>
            <Text style={look.secondary}>库存{content.coupon_num}</Text>
            <Text style={look.secondary}>已使用{content.use_num}</Text>
          </Line>
        </View>
      </View>
      {isOne(content.is_add_coupon) && (
        <Line style={styles.foot}>
          <SignButton title="添加到店铺" picture="/MoxAdvertise/user/addIcon.png" onPress={() => addToShop(content)} />
        </Line>
      )}
    </>
  )
}

export const ShopCouponSkeleton = () => (
  <>
    <Paragraph widths={[40]} />
    <View style={styles.coupon}>
      <ImgContent width={192} height={192} radius={12} />
      <View style={styles.facts}>
        <Paragraph widths={[60, 90, 90, 80]} />
      </View>
    </View>
  </>
)

const styles = StyleSheet.create({
  /** As high without a button as with one. */
  head: { minHeight: SH(48) },
  bar: { width: SW(6), height: SW(28), borderRadius: SW(3), backgroundColor: color.themeColor },
  coupon: { flexDirection: 'row', gap: SW(20) },
  face: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: SW(8),
    width: SW(192),
    height: SW(192),
    paddingHorizontal: SW(8),
    borderRadius: SW(12),
    backgroundColor: color.themeColor,
  },
  discount: { backgroundColor: color.blue },
  amount: { fontWeight: '700', color: color.white },
  small: { fontSize: ST(24), fontWeight: '700', textAlign: 'center', color: color.white },
  facts: { flex: 1, justifyContent: 'space-between', minWidth: 0, paddingVertical: SW(6) },
  kind: { borderWidth: 1, borderColor: color.ticketColor, backgroundColor: color.clear, color: color.ticketColor },
  figures: { flexWrap: 'wrap', columnGap: SW(24) },
  foot: { justifyContent: 'flex-end', paddingTop: SW(14), borderTopWidth: SW(1), borderColor: color.borderBottomColor },
})
