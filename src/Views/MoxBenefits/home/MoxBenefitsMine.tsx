/*
 * Shows the user's own page of the benefits section: a head with picture, name and id, and below
 * it a menu of links. The user and the write-off right are loaded side by side, and neither
 * request waits for the other. The second one only decides whether the menu gets one more entry at
 * its end.
 */
import { BenefitsApi } from '@/api/BenefitsApi'
import { CommonApi } from '@/api/CommonApi'
import { CentreBody, CentreMenu } from '@/components/basics/CentreCard'
import { Profile, UserCentre } from '@/components/basics/Profile'
import { useRealNameBadge } from '@/components/basics/useRealNameBadge'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { WriteOffKind } from '@/utils/numberings'
import { isOne, type Id } from '@/utils/values'

/**
 * Taken off its object, so `navigate` has to work without `this`.
 */
const { navigate } = NavigationService

interface BenefitsUser {
  user_pic: string
  user_name: string
  user_id: Id
}

/**
 * Pictures share the width 28 and differ in height, so only the height is passed.
 */
const entry = (name: string, picture: string, height: number, open: () => void) => ({
  name,
  picture,
  width: 28,
  height,
  open,
})

/**
 * Built once when the module loads, so each `t()` caption keeps the text it had at that moment.
 */
const ENTRIES = [
  entry(t('integral'), '/moxBenefits/myIntegral.png', 30, () => navigate('BenefitsIntegral')),
  entry(t('coupon'), '/moxBenefits/myCoupon.png', 24, () => navigate('BenefitsCoupon')),
  entry(t('voucher'), '/moxBenefits/voucherIcon.png', 28, () => navigate('BenefitsVoucher')),
  entry(t('ExchangeOrder'), '/moxBenefits/ExchangeOrder.png', 26, () => navigate('ExchangeOrderList')),
  entry('我的奖品', '/common/present.png', 26, () => navigate('BenefitsRedeem', { isMy: 1 })),
]

/** For who works where gifts are handed out. */
const WRITE_OFF = entry('核销', '/moxBenefits/user/jifenScan.png', 26, () =>
  navigate('LocalECommerceWriteOffQRCode', { type: WriteOffKind.benefits }),
)

const UNPROVED = { picture: '/moxBenefits/no_realName.png', 'aria-label': '未实名' }

export default function MoxBenefitsMine() {
  const me = useLoad(() => BenefitsApi.userInfo<BenefitsUser>(), [])
  const badge = useRealNameBadge('/moxBenefits/realNameIcon.png', UNPROVED)
  // Kept apart from `me`: `CentreBody` is handed `me` alone, while this answer merely switches
  // between the two lists.
  const rights = useLoad(() => CommonApi.getUserWriteOffInfo<{ is_write_off: Id }>(), [])
  const { user_pic, user_name, user_id } = me.data
  return (
    <UserCentre>
      <Profile picture={user_pic} name={user_name} badge={badge} line={['ID：', user_id]} />
      <CentreBody me={me}>
        <CentreMenu list={isOne(rights.data.is_write_off) ? [...ENTRIES, WRITE_OFF] : ENTRIES} />
      </CentreBody>
    </UserCentre>
  )
}
