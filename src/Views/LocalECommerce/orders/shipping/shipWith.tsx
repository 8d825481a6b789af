import { useState, type ReactNode } from 'react'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { CANCEL_OR_CONFIRM } from '@/components/dialogs/confirm'
import { FormDialog } from '@/components/dialogs/SendingDialog'
import { present } from '@/hooks/present'
import { toast } from '@/platform/overlays'
import type { Id } from '@/utils/values'

/** What a way of shipping asks for. */
interface Form {
  heading: string
  field: 'courier_number' | 'staff_id'
  /** Said while the field is empty. */
  missing: string
  draw(value: string, change: (value: string) => void): ReactNode
}

/** What was typed or chosen for an order, for the next try after "取消" or a refusal. */
const drafts = new Map<string, string>()

/** Within a deed: asks for the form's field, then ships the order. */
export async function shipWith(order_id: Id, form: Form) {
  const key = String(order_id)
  const value = await present<string>((answer) => <ShipDialog draftKey={key} form={form} onEnd={answer} />, '')
  if (!value) return
  const answer = await GoodsOrderApi.deliverGoods({ order_id, [form.field]: value })
  if (answer.code === 200) drafts.delete(key)
  return answer
}

function ShipDialog({ draftKey, form, onEnd }: { draftKey: string; form: Form; onEnd(value: string): void }) {
  const [value, setValue] = useState(drafts.get(draftKey) ?? '')
  const change = (next: string) => {
    drafts.set(draftKey, next)
    setValue(next)
  }
  return (
    <FormDialog
      {...CANCEL_OR_CONFIRM}
      name={form.heading}
      clickSure={() => (value ? onEnd(value) : toast(form.missing))}
      clickCancel={() => onEnd('')}
    >
      {form.draw(value, change)}
    </FormDialog>
  )
}
