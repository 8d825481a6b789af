import { ScrollView, StyleSheet, View } from 'react-native'
import { GoodsApi } from '../../../api/GoodsApi'
import { ShopClassifyApi } from '../../../api/ShopClassifyApi'
import { ShopEntryApi } from '../../../api/ShopEntryApi'
import { FailedView } from '../../../components/basics/EmptyView'
import { UserCentre } from '../../../components/basics/Profile'
import { Text } from '../../../components/basics/Text'
import { EntryRow } from '../../../components/lists/EntryRow'
import { Icon } from '../../../components/media/Picture'
import { AppConfig } from '../../../config/AppConfig'
import { useAction } from '../../../hooks/useAction'
import { useAppEvent } from '../../../hooks/useAppEvent'
import { useLoad } from '../../../hooks/useLoad'
import { t } from '../../../i18n'
import { Pressable } from '../../../platform/Pressable'
import { NavigationService } from '../../../router/NavigationService'
import { color, look } from '../../../styles'
import { AppEvents } from '../../../utils/AppEvents'
import { SW } from '../../../utils/ScreenUtils'
import { isSeller, isUnderWay, type ShopEntry } from '../../../utils/shopEntry'
import { BuyerProfile, type BaseInfo } from './components/BuyerProfile'
import { MyOrders } from './components/MyOrders'

const { navigate } = NavigationService

const menuEntry = (id: number, name: string, picture: string, width: number, height: number) => ({
  id,
  name,
  icon: `${AppConfig.rootImg}/LocalECommerce/user/${picture}.png`,
  width: SW(width),
  height: SW(height),
})

const MY_SHOP = menuEntry(1, t('myShop'), 'myShop', 30, 28)
const LISTS = [
  { ...menuEntry(2, t('collectGood'), 'collectGood', 30, 30), open: () => navigate('LocalECommerceMyCollect') },
  {
    ...menuEntry(3, t('browsingHistory'), 'browsingHistory', 28, 28),
    open: () => navigate('LocalECommerceBrowsingHistory'),
  },
  {
    ...menuEntry(4, t('addressM'), 'addressManager', 30, 28),
    open: () => navigate('LocalECommerceAddressList', { comeType: 2 }),
  },
  { ...menuEntry(5, t('coupons'), 'coupons', 30, 28), open: () => navigate('LocalECommerceCouponList') },
]

const askEntry = () => ShopClassifyApi.shopExamineStatusInfo<ShopEntry>()

/** The buyer's centre. Its menus need no answer, so it waits for none. */
export default function LocalECommerceMine() {
  const me = useLoad(() => ShopEntryApi.getMyBaseInfo<BaseInfo>(), [], { onReturn: true }) // its counts change behind them
  const entry = useLoad(askEntry, [])
  useAppEvent(AppEvents.UPDATE_ShOP_STATE_MSG, entry.reload)
  const sells = isSeller(entry.data)
  const hasNoShop = entry.state === 'ready' && !sells

  const act = useAction()
  const becomeSeller = () =>
    act(askEntry, ({ data }) =>
      isUnderWay(data ?? {}) ? navigate('Auditing', { type: 2 }) : navigate('StoreEntrySelect'),
    )
  const openMyShop = () =>
    act(
      () => GoodsApi.getShopDetailInfo({ type: 2 }),
      () => navigate('LocalECommerceMyShop', { shopStatus: entry.data, refresh: entry.reload }),
    )
  const menu = hasNoShop ? LISTS : [{ ...MY_SHOP, open: openMyShop }, ...LISTS]

  return (
    <UserCentre>
      <BuyerProfile {...me.data} isSeller={sells} />
      <ScrollView contentContainerStyle={styles.body} showsVerticalScrollIndicator={false}>
        {me.state === 'failed' && <FailedView isSmall retry={me.reload} style={[styles.card, styles.failed]} />}
        {me.state === 'ready' && !sells && <Invitation onPress={becomeSeller} />}
        <MyOrders />
        <View style={styles.card}>
          <EntryRow list={menu} jumpPage={(id) => menu.find((one) => one.id === id)?.open()} />
        </View>
      </ScrollView>
    </UserCentre>
  )
}

const Invitation = ({ onPress }: { onPress(): void }) => (
  <Pressable role="link" style={styles.invitation} onPress={onPress}>
    <Icon
      picture="/LocalECommerce/user/changeShop.png"
      width={690}
      height={140}
      resizeMode="stretch"
      style={styles.ground}
    />
    <Text style={[look.heading, styles.white]}>如何成为商家?</Text>
    <Text style={[look.secondary, styles.white]}>确认过眼神是想当老板的人！</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: 0 },
  body: { gap: SW(20), paddingHorizontal: SW(30), paddingBottom: SW(30) },
  card: { borderRadius: SW(16), overflow: 'hidden', backgroundColor: color.white },
  failed: { paddingVertical: SW(30) },
  invitation: { justifyContent: 'center', gap: SW(8), height: SW(140), paddingHorizontal: SW(30) },
  white: { color: color.white },
})
