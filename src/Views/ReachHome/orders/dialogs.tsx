// What a provider is asked before an order goes on. Each stands within a deed, and stays open until the server agrees.
import { useState, type ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { Text } from '@/components/basics/Text'
import { CANCEL_OR_CONFIRM } from '@/components/dialogs/confirm'
import { SendingDialog } from '@/components/dialogs/SendingDialog'
import { sendText } from '@/components/dialogs/sendText'
import { NumberFields } from '@/components/forms/NumberFields'
import { StaffSelect } from '@/components/orders/StaffSelect'
import { present } from '@/hooks/present'
import { toast } from '@/platform/overlays'
import { look } from '@/styles'
import { SH } from '@/utils/ScreenUtils'
import { yuan, type Id } from '@/utils/values'
import type { HomeServiceOrder } from './HomeServiceOrder'

interface Props {
  order: HomeServiceOrder
  /**
   * Settles the promise that `ask` returned; called without an answer, it settles it as undefined.
   */
  onEnd(answer?: Answer): void
}

/**
 * Makes a function of the order out of a dialog: calling it shows the dialog and promises whatever
 * `onEnd` is given. That is why a `run` in `BUTTONS` can simply return `acceptOrder(order)`.
 */
const ask = (Dialog: ComponentType<Props>) => (order: HomeServiceOrder) =>
  present<Answer | undefined>((answer) => <Dialog order={order} onEnd={answer} />, undefined)

interface Member {
  staff_id: Id
  user_name?: string
}
/**
 * Stands outside the dialog so that `StaffSelect` gets the same function each time a choice
 * renders it anew.
 */
const loadStaff = () => FamilyClassifyApi.selectStaffList<Member[]>()

/** Who comes. Whether somebody must be named, the server decides. */
export const acceptOrder = ask(function Acceptance({ order: { order_id }, onEnd }) {
  // Empty while nobody is chosen, and sent like that too.
  const [staff_id, choose] = useState('')
  return (
    <SendingDialog
      {...CANCEL_OR_CONFIRM}
      name="请选择服务人员"
      send={() => FamilyOrderApi.receiveOrder({ order_id, staff_id })}
      onEnd={onEnd}
    >
      <StaffSelect
        called="服务人员"
        load={loadStaff}
        idOf={(member) => member.staff_id}
        nameOf={({ user_name }) => user_name}
        chosenId={staff_id}
        onChoose={choose}
      />
    </SendingDialog>
  )
})

/**
 * If the order then comes back with a `difference_price` above 0, `CONDITIONS.changePrice` takes
 * the button away, so a price is changed once.
 */
export const changePrice = ask(function NewPrice({ order: { order_id, order_amount }, onEnd }) {
  // Kept as the text that was typed. An empty one makes `send` show a toast in place of a request.
  const [difference_price, setPrice] = useState('')
  return (
    <SendingDialog
      {...CANCEL_OR_CONFIRM}
      name="调整价格"
      // In spite of its name it is the new price.
      send={async () =>
        difference_price ? FamilyOrderApi.editOrderPrice({ order_id, difference_price }) : toast('请输入新价格')
      }
      onEnd={onEnd}
    >
      <View style={styles.prices}>
        <Text style={look.body}>原价格：{yuan(order_amount, '¥')}</Text>
        <NumberFields fields={{ '新价格：': { autoFocus: true, value: difference_price, onChangeText: setPrice } }} />
      </View>
    </SendingDialog>
  )
})

/**
 * Without a reason nothing is sent and the toast asks for one. `async` makes both outcomes a
 * promise, whatever `toast` returns.
 */
export const refuseOrder = ({ order_id }: HomeServiceOrder) =>
  sendText(
    '温馨提示',
    async (refuse_reason) =>
      refuse_reason ? FamilyOrderApi.refuseToTakeOrder({ order_id, refuse_reason }) : toast('请输入拒绝原因'),
    { about: '是否拒绝该接单？如拒单次数过多会影响您的信用！', placeholder: '输入原因......' },
  )

const styles = StyleSheet.create({ prices: { gap: SH(16), marginBottom: SH(16) } })
