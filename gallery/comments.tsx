/*
 * Shows comment threads and the small parts around them: author rows, written comments, and the
 * like, follow and takedown buttons. The thread keeps its comments and the current reply target in
 * local state and answers the component's callbacks itself, in place of a server. Likes, status
 * changes, new replies and deleted replies all pass through one update function that finds an
 * entry by its id. Authors are derived from the parity of the id, so choosing an id also chooses
 * who wrote the entry.
 */
import { useReducer, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { photo } from '../server/pictures/photo'
import { FollowButton as Follow } from '@/components/buttons/FollowButton'
import { LikeBurst as Like } from '@/components/buttons/LikeBurst'
import { OutlineActionButton as Outline } from '@/components/buttons/OutlineActionButton'
import { TakedownButton as Takedown } from '@/components/buttons/TakedownButton'
import { CommentAuthorRow as AuthorRow } from '@/components/comments/authors'
import type { Comment, Remark, Reply } from '@/utils/comments'
import { CommentInput } from '@/components/comments/CommentInput'
import { CommentItem } from '@/components/comments/CommentItem'
import { WrittenComment as Written } from '@/components/comments/WrittenComment'
import { toast } from '@/platform/overlays'
import { color } from '@/styles'
import { HouseListKind, TakedownModule } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

/**
 * Indexed by id % 2, in step with user_id 1001 + id % 2: id 12 belongs to 老罗牛肉面 with 1001, id 21
 * to 豆豆妈 with 1002. Changing the order here would part the names from their user ids.
 */
const NAMES = ['老罗牛肉面', '豆豆妈']

/** By the sample shop owner if its id is even, else by the buyer. */
const remark = (id: number, review_content: string): Remark => ({
  review_id: id,
  user_id: 1001 + (id % 2),
  user_type: 1,
  user_pic: location.origin + photo('头像', 1001 + (id % 2)),
  user_name: NAMES[id % 2],
  review_time: '8分钟前',
  review_content,
  status: 1,
  is_praise: 2,
  praise_num: id % 13,
})
/**
 * Unless told otherwise, a reply is addressed to the other author: 21 is odd and written by 豆豆妈,
 * and (21 + 1) % 2 = 0 picks 老罗牛肉面.
 */
const reply = (id: number, text: string, to_user_name = NAMES[(id + 1) % 2]): Reply => ({
  ...remark(id, text),
  to_user_name,
})
/**
 * Pages count from 1. With a limit of 10, page 3 slices from 20 to 30 and yields the last five
 * replies, ids 120 to 124; a page past the end is empty.
 */
const manyReplies = (page: number, limit: number) =>
  Array.from({ length: 25 }, (_, at) => reply(100 + at, `第${at + 1}个报名`)).slice((page - 1) * limit, page * limit)

/**
 * Built anew for each mounted thread. The last comment starts with 10 of its 25 replies, which
 * leaves 15 for loadReplies to deliver.
 */
const sampleComments = (): Comment[] => [
  {
    ...remark(12, '骑累了来老街吃碗热汤面，报圈儿名送豆浆！'),
    is_praise: 1,
    review_review: [
      reply(21, '周末带孩子去，早上几点开门？门口好停自行车吗？'),
      { ...reply(23, '已经到了'), status: -1 },
    ],
  },
  {
    ...remark(2, '没有头像，也没有主页。'),
    user_pic: '',
    user_name: '一位名字很长很长很长很长很长很长很长很长的热心街坊',
    user_type: 2,
    status: 2,
  },
  { ...remark(3, '周六环湖骑行，想来的在下面报名。'), review_review: manyReplies(1, 10) },
]

/** An answer with "广告" in it is refused. Signed in as the buyer, one may delete her replies. */
export const CommentThread = () => <Thread />
export const ModeratedThread = () => <Thread showAdminBtn />

function Thread({ showAdminBtn }: { showAdminBtn?: boolean }) {
  const [comments, setComments] = useState(sampleComments)
  // Doubles as the switch of the input: it shows while a target is set, and closeFocus clears it.
  // submit leaves the target in place.
  const [target, setTarget] = useState<{ commentId: Id; name: string }>()
  // Applies a partial change to whichever entry has the id, first among the comments, then among
  // their replies. Both levels are searched, so ids must be unique across them; a reply sharing a
  // comment's id would change along with it.
  const change = (id: Id, next: (found: Comment) => Partial<Comment>) => {
    const changed = <One extends Remark>(one: One) => (one.review_id === id ? { ...one, ...next(one) } : one)
    setComments((all) => all.map(changed).map((one) => ({ ...one, review_review: one.review_review?.map(changed) })))
  }
  // 3 - x swaps 1 (liked) and 2 (not liked). Comment 12 starts at 1 with 12 likes, so a press
  // gives 2 and 11, and the next one 1 and 12 again. The plus signs turn values held as text into
  // numbers before the sum.
  const like = (id: Id) =>
    change(id, ({ is_praise, praise_num }) => ({
      is_praise: 3 - +is_praise,
      praise_num: +praise_num + (is_praise === 1 ? -1 : 1),
    }))
  // Serves both a submitted answer and a loaded page. A comment without replies starts from an
  // empty list.
  const append = (replies: Reply[], id: Id) =>
    change(id, ({ review_review = [] }) => ({ review_review: [...review_review, ...replies] }))

  // cleanText runs after the checks have passed, so a refused text stays in the field and can be
  // corrected.
  function submit(text: string, cleanText: () => void) {
    if (!target || !text) return toast('请输入内容')
    if (text.includes('广告')) return toast('评论含有违规内容')
    // Twice the time plus one is odd, which makes the buyer the author, and it is far above the
    // sample ids.
    append([reply(Date.now() * 2 + 1, text, target.name)], target.commentId)
    cleanText()
  }

  // Called without a reply id, handleCommentStatus falls back to the comment's own. Status 1
  // becomes 2 and anything else becomes 1, so the reply that starts at -1 goes to 1.
  return (
    <View style={styles.thread}>
      <View style={styles.comments}>
        {comments.map((comment) => (
          <CommentItem
            key={comment.review_id}
            commentItem={comment}
            type={2}
            showAdminBtn={showAdminBtn}
            addCommentPraise={like}
            addReplyPraise={(_, id) => like(id)}
            replyTo={(commentId, _, name) => setTarget({ commentId, name })}
            loadReplies={async (_, page, limit) => ({
              code: 200,
              msg: '',
              data: [],
              count: 25,
              list: manyReplies(page, limit),
            })}
            showRestReply={append}
            handleCommentStatus={(commentId, id = commentId) =>
              change(id, ({ status }) => ({ status: status === 1 ? 2 : 1 }))
            }
            handleDelComment={(id) => setComments(comments.filter(({ review_id }) => review_id !== id))}
            handleDelReply={(commentId, id) =>
              change(commentId, ({ review_review }) => ({
                review_review: review_review?.filter(({ review_id }) => review_id !== id),
              }))
            }
          />
        ))}
      </View>
      <CommentInput
        inputShow={!!target}
        placeholderText={`回复@${target?.name}`}
        closeFocus={() => setTarget(undefined)}
        submitText={submit}
      />
    </View>
  )
}

export const CommentAuthorRow = () => (
  <View style={styles.card}>
    <AuthorRow content={remark(0, '')} index={0} showReply handleReply={() => toast('回复')} />
    <AuthorRow content={remark(1, '')} index={1} showDel handleDelete={() => toast('删除')} />
  </View>
)

export const WrittenComment = () => {
  // Shared by both samples; the second replaces just the picture and keeps the name, text and open
  // action.
  const subject = {
    picture: location.origin + photo('青蛙', 1),
    name: '青澜街道',
    text: '稻香公园健步道晚上多开一排灯',
    open: () => toast('打开'),
  }
  return (
    <>
      <Written
        head={<AuthorRow content={remark(0, '')} index={0} showReply />}
        to="豆豆妈"
        answered="谢谢！昨晚数到六十七只就是在这一段。"
        text="今晚亮一点，可以数到七十。"
        subject={subject}
      />
      <Written
        head={<AuthorRow content={remark(1, '')} index={1} showDel />}
        text="没有回答谁，内容也没有图片。"
        subject={{ ...subject, picture: '' }}
      />
    </>
  )
}

/**
 * Flips between 2 and 1, starting at 2. The reducer ignores its action, so flip can be used
 * directly as a press handler whatever argument it receives.
 */
const useFlag = () => useReducer((flag) => 3 - flag, 2)

export function LikeBurst() {
  const [is_praise, flip] = useFlag()
  return (
    <View style={styles.card}>
      <Like info={{ is_praise }} handleClick={flip} />
    </View>
  )
}

export const OutlineActionButton = () => (
  <View style={[styles.card, { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 }]}>
    <Outline title="取消订单" handleClick={() => toast('取消订单')} />
    <Outline title="去支付" active handleClick={() => toast('去支付')} />
  </View>
)

export function FollowButton() {
  const [follows, flip] = useFlag()
  return (
    <View style={styles.card}>
      <Follow title={follows === 1 ? '已关注' : '加关注'} isFollowed={follows === 1} onPress={flip} />
    </View>
  )
}

/** Only the administrator sees it. */
export const TakedownButton = () => (
  <View style={[styles.card, { height: SH(540) }]}>
    <Takedown module_type={String(TakedownModule.house)} id={1} house_type={HouseListKind.rental} />
  </View>
)

/**
 * The thread has a fixed height; the comments take what the input leaves and scroll by themselves,
 * so the input stays in view.
 */
const styles = StyleSheet.create({
  thread: { height: 700, backgroundColor: color.white },
  comments: { flex: 1, overflow: 'scroll' },
  card: { padding: SW(30), gap: SW(30), backgroundColor: color.white },
})
