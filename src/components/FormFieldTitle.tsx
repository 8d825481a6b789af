import { StyleSheet } from 'react-native'
import { CommonStyles } from '../styles'
import { SH } from '../utils/ScreenUtils'
import { Text } from './Text'

interface Props {
  title: string
  /** A hint after it. */
  titlePoint?: string
}

/** Stands above a part of a form that is wider than a row. */
export const FormFieldTitle = ({ title, titlePoint }: Props) => (
  <Text numberOfLines={1} style={[CommonStyles.fourTeenTextTextTwo, styles.line]}>
    {title}
    <Text style={CommonStyles.twlefFontTextG}>{titlePoint}</Text>
  </Text>
)

const styles = StyleSheet.create({ line: { lineHeight: SH(82) } })
