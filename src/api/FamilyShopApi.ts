import { post } from './client/operation'

export const FamilyShopApi = {
  getShopDetailInfo: post('family/getShopDetailInfo', 'shop_id', 'lng', 'lat', 'log_id'),
  getNearbyShopList: post('family/getNearbyShopList', 'page', 'limit', 'order', 'lng', 'lat', 'entry_type'),
  getServiceList: post('family/getServiceList', 'lat', 'lng', 'page', 'limit', 'order', 'classify_id', 'keywords'),
  getServiceDetailInfo: post('family/getServiceDetailInfo', 'service_id', 'lat', 'lng', 'log_id'),
  getShopIsBusiness: post('family/checkFamilyShopIsBusiness', 'shop_id'),
  getMultiServiceSpecInfo: post('family/getMultiServiceSpecInfo', 'service_id'),
  getServiceDetailSpecInfo: post('family/getGoodDetailSpecInfo', 'service_id'),
  getServiceInfoBySpecIds: post('family/getServiceInfoBySpecIds', 'service_id', 'spec_value_id'),
  getHotServiceList: post('family/getHotServiceList', 'page', 'limit', 'lng', 'lat'),
  addCollectService: post('family/addCollectService', 'service_id'),
  searchFamilyList: post('family/searchList', 'keywords', 'lat', 'lng', 'page', 'limit'),
  getHomepageBottomList: post('family/getHomepageBottomList', 'page', 'limit', 'shop_id', 'type'),
  addUserFocusShop: post('family/addUserFocusShop', 'shop_id'),
  getGoodsEvaluateList: post('family/getGoodsEvaluateList', 'page', 'limit', 'service_id', 'evaluate_type'),
  getGoodsCouponList: post('family/getGoodsCouponList', 'service_id'),
  getShopAllCouponList: post('family/getShopAllCouponList', 'shop_id'),
  getGoodsCollectionList: post('family/getGoodsCollectionList', 'page', 'limit', 'collection_id', 'lat', 'lng', 'order_type', 'keywords'),
  serviceInfoCollectionGoodsList: post('family/serviceInfoCollectionGoodsList', 'limit', 'page'),
}
