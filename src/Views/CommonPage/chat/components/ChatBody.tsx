import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { FailedView } from '@/components/basics/EmptyView'
import { LoadingIndicator } from '@/components/basics/LoadingIndicator'
import type { ChatSubject } from '@/components/chat/openChat'
import { CommonStyles } from '@/styles'
import { ChatMsgType } from '@/utils/ChatMsgType'
import { SH } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import type { useConversation } from '../useConversation'
import type { useSetUp } from '../useSetUp'
import { ChatInputBar } from './ChatInputBar'
import { MessageList } from './MessageList'

/** What a chat is opened with. */
export interface ChatParams extends ChatSubject {
  /** Offers the object as a card to send. */
  infoShow?: boolean
  /** 1: a job seeker writes about a job, 2: an employer about a résumé. */
  message_type?: Id
  /** 1: the chat goes with the delivery of a résumé. */
  chatResumeType?: Id
  fair_id?: Id
  /** Of the résumé's delivery. */
  log_id?: Id
}

/** What the page knows of the two, and does for them. */
export interface Chat
  extends ReturnType<typeof useConversation>, Pick<ReturnType<typeof useSetUp>, 'peer' | 'binding'> {}

interface Props {
  chat: Chat
  /** Between the messages and the top. */
  above?: ReactNode
  /** Between the messages and the field. */
  below?: ReactNode
  /** More buttons beside the field. */
  bar?: Pick<ComponentProps<typeof ChatInputBar>, 'moreFunction' | 'isShowClick' | 'sendTextClick'>
  focusText?(): void
}

/** The messages and the field for the next one. */
export function ChatBody({ chat, above, below, bar, focusText }: Props) {
  const { binding, msgList, state, reload } = chat

  async function submitText(text: string, putBack: () => void) {
    if ((await chat.sendMsg(ChatMsgType.text, text)) === 'failed') putBack()
  }

  return (
    <>
      {above}
      <View style={CommonStyles.greyContainer}>
        {msgList.length ? (
          <>
            <MessageList {...chat} />
            {state === 'failed' && <FailedView isSmall retry={reload} style={styles.missing} />}
          </>
        ) : (
          <View style={styles.instead}>
            {state === 'loading' && <LoadingIndicator type={1} />}
            {state === 'failed' && <FailedView retry={reload} />}
          </View>
        )}
      </View>
      {below}
      {binding && (
        <ChatInputBar
          {...bar}
          submitText={submitText}
          submitPicture={(picture) => chat.sendMsg(ChatMsgType.picture, picture)}
          focusText={focusText}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  missing: { paddingBottom: SH(24) },
  instead: { marginTop: SH(160) },
})
