import { StyleSheet } from 'react-native'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { color as colors, size } from '@/styles'
import { preventclick } from '@/utils/CommonUtils'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'

interface Props {
  title: string
  /** An accepted press. */
  uploadTo(): void
  color?: string
  /** In design units. */
  width?: number
  height?: number
  disabled?: boolean
}

/** The button that sends something. For two seconds after a press no other of its kind takes one. */
export const GuardedButton = ({
  title,
  uploadTo,
  color = colors.themeColor,
  width = 320,
  height = 72,
  disabled,
}: Props) => {
  const ground = disabled ? colors.textGrayColorTwo : color
  return (
    <Pressable
      role="button"
      disabled={disabled}
      hitSlop={SH(10)}
      style={({ pressed }) => [
        styles.button,
        { ...shadow, shadowColor: ground, width: SW(width), height: SH(height), backgroundColor: ground },
        pressed && styles.pressed,
      ]}
      onPress={() => (preventclick() ? uploadTo() : toast('手速过快，休息下再试'))}
    >
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </Pressable>
  )
}

// The browser wants the whole shadow in one style.
const shadow = { shadowOffset: { width: 0, height: SW(12) }, shadowOpacity: 0.3, shadowRadius: SW(28), elevation: 4 }

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SH(72),
  },
  pressed: { opacity: 0.7 },
  title: { fontSize: ST(30), fontWeight: size.sevenWeight, color: colors.white },
})
