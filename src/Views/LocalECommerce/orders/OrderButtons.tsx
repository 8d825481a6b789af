/*
 * Draws the buttons that `buttonsOf` names for a record at a given place, and runs the one
 * pressed. A press goes through `useAction`: an optional question, then the button's `run`, then
 * the report to whoever listens for order changes. After-sale applications are first brought into
 * the shape of an order, so the same buttons can serve both.
 */
import { useSyncExternalStore } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { OutlineActionButton } from '../../../components/buttons/OutlineActionButton'
import { confirm } from '../../../components/dialogs/confirm'
import { useOrderPayment } from '../../../components/payment/useOrderPayment'
import { useAction } from '../../../hooks/useAction'
import { useScreen } from '../../../hooks/useScreen'
import { toast } from '../../../platform/overlays'
import { ButtonTexts } from '../../../store/ButtonTexts'
import { SW } from '../../../utils/ScreenUtils'
import type { Id } from '../../../utils/values'
import { BUTTONS, type OrderButton } from './buttons'
import { buttonsOf, showsApplication, type ButtonPlace } from './buttonsOf'
import type { GoodsOrderRecord } from './GoodsOrderRecord'
import { announceOrder } from '../../../components/orders/orderChanges'

interface Props {
  place: ButtonPlace
  /** At the after-sale places an application, which names its order by `order_id`. */
  order: Partial<GoodsOrderRecord> & { order_id?: Id }
  /** The record was deleted or withdrawn: a detail closes. All else is heard by `useOrderChanges`. */
  onGone?(): void
  style?: StyleProp<ViewStyle>
}

/** The row of what can be done with an order; nothing where there is nothing to do. */
export function OrderButtons({ place, order: record, onGone, style }: Props) {
  const act = useAction()
  const screen = useScreen()
  const payOrder = useOrderPayment()
  // At the after-sale places `id` must mean the order, as everywhere below. An application with
  // `id` 7 and `order_id` 42 becomes `id` 42 and `refund_id` 7.
  const order = (
    showsApplication(place) ? { ...record, id: record.order_id, refund_id: record.id } : record
  ) as GoodsOrderRecord

  // A declined question stops before `run`, so nothing is sent.
  const press = ({ question, run, reports, success }: OrderButton) =>
    act(
      async () => (!question || (await confirm(question))) && run({ order, order_id: order.id, screen, payOrder }),
      ({ msg }) => {
        // A button without `reports` ends here, with neither an announcement nor a toast.
        if (!reports) return
        // `gone` closes the owner first and is then announced like any other change, so lists hear
        // of it too.
        if (reports === 'gone') onGone?.()
        announceOrder(order.id)
        toast(success ?? msg)
      },
    )

  const names = buttonsOf(place, order)
  // This return has to stay below the hooks, which React needs in the same order on each render.
  if (!names.length) return null
  return (
    <View style={[styles.row, style]}>
      {names.map((name) => (
        <Captioned key={name} button={BUTTONS[name]} press={press} />
      ))}
    </View>
  )
}

function Captioned({ button, press }: { button: OrderButton; press(button: OrderButton): void }) {
  const { key, caption, active } = button
  // Subscribing to the store redraws the button when its texts arrive. A button without a key, or
  // with an empty text, shows its own caption.
  const given = useSyncExternalStore(ButtonTexts.listen, () => key && ButtonTexts.getbuttonTextWihtKey(key))
  return <OutlineActionButton title={given || caption} active={active} handleClick={() => press(button)} />
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: SW(16) },
})
