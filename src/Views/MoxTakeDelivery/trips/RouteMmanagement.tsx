import { StyleSheet, View } from 'react-native'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { OrderPlaceholder } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { DeliveryRouteCard } from '@/components/cards/DeliveryRouteCard'
import { PagedList } from '@/components/lists/PagedList'
import { usePagedList } from '@/hooks/usePagedList'
import { CommonStyles, look } from '@/styles'
import { Review, Shelf } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int } from '@/utils/values'
import type { CourierRoute } from './CourierRoute'

/** A courier's own trips, and how each stands. */
export default function RouteMmanagement() {
  const routes = usePagedList(
    (page, limit) => DeliverOrderApi.getCargoManRouteLineList<CourierRoute[]>({ page, limit }),
    [],
    { id: 'id' },
  )
  return (
    <View style={CommonStyles.greyContainer}>
      <PagedList
        {...routes}
        skeleton={<OrderPlaceholder />}
        renderList={({ item }) => (
          <View style={styles.row}>
            <DeliveryRouteCard content={item}>
              <Text style={[look.secondary, styles.state]}>{stateOf(item)}</Text>
            </DeliveryRouteCard>
          </View>
        )}
      />
    </View>
  )
}

function stateOf({ examine_status, status }: CourierRoute) {
  if (int(examine_status) === Review.waiting) return '审核中'
  if (int(examine_status) !== Review.approved) return '审核拒绝'
  return int(status) === Shelf.on ? '上架中' : '已下架'
}

const styles = StyleSheet.create({
  row: { marginTop: SW(20), marginHorizontal: SW(30) },
  state: { textAlign: 'right' },
})
