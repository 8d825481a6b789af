import { ScrollView, StyleSheet } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { BottomSheet } from './BottomSheet'
import { Text } from '../basics/Text'

interface Props {
  modalVisible: boolean
  /** Numbered from 1; gaps are allowed. */
  list: { id: number; name: string }[]
  /** Gets the option's `id` less 1. */
  handleClickOpt?(index: number): void
  /** A press beside the options, or the back key. */
  handleClickCancel?(): void
}

/** A short choice at the bottom of the screen. */
export function OptionSheet({ modalVisible, list, handleClickOpt, handleClickCancel }: Props) {
  if (!modalVisible) return null
  return (
    <BottomSheet opacity={0.6} style={styles.sheet} onBack={handleClickCancel} onOutside={handleClickCancel}>
      <ScrollView>
        {list.map(({ id, name }) => (
          <Pressable key={id} role="button" style={styles.option} onPress={() => handleClickOpt?.(id - 1)}>
            <Text style={[CommonStyles.sixteenTextFont, styles.name]}>{name}</Text>
          </Pressable>
        ))}
      </ScrollView>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  sheet: { minHeight: SH(30), paddingHorizontal: SW(30) },
  option: {
    paddingVertical: SH(30),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
  },
  name: { textAlign: 'center' },
})
