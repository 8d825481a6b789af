/*
 * Shows chat bubbles, the input bar and the cards that can be sent in a chat, all from sample
 * records. Plain messages live in state, and the input bars append to them. Cards are built once
 * at module load, doubled into a version with pictures and one with long texts, and then either
 * wrapped as messages in both directions or handed straight to the preview. Presses on cards end
 * in toasts.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { chatCard } from '../server/state/chatCards'
import { photo } from '../server/pictures/photo'
import { resumes, talentRecord } from '../server/records/resumes'
import { byId } from '../server/region'
import { toast } from '@/platform/overlays'
import { color } from '@/styles'
import { ChatCardPreview as Preview } from '@/Views/CommonPage/chat/cards/ChatCardPreview'
import { CardDeeds } from '@/Views/CommonPage/chat/cards/CardDeeds'
import { ChatInputBar } from '@/Views/CommonPage/chat/components/ChatInputBar'
import { MessageBubble } from '@/Views/CommonPage/chat/components/MessageBubble'

/**
 * The payload is a JSON string, with the real content one level down. size is spread last into
 * extend, so it can add fields such as width or fromType and would win over the two before it.
 * With minutesAgo 30, send_time lies 1,800,000 ms before now.
 */
const message = (flow: 'in' | 'out', msgType: number, content: unknown, size = {}, minutesAgo = 0) => ({
  flow,
  content: JSON.stringify({
    content,
    send_time: Date.now() - minutesAgo * 60_000,
    extend: { msgType, user_pic: location.origin + photo('头像', 1002), ...size },
  }),
})

/**
 * A function rather than a constant, so the send times count from the moment the component mounts.
 * 2000 minutes put the first message more than a day back.
 */
const samples = () => [
  message('in', 1, '你好，这套房子还在的，周末上午和下午都可以来看，到了小区门口给我打电话。', {}, 2000),
  message('out', 1, 'https://example.com/' + 'a'.repeat(50), {}, 30),
  message('in', 2, location.origin + photo('头像', 1001), { width: '1000', height: '2000' }, 20),
]

/** "退回" is refused and comes back into the field. */
export function ChatBubbles() {
  // samples is passed uncalled, so React runs it for the first render and not on later ones.
  const [messages, setMessages] = useState(samples)
  // The updater form builds on the latest list, so two sends in quick succession are both kept.
  // Messages are just added at the end, which keeps the index keys stable.
  const add = (...sent: Parameters<typeof message>) => setMessages((before) => [...before, message(...sent)])
  return (
    <View style={styles.page}>
      {messages.map((one, at) => (
        <MessageBubble key={at} content={one} />
      ))}
      {[false, true].map((moreFunction) => (
        <ChatInputBar
          key={String(moreFunction)}
          moreFunction={moreFunction}
          submitText={(text, putBack) => (text === '退回' ? putBack() : add('out', 1, text))}
          submitPicture={({ url, ...size }) => add('out', 2, url, size)}
        />
      ))}
    </View>
  )
}

const cards = [
  chatCard('secondhand', 5014),
  chatCard('expert', 76010),
  chatCard('job', 2001),
  chatCard('job', 2012),
  chatCard('service', 7007),
  chatCard('goods', 2001),
  chatCard('ride', 7201),
  ...[3001, 3047, 3082, 3098, 3108].map((id) => chatCard('home', id)),
  chatCard('homeWanted', 3207),
  chatCard('route', 7501),
  { fromType: '6', content: { ...talentRecord(byId(resumes, 4001)), fromType: '6' } },
]
const recruitment = [
  chatCard('resumeDelivered', 4001),
  chatCard('resume', 4018),
  chatCard('company', 501),
  chatCard('place', 501),
  chatCard('interview', 4401),
  chatCard('invited', 4018),
  chatCard('resumeWanted'),
  chatCard('resumeRefused'),
]
/**
 * content is widened to a plain object because changed() rebuilds it from entries and loses the
 * exact field types.
 */
type Sample = Pick<(typeof cards)[number], 'fromType'> & { content: object }

/**
 * Applies a text change to the top-level string fields of a card. Numbers and nested objects pass
 * through untouched, so a picture path inside a nested list keeps its form.
 */
const changed = (change: (text: string) => string) => (sample: Sample) => ({
  ...sample,
  content: Object.fromEntries(
    Object.entries(sample.content).map(([field, value]) => [field, typeof value === 'string' ? change(value) : value]),
  ),
})
/**
 * A leading slash is what marks a string as a picture path here. The long-text variant uses the
 * same test, and repeats a string five times if it holds a Chinese character; ids and numbers
 * written as text stay as they are.
 */
const withPictures = changed((text) => (text.startsWith('/') ? location.origin + text : text))
/** And without pictures. */
const withLongTexts = changed((text) => (text.startsWith('/') ? '' : /[一-龥]/.test(text) ? text.repeat(5) : text))
/**
 * All picture versions come first, then all long ones: the 15 cards become 30 samples, and Bubbles
 * draws 60 bubbles from them.
 */
const variants = (samples: Sample[]) => [...samples.map(withPictures), ...samples.map(withLongTexts)]

const desk = { chatResumeType: 1, suressClick: () => toast('已同意'), rejectClick: () => toast('已拒绝') }

/**
 * Draws every sample once as received and once as sent. The key joins direction and index, as in
 * "in0" and "out0", since the index alone would occur twice. isRead travels as the text "true" or
 * "false".
 */
const Bubbles = ({ samples }: { samples: Sample[] }) => (
  <View style={styles.page}>
    <CardDeeds value={desk}>
      {samples.flatMap(({ fromType, content }, at) =>
        (['in', 'out'] as const).map((flow) => (
          <MessageBubble
            key={flow + at}
            content={message(flow, 3, content, { fromType, isRead: String(flow === 'in') })}
          />
        )),
      )}
    </CardDeeds>
  </View>
)

export const ChatCards = () => <Bubbles samples={variants(cards)} />
export const RecruitmentCards = () => <Bubbles samples={variants(recruitment)} />

/**
 * The preview takes the card's content as an object, without the JSON wrapping that the bubbles
 * need.
 */
export const ChatCardPreview = () => (
  <View style={styles.page}>
    {variants(cards).map(({ fromType, content }, at) => (
      <Preview
        key={at}
        customData={content}
        fromType={fromType}
        title="在线聊聊"
        sendGoodMsg={() => toast('发送')}
        hideGood={() => toast('关闭')}
      />
    ))}
  </View>
)

const styles = StyleSheet.create({ page: { backgroundColor: color.containerColor } })
