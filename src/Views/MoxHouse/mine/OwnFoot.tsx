import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Deeds } from '@/components/buttons/Deeds'
import { SW } from '@/utils/ScreenUtils'

interface Props<Published> extends Pick<ComponentProps<typeof Deeds<Published>>, 'of' | 'deeds'> {
  style?: StyleProp<ViewStyle>
  /** How it stands. */
  children?: ReactNode
}

/** What its owner can do with something published, below its card. */
export const OwnFoot = <Published,>({ of, deeds, style, children }: Props<Published>) => (
  <View style={[styles.foot, style]}>
    {children}
    <View style={styles.buttons}>
      <Deeds of={of} deeds={deeds} style={styles.button} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', alignItems: 'center', gap: SW(16), paddingHorizontal: SW(20), paddingBottom: SW(16) },
  buttons: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: SW(36) },
  // Six of them side by side leave no room for words beside their signs.
  button: { flexDirection: 'column', gap: SW(4) },
})
