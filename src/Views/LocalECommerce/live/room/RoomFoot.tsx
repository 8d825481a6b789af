import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { LiveRoomChatList, type LiveMessage } from '@/components/lists/LiveRoomChatList'
import { bottomInset } from '@/platform/insets'
import { SH, SW } from '@/utils/ScreenUtils'

interface Props {
  messages: LiveMessage[]
  /** Above the chat. */
  top?: ReactNode
  /** Below it. */
  card: ReactNode
  /** Beside both. */
  sign?: ReactNode
  /** The bar. */
  children: ReactNode
}

/** What lies over the lower half of the picture, which takes presses everywhere else. */
export const RoomFoot = ({ messages, top, card, sign, children }: Props) => (
  <View style={styles.foot}>
    {top}
    <View style={styles.row}>
      <View style={styles.column}>
        <View role="log" style={styles.chat}>
          <LiveRoomChatList list={messages} />
        </View>
        {card}
      </View>
      {sign}
    </View>
    {children}
  </View>
)

const styles = StyleSheet.create({
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: bottomInset,
    paddingHorizontal: SW(24),
    pointerEvents: 'box-none',
  },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: SW(20), pointerEvents: 'box-none' },
  column: { flex: 1, pointerEvents: 'box-none' },
  chat: { width: SW(500), height: SH(400) },
})
