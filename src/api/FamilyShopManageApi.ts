import { post, postOnce } from './client/operation'

export const FamilyShopManageApi = {
  // Services, specifications, templates, evaluations and business state
  getManageServiceList: post<'page' | 'limit' | 'order' | 'keywords'>('family/getManageServiceList'),
  setShopService: post<'service_id' | 'status'>('family/setShopService'),
  addShopService: postOnce<'service_name' | 'service_type' | 'goods_classify_1_id' | 'goods_classify_2_id' | 'book_term' | 'cover_pic' | 'banner_pic' | 'limit_buy_num' | 'detail' | 'goods_label' | 'buy_notice' | 'goods_price' | 'market_price' | 'goods_stock' | 'spec_pic' | 'goods_spec' | 'goods_spec_list' | 'contain_goods_info' | 'supply_price' | 'contain_goods_id' | 'spec_list'>('family/addShopService'),
  editShopService: post<'service_id' | 'service_name' | 'service_type' | 'goods_classify_1_id' | 'goods_classify_2_id' | 'book_term' | 'cover_pic' | 'banner_pic' | 'limit_buy_num' | 'detail' | 'goods_label' | 'buy_notice' | 'goods_price' | 'market_price' | 'goods_stock' | 'spec_pic' | 'goods_spec' | 'goods_spec_list' | 'contain_goods_info' | 'goods_id' | 'supply_price' | 'contain_goods_id' | 'spec_list'>('family/editShopService'),
  getEditServiceInfo: post<'service_id'>('family/getEditServiceInfo'),
  getServiceTemplateList: post('family/getServiceTemplateList'),
  getServiceTemplateInfo: post<'service_template_id' | 'type'>('family/getServiceTemplateInfo'),
  // When the answer is lost, a new key or value is used nowhere: adding it once more does no harm.
  addFamilyGoodsSpecKey: post<'key_name'>('family/addGoodsSpecKey'),
  editFamilyGoodsSpecKey: post<'key_name' | 'id'>('family/editGoodsSpecKey'),
  delFamilyGoodsSpecKey: post<'id'>('family/delGoodsSpecKey'),
  addFamilyGoodsSpecValue: post<'value_name' | 'spec_key_id'>('family/addGoodsSpecValue'),
  editFamilyGoodsSpecValue: post<'value_name' | 'spec_key_id' | 'id'>('family/editGoodsSpecValue'),
  delFamilyGoodsSpecValue: post<'id'>('family/delGoodsSpecValue'),
  getShopEvaluateList: post<'page' | 'limit' | 'evaluate_type' | 'service_id'>('family/getShopEvaluateList'),
  addShopEvaluateReply: postOnce<'order_id' | 'reply_content'>('family/addShopEvaluateReply'),
  editHomeShopBusinessStatus: post<'business_status' | 'suspend_business_reason' | 'suspend_business_content'>('family/editShopBusinessStatus'),

  // Coupons
  getShopCouponList: post<'page' | 'limit' | 'status' | 'publish_type'>('family/getShopCouponList'),
  addShopCoupon: postOnce<'coupon_title' | 'coupon_num' | 'get_start_time' | 'get_end_time' | 'use_start_time' | 'use_end_time' | 'coupon_type' | 'condition_type' | 'condition_money' | 'condition_num' | 'coupon_money' | 'coupon_range_type' | 'second_classify_id' | 'coupon_goods_info' | 'is_focus_shop' | 'is_overlay_shop_coupon'>('family/addShopCoupon'),
  editShopCoupon: post<'coupon_title' | 'coupon_num' | 'get_start_time' | 'get_end_time' | 'use_start_time' | 'use_end_time' | 'coupon_type' | 'condition_type' | 'condition_money' | 'condition_num' | 'coupon_money' | 'coupon_range_type' | 'second_classify_id' | 'coupon_goods_info' | 'is_focus_shop' | 'is_overlay_shop_coupon' | 'coupon_id'>('family/editShopCoupon'),
  getEditCouponInfo: post<'coupon_id'>('family/getEditCouponInfo'),
  delCouponGoods: post<'coupon_goods_id'>('family/delCouponGoods'),
  addShopPlatformCoupon: post<'coupon_id'>('family/addShopPlatformCoupon'),
  editPlatformCoupon: post<'coupon_id' | 'coupon_goods_info'>('family/editPlatformCoupon'),

  // Activities
  getActivityList: post<'page' | 'limit' | 'type' | 'activity_status' | 'activity_type'>('family/getActivityList'),
  getActivityInfo: post<'id'>('family/getActivityInfo'),
  addActivity: postOnce<'activity_type' | 'discount_type' | 'condition_type' | 'activity_desc' | 'activity_name' | 'start_time' | 'end_time' | 'activity_threshold' | 'discount_money' | 'discount_strength'>('family/addActivity'),
  editActivity: post<string>('family/editActivity'),
  delActivity: post<'status' | 'id'>('family/delActivity'),
  getActivityGoodsList: post<'activity_type' | 'activity_id' | 'page' | 'limit' | 'shop_id'>('family/getActivityGoodsList'),
  getActivityGoodsInfo: post<'activity_id' | 'goods_id' | 'activity_type'>('family/getActivityGoodsInfo'),
  getAddGoodsInfo: post<'goods_id'>('family/getAddGoodsInfo'),
  addActivityGoods: postOnce<'activity_id' | 'goods_id' | 'activity_type' | 'goods_spec' | 'target_num' | 'limit_buy_num' | 'data' | 'supply_price' | 'start_buy_num' | 'goods_price' | 'goods_stock'>('family/addActivityGoods'),
  editActivityGoods: post<'activity_id' | 'goods_id' | 'activity_type' | 'goods_spec' | 'target_num' | 'limit_buy_num' | 'data' | 'supply_price' | 'start_buy_num' | 'goods_price' | 'goods_stock' | 'id'>('family/editActivityGoods'),
  delActivityGoods: post<'activity_id' | 'goods_id' | 'activity_type'>('family/delActivityGoods'),
  cancelApplyActivity: post<'activity_type' | 'id'>('family/cancelApplyActivity'),

  // Staff and roles
  getHomeStaffList: post<'page' | 'limit'>('family/getStaffList'),
  getStaffList: post<'page' | 'limit'>('family/getStaffList'),
  addHomeStaff: post<'keywords'>('family/addStaff'),
  cancelHomeInviteStaff: post<'staff_id'>('family/cancelInviteStaff'),
  delFamilyShopStaff: post<'staff_id'>('family/delShopStaff'),
  setHomeShopStaffRole: post<'role_id' | 'staff_id'>('family/setShopStaffRole'),
  getReactStaffRoleList: post('family/getStaffRoleList'),
  getReachStaffRoleList: post<'page' | 'limit'>('family/getStaffRoleList'),
  addReachStaffRole: postOnce<'role_name' | 'rule'>('family/addStaffRole'),
  editHomeRoleRule: post<'role_id' | 'rule' | 'role_name'>('family/editRoleRule'),
  getHomeEditRoleRuleInfo: post<'role_id'>('family/getEditRoleRuleInfo'),
  delReachStaffRole: post<'role_id'>('family/delStaffRole'),
  getReachStaffRuleList: post('family/getStaffRuleList'),
}
