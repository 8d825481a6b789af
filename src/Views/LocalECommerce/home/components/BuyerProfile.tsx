import { Counters, Profile } from '@/components/basics/Profile'
import { useRealNameBadge } from '@/components/basics/useRealNameBadge'
import { Icon } from '@/components/media/Picture'
import { NavigationService } from '@/router/NavigationService'
import type { Id } from '@/utils/values'

const { navigate } = NavigationService

export interface BaseInfo {
  user_id: Id
  user_name: string
  user_pic: string
  coupon_num: Id
  cash_coupon_num: Id
  share_num: Id
  focus_num: Id
}

/** Who the buyer is and what they have gathered, for a coloured ground. */
export function BuyerProfile({ isSeller, ...me }: Partial<BaseInfo> & { isSeller: boolean }) {
  const badge = useRealNameBadge('/common/realName.png')
  return (
    <>
      <Profile
        picture={me.user_pic}
        name={me.user_name}
        badge={badge}
        end={
          isSeller && (
            <Icon aria-label="认证店铺" picture="/LocalECommerce/user/attestationShop.png" width={120} height={40} />
          )
        }
        line={['ID:', me.user_id]}
      />
      <Counters
        counters={[
          ['优惠券', me.coupon_num, () => navigate('LocalECommerceMyCoupons', { userStatus: 9 })],
          ['代金券', me.cash_coupon_num, () => navigate('LocalECommerceMyVoucher', { userStatus: 9 })],
          ['分享', me.share_num, () => navigate('MyShareList', { type: 1 })],
          ['关注店铺', me.focus_num, () => navigate('FocusStore')],
        ]}
      />
    </>
  )
}
