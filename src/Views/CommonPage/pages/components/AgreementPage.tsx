/*
 * Lays out an agreement for the notice screens: its text in a `Page`, its title in the shell, and
 * below it whatever the screen passes as children. The caller spreads the result of `useAgreement`
 * into the props, so loading and failure are handled by `Page`.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { useAgreement } from '@/components/agreement/agreements'
import { Page } from '@/components/basics/Page'
import { NewsInfoPlaceholder } from '@/components/basics/Placeholders'
import { RichTextView } from '@/components/media/RichTextView'
import { useShellTitle } from '@/hooks/useShellTitle'
import { color, CommonStyles } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

interface Props extends ReturnType<typeof useAgreement> {
  /** Below the text, once that is there: how the user agrees. */
  children?: ReactNode
}

export function AgreementPage({ children, ...agreement }: Props) {
  const { title, content } = agreement.data
  useShellTitle(title)
  // The title serves as the sign that the text has arrived, so nobody can agree before there is
  // something to read. Children that come out as false or undefined leave out the foot with its
  // border.
  return (
    <View style={CommonStyles.container}>
      <Page {...agreement} skeleton={<NewsInfoPlaceholder />}>
        <RichTextView richText={content} />
      </Page>
      {children && !!title && <View style={styles.foot}>{children}</View>}
    </View>
  )
}

const styles = StyleSheet.create({
  foot: {
    alignItems: 'center',
    paddingHorizontal: SW(30),
    paddingBottom: SW(40),
    borderTopWidth: SW(1),
    borderColor: color.borderBottomColor,
  },
})
