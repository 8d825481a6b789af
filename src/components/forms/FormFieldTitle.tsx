import { StyleSheet } from 'react-native'
import { color, look } from '../../styles'
import { lineOf, SH } from '../../utils/ScreenUtils'
import { Text } from '../basics/Text'

interface Props {
  title: string
  /** A hint after it. */
  titlePoint?: string
}

/** Stands above a part of a form that is wider than a row. */
export const FormFieldTitle = ({ title, titlePoint }: Props) => (
  <Text numberOfLines={1} style={[look.body, styles.line]}>
    <TitleWords>{title}</TitleWords>
    <Text style={look.hint}>{titlePoint}</Text>
  </Text>
)

/** A title whose "*" tells that the field is needed. */
export const TitleWords = ({ children: title }: { children: string }) =>
  title.startsWith('*') ? (
    <>
      <Text style={styles.star}>*</Text>
      {title.slice(1)}
    </>
  ) : (
    title
  )

const styles = StyleSheet.create({ line: { lineHeight: lineOf(SH(82)) }, star: { color: color.littleRed } })
