/*
 * Lets the seller enter a courier number, either to ship an order or to correct the number of one
 * already shipped. Both ways share one field, which strips odd characters and looks up the carrier
 * as the number changes. Shipping runs through shipWith, which holds the number itself, while the
 * correction has a dialog of its own with its own state.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { Text } from '@/components/basics/Text'
import { CANCEL_OR_CONFIRM } from '@/components/dialogs/confirm'
import { SendingDialog } from '@/components/dialogs/SendingDialog'
import { TextField } from '@/components/forms/TextField'
import { present } from '@/hooks/present'
import { useLoad } from '@/hooks/useLoad'
import { toast } from '@/platform/overlays'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import type { GoodsOrderRecord } from '../GoodsOrderRecord'
import { shipWith } from './shipWith'

const LABEL = '输入快递单号：'
const MISSING = '请输入快递单号'
/**
 * Stands in for the server's answer while the field is empty. It counts as loaded but has no name,
 * so clearing the number also clears the carrier.
 */
const NO_CARRIER = { code: 200, data: {} } as Answer<{ name?: string }>

export const shipByExpress = (order_id: Id) =>
  shipWith(order_id, {
    heading: '快递发货',
    field: 'courier_number',
    missing: MISSING,
    // The field keeps no copy of the number: the value comes in and each change goes back out.
    draw: (number, change) => <CourierNumberField number={number} maxLength={50} onChange={change} />,
  })

/**
 * Resolves with the answer that the dialog ends with, or with undefined when there is none, so a
 * dismissed dialog cannot pass for a change.
 */
export const changeCourierNumber = (order: GoodsOrderRecord) =>
  present<Answer | undefined>((answer) => <ChangeDialog order={order} onEnd={answer} />, undefined)

function ChangeDialog({ order, onEnd }: { order: GoodsOrderRecord; onEnd(answer?: Answer): void }) {
  // The field needs a string: a numeric number is converted, and a missing one becomes empty
  // rather than "undefined".
  const [courier_number, setNumber] = useState(String(order.courier_number ?? ''))
  // An empty number brings up the toast and sends no request.
  const send = async () =>
    courier_number ? GoodsOrderApi.editCourierNumber({ order_id: order.id, courier_number }) : toast(MISSING)
  return (
    <SendingDialog {...CANCEL_OR_CONFIRM} name="修改快递单号" send={send} onEnd={onEnd}>
      <CourierNumberField number={courier_number} maxLength={40} onChange={setNumber} />
    </SendingDialog>
  )
}

interface FieldProps {
  number: string
  maxLength: number
  onChange(number: string): void
}

/**
 * Everything but Latin letters and digits is removed before the change is reported, so a pasted
 * 'ab-12 34' arrives as 'ab1234'. Callers can send the value as it is.
 */
function CourierNumberField({ number, maxLength, onChange }: FieldProps) {
  // Looked up from the number passed in, so the carrier of a number that is already there shows
  // without any typing.
  const carrier = useCarrier(number)
  return (
    <View style={styles.whole}>
      <Text style={look.body}>{LABEL}</Text>
      <TextField
        aria-label={LABEL}
        autoCapitalize="none"
        autoCorrect={false}
        value={number}
        maxLength={maxLength}
        style={styles.field}
        onChangeText={(text) => onChange(text.replace(/[^a-z\d]/gi, ''))}
      />
      <View style={styles.carrier}>
        <View style={styles.dot} />
        <Text style={look.hint}>{carrier || '暂未发现快递承运商'}</Text>
      </View>
    </View>
  )
}

/** The name stays while the next number is looked up, and when that is refused. */
function useCarrier(courier_number: string) {
  // The number is the dependency, so each change starts a new lookup; an empty one skips the
  // request.
  const { state, data } = useLoad(
    async () =>
      courier_number ? GoodsOrderApi.distinguishCourierNumber<{ name?: string }>({ courier_number }) : NO_CARRIER,
    [courier_number],
  )
  const [name, setName] = useState<string>()
  // Setting state during render is allowed here because React renders again at once and the
  // comparison then stops it. Without the comparison it would loop. While the state is not 'ready'
  // the old name is left alone.
  if (state === 'ready' && data.name !== name) setName(data.name)
  return name
}

const styles = StyleSheet.create({
  whole: { gap: SH(16), marginBottom: SH(16) },
  field: { height: SH(80), paddingHorizontal: SW(24), borderRadius: SW(16), backgroundColor: color.inputBackground },
  carrier: { flexDirection: 'row', alignItems: 'center', gap: SW(12) },
  dot: { width: SW(12), height: SW(12), borderRadius: SW(6), backgroundColor: color.themeColor },
})
