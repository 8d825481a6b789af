import { StyleSheet, View } from 'react-native'
import { CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { PictureButton } from '../buttons/PictureButton'
import { Text } from '../basics/Text'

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
    <PictureButton
      label={name + unit}
      picture={picture}
      width={13}
      height={26}
      disabled={!isOpen}
      style={styles.button}
      onPress={() => onTurn(by)}
    />
  )
  return (
    <View style={CommonStyles.flexCenter}>
      {arrow('/common/left.png', '上一', hasPrevious, -1)}
      <Text aria-live="polite" style={look.heading}>
        {text}
      </Text>
      {arrow('/common/right.png', '下一', hasNext, 1)}
    </View>
  )
}

const styles = StyleSheet.create({ button: { width: SW(90), height: SH(90) } })
