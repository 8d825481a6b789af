import { post, postOnce } from './client/operation'

export const FamilyOrderApi = {
  // Buying and paying
  buyService: post<'type' | 'service_id' | 'goods_num' | 'user_coupon_id' | 'cash_coupon_id' | 'address_id' | 'is_use_cash_coupon' | 'is_use_coupon' | 'platform_coupon_id' | 'service_time_day' | 'service_time_hour' | 'user_note' | 'goods_spec_id'>('/api/family/v1/buyService'),
  checkIsPayMoney: post<'order_id'>('family/checkIsPayMoney'),
  toPayHome: postOnce<'order_id' | 'pay_type'>('family/toPay'),
  checkIsBuyHome: post<'order_id'>('family/checkIsBuy'),
  toPayDifferencePrices: postOnce<'order_id' | 'pay_type'>('family/toPayDifferencePrices'),
  userCouponList: post<'service_id' | 'goods_num' | 'goods_spec_id' | 'user_coupon_id'>('family/userCouponList'),
  userCashCouponList: post<'service_id' | 'goods_num' | 'goods_spec_id' | 'cash_coupon_id'>('family/userCashCouponList'),

  // Service orders on both sides
  getOrderInfo: post<'order_id'>('family/getOrderInfo'),
  userCancelOrder: post<'order_id' | 'cancel_reason' | 'cancel_type'>('family/userCancelOrder'),
  userCancelOrderReason: post<'type'>('family/userCancelOrderReason'),
  complaintShopReason: postOnce<'shop_id' | 'complaint_reason' | 'pic' | 'order_id'>('family/complaintShopReason'),
  complaintShopReasonList: post('family/complaintShopReasonList'),
  writeOffHomeGoods: postOnce<'goods_code'>('family/writeOffGoods'),
  getVerificationCertificate: post<'order_id'>('family/getVerificationCertificate'),
  delOrder: post<'order_id' | 'type'>('family/delOrder'),
  editOrderPrice: post<'order_id' | 'difference_price'>('family/editOrderPrice'),
  startServiceTo: post<'order_id' | 'type'>('family/startService'),
  refuseToTakeOrder: post<'order_id' | 'refuse_reason'>('family/refuseToTakeOrder'),
  disAgreeToPayOrder: post<'order_id'>('family/disAgreeToPayOrder'),
  receiveOrder: post<'order_id' | 'staff_id'>('family/receiveOrder'),
  getOrderSnapshotList: post<'order_id'>('family/getOrderSnapshotList'),
  getOrderSnapshotInfo: post<'id'>('family/getOrderSnapshotInfo'),
  getEvaluateGoodsInfo: post<'order_id'>('family/getEvaluateGoodsInfo'),
  addEvaluateGoods: postOnce<'order_id' | 'service_id' | 'evaluate_pic' | 'evaluate_content' | 'goods_score' | 'evaluate_score' | 'goods_spec_id'>('family/addEvaluateGoods'),
  getEvaluateDetailInfo: post<'order_id'>('family/getEvaluateDetailInfo'),

  // Need orders
  getOrderList: post<'page' | 'limit' | 'type' | 'order_status'>('/api/family/v1/getOrderList'),
  getMyOrderList: post<'page' | 'limit' | 'order_status'>('/api/family/v1/getMyOrderList'),
  deleteOrder: post<'order_id'>('/api/family/v1/deleteOrder'),
  mycancelOrder: post<'order_id' | 'reason'>('/api/family/v1/cancelOrder'),
  cancelOrder: post<'order_id' | 'reason'>('/api/family/v1/cancelOrder'),
  needToPay: postOnce<'order_id' | 'pay_type'>('/api/family/v1/toPay'),
  needDiffToPay: postOnce<'order_id' | 'pay_type'>('/api/family/v1/diffToPay'),
  diffList: post<'order_id'>('/api/family/v1/diffList'),
  addNeedEvaluate: postOnce<'order_id' | 'evaluate_score' | 'shop_id'>('/api/family/v1/addNeedEvaluate'),
  getEvaluateNeedInfo: post<'order_id'>('/api/family/v1/getEvaluateNeedInfo'),
  editServiceTime: post<'order_id' | 'edit_service_time_day' | 'edit_service_time_hour'>('/api/family/v1/editServiceTime'),
}
