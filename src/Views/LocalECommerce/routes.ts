import { t } from '@/i18n'
import { screen, titled } from '@/router/routes'

export const LocalECommerce = {
  LocalECommerceHome: screen(() => import('./home/LocalECommerceHome'), titled(t('localECommerce'))),
  NewYearHome: screen(() => import('./home/NewYearHome'), { statusBarType: 2 }),
  LocalECommerceMine: screen(() => import('./home/LocalECommerceMine'), { statusBarType: 1 }),
  LocalECommerceMyOrder: screen(() => import('./orders/LocalECommerceMyOrder'), titled(t('myOrder')), ['type']),
  LocalECommerceShopOrder: screen(() => import('./orders/LocalECommerceShopOrder'), titled(t('orderManagement')), [
    'type',
  ]),
  LocalECommerceCancelOrder: screen(() => import('./orders/LocalECommerceCancelOrder'), titled(t('cancelOrder')), [
    'order_id',
  ]),
  LocalECommerceSelectGood: screen(
    () => import('./afterSale/LocalECommerceSelectGood'),
    { ...titled(t('selectGoods')), fromLink: false },
    ['order_id', 'type'],
  ),
  LocalECommerceSaleOrderDetail: screen(
    () => import('./afterSale/LocalECommerceSaleOrderDetail'),
    titled(t('details')),
    ['order_id', 'userStatus'],
  ),
  LocalECommerceEditAddress: screen(() => import('./addresses/LocalECommerceEditAddress'), {
    ...titled(t('modifyAddress')),
    fromLink: false,
  }),
  LocalECommerceCar: screen(
    () => import('./cart/LocalECommerceCar'),
    { statusBarType: 2, fromLink: { refreshBackData: false } },
    ['shop_id'],
  ),
  LocalECommerceMarket: screen(() => import('./market/LocalECommerceMarket'), titled(t('market')), ['goods_type']),
  LiveTeleCast: screen(() => import('./live/LiveTeleCast'), titled(t('liveTeleCast'), 'LocalECommerceBottomData')),
  // It turns the camera on, and puts the show on air.
  LocalECommerceLiveRoom: screen(() => import('./live/LocalECommerceLiveRoom'), { statusBarType: 2, fromLink: false }, [
    'live_id',
  ]),
  LocalECommerceLiveUserRoom: screen(() => import('./live/LocalECommerceLiveUserRoom'), { statusBarType: 1 }, [
    'live_id',
  ]),
  localECommerceGoodDetail: screen(() => import('./goods/GoodsDetail'), titled(t('goodDetail')), [
    'goods_id',
    'assistance_id',
  ]),
  localECommerceSponsoredDetail: screen(() => import('./assistance/SponsoredDetail'), titled(t('sponsoredDetail')), [
    'goods_id',
  ]),
  StoreEntrySelect: screen(() => import('./entry/StoreEntrySelect'), titled(t('storeEntrySelect')), ['entryShopType']),
  StoreEntry: screen(() => import('./entry/StoreEntry'), titled(t('storeInformation'))),
  BankingHours: screen(() => import('./entry/BankingHours'), { ...titled(t('bankingHours')), fromLink: false }),
  LocalECommerceMyShop: screen(() => import('./myShop/LocalECommerceMyShop'), { statusBarType: 1 }),
  LocalECommerceMyCoupons: screen(() => import('./coupons/LocalECommerceMyCoupons'), titled(t('myCoupon'))),
  LocalECommerceMyCollect: screen(() => import('./kept/LocalECommerceMyCollect'), titled(t('collectGood'))),
  LocalECommerceAddressAdd: screen(() => import('./addresses/LocalECommerceAddressAdd'), { statusBarType: 2 }, ['id']),
  LocalECommerceAddressList: screen(() => import('./addresses/LocalECommerceAddressList'), {
    ...titled(t('addressM')),
    fromLink: { callBackFn: false },
  }),
  LocalECommerceBrowsingHistory: screen(
    () => import('./kept/LocalECommerceBrowsingHistory'),
    titled(t('browsingHistory')),
  ),
  LocalECommerceNormalGood: screen(() => import('./market/LocalECommerceNormalGood'), titled(t('goodList')), [
    'collection_id',
    'type',
  ]),
  LocalECommerceConfirmOrder: screen(() => import('./checkout/LocalECommerceConfirmOrder'), titled(t('confirmOrder')), [
    'goods_id',
    'goods_num',
    'goods_spec_id',
    'assistance_id',
  ]),
  LocalECommerceConfirmCarOrder: screen(() => import('./checkout/LocalECommerceConfirmCarOrder'), {
    ...titled(t('confirmOrder')),
    fromLink: { onRefresh: false },
  }),
  LocalECommerceGoodsManagement: screen(
    () => import('./catalogue/LocalECommerceGoodsManagement'),
    titled(t('goodsManagement')),
    ['comeType'],
  ),
  LocalECommerceUserShopDetail: screen(() => import('./shop/ShopHome'), { statusBarType: 1 }, ['shop_id']),
  LocalECommerceCouponBoxDetail: screen(() => import('./coupons/LocalECommerceCouponBoxDetail'), titled(t('coupons')), [
    'coupon_box_id',
  ]),
  LocalECommerceGoodsEvaluate: screen(() => import('./goods/GoodsEvaluate'), titled(t('goodReviews')), ['goods_id']),
  LocalECommerceQuickTipsForTrading: screen(() => import('./snapshots/Snapshot'), titled(t('details'))),
  LocalECommerceQuickTipsForTradingList: screen(
    () => import('./snapshots/SnapshotList'),
    titled(t('QuickTipsForTrading')),
  ),
  FocusStore: screen(() => import('./market/FocusStore'), titled(t('focusStore'))),
  LocalECommerceShopOrderDetail: screen(() => import('./orders/LocalECommerceShopOrderDetail'), { statusBarType: 1 }, [
    'order_id',
  ]),
  LocalECommerceEditGoodsType: screen(() => import('./catalogue/LocalECommerceEditGoodsType'), { statusBarType: 1 }, [
    'id',
    'template_id',
  ]),
  LocalECommerceEditServiceType: screen(
    () => import('./catalogue/LocalECommerceEditServiceType'),
    { statusBarType: 1 },
    ['id', 'template_id'],
  ),
  LocalECommerceEditGoodsInfo: screen(() => import('./catalogue/LocalECommerceEditGoodsInfo'), {
    ...titled(t('goodDetail')),
    fromLink: false,
  }),
  LocalECommerceEditSpecs: screen(() => import('./catalogue/LocalECommerceEditSpecs'), {
    ...titled(t('SpecificationDetails')),
    fromLink: false,
  }),
  LCEvaluationManagement: screen(
    () => import('./evaluation/LCEvaluationManagement'),
    titled(t('EvaluationManagement')),
    ['comeType', 'id'],
  ),
  LocalECommercePublishCoupon: screen(
    () => import('./marketing/LocalECommercePublishCoupon'),
    titled(t('publishCoupon')),
    ['id'],
  ),
  LocalECommerceModifyState: screen(() => import('./myShop/LocalECommerceModifyState'), titled(t('modifyState')), [
    'fromPage',
  ]),
  LocalECommerceActivityManagement: screen(
    () => import('./activities/LocalECommerceActivityManagement'),
    titled(t('activityManagement')),
  ),
  LocalECommerceManagementGoods: screen(
    () => import('./activities/LocalECommerceManagementGoods'),
    titled(t('goodsManagement')),
    ['activity_id', 'shop_id'],
  ),
  LocalECommerceSelectGoods: screen(() => import('./picker/LocalECommerceSelectGoods'), {
    ...titled(t('selectGoods')),
    fromLink: false,
  }),
  LocalECommerceAddGoodActive: screen(
    () => import('./activities/LocalECommerceAddGoodActive'),
    titled(t('addActivities')),
  ),
  LocalECommerceChangeGoodInfo: screen(
    () => import('./activities/LocalECommerceChangeGoodInfo'),
    titled(t('selectGoods')),
    ['activity_id', 'goods_id', 'id'],
  ),
  LocalECommerceCouponList: screen(() => import('./coupons/LocalECommerceCouponList'), titled(t('coupons'))),
  LocalECommerceMyVoucher: screen(() => import('./coupons/LocalECommerceMyVoucher'), titled(t('myVoucher'))),
  LocalECommerceSeasonPass: screen(() => import('./suits/SeasonPass'), titled(t('seasonPass')), ['goods_id']),
  LocalECommerceMyCrowdfunding: screen(
    () => import('./catalogue/LocalECommerceMyCrowdfunding'),
    titled(t('raiseList')),
  ),
  LocalECommerceRaiseDetail: screen(() => import('./crowdfunding/RaiseDetail'), titled(t('raiseDetail')), ['goods_id']),
  LocalECommerceShippingPlan: screen(() => import('./freight/LocalECommerceShippingPlan'), titled(t('shippingPlan'))),
  LocalECommerceEditFreightScheme: screen(
    () => import('./freight/LocalECommerceEditFreightScheme'),
    titled(t('editFreightScheme')),
    ['freight_id'],
  ),
  LocalECommerceCouponManagement: screen(
    () => import('./marketing/LocalECommerceCouponManagement'),
    titled(t('couponManagement')),
  ),
  // After a reload it would read the code in view once more.
  LocalECommerceWriteOffQRCode: screen(() => import('./counter/LocalECommerceWriteOffQRCode'), {
    ...titled(t('verificationCertificate')),
    fromLink: false,
  }),
  LocalECommerceSuccessCancel: screen(
    () => import('./counter/LocalECommerceSuccessCancel'),
    { statusBarType: 2, fromLink: false },
    ['goods_code', 'type'],
  ),
  LocalECommerceStaffManagement: screen(
    () => import('./staff/LocalECommerceStaffManagement'),
    titled(t('staffManagement')),
    ['comeType'],
  ),
  LocalECommerceSetLimits: screen(() => import('./staff/LocalECommerceSetLimits'), titled(t('setLimits')), [
    'comeType',
    'role_id',
  ]),
  LocalECommerceSuccessRecode: screen(
    () => import('./counter/LocalECommerceSuccessRecode'),
    titled(t('merchantPageVerificationRecord')),
  ),
  LocalECommerceWriteOffRecordsList: screen(
    () => import('./counter/LocalECommerceWriteOffRecordsList'),
    titled(t('verificationRecord')),
    ['order_id'],
  ),
  LocalECommerceSuitManagement: screen(
    () => import('./suits/LocalECommerceSuitManagement'),
    titled(t('suitManagement')),
  ),
  LocalECommerceAddSuit: screen(() => import('./suits/LocalECommerceAddSuit'), { statusBarType: 2 }, ['id']),
  LocalECommerceMyDistribution: screen(
    () => import('./deliveries/LocalECommerceMyDistribution'),
    titled(t('myDistribution')),
  ),
  LocalECommerceDeliveryDetail: screen(
    () => import('./deliveries/LocalECommerceDeliveryDetail'),
    { statusBarType: 2 },
    ['order_id'],
  ),
  LocalECommerceLiveManagement: screen(
    () => import('./live/LocalECommerceLiveManagement'),
    titled(t('liveManagement')),
  ),
  LocalECommerceOpenLivedetails: screen(() => import('./live/LocalECommerceOpenLivedetails'), {
    ...titled(t('openLivedetailsPage')),
    fromLink: false,
  }),
  LocalECommerceLiveDetail: screen(() => import('./live/LocalECommerceLiveDetail'), { statusBarType: 2 }, ['live_id']),
  LocalECommerceSetLive: screen(() => import('./live/LocalECommerceSetLive'), titled(t('setLive')), ['id']),
  LocalECommerceOrderDetail: screen(() => import('./orders/LocalECommerceOrderDetail'), { statusBarType: 1 }, [
    'order_id',
  ]),
  LocalECommerceWriteOffOrderDetail: screen(
    () => import('./writeOff/LocalECommerceWriteOffOrderDetail'),
    { statusBarType: 2 },
    ['order_id'],
  ),
  LocalECommerceEvaluate: screen(() => import('./evaluation/LocalECommerceEvaluate'), titled(t('evaluate')), [
    'order_id',
  ]),
  LocalECommerceVerificationCertificate: screen(
    () => import('./writeOff/LocalECommerceVerificationCertificate'),
    titled(t('verificationCertificate')),
    ['order_goods_id'],
  ),
  LocalECommerceReview: screen(() => import('./evaluation/LocalECommerceReview'), titled(t('review')), ['order_id']),
  LocalECommerceAfterSale: screen(() => import('./afterSale/LocalECommerceAfterSale'), titled(t('afterSale')), [
    'userStatus',
    'type',
  ]),
  LocalECommerceComplaint: screen(
    () => import('./afterSale/LocalECommerceComplaint'),
    { ...titled(t('complaint')), fromLink: false },
    ['shop_id', 'order_id'],
  ),
  LocalECommerceService: screen(() => import('./afterSale/LocalECommerceService'), { statusBarType: 2 }, [
    'order_id',
    'order_goods_ids',
  ]),
  LocalECommerceRoleManagement: screen(
    () => import('./staff/LocalECommerceRoleManagement'),
    titled(t('roleManagement')),
    ['comeType'],
  ),
  VerificationLottery: screen(() => import('./writeOff/VerificationLottery'), { statusBarType: 2, fromLink: false }, [
    'activity_id',
    'goods_id',
    'order_id',
  ]),
}
