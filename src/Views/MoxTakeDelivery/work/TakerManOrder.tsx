import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { TopTabList } from '@/components/bars/tabs'
import { OrderPlaceholder } from '@/components/basics/Placeholders'
import { Profile } from '@/components/basics/Profile'
import { Text } from '@/components/basics/Text'
import { DeliveryOrderSection } from '@/components/lists/DeliveryOrderSection'
import { PagedList } from '@/components/lists/PagedList'
import { Icon, PageGround } from '@/components/media/Picture'
import { useOrderChanges } from '@/components/orders/orderChanges'
import { askOption } from '@/components/pickers/ask'
import { DateRangeCalendar } from '@/components/pickers/DateRangeCalendar'
import { useAction } from '@/hooks/useAction'
import { useFilter } from '@/hooks/useFilter'
import { useLoad } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import type { ErrandOrderRecord } from '../orders/ErrandOrderRecord'
import { ErrandOrderHeader } from './ErrandOrderHeader'

const DONE = 2
const TABS = [
  { type_id: 1, type_name: t('ToBeServed') },
  { type_id: DONE, type_name: t('Completed') },
  { type_id: 3, type_name: t('Cancelled') },
]

/** By the `sort` of the wire. */
const PERIODS = ['全部', '今日', '本周', '本月', '自定义']
const CUSTOM = 4

/** The orders that a courier has taken, of all time or of some days. */
export default function TakerManOrder({ type = 1 }: { type?: Id }) {
  const me = useLoad(() => DeliverOrderApi.getUserInfo<Courier>(), [])
  const [filter, change] = useFilter<Asked>({ type: int(type), time: [] })
  const { type: tab, sort } = filter.fields
  const orders = usePagedList(
    (page, limit) => DeliverOrderApi.cargoManOrderList<ErrandOrderRecord[]>({ sort: 0, ...filter.fields, page, limit }),
    [filter],
    { id: 'order_id' },
  )
  useOrderChanges(orders.refresh)

  const act = useAction()
  const [isPickingDays, setPickingDays] = useState(false)
  const askPeriod = () =>
    act(async () => {
      const period = await askOption('选择', PERIODS, PERIODS[sort ?? 0])
      if (period === CUSTOM) setPickingDays(true)
      else if (period !== undefined) change({ sort: period })
    })
  function narrow(days: string[]) {
    setPickingDays(false)
    if (days.length < 2) toast('请选择结束时间')
    else change({ sort: CUSTOM, time: [days[0], days[days.length - 1]] })
  }

  return (
    <View style={CommonStyles.greyContainer}>
      <PagedList
        {...orders}
        onRefreshTime={0}
        ListHeaderComponent={
          <View style={styles.head}>
            <PageGround picture="/MoxTakeDelivery/Apply/takerBg.png" height={332} />
            {!!me.data.user_name && (
              <Profile
                picture={me.data.user_pic}
                name={`捎货员 - ${me.data.user_name}`}
                line={['用户ID:', me.data.user_id]}
              />
            )}
          </View>
        }
        bar={
          <>
            <TopTabList TopTabList={TABS} activeIndex={tab} handleClick={(pressed) => change({ type: pressed })} />
            <View style={styles.narrowing}>
              <Pressable role="button" hitSlop={SH(14)} style={styles.period} onPress={askPeriod}>
                <Text style={look.body}>{sort === undefined ? '请选择' : PERIODS[sort]}</Text>
                <Icon picture="/scondHandMarket/sdown.png" width={20} height={10} />
              </Pressable>
              <Text style={look.body}>
                共： <Text style={look.title}>{orders.beside.count ?? '–'}</Text>
              </Text>
            </View>
          </>
        }
        skeleton={<OrderPlaceholder />}
        renderList={({ item }) => (
          <View style={styles.row}>
            <ErrandOrderHeader order={item} onPress={() => openOrder(item)} />
            <DeliveryOrderSection content={item} disablePhone={tab === DONE} handleClick={openOrder} />
          </View>
        )}
      />
      <DateRangeCalendar
        modalVisible={isPickingDays}
        title="自定义时间范围"
        setTimeSection={narrow}
        closeCalendar={() => setPickingDays(false)}
      />
    </View>
  )
}

interface Asked {
  type: number
  /** None until one is chosen. */
  sort?: number
  /** The first and the last day of the last custom period: they go out with any other, too. */
  time: string[]
}

interface Courier {
  user_pic: string
  user_name: string
  user_id: Id
}

const openOrder = ({ order_id }: ErrandOrderRecord) => NavigationService.navigate('TakeDeliveryOrderInfo', { order_id })

const styles = StyleSheet.create({
  head: { justifyContent: 'center', height: SW(180), overflow: 'hidden' },
  narrowing: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SW(30),
    height: SH(80),
    backgroundColor: color.white,
  },
  period: { flexDirection: 'row', alignItems: 'center', gap: SW(10) },
  row: { marginHorizontal: SW(30), marginTop: SW(20), borderRadius: SW(16), backgroundColor: color.white },
})
