import { post, postOnce, special } from './client/operation'

export const FamilyClassifyApi = {
  // Categories and shop kinds
  getShopClassifyList: post('family/getShopClassifyList'),
  getShopTypeList: post('family/getShopTypeList'),
  selectStaffList: post('family/selectStaffList'),
  getFirstCategoryList: post('family/getFirstCategoryList'),
  getSecondCategoryList: post<'first_category_id' | 'type'>('family/getSecondCategoryList'),
  getServiceClassifyList: post<'type'>('family/getServiceClassifyList'),
  getGoodsClassifyList: post<'type'>('family/getGoodsClassifyList'),
  getChooseGoodsList: post<'page' | 'limit' | 'goods_classify_1_id' | 'goods_classify_2_id' | 'keywords' | 'scene'>('family/getChooseGoodsList'),
  getShopIdentity: post('family/getShopIdentity'),
  getFamilyShopExamineStatus: post('family/getFamilyShopExamineStatus'),
  getGoodDetailSpecInfo: post<'service_id'>('family/getGoodDetailSpecInfo'),
  getFamilyNoticeInfo: post('family/getNoticeInfo'),

  // Home page, needs and need orders
  templateComponent: special('/api/family/v1/templateComponent', { body: () => ({ module_type: 7 }) }),
  getServiceFirstClassifyList: post('/api/family/v1/getServiceFirstClassifyList'),
  getServiceSecondClassifyList: post<'pid' | 'is_recommend' | 'is_all' | 'keywords'>('/api/family/v1/getServiceSecondClassifyList'),
  getServiceSecondClassifyList_z: post<'is_recommend' | 'keywords' | 'pid'>('/api/family/v1/getServiceSecondClassifyList'),
  homeGetServiceList: post<'page' | 'limit' | 'lat' | 'lng' | 'order' | 'shop_id' | 'goods_classify_2_id' | 'keywords' | 'distance' | 'order_type'>('/api/family/v1/getServiceList'),
  homeGetShopList: post<'page' | 'limit' | 'lat' | 'lng' | 'order' | 'entry_type' | 'classify_id' | 'keywords' | 'distance'>('/api/family/v1/getShopList'),
  publish: postOnce<'need_content' | 'cover_pic' | 'need_time_start' | 'need_time_end' | 'need_address' | 'need_price' | 'goods_classify_1_id' | 'goods_classify_2_id' | 'sex'>('/api/family/v1/publish'),
  getOrderInfo: post<'order_id'>('/api/family/v1/getOrderInfo'),
  deleteOrder: post<'order_id'>('/api/family/v1/deleteOrder'),
  getUserCountBaseInfo: post('/api/family/v1/getUserBaseInfo'),
  makeOrder: post<'type' | 'need_id' | 'is_use_cash_coupon' | 'user_cash_coupon_id' | 'shop_id'>('/api/family/v1/makeOrder'),
  userCashCouponList: post<'need_id'>('/api/family/v1/userCashCouponList'),
  toPay: postOnce<'order_id' | 'pay_type'>('/api/family/v1/toPay'),
}
