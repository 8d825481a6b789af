import { StyleSheet, View } from 'react-native'
import { FamilyOrderApi } from '../../../api/FamilyOrderApi'
import { Page } from '../../../components/basics/Page'
import { Text } from '../../../components/basics/Text'
import { GuardedButton } from '../../../components/buttons/GuardedButton'
import { CountedTextArea } from '../../../components/forms/CountedTextArea'
import { ReasonPicker, type Reason } from '../../../components/forms/ReasonPicker'
import { RetryLink } from '../../../components/forms/RowButton'
import { announceOrder } from '../../../components/orders/orderChanges'
import { useEditForm } from '../../../hooks/useEditForm'
import { useRows } from '../../../hooks/useLoad'
import { toast } from '../../../platform/overlays'
import { CommonStyles, look } from '../../../styles'
import { SH } from '../../../utils/ScreenUtils'
import type { Id } from '../../../utils/values'

/** The place of what the customer writes, before the server's reasons. */
const OTHER = 0

/** A customer's complaint about the shop of an order. */
export default function ReachHomeComplaint({ shop_id, order_id }: { shop_id: Id; order_id: Id }) {
  const reasons = useRows(() => FamilyOrderApi.complaintShopReasonList<Reason[]>(), [])
  const offered = reasons.state === 'ready' ? [{ reason: '其他' }, ...reasons.data] : []
  const { form, change, typed, submit } = useEditForm({
    empty: { picked: -1, text: '' },
    rules: [[({ picked }) => offered[picked], '请选择投诉理由']],
    save: ({ picked, text }) =>
      FamilyOrderApi.complaintShopReason({
        ...{ shop_id, order_id, pic: '' },
        complaint_reason: picked === OTHER ? text : offered[picked].reason,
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
        <ReasonPicker reasons={offered} picked={form.picked} onSelect={(picked) => change({ picked })} />
        <RetryLink {...reasons} />
      </View>
      {form.picked === OTHER && <CountedTextArea title="输入内容......" maxLength={80} {...typed('text')} />}
      <View style={styles.send}>
        <GuardedButton title="提交" uploadTo={submit} />
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({ reasons: { marginVertical: SH(12) }, send: { marginVertical: SH(48) } })
