import { StyleSheet, View } from 'react-native'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { RowButton } from './RowButton'

interface Props {
  /** What is chosen. */
  labelName?: string
  clickBox?(): void
}

/** Shows a choice. Its owner opens the picker. */
export const DropdownSelect = ({ labelName, clickBox }: Props) => (
  <RowButton hitSlop={SH(14)} style={styles.box} onPress={clickBox}>
    <Text numberOfLines={1} style={[look.body, styles.label]}>
      {labelName || '请选择'}
    </Text>
    <View style={styles.triangle} />
  </RowButton>
)

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minWidth: SW(290),
    maxWidth: '100%',
    height: SH(56),
    paddingHorizontal: SW(26),
    borderRadius: SW(8),
    backgroundColor: color.white,
    shadowColor: color.black,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.16,
    shadowRadius: 4,
    elevation: 2,
  },
  label: { flexGrow: 1, flexShrink: 1, marginRight: SW(12) },
  triangle: {
    borderWidth: SW(9),
    borderBottomWidth: 0,
    borderColor: color.clear,
    borderTopColor: color.textGrayColorTwo,
  },
})
