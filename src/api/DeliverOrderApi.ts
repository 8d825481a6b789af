import { post, postOnce } from './client/operation'

export const DeliverOrderApi = {
  // Home lists, carrier onboarding and position
  routeList: post<'page' | 'limit'>('deliver/getRouteList'),
  taskList: post<'page' | 'limit' | 'keywords'>('deliver/getTaskList'),
  getUserInfo: post('deliver/getUserInfo'),
  updateCargoManPosition: post<'lat' | 'lng'>('deliver/editCargoManPosition'),
  nearbyCargoMan: post<string>('deliver/nearbyCargoMan'),
  applyInfo: post('deliver/getApplyInfo'),
  addApplyCargoManSettlement: postOnce<'car_type' | 'classify_id' | 'car_color' | 'plate_number' | 'positive_driver_license' | 'reverse_driver_license' | 'positive_travel_license' | 'reverse_travel_license' | 'pic1' | 'pic2' | 'pic3' | 'pic4' | 'pic5' | 'pic6' | 'urgent_user_name' | 'urgent_phone'>('deliver/addApplyCargoManSettlement'),
  questionList: post('deliver/getQuestionList'),
  submitTestPaper: post<'ids'>('deliver/submitTestPaper'),

  // Address book
  getAddressList: post<'page' | 'limit' | 'type'>('deliver/getAddressList'),
  getAddressInfo: post<'address_id' | 'type'>('deliver/getAddressInfo'),
  addAddress: postOnce<'linkman' | 'phone' | 'province_id' | 'city_id' | 'region_id' | 'detail' | 'is_default' | 'type' | 'street_id'>('deliver/addAddress'),
  editAddrss: post<'linkman' | 'phone' | 'province_id' | 'city_id' | 'region_id' | 'detail' | 'is_default' | 'type' | 'street_id' | 'address_id'>('deliver/editAddress'),
  delAddress: post<'address_id' | 'type'>('deliver/delAddress'),
  setDefaultAddress: post<'address_id' | 'type'>('deliver/setDefaultAddress'),

  // Orders, publisher side
  addHelpBuy: postOnce<'buy_type' | 'address_info' | 'recipient_id' | 'send_goods_day_time' | 'send_goods_time_id' | 'goods_name' | 'number' | 'price' | 'remarks' | 'shop_name'>('deliver/addHelpBuy'),
  addHelpSend: postOnce<'recipient_id' | 'sender_id' | 'pick_up_goods_day_time' | 'pick_up_goods_time_id' | 'send_goods_day_time' | 'send_goods_time_id' | 'goods_name' | 'goods_weight' | 'insured_price' | 'remarks' | 'shop_order_id' | 'shop_user_address_info' | 'shop_user_linkman' | 'shop_user_phone'>('deliver/addHelpSend'),
  toPublishPay: postOnce<'order_id' | 'pay_type'>('deliver/toPublishPay'),
  userOrderList: post<'page' | 'limit' | 'type' | 'order_status'>('deliver/getUserOrderList'),
  orderInfo: post<'order_id'>('deliver/getOrderInfo'),
  userCancelOrder: post<'order_id'>('deliver/userCancelOrder'),
  getLiquidatedDamagesInfo: post<'order_id'>('deliver/getLiquidatedDamagesInfo'),
  delOrder: post<'order_id'>('deliver/delOrder'),
  payPriceDifference: postOnce<'order_id' | 'pay_type'>('deliver/toPayPriceDifference'),
  refundPriceDifference: post<'order_id'>('deliver/refundPriceDifference'),
  inputReceivingGoodsCode: post<'order_id' | 'receiving_goods_code'>('deliver/inputReceivingGoodsCode'),

  // Orders, carrier side
  cargoManTaskList: post<'page' | 'limit' | 'type' | 'sort' | 'lat' | 'lng'>('deliver/getCargoManTaskList'),
  cargoManOrderList: post<'page' | 'limit' | 'type' | 'sort' | 'time'>('deliver/getCargoManOrderList'),
  cargoManCancelOrder: post<'order_id'>('deliver/cargoManCancelOrder'),
  priceDifferenceInfo: post<'order_id' | 'goods_price'>('deliver/priceDifferenceInfo'),
  addConfirmGoodsPic: postOnce<'order_id' | 'goods_pic' | 'goods_price'>('deliver/addConfirmGoodsPic'),

  // Evaluations
  getLabelList: post('deliver/getLabelList'),
  addCargoManEvaluate: postOnce<'order_id' | 'evaluate_content' | 'label_ids' | 'service_score' | 'integrity_score' | 'speed_score'>('deliver/addCargoManEvaluate'),
  addUserEvaluate: postOnce<'order_id' | 'evaluate_content' | 'label_ids' | 'user_score'>('deliver/addUserEvaluate'),
  getUserEvaluateInfo: post<'order_id'>('deliver/getUserEvaluateInfo'),
  getCargoManEvaluateInfo: post<'order_id'>('deliver/getCargoManEvaluateInfo'),

  // Carrier routes
  addRouteLine: postOnce<'set_out_time' | 'departure_address' | 'pass_by_address' | 'destination_address' | 'departure_province' | 'departure_city' | 'departure_region' | 'destination_province' | 'destination_city' | 'destination_region' | 'departure_road_info' | 'destination_road_info'>('deliver/addRouteLine'),
  routeInfo: post<'id'>('deliver/getRouteInfo'),
  getCargoManRouteLineList: post<'page' | 'limit'>('deliver/getCargoManRouteLineList'),
  delRouteLine: post<'id' | 'status'>('deliver/delRouteLine'),

  // Health log
  deliverHealthLog: post<'page' | 'limit'>('deliver/deliverHealthLog'),
  getHealthInfo: post<'id'>('deliver/getHealthInfo'),
  addTodayHealth: post<'temperature' | 'is_nuclein' | 'is_vaccine' | 'health_code'>('deliver/addTodayHealth'),
}
