import { post, postOnce } from './client/operation'

export const SuitApi = {
  getShopGoodsSuitList: post('shop/getShopGoodsSuitList', 'page', 'limit', 'status'),
  editGoodsSuitStatus: post('shop/editGoodsSuitStatus', 'id', 'status'),
  cancelExamineSuit: post('shop/cancelExamineSuit', 'suit_id'),
  getEditSuitInfo: post('shop/getEditSuitInfo', 'suit_id'),
  addGoodsSuit: postOnce('shop/addGoodsSuit', 'suit_name', 'supply_price', 'goods_price', 'goods_stock', 'goods_type', 'deliver_plan', 'parcel_radius', 'limit_buy_num', 'suit_goods_list', 'desc', 'deliver_radius', 'freight_id', 'verify_goods_type', 'use_start_time', 'use_end_time'),
  editGoodsSuit: post('shop/editGoodsSuit', 'suit_name', 'supply_price', 'goods_price', 'goods_stock', 'goods_type', 'deliver_plan', 'parcel_radius', 'limit_buy_num', 'suit_goods_list', 'desc', 'deliver_radius', 'freight_id', 'verify_goods_type', 'use_start_time', 'use_end_time', 'suit_id'),
  delGoodsSuitItem: post('shop/delGoodsSuitItem', 'item_id'),
  getShopGoodsList: post('shop/getShopGoodsList', 'page', 'limit', 'order', 'keywords'),
}
