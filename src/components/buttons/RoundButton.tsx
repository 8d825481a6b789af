import { Pressable } from '../../platform/Pressable'
import { SH, ST } from '../../utils/ScreenUtils'
import { Text } from '../basics/Text'

interface Props {
  title: string
  /** In points. */
  btnWidth?: number
  /** In points. */
  btnHeight?: number
  backColor?: string
  textColor?: string
  /** In design units. */
  textSize?: number
  sure(): void
}

/** A pill whose looks its owner sets. Every press counts. */
export const RoundButton = ({ title, btnWidth, btnHeight, backColor, textColor, textSize, sure }: Props) => (
  <Pressable
    role="button"
    hitSlop={SH(10)}
    style={({ pressed }) => ({
      width: btnWidth,
      height: btnHeight,
      borderRadius: btnHeight,
      backgroundColor: backColor,
      alignItems: 'center',
      justifyContent: 'center',
      opacity: pressed ? 0.6 : 1,
    })}
    onPress={() => sure()}
  >
    <Text numberOfLines={1} style={{ color: textColor, fontSize: textSize && ST(textSize), fontWeight: '700' }}>
      {title}
    </Text>
  </Pressable>
)
