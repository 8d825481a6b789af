import { SecondHandApi } from '@/api/SecondHandApi'
import { rowsOf } from '@/hooks/rows'
import type { ThreadCalls } from '@/hooks/useCommentThread'
import { toast } from '@/platform/overlays'
import type { Comment, Reply } from '@/utils/comments'
import { listOf, type Id } from '@/utils/values'

/** Here, replies come all at once, in a record of their own. */
type Sent = Omit<Comment, 'review_review'> & { review_review?: { list?: Reply[] } }

/** The calls for the comments on a post. One call gives a like and takes it back. */
export const secondhandThread = (goods_id: Id): ThreadCalls => ({
  async comments(page, limit) {
    const answer = await SecondHandApi.reviewList<Sent[]>({ goods_id, page, limit })
    const list = rowsOf(answer).map((one) => ({ ...one, review_review: listOf(one.review_review?.list) }))
    return { ...answer, list, data: list }
  },
  addComment: async (review_content) =>
    isWritten(review_content) && SecondHandApi.addCommentGoods({ goods_id, review_content }),
  addReply: async (review_id, review_content) =>
    isWritten(review_content) && SecondHandApi.addCommentReply({ review_id, review_content }),
  like: (review_id) => SecondHandApi.addCommentPraise({ review_id }),
  tell: (done, { msg }) => void (done === 'written' && toast(msg)),
})

function isWritten(text: string) {
  if (!text.trim()) toast('请输入您的评论内容~')
  return !!text.trim()
}
