/*
 * Draws an agent as a row of a list, with links to chat or call at once. The row itself opens the
 * agent's page, and agent_id serves both as that page's id and as the chat's. Company and area are
 * left out together with their lines when they are missing, so no label stands alone.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { SmallButton } from '@/components/buttons/small'
import { card, Cut, Line } from '@/components/cards/listing'
import { HomeFromType } from '@/components/chat/openChat'
import { Photo } from '@/components/media/Picture'
import { playReallyCall } from '@/components/modules/ModuleHelpers'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import type { Agent } from '../components/brokers'
import { useHouseChat } from '../components/useHouseChat'
import { servedText } from './servedText'

/** An agent, to be asked at once. */
export function HouseAgentItem({ content }: { content: Agent }) {
  const { agent_id, agent_pic, agent_name, agent_phone, service_num, intermediary_name, main_area } = content
  // A hook, so it is called while the row renders and not inside the press handler that uses its
  // result.
  const openChat = useHouseChat()
  // The page gets nothing but the id; without type 2 it shows the bar for visitors.
  return (
    <Pressable
      role="link"
      style={[card.row, card.hairline, styles.row]}
      onPress={() => NavigationService.navigate('HouseAgentInfo', { id: agent_id })}
    >
      <Photo uri={agent_pic} name={agent_name} style={styles.portrait} />
      <View style={card.beside}>
        <Line>
          <Cut style={look.cardTitle}>{agent_name}</Cut>
          <Text style={look.time}>已服务{servedText(service_num)}人</Text>
          <Line style={styles.links}>
            <Link
              title={t('chat')}
              onPress={() => openChat({ id: agent_id, customData: { homeFromType: HomeFromType.agent } })}
            />
            <Link title={t('toCall')} onPress={() => playReallyCall(agent_phone)} />
          </Line>
        </Line>
        {!!intermediary_name && <Cut style={look.hint}>{intermediary_name}</Cut>}
        {!!main_area && <Cut>主营：{main_area}</Cut>}
      </View>
    </Pressable>
  )
}

/**
 * Serves both chat and call, so that the two look alike.
 */
const Link = ({ title, onPress }: { title: string; onPress(): void }) => (
  <SmallButton onPress={onPress}>
    <Text style={styles.link}>{title}</Text>
  </SmallButton>
)

/**
 * The automatic left margin moves the links to the right end of their line. A radius of 48 is half
 * the portrait's 96 and makes it a circle.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: SW(30) },
  portrait: { width: SW(96), height: SW(96), borderRadius: SW(48) },
  links: { columnGap: SW(20), marginLeft: 'auto' }, // a finger beside one doesn't press the other
  link: { ...look.link, fontSize: ST(24), textDecorationLine: 'underline' },
})
