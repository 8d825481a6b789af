import { post, postOnce, special } from './client/operation'

export const FamilyEntryApi = {
  // Shop entry and roles
  addShopApply: postOnce<'entry_type' | 'name' | 'logo' | 'phone' | 'shop_type' | 'business_time_type' | 'province_id' | 'city_id' | 'region_id' | 'street_id' | 'address_detail' | 'desc' | 'classify_id' | 'positive_card' | 'reverse_card' | 'qualification_pic' | 'service_radius' | 'am_business_time' | 'pm_business_time' | 'day_business_time' | 'images' | 'license_pic' | 'video' | 'video_pic' | 'business_date'>('family/addShopApply'),
  editShopInfo: post<'entry_type' | 'name' | 'logo' | 'phone' | 'shop_type' | 'business_time_type' | 'province_id' | 'city_id' | 'region_id' | 'street_id' | 'address_detail' | 'desc' | 'classify_id' | 'positive_card' | 'reverse_card' | 'qualification_pic' | 'service_radius' | 'am_business_time' | 'pm_business_time' | 'day_business_time' | 'images' | 'license_pic' | 'video' | 'video_pic' | 'business_date'>('family/editShopInfo'),
  getEditShopInfo: post('family/getEditShopInfo'),
  getShopDetailInfo: special<'type' | 'log_id'>('family/getShopDetailInfo', { body: ({ type = 2, log_id }) => ({ type, log_id }) }),
  shopPayEntryFee: postOnce<'pay_type'>('family/shopPayEntryFee'),
  ReachShopPayMargin: postOnce<'pay_type'>('family/shopPayMargin'),
  getUserBaseInfo: post('family/getUserBaseInfo'),
  getUserIdentity: post('family/getUserIdentity'),

  // Address book, history, favourites, coupon boxes, follows and shares
  getMyAddressList: post<'page' | 'limit'>('family/getMyAddressList'),
  getMyAddressList_new: post<'page' | 'limit'>('/api/family/v1/getUserAddressList'),
  delUserAddress: post<'address_id'>('family/delUserAddress'),
  delUserAddress_new: post<'address_id'>('/api/family/v1/delUserAddress'),
  addDefaultAddress: post<'address_id'>('family/addDefaultAddress'),
  addDefaultAddress_new: post<'address_id'>('/api/family/v1/addDefaultAddress'),
  addUserAddress: postOnce<string>('family/addUserAddress'),
  editUserAddress: post<string>('family/editUserAddress'),
  getUserAddressInfo: post<'address_id'>('family/getUserAddressInfo'),
  getMyReadLogList: post<'page' | 'limit' | 'time_range'>('family/getMyReadLogList'),
  delMyReadLog: post<'log_id'>('family/delMyReadLog'),
  delAllMyReadLog: post('family/delAllMyReadLog'),
  getMyCollectList: post<'lng' | 'lat' | 'page' | 'limit' | 'is_discount' | 'goods_classify_1_id' | 'goods_classify_2_id'>('family/getMyCollectList'),
  delMyCollect: post<'log_id'>('family/delMyCollect'),
  getCouponBoxList: post<'page' | 'limit'>('family/getCouponBoxList'),
  getCouponBoxDetailInfo: post<'coupon_box_id'>('family/getCouponBoxDetailInfo'),
  addUserGetCouponBox: postOnce<'pay_type' | 'coupon_box_id'>('family/addUserGetCouponBox'),
  getMyFocusShopList: post<'page' | 'limit' | 'entry_type'>('family/getMyFocusShopList'),
  getShareServiceList: post<'page' | 'limit'>('family/getShareServiceList'),
  delShareService: post<'log_id'>('family/delShareService'),
  addShareService: post<'share_type' | 'service_id' | 'shop_id'>('family/addShareService'),
}
