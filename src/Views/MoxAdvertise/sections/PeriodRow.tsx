/*
 * Shows two date fields side by side as one form row, each bound to its own form field. It
 * compares nothing, so an end before the start reaches the save as it is.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics/Text'
import { FormRow } from '@/components/forms/FormRow'
import { DateSelectField } from '@/components/pickers/DateSelectField'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

/** As `typed` gives it. */
interface Field {
  /**
   * This is also what the date field shows as its current date, so it is an empty string until a
   * date is picked or loaded.
   */
  value: string
  onChangeText(text: string): void
}

/** From when to when. The server judges whether that can be. */
export const PeriodRow = ({ start, end }: Record<'start' | 'end', Field>) => (
  <FormRow title="起止时间">
    <DateSelectField currentDate={start.value} pickTime={start.onChangeText} />
    <Text style={[look.body, styles.between]}>至</Text>
    <DateSelectField currentDate={end.value} pickTime={end.onChangeText} />
  </FormRow>
)

const styles = StyleSheet.create({ between: { marginHorizontal: SW(16) } })
