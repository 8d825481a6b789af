import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { quietly } from '@/api/client/ApiClient'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { LineHome } from '@/components/bars/LineHome'
import { TopTabList } from '@/components/bars/tabs'
import { OrderPlaceholder } from '@/components/basics/Placeholders'
import { DeliveryRouteCard, type DeliveryRoute } from '@/components/cards/DeliveryRouteCard'
import { ErrandTaskCard, type ErrandOrder } from '@/components/cards/ErrandOrderCard'
import { NavGrid } from '@/components/feed/NavGrid'
import { PagedList } from '@/components/lists/PagedList'
import { RowOrAdvert } from '@/components/lists/RowOrAdvert'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { Banners, useBanners } from '@/components/media/BannerSwiper'
import { useOrderChanges } from '@/components/orders/orderChanges'
import { positionNow, useFirstPosition, useHasPosition } from '@/components/place/position'
import { useAppEvent } from '@/hooks/useAppEvent'
import { usePagedList } from '@/hooks/usePagedList'
import { useWish } from '@/hooks/useWish'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { AppEvents } from '@/utils/AppEvents'
import { ErrandType } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'
import { isCourier, useErrandIdentity } from '../components/useErrandIdentity'
import { useGrab } from '../components/useGrab'
import { usePublishFlow } from '../components/usePublishFlow'

const { navigate } = NavigationService

const ROUTES = 1
const TASKS = 2
const TABS = [
  { type_id: ROUTES, type_name: t('Route') },
  { type_id: TASKS, type_name: t('task') },
]

/** `bannerList`'s `type`. */
const BANNERS = 4

const way = (button_name: string, button_pic: string, open: () => void) => ({ button_name, button_pic, open })

/** The home of the line: ways to have something brought, and for couriers what there is to bring. */
export default function TakeDeliveryHome({ isPublish }: { isPublish?: Id }) {
  const publish = usePublishFlow({ isChecked: true })
  useWish({ isPublish }, () => isOne(isPublish) && publish())
  const viewer = useErrandIdentity()
  useReportedPlace(viewer.identity)
  const banners = useBanners(BANNERS)

  const [tab, openTab] = useState(ROUTES)
  const rows = usePagedList(
    (page, limit) =>
      tab === ROUTES
        ? DeliverOrderApi.routeList<Row[]>({ page, limit })
        : DeliverOrderApi.taskList<Row[]>({ page, limit }),
    [tab],
    { id: (row) => ('order_id' in row ? row.order_id : row.id) },
  )
  useOrderChanges(rows.refresh)
  useFirstPosition(rows.refresh)
  const grab = useGrab(rows.refresh)

  useAppEvent(AppEvents.UPDATE_PAGE, () => {
    rows.restart()
    banners.reload()
    viewer.reload()
  })

  const ways = [
    way('找人帮送', '/MoxTakeDelivery/helpSend.png', () => publish(ErrandType.send)),
    way('找人帮买', '/MoxTakeDelivery/helpBuy.png', () => publish(ErrandType.buy)),
    way('捎货员', '/home/dalivery.png', () => viewer.asCourier(() => navigate('CarrierHomepage'))),
  ]

  return (
    <LineHome line="errands">
      <PagedList
        {...rows}
        ListHeaderComponent={
          <View style={styles.head}>
            <Banners {...banners} />
            <NavGrid navList={ways} column={3} onPress={({ open }) => open()} />
          </View>
        }
        bar={
          <TopTabList
            TopTabList={TABS}
            activeIndex={tab}
            handleClick={(pressed) => (pressed === tab ? rows.restart() : openTab(pressed))}
          />
        }
        skeleton={<OrderPlaceholder />}
        renderList={({ item }) => (
          <View style={styles.row}>
            <RowOrAdvert row={item}>
              {'order_id' in item ? (
                <ErrandTaskCard
                  content={item}
                  hideBottom={!isCourier(viewer.identity)}
                  handleClick={viewer.openTask}
                  clickBtn={grab}
                />
              ) : (
                <DeliveryRouteCard content={item} />
              )}
            </RowOrAdvert>
          </View>
        )}
      />
    </LineHome>
  )
}

type Row = OrAdvert<DeliveryRoute | ErrandOrder>

/** A courier's position is told whenever the home has learnt who they are, once there is one. */
function useReportedPlace(identity: object) {
  const hasPosition = useHasPosition()
  useEffect(() => {
    if (hasPosition && isCourier(identity)) void quietly(() => DeliverOrderApi.updateCargoManPosition(positionNow()))
  }, [identity, hasPosition])
}

const styles = StyleSheet.create({
  head: { rowGap: SW(24), paddingVertical: SW(10) },
  row: { marginHorizontal: SW(30), marginBottom: SW(20) },
})
