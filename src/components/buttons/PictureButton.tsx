import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { SH, SW } from '@/utils/ScreenUtils'
import { Icon } from '../media/Picture'

/** What a finger needs, in points. */
const FINGER = 44

interface Props {
  /** What a press does, for those who can't see the picture. */
  label: string
  /** A path among the app's own pictures, "/home/back.png", or a whole address. */
  picture?: string
  /** Of the picture, in design units. */
  width?: number
  height?: number
  /** Draws the picture in this one colour. */
  tint?: string
  disabled?: boolean
  /** Of the button, in whose middle the picture stands. */
  style?: StyleProp<ViewStyle>
  onPress(): void
}

/** A button that is only a picture. However small that is, a finger hits it. */
export function PictureButton({ label, picture, width = 40, height = width, tint, disabled, style, onPress }: Props) {
  const drawn = { width: SW(width), height: SW(height) }
  const box = StyleSheet.flatten([drawn, style])
  const sides = [box.width, box.height].filter((side) => typeof side === 'number')
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={disabled}
      hitSlop={(FINGER - Math.min(FINGER, ...sides)) / 2}
      style={({ pressed }) => [styles.button, style, (pressed || disabled) && styles.faint]}
      onPress={() => onPress()}
    >
      {!!picture && <Icon picture={picture} width={width} height={height} tintColor={tint} />}
    </Pressable>
  )
}

/** In the upper right corner of a dialog or a sheet. */
export const CloseButton = ({ onPress }: Pick<Props, 'onPress'>) => (
  <PictureButton
    label="关闭"
    picture="/MoxAdvertise/home/closeIcon.png"
    width={32}
    style={styles.corner}
    onPress={onPress}
  />
)

const styles = StyleSheet.create({
  corner: { position: 'absolute', zIndex: 1, top: SH(34), right: SW(30) },
  button: { alignItems: 'center', justifyContent: 'center' },
  faint: { opacity: 0.3 },
})
