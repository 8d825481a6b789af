/*
 * Draws the card that heads a shop's page: the facts with the heat count, a link to the live show
 * over the logo, and a line of ways to reach the shop. `ShopHead` draws the inner parts only once
 * their data is there, so `Show` and `Ways` read the shop without checks of their own. It loads
 * nothing; a press hands over to navigation, phone, chat or sharing.
 */
import { StyleSheet, View } from 'react-native'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { Text } from '@/components/basics/Text'
import { PictureButton } from '@/components/buttons/PictureButton'
import { card } from '@/components/cards/listing'
import { LiveMark } from '@/components/cards/ShopCard'
import { ChatFromType, openChat } from '@/components/chat/openChat'
import { Icon } from '@/components/media/Picture'
import { shareShop } from '@/components/shops/shareShop'
import type { Shop } from '@/components/shops/Shop'
import { ShopFacts } from '@/components/shops/ShopFacts'
import { useAction } from '@/hooks/useAction'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { callPhone } from '@/utils/contact'
import { ShareTitleKind, ShareTokenModule } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'

const SHARES = {
  page: 18,
  share_module: ShareTitleKind.shops,
  module_type: ShareTokenModule.shop,
  record: ShopEntryApi.addShopShare,
}

/** The card at the top of a shop's page. Until the shop has come it only keeps its room. */
export function ShopHead({ shop_id, shop }: { shop_id: Id; shop?: Shop }) {
  // Without a shop the lower line is empty but still drawn, and its fixed height keeps the list
  // below from jumping when the shop comes. The `!!` matters: a bare 0 from `int` would be drawn
  // as text outside a `Text`, which React Native refuses.
  return (
    <View style={styles.card}>
      <ShopFacts shop={shop} hasDeposit>
        <View role="img" aria-label="热度" style={styles.flame} />
        <Text style={[look.hint, styles.heat]}>{shop?.degree_heat_num}</Text>
      </ShopFacts>
      {!!int(shop?.live_id) && <Show shop={shop!} />}
      <View style={[styles.line, styles.foot]}>{shop && <Ways shop_id={shop_id} shop={shop} />}</View>
    </View>
  )
}

/** On the logo of a shop that is live now: the way to its show. */
const Show = ({ shop }: { shop: Shop }) => (
  <Pressable
    role="link"
    style={styles.show}
    onPress={() => NavigationService.navigate('LocalECommerceLiveUserRoom', { live_id: shop.live_id! })}
  >
    <LiveMark shop={shop} />
  </Pressable>
)

/** To the shop: on foot, by phone, by chat, and for friends. */
function Ways({ shop_id, shop }: { shop_id: Id; shop: Shop }) {
  const { lng, lat, address_info: address } = shop
  const act = useAction()
  // The 2 is written after the spread, so it wins over a field of the same name in the shop.
  const chat = () =>
    act(() => openChat({ fromType: ChatFromType.shop, id: shop_id, customData: { ...shop, shopFromType: 2 } }))
  // A plain function, not a component: a component defined in here would be a new type at each
  // render, and React would mount its buttons anew.
  const button = (label: string, picture: string, onPress: () => void) => (
    <PictureButton label={label} picture={picture} style={styles.button} onPress={onPress} />
  )
  // The fragment makes these direct children of the row. The three buttons and four gaps take 3 ×
  // 68 + 4 × 10 = 244, the icon its own width, and the address gets the rest.
  return (
    <>
      <Icon picture="/Phase2/shop/positioning_grey.png" width={26} height={30} />
      <Pressable
        role="link"
        hitSlop={SH(24)}
        style={styles.rest}
        onPress={() => NavigationService.navigate('AdvertiseSeekMap', { lng, lat, address })}
      >
        <Text numberOfLines={2} style={look.secondary}>
          {address}
        </Text>
      </Pressable>
      {button('电话', '/LocalECommerce/home/phone.png', () => callPhone(shop.phone, '暂未发现该店铺的手机号！'))}
      {button('客服', '/LocalECommerce/home/customer.png', chat)}
      {button('分享', '/zorGroup/share.png', () => shareShop(shop_id, shop, SHARES))}
    </>
  )
}

/**
 * `show` starts where the card's side padding of 24 ends. The flame is a square of 18 whose radius
 * of 9 rounds three corners, and the turn of 50 degrees brings the sharp top left one almost
 * upright. Its border of 5 leaves a yellow core of 8.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: SW(30),
    marginVertical: SH(12),
    paddingHorizontal: SW(24),
    backgroundColor: color.white,
    ...card.raised,
  },
  show: { position: 'absolute', top: SH(24), left: SW(24), width: SW(150), height: SW(150) },
  line: { flexDirection: 'row', alignItems: 'center', gap: SW(10) },
  rest: { flex: 1 },
  // A drop that stands on its round end.
  flame: {
    width: SW(18),
    height: SW(18),
    marginTop: SW(4),
    borderWidth: SW(5),
    borderRadius: SW(9),
    borderTopLeftRadius: 0,
    borderColor: color.orange,
    backgroundColor: color.yellow,
    transform: [{ rotate: '50deg' }],
  },
  heat: { color: color.orange },
  foot: { height: SH(92), borderTopWidth: 1, borderColor: color.borderBottomColor },
  button: { width: SW(68), height: SH(88) },
})
