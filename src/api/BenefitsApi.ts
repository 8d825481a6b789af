import { post, postOnce } from './client/operation'

export const BenefitsApi = {
  // Used across the app
  doTheTask: post('common/doTheTask', 'type', 'target', 'other_id', 'house_type'),
  addShareLog: post('welfare/addShareLog', 'activity_id', 'activity_type', 'share_link_id'),

  // Points, tasks and withdrawals
  userInfo: post('welfare/getMyBaseInfo'),
  integralInfo: post('ovaniBenefits/getIntegralDetail'),
  integralList: post('welfare/getUserIntegralLogList', 'page', 'limit'),
  integralDesc: post('welfare/integralDesc'),
  integralSystemInfo: post('welfare/integralSystemInfo'),
  getRoutineTaskList: post('welfare/getRoutineTaskList'),
  getTimeLimitTaskList: post('welfare/getTimeLimitTaskList'),
  integralMoneyList: post('welfare/integralMoneyList'),
  integralWithdraw: postOnce('welfare/integralWithdraw', 'money_id'),
  withdrawMoneyDetail: post('welfare/withdrawMoneyDetail'),
  recommendShareList: post<string>('welfare/recommendShareList'),
  txRuleInfo: post('welfare/txRuleInfo'),
  activityRuleInfo: post('welfare/activityRuleInfo'),

  // Coupons and vouchers
  couponList: post('welfare/getIndexCouponList', 'page', 'limit', 'receive_type'),
  voucherList: post('welfare/getIndexCashList', 'page', 'limit'),
  myCouponList: post('welfare/getMyCouponList', 'page', 'limit', 'coupon_status'),
  myVoucherList: post('welfare/getMyCashCouponList', 'page', 'limit', 'coupon_status'),
  getUseCouponGoodsList: post('welfare/getUseCouponGoodsList', 'coupon_id', 'page', 'limit', 'order', 'keywords'),
  getUseCashCouponGoodsList: post('welfare/getUseCashCouponGoodsList', 'coupon_id', 'page', 'limit', 'order', 'keywords'),
  buyCashCoupon: postOnce('shop/buyCashCoupon', 'cash_coupon_id', 'pay_type'),
  checkIsPayByCash: post('welfare/checkIsPayByCash', 'cash_id'),
  giveCoupon: post('shop/giveCoupon', 'user_coupon_id', 'code_pic_param'),
  checkIsPay: post('shop/checkIsPay', 'coupon_box_id'),

  // Exchange goods, prizes and their orders
  getExchangeGoodsList: post('welfare/getExchangeGoodsList', 'page', 'limit', 'keywords', 'order'),
  getExchangeGoodsInfo: post('welfare/getChangeGoodsInfo', 'goods_id', 'log_id'),
  getExchangeOrderInfo: post('welfare/getExchangeOrderInfo', 'goods_id'),
  addExchangeGoods: postOnce('welfare/addExchangeGoods', 'goods_id', 'user_note', 'address_id'),
  getChangeGoodsList: post('welfare/getChangeGoodsList', 'page', 'limit', 'activity_type', 'activity_id'),
  getChangeGoodsInfo: post('welfare/getChangeGoodsInfo', 'goods_id', 'log_id', 'activity_id', 'activity_type'),
  exchangeGoods: post('welfare/exchangeGoods', 'order_type', 'id', 'address_id', 'user_note'),
  getPrizeList: post('welfare/getPrizeList', 'page', 'limit'),
  receivePrize: post('welfare/receivePrize', 'order_type', 'id', 'address_id', 'user_note'),
  getOrderList: post('welfare/getOrderList', 'page', 'limit'),
  getOrderInfo: post('welfare/getOrderInfo', 'order_id'),
  getOrderDetailInfo: post('welfare/getOrderDetailInfo', 'order_id'),
  userReceiveGoods: post('welfare/userReceiveGoods', 'order_id'),
  writeWelfareOffGoods: post('welfare/writeOffGoods', 'goods_code'),
  getExchangeOrderList: post('welfare/getExchangeOrderList', 'page', 'limit'),

  // Red packets
  checkIsHasRedPacket: post('welfare/checkIsHasRedPacket'),
  receiveRedPacket: post('welfare/receiveRedPacket'),
  checkIsHasPacket: post('welfare/checkIsHasPacket'),
  receivePacket: post('welfare/receivePacket'),

  // Older paths
  bannerList: post('ovaniBenefits/getBannerList'),
  goodCategory: post('ovaniBenefits/getGoodCategoryList'),
  redeemList: post('ovaniBenefits/getRedeemList', 'page', 'limit', 'keywords', 'search_type', 'category_id'),
}
