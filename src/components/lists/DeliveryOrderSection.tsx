import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { maskedPhone } from '@/utils/contact'
import { SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'
import { playReallyCall } from '../modules/ModuleHelpers'

type Side = 'sender' | 'recipient'

/** What an errand order tells of its places and times. */
export type ErrandPlaces = Partial<
  Record<`${Side}_${'linkman' | 'address_info'}` | 'address_info' | 'shop_name', string> &
    Record<`${Side}_${'phone' | 'address_lat' | 'address_lng'}` | 'lat' | 'lng', Id> &
    Record<`pick_up_goods_${'time' | 'day_time' | 'time_name'}`, Id> &
    Record<`send_goods_${'day_time' | 'time_info' | 'time_name'}`, Id> & {
      /** 1: the carrier buys, 2: picks up. */
      type: Id
      /** 1: at a set place, 2: anywhere. */
      buy_type: Id
    }
>

interface Props<Order> {
  content: Order
  /** Leaves out the way to the map, and to call somebody. */
  hideMap?: boolean
  disablePhone?: boolean
  handleClick?(content: Order): void
}

/** Where and when an errand begins and ends, and whom to call there. */
export function DeliveryOrderSection<Order extends ErrandPlaces>(props: Props<Order>) {
  const { content: order, hideMap, disablePhone, handleClick } = props
  const isBuying = isOne(order.type)
  const hasShop = isBuying && isOne(order.buy_type)
  const pickUpTimes =
    int(order.type) === 2 ? [order.pick_up_goods_time, order.pick_up_goods_day_time].filter(isSet) : []

  const contact = (side: Side, icon: string) => (
    <ErrandPlace icon={icon}>
      <View style={styles.row}>
        <Contact name={order[`${side}_linkman`]} phone={order[`${side}_phone`]} canCall={!hideMap && !disablePhone} />
        {!hideMap && <MapLink lng={order[`${side}_address_lng`]} lat={order[`${side}_address_lat`]} />}
      </View>
      <Text style={look.secondary}>{order[`${side}_address_info`]}</Text>
    </ErrandPlace>
  )

  return (
    <Pressable accessible={false} style={styles.section} onPress={handleClick && (() => handleClick(order))}>
      {hasShop && (
        <View style={styles.row}>
          <Text style={look.cardTitle}>指定地点购买</Text>
          {!hideMap && <MapLink lng={order.lng} lat={order.lat} />}
        </View>
      )}
      {pickUpTimes.map((time, i) => (
        <Text key={i} style={look.secondary}>
          取货时间：{words(time, order.pick_up_goods_time_name)}
        </Text>
      ))}
      {isBuying ? (
        <ErrandPlace icon="buy">
          <Text style={hasShop ? look.body : look.cardTitle}>
            {hasShop ? words(order.address_info, order.shop_name) : '未指定地点购买'}
          </Text>
        </ErrandPlace>
      ) : (
        contact('sender', 'ji')
      )}
      <View style={styles.divider} />
      <Text style={look.secondary}>
        {isBuying ? '配送时间' : '收货时间'}：
        {words(order.send_goods_day_time, order.send_goods_time_info || order.send_goods_time_name)}
      </Text>
      {contact('recipient', isBuying ? 'song' : 'shou')}
    </Pressable>
  )
}

const isSet = (text?: Id) => !!text && text !== '0'
const words = (...texts: (Id | undefined)[]) => texts.filter(isSet).join(' ')

/** Where an errand leads, with its sign. */
export const ErrandPlace = ({ icon, children }: { icon: string; children: ReactNode }) => (
  <View style={styles.place}>
    <Icon picture={`/MoxTakeDelivery/Index/${icon}.png`} width={54} height={64} />
    <View style={styles.placeTexts}>{children}</View>
  </View>
)

function Contact({ name, phone, canCall }: { name?: string; phone?: Id; canCall: boolean }) {
  return (
    <Pressable
      role={canCall ? 'button' : undefined}
      hitSlop={SW(24)}
      style={[styles.link, styles.shrinks]}
      onPress={() => canCall && playReallyCall(phone)}
    >
      <Text numberOfLines={1} style={[look.cardTitle, styles.shrinks]}>
        {name}
      </Text>
      {canCall && <Icon picture="/MoxTakeDelivery/Apply/phone.png" width={28} />}
      <Text style={look.secondary}>{maskedPhone(phone)}</Text>
    </Pressable>
  )
}

/** Shows a place on the map. */
export const MapLink = ({ lng = '', lat = '' }: { lng?: Id; lat?: Id }) => (
  <Pressable
    role="link"
    hitSlop={SW(26)}
    style={styles.link}
    onPress={() => NavigationService.navigate('AdvertiseSeekMap', { lng, lat, address: '位置', callBack() {} })}
  >
    <Icon picture="/moxBenefits/enterprise/locaTag.png" width={28} />
    <Text style={[look.secondary, styles.mapText]}>查看位置</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  section: { gap: SW(16), padding: SW(24), borderRadius: SW(16), backgroundColor: color.white },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: SW(24) },
  place: { flexDirection: 'row', alignItems: 'center', gap: SW(20) },
  placeTexts: { flex: 1, gap: SW(4) },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: color.borderGray },
  link: { flexDirection: 'row', alignItems: 'center', gap: SW(8) },
  shrinks: { flexShrink: 1 },
  mapText: { fontWeight: 'bold', color: color.themeColor },
})
