import type { ReactNode } from 'react'
import { StyleSheet, type TextStyle } from 'react-native'
import { color, look } from '@/styles'
import { lineOf, SH, ST } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'

interface Props {
  title: string
  /** A hint after it. */
  titlePoint?: string
}

/** Stands above a part of a form that is wider than a row. */
export const FormFieldTitle = ({ title, titlePoint }: Props) => (
  <TitleWords title={title} style={styles.line}>
    <Text style={look.hint}>{titlePoint}</Text>
  </TitleWords>
)

interface WordsProps {
  title: string
  style: TextStyle
  children?: ReactNode
}

/** A "*" before them tells that the field is needed. It stands in the page's margin, so that all words begin on one line. */
export function TitleWords({ title, style, children }: WordsProps) {
  const isNeeded = title.startsWith('*')
  return (
    <Text numberOfLines={1} style={[look.body, style, isNeeded && styles.needed]}>
      {isNeeded && <Text style={styles.star}>*</Text>}
      {isNeeded ? title.slice(1) : title}
      {children}
    </Text>
  )
}

const styles = StyleSheet.create({
  line: { lineHeight: lineOf(SH(82)) },
  needed: { left: -ST(14) }, // as wide as the star
  star: { color: color.littleRed },
})
