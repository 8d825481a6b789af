import { StyleSheet, View, type TextInputChangeEvent } from 'react-native'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { TextAreaField } from './TextAreaField'

interface Props {
  /** The placeholder. */
  title: string
  value: string
  maxLength: number
  /** In design units. */
  height?: number
  getText(event: TextInputChangeEvent): void
}

/** A field for several lines on a grey panel, with the count of its characters. */
export const CountedTextArea = ({ height = 240, ...field }: Props) => (
  <View style={[styles.panel, { height: SH(height) }]}>
    <TextAreaField {...field} />
    <Text style={[look.hint, styles.count]}>
      {field.value.length}/{field.maxLength}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  panel: { padding: SW(24), borderRadius: SW(16), backgroundColor: color.inputBackground },
  count: { textAlign: 'right' },
})
