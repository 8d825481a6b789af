// An article or a release with its comments, and what readers do with any of the news.
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { pageOf, Refusal, said, serve, serveUser, type From } from '../answers'
import { accountOf, authorities } from '../state/authorities'
import { lengthControl } from '../controls'
import type { marks } from '../state/marks'
import {
  addComment,
  addReply,
  commentLikes,
  commentRecord,
  comments,
  commentsOn,
  deleteComment,
  remarkRecord,
  remarksOn,
  repliesTo,
} from '../records/comments'
import { lengthen, newestFirst, setShown } from '../records/lists'
import {
  accountFollows,
  latestNews,
  news,
  newsCollections,
  newsDetail,
  newsFor,
  newsLikes,
  newsRecord,
  shownNews,
  typeOfNews,
} from '../records/news'
import { takeOffPlatform } from '../records/shelf'
import { byId } from '../region'
import type { User } from '../region/users'

const YES = '1'
const RECOMMENDED = 3

serve([LocalInformationApi.informationDetail, LocalInformationApi.governmentDetail], ({ id }, user) => {
  const one = newsFor(id)
  one.views++
  const others = latestNews().filter((other) => other !== one && other.class === one.class)
  return { information_detail: newsDetail(one, user), recommendList: others.slice(0, RECOMMENDED).map(newsRecord) }
})

// Comments

const MODERATION = '1'

/** Whose release it is also sees, hides and deletes what others have written below it. */
function isModerator(news_id: number, user: User | undefined, from: From) {
  const account = accountOf(user, from)
  return !!account && account.id === byId(news, news_id).company_id
}

/** Refuses what this user can't see. */
function remarkFor(review_id: string, user: User | undefined, from: From) {
  const { news_id } = byId(comments, review_id)
  if (!news_id) throw new Refusal(2000, '评论不存在或已删除')
  return byId(remarksOn({ news_id: newsFor(news_id).id }, isModerator(news_id, user, from)), review_id)
}

serve(LocalInformationApi.informationCommentList, ({ id, page, limit, is_interaction }, user, from) => {
  const news_id = newsFor(id).id
  const forModerator = is_interaction === MODERATION && isModerator(news_id, user, from)
  const rows = newestFirst(commentsOn({ news_id }, forModerator))
  return pageOf(
    rows.map((one) => commentRecord(one, user, forModerator)),
    page,
    limit,
  )
})

serve(LocalInformationApi.noticeReviewList, ({ review_id, page, limit }, user, from) => {
  const comment = remarkFor(review_id, user, from)
  const replies = repliesTo(comment, isModerator(comment.news_id!, user, from))
  return pageOf(
    replies.map((one) => remarkRecord(one, user)),
    page,
    limit,
  )
})

function openNewsFor(id: number | string) {
  const one = newsFor(id)
  if (one.closed) throw new Refusal(2000, '评论已关闭')
  return one
}

// These answer without the new record: the app loads the thread again.
serveUser(
  [LocalInformationApi.addCommentDiscuss, LocalInformationApi.addNoticeDiscuss],
  ({ id, review_content }, user) => void addComment(user, { news_id: openNewsFor(id).id }, review_content),
)

serveUser(
  [LocalInformationApi.addReply, LocalInformationApi.addNoticeReply],
  ({ review_id, review_content }, user, from) => {
    const answered = remarkFor(review_id, user, from)
    openNewsFor(answered.news_id!)
    addReply(user, answered, review_content)
  },
)

serveUser(
  [LocalInformationApi.addNewsCommentPraise, LocalInformationApi.addCommentPraise],
  ({ review_id, type }, user, from) => commentLikes.set(user, remarkFor(review_id, user, from).id, type === YES),
)

serveUser(LocalInformationApi.delReview, ({ review_id }, user, from) => {
  const remark = remarkFor(review_id, user, from)
  deleteComment(user, remark, isModerator(remark.news_id!, user, from))
  return said('删除成功')
})

// Likes, collections, follows and shares

const marking =
  (made: ReturnType<typeof marks>, isMarked: boolean, msg: string) =>
  ({ id }: { id: string }, user: User) => {
    made.set(user, newsFor(id).id, isMarked)
    return said(msg)
  }
serveUser(LocalInformationApi.addMyPraise, marking(newsLikes, true, '点赞成功'))
serveUser(LocalInformationApi.delMyPraise, marking(newsLikes, false, '取消点赞'))
serveUser(LocalInformationApi.addMyCollect, marking(newsCollections, true, '收藏成功'))
serveUser(LocalInformationApi.cancelcollect, marking(newsCollections, false, '取消收藏'))

const following =
  (isFollowed: boolean, msg: string) =>
  ({ user_id }: { user_id: string }, user: User) => {
    accountFollows.set(user, byId(authorities(), user_id).id, isFollowed)
    return said(msg)
  }
serveUser(LocalInformationApi.addFollow, following(true, '关注成功'))
serveUser(LocalInformationApi.delFollow, following(false, '取消关注'))

serve(LocalInformationApi.addNewsShare, ({ id }) => {
  const one = newsFor(id)
  one.shares = (one.shares ?? 0) + 1
})

serveUser(LocalInformationApi.delNews, ({ id }, user) => takeOffPlatform(user, newsFor(id)))

lengthControl('news', 'news', 'articles, videos and releases', (count) => {
  setShown(news, count > 0)
  if (count) lengthen(news, shownNews(), typeOfNews, count)
})
