/*
 * Draws an agency as a row of a list, with its figures above and its address and distance below.
 * Pressing the row opens the agency's store, while the coordinates go to MapLine, which wraps the
 * distance. What differs between rows comes from content; nothing is fetched and no state is kept.
 */
import { StyleSheet, View } from 'react-native'
import { card, Cut, Gap, joined, Line } from '@/components/cards/listing'
import { Icon, Photo } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Agency } from '../components/brokers'
import { MapLine } from '../components/MapLine'

/** An agency, with the way there. */
export const HouseAgencyItem = ({ content }: { content: Agency }) => {
  // Missing figures are written as 0: 12 homes, no agent_num and 3 people served read
  // 12套房源、0位经纪人、服务3人.
  const { intermediary_id, logo, name, house_num, agent_num, service_num } = content
  // These fields serve the lower line alone.
  const { house_position, address_info, distance, lng, lat } = content
  return (
    <Pressable
      role="link"
      style={[card.column, styles.row]}
      onPress={() => NavigationService.navigate('HouseIntermediaryStore', { id: intermediary_id })}
    >
      <View style={styles.agency}>
        <Photo uri={logo} name={name} style={styles.logo} />
        <View style={card.beside}>
          <Cut lines={2} style={look.cardTitle}>
            {name}
          </Cut>
          <Line>
            <Icon picture="/MoxHouse/hasBei.png" width={72} height={28} />
            <Icon picture="/MoxHouse/renzheng.png" width={72} height={28} />
          </Line>
          <Cut>
            {house_num ?? 0}套房源、{agent_num ?? 0}位经纪人、服务{service_num ?? 0}人
          </Cut>
        </View>
      </View>
      <Line>
        <Icon picture="/MoxHouse/loca.png" width={24} height={28} />
        <Cut style={look.hint}>{joined('', house_position, address_info)}</Cut>
        <Gap />
        <MapLine lng={lng} lat={lat} address="位置">
          <Cut>{distance}</Cut>
        </MapLine>
      </Line>
    </Pressable>
  )
}

/**
 * The hairline is spread first, so the padding set here wins over one of its own.
 */
const styles = StyleSheet.create({
  row: { ...card.hairline, paddingHorizontal: SW(30) },
  agency: { flexDirection: 'row', gap: SW(20) },
  logo: { width: SW(168), height: SW(140), borderRadius: SW(12) },
})
