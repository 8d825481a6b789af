import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/i18n'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { isOne } from '@/utils/values'
import { Text } from '../basics/Text'
import { LikeIcon } from '../buttons/LikeBurst'
import { AVATAR_GAP, AvatarLink } from './authors'
import type { Remark } from '@/utils/comments'
import { DeleteButton, OutlinedPill, SmallButton } from '../buttons/small'

interface Props {
  remark: Remark
  /** In design units. */
  avatarSize: number
  text: ReactNode
  canModerate?: boolean
  canDelete?: boolean
  /** Stands below its buttons. */
  children?: ReactNode
  onLike(): void
  onReply(): void
  onReport?(): void
  onModerate(): void
  onDelete(): void
}

/** A comment or a reply: its author, its text and what can be done with it. */
export function RemarkView({ remark, avatarSize, text, canModerate, canDelete, children, ...presses }: Props) {
  const isLiked = isOne(remark.is_praise)
  const pill = isOne(remark.status) ? { title: '隐藏评论', tint: color.textGrayColorTwo } : { title: '显示评论' }
  return (
    <View>
      <View style={styles.row}>
        <AvatarLink userInfo={remark} isJump={remark.user_type} size={avatarSize} />
        {canModerate && <OutlinedPill {...pill} onPress={presses.onModerate} />}
      </View>
      <View style={[styles.body, !!remark.user_pic && { marginLeft: SW(avatarSize + AVATAR_GAP) }]}>
        <Text style={[look.body, styles.text]}>{text}</Text>
        <View style={styles.row}>
          <SmallButton label={`${isLiked ? '取消点赞' : '点赞'} ${remark.praise_num}`} onPress={presses.onLike}>
            <LikeIcon isLiked={isLiked} width={32} />
            <Text style={[look.secondary, isLiked && styles.liked]}>{remark.praise_num}</Text>
          </SmallButton>
          <SmallButton onPress={presses.onReply}>
            <Text style={[look.link, styles.word]}>{t('reply')}</Text>
          </SmallButton>
          {presses.onReport && (
            <SmallButton onPress={presses.onReport}>
              <Text style={[look.link, styles.word]}>{t('report')}</Text>
            </SmallButton>
          )}
          {(canModerate || canDelete) && <DeleteButton style={styles.last} onPress={presses.onDelete} />}
        </View>
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SW(36) },
  body: { marginTop: SW(10), gap: SW(8) },
  text: { lineHeight: ST(42) },
  liked: { color: color.orange },
  word: { fontSize: ST(24) },
  last: { marginLeft: 'auto' },
})
