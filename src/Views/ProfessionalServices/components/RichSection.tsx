import { StyleSheet, View } from 'react-native'
import { Section } from '@/components/basics/Section'
import { RichTextView } from '@/components/media/RichTextView'
import { SW } from '@/utils/ScreenUtils'

/** A rich text within a page, on the line on which all else begins. Nothing while it is empty. */
export const RichSection = ({ title, richText }: { title: string; richText?: string }) =>
  !!richText && (
    <Section title={title}>
      <View style={styles.text}>
        <RichTextView richText={richText} isHeight />
      </View>
    </Section>
  )

const styles = StyleSheet.create({ text: { marginHorizontal: -SW(7) } }) // takes back the text's own margin, a twentieth of its width
