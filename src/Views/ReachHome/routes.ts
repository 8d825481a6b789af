/*
 * Maps the names of the home services' screens to their modules, each with its options and, for
 * some, a list of parameter names. The modules are behind dynamic `import()`s, so this table can
 * be loaded without running the code of the screens. Several screens belong to
 * '@/Views/LocalECommerce'. Those that must be told that they work for services are wrapped in
 * `ofServices`, the others are used as they are. Titles are translated by `t` while this module is
 * evaluated, so the language has to be settled before that.
 */
import { t } from '@/i18n'
import { screen, titled, type Route } from '@/router/routes'

/** A shop for home services is run on the screens of the shops for goods: their `comeType` says so. */
const ofServices = <Params>({ screen: load, ...route }: Route<Params>): Route<Params> => ({
  ...route,
  // Replaces the route's loader by one that loads the same module and answers in the same shape,
  // an object with a `default`. Whoever loads a route therefore can't tell a wrapped one from a
  // plain one. Nothing is loaded before this is called, and the title and the other options were
  // already copied above by `...route`.
  async screen() {
    // The `!` relies on the route having a loader. Each one wrapped below is built by `screen`
    // around an `import()`; a route without a loader would fail here, when it is opened, and not
    // at compile time.
    const { default: Screen } = await load!()
    // `comeType` comes after `...params`, so it is 2 even if the parameters bring another.
    // `Screen` is called as a plain function and not rendered as an element: its hooks then count
    // as the wrapper's own, and it has to be a function component. A class, or what `memo` or
    // `forwardRef` returns, couldn't be called like this.
    return { default: (params) => Screen({ ...params, comeType: 2 }) }
  },
})

/**
 * The keys are the names that `navigate` is given, so renaming one means changing its callers,
 * such as `ReachHomeOrderDetail` in `ServiceOrderCard`. The list after the options needn't hold
 * everything that a screen is passed: `ReachHomeCancelOrder` names only `order_id`, while its
 * button sends `userStatus` and `type` as well. Keep each path a literal inside its own
 * `import()`, since a bundler has to find the modules without running the code.
 */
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
  ReachHomeShopHomepage: screen(() => import('./shop/ReachHomeShopHomepage'), { statusBarType: 2 }),
  ReachHomeMyServiceShop: screen(() => import('@/Views/LocalECommerce/myShop/ReachHomeMyServiceShop'), {
    statusBarType: 1,
  }),
  ReachHomeAddressList: screen(() => import('./addresses/ReachHomeAddressList'), {
    ...titled(t('addressM')),
    fromLink: { callBackFn: false },
  }),
  ReachHomeAddressAdd: screen(() => import('./addresses/ReachHomeAddressAdd'), { statusBarType: 2 }, ['id']),
  ReachHomeStoryEntry: screen(
    () => import('@/Views/LocalECommerce/entry/ReachHomeStoryEntry'),
    titled(t('storeInformation')),
    ['type'],
  ),
  ReachHomeUserShopDetail: screen(() => import('./shop/ReachHomeUserShopDetail'), { statusBarType: 1 }, ['shop_id']),
  ReachHomeServiceDetail: screen(() => import('./services/ReachHomeServiceDetail'), titled(t('detail')), [
    'service_id',
  ]),
  ReachHomeConfirmOrder: screen(() => import('./booking/ReachHomeConfirmOrder'), titled(t('confirmOrder')), [
    'service_id',
    'goods_spec_id',
    'goods_num',
  ]),
  ReachHomeServiceOrder: screen(() => import('./orders/ReachHomeServiceOrder'), titled(t('myOrder')), ['type']),
  ReachHomeShopOrder: screen(() => import('./orders/ReachHomeShopOrder'), titled(t('orderManagement')), ['type']),
  ReachHomeDoorService: screen(() => import('./orders/ReachHomeDoorService'), titled(t('servicesOnCall')), ['type']),
  ReachHomeOrderDetail: screen(() => import('./orders/ReachHomeOrderDetail'), { statusBarType: 1 }, [
    'order_id',
    'userType',
  ]),
  ReachHomeCancelOrder: screen(() => import('./orders/ReachHomeCancelOrder'), titled(t('cancelOrder')), ['order_id']),
  ReachHomeComplaint: screen(() => import('./orders/ReachHomeComplaint'), titled(t('complaint')), [
    'shop_id',
    'order_id',
  ]),
  ReachHomeVerification: screen(() => import('./orders/ReachHomeVerification'), titled(t('verificationCertificate')), [
    'order_id',
  ]),
  ReachHomeEvaluateGood: screen(() => import('./orders/ReachHomeEvaluateGood'), titled(t('evaluate')), ['order_id']),
  ReachHomeCheckEvaluate: screen(() => import('./orders/ReachHomeCheckEvaluate'), titled(t('review')), ['order_id']),
  ReachHomeHistory: screen(() => import('./kept/ReachHomeHistory'), titled(t('browsingHistory'))),
  ReachHomeCollect: screen(() => import('./kept/ReachHomeCollect'), titled(t('myCollect'))),
  ReachHomeCouponList: screen(() => import('./coupons/ReachHomeCouponList'), titled(t('coupons'))),
  ReachHomeCouponBoxDetail: screen(() => import('./coupons/ReachHomeCouponBoxDetail'), titled(t('coupons')), [
    'coupon_box_id',
  ]),
  ReachHomeActivityMan: ofServices(
    screen(
      () => import('@/Views/LocalECommerce/activities/LocalECommerceActivityManagement'),
      titled(t('activityManagement')),
    ),
  ),
  ReachHomeAddActivity: ofServices(
    screen(() => import('@/Views/LocalECommerce/activities/LocalECommerceAddGoodActive'), titled(t('addActivities'))),
  ),
  ReachHomeManGoods: ofServices(
    screen(
      () => import('@/Views/LocalECommerce/activities/LocalECommerceManagementGoods'),
      titled(t('goodsManagement')),
      ['activity_id', 'shop_id'],
    ),
  ),
  ReachHomeSelectService: screen(() => import('@/Views/LocalECommerce/picker/ReachHomeSelectService'), {
    ...titled(t('selectGoods')),
    fromLink: { returnData: false },
  }),
  ReachHomeCouponMan: ofServices(
    screen(
      () => import('@/Views/LocalECommerce/marketing/LocalECommerceCouponManagement'),
      titled(t('couponManagement')),
    ),
  ),
  ReachHomeEvaluateMan: ofServices(
    screen(() => import('@/Views/LocalECommerce/evaluation/LCEvaluationManagement'), titled(t('EvaluationManagement'))),
  ),
  ReachHomePublishCoupon: ofServices(
    screen(() => import('@/Views/LocalECommerce/marketing/LocalECommercePublishCoupon'), titled(t('publishCoupon')), [
      'id',
    ]),
  ),
  ReachChangeGoodInfo: ofServices(
    screen(() => import('@/Views/LocalECommerce/activities/LocalECommerceChangeGoodInfo'), titled(t('selectGoods')), [
      'activity_id',
      'goods_id',
      'id',
    ]),
  ),
  ReachHomeFocusStore: screen(() => import('./mine/ReachHomeFocusStore'), titled(t('focusStore'))),
  ReachGoodEvaluate: screen(() => import('./services/ReachGoodEvaluate'), titled(t('serviceReviews')), ['service_id']),
}
