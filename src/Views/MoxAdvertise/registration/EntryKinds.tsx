import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Page } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { RadioMark } from '@/components/forms/Radio'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

interface Kind {
  type: number
  title: string
  line: string
}

interface Props {
  title: string
  hint: string
  kinds: Kind[]
  chosen: number
  choose(type: number): void
  /** The way on. */
  children: ReactNode
}

/** As what somebody enters the line. */
export const EntryKinds = ({ title, hint, kinds, chosen, choose, children }: Props) => (
  <Page style={styles.page}>
    <Text role="heading" style={look.title}>
      {title}
    </Text>
    <Text style={look.hint}>{hint}</Text>
    <View role="radiogroup" style={styles.kinds}>
      {kinds.map(({ type, title, line }) => (
        <Pressable
          key={type}
          role="radio"
          aria-checked={type === chosen}
          style={[styles.kind, type === chosen && styles.chosen]}
          onPress={() => choose(type)}
        >
          <View style={styles.words}>
            <Text style={look.heading}>{title}</Text>
            <Text style={look.hint}>{line}</Text>
          </View>
          <RadioMark isChosen={type === chosen} />
        </Pressable>
      ))}
    </View>
    {children}
  </Page>
)

const styles = StyleSheet.create({
  page: { gap: SW(12), padding: SW(30) },
  kinds: { gap: SW(24), marginTop: SW(28), marginBottom: SW(60) },
  kind: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: SW(30),
    borderWidth: 1,
    borderColor: color.borderBottomColor,
    borderRadius: SW(16),
  },
  chosen: { borderColor: color.themeColor, backgroundColor: '#19D1E31A' },
  words: { flex: 1, gap: SW(12) },
})
