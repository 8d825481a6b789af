/*
 * Lists the user's own posts, each with a button to delete it and, if it was taken down after a
 * report, one to appeal. Deleting asks for confirmation first, while an appeal leads to another
 * screen that is handed the whole post.
 */
import { StyleSheet, View } from 'react-native'
import { GroupApi } from '@/api/GroupApi'
import { OutlinedPill } from '@/components/buttons/small'
import { confirm } from '@/components/dialogs/confirm'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { NavigationService } from '@/router/NavigationService'
import { AppealKind } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { isOne } from '@/utils/values'
import type { CirclePost } from '../components/CirclePost'
import { PostList } from '../components/PostList'
import { RemoveButton } from './components/RemoveButton'

export default function MyTidings() {
  const posts = usePagedList((page, limit) => GroupApi.myTidingList<CirclePost[]>({ page, limit }), [], {
    id: 'discuss_id',
  })
  const remove = useRemoval(posts)

  // The question is asked inside the request callback. If the user declines, `&&` stops before
  // `delTiding`, and `remove` gets the falsy value instead of a server answer.
  const discard = (post: CirclePost) =>
    remove(
      post,
      async () =>
        (await confirm('确定要删除该动态吗？', { sureText: '确定', cancleText: '取消' })) &&
        GroupApi.delTiding({ discuss_id: post.discuss_id }),
    )

  const buttons = (post: CirclePost) => (
    <View style={styles.buttons}>
      <RemoveButton onPress={() => discard(post)} />
      {isOne(post.report_off_type) && <OutlinedPill title="申诉" onPress={() => appeal(post)} />}
    </View>
  )

  return <PostList {...posts} card={(post) => ({ corner: buttons(post) })} />
}

/**
 * Needs nothing from the component, so it stands outside; it is called only on a press, long after
 * this constant is set.
 */
const appeal = (post: CirclePost) =>
  NavigationService.navigate('Appeal', { type: AppealKind.circlePost, id: post.discuss_id, info: post })

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', alignItems: 'center', gap: SW(36) } })
