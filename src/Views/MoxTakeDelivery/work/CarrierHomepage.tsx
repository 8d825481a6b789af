import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { askAgreement, ErrandAgreement } from '@/components/agreement/askAgreement'
import { LocationHeader } from '@/components/bars/LocationHeader'
import { SortHeader } from '@/components/bars/SortHeader'
import { TopTabList } from '@/components/bars/tabs'
import { OrderPlaceholder } from '@/components/basics/Placeholders'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { ErrandTaskCard, type ErrandOrder } from '@/components/cards/ErrandOrderCard'
import { PagedList } from '@/components/lists/PagedList'
import { useOrderChanges } from '@/components/orders/orderChanges'
import { positionNow, useHasPosition } from '@/components/place/position'
import { usePosition } from '@/components/place/usePosition'
import { useAction } from '@/hooks/useAction'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { useScreen } from '@/hooks/useScreen'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles } from '@/styles'
import { AppEvents } from '@/utils/AppEvents'
import { SearchModule } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { useCouriersOnly } from '../components/useErrandIdentity'
import { useGrab } from '../components/useGrab'

const { navigate } = NavigationService

const OWN = 1
const OPEN = 2
const TABS = [
  { type_id: OWN, type_name: t('ToBeServed') },
  { type_id: OPEN, type_name: t('OrderGrabbingHall') },
]

const Sort = { newest: 1, nearest: 2, lowestFee: 3, highestFee: 4, credit: 5 }

/** Each press brings the next sort of its heading. */
const HEADINGS = [
  { name: '最新发布', sorts: [Sort.newest] },
  { name: '离我最近', sorts: [Sort.nearest] },
  { name: '价格', sorts: [Sort.lowestFee, Sort.highestFee, Sort.newest] },
  { name: '信誉', sorts: [Sort.credit] },
]

/** What a courier has taken and is to bring, and what there is to take. */
export default function CarrierHomepage() {
  const checkCourier = useCouriersOnly()
  const [filter, change] = useFilter({ type: OWN, sort: Sort.newest })
  const { type, sort } = filter.fields
  const tasks = usePagedList(
    (page, limit) =>
      DeliverOrderApi.cargoManTaskList<ErrandOrder[]>({ ...filter.fields, page, limit, ...positionNow() }),
    [filter],
    { id: 'order_id' },
  )
  useAppEvent(AppEvents.REFRESH_ADDRESS, tasks.refresh)
  useOrderChanges(tasks.refresh)
  useAppEvent(AppEvents.UPDATE_PAGE, () => {
    tasks.refresh()
    checkCourier()
  })
  const grab = useGrab(tasks.refresh)

  const [marked, mark] = useState<string>()
  const locate = usePosition()
  const hasPosition = useHasPosition()
  function pull() {
    if (sort === Sort.nearest && hasPosition) void locate()
    tasks.restart()
  }
  const nextOf = (sorts: number[]) => (sorts.indexOf(sort) + 1) % sorts.length
  function sortBy({ name, sorts }: (typeof HEADINGS)[number]) {
    const next = sorts[nextOf(sorts)]
    if (next === Sort.nearest) void locate() // couriers have moved since
    mark(name)
    change({ sort: next })
  }

  return (
    <View style={CommonStyles.container}>
      <LocationHeader
        messageShow
        messageType={1}
        jumpSearchPage={() => navigate('SmSearch', { fromPage: SearchModule.errands })}
      />
      <PagedList
        {...tasks}
        _onRefresh={pull}
        bar={
          <>
            <TopTabList TopTabList={TABS} activeIndex={type} handleClick={(pressed) => change({ type: pressed })} />
            <SortHeader
              list={HEADINGS.map(({ name, sorts }) => ({
                name,
                isSelect: name === marked,
                // The arrow is neutral, up or down, as the next press is the first, second or third.
                sort: sorts.length > 1 ? nextOf(sorts) : undefined,
              }))}
              handleClickTab={(position) => sortBy(HEADINGS[position])}
            />
          </>
        }
        skeleton={<OrderPlaceholder />}
        renderList={({ item }) => (
          <View style={styles.row}>
            <ErrandTaskCard
              content={item}
              buttonStatus={type}
              handleClick={openOrder}
              clickBtn={type === OWN ? openOrder : grab}
            />
          </View>
        )}
      />
      <ReleaseButton />
    </View>
  )
}

const openOrder = ({ order_id }: ErrandOrder) => navigate('TakeDeliveryOrderInfo', { order_id })

function ReleaseButton() {
  const act = useAction()
  const { isOnTop } = useScreen()
  const release = () =>
    act(async () => {
      if ((await askAgreement(ErrandAgreement.route)) && isOnTop()) navigate('TakeDeliveryReleaseRoute')
    })
  return (
    <View style={styles.foot}>
      <GuardedButton title="发布路线" uploadTo={release} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { marginHorizontal: SW(30), marginTop: SW(20) },
  foot: { paddingVertical: SH(18), backgroundColor: color.white },
})
