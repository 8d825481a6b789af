import { post, postOnce } from './client/operation'

export const ShopManageApi = {
  // Goods, specifications, templates and evaluations
  getShopGoodsList: post<'page' | 'limit' | 'order' | 'keywords' | 'wares_type'>('shop/getShopGoodsList'),
  setShopGoods: post<'goods_id' | 'status'>('shop/setShopGoods'),
  addShopGoods: postOnce<'goods_name' | 'goods_type' | 'deliver_plan' | 'freight_id' | 'goods_classify_1_id' | 'goods_classify_2_id' | 'limit_buy_num' | 'supply_price' | 'goods_price' | 'market_price' | 'goods_stock' | 'spec_pic' | 'goods_spec' | 'goods_spec_list' | 'goods_label' | 'buy_notice' | 'cover_pic' | 'banner_pic' | 'detail' | 'sales_start_time' | 'sales_end_time' | 'use_start_time' | 'use_end_time' | 'parcel_radius' | 'deliver_radius' | 'verify_goods_type' | 'wares_type' | 'contain_goods_info'>('shop/addShopGoods'),
  editShopGoods: post<'goods_name' | 'goods_type' | 'deliver_plan' | 'freight_id' | 'goods_classify_1_id' | 'goods_classify_2_id' | 'limit_buy_num' | 'supply_price' | 'goods_price' | 'market_price' | 'goods_stock' | 'spec_pic' | 'goods_spec' | 'goods_spec_list' | 'goods_label' | 'buy_notice' | 'cover_pic' | 'banner_pic' | 'detail' | 'sales_start_time' | 'sales_end_time' | 'use_start_time' | 'use_end_time' | 'parcel_radius' | 'deliver_radius' | 'verify_goods_type' | 'wares_type' | 'contain_goods_info' | 'goods_id'>('shop/editShopGoods'),
  getEditGoodsInfo: post<'goods_id' | 'wares_type'>('shop/getEditGoodsInfo'),
  delContainGoods: post<'contain_goods_id'>('shop/delContainGoods'),
  // When the answer is lost, a new key or value is used nowhere: adding it once more does no harm.
  addGoodsSpecKey: post<'key_name'>('shop/addGoodsSpecKey'),
  editGoodsSpecKey: post<'key_name' | 'id'>('shop/editGoodsSpecKey'),
  delGoodsSpecKey: post<'id'>('shop/delGoodsSpecKey'),
  addGoodsSpecValue: post<'value_name' | 'spec_key_id'>('shop/addGoodsSpecValue'),
  editGoodsSpecValue: post<'value_name' | 'spec_key_id' | 'id'>('shop/editGoodsSpecValue'),
  delGoodsSpecValue: post<'id'>('shop/delGoodsSpecValue'),
  getGoodsTemplateList: post<'page' | 'limit'>('shop/getGoodsTemplateList'),
  getGoodsTemplateInfo: post<'goods_template_id'>('shop/getGoodsTemplateInfo'),
  getShopEvaluateList: post<'page' | 'limit' | 'evaluate_type' | 'goods_id'>('shop/getShopEvaluateList'),
  addShopEvaluateReply: postOnce<'evaluate_id' | 'reply_content'>('shop/addShopEvaluateReply'),

  // Freight templates
  getShopFreightList: post<'page' | 'limit'>('shop/getShopFreightList'),
  addFreightInfo: postOnce<'freight_name' | 'freight_type' | 'freight_template_info'>('shop/addFreightInfo'),
  editFreightInfo: post<'freight_name' | 'freight_type' | 'freight_template_info' | 'freight_id'>('shop/editFreightInfo'),
  getEditFreightInfo: post<'freight_id'>('shop/getEditFreightInfo'),
  delShopFreight: post<'freight_id'>('shop/delShopFreight'),
  delShopFreightTemplate: post<'template_id'>('shop/delShopFreightTemplate'),

  // Coupons
  getShopCouponList: post<'page' | 'limit' | 'status' | 'publish_type'>('shop/getShopCouponList'),
  addShopCoupon: postOnce<'coupon_title' | 'coupon_num' | 'get_start_time' | 'get_end_time' | 'use_start_time' | 'use_end_time' | 'coupon_type' | 'condition_type' | 'condition_money' | 'condition_num' | 'coupon_money' | 'coupon_range_type' | 'second_classify_id' | 'coupon_goods_info' | 'is_focus_shop' | 'is_overlay_shop_coupon'>('shop/addShopCoupon'),
  editShopCoupon: post<'coupon_title' | 'coupon_num' | 'get_start_time' | 'get_end_time' | 'use_start_time' | 'use_end_time' | 'coupon_type' | 'condition_type' | 'condition_money' | 'condition_num' | 'coupon_money' | 'coupon_range_type' | 'second_classify_id' | 'coupon_goods_info' | 'is_focus_shop' | 'is_overlay_shop_coupon' | 'coupon_id'>('shop/editShopCoupon'),
  getEditCouponInfo: post<'coupon_id'>('shop/getEditCouponInfo'),
  delCouponGoods: post<'coupon_goods_id'>('shop/delCouponGoods'),
  addShopPlatformCoupon: post<'coupon_id'>('shop/addShopPlatformCoupon'),
  editPlatformCoupon: post<'coupon_id' | 'coupon_goods_info'>('shop/editPlatformCoupon'),
  delShopCoupon: post<'coupon_id'>('shop/delShopCoupon'),
  disEnableCoupon: post<'coupon_id' | 'status'>('shop/disEnableCoupon'),

  // Activities
  getActivityList: post<'page' | 'limit' | 'type' | 'activity_status' | 'activity_type'>('shop/getActivityList'),
  getActivityInfo: post<'id'>('shop/getActivityInfo'),
  addActivity: postOnce<'activity_type' | 'discount_type' | 'condition_type' | 'activity_desc' | 'activity_name' | 'start_time' | 'end_time' | 'activity_threshold' | 'discount_money' | 'discount_strength'>('shop/addActivity'),
  editActivity: post<string>('shop/editActivity'),
  delActivity: post<'id' | 'status'>('shop/delActivity'),
  getActivityGoodsList: post<'page' | 'limit' | 'activity_id' | 'activity_type' | 'shop_id'>('shop/getActivityGoodsList'),
  getActivityGoodsInfo: post<'activity_id' | 'goods_id' | 'activity_type'>('shop/getActivityGoodsInfo'),
  getAddGoodsInfo: post<'goods_id'>('shop/getAddGoodsInfo'),
  addActivityGoods: postOnce<'activity_id' | 'goods_id' | 'activity_type' | 'goods_spec' | 'target_num' | 'limit_buy_num' | 'data' | 'supply_price' | 'start_buy_num' | 'goods_price' | 'goods_stock'>('shop/addActivityGoods'),
  editActivityGoods: post<'activity_id' | 'goods_id' | 'activity_type' | 'goods_spec' | 'target_num' | 'limit_buy_num' | 'data' | 'supply_price' | 'start_buy_num' | 'goods_price' | 'goods_stock' | 'id'>('shop/editActivityGoods'),
  delActivityGoods: post<'id' | 'activity_type' | 'activity_id'>('shop/delActivityGoods'),
  cancelApplyActivity: post<'id' | 'activity_type'>('shop/cancelApplyActivity'),

  // Staff and roles
  getStaffList: post<'page' | 'limit'>('shop/getStaffList'),
  addStaff: post<'keywords'>('shop/addInviteAgent'),
  cancelInviteStaff: post<'staff_id'>('shop/cancelInviteStaff'),
  delShopStaff: post<'staff_id'>('shop/delShopStaff'),
  setShopStaffRole: post<'role_id' | 'staff_id'>('shop/setShopStaffRole'),
  getStaffRoleList: post<'page' | 'limit'>('shop/getStaffRoleList'),
  addStaffRole: postOnce<'role_name' | 'rule'>('shop/addStaffRole'),
  editRoleRule: post<'role_id' | 'rule' | 'role_name'>('shop/editRoleRule'),
  getEditRoleRuleInfo: post<'role_id'>('shop/getEditRoleRuleInfo'),
  delStaffRole: post<'role_id'>('shop/delStaffRole'),
  getStaffRuleList: post('shop/getStaffRuleList'),

  // Live selling, merchant side
  addShopLive: postOnce<'live_title' | 'start_time' | 'end_time' | 'cover_pic' | 'live_goods_list' | 'start_day' | 'end_day'>('shop/addShopLive'),
  editShopLive: post<'live_title' | 'start_time' | 'end_time' | 'cover_pic' | 'live_goods_list' | 'start_day' | 'end_day' | 'live_id'>('shop/editShopLive'),
  getLiveDetailInfo: post<'live_id'>('shop/getLiveDetailInfo'),
  getShopLiveList: post<'page' | 'limit' | 'live_status'>('shop/getShopLiveList'),
  cancelBookLive: post<'live_id'>('shop/cancelBookLive'),
  shopStartLive: post<'live_id'>('shop/shopStartLive'),
  shutdownShopLive: post<'live_id'>('shop/shutdownShopLive'),
  getShopLiveStatus: post('shop/getShopLiveStatus'),
  getShopLiveInfo: post<'live_id'>('shop/getShopLiveInfo'),
  getLiveEntryFee: post('shop/getLiveEntryFee'),
  addShopBuyLive: postOnce<'pay_type'>('shop/addShopBuyLive'),

  // Merchant self-delivery
  getDeliveryOrderList: post<'page' | 'limit' | 'order_status'>('shop/getDeliveryOrderList'),
  getDeliveryOrderInfo: post<'order_id'>('shop/getDeliveryOrderInfo'),
  addDeliverNote: post<'order_id' | 'deliver_note'>('shop/addDeliverNote'),
  startDistribution: post<'type' | 'order_id'>('shop/startDistribution'),
}
