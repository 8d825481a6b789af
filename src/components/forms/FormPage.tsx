import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { useEditForm } from '../../hooks/useEditForm'
import { color } from '../../styles'
import { SH, SW } from '../../utils/ScreenUtils'
import { Page } from '../basics/Page'
import { FormPlaceholder } from '../basics/Placeholders'
import { GuardedButton } from '../buttons/GuardedButton'

interface Props {
  editing: Pick<ReturnType<typeof useEditForm<never, never, never>>, 'state' | 'retry' | 'submit'>
  /** Of the button. With an empty one there is none. */
  title?: string
  children: ReactNode
}

/** A page of rows, and the button that saves them. */
export const FormPage = ({ editing, title = '保存', children }: Props) => (
  <Page {...editing} skeleton={<FormPlaceholder />} style={styles.page}>
    {children}
    {!!title && (
      <View style={styles.save}>
        <GuardedButton title={title} uploadTo={editing.submit} />
      </View>
    )}
  </Page>
)

/** For a form that is long: it stays below its `Page`. */
export const SaveBar = ({ editing }: Pick<Props, 'editing'>) =>
  ['waiting', 'ready'].includes(editing.state) && (
    <View style={styles.bar}>
      <GuardedButton title="保存" uploadTo={editing.submit} />
    </View>
  )

const styles = StyleSheet.create({
  page: { paddingHorizontal: SW(30) },
  save: { marginVertical: SH(60) },
  bar: {
    paddingVertical: SH(20),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
    backgroundColor: color.white,
  },
})
