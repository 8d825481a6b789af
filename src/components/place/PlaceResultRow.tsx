import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { PlaceholderLine } from '../basics/Placeholders'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'

interface Props {
  place: { name: string; address: string }
  selectAddress(address: string): void
}

/** A place that a search has found. */
export const PlaceResultRow = ({ place: { name, address }, selectAddress }: Props) => (
  <Pressable role="button" style={styles.row} onPress={() => selectAddress(address)}>
    <Text numberOfLines={1} style={look.body}>
      {name}
    </Text>
    <View style={styles.line}>
      <Text numberOfLines={1} style={[look.hint, styles.address]}>
        {address}附近
      </Text>
      <Icon picture="/zorGroup/more.png" width={8} height={14} />
    </View>
  </Pressable>
)

/**
 * It shares the row style, so the fixed height and margins match and nothing jumps when results
 * replace it.
 */
export const PlacesPlaceholder = () => (
  <View style={styles.row}>
    <PlaceholderLine width={40} />
    <PlaceholderLine width={65} />
  </View>
)

const styles = StyleSheet.create({
  row: {
    ...CommonStyles.borderLine_1px,
    justifyContent: 'center',
    gap: SH(20),
    height: SH(162),
    marginHorizontal: SW(30),
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: SW(32) },
  address: { flex: 1 },
})
