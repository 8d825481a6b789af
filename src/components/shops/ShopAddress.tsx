import { StyleSheet, View } from 'react-native'
import { NavigationService } from '../../router/NavigationService'
import { look } from '../../styles'
import { ST, SW } from '../../utils/ScreenUtils'
import { Text } from '../basics/Text'
import { SmallButton } from '../buttons/small'
import type { Shop } from './Shop'

/** Where a shop is, with a way to the map. */
export const ShopAddress = ({ shop: { lng, lat, address_info: address } }: { shop: Shop }) => (
  <View style={styles.address}>
    <Text style={[look.body, styles.line, styles.title]}>{'地       址：'}</Text>
    <Text style={[look.body, styles.line, styles.text]}>{address}</Text>
    <SmallButton onPress={() => NavigationService.navigate('AdvertiseSeekMap', { lng, lat, address })}>
      <Text style={styles.map}>查看地图</Text>
    </SmallButton>
  </View>
)

const styles = StyleSheet.create({
  address: { flexDirection: 'row', alignItems: 'center' },
  line: { lineHeight: ST(40) },
  title: { alignSelf: 'flex-start' },
  text: { flex: 1 },
  map: { marginLeft: SW(16), ...look.link, fontSize: ST(24), textDecorationLine: 'underline' },
})
