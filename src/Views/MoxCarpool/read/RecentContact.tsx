import { StyleSheet, View } from 'react-native'
import { CarpoolApi } from '../../../api/CarpoolApi'
import { TopTabList } from '../../../components/bars/tabs'
import { OrderPlaceholder } from '../../../components/basics/Placeholders'
import { CarpoolItemCard, type CarpoolPost } from '../../../components/cards/CarpoolItemCard'
import { openCarpool } from '../../../components/cards/openCarpool'
import { PagedList } from '../../../components/lists/PagedList'
import { useFilter } from '../../../hooks/useFilter'
import { usePagedList } from '../../../hooks/usePagedList'
import { CarpoolKind } from '../../../utils/numberings'
import { SW } from '../../../utils/ScreenUtils'
import type { Id } from '../../../utils/values'
import { kindTabs } from '../codes'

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
      skeleton={<OrderPlaceholder />}
      renderList={({ item }) => (
        <View style={styles.row}>
          <CarpoolItemCard
            item={item}
            showType={1}
            jumpDetail={({ type }) => openCarpool({ id: item.publish_id, type })}
          />
        </View>
      )}
    />
  )
}

const styles = StyleSheet.create({ row: { marginTop: SW(20), marginHorizontal: SW(30) } })
