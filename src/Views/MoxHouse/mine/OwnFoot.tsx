import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { SignButton } from '../../../components/buttons/small'
import { useRest } from '../../../components/buttons/useRest'
import { SW } from '../../../utils/ScreenUtils'

interface Button<Published> {
  title: string
  picture: string
  run(of: Published): void
}

interface Props<Published> {
  of: Published
  /** From left to right, with false for what can't be done now. */
  buttons: (Button<Published> | false)[]
  style?: StyleProp<ViewStyle>
  /** How it stands. */
  children?: ReactNode
}

/** What its owner can do with something published, below its card. */
export function OwnFoot<Published>({ of, buttons, style, children }: Props<Published>) {
  const offered = buttons.filter((button) => !!button)
  const isResting = useRest(offered.map(({ title }) => title).join())
  return (
    <View style={[styles.foot, style]}>
      {children}
      <View style={styles.buttons}>
        {offered.map(({ title, picture, run }) => (
          <SignButton
            key={picture}
            title={title}
            picture={picture}
            style={styles.button}
            onPress={isResting ? undefined : () => run(of)}
          />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', alignItems: 'center', gap: SW(16), paddingHorizontal: SW(20), paddingBottom: SW(16) },
  buttons: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: SW(36) },
  // Six of them side by side leave no room for words beside their signs.
  button: { flexDirection: 'column', gap: SW(4) },
})
