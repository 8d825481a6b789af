import { post, postOnce } from './client/operation'

export const DeliverApi = {
  userIdentity: post('deliver/getUserIdentity'),
  addFamiliarRuleLog: post('deliver/addFamiliarRuleLog'),
  getSettlementProcessInfo: post('deliver/getSettlementProcessInfo'),
  orderGrabbing: post('deliver/orderGrabbing', 'order_id'),
  getReceivingGoodsTimeList: post('deliver/getReceivingGoodsTimeList'),
  addRouteLine: postOnce<string>('deliver/addRouteLine'),
  getArticleInfo: post('deliver/getArticleInfo', 'type'),
  getInsuredInfo: post('deliver/getInsuredInfo'),
}
