import { post, postOnce } from './client/operation'

export const ShopManageApi = {
  // Goods, specifications, templates and evaluations
  getShopGoodsList: post('shop/getShopGoodsList', 'page', 'limit', 'order', 'keywords', 'wares_type'),
  setShopGoods: post('shop/setShopGoods', 'goods_id', 'status'),
  addShopGoods: postOnce('shop/addShopGoods', 'goods_name', 'goods_type', 'deliver_plan', 'freight_id', 'goods_classify_1_id', 'goods_classify_2_id', 'limit_buy_num', 'supply_price', 'goods_price', 'market_price', 'goods_stock', 'spec_pic', 'goods_spec', 'goods_spec_list', 'goods_label', 'buy_notice', 'cover_pic', 'banner_pic', 'detail', 'sales_start_time', 'sales_end_time', 'use_start_time', 'use_end_time', 'parcel_radius', 'deliver_radius', 'verify_goods_type', 'wares_type', 'contain_goods_info'),
  editShopGoods: post('shop/editShopGoods', 'goods_name', 'goods_type', 'deliver_plan', 'freight_id', 'goods_classify_1_id', 'goods_classify_2_id', 'limit_buy_num', 'supply_price', 'goods_price', 'market_price', 'goods_stock', 'spec_pic', 'goods_spec', 'goods_spec_list', 'goods_label', 'buy_notice', 'cover_pic', 'banner_pic', 'detail', 'sales_start_time', 'sales_end_time', 'use_start_time', 'use_end_time', 'parcel_radius', 'deliver_radius', 'verify_goods_type', 'wares_type', 'contain_goods_info', 'goods_id'),
  getEditGoodsInfo: post('shop/getEditGoodsInfo', 'goods_id', 'wares_type'),
  delContainGoods: post('shop/delContainGoods', 'contain_goods_id'),
  addGoodsSpecKey: postOnce('shop/addGoodsSpecKey', 'key_name'),
  editGoodsSpecKey: post('shop/editGoodsSpecKey', 'key_name', 'id'),
  delGoodsSpecKey: post('shop/delGoodsSpecKey', 'id'),
  addGoodsSpecValue: postOnce('shop/addGoodsSpecValue', 'value_name', 'spec_key_id'),
  editGoodsSpecValue: post('shop/editGoodsSpecValue', 'value_name', 'spec_key_id', 'id'),
  delGoodsSpecValue: post('shop/delGoodsSpecValue', 'id'),
  getGoodsTemplateList: post('shop/getGoodsTemplateList', 'page', 'limit'),
  getGoodsTemplateInfo: post('shop/getGoodsTemplateInfo', 'goods_template_id'),
  getShopEvaluateList: post('shop/getShopEvaluateList', 'page', 'limit', 'evaluate_type', 'goods_id'),
  addShopEvaluateReply: postOnce('shop/addShopEvaluateReply', 'evaluate_id', 'reply_content'),

  // Freight templates
  getShopFreightList: post('shop/getShopFreightList', 'page', 'limit'),
  addFreightInfo: postOnce('shop/addFreightInfo', 'freight_name', 'freight_type', 'freight_template_info'),
  editFreightInfo: post('shop/editFreightInfo', 'freight_name', 'freight_type', 'freight_template_info', 'freight_id'),
  getEditFreightInfo: post('shop/getEditFreightInfo', 'freight_id'),
  delShopFreight: post('shop/delShopFreight', 'freight_id'),
  delShopFreightTemplate: post('shop/delShopFreightTemplate', 'template_id'),

  // Coupons
  getShopCouponList: post('shop/getShopCouponList', 'page', 'limit', 'status', 'publish_type'),
  addShopCoupon: postOnce('shop/addShopCoupon', 'coupon_title', 'coupon_num', 'get_start_time', 'get_end_time', 'use_start_time', 'use_end_time', 'coupon_type', 'condition_type', 'condition_money', 'condition_num', 'coupon_money', 'coupon_range_type', 'second_classify_id', 'coupon_goods_info', 'is_focus_shop', 'is_overlay_shop_coupon'),
  editShopCoupon: post('shop/editShopCoupon', 'coupon_title', 'coupon_num', 'get_start_time', 'get_end_time', 'use_start_time', 'use_end_time', 'coupon_type', 'condition_type', 'condition_money', 'condition_num', 'coupon_money', 'coupon_range_type', 'second_classify_id', 'coupon_goods_info', 'is_focus_shop', 'is_overlay_shop_coupon', 'coupon_id'),
  getEditCouponInfo: post('shop/getEditCouponInfo', 'coupon_id'),
  delCouponGoods: post('shop/delCouponGoods', 'coupon_goods_id'),
  addShopPlatformCoupon: post('shop/addShopPlatformCoupon', 'coupon_id'),
  editPlatformCoupon: post('shop/editPlatformCoupon', 'coupon_id', 'coupon_goods_info'),
  delShopCoupon: post('shop/delShopCoupon', 'coupon_id'),
  disEnableCoupon: post('shop/disEnableCoupon', 'coupon_id', 'status'),

  // Activities
  getActivityList: post('shop/getActivityList', 'page', 'limit', 'type', 'activity_status', 'activity_type'),
  getActivityInfo: post('shop/getActivityInfo', 'id'),
  addActivity: postOnce('shop/addActivity', 'activity_type', 'discount_type', 'condition_type', 'activity_desc', 'activity_name', 'start_time', 'end_time', 'activity_threshold', 'discount_money', 'discount_strength'),
  editActivity: post<string>('shop/editActivity'),
  delActivity: post('shop/delActivity', 'id', 'status'),
  getActivityGoodsList: post('shop/getActivityGoodsList', 'page', 'limit', 'activity_id', 'activity_type', 'shop_id'),
  getActivityGoodsInfo: post('shop/getActivityGoodsInfo', 'activity_id', 'goods_id', 'activity_type'),
  getAddGoodsInfo: post('shop/getAddGoodsInfo', 'goods_id'),
  addActivityGoods: postOnce('shop/addActivityGoods', 'activity_id', 'goods_id', 'activity_type', 'goods_spec', 'target_num', 'limit_buy_num', 'data', 'supply_price', 'start_buy_num', 'goods_price', 'goods_stock'),
  editActivityGoods: post('shop/editActivityGoods', 'activity_id', 'goods_id', 'activity_type', 'goods_spec', 'target_num', 'limit_buy_num', 'data', 'supply_price', 'start_buy_num', 'goods_price', 'goods_stock', 'id'),
  delActivityGoods: post('shop/delActivityGoods', 'id', 'activity_type', 'activity_id'),
  cancelApplyActivity: post('shop/cancelApplyActivity', 'id', 'activity_type'),

  // Staff and roles
  getStaffList: post('shop/getStaffList', 'page', 'limit'),
  addStaff: post('shop/addInviteAgent', 'keywords'),
  cancelInviteStaff: post('shop/cancelInviteStaff', 'staff_id'),
  delShopStaff: post('shop/delShopStaff', 'staff_id'),
  setShopStaffRole: post('shop/setShopStaffRole', 'role_id', 'staff_id'),
  getStaffRoleList: post('shop/getStaffRoleList', 'page', 'limit'),
  addStaffRole: postOnce('shop/addStaffRole', 'role_name', 'rule'),
  editRoleRule: post('shop/editRoleRule', 'role_id', 'rule', 'role_name'),
  getEditRoleRuleInfo: post('shop/getEditRoleRuleInfo', 'role_id'),
  delStaffRole: post('shop/delStaffRole', 'role_id'),
  getStaffRuleList: post('shop/getStaffRuleList'),

  // Live selling, merchant side
  addShopLive: postOnce('shop/addShopLive', 'live_title', 'start_time', 'end_time', 'cover_pic', 'live_goods_list', 'start_day', 'end_day'),
  editShopLive: post('shop/editShopLive', 'live_title', 'start_time', 'end_time', 'cover_pic', 'live_goods_list', 'start_day', 'end_day', 'live_id'),
  getLiveDetailInfo: post('shop/getLiveDetailInfo', 'live_id'),
  getShopLiveList: post('shop/getShopLiveList', 'page', 'limit', 'live_status'),
  cancelBookLive: post('shop/cancelBookLive', 'live_id'),
  shopStartLive: post('shop/shopStartLive', 'live_id'),
  shutdownShopLive: post('shop/shutdownShopLive', 'live_id'),
  getShopLiveStatus: post('shop/getShopLiveStatus'),
  getShopLiveInfo: post('shop/getShopLiveInfo', 'live_id'),
  getLiveEntryFee: post('shop/getLiveEntryFee', 'live_id'),
  addShopBuyLive: postOnce('shop/addShopBuyLive', 'pay_type'),

  // Merchant self-delivery
  getDeliveryOrderList: post('shop/getDeliveryOrderList', 'page', 'limit', 'order_status'),
  getDeliveryOrderInfo: post('shop/getDeliveryOrderInfo', 'order_id'),
  addDeliverNote: post('shop/addDeliverNote', 'order_id', 'deliver_note'),
  startDistribution: post('shop/startDistribution', 'type', 'order_id'),
}
