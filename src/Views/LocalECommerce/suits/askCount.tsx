/*
 * Shows a dialog with one numeric field and hands back what was typed, as a string of digits.
 * Confirming an empty field only raises a toast, and cancelling answers with nothing.
 */
import { useState } from 'react'
import { CANCEL_OR_CONFIRM } from '@/components/dialogs/confirm'
import { FormDialog } from '@/components/dialogs/SendingDialog'
import { DialogField } from '@/components/dialogs/sendLine'
import { present } from '@/hooks/present'
import { toast } from '@/platform/overlays'
import type { Id } from '@/utils/values'

/** Within a deed: how many pieces of the same goods one suit holds. Ends with nothing after "取消". */
export const askCount = (first: Id = 0) =>
  present<string | undefined>((answer) => <CountDialog first={String(first)} onEnd={answer} />, undefined)

function CountDialog({ first, onEnd }: { first: string; onEnd(count?: string): void }) {
  // Kept as text so that the field can be emptied while typing. Only digits get in: "1a2" is
  // stored as "12". The check on confirming is for an empty text, so "0" passes as an answer.
  const [count, setCount] = useState(first)
  return (
    <FormDialog
      {...CANCEL_OR_CONFIRM}
      name="编辑数量"
      ignoresBack={false}
      clickCancel={() => onEnd()}
      clickSure={() => (count ? onEnd(count) : toast('请填写数量'))}
    >
      <DialogField
        placeholder="必填"
        inputMode="numeric"
        selectTextOnFocus
        value={count}
        onChangeText={(text) => setCount(text.replace(/\D/g, ''))}
      />
    </FormDialog>
  )
}
