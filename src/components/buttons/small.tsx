import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { RadioMark } from '../forms/Radio'
import { Icon } from '../media/Picture'

interface Props {
  label?: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
  /** Without it the button rests. */
  onPress?(): void
}

/** A word, a sign or both, to be pressed. */
export const SmallButton = ({ label, style, children, onPress }: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    hitSlop={SW(18)}
    disabled={!onPress}
    style={({ pressed }) => [styles.button, style, pressed && styles.pressed]}
    onPress={() => onPress?.()}
  >
    {children}
  </Pressable>
)

interface SignProps extends Pick<Props, 'style' | 'onPress'> {
  title: string
  picture: string
}

/** A sign before its word and in its colour, as at the foot of a card. */
export const SignButton = ({ title, picture, ...button }: SignProps) => (
  <SmallButton {...button}>
    <Icon picture={picture} width={28} tintColor={look.hint.color} />
    <Text style={look.hint}>{title}</Text>
  </SmallButton>
)

export const DeleteButton = (button: Pick<Props, 'style' | 'onPress'>) => (
  <SignButton {...button} title={t('delete')} picture="/zorGroup/delIcon.png" />
)

interface DefaultProps extends Pick<Props, 'label' | 'onPress'> {
  title: string
  isDefault: boolean
}

/** Tells which of the user's own is taken unless they choose another, and changes it. */
export const DefaultButton = ({ title, isDefault, ...button }: DefaultProps) => (
  <SmallButton {...button}>
    <RadioMark isChosen={isDefault} />
    <Text style={[look.hint, isDefault && styles.default]}>{title}</Text>
  </SmallButton>
)

interface PillProps extends Pick<Props, 'onPress'> {
  title: string
  tint?: string
}

/** Grey where there is nothing to do. */
export function OutlinedPill({ title, tint = color.themeColor, onPress }: PillProps) {
  const ink = onPress ? tint : color.btnBorderColor
  return (
    <SmallButton style={[styles.pill, { borderColor: ink }]} onPress={onPress}>
      <Text style={[look.hint, { color: ink }]}>{title}</Text>
    </SmallButton>
  )
}

/** Beside an outlined one: what matters more. */
export const FilledPill = ({ title, onPress }: Omit<PillProps, 'tint'>) => (
  <SmallButton style={[styles.pill, styles.filled]} onPress={onPress}>
    <Text style={[look.hint, styles.onFilled]}>{title}</Text>
  </SmallButton>
)

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: SW(8), minHeight: SH(48) },
  pressed: { opacity: 0.6 },
  default: { color: color.themeColor, fontWeight: '700' },
  pill: { paddingHorizontal: SW(22), borderWidth: 1, borderRadius: SH(48) },
  filled: { borderColor: color.themeColor, backgroundColor: color.themeColor },
  onFilled: { fontWeight: '700', color: color.white },
})
