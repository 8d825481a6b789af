import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { rowsOf, type ListAnswer } from '@/hooks/rows'
import { useAction } from '@/hooks/useAction'
import { t } from '@/i18n'
import { useAppState } from '@/store/useAppState'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, isSame, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'
import { REPLY_PAGE, type Reply } from '@/utils/comments'
import { SmallButton } from '../buttons/small'
import { RemarkView } from './RemarkView'

/** What a comment hands on to its replies as it is. */
export interface ThreadProps {
  /** 2: authors may delete their replies. */
  type?: Id
  /** The moderator's view. */
  showAdminBtn?: boolean
  /** The line's call for a page of a comment's replies, where they don't all come with it. */
  loadReplies?(parentId: Id, page: number, limit: number): Promise<ListAnswer>
  /** Gets those of a page that the comment doesn't hold yet, to append them. */
  showRestReply(replies: Reply[], parentId: Id): void
  /** Left out where the line takes no reports of them. */
  report?(review_id: Id): void
}

interface Props extends ThreadProps {
  review_review: Reply[]
  parentId: Id
  addReplyPraise(review_id: Id): void
  replyTo(review_id: Id, name: string): void
  handleCommentStatus?(review_id: Id): void
  handleDelReply?(review_id: Id): void
}

export function ReplyList(props: Props) {
  const { review_review, type, showAdminBtn, addReplyPraise, replyTo, report, handleCommentStatus, handleDelReply } =
    props
  const me = useAppState(({ LoginReducer }) => LoginReducer.appUserInfo?.user_id ?? 0)
  const loadMore = useMoreReplies(props)
  return (
    <View style={styles.box}>
      {review_review.map((reply) => (
        <RemarkView
          key={reply.review_id}
          remark={reply}
          avatarSize={56}
          text={
            <Text style={styles.text}>
              {t('reply')}
              <Text style={styles.name}>@{reply.to_user_name}：</Text>
              {reply.review_content}
            </Text>
          }
          canModerate={showAdminBtn}
          canDelete={int(type) === 2 && isSame(reply.user_id, me) && int(reply.status) !== -1}
          onLike={() => addReplyPraise(reply.review_id)}
          onReply={() => replyTo(reply.review_id, reply.user_name)}
          onReport={report && (() => report(reply.review_id))}
          onModerate={() => handleCommentStatus?.(reply.review_id)}
          onDelete={() => handleDelReply?.(reply.review_id)}
        />
      ))}
      {loadMore && (
        <SmallButton style={styles.more} onPress={loadMore}>
          <Text style={[look.hint, styles.moreText]}>{t('seeMoreReplies')}</Text>
          <Icon picture="/zorGroup/pullDown.png" width={24} height={14} />
        </SmallButton>
      )}
    </View>
  )
}

/** Gives what loads the next page, while there may be one. */
function useMoreReplies({ review_review: held, parentId, loadReplies, showRestReply }: Props) {
  const act = useAction()
  const [last, setLast] = useState<{ page: number; isFull: boolean; count: number }>()
  // A thread that was loaded anew holds its first page only, and one that scrolls back into view may hold many.
  if (last && last.count > REPLY_PAGE && held.length <= REPLY_PAGE) setLast(undefined)
  const page = (last?.page ?? Math.floor(held.length / REPLY_PAGE)) + 1
  if (!loadReplies || held.length < REPLY_PAGE || last?.isFull === false) return undefined

  function take(answer: ListAnswer) {
    const replies = rowsOf(answer) as Reply[]
    const fresh = replies.filter((reply) => !held.some(({ review_id }) => isSame(review_id, reply.review_id)))
    showRestReply(fresh, parentId)
    setLast({ page, isFull: replies.length >= REPLY_PAGE, count: held.length + fresh.length })
  }
  return () =>
    act(
      () => loadReplies(parentId, page, REPLY_PAGE),
      take,
      () => {},
    )
}

const styles = StyleSheet.create({
  box: {
    padding: SW(20),
    paddingBottom: SW(12),
    gap: SW(16),
    borderRadius: SW(16),
    backgroundColor: color.inputBackground,
  },
  text: { fontSize: ST(26), color: color.textGrayColorFirst },
  name: { fontSize: ST(26), color: color.textGrayColor, fontWeight: '500' },
  more: { justifyContent: 'center' },
  moreText: { color: color.themeColor },
})
