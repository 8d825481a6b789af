import { post, postOnce, special } from './client/operation'

export const FamilyClassifyApi = {
  // Categories and shop kinds
  getShopClassifyList: post('family/getShopClassifyList'),
  getShopTypeList: post('family/getShopTypeList'),
  selectStaffList: post('family/selectStaffList'),
  getFirstCategoryList: post('family/getFirstCategoryList'),
  getSecondCategoryList: post('family/getSecondCategoryList', 'first_category_id', 'type'),
  getServiceClassifyList: post('family/getServiceClassifyList', 'type'),
  getGoodsClassifyList: post('family/getGoodsClassifyList', 'type'),
  getChooseGoodsList: post('family/getChooseGoodsList', 'page', 'limit', 'goods_classify_1_id', 'goods_classify_2_id', 'keywords', 'scene'),
  getShopIdentity: post('family/getShopIdentity'),
  getFamilyShopExamineStatus: post('family/getFamilyShopExamineStatus'),
  getGoodDetailSpecInfo: post('family/getGoodDetailSpecInfo', 'service_id'),
  getFamilyNoticeInfo: post('family/getNoticeInfo'),

  // Home page, needs and need orders
  templateComponent: special('/api/family/v1/templateComponent', [], { body: () => ({ module_type: 7 }) }),
  getServiceFirstClassifyList: post('/api/family/v1/getServiceFirstClassifyList'),
  getServiceSecondClassifyList: post('/api/family/v1/getServiceSecondClassifyList', 'pid', 'is_recommend', 'is_all', 'keywords'),
  getServiceSecondClassifyList_z: post('/api/family/v1/getServiceSecondClassifyList', 'is_recommend', 'keywords', 'pid'),
  homeGetServiceList: post('/api/family/v1/getServiceList', 'page', 'limit', 'lat', 'lng', 'order', 'shop_id', 'goods_classify_2_id', 'keywords', 'distance', 'order_type'),
  homeGetShopList: post('/api/family/v1/getShopList', 'page', 'limit', 'lat', 'lng', 'order', 'entry_type', 'classify_id', 'keywords', 'distance'),
  publish: postOnce('/api/family/v1/publish', 'need_content', 'cover_pic', 'need_time_start', 'need_time_end', 'need_address', 'need_price', 'goods_classify_1_id', 'goods_classify_2_id', 'sex'),
  getOrderInfo: post('/api/family/v1/getOrderInfo', 'order_id'),
  deleteOrder: post('/api/family/v1/deleteOrder', 'order_id'),
  getUserCountBaseInfo: post('/api/family/v1/getUserBaseInfo'),
  makeOrder: post('/api/family/v1/makeOrder', 'type', 'need_id', 'is_use_cash_coupon', 'user_cash_coupon_id', 'shop_id'),
  userCashCouponList: post('/api/family/v1/userCashCouponList', 'need_id'),
  toPay: postOnce('/api/family/v1/toPay', 'order_id', 'pay_type'),
}
