/*
 * Places `OrderButtons` as a bar at the foot of a page and connects the loss of the record to
 * closing the screen.
 */
import { StyleSheet } from 'react-native'
import { useScreen } from '../../../hooks/useScreen'
import { color } from '../../../styles'
import { SH, SW } from '../../../utils/ScreenUtils'
import type { ButtonPlace } from './buttonsOf'
import type { GoodsOrderRecord } from './GoodsOrderRecord'
import { OrderButtons } from './OrderButtons'

interface Props {
  content: Partial<GoodsOrderRecord>
  place?: ButtonPlace
}

/** The buttons at the foot of an order's page, which closes when the order is gone. */
export function OrderDetailActionBar({ content, place = 'detail' }: Props) {
  const { close } = useScreen()
  // The look of the bar travels as `style` instead of wrapping the buttons in a `View`: with no
  // buttons nothing is drawn, and no empty bar with a border remains.
  return <OrderButtons place={place} order={content} onGone={close} style={styles.bar} />
}

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: SW(30),
    paddingVertical: SH(22),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
    backgroundColor: color.white,
  },
})
