/*
 * Builds the seller's page of a home-service shop from three loads: the shop's details, who the
 * user is in it, and how its entry stands. The identity alone settles which menus appear, and the
 * entry alone drives `useDues`, so neither has to wait for the other. Whatever `useDues` settles
 * ends in `reload`, or in leaving the page.
 */
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { useLoad } from '@/hooks/useLoad'
import { NavigationService } from '@/router/NavigationService'
import type { ShopEntry } from '@/utils/shopEntry'
import { int, isOne, listOf, type Id } from '@/utils/values'
import { serviceShop } from '../components/shopKinds'
import { SellerHome } from './SellerHome'
import { SellerMenus, settingsOf, task, useClosing } from './SellerMenus'
import type { SellerShop } from './SellerShop'
import { useDues } from './useDues'

const { navigate } = NavigationService
const { comeType } = serviceShop

interface Identity {
  /** 1: the user owns the shop, 2: works there. */
  is_family_shop?: Id
  /**
   * The rights of staff, read only while `is_family_shop` is 2.
   */
  rule_list?: Id[]
}

/** The shop for home services that somebody runs. */
export default function ReachHomeMyServiceShop() {
  const shop = useLoad(() => FamilyEntryApi.getShopDetailInfo<SellerShop>({ type: 2 }), [], { onReturn: true })
  const identity = useLoad(() => FamilyClassifyApi.getShopIdentity<Identity>(), [], { onReturn: true })
  const entry = useLoad(() => FamilyClassifyApi.getFamilyShopExamineStatus<ShopEntry>(), [], { onReturn: true })
  function reload() {
    shop.reload()
    identity.reload()
    entry.reload()
  }
  useDues(serviceShop, entry.data, reload)
  const { state, deposit, staff } = settingsOf(serviceShop, shop.data)
  // Made on each render, as the form needs the `entry_type` that the details have brought by then.
  const openForm = () => navigate('ReachHomeStoryEntry', { type: shop.data.entry_type, editType: 1 })
  // Its right is 1, not `OWNERS_ALONE`, so it is the one setting that staff can be given: with 1
  // in `rule_list` their card of settings holds just this.
  const correct = { ...task(1, 'editProfile', openForm), icon: '/home/Mine/more_5.png' } // the menu's own has no pencil
  const close = useClosing(serviceShop)
  const { is_family_shop, rule_list } = identity.data

  return (
    <SellerHome
      kind={serviceShop}
      shop={shop}
      rights={identity}
      reload={reload}
      offers="服务种类"
      licences={shop.data.qualification}
    >
      <SellerMenus
        settings={[state, correct, deposit, staff]}
        tasks={[...TASKS, close]}
        isOwner={isOne(is_family_shop)}
        rights={int(is_family_shop) === STAFF ? listOf(rule_list).map(int) : []}
      />
    </SellerHome>
  )
}

/**
 * Anybody else gets an empty list of rights. An owner needs none, and who is neither sees the hint
 * to ask the owner.
 */
const STAFF = 2

/**
 * These rights are numbered apart from those of a goods shop: 4 opens the activities here, but the
 * freight there.
 */
const TASKS = [
  task(3, 'serviceManagement', () => navigate('LocalECommerceGoodsManagement', { comeType }), 'goodManagement'),
  task(4, 'activityManagement', () => navigate('ReachHomeActivityMan')),
  task(2, 'coupon', () => navigate('ReachHomeCouponMan')),
  task(6, 'orderManagement', () => navigate('ReachHomeShopOrder', { type: 0 })),
  task(5, 'reviews', () => navigate('ReachHomeEvaluateMan')),
  task(7, 'servicesOnCall', () => navigate('ReachHomeDoorService', { type: 0 }), 'myDelivery'),
]
