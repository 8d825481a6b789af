import { StyleSheet, View } from 'react-native'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { listOf, type Id } from '@/utils/values'
import type { Comment } from '@/utils/comments'
import { RemarkView } from './RemarkView'
import { ReplyList, type ThreadProps } from './ReplyList'

interface Props extends ThreadProps {
  commentItem: Comment
  /** It is the user's own. */
  delOwerBtn?: boolean
  addCommentPraise(commentId: Id): void
  addReplyPraise(commentId: Id, replyId: Id): void
  /** The target is the comment itself or one of its replies. */
  replyTo(commentId: Id, targetId: Id, targetName: string): void
  handleCommentStatus?(commentId: Id, replyId?: Id): void
  handleDelComment?(commentId: Id): void
  handleDelReply?(commentId: Id, replyId: Id): void
}

/** A comment with its replies. It draws and reports: the records and the calls are its host's. */
export function CommentItem({ commentItem, delOwerBtn, addCommentPraise, handleDelComment, ...thread }: Props) {
  const { review_id: id, user_name, review_content } = commentItem
  const replies = listOf(commentItem.review_review)
  const { report } = thread
  return (
    <View style={styles.comment}>
      <RemarkView
        remark={commentItem}
        avatarSize={72}
        text={review_content}
        canModerate={thread.showAdminBtn}
        canDelete={delOwerBtn}
        onLike={() => addCommentPraise(id)}
        onReply={() => thread.replyTo(id, id, user_name)}
        onReport={report && (() => report(id))}
        onModerate={() => thread.handleCommentStatus?.(id)}
        onDelete={() => handleDelComment?.(id)}
      >
        {replies.length > 0 && (
          <ReplyList
            {...thread}
            review_review={replies}
            parentId={id}
            addReplyPraise={(replyId) => thread.addReplyPraise(id, replyId)}
            replyTo={(replyId, name) => thread.replyTo(id, replyId, name)}
            handleCommentStatus={(replyId) => thread.handleCommentStatus?.(id, replyId)}
            handleDelReply={(replyId) => thread.handleDelReply?.(id, replyId)}
          />
        )}
      </RemarkView>
    </View>
  )
}

const styles = StyleSheet.create({
  comment: {
    marginHorizontal: SW(30),
    paddingVertical: SW(22),
    borderBottomWidth: 1,
    borderColor: color.borderBottomColor,
  },
})
