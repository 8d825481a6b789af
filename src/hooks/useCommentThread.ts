import { useEffect, useReducer, useRef, useState } from 'react'
import type { Answer } from '@/api/client/operation'
import { toast } from '@/platform/overlays'
import { REPLY_PAGE, type Comment, type Remark, type Reply } from '@/utils/comments'
import { isSame, listOf, type Id } from '@/utils/values'
import { rowsOf } from './rows'
import { useAction } from './useAction'
import { usePagedList } from './usePagedList'
import { useRemoval } from './useRemoval'
import { useToggle } from './useToggle'

/** How a line asks its part of the server. False: the user was asked something first, and didn't go on. */
export interface ThreadCalls {
  comments(page: number, limit: number): Promise<Answer<Comment[]>>
  /** Left out where a comment comes with all its replies. */
  replies?(review_id: Id, page: number, limit: number): Promise<Answer<Reply[]>>
  addComment(review_content: string): Promise<Answer<Comment> | false>
  /** Answers a comment or a reply. */
  addReply(review_id: Id, review_content: string): Promise<Answer<Reply> | false>
  /** 1 gives the like, 2 takes it back. */
  like(review_id: Id, type: 1 | 2): Promise<Answer>
  remove?(review_id: Id, isReply: boolean): Promise<Answer | false>
  /** For moderators: 1 shows it to readers, 2 hides it. */
  setStatus?(review_id: Id, status: 1 | 2): Promise<Answer | false>
  /** In place of the usual words. */
  tell?(done: Done, answer: Answer): void
}

type Done = 'liked' | 'unliked' | 'written'
const USUAL = { liked: '点赞成功', unliked: '取消点赞', written: '评论成功' }
const tellUsual = (done: Done) => toast(USUAL[done])

/** What a reply answers, and the comment under which it will stand. */
interface Target {
  commentId: Id
  review_id: Id
  name: string
}

type Scrolling = { scrollToRow(index: number): void } | null

const UNLIKED = { is_praise: 2, praise_num: 0 }

interface Place {
  comment: Comment
  /** None where the comment itself is meant. */
  reply?: Reply
}

type Change = 'comment' | 'reply' | 'deleted'

