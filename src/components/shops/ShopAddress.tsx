/*
 * Shows a shop's address in one row with a button that opens the map screen, handing it the
 * coordinates and the same address. All three fields are optional, so the map may be opened with
 * some of them undefined.
 */
import { StyleSheet, View } from 'react-native'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { SmallButton } from '../buttons/small'
import type { Shop } from './Shop'

/** Where a shop is, with a way to the map. */
export const ShopAddress = ({ shop: { lng, lat, address_info: address } }: { shop: Shop }) => (
  <View style={styles.address}>
    <View style={styles.words}>
      <Text style={[look.body, styles.line]}>{'地       址：'}</Text>
      <Text style={[look.body, styles.line, styles.text]}>{address}</Text>
    </View>
    <SmallButton onPress={() => NavigationService.navigate('AdvertiseSeekMap', { lng, lat, address })}>
      <Text style={styles.map}>查看地图</Text>
    </SmallButton>
  </View>
)

/**
 * The button keeps its own width and the words take the rest, so a long address wraps beside its
 * label.
 */
const styles = StyleSheet.create({
  address: { flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1, flexDirection: 'row' },
  line: { lineHeight: ST(40) },
  text: { flex: 1 },
  map: { marginLeft: SW(16), ...look.link, fontSize: ST(24), textDecorationLine: 'underline' },
})
