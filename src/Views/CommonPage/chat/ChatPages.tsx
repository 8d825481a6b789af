import { StyleSheet, View } from 'react-native'
import { CommonApi } from '../../../api/CommonApi'
import { PageHeader } from '../../../components/bars/PageHeader'
import { FailedView } from '../../../components/basics/EmptyView'
import { LoadingIndicator } from '../../../components/basics/LoadingIndicator'
import { Text } from '../../../components/basics/Text'
import type { ChatSubject } from '../../../components/chat/openChat'
import { useAction } from '../../../hooks/useAction'
import { toast } from '../../../platform/overlays'
import { Pressable } from '../../../platform/Pressable'
import { color, look } from '../../../styles'
import { ChatMsgType } from '../../../utils/ChatMsgType'
import { SH } from '../../../utils/ScreenUtils'
import type { Id } from '../../../utils/values'
import { ChatInputBar } from './components/ChatInputBar'
import { FraudWarning } from './components/FraudWarning'
import { MessageList } from './components/MessageList'
import { useConversation } from './useConversation'
import { useSetUp } from './useSetUp'

interface Params extends ChatSubject {
  /** Offers the object as a card to send. */
  infoShow?: boolean
  /** 1: a job seeker writes about a job, 2: an employer about a résumé. */
  message_type?: Id
  chatResumeType?: Id
  fair_id?: Id
  /** Of the résumé's delivery. */
  log_id?: Id
  /** The page has closed, and what was read is marked. */
  refreshBackData?(): void
  /** Has no effect. */
  notDisconnect?: boolean
}

export default function ChatPages({ fromType, id, customData, refreshBackData }: Params) {
  const { peer, binding, ...setUp } = useSetUp({ fromType, id, customData })
  const chat = useConversation(binding, { refreshBackData })
  const { state, retry } = binding ? { state: chat.state, retry: chat.reload } : setUp

  async function submitText(text: string, putBack: () => void) {
    if ((await chat.sendMsg(ChatMsgType.text, text)) === 'failed') putBack()
  }

  return (
    <View style={styles.page}>
      <PageHeader navTitle={peer?.name || '在线聊聊'} showLeftBtn type={2}>
        {peer && <ReportLink {...peer} />}
      </PageHeader>
      <FraudWarning />
      <View style={styles.messages}>
        {chat.msgList.length ? (
          <>
            <MessageList {...chat} />
            {state === 'failed' && <FailedView isSmall retry={retry} style={styles.missing} />}
          </>
        ) : (
          <View style={styles.instead}>
            {state === 'loading' && <LoadingIndicator type={1} />}
            {state === 'failed' && <FailedView retry={retry} />}
          </View>
        )}
      </View>
      {binding && (
        <ChatInputBar submitText={submitText} submitPicture={(picture) => chat.sendMsg(ChatMsgType.picture, picture)} />
      )}
    </View>
  )
}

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
  messages: { flex: 1, backgroundColor: color.containerColor },
  missing: { paddingBottom: SH(24) },
  instead: { marginTop: SH(160) },
})
