import { post } from './client/operation'

export const FamilyShopApi = {
  getShopDetailInfo: post<'shop_id' | 'lng' | 'lat' | 'log_id'>('family/getShopDetailInfo'),
  getNearbyShopList: post<'page' | 'limit' | 'order' | 'lng' | 'lat' | 'entry_type'>('family/getNearbyShopList'),
  getServiceList: post<'lat' | 'lng' | 'page' | 'limit' | 'order' | 'classify_id' | 'keywords'>('family/getServiceList'),
  getServiceDetailInfo: post<'service_id' | 'lat' | 'lng' | 'log_id'>('family/getServiceDetailInfo'),
  getShopIsBusiness: post<'shop_id'>('family/checkFamilyShopIsBusiness'),
  getMultiServiceSpecInfo: post<'service_id'>('family/getMultiServiceSpecInfo'),
  getServiceDetailSpecInfo: post<'service_id'>('family/getGoodDetailSpecInfo'),
  getServiceInfoBySpecIds: post<'service_id' | 'spec_value_id'>('family/getServiceInfoBySpecIds'),
  getHotServiceList: post<'page' | 'limit' | 'lng' | 'lat'>('family/getHotServiceList'),
  addCollectService: post<'service_id'>('family/addCollectService'),
  searchFamilyList: post<'keywords' | 'lat' | 'lng' | 'page' | 'limit'>('family/searchList'),
  getHomepageBottomList: post<'page' | 'limit' | 'shop_id' | 'type'>('family/getHomepageBottomList'),
  addUserFocusShop: post<'shop_id'>('family/addUserFocusShop'),
  getGoodsEvaluateList: post<'page' | 'limit' | 'service_id' | 'evaluate_type'>('family/getGoodsEvaluateList'),
  getGoodsCouponList: post<'service_id'>('family/getGoodsCouponList'),
  getShopAllCouponList: post<'shop_id'>('family/getShopAllCouponList'),
  getGoodsCollectionList: post<'page' | 'limit' | 'collection_id' | 'lat' | 'lng' | 'order_type' | 'keywords'>('family/getGoodsCollectionList'),
  serviceInfoCollectionGoodsList: post<'limit' | 'page'>('family/serviceInfoCollectionGoodsList'),
}
