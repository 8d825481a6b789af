/*
 * Edits a copy of a shop's opening hours and hands the result to the `refreshData` of the form
 * that opened it. The kind of hours decides which spans are shown and must be filled in; each span
 * is chosen on wheels, and the weekdays are ticked below. Nothing is sent to the server from here:
 * the days are put in order and go back with the rest of the hours.
 */
import { StyleSheet, View } from 'react-native'
import { Chip, Chips } from '@/components/forms/Chip'
import { FormPage } from '@/components/forms/FormPage'
import { FormRow } from '@/components/forms/FormRow'
import { Radio, Radios } from '@/components/forms/Radio'
import { RowLink } from '@/components/forms/RowButton'
import { askWheels } from '@/components/pickers/ask'
import { useAction } from '@/hooks/useAction'
import { useSubform, type Rule } from '@/hooks/useEditForm'
import { t } from '@/i18n'
import { SH, twoDigits } from '@/utils/ScreenUtils'
import { isSame } from '@/utils/values'
import { SPANS, spansOf, spanText, type BusinessHours, type Span } from './hours'

/**
 * Days are numbered from 1 for Monday to 7 for Sunday; these ids are what `business_date` holds.
 */
const WEEK = ['星期一', '星期二', '星期三', '星期四', '星期五', '星期六', '星期日'].map((label, i) => ({
  label,
  id: i + 1,
}))

/**
 * A rule holds when its first part gives something truthy, otherwise its text is the complaint. At
 * least one day is needed. A span must be filled in only while the chosen kind of hours uses it,
 * so one that isn't on show can't block the form. `includes` compares by identity, which needs
 * `spansOf` to hand out the very objects of `SPANS`.
 */
const RULES: Rule<BusinessHours>[] = [
  [({ business_date }) => business_date.length, '请选择完整'],
  ...SPANS.map((span): Rule<BusinessHours> => [
    (hours) => !spansOf(hours).includes(span) || hours[span.field].length,
    span.missing,
  ]),
]

/** Ends with a start and an end, in whatever order they were chosen. */
async function askSpan({ title, from, to }: Span, now: string[]) {
  // Both ends count, hence the + 1: from 8 to 12 gives five entries, 08:00 to 12:00.
  const hours = Array.from({ length: to - from + 1 }, (_, i) => `${twoDigits(from + i)}:00`)
  // Three nested wheels: the span's title alone on the first, then the start, then the end. Each
  // start carries the full list of hours.
  const data = [{ [title]: hours.map((start) => ({ [start]: hours })) }]
  // The title leads the selection because the first wheel holds it; the stored start and end then
  // fall on the second and third.
  const chosen = await askWheels({ title: '选择时间', data, selected: [title, ...now] })
  // Drops the title again, so ['上午', '08:00', '12:00'] would leave the two hours. Without a choice
  // the result is undefined.
  return chosen?.values.slice(1)
}

/** When a shop is open, for the form that opens this and gets it back. */
export default function BankingHours({
  refreshData,
  ...hours
}: BusinessHours & { refreshData(hours: BusinessHours): void }) {
  const act = useAction()
  // The hours handed in serve as the starting values, and `refreshData` is kept apart from them so
  // that it doesn't become a field of the form.
  const editing = useSubform({
    empty: hours,
    rules: RULES,
    handBack(form) {
      const isOpenOn = ({ id }: { id: number }) => form.business_date.some((day) => isSame(day, id))
      // Filtering the week, rather than passing on the ticked days, gives each day once, as a
      // number and in the order of the week: ticking 5, 1 and 3 hands back [1, 3, 5].
      refreshData({ ...form, business_date: WEEK.filter(isOpenOn).map(({ id }) => id) })
    },
  })
  const { form, change, choice } = editing
  const ask = (span: Span) =>
    act(async () => {
      const chosen = await askSpan(span, form[span.field])
      // Leaving the wheels without a choice keeps the hours that were there.
      if (chosen) change({ [span.field]: chosen })
    })

  // The span rows are worked out from the form on each render, so switching between 上下午 and 全天
  // swaps them at once.
  return (
    <FormPage editing={editing} title={t('sure')}>
      <View style={styles.types}>
        <Radios>
          <Radio label="上下午" {...choice('business_time_type', 1)} />
          <Radio label="全天" {...choice('business_time_type', 2)} />
        </Radios>
      </View>
      {spansOf(form).map((span) => (
        <FormRow key={span.field} title={span.title} right={<RowLink onPress={() => ask(span)}>选择时间</RowLink>}>
          {spanText(form[span.field])}
        </FormRow>
      ))}
      <View style={styles.week}>
        <Chips>
          {WEEK.map(({ label, id }) => (
            <Chip key={id} label={label} {...choice('business_date', id)} />
          ))}
        </Chips>
      </View>
    </FormPage>
  )
}

const styles = StyleSheet.create({
  types: { flexDirection: 'row', paddingVertical: SH(24) },
  week: { paddingTop: SH(30) },
})
