import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SH } from '@/utils/ScreenUtils'
import { FormFieldTitle } from './FormFieldTitle'

export interface PartProps {
  title: string
  /** Beside it. */
  hint?: string
  children: ReactNode
}

/** What is wider than a form's row, such as pictures or many chips, under its title. */
export const FormPart = ({ title, hint, children }: PartProps) => (
  <View style={styles.part}>
    <FormFieldTitle title={title} titlePoint={hint} />
    {children}
  </View>
)

const styles = StyleSheet.create({ part: { paddingBottom: SH(24) } })
