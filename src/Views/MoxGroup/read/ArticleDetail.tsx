/*
 * Shows one circle post with its comments, and lets the user comment, like, share and report. The
 * post and the comment thread load separately; the post is the header of the comment list.
 * Comments, likes and shares change the loaded post in place, so header and action bar show new
 * counts without another request. The bar at the foot gives way to the input while a comment is
 * being written.
 */
import { StyleSheet, View } from 'react-native'
import { GroupApi } from '@/api/GroupApi'
import { Page } from '@/components/basics/Page'
import { RemarkPlaceholder } from '@/components/basics/Placeholders'
import { TakedownButton } from '@/components/buttons/TakedownButton'
import { CommentCount } from '@/components/comments/CommentCount'
import { CommentInput } from '@/components/comments/CommentInput'
import { CommentItem } from '@/components/comments/CommentItem'
import { PagedList } from '@/components/lists/PagedList'
import { useCommentThread, type ThreadCalls } from '@/hooks/useCommentThread'
import { useLoad } from '@/hooks/useLoad'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles } from '@/styles'
import { ReportKind, TakedownModule } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { CircleRefreshType } from '../codes'
import { changeOf, type CirclePost, type PostChange } from '../components/CirclePost'
import { PostAuthorRow, PostMedia, PostText } from '../components/postParts'
import { sharePost } from '../components/sharePost'
import { useLike } from '../components/useLike'
import { CirclePostActionBar } from './components/CirclePostActionBar'

interface Params {
  discuss_id: Id
  /** Of the share whose link has led here. */
  log_id?: Id
}

export default function ArticleDetail({ discuss_id, log_id }: Params) {
  // `log_id` is among the dependencies, so opening the same post through another share loads it
  // again under that share.
  const detail = useLoad(() => GroupApi.discussDetail<CirclePost>({ discuss_id, log_id }), [discuss_id, log_id], {
    onReturn: true,
    showsRefusal: true,
  })
  // The cast holds only once the load is ready. The return further down keeps `WholePost` and the
  // action bar from being drawn with an incomplete post.
  const post = detail.data as CirclePost
  // `count` is declared on a later line, so it has to be wrapped in a function. Passing `count`
  // directly would throw a ReferenceError while rendering; the wrapper looks it up only when a
  // comment has been added.
  const thread = useCommentThread(callsFor(discuss_id), [discuss_id], () => count(CircleRefreshType.commented))

  // `changeOf` works out what differs after a comment, like or share, and `patch` puts just that
  // into the loaded post.
  const count = (type: PostChange) => detail.patch(changeOf(post, type))
  const like = useLike(detail, (type) => toast(type === CircleRefreshType.liked ? '点赞成功' : '取消点赞'))

  // Post and comments are two loads, so a pull has to start both. Reloading one alone could leave
  // the count in the header out of step with the list.
  function pull() {
    detail.reload()
    thread.list.restart()
  }

  // Stands after all the hooks, because React needs them called in the same order at each render.
  // `reload` follows the spread so that `pull` replaces the post's own reload.
  if (detail.state !== 'ready') return <Page {...detail} reload={pull} skeleton={<Skeleton />} />

  // `_onRefresh` likewise follows the spread of `thread.list`, so that pulling the list refreshes
  // the post as well.
  return (
    <View style={CommonStyles.container}>
      <PagedList
        {...thread.list}
        _onRefresh={pull}
        ListHeaderComponent={<WholePost post={post} />}
        renderList={({ item }) => <CommentItem commentItem={item} {...thread.item} />}
      />
      {!thread.input.inputShow && (
        <CirclePostActionBar
          post={post}
          onWrite={thread.write}
          onComments={thread.scrollToFirst}
          onLike={like}
          onShare={() => sharePost(post, () => count(CircleRefreshType.shared))}
          onReport={() => NavigationService.navigate('Report', { id: discuss_id, type: ReportKind.circlePost })}
        />
      )}
      <CommentInput {...thread.input} />
      <TakedownButton id={discuss_id} module_type={TakedownModule.circlePost} />
    </View>
  )
}

/**
 * Fits the circle's API to the general comment thread. Comments are listed and added under the
 * post's `discuss_id`; replies and likes belong to a comment and go by its `review_id`.
 */
const callsFor = (discuss_id: Id): ThreadCalls => ({
  comments: (page, limit) => GroupApi.commentList({ page, limit, discuss_id }),
  replies: (review_id, page, limit) => GroupApi.SecondCommentList({ review_id, page, limit }),
  addComment: (review_content) => GroupApi.addCommentDiscuss({ discuss_id, review_content }),
  addReply: (review_id, review_content) => GroupApi.addCommentReply({ review_id, review_content }),
  like: (review_id, type) => GroupApi.commentPraise({ review_id, type }),
})

/** The post, then its comments. */
const Skeleton = () => (
  <>
    <View style={CommonStyles.bottomLine}>
      <RemarkPlaceholder />
    </View>
    {[1, 2, 3].map((comment) => (
      <RemarkPlaceholder key={comment} />
    ))}
  </>
)

/**
 * 690 is the 750 units of the design's width less the padding of 30 on either side.
 */
const WholePost = ({ post }: { post: CirclePost }) => (
  <View>
    <View style={styles.post}>
      <PostAuthorRow post={post} />
      <PostText post={post} />
      <PostMedia post={post} size={690} />
    </View>
    <CommentCount count={post.review_num} />
  </View>
)

const styles = StyleSheet.create({
  post: { ...CommonStyles.bottomLine, alignItems: 'flex-start', gap: SW(24), padding: SW(30) },
})
