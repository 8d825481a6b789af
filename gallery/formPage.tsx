/*
 * Puts whole forms together on useEditForm, which holds the values and hands out the props that
 * tie rows to them. Rows write through `typed` and `choice`, pickers through `change`, and the
 * button runs `submit`. The pickers opened by a row link share one state that says which is open,
 * and each closes itself after writing its value. Each sample saves by sending its values as one
 * JSON string through CommonApi.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { Chip, Chips } from '@/components/forms/Chip'
import { ContactRows as Contact } from '@/components/forms/ContactRows'
import { FormRow } from '@/components/forms/FormRow'
import { NumberRow } from '@/components/forms/NumberRow'
import { Radio, Radios } from '@/components/forms/Radio'
import { ReportForm } from '@/components/forms/ReportForm'
import { RowLink } from '@/components/forms/RowButton'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { DateRangeCalendar } from '@/components/pickers/DateRangeCalendar'
import { DateSelectField } from '@/components/pickers/DateSelectField'
import { DaySlotPicker } from '@/components/pickers/DaySlotPicker'
import { RegionPicker } from '@/components/pickers/RegionPicker'
import { TimeRow } from '@/components/pickers/TimeRow'
import { TextField } from '@/components/forms/TextField'
import { useEditForm, type Rule } from '@/hooks/useEditForm'
import { toast } from '@/platform/overlays'
import { color } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { checkPhone } from '@/utils/validators'

/**
 * The starting values also give the rules their type. The two casts are needed because a bare []
 * would not tell what the arrays hold. An empty string or array means not chosen yet.
 */
const EMPTY = {
  kind: 1,
  labels: [] as number[],
  price: '',
  phone: '',
  address: '',
  day: '',
  start: '',
  slot: '',
  span: [] as string[],
}
/**
 * A label's position is the id that goes into `labels`, so reordering this list changes what a
 * saved id means.
 */
const LABELS = ['近地铁', '南北通透', '满五唯一', '随时看房']

/**
 * Each rule pairs a test with the message that belongs to it. The address test returns the text
 * itself, so '' counts as false and a chosen region as true.
 */
const RULES: Rule<typeof EMPTY>[] = [
  [({ phone }) => checkPhone(phone), '请输入有效的手机号！'],
  [({ address }) => address, '请选择地区'],
]

/** How a form is put together: rows, pickers, rules, one button. */
export function FormPage() {
  // One value for three pickers means two of them can't be open together; undefined means none is.
  const [open, setOpen] = useState<'region' | 'slot' | 'span'>()
  const close = () => setOpen(undefined)
  const { form, change, typed, choice, submit } = useEditForm({
    empty: EMPTY,
    rules: RULES,
    // The arrays `labels` and `span` keep their structure inside the JSON text, as does an empty
    // price.
    save: (filled) => CommonApi.addUserFeedback({ feedback_content: JSON.stringify(filled) }),
    after: ({ msg }) => toast(msg),
  })
  const link = (picker: typeof open) => <RowLink onPress={() => setOpen(picker)}>选择</RowLink>

  // Both radios pass an emptied price with the choice, since the price row is rent for kind 1 and
  // a selling price otherwise, and an amount typed for one would be wrong for the other. The slot
  // picker is mounted only while open and so starts anew each time; the region and range pickers
  // stay mounted and follow modalVisible. A range of one day shows that day at both ends.
  return (
    <View style={styles.page}>
      <FormRow title="交易类型：">
        <Radios>
          <Radio label="出租" {...choice('kind', 1, { price: '' })} />
          <Radio label="出售" {...choice('kind', 2, { price: '' })} />
        </Radios>
      </FormRow>
      <FormRow title="标签：">
        <Chips>
          {LABELS.map((label, id) => (
            <Chip key={id} label={label} {...choice('labels', id)} />
          ))}
        </Chips>
      </FormRow>
      <NumberRow title={form.kind === 1 ? '租金：' : '售价：'} {...typed('price')} />
      <FormRow title="联系电话：">
        <TextField {...typed('phone')} placeholder="请输入手机号" keyboardType="phone-pad" maxLength={11} />
      </FormRow>
      <FormRow title="所在地区：" right={link('region')}>
        {form.address}
      </FormRow>
      <FormRow title="出生日期：">
        <DateSelectField currentDate={form.day} timeType="pre" pickTime={(day) => change({ day })} />
      </FormRow>
      <TimeRow title="开始时间：" {...typed('start')} />
      <FormRow title="上门时间：" right={link('slot')}>
        {form.slot}
      </FormRow>
      <FormRow title="有效期：" right={link('span')}>
        {form.span.length ? `${form.span[0]} 至 ${form.span.at(-1)}` : ''}
      </FormRow>
      <View style={styles.button}>
        <GuardedButton title="提交" uploadTo={submit} />
      </View>

      <RegionPicker
        isAll={2}
        modalVisible={open === 'region'}
        closePicker={close}
        handleSure={({ allAddressInfo }) => {
          change({ address: allAddressInfo })
          close()
        }}
      />
      {open === 'slot' && (
        <DaySlotPicker
          pickTime={(day, _, __, slot) => {
            // The two middle arguments are not needed. A day 今天 and a slot 上午 are stored as "今天
            // 上午".
            change({ slot: `${day} ${slot}` })
            close()
          }}
          closeDatePicker={close}
        />
      )}
      <DateRangeCalendar
        modalVisible={open === 'span'}
        title="有效期"
        setTimeSection={(span) => {
          // Stores the range as reported, though the row above shows just its first and last
          // entries.
          change({ span })
          close()
        }}
        closeCalendar={close}
      />
    </View>
  )
}

/** Whom to ask about what is published. */
export function ContactRows() {
  // The hook's whole result is handed down, so the contact rows work on this same state. `linkman`
  // must stay a key of `empty`, as it is passed by name.
  const editing = useEditForm({
    empty: { linkman: '', sex: 1, phone: '' },
    save: (contact) => CommonApi.addUserFeedback({ feedback_content: JSON.stringify(contact) }),
    after: ({ msg }) => toast(msg),
  })
  return (
    <View style={styles.page}>
      <Contact editing={editing} name="linkman" />
    </View>
  )
}

/**
 * Ids come from the position, so the first reason has id 0, which is a valid choice and not a
 * missing one. The closing toast is a fixed text and ignores the reply.
 */
export const ReportReasons = () => (
  <View style={{ backgroundColor: color.white }}>
    <ReportForm
      reasons={['垃圾广告', '虚假信息', '其他'].map((reason, reason_id) => ({ reason_id, reason }))}
      placeholder="请填写原因："
      save={(grounds) => CommonApi.addUserFeedback({ feedback_content: JSON.stringify(grounds) })}
      after={() => toast('举报成功')}
    />
  </View>
)

const styles = StyleSheet.create({
  page: { paddingHorizontal: SW(30), backgroundColor: color.white },
  button: { marginVertical: SH(60) },
})
