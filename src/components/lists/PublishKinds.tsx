/*
 * Draws a page that offers a choice: a head with an optional title and a line of text, then one
 * pressable card for each kind. A press runs the `open` of that kind, and props not used here go
 * on to `Page`.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { Page } from '../basics/Page'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'

interface Kind {
  /**
   * Also the React key, so it must differ between the kinds.
   */
  title: string
  line?: string
  /**
   * Passed on as the press handler itself, so it is called without its object and must not rely on
   * `this`.
   */
  open(): void
}

/**
 * `style` and `children` are left out because the component sets both itself.
 */
interface Props extends Omit<ComponentProps<typeof Page>, 'style' | 'children'> {
  title?: string
  line: string
  kinds: Kind[]
}

/** Asks what is to be published. */
export const PublishKinds = ({ title, line, kinds, ...page }: Props) => (
  <Page {...page} style={styles.page}>
    <View style={styles.head}>
      {!!title && (
        <Text role="heading" style={look.title}>
          {title}
        </Text>
      )}
      <Text style={look.hint}>{line}</Text>
    </View>
    {kinds.map((kind) => (
      <Pressable
        key={kind.title}
        role="link"
        style={({ pressed }) => [styles.kind, pressed && styles.pressed]}
        onPress={kind.open}
      >
        <View style={styles.words}>
          <Text style={look.heading}>{kind.title}</Text>
          {!!kind.line && <Text style={look.hint}>{kind.line}</Text>}
        </View>
        <Icon picture="/zorGroup/more.png" width={15} height={25} />
      </Pressable>
    ))}
  </Page>
)

/**
 * `kind` has only a least height, so a card grows with its text.
 */
const styles = StyleSheet.create({
  page: { gap: SW(20), padding: SW(30) },
  head: { gap: SW(12), marginVertical: SW(10) },
  kind: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(20),
    minHeight: SH(112),
    paddingVertical: SH(24),
    paddingHorizontal: SW(30),
    borderRadius: SW(16),
    backgroundColor: color.inputBackground,
  },
  pressed: { opacity: 0.6 },
  words: { flex: 1, gap: SW(8) },
})
