import { Pressable, ScrollView, StyleSheet } from 'react-native'
import { bottomInset } from '../platform/system'
import { color, CommonStyles } from '../styles'
import { SH, SW } from '../utils/ScreenUtils'
import { Backdrop } from './Backdrop'
import { Overlay } from './Overlay'
import { SlideIn } from './SlideIn'
import { Text } from './Text'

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
    <Overlay onBack={handleClickCancel}>
      <Backdrop opacity={0.6} style={styles.bottom} onPress={handleClickCancel}>
        <SlideIn style={styles.sheet}>
          <ScrollView>
            {list.map(({ id, name }) => (
              <Pressable key={id} role="button" style={styles.option} onPress={() => handleClickOpt?.(id - 1)}>
                <Text style={[CommonStyles.sixteenTextFont, styles.name]}>{name}</Text>
              </Pressable>
            ))}
          </ScrollView>
        </SlideIn>
      </Backdrop>
    </Overlay>
  )
}

const styles = StyleSheet.create({
  bottom: { alignItems: 'stretch', justifyContent: 'flex-end' },
  sheet: {
    minHeight: SH(30),
    maxHeight: '80%',
    paddingHorizontal: SW(30),
    paddingBottom: bottomInset,
    borderTopLeftRadius: SW(24),
    borderTopRightRadius: SW(24),
    backgroundColor: color.white,
  },
  option: {
    paddingVertical: SH(30),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
  },
  name: { textAlign: 'center' },
})
