/*
 * Draws one conversation of the message list, and a placeholder in the same frame. The row goes in
 * as the server sent it, and previewOf turns its last message into a single line of text. The card
 * keeps no state and leaves it to the caller what a press opens.
 */
import { StyleSheet, View } from 'react-native'
import { ImgContent, Paragraph } from '@/components/basics/Placeholders'
import { CountBadge } from '@/components/basics/CountBadge'
import { Text } from '@/components/basics/Text'
import { Photo } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { ChatMsgType } from '@/utils/ChatMsgType'
import { formatTime1, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'

export interface ConversationRow {
  band_id: Id
  user_id: Id
  to_user_id: Id
  to_user_name: string
  to_user_pic: string
  un_read_num: Id
  /** The last message. */
  content?: { content?: unknown; send_time?: Id; extend?: { msgType?: Id } | null } | null
}

/**
 * The kind of the message decides, not its content. Without a last message, or with a msgType that
 * is missing or 0, it counts as a card: content null gives '[图文消息]'.
 */
function previewOf({ content: last }: ConversationRow) {
  const kind = int(last?.extend?.msgType || ChatMsgType.card)
  // The peer's app wrote it, and a record in place of a text can't be drawn.
  if (kind === ChatMsgType.text) return String(last?.content ?? '')
  // A number that is neither text nor card ends here too, so a kind unknown to this code reads as
  // a picture.
  return kind === ChatMsgType.card ? '[图文消息]' : '[图片]'
}

/**
 * Name and preview take what width is left and are cut after one line, so a long one can't push
 * out the time or the count. Without a send_time no time is drawn.
 */
export const ConversationCard = ({ row, onPress }: { row: ConversationRow; onPress(): void }) => (
  <Pressable role="link" style={styles.card} onPress={onPress}>
    <Photo uri={row.to_user_pic} name={row.to_user_name} style={styles.picture} />
    <View style={styles.lines}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={[look.cardTitle, styles.rest]}>
          {row.to_user_name}
        </Text>
        {!!row.content?.send_time && <Text style={look.time}>{formatTime1(String(row.content.send_time))}</Text>}
      </View>
      <View style={styles.line}>
        <Text numberOfLines={1} style={[look.hint, styles.rest]}>
          {previewOf(row)}
        </Text>
        <CountBadge count={row.un_read_num} />
      </View>
    </View>
  </Pressable>
)

/**
 * Its circle has the numbers of styles.picture, 96 across with a radius of 48.
 */
export const ConversationPlaceholder = () => (
  <View style={styles.card}>
    <ImgContent width={96} height={96} radius={48} />
    <View style={styles.rest}>
      <Paragraph widths={[40, 100, 60]} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(24),
    marginHorizontal: SW(30),
    paddingVertical: SW(24),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
  },
  picture: { width: SW(96), height: SW(96), borderRadius: SW(48) },
  lines: { flex: 1, gap: SW(10) },
  line: { minHeight: SW(34), flexDirection: 'row', alignItems: 'center', gap: SW(20) },
  rest: { flex: 1 },
})
