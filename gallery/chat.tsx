import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { photo } from '../server/pictures/photo'
import { color } from '../src/styles'
import { ChatInputBar } from '../src/Views/CommonPage/chat/components/ChatInputBar'
import { MessageBubble } from '../src/Views/CommonPage/chat/components/MessageBubble'

const message = (flow: 'in' | 'out', msgType: number, content: unknown, size = {}, minutesAgo = 0) => ({
  flow,
  content: JSON.stringify({
    content,
    send_time: Date.now() - minutesAgo * 60_000,
    extend: { msgType, user_pic: location.origin + photo('头像', 1002), ...size },
  }),
})

const samples = () => [
  message('in', 1, '你好，这套房子还在的，周末上午和下午都可以来看，到了小区门口给我打电话。', {}, 2000),
  message('out', 1, 'https://example.com/' + 'a'.repeat(50), {}, 30),
  message('in', 2, location.origin + photo('头像', 1001), { width: '1000', height: '2000' }, 20),
  message('out', 3, { fromType: '8' }, {}, 10),
]

/** "退回" is refused and comes back into the field. */
export function ChatBubbles() {
  const [messages, setMessages] = useState(samples)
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

const styles = StyleSheet.create({ page: { backgroundColor: color.containerColor } })
