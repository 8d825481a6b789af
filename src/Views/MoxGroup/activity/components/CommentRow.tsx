/*
 * Draws one comment with its author, its text and the post it belongs to, which opens on a press.
 * The same row serves both comment tabs: `isMine` adds the delete button and leaves out the quoted
 * comment.
 */
import { StyleSheet, View } from 'react-native'
import { SignButton } from '@/components/buttons/small'
import { AvatarLink } from '@/components/comments/authors'
import { WrittenComment } from '@/components/comments/WrittenComment'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'

export interface CircleCommentRow {
  id: Id
  user_id: Id
  user_name: string
  user_pic: string
  review_time: string
  to_user_name: string
  review_content: string
  /** 2: it answers the comment `reply_content`, not the post. */
  is_type?: Id
  reply_content?: string
  discuss_id: Id
  discuss_pic?: string
  discuss_desc: string
}

/**
 * Compared after `int`, because `is_type` is an `Id` and may be missing.
 */
const ANSWERS_COMMENT = 2

interface Props {
  comment: CircleCommentRow
  /** The user's own can be deleted; another's shows what it answers. */
  isMine: boolean
  onDelete(): void
}

/**
 * The quote needs both conditions: a row with `is_type` 2 shows `reply_content` among the replies
 * to the user, but not among the user's own comments. Deleting is left to the list through
 * `onDelete`.
 */
export function CommentRow({ comment, isMine, onDelete }: Props) {
  const { to_user_name, is_type, reply_content, discuss_id, discuss_pic, discuss_desc } = comment
  return (
    <WrittenComment
      head={
        <View style={styles.head}>
          <AvatarLink userInfo={comment} isJump={1} />
          {isMine && <SignButton title={t('delete')} picture="/zorGroup/removeIcon.png" onPress={onDelete} />}
        </View>
      }
      to={to_user_name}
      answered={!isMine && int(is_type) === ANSWERS_COMMENT ? reply_content : undefined}
      text={comment.review_content}
      subject={{
        picture: discuss_pic,
        name: to_user_name,
        text: discuss_desc,
        // Only the id is passed, not the row, which holds just a few of the post's fields.
        open: () => NavigationService.navigate('ArticleDetail', { discuss_id }),
      }}
    />
  )
}

const styles = StyleSheet.create({ head: { flexDirection: 'row', alignItems: 'center', gap: SW(20) } })
