import { post, postOnce } from './client/operation'

export const FamilyOrderApi = {
  // Buying and paying
  buyService: post('/api/family/v1/buyService', 'type', 'service_id', 'goods_num', 'user_coupon_id', 'cash_coupon_id', 'address_id', 'is_use_cash_coupon', 'is_use_coupon', 'platform_coupon_id', 'service_time_day', 'service_time_hour', 'user_note', 'goods_spec_id'),
  checkIsPayMoney: post('family/checkIsPayMoney', 'order_id'),
  toPayHome: postOnce('family/toPay', 'order_id', 'pay_type'),
  checkIsBuyHome: post('family/checkIsBuy', 'order_id'),
  toPayDifferencePrices: postOnce('family/toPayDifferencePrices', 'order_id', 'pay_type'),
  userCouponList: post('family/userCouponList', 'service_id', 'goods_num', 'goods_spec_id', 'user_coupon_id'),
  userCashCouponList: post('family/userCashCouponList', 'service_id', 'goods_num', 'goods_spec_id', 'cash_coupon_id'),

  // Service orders on both sides
  getOrderInfo: post('family/getOrderInfo', 'order_id'),
  userCancelOrder: post('family/userCancelOrder', 'order_id', 'cancel_reason', 'cancel_type'),
  userCancelOrderReason: post('family/userCancelOrderReason', 'type'),
  complaintShopReason: postOnce('family/complaintShopReason', 'shop_id', 'complaint_reason', 'pic', 'order_id'),
  complaintShopReasonList: post('family/complaintShopReasonList'),
  writeOffHomeGoods: post('family/writeOffGoods', 'goods_code'),
  getVerificationCertificate: post('family/getVerificationCertificate', 'order_id'),
  delOrder: post('family/delOrder', 'order_id', 'type'),
  editOrderPrice: post('family/editOrderPrice', 'order_id', 'difference_price'),
  startServiceTo: post('family/startService', 'order_id', 'type'),
  refuseToTakeOrder: post('family/refuseToTakeOrder', 'order_id', 'refuse_reason'),
  disAgreeToPayOrder: post('family/disAgreeToPayOrder', 'order_id'),
  receiveOrder: post('family/receiveOrder', 'order_id', 'staff_id'),
  getOrderSnapshotList: post('family/getOrderSnapshotList', 'order_id'),
  getOrderSnapshotInfo: post('family/getOrderSnapshotInfo', 'id'),
  getEvaluateGoodsInfo: post('family/getEvaluateGoodsInfo', 'order_id'),
  addEvaluateGoods: postOnce('family/addEvaluateGoods', 'order_id', 'service_id', 'evaluate_pic', 'evaluate_content', 'goods_score', 'evaluate_score', 'goods_spec_id'),
  getEvaluateDetailInfo: post('family/getEvaluateDetailInfo', 'order_id'),

  // Need orders
  getOrderList: post('/api/family/v1/getOrderList', 'page', 'limit', 'type', 'order_status'),
  getMyOrderList: post('/api/family/v1/getMyOrderList', 'page', 'limit', 'order_status'),
  deleteOrder: post('/api/family/v1/deleteOrder', 'order_id'),
  mycancelOrder: post('/api/family/v1/cancelOrder', 'order_id', 'reason'),
  cancelOrder: post('/api/family/v1/cancelOrder', 'order_id', 'reason'),
  needToPay: postOnce('/api/family/v1/toPay', 'order_id', 'pay_type'),
  needDiffToPay: postOnce('/api/family/v1/diffToPay', 'order_id', 'pay_type'),
  diffList: post('/api/family/v1/diffList', 'order_id'),
  addNeedEvaluate: postOnce('/api/family/v1/addNeedEvaluate', 'order_id', 'evaluate_score', 'shop_id'),
  getEvaluateNeedInfo: post('/api/family/v1/getEvaluateNeedInfo', 'order_id'),
  editServiceTime: post('/api/family/v1/editServiceTime', 'order_id', 'edit_service_time_day', 'edit_service_time_hour'),
}
