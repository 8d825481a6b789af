import { Refusal } from '../answers'
import { marks } from '../state/marks'
import { notify, type Notice } from '../state/notices'
import { atNow, byId, idsAfter, region, type Fact } from '../region'
import type { User } from '../region/users'
import { agoText } from './lists'
import { accountRecord, authorRecord } from './people'

/** A comment or a reply. The list holds them in the order in which they were written. */
export type Comment = Fact<'comments'> & {
  /** Written for this institution, by whoever is signed in to its account. */
  company_id?: number
  /** By a moderator, from readers. */
  isHidden?: boolean
}
/** What is commented on. */
type Subject = Pick<Comment, 'post_id' | 'news_id' | 'secondhand_id'>

const FIRST_REPLIES = 10

export const comments: Comment[] = region.comments
const nextId = idsAfter(comments)
export const commentLikes = marks()

/**
 * The comments on a subject and all their replies: `remarksOn({ news_id })`. What is hidden, and what stands below it,
 * only a moderator gets.
 */
export const remarksOn = ({ post_id, news_id, secondhand_id }: Subject, forModerator = false) =>
  comments.filter(
    (one) =>
      one.post_id === post_id &&
      one.news_id === news_id &&
      one.secondhand_id === secondhand_id &&
      (forModerator || isShown(one)),
  )

export const commentsOn = (subject: Subject, forModerator?: boolean) =>
  remarksOn(subject, forModerator).filter(({ comment_id }) => !comment_id)

/** What a reply answers; a comment answers nothing. */
export const answeredBy = ({ comment_id }: Comment) => (comment_id ? byId(comments, comment_id) : undefined)

/** To readers. */
export function isShown(remark: Comment): boolean {
  const answered = answeredBy(remark)
  return !remark.isHidden && (!answered || isShown(answered))
}

function isUnder(remark: Comment, above: Comment): boolean {
  const answered = answeredBy(remark)
  return !!answered && (answered === above || isUnder(answered, above))
}

/** Replies to replies too. */
export const repliesTo = (comment: Comment, forModerator?: boolean) =>
  remarksOn(comment, forModerator).filter((one) => isUnder(one, comment))

const writerOf = ({ person_id, company_id }: Comment) =>
  company_id ? accountRecord(byId(region.companies, company_id)) : authorRecord(person_id)

export function remarkRecord(remark: Comment, user?: User) {
  const answered = answeredBy(remark)
  return {
    review_id: remark.id,
    ...writerOf(remark),
    user_type: remark.company_id ? 2 : 1, // an institution has no page as a user
    to_user_name: answered && writerOf(answered).user_name,
    review_time: agoText(remark.at),
    review_content: remark.text,
    praise_num: remark.likes + commentLikes.count(remark.id),
    is_praise: commentLikes.flag(user, remark.id),
    status: remark.isHidden ? 2 : 1,
  }
}

/** A comment with its first page of replies. */
export const commentRecord = (comment: Comment, user?: User, forModerator?: boolean) => ({
  ...remarkRecord(comment, user),
  review_review: repliesTo(comment, forModerator)
    .slice(0, FIRST_REPLIES)
    .map((reply) => remarkRecord(reply, user)),
})

/** Whoever is answered hears of it, or else whose the subject is. Institutions get no notices. */
function tellAnswered({ person_id, text, comment_id, post_id, news_id, secondhand_id }: Comment) {
  const [subject, module, to]: [Partial<Comment>, Notice['module'], Notice['to']] = post_id
    ? [byId(region.posts, post_id), 'circle', { post_id }]
    : news_id
      ? [byId(region.news, news_id), 'news', { news_id }]
      : [byId(region.secondhand, secondhand_id!), 'secondHand', { secondhand_id }]
  const addressee = comment_id ? byId(comments, comment_id) : subject
  if (!addressee.person_id || addressee.company_id || addressee.person_id === person_id) return
  const title = comment_id ? '您的评论有新回复' : '您发布的内容有新评论'
  notify({ module, person_id: addressee.person_id, title, text, to })
}

/** Ends with the new record. */
export function addComment(user: User, on: Subject & Pick<Comment, 'comment_id' | 'company_id'>, text = '') {
  if (!text.trim()) throw new Refusal(2000, '请输入评论内容')
  const comment = { ...on, id: nextId(), person_id: user.id, at: atNow(), likes: 0, text }
  comments.push(comment)
  tellAnswered(comment)
  return remarkRecord(comment, user)
}

export const addReply = (user: User, to: Comment, text: string, company_id?: number) => {
  const { id, post_id, news_id, secondhand_id } = to
  return addComment(user, { post_id, news_id, secondhand_id, comment_id: id, company_id }, text)
}

/** Its replies go with it. A moderator deletes what others have written, too. */
export function deleteComment(user: User, comment: Comment, isModerator = false) {
  if (!isModerator && comment.person_id !== user.id) throw new Refusal(2000, '只能删除自己的评论')
  for (const one of [comment, ...repliesTo(comment, true)]) comments.splice(comments.indexOf(one), 1)
}
