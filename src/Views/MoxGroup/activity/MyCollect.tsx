/*
 * Lists the posts the user has collected, page by page, each with a button that takes it out of
 * the collection. `useRemoval` is given the same list object that `PostList` draws.
 */
import { GroupApi } from '@/api/GroupApi'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { toast } from '@/platform/overlays'
import { Collect } from '../codes'
import type { CirclePost } from '../components/CirclePost'
import { PostList } from '../components/PostList'
import { RemoveButton } from './components/RemoveButton'

export default function MyCollect() {
  const posts = usePagedList((page, limit) => GroupApi.myCollectList<CirclePost[]>({ page, limit }), [], {
    id: 'discuss_id',
  })
  const remove = useRemoval(posts)

  // Sends `is_collect` 2 for this post: the mark is withdrawn, and the post itself is not deleted.
  const uncollect = (post: CirclePost) =>
    remove(
      post,
      () => GroupApi.discussCollect({ discuss_id: post.discuss_id, is_collect: Collect.notCollected }),
      () => toast('移除成功'),
    )

  return <PostList {...posts} card={(post) => ({ corner: <RemoveButton onPress={() => uncollect(post)} /> })} />
}
