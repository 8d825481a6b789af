/*
 * Lists the user's own posts, narrowed by status, offer and kind. The filter values go into the
 * request and also reach `top`, where `statusOf` makes the text for `PostTop` from the post and
 * the chosen status.
 */
import { SecondHandApi } from '@/api/SecondHandApi'
import { NavigationService } from '@/router/NavigationService'
import { statusNames, statusOf } from '../codes'
import { KeptPosts, type KeptPost } from './KeptPosts'
import { byKind, byOffer } from './menus'
import { PostTop } from './PostTop'

/**
 * The first option has the id '', which is also where `start` begins. The others keep the order of
 * `statusNames`.
 */
const byStatus = {
  field: 'status',
  options: [{ name: '全部', id: '' }, ...Array.from(statusNames, ([id, name]) => ({ name, id }))],
}

/**
 * The page of a single post makes the same call with 2 to take it off the shelf, so this number
 * alone tells deleting from that.
 */
const DELETED = -1

/** What the user has put up, in every state. */
export default function SmMyRelase() {
  return (
    <KeptPosts
      start={{ status: '', publish_type: 0, goods_type: 0 }}
      menus={[byStatus, byOffer, byKind]}
      load={(fields) => SecondHandApi.myPublishList<KeptPost[]>(fields)}
      id="goods_id"
      remove={(id) => SecondHandApi.delMyPublish({ id, status: DELETED })}
      open={({ goods_id }) => NavigationService.navigate('SmPostingDetails', { id: goods_id })}
      top={(post, { status }) => <PostTop post={post} status={statusOf(post, status)} />}
    />
  )
}
