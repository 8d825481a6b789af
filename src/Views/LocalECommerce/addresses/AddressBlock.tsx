import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '../../../components/basics/Text'
import { Icon } from '../../../components/media/Picture'
import { Pressable } from '../../../platform/Pressable'
import { NavigationService } from '../../../router/NavigationService'
import { color, look } from '../../../styles'
import { ST, SW } from '../../../utils/ScreenUtils'
import { int, type Id } from '../../../utils/values'
import { EITHER_WAY, Way } from '../codes'
import { BookMode, type UserAddress } from '../../../components/addresses/UserAddress'

const CANNOT = 2
const WAYS = [
  [Way.delivered, '商家自送'],
  [Way.atStore, '到店使用'],
] as const

export interface PickUpShop {
  shop_name?: string
  shop_phone?: Id
  shop_address_info?: string
  shop_lng?: Id
  shop_lat?: Id
}

interface Props {
  /** The order's kind: 1 delivered, 2 used at the shop, "1,2" as the buyer likes. */
  goods_type?: Id
  /** An order for the shop in which some lines are delivered all the same. */
  isMixed?: boolean
  preview: Partial<UserAddress> & { is_can_delivery?: Id; is_can_make_order?: Id }
  shop?: PickUpShop
  /** 1 or 2, where the buyer has the choice. */
  way: Id
  onWay(way: 1 | 2): void
  onAddress(address: UserAddress): void
}

/** The top of a checkout: where the goods go, where they are used, or the choice between the two. */
export function AddressBlock({ goods_type, isMixed, preview, shop = {}, way, onWay, onAddress }: Props) {
  const kind = String(goods_type)
  const canDeliver = int(preview.is_can_delivery) !== CANNOT

  if (kind === EITHER_WAY && canDeliver) {
    const isDelivered = int(way) === Way.delivered
    return (
      <View style={styles.card}>
        <View role="tablist" style={styles.tabs}>
          <Icon
            picture={isDelivered ? '/Phase2/shop/BGTopShop.png' : '/Phase2/shop/BGSelf.png'}
            width={690}
            height={88}
            resizeMode="stretch"
            style={styles.tabsGround}
          />
          {WAYS.map(([one, title]) => (
            <Pressable
              key={one}
              role="tab"
              aria-selected={one === int(way)}
              style={styles.tab}
              onPress={() => onWay(one)}
            >
              <Text style={one === int(way) ? look.heading : [look.body, styles.other]}>{title}</Text>
            </Pressable>
          ))}
        </View>
        {isDelivered ? <Delivery {...{ preview, onAddress }} lines={2} /> : <PickUp shop={shop} lines={2} />}
      </View>
    )
  }

  const hasDelivery = kind === String(Way.delivered) || isMixed
  const hasPickUp = kind === String(Way.atStore) || !canDeliver
  if (!hasDelivery && !hasPickUp) return null
  return (
    <View style={styles.card}>
      {hasDelivery && <Delivery {...{ preview, onAddress }} />}
      {hasPickUp && <PickUp shop={shop} />}
    </View>
  )
}

function Delivery({ preview, onAddress, lines }: Pick<Props, 'preview' | 'onAddress'> & { lines?: number }) {
  const { address_id, linkman, phone, address_info, is_can_make_order } = preview
  const pick = () =>
    NavigationService.navigate('LocalECommerceAddressList', { comeType: BookMode.pick, callBackFn: onAddress })
  return (
    <Place
      picture="/LocalECommerce/home/putAway.png"
      who={int(address_id) > 0 ? [linkman, phone] : ['暂未发现默认收货地址']}
      where={address_info}
      lines={lines}
    >
      <Pressable role="button" hitSlop={SW(26)} style={styles.link} onPress={pick}>
        <Text style={look.link}>编辑收货地址</Text>
      </Pressable>
      {int(is_can_make_order) === CANNOT && (
        <Text style={[look.hint, styles.warning]}>您的当前地址超出配送范围，请更换地址。</Text>
      )}
    </Place>
  )
}

function PickUp({ shop, lines }: { shop: PickUpShop; lines?: number }) {
  const { shop_name, shop_phone, shop_address_info: address, shop_lng: lng = '', shop_lat: lat = '' } = shop
  const showMap = () => NavigationService.navigate('AdvertiseSeekMap', { lng, lat, address })
  return (
    <Place picture="/LocalECommerce/home/qu.png" who={[shop_name, shop_phone]} where={address} lines={lines}>
      <Pressable role="button" hitSlop={SW(26)} style={styles.link} onPress={showMap}>
        <Icon picture="/LocalECommerce/home/dh.png" width={32} />
        <Text style={look.link}>导航</Text>
      </Pressable>
    </Place>
  )
}

interface PlaceProps {
  picture: string
  who: (Id | undefined)[]
  where?: string
  lines?: number
  children: ReactNode
}

const Place = ({ picture, who, where, lines, children }: PlaceProps) => (
  <View style={styles.place}>
    <Icon picture={picture} width={48} />
    <View style={styles.words}>
      <Text style={[look.heading, styles.who]}>{who.join('  ')}</Text>
      {!!where && (
        <Text numberOfLines={lines} style={[look.secondary, styles.where]}>
          {where}
        </Text>
      )}
      {children}
    </View>
  </View>
)

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: SW(16), backgroundColor: color.white },
  tabs: { flexDirection: 'row', height: SW(88), backgroundColor: '#E3F8FB' },
  tabsGround: { position: 'absolute', width: '100%' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  other: { color: color.textGrayColorFirst },
  place: { flexDirection: 'row', gap: SW(20), padding: SW(28) },
  words: { flex: 1, gap: SW(12) },
  who: { lineHeight: SW(48) },
  where: { lineHeight: ST(34) },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: SW(8) },
  warning: { color: color.red },
})
