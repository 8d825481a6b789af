import { StyleSheet, View } from 'react-native'
import { GoodsOrderApi } from '../../../api/GoodsOrderApi'
import { Page } from '../../../components/basics/Page'
import { Paragraph } from '../../../components/basics/Placeholders'
import { GuardedButton } from '../../../components/buttons/GuardedButton'
import { needsText, ReasonChoice } from '../../../components/forms/ReasonChoice'
import type { Reason } from '../../../components/forms/ReasonPicker'
import { useEditForm } from '../../../hooks/useEditForm'
import { useRows } from '../../../hooks/useLoad'
import { t } from '../../../i18n'
import { toast } from '../../../platform/overlays'
import { SH, SW } from '../../../utils/ScreenUtils'
import type { Id } from '../../../utils/values'
import { Side } from './GoodsOrderRecord'

interface Params {
  order_id: Id
  /** The `Side` that cancels. */
  userStatus?: Id
  /** The order is cancelled and this screen closed. */
  onFresh(): void
}

/** Asks why an order is cancelled. Whether it can be without a reason, the server decides. */
export default function LocalECommerceCancelOrder({ order_id, userStatus = Side.buyer, onFresh }: Params) {
  const reasons = useRows(() => GoodsOrderApi.userCancelOrderReason<Reason[]>({ type: userStatus }), [userStatus])
  const { form, change, submit } = useEditForm(
    {
      empty: { chosen: undefined as Reason | undefined, text: '' },
      save: ({ chosen, text }) =>
        GoodsOrderApi.userCancelOrder({
          order_id,
          cancel_reason: needsText(chosen) ? text : (chosen?.reason ?? ''),
          cancel_type: userStatus,
        }),
      after(_, leave) {
        toast('取消成功')
        leave()
        onFresh()
      },
    },
    [order_id],
  )

  return (
    <Page
      {...reasons.page}
      skeleton={
        <View style={styles.skeleton}>
          <Paragraph widths={[60, 80, 50]} />
        </View>
      }
    >
      <ReasonChoice reasons={reasons.data} placeholder="请输入取消订单原因" {...form} onChange={change} />
      <View style={styles.button}>
        <GuardedButton title={t('submit')} uploadTo={submit} />
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({ skeleton: { padding: SW(30) }, button: { marginVertical: SH(60) } })
