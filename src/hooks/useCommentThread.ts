import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { isLost, tellFailure } from '../api/client/ApiClient'
import type { Answer } from '../api/client/operation'
import { toast } from '../platform/overlays'
import type { Comment, Remark, Reply } from '../utils/comments'
import { isSame, listOf, type Id } from '../utils/values'
import { useAction } from './useAction'
import { usePagedList } from './usePagedList'
import { useToggle } from './useToggle'

/** How a line asks its part of the server. */
export interface ThreadCalls {
  comments(page: number, limit: number): Promise<Answer<Comment[]>>
  replies(review_id: Id, page: number, limit: number): Promise<Answer<Reply[]>>
  addComment(review_content: string): Promise<Answer<Comment>>
  /** Answers a comment or a reply. */
  addReply(review_id: Id, review_content: string): Promise<Answer<Reply>>
  /** 1 gives the like, 2 takes it back. */
  like(review_id: Id, type: 1 | 2): Promise<Answer>
}

/** What a reply answers, and the comment under which it will stand. */
interface Target {
  commentId: Id
  review_id: Id
  name: string
}

type Scrolling = { scrollToRow(index: number): void } | null

const UNLIKED = { is_praise: 2, praise_num: 0 }

/**
 * The comments on something, with their replies. `onAdded` hears of each that the user has written, and with 'unknown' of
 * one that may have been taken.
 */
export function useCommentThread(
  calls: ThreadCalls,
  deps: unknown[],
  onAdded?: (kind: 'comment' | 'reply' | 'unknown') => void,
) {
  const comments = usePagedList(calls.comments, deps, { id: 'review_id' })
  const [writing, setWriting] = useState<{ to?: Target }>()
  const { ref, scrollTo } = useScrolling(comments.groupList)
  const act = useAction()
  const toggle = useToggle()

  function appendReplies(replies: Reply[], commentId: Id) {
    const comment = find(comments.groupList, commentId)
    if (comment) comments.patchRow(comment, { review_review: [...listOf(comment.review_review), ...replies] })
  }

  function like(commentId: Id, replyId?: Id) {
    const comment = find(comments.groupList, commentId)
    const remark = replyId === undefined ? comment : find(comment?.review_review, replyId)
    if (!comment || !remark) return
    const patch = (change: Partial<Remark>) => {
      Object.assign(remark, change)
      comments.patchRow(comment, remark === comment ? change : { review_review: comment.review_review })
    }
    toggle(
      { data: remark, patch },
      'is_praise',
      (type) => calls.like(remark.review_id, type),
      (isLiked) => toast(isLiked ? '点赞成功' : '取消点赞'),
    )
  }

  function submitText(text: string, cleanText: () => void) {
    const to = writing?.to
    act<Answer<Comment | Reply>>(
      () => (to ? calls.addReply(to.review_id, text) : calls.addComment(text)),
      ({ data }) => {
        if (to) appendReplies([{ ...(data as Reply), ...UNLIKED }], to.commentId)
        else comments.appendRow({ ...data, ...UNLIKED, review_content: text, review_review: [] })
        cleanText()
        toast('评论成功')
        scrollTo(to ? to.commentId : data?.review_id)
        onAdded?.(to ? 'reply' : 'comment')
      },
      (answer) => {
        tellFailure(answer)
        if (!isLost(answer)) return
        comments.refresh() // it shows there if it was taken
        onAdded?.('unknown')
      },
    )
  }

  return {
    /** For the `PagedList`. */
    list: { ...comments, ref, notFoundType: 1 },
    /** For each `CommentItem`. */
    item: {
      loadReplies: calls.replies,
      showRestReply: appendReplies,
      addCommentPraise: like,
      addReplyPraise: like,
      replyTo: (commentId: Id, review_id: Id, name: string) => setWriting({ to: { commentId, review_id, name } }),
    },
    /** For the `CommentInput`. */
    input: {
      inputShow: !!writing,
      placeholderText: `我也说两句/回复${writing?.to ? `@${writing.to.name}` : ''}`,
      closeFocus: () => setWriting(undefined),
      submitText,
    },
    /** Opens the input for a new comment. */
    write: () => setWriting({}),
    scrollToFirst: () => scrollTo(comments.groupList[0]?.review_id),
  }
}

const find = <One extends Remark>(remarks: One[] | undefined, id: Id) =>
  listOf(remarks).find(({ review_id }) => isSame(review_id, id))

/** Scrolls after the next drawing, so that a new comment is there by then. */
function useScrolling(comments: Comment[]) {
  const list = useRef<Scrolling>(null)
  const [sought, setSought] = useState<{ id?: Id }>()
  const scroll = useEffectEvent((id?: Id) =>
    list.current?.scrollToRow(comments.findIndex(({ review_id }) => isSame(review_id, id))),
  )
  useEffect(() => sought && scroll(sought.id), [sought])
  return { ref: (handle: Scrolling) => void (list.current = handle), scrollTo: (id?: Id) => setSought({ id }) }
}
