import { t } from '../../i18n'
import { screen, titled, unbuilt } from '../../router/routes'

export const MoxBenefitsRouter = {
  MoxBenefitsIndex: unbuilt(titled(t('OvaniBenefits'), 'benefitsBottomData')),
  MoxBenefitsMine: unbuilt({ bottomMenuType: 'benefitsBottomData', statusBarType: 1 }),
  BenefitsRedeem: screen(() => import('./exchange/BenefitsRedeem'), titled(t('redemptionCenter')), [
    'isMy',
    'activity_type',
    'activity_id',
  ]),
  BenefitsIntegral: unbuilt(titled(t('integral'))),
  BenefitsCoupon: unbuilt(titled(t('coupon'))),
  BenefitsVoucher: screen(() => import('./coupons/BenefitsVoucher'), titled(t('voucher'))),
  BenefitsExchangeOrder: unbuilt(titled(t('exchange'))),
  BenefitsGoodDetail: screen(() => import('./exchange/BenefitsGoodDetail'), titled(t('goodDetail')), [
    'exchange_id',
    'goods_id',
  ]),
  MoreWelfare: unbuilt<'type'>(titled('')),
  CouponProducts: unbuilt<'coupon_id' | 'shop_or_family', 'type' | 'tip'>(titled(t('toUse'))),
  ConfirmOrder: screen(() => import('./exchange/ConfirmOrder'), titled(t('confirmOrder')), [
    'exchange_id',
    'id',
    'isActiviy',
    'isReceive',
  ]),
  ExchangeOrderList: unbuilt(titled(t('orderManagement'))),
  ExchangeOrderInfo: unbuilt<'order_id', 'refresh'>({ statusBarType: 1 }),
  Advertisement: unbuilt<'list'>({ ...titled(t('Advertisement')), fromLink: false }),
  ActiveWebview: unbuilt<'type', 'log_id' | 'give_coupon_id'>(titled(t('activity'))),
  ActivityGoodsInfo: screen(() => import('./exchange/ActivityGoodsInfo'), titled(t('goodDetail')), [
    'id',
    'activity_type',
    'activity_id',
  ]),
  BenefitsVerification: unbuilt<'order_goods_id'>(titled(t('verificationCertificate'))),
  BonusWithdrawal: unbuilt(titled(t('Withdrawal'))),
}