/** The comments on something, with their replies. `onChanged` hears of each that the user has written or deleted. */
export function useCommentThread(
  calls: ThreadCalls,
  deps: unknown[],
  onChanged?: (kind: Change, answer?: Answer) => void,
) {
  const comments = usePagedList(loadComments, deps, { id: 'review_id' })
  const [writing, setWriting] = useState<{ to?: Target }>()
  const { ref, scrollTo } = useScrolling(comments.groupList)
  const act = useAction()
  const toggle = useToggle()
  const removal = useRemoval<Place>({ removeRow: drop, refresh: comments.refresh })
  const { replies: loadReplies, tell = tellUsual } = calls

  /** Comes with the replies that were opened, too, so that the reader keeps the place. */
  async function loadComments(page: number, limit: number) {
    const answer = await calls.comments(page, limit)
    await Promise.all(rowsOf(answer).map(loadOpened))
    return answer
  }

  async function loadOpened(comment: Comment) {
    if (!loadReplies) return
    const { length } = listOf(find(comments.groupList, comment.review_id)?.review_review)
    const pages = Array.from({ length: Math.ceil(length / REPLY_PAGE) }, (_, i) => i + 1).slice(1)
    const opened = await Promise.all(pages.map((page) => loadReplies(comment.review_id, page, REPLY_PAGE)))
    if (opened.length) comment.review_review = [...listOf(comment.review_review), ...opened.flatMap(rowsOf)]
  }

  function appendReplies(replies: Reply[], commentId: Id) {
    const comment = find(comments.groupList, commentId)
    if (comment) comments.patchRow(comment, { review_review: [...listOf(comment.review_review), ...replies] })
  }

  function drop({ comment, reply }: Place) {
    if (!reply) return comments.removeRow(comment)
    const left = listOf(comment.review_review).filter((one) => !isSame(one.review_id, reply.review_id))
    comments.patchRow(comment, { review_review: left })
    comments.refresh() // the answers to it may be gone as well, and a later one moves up
  }

  function placeOf(commentId: Id, replyId?: Id): Place | undefined {
    const comment = find(comments.groupList, commentId)
    const reply = find(comment?.review_review, replyId)
    return comment && (reply || replyId === undefined) ? { comment, reply } : undefined
  }

  /** What a `useToggle` takes. */
  function heldAt({ comment, reply }: Place) {
    const patch = (change: Partial<Remark>) => {
      if (reply) Object.assign(reply, change)
      comments.patchRow(comment, reply ? { review_review: comment.review_review } : change)
    }
    return { data: (reply ?? comment) as Remark, patch, reload: comments.refresh }
  }

  function like(commentId: Id, replyId?: Id) {
    const place = placeOf(commentId, replyId)
    if (!place) return
    toggle(
      heldAt(place),
      'is_praise',
      (type) => calls.like(replyId ?? commentId, type),
      (isLiked, answer) => tell(isLiked ? 'liked' : 'unliked', answer),
    )
  }

  function setStatus(commentId: Id, replyId?: Id) {
    const place = placeOf(commentId, replyId)
    if (!place) return
    toggle(heldAt(place), 'status', async (status) => calls.setStatus?.(replyId ?? commentId, status))
  }

  function remove(commentId: Id, replyId?: Id) {
    const place = placeOf(commentId, replyId)
    if (!place) return
    removal(
      place,
      async () => calls.remove?.(replyId ?? commentId, !!place.reply),
      (answer) => onChanged?.('deleted', answer),
    )
  }

  function submitText(text: string, cleanText: () => void) {
    const to = writing?.to
    act<Answer<Comment | Reply>>(
      () => (to ? calls.addReply(to.review_id, text) : calls.addComment(text)),
      (answer) => {
        const { data } = answer
        if (!data?.review_id)
          comments.refresh() // not every line tells the new record
        else if (to) appendReplies([{ ...(data as Reply), ...UNLIKED }], to.commentId)
        else comments.appendRow({ ...data, ...UNLIKED, review_content: text, review_review: [] })
        cleanText()
        tell('written', answer)
        scrollTo(to?.commentId ?? data?.review_id)
        onChanged?.(to ? 'reply' : 'comment')
      },
    )
  }

  return {
    /** For the `PagedList`. */
    list: { ...comments, ref, notFoundType: 1 },
    /** For each `CommentItem`. */
    item: {
      loadReplies,
      showRestReply: appendReplies,
      addCommentPraise: like,
      addReplyPraise: like,
      handleCommentStatus: setStatus,
      handleDelComment: remove,
      handleDelReply: remove,
      replyTo: (commentId: Id, review_id: Id, name: string) => setWriting({ to: { commentId, review_id, name } }),
    },
    /** For the `CommentInput`. */
    input: {
      inputShow: !!writing,
      answered: writing?.to?.review_id,
      placeholderText: `我也说两句/回复${writing?.to ? `@${writing.to.name}` : ''}`,
      closeFocus: () => setWriting(undefined),
      submitText,
    },
    /** Opens the input for a new comment. */
    write: () => setWriting({}),
    scrollToFirst: () => void (comments.groupList.length && scrollTo()),
  }
}

const find = <One extends Remark>(remarks: One[] | undefined, id?: Id) =>
  listOf(remarks).find(({ review_id }) => isSame(review_id, id))

/** Scrolls to a comment, or without an id to the first, as soon as it has been drawn. */
function useScrolling(comments: Comment[]) {
  const list = useRef<Scrolling>(null)
  const sought = useRef<{ id?: Id }>(undefined)
  const [, draw] = useReducer((times: number) => times + 1, 0)
  useEffect(() => {
    if (!sought.current || !comments.length) return
    const { id } = sought.current
    sought.current = undefined
    list.current?.scrollToRow(id === undefined ? 0 : comments.findIndex(({ review_id }) => isSame(review_id, id)))
  })
  function scrollTo(id?: Id) {
    sought.current = { id }
    draw()
  }
  return { ref: (handle: Scrolling) => void (list.current = handle), scrollTo }
}
