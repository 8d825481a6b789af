import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { card, Cut, Flag, Gap, Line } from '@/components/cards/listing'
import { Photo } from '@/components/media/Picture'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { AgentStatus } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import type { Agent } from '../components/brokers'

export interface Employee extends Agent {
  /** An `AgentStatus`. */
  agent_status?: Id
  house_num?: Id
  /** 1 who answers for the agency, 2 anybody else. */
  is_manager?: Id
}

const BADGES = new Map<number, [text: string, picture: string]>([
  [AgentStatus.working, [t('beOnTheJob'), '/MoxHouse/mine/onTheJobBack.png']],
  [AgentStatus.left, [t('leaveOffice'), '/MoxHouse/mine/onTheJobBack.png']],
  [AgentStatus.invited, [t('confirm'), '/MoxHouse/mine/confirmBack.png']],
])

interface Props {
  agent: Employee
  /** The tab of the staff list. Without it the agent's page offers no editing. */
  staffType?: Id
}

/** One of the agency's own people, in a `CardList`. */
export function StaffCard({ agent, staffType }: Props) {
  const { agent_id, agent_name, intermediary_name, main_area, is_manager } = agent
  const [state, ground = ''] = BADGES.get(int(agent.agent_status)) ?? []
  const open = () => NavigationService.navigate('HouseAgentInfo', { id: agent_id, type: 2, staffType, is_manager })
  return (
    <Pressable role="link" hitSlop={SW(24)} style={styles.row} onPress={open}>
      <Photo uri={agent.agent_pic} style={styles.face} />
      <View style={card.beside}>
        <Line>
          <Cut style={look.cardTitle}>{agent_name}</Cut>
          {!!state && (
            <Flag picture={ground} style={styles.badge}>
              {state}
            </Flag>
          )}
          <Gap />
          <Text style={look.hint}>房源：{agent.house_num ?? 0}</Text>
        </Line>
        {!!intermediary_name && <Cut>{intermediary_name}</Cut>}
        {!!main_area && <Cut style={look.hint}>主营：{main_area}</Cut>}
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SW(20) },
  face: { width: SW(96), height: SW(96), borderRadius: SW(48) },
  badge: { color: color.white },
})
