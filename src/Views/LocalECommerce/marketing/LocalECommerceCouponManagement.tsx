import { View } from 'react-native'
import { tellFailure } from '@/api/client/ApiClient'
import { ShopManageApi } from '@/api/ShopManageApi'
import { TopTabList } from '@/components/bars/tabs'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { confirm } from '@/components/dialogs/confirm'
import { CardList } from '@/components/lists/CardList'
import { useAction } from '@/hooks/useAction'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { useToggle } from '@/hooks/useToggle'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { CouponPublisher } from '@/utils/numberings'
import type { Id } from '@/utils/values'
import { NEW, shopKindOf } from '../components/shopKinds'
import { ShopCouponCard, ShopCouponSkeleton, type ShopCoupon } from './ShopCouponCard'

const PUBLISHERS = [
  { type_id: CouponPublisher.platform, type_name: t('platformCoupon') },
  { type_id: CouponPublisher.shop, type_name: t('myCoupon') },
]

const ALL = 0
const IN_REVIEW = 3
const STATES = [
  { type_id: 1, type_name: '已上架' },
  { type_id: IN_REVIEW, type_name: '审核中' },
  { type_id: 4, type_name: '审核未通过' },
  { type_id: 2, type_name: '已下架' },
]

const AGREEMENT = { name: '提示', cancleText: '取消', sureText: '确认' }

interface Params {
  comeType?: Id
  /** It begins where a coupon stands that the shop has just added. */
  isNew?: boolean
}

/** The coupons that a shop gives away, and those of the platform that it may join. */
export default function LocalECommerceCouponManagement({ comeType, isNew }: Params) {
  const { marketing, mixesCoupons, pages } = shopKindOf(comeType)
  const states = mixesCoupons ? [{ type_id: ALL, type_name: '全部' }, ...STATES] : STATES
  const [filter, change] = useFilter<{ publish_type: number; status: number }>(
    isNew
      ? { publish_type: CouponPublisher.shop, status: IN_REVIEW }
      : { publish_type: CouponPublisher.platform, status: states[0].type_id },
  )
  const { publish_type, status } = filter.fields
  const isOwn = publish_type === CouponPublisher.shop
  const isNarrowed = isOwn || !mixesCoupons
  const coupons = usePagedList(
    (page, limit) =>
      marketing.getShopCouponList<ShopCoupon[]>({
        page,
        limit,
        ...filter.fields,
        ...(!isNarrowed && { status: ALL }),
      }),
    [marketing, filter, isNarrowed],
    { id: 'coupon_id' },
  )
  const act = useAction()
  const remove = useRemoval(coupons)
  const toggle = useToggle()

  const changeStatus = (coupon: ShopCoupon) =>
    toggle(
      { data: coupon, patch: (news) => coupons.patchRow(coupon, news), reload: coupons.refresh },
      'status',
      (to) => ShopManageApi.disEnableCoupon({ coupon_id: coupon.coupon_id, status: to }),
      (_, { msg }) => {
        toast(msg)
        if (!mixesCoupons) coupons.removeRow(coupon) // it now stands under another state
      },
    )
  const toDel = (coupon: ShopCoupon) =>
    remove(
      coupon,
      () => ShopManageApi.delShopCoupon({ coupon_id: coupon.coupon_id }),
      ({ msg }) => toast(msg),
    )
  const addToShop = ({ coupon_id, shop_ratio }: ShopCoupon) =>
    act(
      async () =>
        (await confirm(`是否同意承担该优惠券${shop_ratio}%的优惠价格`, AGREEMENT)) &&
        marketing.addShopPlatformCoupon({ coupon_id }),
      ({ msg }) => {
        toast(msg)
        coupons.refresh()
      },
      (refusal) => {
        tellFailure(refusal)
        coupons.refresh()
      },
    )

  return (
    <CardList
      {...coupons}
      bar={
        <View>
          <TopTabList
            TopTabList={PUBLISHERS}
            activeIndex={publish_type}
            handleClick={(to) => change({ publish_type: to })}
          />
          {isNarrowed && (
            <TopTabList TopTabList={states} activeIndex={status} handleClick={(to) => change({ status: to })} />
          )}
        </View>
      }
      skeleton={<ShopCouponSkeleton />}
      draw={(coupon) => <ShopCouponCard content={coupon} {...{ changeStatus, toDel, addToShop }} />}
    >
      {isOwn && (
        <GuardedButton title={t('add')} uploadTo={() => NavigationService.navigate(pages.coupon, { id: NEW })} />
      )}
    </CardList>
  )
}
