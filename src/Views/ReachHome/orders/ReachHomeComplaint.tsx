/*
 * Takes a customer's complaint about a shop over one order. The reasons come from the server
 * behind a fixed choice for the customer's own words, and the form keeps the place of the picked
 * reason and the typed text.
 */
import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { CountedTextArea } from '@/components/forms/CountedTextArea'
import type { Reason } from '@/components/forms/ReasonPicker'
import { ComplaintPage } from '@/components/orders/ComplaintPage'
import { useEditForm } from '@/hooks/useEditForm'
import { useRows } from '@/hooks/useLoad'
import { toast } from '@/platform/overlays'
import type { Id } from '@/utils/values'

/** The place of what the customer writes, before the server's reasons. */
const OTHER = 0

export default function ReachHomeComplaint({ shop_id, order_id }: { shop_id: Id; order_id: Id }) {
  const reasons = useRows(() => FamilyOrderApi.complaintShopReasonList<Reason[]>(), [])
  // The fixed choice moves the server's reasons up by one: place 1 is `reasons.data[0]`. `OTHER`
  // is 0 only as long as it stays first.
  const offered = [{ reason: '其他' }, ...reasons.data]
  // A `picked` of -1 finds no entry in `offered`, so the rule stops `submit` until a reason is
  // chosen.
  const { form, change, typed, submit } = useEditForm({
    empty: { picked: -1, text: '' },
    rules: [[({ picked }) => offered[picked], '请选择投诉理由']],
    // Text typed before switching to another reason stays in the form but isn't sent.
    save: ({ picked, text }) =>
      FamilyOrderApi.complaintShopReason({
        shop_id,
        order_id,
        pic: '',
        complaint_reason: picked === OTHER ? text : offered[picked].reason,
      }),
    after(_, leave) {
      toast('举报成功')
      leave()
    },
  })

  return (
    <ComplaintPage
      {...reasons.page}
      reasons={offered}
      picked={form.picked}
      onSelect={(picked) => change({ picked })}
      submit={submit}
    >
      {form.picked === OTHER && <CountedTextArea title="输入内容......" maxLength={80} {...typed('text')} />}
    </ComplaintPage>
  )
}
