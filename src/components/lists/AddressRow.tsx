import { StyleSheet } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { CommonStyles } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'

interface Props {
  addressInfo: { name: string; address: string }
  selectAddress(address: string): void
}

/** A place near the user. */
export const AddressRow = ({ addressInfo: { name, address }, selectAddress }: Props) => (
  <Pressable role="button" style={styles.row} onPress={() => selectAddress(address)}>
    <Text numberOfLines={1} style={CommonStyles.fourTeenTextTextH}>
      {name}
    </Text>
  </Pressable>
)

const styles = StyleSheet.create({
  row: { ...CommonStyles.borderLine_1px, height: SH(100), justifyContent: 'center', marginHorizontal: SW(30) },
})
