import { StyleSheet, View, type TextInputChangeEvent } from 'react-native'
import { color } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { TitleWords } from './FormFieldTitle'
import { TextAreaField } from './TextAreaField'
import { RowOfField } from './TextField'

interface Props {
  /** Left out where a heading stands above it. */
  title?: string
  placeholder: string
  value: string
  getText(event: TextInputChangeEvent): void
}

/** A form's field for several lines, on a grey panel below its title. */
export const TextPanel = ({ title, placeholder, value, getText }: Props) => (
  <RowOfField value={{ title: title?.replace('*', '') }}>
    {!!title && <TitleWords title={title} style={styles.title} />}
    <View style={styles.panel}>
      <TextAreaField title={placeholder} value={value} getText={getText} />
    </View>
  </RowOfField>
)

const styles = StyleSheet.create({
  title: { marginVertical: SH(24) },
  panel: {
    height: SH(200),
    marginBottom: SH(12),
    padding: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.inputBackground,
  },
})
