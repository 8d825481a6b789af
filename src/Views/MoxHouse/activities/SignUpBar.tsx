/*
 * Signs somebody up for an activity, as a visitor or as a sales office. A press picks the side and
 * runs signUp as one action: login, price, a sheet that asks for consent, an order for the
 * deposit, and then the joining itself. The joining comes last because it needs the order to be
 * paid. What signUp returns goes back to the action, whose callback shows the message.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { answerOf, tellFailure } from '@/api/client/ApiClient'
import { HouseApi } from '@/api/HouseApi'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { JoinedButtons } from '@/components/buttons/JoinedButtons'
import { BottomSheet } from '@/components/dialogs/BottomSheet'
import { paidBy } from '@/components/payment/paidOrders'
import { useOrderPayment } from '@/components/payment/useOrderPayment'
import { askLogin } from '@/hooks/askLogin'
import { present } from '@/hooks/present'
import { useAction } from '@/hooks/useAction'
import { useScreen } from '@/hooks/useScreen'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { askFor } from '@/router/screens'
import { color, look } from '@/styles'
import { ModuleType, PayType } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, isSum, yuan, type Id } from '@/utils/values'
import { ActivityKind, JoinsAs } from './codes'

const SIDES = [
  { side: JoinsAs.visitor, title: '我是个人' },
  { side: JoinsAs.salesOffice, title: '我是售楼处' },
]

interface Props {
  id: Id
  /** An `ActivityKind`. */
  kind: Id
  isOver: boolean
  onJoined(): void
}

/** The foot of an activity, where people sign up. */
export function SignUpBar({ id, kind, isOver, onJoined }: Props) {
  // Only colours the buttons; signUp gets the side as an argument and doesn't wait for this state.
  const [chosen, setChosen] = useState<number>(JoinsAs.visitor)
  const act = useAction()
  const signUp = useSignUp(id, kind)
  const choose = (side: number) =>
    act(
      () => {
        setChosen(side) // not while the price of the other is on its way
        return signUp(side)
      },
      ({ msg }) => {
        toast(msg)
        // A visitor's joining leaves the list of agencies alone.
        if (side === JoinsAs.salesOffice) onJoined()
      },
    )
  const buttons = SIDES.map(({ side, title }) => ({
    title,
    ...(side === chosen ? CHOSEN : OTHER),
    onPress: () => choose(side),
  }))
  return (
    <View style={styles.bar}>
      <JoinedButtons
        buttons={isOver ? [{ title: '活动已结束' }] : buttons}
        style={[styles.buttons, !isOver && styles.frame]}
      />
    </View>
  )
}

const CHOSEN = { ground: color.themeColor, ink: color.white }
const OTHER = { ground: color.white, ink: color.themeColor }

interface Terms {
  /** The deposit. */
  entry_cost?: Id
  pay_notice?: string
}

/** Gives `signUp`, for a deed. Whoever has paid and wasn't let in yet tries again without paying. */
function useSignUp(activity_id: Id, kind: Id) {
  const screen = useScreen()
  const payOrder = useOrderPayment()

  // Gives undefined if the login or the sheet is declined, the failing answer if the price can't
  // be had, and the joining's answer once that has code 200.
  return async function signUp(type: number) {
    if (!(await askLogin())) return
    const terms = await HouseApi.activityCost<Terms | null>({ type, id: activity_id })
    if (terms.code !== 200) return terms
    // An answer without data leaves the amount undefined instead of throwing, and isSum decides
    // before anything is shown or ordered.
    const { entry_cost: amount, pay_notice } = terms.data ?? {}
    if (!isSum(amount)) return tellFailure()

    // The side is part of what identifies the payment: a visitor's deposit 2 doesn't count as the
    // sales office's deposit 1.
    const deposit = { line: ModuleType.houses, order_id: activity_id, part: `deposit ${type}` }
    const isPaid = () => !!paidBy(deposit, undefined, 0)
    // Also where nothing is due: only the order says as what somebody comes.
    const order = (pay_type: number) => HouseApi.buyHouseActivityNum({ activity_id, pay_type, source: 1, type })
    // A sum of 0 still places an order, with the method settled beforehand; otherwise the method
    // is left to payOrder.
    const method = Number(amount) === 0 ? PayType.wechat : undefined
    // A function, so that each round of the loop looks again whether the deposit is paid and then
    // shows 已支付 instead of the sum.
    const isWilling = () => askToJoin({ kind, pay_notice, sum: isPaid() ? '已支付' : yuan(amount, '￥') })
    // The question belongs to this screen, even if the last answer has opened the login above it.
    while (await askFor(screen, isWilling)) {
      // An end other than paid leads back to the sheet. So does a joining that fails after
      // payment, and the next round passes the same deposit, by which the payment is recognised.
      const end = await payOrder({ ...deposit, amount, method, order })
      if (end === 'failed') toast('支付失败！')
      if (end !== 'paid') continue
      const joined = await answerOf(HouseApi.addIntermediaryActivity({ activity_id }))
      if (joined?.code === 200) return joined
      tellFailure(joined)
    }
  }
}

interface Question extends Pick<Terms, 'pay_notice'> {
  /** An `ActivityKind`. */
  kind: Id
  /** What is to be paid. */
  sum: string
}

const NAMES: Record<number, string> = {
  [ActivityKind.viewing]: '看房会',
  [ActivityKind.decoration]: '装修会',
  [ActivityKind.leasing]: '租赁会',
}

/**
 * Answers true by the button and false by going back or tapping outside, which ends the loop in
 * signUp.
 */
const askToJoin = ({ kind, sum, pay_notice }: Question) =>
  present<boolean>(
    (answer) => (
      <BottomSheet onBack={() => answer(false)} onOutside={() => answer(false)} style={styles.sheet}>
        <View style={styles.line}>
          <Text style={look.heading}>意向金</Text>
          <Text style={look.price}>{sum}</Text>
        </View>
        <Text style={look.body}>{NAMES[int(kind)]}</Text>
        <ScrollView style={styles.notice}>
          <Text style={look.secondary}>{pay_notice}</Text>
        </ScrollView>
        <GuardedButton title={t('sureJoin')} uploadTo={() => answer(true)} />
      </BottomSheet>
    ),
    false,
  )

/**
 * The frame's radius of 40 is half the buttons' height of 80, which rounds the ends fully. Without
 * growth, a short notice takes no more room than its text.
 */
const styles = StyleSheet.create({
  bar: {
    padding: SW(30),
    paddingTop: SW(20),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
  },
  buttons: { height: SH(80) },
  frame: { borderWidth: 1, borderColor: color.themeColor, borderRadius: SH(40) },
  sheet: { gap: SW(20), padding: SW(30), paddingBottom: SW(50) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  notice: { flexGrow: 0, marginBottom: SW(20) },
})
