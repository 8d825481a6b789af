import { StyleSheet, View } from 'react-native'
import { AddressLink, AddressSummary } from '@/components/addresses/AddressSummary'
import { BookMode, type UserAddress } from '@/components/addresses/UserAddress'
import { Text } from '@/components/basics/Text'
import { Ground } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { EITHER_WAY, Way } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'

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
          <Ground picture={isDelivered ? '/Phase2/shop/BGTopShop.png' : '/Phase2/shop/BGSelf.png'} />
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
    <AddressSummary
      picture="/LocalECommerce/home/putAway.png"
      who={int(address_id) > 0 ? [linkman, phone] : ['暂未发现默认收货地址']}
      where={address_info}
      lines={lines}
    >
      <AddressLink title="编辑收货地址" onPress={pick} />
      {int(is_can_make_order) === CANNOT && (
        <Text style={[look.hint, styles.warning]}>您的当前地址超出配送范围，请更换地址。</Text>
      )}
    </AddressSummary>
  )
}

function PickUp({ shop, lines }: { shop: PickUpShop; lines?: number }) {
  const { shop_name, shop_phone, shop_address_info: address, shop_lng: lng = '', shop_lat: lat = '' } = shop
  const showMap = () => NavigationService.navigate('AdvertiseSeekMap', { lng, lat, address })
  return (
    <AddressSummary picture="/LocalECommerce/home/qu.png" who={[shop_name, shop_phone]} where={address} lines={lines}>
      <AddressLink title="导航" picture="/LocalECommerce/home/dh.png" onPress={showMap} />
    </AddressSummary>
  )
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: SW(16), backgroundColor: color.white },
  tabs: { flexDirection: 'row', height: SW(88), backgroundColor: '#E3F8FB' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  other: { color: color.textGrayColorFirst },
  warning: { color: color.red },
})
