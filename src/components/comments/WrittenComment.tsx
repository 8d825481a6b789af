import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { Photo } from '../media/Picture'

interface Props {
  /** Who has written it, and what can be done with it. */
  head: ReactNode
  /** The name of whom it answers. */
  to?: string
  /** What it answers, where that is a comment too. */
  answered?: string
  text: string
  /** What is commented on. */
  subject: { picture?: string; name?: string; text?: string; open(): void }
}

/** A comment in the lists of those that a user has written or got, over what it is about. */
export function WrittenComment({ head, to, answered, text, subject }: Props) {
  const mention = !!to && <Text style={styles.mention}>@{to}：</Text>
  return (
    <View style={styles.comment}>
      {head}
      {!!answered && (
        <Text style={[look.secondary, styles.answered]}>
          {t('reply')}
          {mention}
          {answered}
        </Text>
      )}
      <Text style={look.body}>
        {mention}
        {text}
      </Text>
      <Pressable role="link" style={styles.subject} onPress={() => subject.open()}>
        {!!subject.picture && <Photo uri={subject.picture} style={styles.picture} />}
        <View style={styles.texts}>
          <Text numberOfLines={1} style={look.cardTitle}>
            {subject.name}
          </Text>
          <Text numberOfLines={2} style={look.secondary}>
            {subject.text}
          </Text>
        </View>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  comment: { gap: SW(20), padding: SW(30), borderBottomWidth: 1, borderColor: color.borderBottomColor },
  mention: { color: color.themeColor },
  answered: { paddingBottom: SW(20), borderBottomWidth: 1, borderColor: color.borderBottomColor },
  subject: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(20),
    padding: SW(20),
    borderRadius: SW(12),
    backgroundColor: color.inputBackground,
  },
  picture: { width: SW(120), height: SW(120), borderRadius: SW(8) },
  texts: { flex: 1, gap: SW(6) },
})
