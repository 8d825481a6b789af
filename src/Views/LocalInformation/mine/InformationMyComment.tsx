/*
 * Shows two lists of comments in one screen: the replies to the user, which can be answered, and
 * the user's own comments, which can be deleted. The tab decides the request, the field that
 * identifies a row and which of the two buttons a row has. An answer starts by putting its row
 * into `answered`, which opens the input; closing the input empties it again. Whether a row is
 * about a release decides which request deletes or answers it and how its subject is opened.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { TopTabList } from '@/components/bars/tabs'
import { RemarkPlaceholder } from '@/components/basics/Placeholders'
import { openNews } from '@/components/cards/openNews'
import { CommentAuthorRow } from '@/components/comments/authors'
import { CommentInput } from '@/components/comments/CommentInput'
import { WrittenComment } from '@/components/comments/WrittenComment'
import { confirm } from '@/components/dialogs/confirm'
import { PagedList } from '@/components/lists/PagedList'
import { useAction } from '@/hooks/useAction'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { CommonStyles } from '@/styles'
import { NewsType } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'
import { ContentKind } from '../codes'

interface NewsComment {
  /**
   * Identifies a row among the user's own comments, and is the id that deletes it.
   */
  review_id: Id
  /** The same comment, for whoever answers it. */
  reply_id: Id
  user_pic: string
  user_name: string
  review_time: string
  to_user_name?: string
  /** The user's own words, which were answered. */
  reply_content?: string
  review_content: string
  /** Who has published what is commented on. */
  auth_name?: string
  information_pic: string
  desc: string
  news_id: Id
  news_type: Id
  /** 1: on a release. */
  is_notice: Id
}

const MINE = 2
const TABS = [
  { type_id: 1, type_name: t('replyToMe') },
  { type_id: MINE, type_name: '我的评论' },
]

/** The tabs and the server number the two lists the other way round. */
const commentType = (isMine: boolean) => (isMine ? 1 : 2)

export default function InformationMyComment({ type }: { type?: Id }) {
  // Just 2 opens the user's own comments; a missing `type` or another number opens the replies.
  const [tab, setTab] = useState(int(type) === MINE ? MINE : 1)
  const isMine = tab === MINE
  // `isMine` stands among the dependencies because request and row id both hang on it. On the
  // user's own tab, 2, the request carries `comment_type` 1 and rows go by `review_id`; on tab 1
  // it carries 2 and rows go by `reply_id`.
  const comments = usePagedList(
    (page, limit) =>
      LocalInformationApi.myCommentList<NewsComment[]>({ comment_type: commentType(isMine), page, limit }),
    [isMine],
    { id: isMine ? 'review_id' : 'reply_id' },
  )
  const remove = useRemoval(comments)
  const act = useAction()
  // The whole row is kept, since sending needs its `is_notice` as well as its id.
  const [answered, setAnswered] = useState<NewsComment>()

  // The question comes first, and a refusal ends the `&&` before the request is made. `delCommon`
  // wants a `ContentKind` in its `news_type`, not the row's own `news_type`, which is a
  // `NewsType`.
  const discard = (comment: NewsComment) =>
    remove(
      comment,
      async () =>
        (await confirm('确定要删除该评论？', { cancleText: '取消', sureText: '确认' })) &&
        LocalInformationApi.delCommon({
          news_type: isOne(comment.is_notice) ? ContentKind.release : ContentKind.news,
          id: comment.review_id,
        }),
      ({ msg }) => toast(msg),
    )

  // The row's `reply_id` goes out under the name `review_id`: a row with `reply_id` 5 sends
  // `review_id` 5. Releases have a request of their own.
  function answer({ reply_id, is_notice }: NewsComment, review_content: string, cleanText: () => void) {
    const send = isOne(is_notice) ? LocalInformationApi.addNoticeReply : LocalInformationApi.addReply
    act(
      () => send({ review_id: reply_id, review_content }),
      ({ msg }) => {
        // The text is cleared here and not before the call, so that the words stay in the input
        // until there is an answer.
        cleanText()
        toast(msg)
      },
    )
  }

  return (
    <View style={CommonStyles.container}>
      <TopTabList TopTabList={TABS} activeIndex={tab} handleClick={setTab} />
      <PagedList
        {...comments}
        skeleton={<RemarkPlaceholder />}
        renderList={({ item, index }) => (
          <WrittenComment
            head={
              <CommentAuthorRow
                content={item}
                index={index}
                showReply={!isMine}
                showDel={isMine}
                handleReply={() => setAnswered(item)}
                handleDelete={() => discard(item)}
              />
            }
            to={item.to_user_name || item.auth_name}
            answered={isMine ? undefined : item.reply_content}
            text={item.review_content}
            subject={{
              picture: item.information_pic,
              name: item.auth_name,
              text: item.desc,
              open: () => openNews(item.news_id, typeOf(item)),
            }}
          />
        )}
      />
      <CommentInput
        inputShow={!!answered}
        answered={answered?.reply_id}
        closeFocus={() => setAnswered(undefined)}
        submitText={(text, cleanText) => answered && answer(answered, text, cleanText)}
      />
    </View>
  )
}

/** A row may call a release an article, but never a video. */
function typeOf({ news_type, is_notice }: NewsComment) {
  // Video is tested first, as `is_notice` can't tell a video from an article. A row that says
  // article but has `is_notice` 1 comes out as a release.
  if (int(news_type) === NewsType.video) return NewsType.video
  return isOne(is_notice) ? NewsType.release : NewsType.article
}
