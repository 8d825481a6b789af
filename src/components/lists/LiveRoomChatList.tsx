/*
 * Shows chat messages as bubbles below a fixed notice, which is the list's header and so scrolls
 * away with them. Whenever the height of the content changes and there are messages, the list
 * scrolls to its end.
 */
import { useRef } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import { color } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'

export interface LiveMessage {
  /**
   * When it is missing, the bubble still begins with the colon.
   */
  fromNick?: string
  text?: string
}

const NOTICE =
  '欢迎来到直播间！Ovani严禁未成年人进行直播或打赏，请大家共同遵守、监督。直播间内严禁出现违法违规、低俗色情、吸烟酗酒等内容，若有违规行为请及时举报。如主播在直播过程中有陪玩、送礼等方式私下交易，请谨慎判断，以防人身或财产损失。请大家注意财产安全，谨防网络诈骗。'

/** What is said in a live room, in the order of arrival, under its rules. It fills its box, over the video. */
export function LiveRoomChatList({ list }: { list?: LiveMessage[] }) {
  // Needed to scroll from `onContentSizeChange`. The offset given there is the whole content
  // height, which lies beyond the last reachable one, so the list stops at its end.
  const view = useRef<FlatList<LiveMessage>>(null)
  return (
    <FlatList
      ref={view}
      data={list}
      keyExtractor={(_, place) => String(place)}
      renderItem={drawMessage}
      ListHeaderComponent={<Text style={[styles.bubble, styles.notice]}>{NOTICE}</Text>}
      onContentSizeChange={(_, height) => !!list?.length && view.current?.scrollToOffset({ offset: height })}
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={list && styles.content}
    />
  )
}

/**
 * Stands outside the component so that `renderItem` stays the same function from one rendering to
 * the next.
 */
const drawMessage = ({ item }: { item: LiveMessage }) => (
  <Text style={styles.bubble}>
    <Text style={styles.nick}>{item.fromNick}：</Text>
    {item.text}
  </Text>
)

const ACCENT = '#9BF1FA'

/**
 * `content` keeps a few messages at the bottom of the box; `notice` follows `bubble` in the style
 * array, so its width and colour win.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'flex-end' },
  bubble: {
    width: SW(336),
    marginBottom: SW(8),
    paddingVertical: SW(8),
    paddingHorizontal: SW(16),
    borderRadius: SW(16),
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
    color: color.white,
    fontSize: ST(24),
    lineHeight: ST(34),
  },
  notice: { width: SW(500), maxWidth: '100%', color: ACCENT },
  nick: { color: ACCENT, fontWeight: '700' },
})
