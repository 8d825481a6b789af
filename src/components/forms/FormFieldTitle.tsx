import { StyleSheet } from 'react-native'
import { look } from '../../styles'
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
    {title}
    <Text style={look.hint}>{titlePoint}</Text>
  </Text>
)

const styles = StyleSheet.create({ line: { lineHeight: lineOf(SH(82)) } })
