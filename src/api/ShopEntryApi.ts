import { post, postOnce } from './client/operation'

export const ShopEntryApi = {
  // Shop entry
  getMyBaseInfo: post('shop/getMyBaseInfo'),
  addShopApply: postOnce('shop/addShopApply', 'lat', 'lng', 'name', 'logo', 'phone', 'shop_type', 'business_time_type', 'province_id', 'city_id', 'region_id', 'street_id', 'address_detail', 'desc', 'entry_type', 'shop_classify_1', 'shop_classify_2', 'positive_card', 'reverse_card', 'am_business_time', 'pm_business_time', 'day_business_time', 'business_date', 'images', 'license_pic', 'video', 'video_pic'),
  editShopInfo: post('shop/editShopInfo', 'lat', 'lng', 'name', 'logo', 'phone', 'shop_type', 'business_time_type', 'province_id', 'city_id', 'region_id', 'street_id', 'address_detail', 'desc', 'entry_type', 'shop_classify_1', 'shop_classify_2', 'positive_card', 'reverse_card', 'am_business_time', 'pm_business_time', 'day_business_time', 'business_date', 'images', 'license_pic', 'video', 'video_pic'),
  getEditShopInfo: post('shop/getEditShopInfo'),
  getShopEntryNotice: post('shop/getShopEntryNotice'),
  editShopBusinessStatus: post('shop/editShopBusinessStatus', 'business_status', 'suspend_business_reason', 'suspend_business_content'),
  getEntryDaysFeeList: post('shop/getEntryDaysFeeList', 'shop_id'),
  shopPayEntryFee: postOnce('shop/shopPayEntryFee', 'pay_type', 'entry_fee_id'),
  shopPayMargin: postOnce('shop/shopPayMargin', 'pay_type'),
  userIsStaff: post<string>('shop/userIsStaff'),

  // Address book
  MyAddressList: post('shop/getMyAddressList', 'page', 'limit'),
  delUserAddress: post('shop/delUserAddress', 'address_id'),
  addDefaultAddress: post('shop/addDefaultAddress', 'address_id'),
  addUserAddress: postOnce('shop/addUserAddress', 'linkman', 'phone', 'province_id', 'city_id', 'region_id', 'street_id', 'detail', 'is_default', 'province_name', 'city_name', 'region_name', 'street_name'),
  userAddressInfo: post('shop/getUserAddressInfo', 'address_id'),
  editUserAddress: post('shop/editUserAddress', 'linkman', 'phone', 'province_id', 'city_id', 'region_id', 'street_id', 'detail', 'is_default', 'province_name', 'city_name', 'region_name', 'street_name', 'address_id'),
  addUserAddress_new: postOnce('/api/family/v1/addUserAddress', 'linkman', 'phone', 'province_name', 'city_name', 'region_name', 'street_name', 'detail', 'is_default'),
  userAddressInfo_new: post('/api/family/v1/getUserAddressInfo', 'address_id'),
  editUserAddress_new: post('/api/family/v1/editUserAddress', 'linkman', 'phone', 'province_name', 'city_name', 'region_name', 'street_name', 'detail', 'is_default', 'address_id'),

  // Coupons, coupon boxes and vouchers
  couponBoxList: post('shop/getCouponBoxList', 'page', 'limit'),
  couponBoxDetailInfo: post('shop/getCouponBoxDetailInfo', 'coupon_box_id'),
  addUserGetCouponBox: postOnce('shop/addUserGetCouponBox', 'pay_type', 'coupon_box_id'),
  checkIsPay: post('shop/checkIsPay', 'coupon_box_id'),
  getUserCouponList: post('shop/getUserCouponList', 'page', 'limit', 'coupon_type', 'shop_or_family'),
  getUserCashCouponList: post('shop/getUserCashCouponList', 'page', 'limit', 'shop_or_family'),
  giveCoupon: post('shop/giveCoupon', 'user_coupon_id'),

  // Favourites, history, follows and shares
  myCollectGoodsList: post('shop/getMyCollectGoodsList', 'page', 'limit', 'is_discount', 'goods_classify_1_id', 'goods_classify_2_id'),
  delMyCollect: post('shop/delMyCollect', 'log_id'),
  getMyReadGoodsList: post('shop/getMyReadGoodsList', 'page', 'limit', 'time_range'),
  delMyReadLog: post('shop/delMyReadLog', 'log_id'),
  delAllMyReadLog: post('shop/delAllMyReadLog'),
  getMyFocusShopList: post('shop/getMyFocusShopList', 'page', 'limit', 'entry_type'),
  getShopUserShareList: post('shop/getUserShareList', 'page', 'limit'),
  delShopShare: post('shop/delShare', 'log_id'),
  addShopShare: post('shop/addShare', 'share_type', 'goods_id', 'shop_id'),
}
