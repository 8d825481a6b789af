/*
 * Sends a complaint about a shop over one order. The reasons load on their own through `useRows`,
 * while `useEditForm` keeps the picked index, the free text and the pictures. `wordsOf` joins the
 * reason and the text for both the check and the request, so what is checked is what is sent.
 */
import { StyleSheet } from 'react-native'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { Text } from '@/components/basics/Text'
import { CountedTextArea } from '@/components/forms/CountedTextArea'
import type { Reason } from '@/components/forms/ReasonPicker'
import { ComplaintPage } from '@/components/orders/ComplaintPage'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { useEditForm } from '@/hooks/useEditForm'
import { useRows } from '@/hooks/useLoad'
import { toast } from '@/platform/overlays'
import { look } from '@/styles'
import { SH } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

export default function LocalECommerceComplaint({ shop_id, order_id }: { shop_id: Id; order_id: Id }) {
  const reasons = useRows(() => GoodsOrderApi.complaintShopReasonList<Reason[]>(), [])
  // An index of -1 finds no reason, and `filter` drops empty parts, so no stray "：" appears.
  // Reason A with the text " b " gives "A：b"; the text alone gives "b".
  const wordsOf = ({ picked, text }: { picked: number; text: string }) =>
    [reasons.data[picked]?.reason, text.trim()].filter(Boolean).join('：')
  const { form, change, typed, pictures, submit } = useEditForm({
    empty: { picked: -1, text: '', pics: [] as string[] },
    rules: [[wordsOf, '请选择投诉理由']],
    // Reason and text travel as one string, and the pictures as one list parted by commas.
    save: (complaint) =>
      GoodsOrderApi.complaintShopReason({
        shop_id,
        order_id,
        complaint_reason: wordsOf(complaint),
        complaint_pics: complaint.pics.join(','),
      }),
    after(_, leave) {
      toast('举报成功')
      leave()
    },
  })

  return (
    <ComplaintPage
      {...reasons.page}
      reasons={reasons.data}
      picked={form.picked}
      onSelect={(picked) => change({ picked })}
      submit={submit}
    >
      <CountedTextArea title="输入内容......" maxLength={80} {...typed('text')} />
      <Text role="heading" style={[look.heading, styles.heading]}>
        图片
      </Text>
      <MultiImageUploader numShow {...pictures('pics')} />
    </ComplaintPage>
  )
}

const styles = StyleSheet.create({ heading: { marginTop: SH(32), marginBottom: SH(20) } })
