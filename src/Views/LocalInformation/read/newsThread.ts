/*
 * Binds the comment requests to one piece of news, in the form that useCommentThread takes.
 * Adding, replying and liking have separate endpoints for releases, while both lists share theirs
 * and send `type` to tell the kinds apart.
 */
import { LocalInformationApi } from '@/api/LocalInformationApi'
import type { ThreadCalls } from '@/hooks/useCommentThread'
import type { ValueOf } from '@/utils/numberings'
import type { Id } from '@/utils/values'
import { ContentKind } from '../codes'

/** The calls for the comments on an article, a video or a release. `is_interaction` is the server's, and passed on. */
export function newsThread(id: Id, type: ValueOf<typeof ContentKind>, is_interaction: Id): ThreadCalls {
  const api = LocalInformationApi
  const isRelease = type === ContentKind.release
  // These methods are taken off the api object and called on their own, so they must not depend on
  // `this`.
  const addComment = isRelease ? api.addNoticeDiscuss : api.addCommentDiscuss
  const addReply = isRelease ? api.addNoticeReply : api.addReply
  const like = isRelease ? api.addCommentPraise : api.addNewsCommentPraise
  return {
    comments: (page, limit) => api.informationCommentList({ page, limit, id, type, is_interaction }),
    replies: (review_id, page, limit) => api.noticeReviewList({ review_id, page, limit, type }),
    addComment: (review_content) => addComment({ id, review_content }),
    addReply: (review_id, review_content) => addReply({ review_id, review_content }),
    like: (review_id, type) => like({ review_id, type }),
  }
}
