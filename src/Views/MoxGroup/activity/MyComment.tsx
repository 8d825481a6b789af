/*
 * Shows the comments addressed to the user and the user's own in two tabs over one paged list. The
 * chosen tab is kept in the store, and `isMine`, derived from it, picks the request and how the
 * rows look. Choosing the other tab only dispatches its index; the list follows because it depends
 * on `isMine`.
 */
import { View } from 'react-native'
import { GroupApi } from '@/api/GroupApi'
import { TopTabList } from '@/components/bars/tabs'
import { RemarkPlaceholder } from '@/components/basics/Placeholders'
import { PagedList } from '@/components/lists/PagedList'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { useAppState } from '@/store/useAppState'
import { CommonStyles } from '@/styles'
import { CommentTab } from '../codes'
import { CommentRow, type CircleCommentRow } from './components/CommentRow'

const TABS = [
  { type_id: CommentTab.toMe, type_name: t('replyToMe') },
  { type_id: CommentTab.mine, type_name: '我的评论' },
]

export default function MyComment() {
  const tab = useAppState((state) => state.EventReducer.topTabIndex)
  const isMine = tab === CommentTab.mine
  const comments = usePagedList(
    (page, limit) => (isMine ? GroupApi.myCommentList : GroupApi.myReplyList)<CircleCommentRow[]>({ page, limit }),
    [isMine],
    { id: 'id' },
  )
  const remove = useRemoval(comments)

  // A press on the open tab reloads its list. Dispatching the same index would leave `isMine` as
  // it was, so nothing would load again.
  const choose = (chosen: number) =>
    chosen === tab ? comments.restart() : AppStore.dispatch(AppActions.saveTopTabIndex(chosen))
  // The comment's own `id` is sent as `review_id`. The toast shows the server's message, and is
  // skipped if there is none.
  const discard = (comment: CircleCommentRow) =>
    remove(
      comment,
      () => GroupApi.delMyComment({ review_id: comment.id }),
      ({ msg }) => msg && toast(msg),
    )

  return (
    <View style={CommonStyles.container}>
      <TopTabList TopTabList={TABS} activeIndex={tab} handleClick={choose} />
      <PagedList
        {...comments}
        skeleton={<RemarkPlaceholder />}
        renderList={({ item }) => <CommentRow comment={item} isMine={isMine} onDelete={() => discard(item)} />}
      />
    </View>
  )
}
