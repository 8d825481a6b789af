import { StyleSheet } from 'react-native'
import { Pressable } from '../../platform/Pressable'
import { color, look } from '../../styles'
import { SH, SW } from '../../utils/ScreenUtils'
import { isOne, type Id } from '../../utils/values'
import { Text } from '../basics/Text'

interface Props {
  title: string
  /** 1 fills the pill. */
  activeInfo?: Id
  attentionBtn(): void
}

export const FollowButton = ({ title, activeInfo, attentionBtn }: Props) => (
  <Pressable
    role="button"
    hitSlop={SH(18)}
    style={({ pressed }) => [styles.pill, isOne(activeInfo) && styles.filled, pressed && styles.pressed]}
    onPress={() => attentionBtn()}
  >
    <Text numberOfLines={1} style={[look.hint, { color: isOne(activeInfo) ? color.white : color.themeColor }]}>
      {title}
    </Text>
  </Pressable>
)

const styles = StyleSheet.create({
  pill: {
    width: SW(150),
    height: SH(50),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: SH(25),
    borderColor: color.themeColor,
  },
  filled: { backgroundColor: color.themeColor },
  pressed: { opacity: 0.6 },
})
