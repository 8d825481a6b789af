/*
 * Lists services near the user or the people who do them, with two fixed tabs instead of those
 * from a template. Tabs, filter bar and panel all work on the one filter of `useServiceFilters`,
 * which `useOffers` turns into rows.
 */
import { StyleSheet, View } from 'react-native'
import { LocationHeader } from '@/components/bars/LocationHeader'
import { PageHeader } from '@/components/bars/PageHeader'
import { TopTabList } from '@/components/bars/tabs'
import { PagedList } from '@/components/lists/PagedList'
import { color, CommonStyles } from '@/styles'
import { useServiceFilters } from '../categories/useServiceFilters'
import { ListKind } from '../codes'
import { openSearch } from '../components/openSearch'
import { useOffers } from './components/useOffers'

/**
 * The ids must be values of `ListKind`, since `useOffers` picks both the request and the card by
 * them.
 */
const KINDS = [
  { type_id: ListKind.services, type_name: '服务项目' },
  { type_id: ListKind.people, type_name: '服务人员' },
]

/** Services near the user, or the people who do them. */
export default function ReachHomeHelpPage() {
  const { filter, change, bar, panel } = useServiceFilters()
  // Brings the rows together with their placeholder, cards and foot, so the list below needs
  // nothing else.
  const offers = useOffers(filter)
  return (
    <View style={CommonStyles.greyContainer}>
      <View style={styles.head}>
        <PageHeader navTitle="帮助" showLeftBtn type={2} />
        <LocationHeader messageShow messageType={1} jumpSearchPage={openSearch} />
      </View>
      <TopTabList
        TopTabList={KINDS}
        activeIndex={filter.fields.type_id}
        handleClick={(type_id) => change({ type_id })}
      />
      {bar}
      <PagedList {...offers} />
      {panel}
    </View>
  )
}

const styles = StyleSheet.create({ head: { backgroundColor: color.white } })
