import { Refusal } from '../answers'
import { marks } from '../marks'
import { atNow, byId, idsAfter, region, type Fact } from '../region'
import type { User } from '../region/users'
import { agoText } from './lists'
import { authorRecord } from './people'

/** A comment or a reply. The list holds them in the order in which they were written. */
export type Comment = Fact<'comments'>
/** What is commented on. */
type Subject = Pick<Comment, 'post_id' | 'news_id' | 'secondhand_id'>

const FIRST_REPLIES = 10

const nextId = idsAfter(region.comments)
export const commentLikes = marks()

/** The comments on a subject and all their replies: `remarksOn({ news_id })`. */
export const remarksOn = ({ post_id, news_id, secondhand_id }: Subject) =>
  region.comments.filter(
    (one) => one.post_id === post_id && one.news_id === news_id && one.secondhand_id === secondhand_id,
  )

export const commentsOn = (subject: Subject) => remarksOn(subject).filter(({ comment_id }) => !comment_id)

/** What a reply answers; a comment answers nothing. */
export const answeredBy = ({ comment_id }: Comment) => (comment_id ? byId(region.comments, comment_id) : undefined)

function isUnder(remark: Comment, above: Comment): boolean {
  const answered = answeredBy(remark)
  return !!answered && (answered === above || isUnder(answered, above))
}

/** Replies to replies too. */
export const repliesTo = (comment: Comment) => remarksOn(comment).filter((one) => isUnder(one, comment))

export function remarkRecord(remark: Comment, user?: User) {
  const answered = answeredBy(remark)
  return {
    review_id: remark.id,
    ...authorRecord(remark.person_id),
    user_type: 1,
    to_user_name: answered && authorRecord(answered.person_id).user_name,
    review_time: agoText(remark.at),
    review_content: remark.text,
    praise_num: remark.likes + commentLikes.count(remark.id),
    is_praise: commentLikes.flag(user, remark.id),
    status: 1,
  }
}

/** A comment with its first page of replies. */
export const commentRecord = (comment: Comment, user?: User) => ({
  ...remarkRecord(comment, user),
  review_review: repliesTo(comment)
    .slice(0, FIRST_REPLIES)
    .map((reply) => remarkRecord(reply, user)),
})

/** Ends with the new record. */
export function addComment(user: User, on: Subject & Pick<Comment, 'comment_id'>, text = '') {
  if (!text.trim()) throw new Refusal(2000, '请输入评论内容')
  const comment = { ...on, id: nextId(), person_id: user.id, at: atNow(), likes: 0, text }
  region.comments.push(comment)
  return remarkRecord(comment, user)
}

export const addReply = (user: User, { id, post_id, news_id, secondhand_id }: Comment, text: string) =>
  addComment(user, { post_id, news_id, secondhand_id, comment_id: id }, text)

/** Its replies go with it. */
export function deleteComment(user: User, comment: Comment) {
  if (comment.person_id !== user.id) throw new Refusal(2000, '只能删除自己的评论')
  const gone = [comment, ...repliesTo(comment)]
  region.comments = region.comments.filter((one) => !gone.includes(one))
}
