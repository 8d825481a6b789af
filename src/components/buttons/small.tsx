import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '../../i18n'
import { Pressable } from '../../platform/Pressable'
import { color, look } from '../../styles'
import { SH, SW } from '../../utils/ScreenUtils'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'

interface Props {
  label?: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
  onPress(): void
}

/** A word, a sign or both, to be pressed. */
export const SmallButton = ({ label, style, children, onPress }: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    hitSlop={SW(18)}
    style={({ pressed }) => [styles.button, style, pressed && styles.pressed]}
    onPress={() => onPress()}
  >
    {children}
  </Pressable>
)

interface SignProps extends Pick<Props, 'style' | 'onPress'> {
  title: string
  picture: string
}

/** A sign before its word, as at the foot of a card. */
export const SignButton = ({ title, picture, ...button }: SignProps) => (
  <SmallButton {...button}>
    <Icon picture={picture} width={28} />
    <Text style={look.hint}>{title}</Text>
  </SmallButton>
)

export const DeleteButton = (button: Pick<Props, 'style' | 'onPress'>) => (
  <SignButton {...button} title={t('delete')} picture="/zorGroup/delIcon.png" />
)

export const OutlinedPill = ({
  title,
  tint = color.themeColor,
  onPress,
}: {
  title: string
  tint?: string
  onPress(): void
}) => (
  <SmallButton style={[styles.pill, { borderColor: tint }]} onPress={onPress}>
    <Text style={[look.hint, { color: tint }]}>{title}</Text>
  </SmallButton>
)

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: SW(8), minHeight: SH(48) },
  pressed: { opacity: 0.6 },
  pill: { paddingHorizontal: SW(22), borderWidth: 1, borderRadius: SH(48) },
})
