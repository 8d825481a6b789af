/*
 * Draws one person to ask about a house, with a button to chat and one to call. `houseMold`
 * decides how the row behaves: for an agency's agent the person is a link to their page, for an
 * owner the chat is marked as one with an owner, and without it neither happens.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { JoinedButtons } from '@/components/buttons/JoinedButtons'
import { HomeFromType } from '@/components/chat/openChat'
import { Icon, Photo } from '@/components/media/Picture'
import { playReallyCall } from '@/components/modules/ModuleHelpers'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { useHouseChat } from './useHouseChat'

/** An agent, or the owner of a house. */
export interface HouseAgent {
  /**
   * Records may carry either id or both. Chat prefers `id` and the agent's page prefers
   * `agent_id`, so the two are not interchangeable when both are present.
   */
  id?: Id
  agent_id?: Id
  agent_pic?: string
  agent_name?: string
  agent_phone?: string
}

interface Props {
  content: HouseAgent
  /** Who offers the house: "中介" or somebody else. A development's agents have none. */
  houseMold?: string
}

/**
 * Compared with what the server sends and what pages pass in, so it must not be translated.
 */
const AGENCY = '中介'

/** Whether the house is offered by whoever owns it. */
export const isOwned = (houseMold?: string) => !!houseMold && houseMold !== AGENCY

/** Who can be asked about a house. An agency's agent has a page of their own. */
export function HouseAgentContactRow({ content, houseMold }: Props) {
  const { id, agent_id, agent_pic, agent_name, agent_phone } = content
  const openChat = useHouseChat()
  // Spreading `false` adds nothing, so `userType` is there for owners only.
  const customData = { homeFromType: HomeFromType.agent, ...(isOwned(houseMold) && { userType: 2 }) }
  const chat = () => openChat({ id: id ?? agent_id, customData })

  // The link is disabled for whoever is not an agency's agent. The `!` on the id relies on a
  // record having at least one of the two.
  return (
    <View style={styles.row}>
      <Pressable
        role="link"
        disabled={houseMold !== AGENCY}
        style={styles.person}
        onPress={() => NavigationService.navigate('HouseAgentInfo', { id: (agent_id ?? id)! })}
      >
        <Photo uri={agent_pic} style={styles.face} />
        <View style={styles.words}>
          <Text numberOfLines={1} style={look.cardTitle}>
            {agent_name}
          </Text>
          <View style={styles.badges}>
            <Icon picture="/MoxHouse/idcert.png" width={40} height={30} />
            <Icon picture="/MoxHouse/zzCert.png" width={40} height={30} />
          </View>
        </View>
      </Pressable>
      <JoinedButtons
        size={24}
        style={styles.buttons}
        buttons={[
          { title: t('chat'), ground: color.orange, onPress: chat },
          { title: t('makePhone'), onPress: () => playReallyCall(agent_phone) },
        ]}
      />
    </View>
  )
}

/**
 * The radius is half the side, 48 of 96, which makes the face round. `flexShrink` lets a long name
 * be cut instead of pushing out the buttons.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SW(20) },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SW(20) },
  face: { width: SW(96), height: SW(96), borderRadius: SW(48) },
  words: { flexShrink: 1, gap: SW(10) },
  badges: { flexDirection: 'row', gap: SW(12) },
  buttons: { width: SW(320), height: SW(60) },
})
