import { StyleSheet } from 'react-native'
import { card, Cut, Gap, Line } from '@/components/cards/listing'
import { Icon, Photo } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { isAgent, type Agency, type Agent, type Broker } from '../../components/brokers'

const { navigate } = NavigationService

/** An agency or one of its agents, beside others. */
export const HouseAgencyStripCard = ({ item }: { item: Broker }) =>
  isAgent(item) ? <AgentCard {...item} /> : <AgencyCard {...item} />

const AgencyCard = ({ intermediary_id, logo, name, house_num, agent_num }: Agency) => (
  <Pressable
    role="link"
    style={[card.frame, styles.card]}
    onPress={() => navigate('HouseIntermediaryStore', { id: intermediary_id })}
  >
    <Photo uri={logo} name={name} style={styles.logo} />
    <Cut style={look.cardTitle}>{name}</Cut>
    <Line>
      <Icon picture="/MoxHouse/beian.png" width={72} height={28} />
      <Icon picture="/MoxHouse/renzheng.png" width={72} height={28} />
    </Line>
    <Line>
      <Cut>{house_num}套房源</Cut>
      <Gap />
      <Cut>{agent_num}经纪人</Cut>
    </Line>
  </Pressable>
)

const AgentCard = ({ agent_id, agent_pic, agent_name, intermediary_name }: Agent) => (
  <Pressable role="link" style={[card.frame, styles.card]} onPress={() => navigate('HouseAgentInfo', { id: agent_id })}>
    <Photo uri={agent_pic} name={agent_name} style={styles.portrait} />
    <Line>
      <Cut style={look.cardTitle}>{agent_name}</Cut>
      <Icon picture="/MoxHouse/idcert.png" width={40} height={30} />
      <Icon picture="/MoxHouse/zzCert.png" width={40} height={30} />
    </Line>
    <Cut>{intermediary_name}</Cut>
  </Pressable>
)

const styles = StyleSheet.create({
  card: {
    justifyContent: 'space-between',
    width: SW(320),
    height: SW(430),
    padding: SW(16),
    backgroundColor: color.white,
  },
  logo: { height: SW(240), borderRadius: SW(12) },
  portrait: { height: SW(284), borderRadius: SW(12) },
})
