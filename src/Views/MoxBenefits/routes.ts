/*
 * Maps the route names of the benefits pages to their screens. Each page is imported inside a
 * function, so its module is not pulled in together with this table. Most entries pair that loader
 * with a title, and some add a list of parameter names; the pages that set `statusBarType`
 * themselves go without `titled`.
 */
import { t } from '@/i18n'
import { screen, titled } from '@/router/routes'

/**
 * The keys are the names that `navigate` is called with, as the points tasks do with
 * 'Advertisement', so renaming one means changing its callers too. The titles are translated while
 * this object is built, once on import, and not again at each visit. Parameter names have to keep
 * the exact spelling that the callers use.
 */
export const MoxBenefitsRouter = {
  MoxBenefitsIndex: screen(() => import('./home/MoxBenefitsIndex'), titled(t('OvaniBenefits'), 'benefitsBottomData')),
  MoxBenefitsMine: screen(() => import('./home/MoxBenefitsMine'), {
    bottomMenuType: 'benefitsBottomData',
    statusBarType: 1,
  }),
  BenefitsRedeem: screen(() => import('./exchange/BenefitsRedeem'), titled(t('redemptionCenter')), [
    'isMy',
    'activity_type',
    'activity_id',
  ]),
  BenefitsIntegral: screen(() => import('./points/BenefitsIntegral'), titled(t('integral'))),
  BenefitsCoupon: screen(() => import('./coupons/BenefitsCoupon'), titled(t('coupon'))),
  BenefitsVoucher: screen(() => import('./coupons/BenefitsVoucher'), titled(t('voucher'))),
  BenefitsExchangeOrder: screen(() => import('./coupons/BenefitsExchangeOrder'), titled(t('exchange'))),
  BenefitsGoodDetail: screen(() => import('./exchange/BenefitsGoodDetail'), titled(t('goodDetail')), [
    'exchange_id',
    'goods_id',
  ]),
  MoreWelfare: screen(() => import('./coupons/MoreWelfare'), titled(''), ['type']),
  CouponProducts: screen(() => import('./coupons/CouponProducts'), titled(t('toUse')), ['coupon_id', 'type']),
  ConfirmOrder: screen(() => import('./exchange/ConfirmOrder'), titled(t('confirmOrder')), [
    'exchange_id',
    'id',
    'isActiviy',
    'isReceive',
  ]),
  ExchangeOrderList: screen(() => import('./orders/ExchangeOrderList'), titled(t('orderManagement'))),
  ExchangeOrderInfo: screen(() => import('./orders/ExchangeOrderInfo'), { statusBarType: 1 }, ['order_id']),
  Advertisement: screen(() => import('./points/Advertisement'), { ...titled(t('Advertisement')), fromLink: false }),
  ActiveWebview: screen(() => import('./activities/ActiveWebview'), titled(t('activity')), [
    'type',
    'log_id',
    'give_coupon_id',
  ]),
  ActivityGoodsInfo: screen(() => import('./exchange/ActivityGoodsInfo'), titled(t('goodDetail')), [
    'id',
    'activity_type',
    'activity_id',
  ]),
  BenefitsVerification: screen(() => import('./orders/BenefitsVerification'), titled(t('verificationCertificate')), [
    'order_goods_id',
  ]),
  BonusWithdrawal: screen(() => import('./points/BonusWithdrawal'), titled(t('Withdrawal'))),
}
