import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { jumpDirection, type JumpRecord } from '@/components/links/LinkDispatcher'
import { look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'

/** What a record needs to be headed as an article. */
export interface Headed extends JumpRecord {
  author?: string
  is_show_author?: Id
  platform_name?: string
}

export const shownAuthor = ({ is_show_author, author }: Headed) => (isOne(is_show_author) ? author : undefined)

/** The title may lead somewhere. */
export const ArticleTitle = ({ article, title }: { article: JumpRecord; title?: string }) => (
  <Text role="heading" style={[look.title, styles.title]} onPress={() => jumpDirection(article)}>
    {title}
  </Text>
)

/** Who has written it, where and when. */
export const ArticleSource = ({ article, time }: { article: Headed; time?: string }) => (
  <View style={styles.source}>
    <Text numberOfLines={1} style={[look.hint, styles.names]}>
      {[shownAuthor(article), article.platform_name].filter(Boolean).join('  ')}
    </Text>
    <Text style={look.time}>{time}</Text>
  </View>
)

/** As a rich text leaves at its sides, so that all stands in line with it. */
export const MARGIN = '5%'

const styles = StyleSheet.create({
  title: { marginTop: SH(30), marginHorizontal: MARGIN },
  source: { flexDirection: 'row', alignItems: 'center', gap: SW(20), marginTop: SW(24), marginHorizontal: MARGIN },
  names: { flex: 1, minWidth: 0 },
})
