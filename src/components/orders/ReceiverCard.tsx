import { StyleSheet, View } from 'react-native'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { card, Cut, Line } from '../cards/listing'

export interface Receiver {
  linkman?: string
  phone?: Id
  address_info?: string
}

/** Where an order goes. The card grows with a long address: whoever delivers needs all of it. */
export const ReceiverCard = ({ shopInfo }: { shopInfo: Receiver }) => (
  <View style={styles.card}>
    <View style={styles.badge}>
      <Text style={[look.heading, styles.sign]}>收</Text>
    </View>
    <View style={styles.words}>
      <Line style={styles.person}>
        <Cut style={look.heading}>{shopInfo.linkman}</Cut>
        <Text style={[look.body, styles.phone]}>{shopInfo.phone}</Text>
      </Line>
      <Text style={[look.secondary, styles.address]}>{shopInfo.address_info}</Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(24),
    marginHorizontal: SW(30),
    minHeight: SW(184),
    padding: SW(28),
    backgroundColor: color.white,
    ...card.raised,
  },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SW(76),
    height: SW(76),
    borderRadius: SW(38),
    backgroundColor: color.themeColor,
  },
  sign: { color: color.white },
  words: { flex: 1, gap: SW(12) },
  person: { columnGap: SW(20) },
  phone: { flexShrink: 0 },
  address: { lineHeight: ST(34) },
})
