import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { CentreBody, CentreMenu } from '@/components/basics/CentreCard'
import { UserCentre } from '@/components/basics/Profile'
import { ShopInvitation } from '@/components/basics/ShopInvitation'
import { enterShop } from '@/components/links/enterShop'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { isSeller, type ShopEntry } from '@/utils/shopEntry'
import { isOne } from '@/utils/values'
import { BuyerProfile, type BaseInfo } from './components/BuyerProfile'
import { MyOrders } from './components/MyOrders'

const { navigate } = NavigationService

const entry = (name: string, picture: string, open: () => void) => ({
  name,
  picture: `/LocalECommerce/user/${picture}.png`,
  width: 30,
  open,
})

const LISTS = [
  entry(t('collectGood'), 'collectGood', () => navigate('LocalECommerceMyCollect')),
  entry(t('browsingHistory'), 'browsingHistory', () => navigate('LocalECommerceBrowsingHistory')),
  entry(t('addressM'), 'addressManager', () => navigate('LocalECommerceAddressList', { comeType: 2 })),
  entry(t('coupons'), 'coupons', () => navigate('LocalECommerceCouponList')),
]

const MY_SHOP = entry(t('myShop'), 'myShop', () => navigate('LocalECommerceMyShop'))

/** The buyer's centre. Its menus need no answer, so it waits for none. */
export default function LocalECommerceMine() {
  const me = useLoad(() => ShopEntryApi.getMyBaseInfo<BaseInfo>(), [], { onReturn: true }) // its counts change behind them
  const shop = useLoad(() => ShopClassifyApi.shopExamineStatusInfo<ShopEntry>(), [], { onReturn: true })
  const sells = isSeller(shop.data)
  // Staff who have applied for a shop of their own still work in the other one.
  const hasNoShop = shop.state === 'ready' && !sells && !isOne(shop.data.staff_status)

  const act = useAction()
  const menu = hasNoShop ? LISTS : [MY_SHOP, ...LISTS]

  return (
    <UserCentre>
      <BuyerProfile {...me.data} isSeller={sells} />
      <CentreBody me={me}>
        {me.state === 'ready' && !sells && <ShopInvitation onPress={() => act(enterShop)} />}
        <MyOrders />
        <CentreMenu list={menu} />
      </CentreBody>
    </UserCentre>
  )
}
