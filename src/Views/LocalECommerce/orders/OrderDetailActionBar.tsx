import { StyleSheet } from 'react-native'
import { useScreen } from '../../../hooks/useScreen'
import { color } from '../../../styles'
import { SH, SW } from '../../../utils/ScreenUtils'
import type { GoodsOrderRecord } from './GoodsOrderRecord'
import { OrderButtons } from './OrderButtons'

/** The buttons at the foot of an order's page, which closes when the order is gone. */
export function OrderDetailActionBar({ content }: { content: Partial<GoodsOrderRecord> }) {
  const { close } = useScreen()
  return <OrderButtons place="detail" order={content} onGone={close} style={styles.bar} />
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
