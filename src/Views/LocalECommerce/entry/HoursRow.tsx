/*
 * Shows a shop's opening hours as a row of an entry form and opens the page that edits them. The
 * hours travel there as route parameters together with the form's `change`, through which the
 * edited ones come back. Only spans that have been filled in get a line.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { FormRow } from '@/components/forms/FormRow'
import { RowLink } from '@/components/forms/RowButton'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { SH } from '@/utils/ScreenUtils'
import { spansOf, spanText, type BusinessHours } from './hours'

/**
 * The entry forms pass their whole form here; `change` has to merge what it is given, since it
 * gets the hours alone.
 */
interface Props {
  form: BusinessHours
  change(hours: BusinessHours): void
}

/** When the shop is open, which has a page of its own. */
export function HoursRow({ form, change }: Props) {
  const { business_time_type, business_date, am_business_time, pm_business_time, day_business_time } = form
  // Picked one by one on purpose: `BankingHours` takes every parameter but `refreshData` into its
  // own form and hands them all back. Were the whole `form` passed on, old values of unrelated
  // fields would return with the hours.
  const hours = { business_time_type, business_date, am_business_time, pm_business_time, day_business_time }
  const open = () => NavigationService.navigate('BankingHours', { ...hours, refreshData: change })
  return (
    <FormRow title="营业时间：" right={<RowLink onPress={open}>选择时间</RowLink>}>
      <View style={styles.hours}>
        {spansOf(form).map(
          ({ field, title }) =>
            form[field].length > 0 && (
              <Text key={field} style={look.body}>
                {title}：{spanText(form[field])}
              </Text>
            ),
        )}
      </View>
    </FormRow>
  )
}

const styles = StyleSheet.create({ hours: { gap: SH(8) } })
