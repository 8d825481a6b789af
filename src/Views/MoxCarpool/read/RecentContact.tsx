import { CarpoolApi } from '@/api/CarpoolApi'
import { TopTabList } from '@/components/bars/tabs'
import { CarpoolItemCard, type CarpoolPost } from '@/components/cards/CarpoolItemCard'
import { openCarpool } from '@/components/cards/openCarpool'
import { PagedList } from '@/components/lists/PagedList'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { CarpoolKind } from '@/utils/numberings'
import type { Id } from '@/utils/values'
import { kindTabs } from '../codes'
import { PostPlaceholder, PostRow } from '../components/PostRow'

interface Contact extends CarpoolPost {
  /** The post's id. */
  publish_id: Id
}

/** The posts whose authors the user has called or written to. */
export default function RecentContact() {
  const [filter, change] = useFilter<{ type: number }>({ type: CarpoolKind.seats })
  const contacts = usePagedList(
    (page, limit) => CarpoolApi.contactList<Contact[]>({ page, limit, ...filter.fields }),
    [filter],
    { id: 'publish_id' },
  )
  return (
    <PagedList
      {...contacts}
      bar={
        <TopTabList TopTabList={kindTabs} activeIndex={filter.fields.type} handleClick={(type) => change({ type })} />
      }
      skeleton={<PostPlaceholder />}
      renderList={({ item }) => (
        <PostRow>
          <CarpoolItemCard
            item={item}
            showType={1}
            jumpDetail={({ type }) => openCarpool({ id: item.publish_id, type })}
          />
        </PostRow>
      )}
    />
  )
}
