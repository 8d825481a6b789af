import { useState, type ComponentProps } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { isOne, listOf, type Id } from '@/utils/values'
import { EmptyView } from '../basics/EmptyView'
import { Text } from '../basics/Text'
import { SmallButton } from '../buttons/small'
import { BottomSheet } from '../dialogs/BottomSheet'
import { RadioMark } from '../forms/Radio'
import type { CouponRecord } from './CouponRecord'
import { conditionOf, rangeOf, Ticket, unitOf, VOUCHER_GROUND } from './Ticket'

/** One of the buyer's coupons or vouchers, as an order offers it. */
export interface OrderCouponOption extends CouponRecord {
  /** Empty for "none". */
  id: Id
  /** 1 = chosen. */
  is_select?: Id
  /** 1 = usable on this order. */
  is_use?: Id
  show_time?: string
  /** A voucher's name. */
  title?: string
  content?: string
}

type OnOption = (option: OrderCouponOption) => void

interface Props {
  modalVisible: boolean
  title: string
  coupon_list?: OrderCouponOption[]
  clickCancel?(): void
}

export const CouponPickerModal = ({ getCoupon, ...picker }: Props & { getCoupon?: OnOption }) => (
  <Picker
    {...picker}
    ticketOf={(coupon) => ({ coupon, unit: unitOf(coupon), condition: conditionOf(coupon) })}
    onConfirm={getCoupon}
  />
)

export const VoucherPickerModal = ({ getCashCoupon, ...picker }: Props & { getCashCoupon?: OnOption }) => (
  <Picker
    {...picker}
    ticketOf={(voucher) => ({
      coupon: { coupon_title: voucher.title, coupon_money: voucher.coupon_money },
      ground: VOUCHER_GROUND,
      unit: '元',
      condition: rangeOf(voucher),
      description: voucher.content,
    })}
    onConfirm={getCashCoupon}
  />
)

interface PickerProps extends Props {
  ticketOf(option: OrderCouponOption): ComponentProps<typeof Ticket>
  onConfirm?: OnOption
}

/** Each opening begins with what the order has, so that nothing is left of a choice that was cancelled. */
const Picker = (props: PickerProps) => props.modalVisible && <Sheet {...props} />

function Sheet({ title, coupon_list, clickCancel, ticketOf, onConfirm }: PickerProps) {
  const [tapped, setTapped] = useState<Id>()
  const options = listOf(coupon_list)
  const isChosen = ({ id, is_select, is_use }: OrderCouponOption) =>
    isOne(is_use) && (tapped === undefined ? isOne(is_select) : id === tapped)
  // A list that has failed is empty too, and mustn't take back what is chosen.
  const confirm = () => (options.length ? onConfirm?.(options.find(isChosen) ?? { id: '' }) : clickCancel?.())
  return (
    <BottomSheet opacity={0.5} style={styles.sheet} onBack={clickCancel}>
      <View style={styles.head}>
        <Text role="heading" style={look.heading}>
          {title}
        </Text>
        <SmallButton onPress={() => clickCancel?.()}>
          <Text style={CommonStyles.fourTeenTextText}>取消</Text>
        </SmallButton>
      </View>
      <ScrollView style={styles.ground} contentContainerStyle={styles.tickets}>
        {!options.length && <EmptyView style={styles.none} />}
        {options.map((option, index) => (
          <Pressable
            key={index}
            role="checkbox"
            aria-checked={isChosen(option)}
            disabled={!isOne(option.is_use)}
            onPress={() => setTapped(isChosen(option) ? '' : option.id)}
          >
            <Ticket {...ticketOf(option)} validity={option.show_time}>
              <RadioMark isChosen={isChosen(option)} />
            </Ticket>
            {!isOne(option.is_use) && <View style={[StyleSheet.absoluteFill, styles.cover]} />}
          </Pressable>
        ))}
      </ScrollView>
      <SmallButton style={styles.confirm} onPress={confirm}>
        <Text style={[look.heading, styles.white]}>确定</Text>
      </SmallButton>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  sheet: { height: SH(856) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: SW(30) },
  ground: { backgroundColor: color.inputBackground },
  tickets: { alignItems: 'center', gap: SW(30), paddingVertical: SW(30) },
  none: { marginTop: SH(80) },
  cover: { borderRadius: SW(12), backgroundColor: 'rgba(228, 228, 228, 0.65)' },
  confirm: {
    justifyContent: 'center',
    height: SH(80),
    marginHorizontal: SW(30),
    marginVertical: SH(16),
    borderRadius: SH(40),
    backgroundColor: color.themeColor,
  },
  white: { color: color.white },
})
