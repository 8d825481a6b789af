import { StyleSheet, View } from 'react-native'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { Photo } from '../media/Picture'
import type { Author } from '@/utils/comments'
import { DeleteButton, OutlinedPill } from '../buttons/small'

interface LinkProps {
  userInfo: Author
  /** In place of the record's. */
  time?: string
  /** 1: the avatar opens the author's page. */
  isJump?: Id
  /** Of the avatar, in design units. */
  size?: number
}

/** Who wrote something, and when. */
export function AvatarLink({ userInfo, time, isJump, size = 72 }: LinkProps) {
  const { user_id, user_pic, user_name, review_time } = userInfo
  const avatar = <Photo uri={user_pic} style={{ width: SW(size), height: SW(size), borderRadius: SW(size) }} />
  const link = (
    <Pressable
      role="link"
      aria-label={user_name}
      hitSlop={SW(14)}
      onPress={() => NavigationService.navigate('UserDetails', { user_id })}
    >
      {avatar}
    </Pressable>
  )
  return (
    <View style={[styles.row, styles.author]}>
      {!!user_pic && (isOne(isJump) ? link : avatar)}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[look.cardTitle, styles.name]}>
          {user_name}
        </Text>
        <Text numberOfLines={1} style={look.time}>
          {time || review_time}
        </Text>
      </View>
    </View>
  )
}

interface RowProps<Content> {
  content: Content
  index: number
  showReply?: boolean
  showDel?: boolean
  handleReply?(reply_id: Id | undefined, content: Content): void
  handleDelete?(index: number, content: Content): void
}

/** Heads a comment in the lists of the user's own. */
export function CommentAuthorRow<Content extends Author & { reply_id?: Id }>(props: RowProps<Content>) {
  const { content, index, showReply, showDel, handleReply, handleDelete } = props
  return (
    <View style={styles.row}>
      <AvatarLink userInfo={content} size={88} />
      {showReply && <OutlinedPill title={t('reply')} onPress={() => handleReply?.(content.reply_id, content)} />}
      {showDel && <DeleteButton onPress={() => handleDelete?.(index, content)} />}
    </View>
  )
}

/** Between avatar and name, in design units. */
export const AVATAR_GAP = 18

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SW(AVATAR_GAP) },
  author: { flexGrow: 1, flexShrink: 1 },
  texts: { flex: 1, gap: SW(4) },
  name: { fontSize: ST(26) },
})
