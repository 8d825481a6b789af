import { ChatApi } from '@/api/ChatApi'
import { answerOf, quietly, tellFailure } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { refreshBadge } from '@/components/buttons/unread'
import { toast } from '@/platform/overlays'
import { askFor, type Screen } from '@/router/screens'
import { AppStore } from '@/store/AppStore'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { ChatMsgType, type MsgType } from '@/utils/ChatMsgType'
import { isOne, type Id } from '@/utils/values'
import { Conversation } from './Conversation'
import type { ChatCard, ChatMessage, ChatPicture, ChatSender } from './message'

/** What a page knows once it is set up and bound. */
export interface Binding {
  sender: ChatSender
  bind_id: Id
}

/** The user has been told of whatever isn't 'sent'. A text that has 'failed' belongs back in the field. */
export type Outcome = 'sent' | 'sensitive' | 'failed'

/** From the list of conversations and from a shop. */
const SHOWN_AS_SHOP = [0, 5]

/** The last message in line for each peer. A line outlasts its page, so that the next page's messages join it. */
const lines = new Map<string, Promise<unknown>>()

/** What one page does with a conversation: sends, marks it read and leaves. It never changes its peer. */
export class ChatSession {
  readonly conversation: Conversation
  private sender: ChatSender
  private band_id: Id
  /** The other's newest message that has been in sight. What comes while screens cover the page stays unread. */
  private seen?: ChatMessage
  private stopLooking: () => void

  constructor(
    { sender, bind_id }: Binding,
    private screen: Screen,
  ) {
    this.sender = { ...sender }
    this.band_id = bind_id
    this.conversation = Conversation.hold(String(sender.user_id), String(sender.to_user_id))
    this.stopLooking = this.conversation.subscribe(() => this.look())
  }

  look() {
    if (this.screen.isOnTop()) this.seen = this.newest
  }

  private get newest() {
    return this.conversation.history.msgList.findLast(({ flow }) => flow === 'in')
  }

  async catchUp() {
    const found = await this.conversation.catchUp()
    if (found !== 'failed') void this.messageReadStaus()
    return found
  }

  /** Messages go out one after the other, also after the page has closed. They show when they come back. */
  sendMsg(kind: MsgType, value: string | ChatPicture | ChatCard) {
    const { peerId } = this.conversation
    const sent = Promise.allSettled([lines.get(peerId)]).then(() => this.send(kind, value))
    lines.set(peerId, sent)
    return sent
  }

  leave() {
    this.stopLooking()
    this.conversation.release()
    return this.messageReadStaus()
  }

  /** Nobody once the login has changed: nothing is done in another user's name. */
  private get user() {
    const user = AppStore.getState().LoginReducer.appUserInfo
    return String(user?.user_id) === this.conversation.userId ? user : undefined
  }

  private ask<Body>(call: () => Promise<Body>) {
    return answerOf(askFor(this.screen, call))
  }

  private async send(kind: MsgType, value: string | ChatPicture | ChatCard): Promise<Outcome> {
    if (kind === ChatMsgType.card) return this.post(kind, value)
    let content = value
    if (kind === ChatMsgType.picture) {
      const { url, width, height } = value as ChatPicture
      Object.assign(this.sender, { width, height })
      content = url
    }
    const check = await this.ask(() => CommonApi.filterSensitiveWords<{ result?: Id } | null>({ content }))
    if (isOne(check?.data?.result)) {
      toast('抱歉！您发送有敏感内容，请重新发送！')
      return 'sensitive'
    }
    if (check?.code === 200) return this.post(kind, content)
    tellFailure(check)
    return 'failed'
  }

  private async post(msgType: MsgType, content: unknown): Promise<Outcome> {
    const { user, sender, band_id, conversation } = this
    if (!user) return 'failed'
    emitEvent(AppEvents.IMSDK_IS_LOGIN, '1')
    const { user_name, user_pic } = user
    const extend = { ...sender, user_name, user_pic, msgType, isRead: false, show_type: sender.fromType }
    const echo = conversation.expect(content)
    const answer = await this.ask(() =>
      ChatApi.sendMessage({
        show_type: SHOWN_AS_SHOP.includes(sender.fromType) ? 1 : 2,
        to_user_id: conversation.peerId,
        content: { content, extend },
        band_id,
        msg_type: msgType,
      }),
    )
    if (answer?.code === 200) {
      echo.awaitEcho()
      return 'sent'
    }
    if (answer?.code === undefined && (await echo.hasArrived())) return 'sent'
    echo.giveUp()
    tellFailure(answer)
    return 'failed'
  }

  private async messageReadStaus() {
    if (!this.user || this.newest !== this.seen) return
    const answer = await quietly(() => ChatApi.editMessageReadStatus({ band_id: this.band_id }))
    if (answer?.code !== 200) return
    emitEvent(AppEvents.MSG_READED, this.conversation.peerId)
    void refreshBadge()
  }
}
