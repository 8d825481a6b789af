import { post, postOnce } from './client/operation'

export const FamilyShopManageApi = {
  // Services, specifications, templates, evaluations and business state
  getManageServiceList: post('family/getManageServiceList', 'page', 'limit', 'order', 'keywords'),
  setShopService: post('family/setShopService', 'service_id', 'status'),
  addShopService: postOnce('family/addShopService', 'service_name', 'service_type', 'goods_classify_1_id', 'goods_classify_2_id', 'book_term', 'cover_pic', 'banner_pic', 'limit_buy_num', 'detail', 'goods_label', 'buy_notice', 'goods_price', 'market_price', 'goods_stock', 'spec_pic', 'goods_spec', 'goods_spec_list', 'contain_goods_info', 'supply_price', 'contain_goods_id', 'spec_list'),
  editShopService: post('family/editShopService', 'service_id', 'service_name', 'service_type', 'goods_classify_1_id', 'goods_classify_2_id', 'book_term', 'cover_pic', 'banner_pic', 'limit_buy_num', 'detail', 'goods_label', 'buy_notice', 'goods_price', 'market_price', 'goods_stock', 'spec_pic', 'goods_spec', 'goods_spec_list', 'contain_goods_info', 'goods_id', 'supply_price', 'contain_goods_id', 'spec_list'),
  getEditServiceInfo: post('family/getEditServiceInfo', 'service_id'),
  getServiceTemplateList: post('family/getServiceTemplateList'),
  getServiceTemplateInfo: post('family/getServiceTemplateInfo', 'service_template_id', 'type'),
  addFamilyGoodsSpecKey: postOnce('family/addGoodsSpecKey', 'key_name'),
  editFamilyGoodsSpecKey: post('family/editGoodsSpecKey', 'key_name', 'id'),
  delFamilyGoodsSpecKey: post('family/delGoodsSpecKey', 'id'),
  addFamilyGoodsSpecValue: postOnce('family/addGoodsSpecValue', 'value_name', 'spec_key_id'),
  editFamilyGoodsSpecValue: post('family/editGoodsSpecValue', 'value_name', 'spec_key_id', 'id'),
  delFamilyGoodsSpecValue: post('family/delGoodsSpecValue', 'id'),
  getShopEvaluateList: post('family/getShopEvaluateList', 'page', 'limit', 'evaluate_type', 'service_id'),
  addShopEvaluateReply: postOnce('family/addShopEvaluateReply', 'order_id', 'reply_content'),
  editHomeShopBusinessStatus: post('family/editShopBusinessStatus', 'business_status', 'suspend_business_reason', 'suspend_business_content'),

  // Coupons
  getShopCouponList: post('family/getShopCouponList', 'page', 'limit', 'status', 'publish_type'),
  addShopCoupon: postOnce('family/addShopCoupon', 'coupon_title', 'coupon_num', 'get_start_time', 'get_end_time', 'use_start_time', 'use_end_time', 'coupon_type', 'condition_type', 'condition_money', 'condition_num', 'coupon_money', 'coupon_range_type', 'second_classify_id', 'coupon_goods_info', 'is_focus_shop', 'is_overlay_shop_coupon'),
  editShopCoupon: post('family/editShopCoupon', 'coupon_title', 'coupon_num', 'get_start_time', 'get_end_time', 'use_start_time', 'use_end_time', 'coupon_type', 'condition_type', 'condition_money', 'condition_num', 'coupon_money', 'coupon_range_type', 'second_classify_id', 'coupon_goods_info', 'is_focus_shop', 'is_overlay_shop_coupon', 'coupon_id'),
  getEditCouponInfo: post('family/getEditCouponInfo', 'coupon_id'),
  delCouponGoods: post('family/delCouponGoods', 'coupon_goods_id'),
  addShopPlatformCoupon: post('family/addShopPlatformCoupon', 'coupon_id'),
  editPlatformCoupon: post('family/editPlatformCoupon', 'coupon_id', 'coupon_goods_info'),

  // Activities
  getActivityList: post('family/getActivityList', 'page', 'limit', 'type', 'activity_status', 'activity_type'),
  getActivityInfo: post('family/getActivityInfo', 'id'),
  addActivity: postOnce('family/addActivity', 'activity_type', 'discount_type', 'condition_type', 'activity_desc', 'activity_name', 'start_time', 'end_time', 'activity_threshold', 'discount_money', 'discount_strength'),
  editActivity: post<string>('family/editActivity'),
  delActivity: post('family/delActivity', 'status', 'id'),
  getActivityGoodsList: post('family/getActivityGoodsList', 'activity_type', 'activity_id', 'page', 'limit', 'shop_id'),
  getActivityGoodsInfo: post('family/getActivityGoodsInfo', 'activity_id', 'goods_id', 'activity_type'),
  getAddGoodsInfo: post('family/getAddGoodsInfo', 'goods_id'),
  addActivityGoods: postOnce('family/addActivityGoods', 'activity_id', 'goods_id', 'activity_type', 'goods_spec', 'target_num', 'limit_buy_num', 'data', 'supply_price', 'start_buy_num', 'goods_price', 'goods_stock'),
  editActivityGoods: post('family/editActivityGoods', 'activity_id', 'goods_id', 'activity_type', 'goods_spec', 'target_num', 'limit_buy_num', 'data', 'supply_price', 'start_buy_num', 'goods_price', 'goods_stock', 'id'),
  delActivityGoods: post('family/delActivityGoods', 'activity_id', 'goods_id', 'activity_type'),
  cancelApplyActivity: post('family/cancelApplyActivity', 'activity_type', 'id'),

  // Staff and roles
  getHomeStaffList: post('family/getStaffList', 'page', 'limit'),
  getStaffList: post('family/getStaffList', 'page', 'limit'),
  addHomeStaff: post('family/addStaff', 'keywords'),
  cancelHomeInviteStaff: post('family/cancelInviteStaff', 'staff_id'),
  delFamilyShopStaff: post('family/delShopStaff', 'staff_id'),
  setHomeShopStaffRole: post('family/setShopStaffRole', 'role_id', 'staff_id'),
  getReactStaffRoleList: post('family/getStaffRoleList'),
  getReachStaffRoleList: post('family/getStaffRoleList', 'page', 'limit'),
  addReachStaffRole: postOnce('family/addStaffRole', 'role_name', 'rule'),
  editHomeRoleRule: post('family/editRoleRule', 'role_id', 'rule', 'role_name'),
  getHomeEditRoleRuleInfo: post('family/getEditRoleRuleInfo', 'role_id'),
  delReachStaffRole: post('family/delStaffRole', 'role_id'),
  getReachStaffRuleList: post('family/getStaffRuleList'),
}
