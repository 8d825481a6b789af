import type { ReactNode, Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import type { useEditForm } from '@/hooks/useEditForm'
import { color, CommonStyles } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Page, type PageHandle } from '../basics/Page'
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

/** The same for a long form: the button stays in view. */
export const LongFormPage = ({ ref, editing, title = '保存', children }: Props & { ref?: Ref<PageHandle> }) => (
  <View style={CommonStyles.container}>
    <Page ref={ref} {...editing} skeleton={<FormPlaceholder />} style={[styles.page, styles.long]}>
      {children}
    </Page>
    {['waiting', 'ready'].includes(editing.state) && (
      <View style={styles.bar}>
        <GuardedButton title={title} uploadTo={editing.submit} />
      </View>
    )}
  </View>
)

const styles = StyleSheet.create({
  page: { paddingHorizontal: SW(30) },
  long: { paddingBottom: SH(40) },
  save: { marginVertical: SH(60) },
  bar: {
    paddingVertical: SH(20),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
    backgroundColor: color.white,
  },
})
