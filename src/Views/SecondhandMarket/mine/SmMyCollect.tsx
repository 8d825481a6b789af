/*
 * Lists the posts the user has collected, narrowed by offer and kind. `status: ''` goes out with
 * each load and, standing last, wins over a `status` among the fields. Removal goes by `log_id`,
 * not by the post's own id.
 */
import { SecondHandApi } from '@/api/SecondHandApi'
import { openSecondhand } from '@/components/cards/openSecondhand'
import { KeptPosts, type KeptPost } from './KeptPosts'
import { byKind, byOffer } from './menus'
import { PostTop } from './PostTop'

/**
 * Spread into new objects, so that the captions don't show up in the user's own list, which shares
 * these menus.
 */
const menus = [
  { ...byOffer, name: '类型' },
  { ...byKind, name: '类别' },
]

export default function SmMyCollect() {
  return (
    <KeptPosts
      start={{ publish_type: '', goods_type: '' }}
      all="全部"
      menus={menus}
      hasTabs
      load={(fields) => SecondHandApi.myCollectList<KeptPost[]>({ ...fields, status: '' })}
      id="log_id"
      remove={(log_id) => SecondHandApi.delMyCollect({ log_id })}
      open={openSecondhand}
      top={(post) => <PostTop post={post} />}
    />
  )
}
