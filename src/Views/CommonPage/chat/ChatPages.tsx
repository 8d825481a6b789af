/*
 * Puts a chat page together from three hooks, each of which needs the one before. `useSetUp`
 * yields the peer and the binding, `useConversation` turns the binding into messages and a way to
 * send, and `useItemCard` uses that to send the card of what the chat is about. The results are
 * bundled into `chat` and `item` and handed to one of two bodies, depending on whether the chat is
 * about work.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { PageHeader } from '@/components/bars/PageHeader'
import { onDemand } from '@/components/basics/onDemand'
import { Text } from '@/components/basics/Text'
import { ChatFromType } from '@/components/chat/openChat'
import { useAction } from '@/hooks/useAction'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH } from '@/utils/ScreenUtils'
import { int } from '@/utils/values'
import { isAboutWork } from './cards/bodies'
import { ChatCardPreview } from './cards/ChatCardPreview'
import { ChatBody, type Chat, type ChatParams } from './components/ChatBody'
import { FraudWarning } from './components/FraudWarning'
import { useConversation } from './useConversation'
import { useItemCard } from './useItemCard'
import { useSetUp } from './useSetUp'

interface Params extends ChatParams {
  /** The page has closed, and what was read is marked. */
  refreshBackData?(): void
  /** Has no effect. */
  notDisconnect?: boolean
}

const RecruitmentChat = onDemand(() => import('./desk/RecruitmentChat'))

export default function ChatPages({ refreshBackData, ...params }: Params) {
  const { fromType, id, customData } = params
  const { peer, binding, ...setUp } = useSetUp({ fromType, id, customData })
  const conversation = useConversation(binding, refreshBackData)
  // Until there is a binding, `state` and `reload` are those of the set-up, so a retry repeats the
  // step that failed. Once bound, the spread of `false` adds nothing and the conversation's own
  // values stand.
  const chat: Chat = { ...conversation, ...(!binding && { state: setUp.state, reload: setUp.retry }), peer, binding }
  const item = useItemCard(params, chat.sendMsg)
  const kind = int(fromType)
  // Both bodies take `BodyProps`, so they are interchangeable below.
  const Body = isAboutWork(kind) ? RecruitmentChat : ChatAboutItem
  // In a job chat no `sendGoodMsg` is passed, which disables the tap on the preview: the card can
  // be closed there, but not sent by tapping.
  const pending = item.isShown && peer && (
    <ChatCardPreview
      customData={item.card}
      fromType={kind}
      title={peer.name}
      sendGoodMsg={kind === ChatFromType.job ? undefined : item.send}
      hideGood={item.hide}
    />
  )

  return (
    <View style={styles.page}>
      <PageHeader navTitle={peer?.name || '在线聊聊'} showLeftBtn type={2}>
        {peer && <ReportLink {...peer} />}
      </PageHeader>
      <FraudWarning />
      <Body {...params} chat={chat} item={item} pending={pending} />
    </View>
  )
}

export interface BodyProps extends ChatParams {
  chat: Chat
  item: ReturnType<typeof useItemCard>
  /** The object's card, as long as it lies ready. */
  pending: ReactNode
}

const ChatAboutItem = ({ chat, item, pending }: BodyProps) => (
  <ChatBody chat={chat} below={pending} focusText={item.hide} />
)

/**
 * A report is ordinary user feedback, so the text itself has to say who is meant: name 'A' and id
 * '12' give 举报用户：A（ID：12）.
 */
function ReportLink({ id, name = '' }: { id: string; name?: string }) {
  const act = useAction()
  const report = () =>
    act(
      () => CommonApi.addUserFeedback({ feedback_content: `举报用户：${name}（ID：${id}）`, feedback_pic: '' }),
      () => toast('举报成功'),
    )
  return (
    <Pressable role="button" hitSlop={SH(28)} onPress={report}>
      <Text style={look.secondary}>举报用户</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
})
