import { t } from '../../i18n'
import { screen, titled, unbuilt } from '../../router/routes'

export const ReachHomeRoute = {
  ReachHomeIndex: screen(() => import('./home/ReachHomeIndex'), { statusBarType: 2 }),
  ReachHomeMine: screen(() => import('./mine/ReachHomeMine'), {
    bottomMenuType: 'reachHomeBottomData',
    statusBarType: 1,
  }),
  ReachHomeNewMine: screen(() => import('./mine/ReachHomeNewMine'), {
    bottomMenuType: 'reachHomeBottomData',
    statusBarType: 1,
  }),
  ReachNearBy: screen(() => import('./lists/ReachNearBy'), titled(t('nearby'), 'reachHomeBottomData'), ['goods_type']),
  ReachHomeDomesticService: screen(() => import('./lists/ReachHomeDomesticService'), { statusBarType: 2 }, [
    'classify_id',
  ]),
  ReachHomeHotService: screen(() => import('./lists/ReachHomeHotService'), titled(t('popularServices')), [
    'collection_id',
  ]),
  ReachHomeNeedOrderDetail: screen(() => import('./needs/ReachHomeNeedOrderDetail'), { statusBarType: 2 }, [
    'order_id',
  ]),
  ReachHomeConfirmNeedOrderDetail: screen(
    () => import('./needs/ReachHomeConfirmNeedOrderDetail'),
    { statusBarType: 2 },
    ['need_id', 'shop_id'],
  ),
  ReachHomeClassifyList: screen(() => import('./categories/ReachHomeClassifyList'), {
    statusBarType: 2,
    fromLink: { firstClassify: false, secondClassify: false, backFirstClassify: false, backSecondClassify: false },
  }),
  ReachHomeClassifyNeedList: screen(() => import('./lists/ReachHomeClassifyNeedList'), { statusBarType: 2 }, [
    'goods_classify_2_id',
    'id',
  ]),
  ReachHomeHelpPage: screen(() => import('./home/ReachHomeHelpPage'), { statusBarType: 2 }),
  ReachHomeAddNeed: screen(() => import('./needs/ReachHomeAddNeed'), titled(t('add_need'))),
  ReachHomeShopHomepage: unbuilt({ statusBarType: 2 }),
  ReachHomeMyServiceShop: unbuilt<'shopStatus', 'refresh'>({ statusBarType: 1 }),
  ReachHomeAddressList: screen(() => import('./addresses/ReachHomeAddressList'), {
    ...titled(t('addressM')),
    fromLink: { callBackFn: false },
  }),
  ReachHomeAddressAdd: screen(() => import('./addresses/ReachHomeAddressAdd'), { statusBarType: 2 }, ['id']),
  ReachHomeStoryEntry: unbuilt<never, 'type'>(titled(t('storeInformation'))),
  ReachHomeUserShopDetail: screen(() => import('./shop/ReachHomeUserShopDetail'), { statusBarType: 1 }, ['shop_id']),
  ReachHomeServiceDetail: screen(() => import('./services/ReachHomeServiceDetail'), titled(t('detail')), [
    'service_id',
  ]),
  ReachHomeConfirmOrder: screen(() => import('./booking/ReachHomeConfirmOrder'), titled(t('confirmOrder')), [
    'service_id',
    'goods_spec_id',
    'goods_num',
  ]),
  ReachHomeServiceOrder: unbuilt<'type'>(titled(t('myOrder'))),
  ReachHomeShopOrder: unbuilt<'type'>(titled(t('orderManagement'))),
  ReachHomeDoorService: unbuilt<'type'>(titled(t('servicesOnCall'))),
  ReachHomeOrderDetail: unbuilt<'order_id' | 'userType', 'refresh'>({ statusBarType: 1 }),
  ReachHomeCancelOrder: unbuilt<'order_id', 'userStatus' | 'type'>(titled(t('cancelOrder'))),
  ReachHomeComplaint: unbuilt<'shop_id' | 'order_id' | 'onRefresh'>({ ...titled(t('complaint')), fromLink: false }),
  ReachHomeVerification: unbuilt<'order_id'>(titled(t('verificationCertificate'))),
  ReachHomeEvaluateGood: unbuilt<'order_id' | 'onRefresh', 'order_type'>({ ...titled(t('evaluate')), fromLink: false }),
  ReachHomeCheckEvaluate: unbuilt<'order_id'>(titled(t('review'))),
  ReachHomeHistory: screen(() => import('./kept/ReachHomeHistory'), titled(t('browsingHistory'))),
  ReachHomeCollect: screen(() => import('./kept/ReachHomeCollect'), titled(t('myCollect'))),
  ReachHomeCouponList: screen(() => import('./coupons/ReachHomeCouponList'), titled(t('coupons'))),
  ReachHomeCouponBoxDetail: screen(() => import('./coupons/ReachHomeCouponBoxDetail'), titled(t('coupons')), [
    'coupon_box_id',
  ]),
  ReachHomeActivityMan: unbuilt(titled(t('activityManagement'))),
  ReachHomeAddActivity: unbuilt(titled(t('addActivities'))),
  ReachHomeManGoods: unbuilt<'activity_id', 'user_auth' | 'shop_id' | 'titleText'>(titled(t('goodsManagement'))),
  ReachHomeSelectService: unbuilt<'scene', 'activity_id' | 'activity_type' | 'returnData'>(titled(t('selectGoods'))),
  ReachHomeCouponMan: unbuilt(titled(t('couponManagement'))),
  ReachHomeEvaluateMan: unbuilt(titled(t('EvaluationManagement'))),
  ReachHomePublishCoupon: unbuilt<'id' | 'returnData'>({ ...titled(t('publishCoupon')), fromLink: false }),
  ReachChangeGoodInfo: unbuilt<'activity_id' | 'activity_type' | 'goods_id' | 'fromPage' | 'id'>(
    titled(t('selectGoods')),
  ),
  ReachHomeFocusStore: screen(() => import('./mine/ReachHomeFocusStore'), titled(t('focusStore'))),
  ReachGoodEvaluate: screen(() => import('./services/ReachGoodEvaluate'), titled(t('serviceReviews')), ['service_id']),
}
