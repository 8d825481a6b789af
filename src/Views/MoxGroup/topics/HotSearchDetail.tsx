/*
 * Shows one topic above the paged posts written under it, both fetched by the same id but
 * independently, so the list is drawn even while the head is loading or has failed.
 */
import { View } from 'react-native'
import { GroupApi } from '@/api/GroupApi'
import { useLoad } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { CommonStyles } from '@/styles'
import type { Id } from '@/utils/values'
import type { CirclePost } from '../components/CirclePost'
import type { CircleTopic } from '../components/CircleTopic'
import { PostList } from '../components/PostList'
import { TopicHead, TopicPlaceholder } from './components/TopicHead'

export default function HotSearchDetail({ id }: { id: Id }) {
  const topic = useLoad(() => GroupApi.HotTopicDetail<CircleTopic>({ id }), [id])
  const posts = usePagedList((page, limit) => GroupApi.hotTopicDiscussList<CirclePost[]>({ page, limit, id }), [id], {
    id: 'discuss_id',
  })

  // A failed head draws nothing of its own, so the retry offered by the list has to reload it too.
  function retry() {
    topic.reload()
    posts.retry()
  }

  return (
    <View style={CommonStyles.container}>
      {topic.state === 'loading' && <TopicPlaceholder />}
      {topic.state === 'ready' && <TopicHead topic={topic.data} />}
      <PostList {...posts} retry={retry} />
    </View>
  )
}
