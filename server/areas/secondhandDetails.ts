/*
 * Answers a second-hand post's page and what users do there: collect it, comment, reply, like and
 * report. Each request first looks its post up among those on offer, or its remark among those
 * under such posts, so what has been taken down can no longer be acted on. The owner's view is the
 * exception and goes through the user's own posts. Views, collections, comments and reports are
 * kept in the shared records, which other pages read too.
 */
import { SecondHandApi } from '@/api/SecondHandApi'
import { needed, pageOf, said, serve, serveUser, signedIn, TopLevel } from '../answers'
import {
  addComment,
  addReply,
  commentLikes,
  comments,
  commentsOn,
  isShown,
  remarkRecord,
  repliesTo,
  type Comment,
} from '../records/comments'
import { REASONS, reportsOf } from '../records/reports'
import { collected, ownSecondhand, secondhandDetail, secondhandOnOffer, viewed } from '../records/secondhand'
import { byId } from '../region'
import type { User } from '../region/users'

const AS_OWNER = '2'

serve(SecondHandApi.handGoodsDetailInfo, ({ goods_id, type, lng, lat }, user) => {
  // Returns before the count below, so owners who look at their own post this way add no view and
  // no entry in their log.
  if (type === AS_OWNER) return secondhandDetail(byId(ownSecondhand(signedIn(user)), goods_id), user, lng, lat)
  const post = byId(secondhandOnOffer(), goods_id)
  // Counted before the record is built, so the answer already includes this look.
  post.views += 1
  if (user) viewed.add(user, post)
  return secondhandDetail(post, user, lng, lat)
})

// `toggle` tells which way it went: true means the post is now collected.
serveUser(SecondHandApi.addCollectHandGoods, ({ goods_id }, user) =>
  said(collected.toggle(user, byId(secondhandOnOffer(), goods_id)) ? '收藏成功' : '已取消收藏'),
)

// Comments

/** Those under the posts that can be seen. */
function shownRemarks() {
  // Gathered once into a set, so that checking each comment does not go through the posts again.
  const shown = new Set(secondhandOnOffer().map(({ id }) => id))
  // Comments on other things share this array and have no `secondhand_id`; the first condition
  // drops them.
  return comments.filter((one) => one.secondhand_id && shown.has(one.secondhand_id) && isShown(one))
}

/** Its author has no page on this line. */
const remarkOf = (remark: Comment, user?: User) => ({ ...remarkRecord(remark, user), user_type: undefined })

serve(SecondHandApi.reviewList, ({ goods_id, page, limit }, user) => {
  // `toReversed` makes a copy, so the order of the stored comments is left alone. The replies
  // below are not turned round.
  const written = commentsOn({ secondhand_id: byId(secondhandOnOffer(), goods_id).id }).toReversed()
  const records = written.map((comment) => ({
    ...remarkOf(comment, user),
    review_review: { list: repliesTo(comment).map((reply) => remarkOf(reply, user)) },
  }))
  return pageOf(records, page, limit)
})

serveUser(SecondHandApi.addCommentGoods, ({ goods_id, review_content }, user) => {
  addComment(user, { secondhand_id: byId(secondhandOnOffer(), goods_id).id }, review_content)
  return said('评论成功')
})

serveUser(SecondHandApi.addCommentReply, ({ review_id, review_content }, user) => {
  // Replies are among these remarks as well as comments, and a remark under a post off the shelf
  // is not.
  addReply(user, byId(shownRemarks(), review_id), review_content)
  return said('回复成功')
})

serveUser(SecondHandApi.addCommentPraise, ({ review_id }, user) => {
  commentLikes.toggle(user, byId(shownRemarks(), review_id).id)
})

// Reports

/** The app adds the last reason, "其他", itself. */
const OTHER = '0'
const POST = '1'
const postReports = reportsOf('信息')
const remarkReports = reportsOf('评论')

serve(SecondHandApi.reportReasonList, () => {
  // Ids count from 1 and follow the places in `REASONS`, so reordering that list changes what an
  // id means.
  const list = REASONS.slice(0, -1).map((reason, i) => ({ reason_id: i + 1, reason }))
  return new TopLevel({ list })
})

serveUser(SecondHandApi.addReport, ({ type, id, reason_id, reason }, user) => {
  if (reason_id === OTHER) needed(reason, '请填写其他理由')
  // Turns the app's own '0' into the last reason's number. With six reasons the list above offers
  // 1 to 5, and '0' becomes '6'.
  const known = reason_id === OTHER ? String(REASONS.length) : reason_id
  if (type === POST) postReports.add(user, byId(secondhandOnOffer(), id).id, known)
  else remarkReports.add(user, byId(shownRemarks(), id).id, known)
})
