import { StyleSheet } from 'react-native'
import { t } from '@/i18n'
import { look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { Text } from '../basics/Text'

/** Heads the comments on something. */
export const CommentCount = ({ count = 0 }: { count?: Id }) => (
  <Text role="heading" style={[look.cardTitle, styles.count]}>
    {t('general')}
    <Text style={look.link}> {count} </Text>
    {t('slip')}
    {t('comment')}
  </Text>
)

const styles = StyleSheet.create({
  count: { marginHorizontal: SW(30), marginTop: SH(28), marginBottom: SH(8) },
})
