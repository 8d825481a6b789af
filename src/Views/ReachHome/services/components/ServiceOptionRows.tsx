/*
 * Lays out the optional rows of a service's page from its record, leaving out those the record has
 * nothing for. It keeps no state: pressing the coupon or the specification row calls back to the
 * page, which owns the modals behind them.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Cut, Gap, Line } from '@/components/cards/listing'
import { CouponOption, SpecOption } from '@/components/purchase/options'
import { GoodsSpec } from '@/components/purchase/purchase'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, listOf, yuan } from '@/utils/values'
import type { ServiceRecord } from '../ServiceRecord'

interface Props {
  service: Partial<ServiceRecord>
  selectCoupon(): void
  selectSpec(): void
}

/** The rows under the price: coupons, specification, what is contained and what to know, each if there is one. */
export function ServiceOptionRows({ service, selectCoupon, selectSpec }: Props) {
  // The field is optional, and with no entries the whole block goes, its title included.
  const contents = listOf(service.contain_goods_list)
  // Turns the values into plain names and drops those without one, because flatMap flattens an
  // empty array to nothing: names A, undefined and B become A and B, with no gap between them.
  const chosen = listOf(service.spec_info).flatMap((value) => value.spec_value_name || [])
  return (
    <View>
      <CouponOption coupons={service.coupon_list} onPress={selectCoupon} />
      {int(service.goods_spec) === GoodsSpec.several && <SpecOption chosen={chosen} onPress={selectSpec} />}
      {contents.length > 0 && (
        <View style={styles.part}>
          <Text style={look.cardTitle}>服务包含</Text>
          {contents.map((one, place) => (
            <Line key={place}>
              <Cut style={look.body}>{one.contain_goods_name}</Cut>
              <Gap />
              <Text style={[look.secondary, styles.price]}>{yuan(one.contain_goods_price, '￥')}</Text>
              <Text style={[look.hint, styles.count]}>X{one.contain_goods_num}</Text>
            </Line>
          ))}
        </View>
      )}
      {!!service.buy_notice && (
        <View style={styles.part}>
          <Text style={look.cardTitle}>购买须知:</Text>
          <Text style={[look.secondary, styles.notice]}>{service.buy_notice}</Text>
        </View>
      )}
    </View>
  )
}

/**
 * The price does not shrink, so a long name is cut instead. The minimum width of the count keeps
 * the prices in line when one row says X1 and the next X10.
 */
const styles = StyleSheet.create({
  part: {
    gap: SW(12),
    marginHorizontal: SW(30),
    paddingVertical: SW(24),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
  },
  price: { flexShrink: 0 },
  count: { minWidth: SW(50), textAlign: 'right' },
  notice: { lineHeight: ST(38) },
})
