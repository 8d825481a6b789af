/*
 * Asks for a receiving code, sends it for one order and shows the outcome, again and again until
 * the user stops or the code is accepted. Each dialog is awaited through present: what the dialog
 * passes to its answer function is what the loop gets back. A new try starts with an empty field.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { quietly, refusalOf, tellFailure } from '@/api/client/ApiClient'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { Text } from '@/components/basics/Text'
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog'
import { DialogField } from '@/components/dialogs/sendLine'
import { FormDialog } from '@/components/dialogs/SendingDialog'
import { Icon } from '@/components/media/Picture'
import { announceOrder } from '@/components/orders/orderChanges'
import { present } from '@/hooks/present'
import { look } from '@/styles'
import { SH } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { ASK } from './dialogs'

/** The recipient tells the courier a code, and with it the errand is done. A slip can be mended. */
export async function enterCode({ order_id }: { order_id: Id }) {
  let code: string | undefined
  // Cancelling gives undefined and ends the loop; a field left empty gives '' and is still sent.
  while ((code = await askCode()) !== undefined) {
    // A const keeps the type string inside the arrow function below, where the narrowing of a
    // reassigned let would be lost.
    const receiving_goods_code = code
    const answer = await quietly(() => DeliverOrderApi.inputReceivingGoodsCode({ order_id, receiving_goods_code }))
    const isRight = answer?.code === 200
    const reason = refusalOf(answer)
    // Announced after a right and a wrong code alike, before the outcome dialog waits for a press.
    announceOrder(order_id)
    // Without a reason to show there is no outcome dialog and no second try.
    if (!isRight && reason === undefined) return tellFailure(answer)
    if (!(await showOutcome(isRight, reason))) return
  }
}

const askCode = () => present<string | undefined>((answer) => <CodeDialog onEnd={answer} />, undefined)

function CodeDialog({ onEnd }: { onEnd(code?: string): void }) {
  const [code, setCode] = useState('')
  return (
    <FormDialog {...ASK} name="录入收货码" clickSure={() => onEnd(code)} clickCancel={() => onEnd()}>
      <DialogField keyboardType="numeric" aria-label="收货码" value={code} onChangeText={setCode} />
    </FormDialog>
  )
}

/** Ends with true for another try. */
const showOutcome = (isRight: boolean, reason?: string) =>
  present<boolean>((answer) => {
    // Cancel and back share this; false ends the loop in enterCode, true starts it again.
    const close = () => answer(false)
    return (
      <ConfirmDialog
        modalVisible
        name={`录入收货码${isRight ? '成功' : '失败'}！`}
        customMsg
        hideCancelBtn
        hideSureBtn={isRight}
        sureText="重新录入"
        clickSure={() => answer(true)}
        clickCancel={close}
        backAction={close}
      >
        <Icon
          picture={`/MoxTakeDelivery/${isRight ? 'success' : 'fail'}.png`}
          width={92}
          height={102}
          style={styles.sign}
        />
        {!isRight && <Text style={[look.secondary, styles.reason]}>{reason}</Text>}
      </ConfirmDialog>
    )
  }, false)

const styles = StyleSheet.create({
  sign: { alignSelf: 'center' },
  reason: { marginVertical: SH(20), textAlign: 'center' },
})
