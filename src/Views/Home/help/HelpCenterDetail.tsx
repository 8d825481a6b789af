import { StyleSheet } from 'react-native'
import { Page } from '@/components/basics/Page'
import { RichTextView } from '@/components/media/RichTextView'
import { Text } from '@/components/basics/Text'
import { look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'

export default function HelpCenterDetail({ info = {} }: { info: { title?: string; content?: string } }) {
  return (
    <Page>
      <Text role="heading" style={[look.title, styles.title]}>
        {info.title}
      </Text>
      <RichTextView richText={info.content} />
    </Page>
  )
}

const styles = StyleSheet.create({ title: { marginTop: SH(30), marginHorizontal: SW(30), textAlign: 'center' } })
