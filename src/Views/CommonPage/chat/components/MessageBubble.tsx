import { memo, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Guard } from '@/components/basics/Guard'
import { Text } from '@/components/basics/Text'
import { Photo } from '@/components/media/Picture'
import { showPictures } from '@/components/media/showPictures'
import { Pressable } from '@/platform/Pressable'
import { useAppState } from '@/store/useAppState'
import { color, look } from '@/styles'
import { ChatMsgType } from '@/utils/ChatMsgType'
import { formatChatTime } from '@/utils/CommonUtils'
import { lineOf, SW } from '@/utils/ScreenUtils'
import { int, isOne, isRecord } from '@/utils/values'
import { MessageCard } from '../cards/MessageCard'
import { bodyOf, type ChatMessage, type ChatMessageBody } from '../message'
import { pictureSize } from './pictureSize'

/** One row of a conversation: its time, then the sender's picture beside what was said. */
export const MessageBubble = memo(function MessageBubble({ content: message }: { content: ChatMessage }) {
  const ownPicture = useAppState(({ LoginReducer }) => LoginReducer.appUserInfo?.user_pic)
  const { content, extend, msg_id, send_time }: Partial<ChatMessageBody> = bodyOf(message) ?? {}
  const isOwn = message.flow === 'out'
  return (
    <View testID={isOwn ? 'message-out' : 'message-in'} style={styles.message}>
      <SentAt time={Number(send_time)} />
      {!!extend && (
        <View style={[styles.row, isOwn && styles.own]}>
          <Photo uri={isOwn ? ownPicture : extend.user_pic} style={styles.avatar} />
          <Said content={content} extend={extend} msg_id={msg_id} isOwn={isOwn} />
        </View>
      )}
    </View>
  )
})

/** A message has no time as it comes, and gets it soon after. */
function SentAt({ time }: { time: number }) {
  const [, setIsOld] = useState(false)
  const text = time > 0 ? formatChatTime(time) : ''
  const isNew = time > 0 && !text
  useEffect(() => {
    if (!isNew) return
    const end = setTimeout(() => setIsOld(true), 1500)
    return () => clearTimeout(end)
  }, [isNew])
  return <Text style={[look.time, styles.time]}>{text}</Text>
}

interface SaidProps extends Pick<Partial<ChatMessageBody>, 'content' | 'msg_id'> {
  extend: NonNullable<ChatMessageBody['extend']>
  isOwn: boolean
}

function Said({ content, extend, ...rest }: SaidProps) {
  switch (int(extend.msgType)) {
    case ChatMsgType.text:
      return <Words text={content} />
    case ChatMsgType.picture:
      return (
        <Pressable role="button" aria-label="查看图片" onPress={() => showPictures([textOf(content)])}>
          <Photo uri={textOf(content)} style={[styles.picture, pictureSize(extend)]} />
        </Pressable>
      )
    case ChatMsgType.card:
      if (!isRecord(content)) return null
      if (isOne(content.content_status)) return <Words text={content.content} />
      return (
        <Guard instead={() => <Words text="[图文消息]" />}>
          <MessageCard card={content} sentFrom={extend.fromType} isRead={extend.isRead} {...rest} />
        </Guard>
      )
    default:
      return null
  }
}

const Words = ({ text }: { text: unknown }) => (
  <View style={styles.bubble}>
    <Text selectable testID="said" style={[look.body, styles.words]}>
      {textOf(text)}
    </Text>
  </View>
)

// The peer's app wrote it, and a record in place of a text can't be drawn.
const textOf = (value: unknown) => (isRecord(value) ? '' : String(value ?? ''))

const AVATAR = SW(68)

const styles = StyleSheet.create({
  message: { gap: SW(10), paddingHorizontal: SW(24), paddingVertical: SW(10) },
  // As high without a text, so that nothing jumps when a new message gets its time.
  time: { minHeight: SW(30), lineHeight: lineOf(SW(30)), textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: SW(16) },
  own: { flexDirection: 'row-reverse' },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2, backgroundColor: color.borderGray },
  bubble: {
    maxWidth: '80%',
    minHeight: AVATAR,
    justifyContent: 'center',
    paddingHorizontal: SW(22),
    paddingVertical: SW(14),
    borderRadius: SW(16),
    backgroundColor: color.white,
  },
  words: { lineHeight: lineOf(SW(40)) },
  picture: { borderRadius: SW(16), backgroundColor: color.borderGray },
})
