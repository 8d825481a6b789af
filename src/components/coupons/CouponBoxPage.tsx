import { StyleSheet, View } from 'react-native'
import type { Operation } from '@/api/client/operation'
import { useLoad } from '@/hooks/useLoad'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, listOf, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { GuardedButton } from '../buttons/GuardedButton'
import { Ground } from '../media/Picture'
import { CouponCard } from './CouponCard'
import { TicketList } from './TicketList'
import { BoxFee, type CouponBoxRecord } from './useTakeBox'

/** What its page is opened with. */
export interface BoxLink {
  coupon_box_id: Id
  is_fee: Id
}

interface Props extends BoxLink {
  ask: Operation<'coupon_box_id'>
  take(box: CouponBoxRecord): void
}

/** A coupon box with all that is in it. */
export function CouponBoxPage({ coupon_box_id, is_fee, ask, take }: Props) {
  const { data: box, state, page } = useLoad(() => ask<CouponBoxRecord>({ coupon_box_id }), [ask, coupon_box_id])
  const isSold = int(is_fee) === BoxFee.sold

  return (
    <>
      {state !== 'failed' && (
        <View style={styles.head}>
          <Ground picture="/LocalECommerce/user/couponBack.png" resizeMode="cover" />
          {state === 'ready' && <Facts box={box} />}
        </View>
      )}
      <TicketList
        {...page}
        groupList={listOf(box.box_coupon_list)}
        keyOf={(_, place) => place}
        allLoadedText=""
        renderList={({ item }) => <CouponCard info={item} type={item.coupon_or_cash} btnShow={2} />}
      />
      {state === 'ready' && (isSold || int(is_fee) === BoxFee.free) && (
        <View style={styles.bar}>
          {isSold && (
            <Text numberOfLines={1} style={[look.body, styles.sum]}>
              合计：<Text style={look.price}>¥{box.box_price}</Text>
            </Text>
          )}
          <GuardedButton
            title={isSold ? '购买' : '免费领取'}
            uploadTo={() => take({ coupon_box_id, is_fee, box_price: box.box_price })}
          />
        </View>
      )}
    </>
  )
}

const Facts = ({ box }: { box: CouponBoxRecord }) => (
  <>
    <Text role="heading" numberOfLines={2} style={CommonStyles.ninTeenTextFontF}>
      {box.box_name}
    </Text>
    <Text style={[CommonStyles.twlefFontTextW, styles.description]}>{box.box_desc}</Text>
    <View style={[CommonStyles.flexBetween, styles.counts]}>
      <Text style={CommonStyles.twlefFontTextW}>优惠券券：{box.coupon_num}张</Text>
      <Text style={CommonStyles.twlefFontTextW}>代金券：{box.cash_coupon_num}张</Text>
      <Text style={CommonStyles.twlefFontTextW}>总价值：{box.coupon_count_price}</Text>
    </View>
  </>
)

const styles = StyleSheet.create({
  head: { gap: SW(12), minHeight: SW(250), padding: SW(30), paddingTop: SW(40), backgroundColor: color.ticketColor },
  description: { opacity: 0.8 },
  counts: { marginTop: SW(24) },
  bar: { ...CommonStyles.flexCenter1, height: SH(116), paddingHorizontal: SW(30), backgroundColor: color.white },
  sum: { flex: 1 },
})
