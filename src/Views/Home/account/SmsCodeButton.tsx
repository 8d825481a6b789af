/*
 * Draws the state that `useSmsCode` keeps and holds none itself: the label as given, grey while
 * counting, and a press handed on to `send`.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { SmsCode } from './useSmsCode'

/** At the right of a code's field: `<SmsCodeButton {...useSmsCode(phone)} />`. */
export const SmsCodeButton = ({ label, isCounting, send }: SmsCode) => (
  <Pressable role="button" hitSlop={SW(26)} style={styles.button} onPress={send}>
    <Text style={[look.link, isCounting && styles.counting]}>{label}</Text>
  </Pressable>
)

/**
 * The minimum width keeps the field beside it from shifting while a changing label is narrower
 * than that.
 */
const styles = StyleSheet.create({
  button: {
    minWidth: SW(166),
    alignItems: 'center',
    paddingLeft: SW(22),
    borderLeftWidth: 1,
    borderLeftColor: color.borderGray,
  },
  counting: { color: color.textGrayColorTwo },
})
