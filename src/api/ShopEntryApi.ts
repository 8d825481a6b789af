import { post, postOnce } from './client/operation'

export const ShopEntryApi = {
  // Shop entry
  getMyBaseInfo: post('shop/getMyBaseInfo'),
  addShopApply: postOnce<'lat' | 'lng' | 'name' | 'logo' | 'phone' | 'shop_type' | 'business_time_type' | 'province_id' | 'city_id' | 'region_id' | 'street_id' | 'address_detail' | 'desc' | 'entry_type' | 'shop_classify_1' | 'shop_classify_2' | 'positive_card' | 'reverse_card' | 'am_business_time' | 'pm_business_time' | 'day_business_time' | 'business_date' | 'images' | 'license_pic' | 'video' | 'video_pic'>('shop/addShopApply'),
  editShopInfo: post<'lat' | 'lng' | 'name' | 'logo' | 'phone' | 'shop_type' | 'business_time_type' | 'province_id' | 'city_id' | 'region_id' | 'street_id' | 'address_detail' | 'desc' | 'entry_type' | 'shop_classify_1' | 'shop_classify_2' | 'positive_card' | 'reverse_card' | 'am_business_time' | 'pm_business_time' | 'day_business_time' | 'business_date' | 'images' | 'license_pic' | 'video' | 'video_pic'>('shop/editShopInfo'),
  getEditShopInfo: post('shop/getEditShopInfo'),
  getShopEntryNotice: post('shop/getShopEntryNotice'),
  editShopBusinessStatus: post<'business_status' | 'suspend_business_reason' | 'suspend_business_content'>('shop/editShopBusinessStatus'),
  getEntryDaysFeeList: post<'shop_id'>('shop/getEntryDaysFeeList'),
  shopPayEntryFee: postOnce<'pay_type' | 'entry_fee_id'>('shop/shopPayEntryFee'),
  shopPayMargin: postOnce<'pay_type'>('shop/shopPayMargin'),
  userIsStaff: post<string>('shop/userIsStaff'),

  // Address book
  MyAddressList: post<'page' | 'limit'>('shop/getMyAddressList'),
  delUserAddress: post<'address_id'>('shop/delUserAddress'),
  addDefaultAddress: post<'address_id'>('shop/addDefaultAddress'),
  addUserAddress: postOnce<'linkman' | 'phone' | 'province_id' | 'city_id' | 'region_id' | 'street_id' | 'detail' | 'is_default' | 'province_name' | 'city_name' | 'region_name' | 'street_name'>('shop/addUserAddress'),
  userAddressInfo: post<'address_id'>('shop/getUserAddressInfo'),
  editUserAddress: post<'linkman' | 'phone' | 'province_id' | 'city_id' | 'region_id' | 'street_id' | 'detail' | 'is_default' | 'province_name' | 'city_name' | 'region_name' | 'street_name' | 'address_id'>('shop/editUserAddress'),
  addUserAddress_new: postOnce<'linkman' | 'phone' | 'province_name' | 'city_name' | 'region_name' | 'street_name' | 'detail' | 'is_default'>('/api/family/v1/addUserAddress'),
  userAddressInfo_new: post<'address_id'>('/api/family/v1/getUserAddressInfo'),
  editUserAddress_new: post<'linkman' | 'phone' | 'province_name' | 'city_name' | 'region_name' | 'street_name' | 'detail' | 'is_default' | 'address_id'>('/api/family/v1/editUserAddress'),

  // Coupons, coupon boxes and vouchers
  couponBoxList: post<'page' | 'limit'>('shop/getCouponBoxList'),
  couponBoxDetailInfo: post<'coupon_box_id'>('shop/getCouponBoxDetailInfo'),
  addUserGetCouponBox: postOnce<'pay_type' | 'coupon_box_id'>('shop/addUserGetCouponBox'),
  checkIsPay: post<'coupon_box_id'>('shop/checkIsPay'),
  getUserCouponList: post<'page' | 'limit' | 'coupon_type' | 'shop_or_family'>('shop/getUserCouponList'),
  getUserCashCouponList: post<'page' | 'limit' | 'shop_or_family'>('shop/getUserCashCouponList'),
  giveCoupon: post<'user_coupon_id'>('shop/giveCoupon'),

  // Favourites, history, follows and shares
  myCollectGoodsList: post<'page' | 'limit' | 'is_discount' | 'goods_classify_1_id' | 'goods_classify_2_id'>('shop/getMyCollectGoodsList'),
  delMyCollect: post<'log_id'>('shop/delMyCollect'),
  getMyReadGoodsList: post<'page' | 'limit' | 'time_range'>('shop/getMyReadGoodsList'),
  delMyReadLog: post<'log_id'>('shop/delMyReadLog'),
  delAllMyReadLog: post('shop/delAllMyReadLog'),
  getMyFocusShopList: post<'page' | 'limit' | 'entry_type'>('shop/getMyFocusShopList'),
  getShopUserShareList: post<'page' | 'limit'>('shop/getUserShareList'),
  delShopShare: post<'log_id'>('shop/delShare'),
  addShopShare: post<'share_type' | 'goods_id' | 'shop_id'>('shop/addShare'),
}
