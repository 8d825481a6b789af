import { StyleSheet, View } from 'react-native'
import { GoodsOrderApi } from '../../../api/GoodsOrderApi'
import { Page } from '../../../components/basics/Page'
import { Text } from '../../../components/basics/Text'
import { GuardedButton } from '../../../components/buttons/GuardedButton'
import { CountedTextArea } from '../../../components/forms/CountedTextArea'
import { ReasonPicker, type Reason } from '../../../components/forms/ReasonPicker'
import { RetryLink } from '../../../components/forms/RowButton'
import { announceOrder } from '../../../components/orders/orderChanges'
import { MultiImageUploader } from '../../../components/upload/MultiImageUploader'
import { useEditForm } from '../../../hooks/useEditForm'
import { useRows } from '../../../hooks/useLoad'
import { toast } from '../../../platform/overlays'
import { CommonStyles, look } from '../../../styles'
import { SH } from '../../../utils/ScreenUtils'
import type { Id } from '../../../utils/values'

/** A buyer's complaint about the shop of an order. */
export default function LocalECommerceComplaint({ shop_id, order_id }: { shop_id: Id; order_id: Id }) {
  const reasons = useRows(() => GoodsOrderApi.complaintShopReasonList<Reason[]>(), [])
  const wordsOf = ({ picked, text }: { picked: number; text: string }) =>
    [reasons.data[picked]?.reason, text.trim()].filter(Boolean).join('：')
  const { form, change, typed, pictures, submit } = useEditForm({
    empty: { picked: -1, text: '', pics: [] as string[] },
    rules: [[wordsOf, '请选择投诉理由']],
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
      announceOrder(order_id)
    },
  })

  return (
    <Page style={CommonStyles.boxPadding}>
      <Text role="heading" style={look.heading}>
        请选择投诉理由
      </Text>
      <View style={styles.reasons}>
        <ReasonPicker reasons={reasons.data} picked={form.picked} onSelect={(picked) => change({ picked })} />
        <RetryLink {...reasons} />
      </View>
      <CountedTextArea title="输入内容......" maxLength={80} {...typed('text')} />
      <Text role="heading" style={[look.heading, styles.heading]}>
        图片
      </Text>
      <MultiImageUploader numShow {...pictures('pics')} />
      <View style={styles.send}>
        <GuardedButton title="提交" uploadTo={submit} />
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({
  reasons: { marginVertical: SH(12) },
  heading: { marginTop: SH(32), marginBottom: SH(20) },
  send: { marginVertical: SH(48) },
})
