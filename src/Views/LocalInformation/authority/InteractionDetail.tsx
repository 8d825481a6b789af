/*
 * Lets an authority account reply to, like, delete and change the status of the comments on one
 * release. The release loads first, and until it is ready a page with its placeholder or failure
 * fills the screen. Then it becomes the head of the comment list, whose rows and input field share
 * one thread from `useCommentThread`. The calls behind that thread come from `moderation`, which
 * takes the readers' set and puts its own in place of some.
 */
import { View } from 'react-native'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { Page } from '@/components/basics/Page'
import { NewsItemPlaceholder, RemarkPlaceholder } from '@/components/basics/Placeholders'
import { NewsItemCard, type NewsItem } from '@/components/cards/NewsItemCard'
import { CommentCount } from '@/components/comments/CommentCount'
import { CommentInput } from '@/components/comments/CommentInput'
import { CommentItem } from '@/components/comments/CommentItem'
import { confirmDeletion } from '@/components/dialogs/confirm'
import { PagedList } from '@/components/lists/PagedList'
import { useCommentThread, type ThreadCalls } from '@/hooks/useCommentThread'
import { useLoad } from '@/hooks/useLoad'
import { CommonStyles } from '@/styles'
import type { Id } from '@/utils/values'
import { ContentKind } from '../codes'
import { newsThread } from '../read/newsThread'
import { askAccount, useSignIn } from './account'

/** The account looks after what readers have said on one of its releases. */
export default function InteractionDetail({ id }: { id: Id }) {
  const release = useLoad(() => LocalInformationApi.noticeInteractionInfo<NewsItem>({ id }), [id], { onReturn: true })
  // The count in the head belongs to the release and not to the list, so the thread is also given
  // the means to load the release again.
  const thread = useCommentThread(moderation(id), [id], release.reload)
  const signIn = useSignIn()
  // This return has to stay below the hooks, as React needs them called in the same order on every
  // render.
  if (release.state !== 'ready')
    return <Page {...release.page} retry={signIn} skeleton={<NewsItemPlaceholder imagePosi="left" />} />

  return (
    <View style={CommonStyles.container}>
      <PagedList
        {...thread.list}
        ListHeaderComponent={<Head release={release.data} />}
        skeleton={<RemarkPlaceholder />}
        renderList={({ item }) => <CommentItem commentItem={item} showAdminBtn {...thread.item} />}
      />
      <CommentInput {...thread.input} />
    </View>
  )
}

/** As readers have them, but with all that is hidden, and done in the account's name. */
const moderation = (id: Id): ThreadCalls => ({
  ...newsThread(id, ContentKind.release, 1),
  // Without an account this gives false and sends nothing; otherwise it gives the server's answer.
  addReply: async (review_id, review_content) =>
    (await askAccount()) && LocalInformationApi.addNoticeInteractionReply({ review_id, review_content }),
  // Unlike its neighbours, a like is sent without asking for the account first.
  like: (review_id, type) => LocalInformationApi.addNewsCommentPraise({ review_id, type }),
  // The confirmation comes before the sign-in, so that whoever declines is not sent to log in.
  // Comments and replies go by the same request; `isReply` changes only the wording.
  remove: async (review_id, isReply) =>
    (await confirmDeletion(`您确认要删除此项${isReply ? '回复' : '评论'}吗？`)) &&
    (await askAccount()) &&
    LocalInformationApi.delReview({ review_id }),
  // This `id` is the one the thread hands over, and it hides the release's `id` of the enclosing
  // function.
  setStatus: async (id, status) => (await askAccount()) && LocalInformationApi.changeReviewStatus({ id, status }),
})

const Head = ({ release }: { release: NewsItem }) => (
  <>
    <NewsItemCard content={release} imagePosi="left" handleJumpInfo={() => {}} />
    <CommentCount count={release.review_num} />
  </>
)
