import { ScrollView, StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { card, Cut, Gap, Line } from '@/components/cards/listing'
import { SmallButton } from '@/components/buttons/small'
import { BottomSheet } from '@/components/dialogs/BottomSheet'
import { Icon } from '@/components/media/Picture'
import { playReallyCall } from '@/components/modules/ModuleHelpers'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'

/** A store in which goods can be written off. */
export interface ApplicableStore {
  shop_id: Id
  shop_name?: string
  business_time?: string
  /** -1 = unknown. */
  distance?: Id
  shop_address_detail?: string
  shop_phone?: string
  shop_lat: Id
  shop_lng: Id
  /** The write-offs that a purchase allows here; of an order also those done and those left. */
  write_off_num?: Id
  success_write_off_num?: Id
  surplus_write_off_num?: Id
}

interface Props {
  modalVisible?: boolean
  shopList: ApplicableStore[]
  /** Nothing is bought yet, so no write-offs are counted as done. */
  isGoodsShow?: boolean
  /** The sheet is to close; with an id, that shop is to open. */
  handleClick(shop_id?: Id): void
}

export function ApplicableStoresModal({ modalVisible = true, shopList, isGoodsShow, handleClick }: Props) {
  if (!modalVisible) return null
  const close = () => handleClick()
  return (
    <BottomSheet opacity={0.3} style={styles.sheet} onBack={close} onOutside={close}>
      <Text role="heading" style={[look.heading, styles.title]}>
        {' 适用门店'}
      </Text>
      <ScrollView contentContainerStyle={styles.list}>
        {shopList.map((store) => (
          <View key={store.shop_id} style={[card.frame, int(store.surplus_write_off_num) === 0 && styles.usedUp]}>
            <StoreCard
              store={store}
              isGrey
              count={isGoodsShow ? store.write_off_num : usesAt(store)}
              onPress={() => handleClick(store.shop_id)}
              onLeave={close}
            />
          </View>
        ))}
      </ScrollView>
    </BottomSheet>
  )
}

/** Those that are spent at the store, of all. */
export const usesAt = ({ success_write_off_num, write_off_num }: ApplicableStore) =>
  int(write_off_num) ? `${success_write_off_num ?? 0}/${write_off_num}` : undefined

interface CardProps {
  store: ApplicableStore
  /** Of write-offs; no word of them without it. */
  count?: Id
  /** As in the sheet of all stores: grey signs, and the distance before the address. */
  isGrey?: boolean
  onPress(): void
  /** The map is about to open. */
  onLeave?(): void
}

export function StoreCard({ store, count, isGrey, onPress, onLeave }: CardProps) {
  const { distance, shop_address_detail: address } = store
  const sign = (name: string) => <Icon picture={`/Phase2/shop/${name}${isGrey ? '_grey' : ''}.png`} width={28} />
  function showMap() {
    onLeave?.()
    NavigationService.navigate('AdvertiseSeekMap', { lng: store.shop_lng, lat: store.shop_lat, address })
  }
  return (
    <Pressable role="link" style={styles.store} onPress={() => onPress()}>
      <Line>
        {!isGrey && sign('shop')}
        <Cut style={look.cardTitle}>{store.shop_name}</Cut>
        <Gap />
        {count !== undefined && (
          <Text style={[look.secondary, styles.count]}>
            可核销次数：<Text style={int(store.surplus_write_off_num) !== 0 && styles.figure}>{count}</Text>
          </Text>
        )}
      </Line>
      <Line>
        {sign('time')}
        <Cut>{store.business_time}</Cut>
      </Line>
      <Line>
        {sign('positioning')}
        <Cut lines={2}>{isGrey && distance && int(distance) !== -1 ? `${distance} | ${address}` : address}</Cut>
      </Line>
      <Line style={styles.buttons}>
        <SmallButton onPress={() => playReallyCall(store.shop_phone)}>
          {sign('phone')}
          <Text style={look.secondary}>电话</Text>
        </SmallButton>
        <SmallButton onPress={showMap}>
          {sign('navigation')}
          <Text style={look.secondary}>导航</Text>
        </SmallButton>
      </Line>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  sheet: { height: '60%' },
  title: { padding: SW(30), textAlign: 'center' },
  list: { gap: SW(20), paddingHorizontal: SW(30), paddingBottom: SW(30) },
  usedUp: { opacity: 0.4 },
  store: { gap: SW(12), paddingHorizontal: SW(30), paddingTop: SW(24), paddingBottom: SW(16) },
  count: { flexShrink: 0 },
  figure: { color: color.themeColor },
  buttons: { justifyContent: 'flex-end', columnGap: SW(44) },
})
