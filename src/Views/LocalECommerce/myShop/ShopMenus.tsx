/*
 * Offers the menus of a goods shop, given the shop and the user's entry as its props. `tasksOf`
 * lists what can be done, each item with the right that it takes, and the component keeps those
 * that the user may open. The settings carry no rights: they go to an owner as a whole and to
 * staff not at all.
 */
import { StyleSheet } from 'react-native'
import { CommonApi } from '../../../api/CommonApi'
import { Text } from '../../../components/basics/Text'
import { confirm } from '../../../components/dialogs/confirm'
import { MenuCard } from '../../../components/lists/IconMenuGrid'
import { useAction } from '../../../hooks/useAction'
import { t } from '../../../i18n'
import { toast } from '../../../platform/overlays'
import { NavigationService } from '../../../router/NavigationService'
import { look } from '../../../styles'
import { SellerType } from '../../../utils/numberings'
import { SW } from '../../../utils/ScreenUtils'
import type { ShopEntry } from '../../../utils/shopEntry'
import { int, isOne, listOf } from '../../../utils/values'
import { Business } from '../codes'
import { goodsShop } from '../components/shopKinds'
import type { SellerShop } from './SellerShop'

const { navigate } = NavigationService
const { comeType } = goodsShop

/** All that an owner can do for the shop, or what the staff may. */
export function ShopMenus({ shop, entry: { is_entry, staff_status, rule } }: { shop: SellerShop; entry: ShopEntry }) {
  const act = useAction()
  // The `&&` keeps the application from going out unless the dialog is confirmed. The `msg` of the
  // answer is what the user then sees.
  const closeShop = () =>
    act(
      async () =>
        (await confirm('是否申请关闭店铺？', { sureText: '确定', cancleText: '取消' })) &&
        CommonApi.applyCloseShop({ shop_type: SellerType.shops }),
      ({ msg }) => toast(msg),
    )

  // Who has been dismissed while the page was open is neither owner nor staff.
  const isOwner = !isOne(staff_status) && int(is_entry) !== 0
  // `includes` compares strictly, so a right that comes as '5' has to become 5 to match its task.
  const rights = listOf(rule).map(int)
  // An owner passes whatever the right. Staff with 2 and 5 keep the goods and the orders.
  const tasks = tasksOf(closeShop).filter(({ right }) => isOwner || rights.includes(right))
  // The second card has three outcomes. With tasks it lists them; with neither tasks nor rights it
  // shows the hint to ask the owner; with rights that match no task, such as [12], it is left out.
  return (
    <>
      {isOwner && <MenuCard title="店铺设置" columns={5} managerList={settingsOf(shop)} />}
      {/* Who may only read codes has the button for that. */}
      {(tasks.length > 0 || !rights.length) && (
        <MenuCard title="店铺管理" columns={5} managerList={tasks}>
          {!tasks.length && <Text style={[look.hint, styles.none]}>您还没有管理权限，请联系店主</Text>}
        </MenuCard>
      )}
    </>
  )
}

/**
 * `name` is both the key of the title and, unless `icon` is given, the name of the picture:
 * 'deposit' takes `/LocalECommerce/myShop/deposit.png`. A renamed key therefore needs its picture
 * renamed, or an `icon`.
 */
const entry = (name: Parameters<typeof t>[0], onPress: () => void, icon: string = name) => ({
  title: t(name),
  icon: `/LocalECommerce/myShop/${icon}.png`,
  imgWidth: 56,
  imgHeight: 56,
  onPress,
})

/**
 * The shop has its status in words, while the form takes a number. Only '暂停营业' becomes paused; any
 * other value, or none, counts as open.
 */
const settingsOf = ({ business_status, suspend_business_reason, suspend_business_content }: SellerShop) => [
  entry('modifyState', () =>
    navigate('LocalECommerceModifyState', {
      fromPage: comeType,
      business_status: business_status === '暂停营业' ? Business.paused : Business.open,
      suspend_business_reason,
      suspend_business_content,
    }),
  ),
  entry('deposit', () => navigate('SecurityDeposit', { fromPage: SellerType.shops })),
  entry('staffManagement', () => navigate('LocalECommerceStaffManagement', { comeType })),
]

/**
 * Lies outside the numbers that the other tasks use, so it matches no staff as long as `rule`
 * holds no -1.
 */
const OWNERS_ALONE = -1

/** Each with the right that it takes, as the `rule` of the staff numbers it. */
const tasksOf = (closeShop: () => void) => {
  // Takes its further parameters from `entry`, so a change to that signature carries over to each
  // task.
  const task = (right: number, ...rest: Parameters<typeof entry>) => ({ right, ...entry(...rest) })
  const openOrders = () => navigate('LocalECommerceShopOrder', { type: 0 })
  const openRefunds = () => navigate('LocalECommerceAfterSale', { type: 0, userStatus: 2 })
  // With something to call, a press on an address comes back from there.
  const openAddresses = () => navigate('TakeDeliveryAddressList', { callBackFn() {} })
  // The order here is the order on the card, since `filter` keeps it.
  return [
    task(10, 'liveBroadCastManagement', () => navigate('LocalECommerceLiveManagement')),
    task(3, 'activityManagement', () => navigate('LocalECommerceActivityManagement')),
    task(14, 'packageManage', () => navigate('LocalECommerceSuitManagement')),
    task(15, 'myCrowdfunding', () => navigate('LocalECommerceMyCrowdfunding')),
    task(2, 'goodManagement', () => navigate('LocalECommerceGoodsManagement', { comeType })),
    task(6, 'reviews', () => navigate('LCEvaluationManagement')),
    task(4, 'freightScheme', () => navigate('LocalECommerceShippingPlan')),
    task(11, 'coupon', () => navigate('LocalECommerceCouponManagement')),
    task(5, 'orderManagement', openOrders),
    task(7, 'afterSalesManagement', openRefunds),
    task(8, 'myDelivery', () => navigate('LocalECommerceMyDistribution')),
    task(OWNERS_ALONE, 'closeShop', closeShop),
    task(OWNERS_ALONE, 'sendAddress', openAddresses, 'senderAddress'),
    task(13, 'orderPreview', openOrders, 'senderAddress'),
    task(9, 'verificationRecord', () => navigate('LocalECommerceSuccessRecode'), 'senderAddress'),
  ]
}

const styles = StyleSheet.create({ none: { padding: SW(24) } })
