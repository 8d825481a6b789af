/*
 * Lays out a section's form with a save button below its rows, and offers a row for a period of
 * time. The state of the form comes from outside: `SectionForm` spreads it into `Page` and gives
 * `submit` to the button. Both components derive their props from what `useEditForm` returns, so a
 * change to that hook shows up here as a type error.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Page } from '../../../components/basics/Page'
import { FormPlaceholder } from '../../../components/basics/Placeholders'
import { Text } from '../../../components/basics/Text'
import { GuardedButton } from '../../../components/buttons/GuardedButton'
import { FormRow } from '../../../components/forms/FormRow'
import { DateSelectField } from '../../../components/pickers/DateSelectField'
import type { useEditForm } from '../../../hooks/useEditForm'
import { look } from '../../../styles'
import { SH, SW } from '../../../utils/ScreenUtils'

/**
 * The `never` arguments stand for a form whose fields don't matter here; just the shape of the
 * hook's result is used.
 */
type Editing = ReturnType<typeof useEditForm<never, never, never>>

interface Props {
  /**
   * Narrowed to three members that don't depend on the fields, so that forms with different fields
   * fit.
   */
  editing: Pick<Editing, 'state' | 'retry' | 'submit'>
  children: ReactNode
}

/** The page of a section's form: its rows, and the button that saves. */
export const SectionForm = ({ editing, children }: Props) => (
  <Page {...editing} skeleton={<FormPlaceholder />} style={styles.page}>
    {children}
    <View style={styles.save}>
      <GuardedButton title="保存" uploadTo={editing.submit} />
    </View>
  </Page>
)

/**
 * Of what `typed` gives for a row, a date field needs the value and the setter alone.
 */
type Field = Pick<ReturnType<Editing['typed']>, 'value' | 'onChangeText'>

/** From when to when. The server judges whether that can be. */
export const PeriodRow = ({ start, end }: Record<'start' | 'end', Field>) => (
  <FormRow title="起止时间">
    <DateSelectField currentDate={start.value} pickTime={start.onChangeText} />
    <Text style={[look.body, styles.between]}>至</Text>
    <DateSelectField currentDate={end.value} pickTime={end.onChangeText} />
  </FormRow>
)

const styles = StyleSheet.create({
  page: { paddingHorizontal: SW(30) },
  save: { marginVertical: SH(80) },
  between: { marginHorizontal: SW(16) },
})
