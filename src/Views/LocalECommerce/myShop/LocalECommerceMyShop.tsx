/*
 * Builds the seller's page of a goods shop from two loads: the shop's details and the user's
 * standing in it. Both run again on return to the page, and `reload` repeats them together. The
 * standing feeds `useDues`, which may ask for money, and settles what `SellerMenus` offers.
 * `SellerHome` draws the frame and holds the menus back until the standing has come.
 */
import { GoodsApi } from '@/api/GoodsApi'
import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { useLoad } from '@/hooks/useLoad'
import { NavigationService } from '@/router/NavigationService'
import type { ShopEntry } from '@/utils/shopEntry'
import { int, isOne, listOf } from '@/utils/values'
import { goodsShop } from '../components/shopKinds'
import { SellerHome } from './SellerHome'
import { OWNERS_ALONE, SellerMenus, settingsOf, task, useClosing } from './SellerMenus'
import type { SellerShop } from './SellerShop'
import { useDues } from './useDues'

const { navigate } = NavigationService

/** The shop for goods that somebody runs. */
export default function LocalECommerceMyShop() {
  // The pages behind the menus can change what is shown here, such as the shop's state, hence the
  // fresh load on return.
  const shop = useLoad(() => GoodsApi.getShopDetailInfo<SellerShop>({ shop_id: '', type: 2 }), [], { onReturn: true })
  const entry = useLoad(() => ShopClassifyApi.shopExamineStatusInfo<ShopEntry>(), [], { onReturn: true })
  const { is_entry, staff_status, rule, is_pay_margin } = entry.data
  function reload() {
    shop.reload()
    entry.reload()
  }
  useDues(goodsShop, entry.data, reload)
  const { state, deposit, staff } = settingsOf(goodsShop, shop.data)
  const close = useClosing(goodsShop)

  return (
    <SellerHome
      kind={goodsShop}
      shop={shop}
      rights={entry}
      reload={reload}
      offers="商品数量"
      licences={shop.data.license_pic}
      hasDeposit={isOne(is_pay_margin)}
    >
      <SellerMenus
        settings={[state, deposit, staff]}
        tasks={[...TASKS, close, ...LATER_TASKS]}
        // Who has been dismissed while the page was open is neither owner nor staff.
        isOwner={!isOne(staff_status) && int(is_entry) !== 0}
        rights={listOf(rule).map(int)}
      />
    </SellerHome>
  )
}

/**
 * Shared by two entries with different rights, 5 and 13, so staff with either of them reach the
 * same list.
 */
const openOrders = () => navigate('LocalECommerceShopOrder', { type: 0 })

/**
 * The numbers are rights, and the order is that of the card. Staff whose `rule` holds 5 and 11 see
 * the coupons first and then the orders, however `rule` sorts them; an owner sees all entries
 * whatever their number.
 */
const TASKS = [
  task(10, 'liveBroadCastManagement', () => navigate('LocalECommerceLiveManagement')),
  task(3, 'activityManagement', () => navigate('LocalECommerceActivityManagement')),
  task(14, 'packageManage', () => navigate('LocalECommerceSuitManagement')),
  task(15, 'myCrowdfunding', () => navigate('LocalECommerceMyCrowdfunding')),
  task(2, 'goodManagement', () => navigate('LocalECommerceGoodsManagement', { comeType: goodsShop.comeType })),
  task(6, 'reviews', () => navigate('LCEvaluationManagement')),
  task(4, 'freightScheme', () => navigate('LocalECommerceShippingPlan')),
  task(11, 'coupon', () => navigate('LocalECommerceCouponManagement')),
  task(5, 'orderManagement', openOrders),
  task(7, 'afterSalesManagement', () => navigate('LocalECommerceAfterSale', { type: 0, userStatus: 2 })),
  task(8, 'myDelivery', () => navigate('LocalECommerceMyDistribution')),
]
/**
 * Kept apart from `TASKS` because the entry for closing stands between the two, and that one comes
 * from a hook, so it can only be made while the component renders.
 */
const LATER_TASKS = [
  // With a function to call, a press on an address leads back here.
  task(OWNERS_ALONE, 'sendAddress', () => navigate('TakeDeliveryAddressList', { callBackFn() {} }), 'senderAddress'),
  task(13, 'orderPreview', openOrders, 'senderAddress'),
  task(9, 'verificationRecord', () => navigate('LocalECommerceSuccessRecode'), 'senderAddress'),
]
