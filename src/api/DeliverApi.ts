import { post, postOnce } from './client/operation'

export const DeliverApi = {
  userIdentity: post('deliver/getUserIdentity'),
  addFamiliarRuleLog: post('deliver/addFamiliarRuleLog'),
  getSettlementProcessInfo: post('deliver/getSettlementProcessInfo'),
  orderGrabbing: postOnce<'order_id'>('deliver/orderGrabbing'),
  getReceivingGoodsTimeList: post('deliver/getReceivingGoodsTimeList'),
  getArticleInfo: post<'type'>('deliver/getArticleInfo'),
  getInsuredInfo: post('deliver/getInsuredInfo'),
}
