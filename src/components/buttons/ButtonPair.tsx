/*
 * Lays out two buttons of equal width that differ only in their fill. Each choice brings its own
 * title and handler, and the pair keeps no state, so what follows a press is up to the host.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '../basics/Text'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'

interface Choice {
  title: string
  onPress(): void
}

/** Two ways on, side by side; the filled one is the likelier. */
export const ButtonPair = ({ plain, filled }: Record<'plain' | 'filled', Choice>) => (
  <View style={styles.pair}>
    <Button {...plain} />
    <Button {...filled} isFilled />
  </View>
)

/**
 * The handler is wrapped so that it gets no press event, as `Choice` promises. The border stays on
 * the filled button too, which keeps both the same size.
 */
const Button = ({ title, onPress, isFilled }: Choice & { isFilled?: boolean }) => (
  <Pressable
    role="button"
    hitSlop={SH(10)}
    style={({ pressed }) => [styles.button, isFilled && styles.filled, pressed && styles.pressed]}
    onPress={() => onPress()}
  >
    <Text style={[look.link, isFilled && styles.white]}>{title}</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: SW(28) },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: SH(68),
    borderWidth: 1,
    borderColor: color.themeColor,
    borderRadius: SH(68),
  },
  filled: { backgroundColor: color.themeColor },
  pressed: { opacity: 0.7 },
  white: { color: color.white },
})
