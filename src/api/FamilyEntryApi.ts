import { post, postOnce, special } from './client/operation'

export const FamilyEntryApi = {
  // Shop entry and roles
  addShopApply: postOnce('family/addShopApply', 'entry_type', 'name', 'logo', 'phone', 'shop_type', 'business_time_type', 'province_id', 'city_id', 'region_id', 'street_id', 'address_detail', 'desc', 'classify_id', 'positive_card', 'reverse_card', 'qualification_pic', 'service_radius', 'am_business_time', 'pm_business_time', 'day_business_time', 'images', 'license_pic', 'video', 'video_pic', 'business_date'),
  editShopInfo: post('family/editShopInfo', 'entry_type', 'name', 'logo', 'phone', 'shop_type', 'business_time_type', 'province_id', 'city_id', 'region_id', 'street_id', 'address_detail', 'desc', 'classify_id', 'positive_card', 'reverse_card', 'qualification_pic', 'service_radius', 'am_business_time', 'pm_business_time', 'day_business_time', 'images', 'license_pic', 'video', 'video_pic', 'business_date'),
  getEditShopInfo: post('family/getEditShopInfo'),
  getShopDetailInfo: special('family/getShopDetailInfo', ['type', 'log_id'], { body: ({ type = 2, log_id }) => ({ type, log_id }) }),
  shopPayEntryFee: postOnce('family/shopPayEntryFee', 'pay_type'),
  ReachShopPayMargin: postOnce('family/shopPayMargin', 'pay_type'),
  getUserBaseInfo: post('family/getUserBaseInfo'),
  getUserIdentity: post('family/getUserIdentity'),

  // Address book, history, favourites, coupon boxes, follows and shares
  getMyAddressList: post('family/getMyAddressList', 'page', 'limit'),
  getMyAddressList_new: post('/api/family/v1/getUserAddressList', 'page', 'limit'),
  delUserAddress: post('family/delUserAddress', 'address_id'),
  delUserAddress_new: post('/api/family/v1/delUserAddress', 'address_id'),
  addDefaultAddress: post('family/addDefaultAddress', 'address_id'),
  addDefaultAddress_new: post('/api/family/v1/addDefaultAddress', 'address_id'),
  addUserAddress: postOnce<string>('family/addUserAddress'),
  editUserAddress: post<string>('family/editUserAddress'),
  getUserAddressInfo: post('family/getUserAddressInfo', 'address_id'),
  getMyReadLogList: post('family/getMyReadLogList', 'page', 'limit', 'time_range'),
  delMyReadLog: post('family/delMyReadLog', 'log_id'),
  delAllMyReadLog: post('family/delAllMyReadLog'),
  getMyCollectList: post('family/getMyCollectList', 'lng', 'lat', 'page', 'limit', 'is_discount', 'goods_classify_1_id', 'goods_classify_2_id'),
  delMyCollect: post('family/delMyCollect', 'log_id'),
  getCouponBoxList: post('family/getCouponBoxList', 'page', 'limit'),
  getCouponBoxDetailInfo: post('family/getCouponBoxDetailInfo', 'coupon_box_id'),
  addUserGetCouponBox: postOnce('family/addUserGetCouponBox', 'pay_type', 'coupon_box_id'),
  getMyFocusShopList: post('family/getMyFocusShopList', 'page', 'limit', 'entry_type'),
  getShareServiceList: post('family/getShareServiceList', 'page', 'limit'),
  delShareService: post('family/delShareService', 'log_id'),
  addShareService: post('family/addShareService', 'share_type', 'service_id', 'shop_id'),
}
