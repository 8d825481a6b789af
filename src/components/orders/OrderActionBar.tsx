import { StyleSheet } from 'react-native'
import { useScreen } from '@/hooks/useScreen'
import { color } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { OrderButtons, type ButtonsOf } from './OrderButtons'

/** The buttons at the foot of an order's page, which closes when the order is gone. */
export const OrderActionBar = <Order,>(props: ButtonsOf<Order>) => (
  <OrderButtons {...props} onGone={useScreen().close} style={styles.bar} />
)

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: SW(30),
    paddingVertical: SH(22),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
    backgroundColor: color.white,
  },
})
