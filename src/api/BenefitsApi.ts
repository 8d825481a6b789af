import { post, postOnce } from './client/operation'

export const BenefitsApi = {
  // Used across the app
  doTheTask: post<'type' | 'target' | 'other_id' | 'house_type'>('common/doTheTask'),
  addShareLog: post<'activity_id' | 'activity_type' | 'share_link_id'>('welfare/addShareLog'),

  // Points, tasks and withdrawals
  userInfo: post('welfare/getMyBaseInfo'),
  integralInfo: post('ovaniBenefits/getIntegralDetail'),
  integralList: post<'page' | 'limit'>('welfare/getUserIntegralLogList'),
  integralDesc: post('welfare/integralDesc'),
  integralSystemInfo: post('welfare/integralSystemInfo'),
  getRoutineTaskList: post('welfare/getRoutineTaskList'),
  getTimeLimitTaskList: post('welfare/getTimeLimitTaskList'),
  integralMoneyList: post('welfare/integralMoneyList'),
  integralWithdraw: postOnce<'money_id'>('welfare/integralWithdraw'),
  withdrawMoneyDetail: post('welfare/withdrawMoneyDetail'),
  recommendShareList: post<string>('welfare/recommendShareList'),
  txRuleInfo: post('welfare/txRuleInfo'),
  activityRuleInfo: post('welfare/activityRuleInfo'),

  // Coupons and vouchers
  couponList: post<'page' | 'limit' | 'receive_type'>('welfare/getIndexCouponList'),
  voucherList: post<'page' | 'limit'>('welfare/getIndexCashList'),
  myCouponList: post<'page' | 'limit' | 'coupon_status'>('welfare/getMyCouponList'),
  myVoucherList: post<'page' | 'limit' | 'coupon_status'>('welfare/getMyCashCouponList'),
  getUseCouponGoodsList: post<'coupon_id' | 'page' | 'limit' | 'order' | 'keywords'>('welfare/getUseCouponGoodsList'),
  getUseCashCouponGoodsList: post<'coupon_id' | 'page' | 'limit' | 'order' | 'keywords'>('welfare/getUseCashCouponGoodsList'),
  buyCashCoupon: postOnce<'cash_coupon_id' | 'pay_type'>('shop/buyCashCoupon'),
  checkIsPayByCash: post<'cash_id'>('welfare/checkIsPayByCash'),
  giveCoupon: post<'user_coupon_id' | 'code_pic_param'>('shop/giveCoupon'),
  checkIsPay: post<'coupon_box_id'>('shop/checkIsPay'),

  // Exchange goods, prizes and their orders
  getExchangeGoodsList: post<'page' | 'limit' | 'keywords' | 'order'>('welfare/getExchangeGoodsList'),
  getExchangeGoodsInfo: post<'goods_id' | 'log_id'>('welfare/getChangeGoodsInfo'),
  getExchangeOrderInfo: post<'goods_id'>('welfare/getExchangeOrderInfo'),
  addExchangeGoods: postOnce<'goods_id' | 'user_note' | 'address_id'>('welfare/addExchangeGoods'),
  getChangeGoodsList: post<'page' | 'limit' | 'activity_type' | 'activity_id'>('welfare/getChangeGoodsList'),
  getChangeGoodsInfo: post<'goods_id' | 'log_id' | 'activity_id' | 'activity_type'>('welfare/getChangeGoodsInfo'),
  getActivityOrderInfo: post<'order_type' | 'id'>('welfare/exchangeGoods'),
  exchangeGoods: postOnce<'order_type' | 'id' | 'address_id' | 'user_note'>('welfare/exchangeGoods'),
  getPrizeList: post<'page' | 'limit'>('welfare/getPrizeList'),
  getPrizeOrderInfo: post<'order_type' | 'id' | 'address_id'>('welfare/receivePrize'),
  receivePrize: postOnce<'order_type' | 'id' | 'address_id' | 'user_note'>('welfare/receivePrize'),
  getOrderList: post<'page' | 'limit'>('welfare/getOrderList'),
  getOrderInfo: post<'order_id'>('welfare/getOrderInfo'),
  getOrderDetailInfo: post<'order_id'>('welfare/getOrderDetailInfo'),
  userReceiveGoods: post<'order_id'>('welfare/userReceiveGoods'),
  writeWelfareOffGoods: postOnce<'goods_code'>('welfare/writeOffGoods'),
  getExchangeOrderList: post<'page' | 'limit'>('welfare/getExchangeOrderList'),

  // Red packets
  checkIsHasRedPacket: post('welfare/checkIsHasRedPacket'),
  receiveRedPacket: post('welfare/receiveRedPacket'),
  checkIsHasPacket: post('welfare/checkIsHasPacket'),
  receivePacket: post('welfare/receivePacket'),

  // Older paths
  bannerList: post('ovaniBenefits/getBannerList'),
  goodCategory: post('ovaniBenefits/getGoodCategoryList'),
  redeemList: post<'page' | 'limit' | 'keywords' | 'search_type' | 'category_id'>('ovaniBenefits/getRedeemList'),
}
