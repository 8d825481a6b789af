import { post, postOnce } from './client/operation'

export const DeliverOrderApi = {
  // Home lists, carrier onboarding and position
  routeList: post('deliver/getRouteList', 'page', 'limit'),
  taskList: post('deliver/getTaskList', 'page', 'limit', 'keywords'),
  getUserInfo: post('deliver/getUserInfo'),
  updateCargoManPosition: post('deliver/editCargoManPosition', 'lat', 'lng'),
  nearbyCargoMan: post<string>('deliver/nearbyCargoMan'),
  applyInfo: post('deliver/getApplyInfo'),
  addApplyCargoManSettlement: postOnce('deliver/addApplyCargoManSettlement', 'car_type', 'classify_id', 'car_color', 'plate_number', 'positive_driver_license', 'reverse_driver_license', 'positive_travel_license', 'reverse_travel_license', 'pic1', 'pic2', 'pic3', 'pic4', 'pic5', 'pic6', 'urgent_user_name', 'urgent_phone'),
  questionList: post('deliver/getQuestionList'),
  submitTestPaper: post('deliver/submitTestPaper', 'ids'),

  // Address book
  getAddressList: post('deliver/getAddressList', 'page', 'limit', 'type'),
  getAddressInfo: post('deliver/getAddressInfo', 'address_id', 'type'),
  addAddress: postOnce('deliver/addAddress', 'linkman', 'phone', 'province_id', 'city_id', 'region_id', 'detail', 'is_default', 'type', 'street_id'),
  editAddrss: post('deliver/editAddress', 'linkman', 'phone', 'province_id', 'city_id', 'region_id', 'detail', 'is_default', 'type', 'street_id', 'address_id'),
  delAddress: post('deliver/delAddress', 'address_id', 'type'),
  setDefaultAddress: post('deliver/setDefaultAddress', 'address_id', 'type'),

  // Orders, publisher side
  addHelpBuy: postOnce('deliver/addHelpBuy', 'buy_type', 'address_info', 'recipient_id', 'send_goods_day_time', 'send_goods_time_id', 'goods_name', 'number', 'price', 'remarks', 'shop_name'),
  addHelpSend: postOnce('deliver/addHelpSend', 'recipient_id', 'sender_id', 'pick_up_goods_day_time', 'pick_up_goods_time_id', 'send_goods_day_time', 'send_goods_time_id', 'goods_name', 'goods_weight', 'insured_price', 'remarks', 'shop_order_id', 'shop_user_address_info', 'shop_user_linkman', 'shop_user_phone'),
  toPublishPay: postOnce('deliver/toPublishPay', 'order_id', 'pay_type'),
  userOrderList: post('deliver/getUserOrderList', 'page', 'limit', 'type', 'order_status'),
  orderInfo: post('deliver/getOrderInfo', 'order_id'),
  userCancelOrder: post('deliver/userCancelOrder', 'order_id'),
  getLiquidatedDamagesInfo: post('deliver/getLiquidatedDamagesInfo', 'order_id'),
  delOrder: post('deliver/delOrder', 'order_id'),
  payPriceDifference: postOnce('deliver/toPayPriceDifference', 'order_id', 'pay_type'),
  refundPriceDifference: post('deliver/refundPriceDifference', 'order_id'),
  inputReceivingGoodsCode: post('deliver/inputReceivingGoodsCode', 'order_id', 'receiving_goods_code'),

  // Orders, carrier side
  cargoManTaskList: post('deliver/getCargoManTaskList', 'page', 'limit', 'type', 'sort', 'lat', 'lng'),
  cargoManOrderList: post('deliver/getCargoManOrderList', 'page', 'limit', 'type', 'sort', 'time'),
  cargoManCancelOrder: post('deliver/cargoManCancelOrder', 'order_id'),
  priceDifferenceInfo: post('deliver/priceDifferenceInfo', 'order_id', 'goods_price'),
  addConfirmGoodsPic: post('deliver/addConfirmGoodsPic', 'order_id', 'goods_pic', 'goods_price'),

  // Evaluations
  getLabelList: post('deliver/getLabelList'),
  addCargoManEvaluate: postOnce('deliver/addCargoManEvaluate', 'order_id', 'evaluate_content', 'label_ids', 'service_score', 'integrity_score', 'speed_score'),
  addUserEvaluate: postOnce('deliver/addUserEvaluate', 'order_id', 'evaluate_content', 'label_ids', 'user_score'),
  getUserEvaluateInfo: post('deliver/getUserEvaluateInfo', 'order_id'),
  getCargoManEvaluateInfo: post('deliver/getCargoManEvaluateInfo', 'order_id'),

  // Carrier routes
  addRouteLine: postOnce('deliver/addRouteLine', 'set_out_time', 'departure_address', 'pass_by_address', 'destination_address', 'departure_province', 'departure_city', 'departure_region', 'destination_province', 'destination_city', 'destination_region', 'departure_road_info', 'destination_road_info'),
  routeInfo: post('deliver/getRouteInfo', 'id'),
  getCargoManRouteLineList: post('deliver/getCargoManRouteLineList', 'page', 'limit'),
  delRouteLine: post('deliver/delRouteLine', 'id', 'status'),

  // Health log
  deliverHealthLog: post('deliver/deliverHealthLog', 'page', 'limit'),
  getHealthInfo: post('deliver/getHealthInfo', 'id'),
  addTodayHealth: post('deliver/addTodayHealth', 'temperature', 'is_nuclein', 'is_vaccine', 'health_code'),
}
