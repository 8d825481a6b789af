import { Image, StyleSheet, View } from 'react-native'
import { AppConfig } from '../../config/AppConfig'
import { Pressable } from '../../platform/Pressable'
import { CommonStyles } from '../../styles'
import { SH, SW } from '../../utils/ScreenUtils'
import { Text } from '../Text'

interface Props {
  text: string
  /** What is turned, such as "月". */
  unit: string
  /** Whether there is one before and one after. */
  canTurn?: [boolean, boolean]
  onTurn(by: number): void
}

/** A year or a month between the arrows to its neighbours. */
export function TurnBar({ text, unit, canTurn: [hasPrevious, hasNext] = [true, true], onTurn }: Props) {
  const arrow = (picture: string, name: string, isOpen: boolean, by: number) => (
    <Pressable
      role="button"
      aria-label={name + unit}
      disabled={!isOpen}
      style={({ pressed }) => [styles.button, (pressed || !isOpen) && styles.faint]}
      onPress={() => onTurn(by)}
    >
      <Image source={{ uri: AppConfig.rootImg + picture }} style={styles.arrow} />
    </Pressable>
  )
  return (
    <View style={CommonStyles.flexCenter}>
      {arrow('/common/left.png', '上一', hasPrevious, -1)}
      <Text aria-live="polite" style={CommonStyles.sixteenTextWeightFont}>
        {text}
      </Text>
      {arrow('/common/right.png', '下一', hasNext, 1)}
    </View>
  )
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', width: SW(90), height: SH(90) },
  faint: { opacity: 0.3 },
  arrow: { width: SW(13), height: SW(26) },
})
