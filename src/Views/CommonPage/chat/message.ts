import type { ImMessage } from '@/platform/im/types'
import type { MsgType } from '@/utils/ChatMsgType'
import { isRecord, type Id } from '@/utils/values'

/** Who writes to whom. It goes with each message, as its `extend`. */
export interface ChatSender {
  user_id: string
  to_user_id: string
  user_name?: string
  user_pic?: string
  to_user_name?: string
  fromType: number
  /** `fromType` once more; the request's field of this name means something else. */
  show_type?: number
  msgType?: MsgType
  isRead?: boolean
  /** Of the latest picture, in pixels. */
  width?: number
  height?: number
}

export type ChatCard = Record<string, unknown>

export interface ChatPicture {
  url: string
  width?: number
  height?: number
}

/** It has been through a form, so its values are texts: "false" isn't empty. */
export interface ChatMessageBody {
  /** A text, a picture's address or a card. */
  content?: string | ChatCard
  extend?: Partial<Record<keyof ChatSender, string>>
  msg_id: Id
  /** In milliseconds. */
  send_time?: Id
}

/** `content` is a `ChatMessageBody` as JSON. */
export interface ChatMessage {
  flow: 'in' | 'out'
  content: string
}

/** Nothing where the content is no JSON record. */
export function bodyOf({ content = '' }: Pick<ImMessage, 'content'>) {
  try {
    const body: unknown = JSON.parse(content)
    return isRecord(body) && !Array.isArray(body) ? (body as unknown as ChatMessageBody) : undefined
  } catch {
    return undefined
  }
}

/** Orders the messages of a conversation, and is a row's key. */
export const idOf = (message: ChatMessage) => Number(bodyOf(message)?.msg_id)
