import { Pressable } from '@/platform/Pressable'
import { color } from '@/styles'
import { SH, ST } from '@/utils/ScreenUtils'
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

/** A pill in the theme's colour, or as its owner wants it. Every press counts. */
export const RoundButton = ({
  title,
  btnWidth,
  btnHeight = SH(72),
  backColor = color.themeColor,
  textColor = color.white,
  textSize = 30,
  sure,
}: Props) => (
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
    <Text numberOfLines={1} style={{ color: textColor, fontSize: ST(textSize), fontWeight: '700' }}>
      {title}
    </Text>
  </Pressable>
)
