/*
 * Draws the user's page from two separate loads: one tells who they are and what they have, the
 * other how their application for a shop stands. The second decides on the provider's mark, the
 * invitation to open a shop and the extra menu entry. The counters and the menu then lead to other
 * screens.
 */
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { CentreBody, CentreMenu } from '@/components/basics/CentreCard'
import { ImgContent } from '@/components/basics/Placeholders'
import { Counters, Profile, UserCentre } from '@/components/basics/Profile'
import { ShopInvitation } from '@/components/basics/ShopInvitation'
import { enterHomeShop } from '@/components/links/enterShop'
import { Icon } from '@/components/media/Picture'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { UserStatus } from '@/utils/numberings'
import { runsShop, type ShopEntry } from '@/utils/shopEntry'
import { isOne } from '@/utils/values'
import type { Customer } from './Customer'

const { navigate } = NavigationService

/**
 * Builds one menu item. The picture is a bare file name: 'coupons' becomes
 * /LocalECommerce/user/coupons.png.
 */
const entry = (name: string, picture: string, open: () => void) => ({
  name,
  picture: `/LocalECommerce/user/${picture}.png`,
  width: 30,
  open,
})

/**
 * Built once, when the module loads, so t gives the names at that moment. The entry for the shop
 * is not here, because it depends on the user and is put in front while rendering.
 */
const MENU = [
  entry(t('myOrder'), 'myShop', () => navigate('ReachHomeServiceOrder', { type: 0 })),
  entry(t('collectionService'), 'collectGood', () => navigate('ReachHomeCollect')),
  entry(t('browsingHistory'), 'browsingHistory', () => navigate('ReachHomeHistory')),
  entry(t('addressM'), 'addressManager', () => navigate('ReachHomeAddressList', { type: 1, comeType: 2 })),
  entry(t('coupons'), 'coupons', () => navigate('ReachHomeCouponList')),
]

const BADGE = { picture: '/common/realName.png', 'aria-label': '已实名' }

/** The user's own page of the line: a customer's or, with the way to their shop, a provider's. */
export default function ReachHomeMine() {
  // The fields of me.data are taken out on the first render too, before an answer is there, so
  // useLoad must have an object in data from the start.
  const me = useLoad(() => FamilyEntryApi.getUserBaseInfo<Customer>(), [], { onReturn: true })
  const shop = useLoad(() => FamilyClassifyApi.getFamilyShopExamineStatus<ShopEntry>(), [], { onReturn: true })
  const act = useAction()
  // Decides on the provider's mark and the invitation. The menu goes by hasShop, which is wider:
  // with staff_status 1 and no shop of their own, a user gets the shop entry and still sees the
  // invitation.
  const isProvider = runsShop(shop.data)
  // Staff who have applied for a shop of their own still work in the other one.
  const hasShop = isProvider || isOne(shop.data.staff_status)
  const { user_pic, username, user_id, is_auth, coupon_num, user_score, share_num, focus_num } = me.data

  const openShop = () => navigate('ReachHomeMyServiceShop')

  // CentreBody follows the shop's load unless the user's has failed, in which case it gets that
  // one, so either failure can reach it. The invitation waits for the state 'ready', so that it is
  // not offered before the answer shows whether the user has a shop already.
  return (
    <UserCentre>
      <Profile
        picture={user_pic}
        name={username}
        badge={isOne(is_auth) && BADGE}
        end={
          isProvider && (
            <Icon aria-label="认证店铺" picture="/LocalECommerce/user/attestationShop.png" width={120} height={40} />
          )
        }
        line={['ID：', user_id]}
      />
      <Counters
        counters={[
          ['优惠券', coupon_num, () => navigate('LocalECommerceMyCoupons', { userStatus: UserStatus.homeServices })],
          ['用户积分', user_score, () => navigate('BenefitsIntegral')],
          ['分享', share_num, () => navigate('MyShareList', { type: 2 })],
          ['关注店铺', focus_num, () => navigate('ReachHomeFocusStore')],
        ]}
      />
      <CentreBody me={me.state === 'failed' ? me : shop}>
        {shop.state === 'loading' && <ImgContent width={690} height={140} radius={16} />}
        {shop.state === 'ready' && !isProvider && <ShopInvitation onPress={() => act(enterHomeShop)} />}
        <CentreMenu list={hasShop ? [entry(t('myShop'), 'myShop', openShop), ...MENU] : MENU} />
      </CentreBody>
    </UserCentre>
  )
}
