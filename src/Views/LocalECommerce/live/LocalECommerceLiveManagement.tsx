import { StyleSheet, View } from 'react-native'
import { ShopManageApi } from '@/api/ShopManageApi'
import { TopTabList } from '@/components/bars/tabs'
import { Page } from '@/components/basics/Page'
import { NewsInfoPlaceholder } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { OutlinedPill, SignButton } from '@/components/buttons/small'
import { Cut, Line } from '@/components/cards/listing'
import { CANCEL_OR_CONFIRM, confirm } from '@/components/dialogs/confirm'
import { CardList } from '@/components/lists/CardList'
import { paidBy } from '@/components/payment/paidOrders'
import { useFilter } from '@/hooks/useFilter'
import { useLoad } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { NavigationService, type OpenScreen } from '@/router/NavigationService'
import { color, CommonStyles, look } from '@/styles'
import { LiveStatus } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, isSame, type Id } from '@/utils/values'
import { NEW } from '../components/shopKinds'
import { Right, yearAfter } from './liveRight'
import { STATUS_TEXTS } from './LiveRecord'

const ALL = 0
const TABS = [
  { type_id: ALL as number, type_name: '全部' },
  ...[LiveStatus.planned, LiveStatus.onAir, LiveStatus.over, LiveStatus.cancelled].map((type_id) => ({
    type_id: type_id as number,
    type_name: STATUS_TEXTS.get(type_id)!,
  })),
]

const PICTURES = {
  编辑: '/common/edit.png',
  取消直播: '/ProfessionalServices/other/cancel.png',
  开始直播: '/LocalECommerce/myShop/liveBroadCastManagement.png',
  结束直播: '/ProfessionalServices/other/cancel.png',
  进入直播: '/LocalECommerce/myShop/liveBroadCastManagement.png',
  查看详情: '/LocalECommerce/myShop/orderManagement.png',
}

/** What can be done with a show, by its `LiveStatus`. */
const BUTTONS = new Map<number, (keyof typeof PICTURES)[]>([
  [LiveStatus.planned, ['编辑', '取消直播', '开始直播']],
  [LiveStatus.waiting, ['取消直播', '开始直播']],
  [LiveStatus.onAir, ['结束直播', '进入直播']],
  [LiveStatus.over, ['查看详情']],
  [LiveStatus.cancelled, ['查看详情']],
])

interface ShopLive {
  live_id: Id
  live_title: string
  live_status: Id
  start_time: string
  end_time: string
}

/** Back to the room of a show that runs on below: a second one would send its own pictures among them. */
function enterRoom(live_id: Id) {
  const isIts = ({ name, params }: OpenScreen) => name === 'LocalECommerceLiveRoom' && isSame(params, { live_id })
  const room = NavigationService.openScreens().findIndex(isIts)
  if (room < 0) NavigationService.navigate('LocalECommerceLiveRoom', { live_id })
  else NavigationService.backTo(room)
}

/** Whether a shop may sell live, and its shows. */
export default function LocalECommerceLiveManagement() {
  const right = useLoad(
    () => ShopManageApi.getShopLiveStatus<{ opening_or_renewal: Id; live_expire_time?: string }>(),
    [],
    { onReturn: true },
  )
  const { opening_or_renewal, live_expire_time } = right.data
  const isHeld = int(opening_or_renewal) === Right.held
  const isPaid = !!paidBy(yearAfter(live_expire_time), undefined, 0)
  const [filter, change] = useFilter({ live_status: ALL })
  const lives = usePagedList(
    (page, limit) => ShopManageApi.getShopLiveList<ShopLive[]>({ page, limit, ...filter.fields }),
    [filter],
    { id: 'live_id' },
  )
  const remove = useRemoval(lives)
  const buy = () =>
    NavigationService.navigate('LocalECommerceOpenLivedetails', { open: opening_or_renewal, live_expire_time })
  const plan = (id: Id) => NavigationService.navigate('LocalECommerceSetLive', { id })

  const ask = (live: ShopLive, question: string, send: typeof ShopManageApi.cancelBookLive) =>
    remove(
      live,
      async () => (await confirm(question, CANCEL_OR_CONFIRM)) && send({ live_id: live.live_id }),
      () => toast('设置成功~'),
    )

  if (right.state !== 'ready') return <Page {...right} skeleton={<NewsInfoPlaceholder />} />
  if (!isHeld && !isPaid)
    return (
      <View style={[CommonStyles.container, styles.invitation]}>
        <Text style={look.title}>温馨提示</Text>
        <Text style={look.body}>您还未开通直播权限哦！</Text>
        <Text style={look.body}>赶快去开通体验吧！</Text>
        <View style={styles.button}>
          <GuardedButton title="去开通" uploadTo={buy} />
        </View>
      </View>
    )

  const drawButtons = (live: ShopLive) => {
    const { live_id, live_title } = live
    const enter = () => enterRoom(live_id)
    const runs: Record<keyof typeof PICTURES, () => void> = {
      编辑: () => plan(live_id),
      取消直播: () => ask(live, `确认要取消 ${live_title}直播吗？`, ShopManageApi.cancelBookLive),
      开始直播: enter,
      结束直播: () => ask(live, `确认要结束${live_title}直播吗？`, ShopManageApi.shutdownShopLive),
      进入直播: enter,
      查看详情: () => NavigationService.navigate('LocalECommerceLiveDetail', { live_id }),
    }
    return BUTTONS.get(int(live.live_status))?.map((title) => (
      <SignButton key={title} title={title} picture={PICTURES[title]} onPress={runs[title]} />
    ))
  }

  return (
    <View style={CommonStyles.container}>
      <Line style={styles.right}>
        <Cut style={look.body}>
          <Text style={styles.star}>*</Text>
          {isHeld ? `直播权限将于：${live_expire_time}到期` : '直播权限已开通'}
        </Cut>
        <OutlinedPill title={isPaid ? '已支付' : '续费'} onPress={isPaid ? undefined : buy} />
      </Line>
      <TopTabList
        TopTabList={TABS}
        activeIndex={filter.fields.live_status}
        handleClick={(live_status) => change({ live_status })}
      />
      <CardList
        {...lives}
        drawButtons={drawButtons}
        draw={(live) => (
          <>
            <Line style={styles.head}>
              <Cut lines={2} style={look.cardTitle}>
                {live.live_title}
              </Cut>
              <Text style={look.secondary}>{STATUS_TEXTS.get(int(live.live_status))}</Text>
            </Line>
            <Text style={look.secondary}>
              直播时间：{live.start_time} 至 {live.end_time}
            </Text>
          </>
        )}
      >
        <GuardedButton title={t('bookingLiveBroadcast')} uploadTo={() => plan(NEW)} />
      </CardList>
    </View>
  )
}

const styles = StyleSheet.create({
  invitation: { alignItems: 'center', gap: SH(20), paddingTop: SH(240) },
  button: { alignSelf: 'stretch', marginTop: SH(40) },
  right: { justifyContent: 'space-between', gap: SW(20), paddingVertical: SH(16), paddingHorizontal: SW(30) },
  star: { color: color.red },
  head: { alignItems: 'flex-start', justifyContent: 'space-between', gap: SW(20) },
})
