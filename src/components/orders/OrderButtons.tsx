import { useState, useSyncExternalStore } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { tellFailure } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { useAction, type Deed } from '@/hooks/useAction'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import type { Screen } from '@/router/screens'
import { ButtonTexts } from '@/store/ButtonTexts'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { OutlineActionButton } from '../buttons/OutlineActionButton'
import { useRest } from '../buttons/useRest'
import { confirm } from '../dialogs/confirm'
import { useOrderPayment } from '../payment/useOrderPayment'
import { announceOrder } from './orderChanges'

export interface Press<Order> {
  order: Order
  order_id: Id
  screen: Screen
  payOrder: ReturnType<typeof useOrderPayment>
}

/** A row of a line's table. */
export interface OrderButton<Order> {
  /** Of the server's caption, which goes before our own. */
  key?: string
  caption: string
  active?: boolean
  /** Must be answered with yes first. */
  question?: string
  /** Opens a screen, or ends with the server's answer. */
  run(press: Press<Order>): ReturnType<Deed<Answer>> | void
  /** What a good answer means for the order. */
  reports?: 'changed' | 'gone'
  /** Said then in place of the server's text. */
  success?: string
}

/** What can be done with an order, as the line's own table tells it. */
export interface ButtonsOf<Order> {
  order: Order
  order_id: Id
  /** From left to right. */
  buttons: OrderButton<Order>[]
}

interface Props<Order> extends ButtonsOf<Order> {
  /** The record was deleted or withdrawn: a detail closes. All else is heard by `useOrderChanges`. */
  onGone?(): void
  style?: StyleProp<ViewStyle>
}

/** The row that ends an order's card or page; nothing where there is nothing to do. */
export const OrderButtons = <Order,>(props: Props<Order>) => props.buttons.length > 0 && <Buttons {...props} />

function Buttons<Order>({ order, order_id, buttons, onGone, style }: Props<Order>) {
  const act = useAction()
  const screen = useScreen()
  const payOrder = useOrderPayment()
  const [deeds, setDeeds] = useState(0)
  const isResting = useRest([deeds, ...buttons.map(({ caption }) => caption)].join())

  const press = ({ question, run, reports, success }: OrderButton<Order>) =>
    act(
      async () => {
        if (question && !(await confirm(question))) return
        const answer = await run({ order, order_id, screen, payOrder })
        if (!answer && reports) announceOrder(order_id) // given up, maybe since the other side was first
        return answer
      },
      ({ msg }) => {
        setDeeds(deeds + 1)
        if (!reports) return
        if (reports === 'gone') onGone?.()
        announceOrder(order_id)
        toast(success ?? msg)
      },
      (refusal) => {
        tellFailure(refusal)
        announceOrder(order_id) // the other side may have been first
      },
    )

  return (
    // Takes the presses on a resting button, or a card that opens its order would.
    <Pressable accessible={false} tabIndex={-1} style={[styles.row, style]}>
      {buttons.map((button) => (
        <Captioned key={button.caption} button={button} isResting={isResting} press={press} />
      ))}
    </Pressable>
  )
}

interface Captions<Button> {
  button: Button
  isResting: boolean
  press(button: Button): void
}

function Captioned<Order>({ button, isResting, press }: Captions<OrderButton<Order>>) {
  const { key, caption, active } = button
  const given = useSyncExternalStore(ButtonTexts.listen, () => key && ButtonTexts.getbuttonTextWihtKey(key))
  return (
    <OutlineActionButton
      title={given || caption}
      active={active}
      disabled={isResting}
      handleClick={() => press(button)}
    />
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: SW(16) },
})
