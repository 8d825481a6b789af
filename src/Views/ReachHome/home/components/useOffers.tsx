import { StyleSheet } from 'react-native'
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { serviceIdOf } from '@/components/cards/ServiceGoodsCard'
import { positionNow, useFirstPosition } from '@/components/place/position'
import { isAdvert } from '@/hooks/rows'
import { useAppEvent } from '@/hooks/useAppEvent'
import { usePagedList } from '@/hooks/usePagedList'
import { AppEvents } from '@/utils/AppEvents'
import type { useServiceFilters } from '../../categories/useServiceFilters'
import { ListKind } from '../../codes'
import { HomeStoreCard, type HomeServiceShopItem } from '../../components/HomeStoreCard'
import { IndividualStoreCard } from '../../components/IndividualStoreCard'
import { BAR_RISE } from '../../components/LineBar'
import { ReachHomeServiceCard, ServicePlaceholder, type HomeServiceItem } from '../../components/ReachHomeServiceCard'

/** Firms and people are told apart by the `entry_type` of their shops. */
const ENTRY_TYPES = new Map([
  [ListKind.firms, 1],
  [ListKind.people, 2],
])

type Row = HomeServiceItem & HomeServiceShopItem

/** What is offered near the user, be it services or shops, to be spread into a `PagedList`. */
export function useOffers(filter: ReturnType<typeof useServiceFilters>['filter']) {
  const { type_id } = filter.fields
  const offers = usePagedList(
    (page, limit) => {
      const { type_id: kind, classify_id, ...narrowed } = filter.fields
      const entry_type = ENTRY_TYPES.get(kind)
      const fields = { ...narrowed, page, limit, ...positionNow() }
      return entry_type
        ? FamilyClassifyApi.homeGetShopList<Row[]>({ ...fields, entry_type, classify_id })
        : FamilyClassifyApi.homeGetServiceList<Row[]>({ ...fields, shop_id: '', goods_classify_2_id: classify_id })
    },
    [filter],
    {
      id: (row) => serviceIdOf(row) ?? row.shop_id,
      only: (row) => !isAdvert(row),
      when: Object.values(ListKind).includes(type_id), // the platform may name others
    },
  )
  useFirstPosition(offers.refresh)
  useAppEvent(AppEvents.UPDATE_PAGE, offers.restart) // another region
  return {
    ...offers,
    skeleton: <ServicePlaceholder />,
    footStyle: styles.foot,
    // The cards of personal shops are rich: some at a time would make scrolling stutter.
    maxToRenderPerBatch: 1,
    updateCellsBatchingPeriod: 0,
    renderList: ({ item }: { item: Row }) =>
      type_id === ListKind.firms ? (
        <HomeStoreCard shopInfo={item} />
      ) : type_id === ListKind.people ? (
        <IndividualStoreCard shopInfo={item} list={offers} />
      ) : (
        <ReachHomeServiceCard info={item} notShowDistance />
      ),
  }
}

const styles = StyleSheet.create({ foot: { paddingBottom: BAR_RISE } })
