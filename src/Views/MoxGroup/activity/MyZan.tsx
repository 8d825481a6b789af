import { GroupApi } from '@/api/GroupApi'
import { usePagedList } from '@/hooks/usePagedList'
import { CircleRefreshType } from '../codes'
import type { CirclePost } from '../components/CirclePost'
import { PostList } from '../components/PostList'

/** The posts that the user likes. One leaves when its like is taken back, on its card or in its detail. */
export default function MyZan() {
  const posts = usePagedList((page, limit) => GroupApi.myGiveZanList<CirclePost[]>({ page, limit }), [], {
    id: 'discuss_id',
  })
  return (
    <PostList
      {...posts}
      card={(post) => ({ onChange: (type) => type === CircleRefreshType.unliked && posts.removeRow(post) })}
    />
  )
}
