/*
 * Shows parts that home pages share: location headers, message bells, the rewards entrance, a call
 * button and delivery orders. Most get fixed props and differ by flags alone. The rewards entrance
 * is refreshed through a ref, and the order samples are built by spreading one common recipient
 * into two kinds of order.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { PopupLayer } from '@/app/PopupLayer'
import { LocationHeader as Header } from '@/components/bars/LocationHeader'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { MessageBell as Bell } from '@/components/buttons/MessageBell'
import { RewardsEntrance as Rewards, type RewardsHandle } from '@/components/buttons/RewardsEntrance'
import { DeliveryOrderSection as Section } from '@/components/lists/DeliveryOrderSection'
import { playCall } from '@/components/modules/ModuleHelpers'
import { toast } from '@/platform/overlays'
import { color } from '@/styles'
import { ModuleType, PointsEntryModule } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'

/**
 * Each header stands on a background that suits its style, as white content would vanish on white.
 * `toast` is passed directly as the layout handler, so it shows whatever the header reports.
 */
export const LocationHeader = () => (
  <>
    <View style={{ backgroundColor: color.themeColor }}>
      <Header showPlatformName whiteStyle showScan messageShow messageType={2} jumpSearchPage={() => toast('搜索')} />
    </View>
    <View style={{ backgroundColor: color.PeachPuff }}>
      <Header showPlatformName showScan messageShow messageType={3} />
    </View>
    <View style={{ backgroundColor: color.white }}>
      <Header messageShow showLayout handleChangeLayout={toast} />
    </View>
  </>
)

export const MessageBell = () => (
  <View style={styles.bells}>
    <Bell imgType={1} />
    <Bell imgType={2} />
    <Bell imgType={3} />
  </View>
)

export function RewardsEntrance() {
  // Gives the button a way to call getSetting on the mounted entrance; before mounting, the
  // optional call does nothing.
  const rewards = useRef<RewardsHandle>(null)
  return (
    <View style={styles.home}>
      <GuardedButton title="刷新" uploadTo={() => rewards.current?.getSetting()} />
      <Rewards ref={rewards} module_type={PointsEntryModule.shops} />
    </View>
  )
}

/**
 * `void` drops the result of playCall, so the button gets no promise to wait for. The popup layer
 * is mounted beside it to give popups a place to appear.
 */
export const ProtectedCall = () => (
  <>
    <GuardedButton title="拨打电话" uploadTo={() => void playCall('13800001234', ModuleType.errands)} />
    <PopupLayer />
  </>
)

/**
 * The receiving half, common to both kinds of order.
 */
const delivery = {
  recipient_linkman: '周老师',
  recipient_phone: '13800001002',
  recipient_address_info: '澄溪市临禾区青澜街道文渊路96号二楼',
  recipient_address_lng: 120.12,
  recipient_address_lat: 30.27,
  send_goods_day_time: '12月27日',
  send_goods_time_name: '下午',
}
/**
 * Type 1 describes where to buy with address_info, shop_name, lng and lat, and has no sender
 * fields.
 */
const buying = {
  ...delivery,
  type: 1,
  buy_type: 1,
  address_info: '临禾老街18号',
  shop_name: '老罗牛肉面',
  lng: 120.1,
  lat: 30.2,
}
/**
 * Type 2 names a sender and a pick-up time instead. The long name and address test how the section
 * handles overflow, and send_goods_time_info adds an exact span to the half-day name.
 */
const sending = {
  ...delivery,
  type: 2,
  sender_linkman: '一位名字很长很长很长的寄件人',
  sender_phone: 13900001046,
  sender_address_info: '澄溪市临禾区青澜街道长风小区十二栋二单元601室，门口有一棵桂花树',
  sender_address_lng: 120.11,
  sender_address_lat: 30.26,
  pick_up_goods_day_time: '12月27日',
  pick_up_goods_time_name: '上午',
  send_goods_time_info: '17:00-18:00',
}

/**
 * The third order overrides buy_type after the spread, so `buying` itself stays at 1 for the
 * second.
 */
export const DeliveryOrderSection = () => (
  <View style={styles.orders}>
    <Section content={sending} handleClick={() => toast('订单详情')} />
    <Section content={buying} disablePhone />
    <Section content={{ ...buying, buy_type: 2 }} hideMap />
  </View>
)

const styles = StyleSheet.create({
  bells: { flexDirection: 'row', gap: SW(60), padding: SW(30), backgroundColor: color.themeColor },
  home: { height: SW(440) },
  orders: { gap: SW(20), paddingHorizontal: SW(30) },
})
