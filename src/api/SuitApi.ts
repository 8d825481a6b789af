import { post, postOnce } from './client/operation'

export const SuitApi = {
  getShopGoodsSuitList: post<'page' | 'limit' | 'status'>('shop/getShopGoodsSuitList'),
  editGoodsSuitStatus: post<'id' | 'status'>('shop/editGoodsSuitStatus'),
  cancelExamineSuit: post<'suit_id'>('shop/cancelExamineSuit'),
  getEditSuitInfo: post<'suit_id'>('shop/getEditSuitInfo'),
  addGoodsSuit: postOnce<'suit_name' | 'supply_price' | 'goods_price' | 'goods_stock' | 'goods_type' | 'deliver_plan' | 'parcel_radius' | 'limit_buy_num' | 'suit_goods_list' | 'desc' | 'deliver_radius' | 'freight_id' | 'verify_goods_type' | 'use_start_time' | 'use_end_time'>('shop/addGoodsSuit'),
  editGoodsSuit: post<'suit_name' | 'supply_price' | 'goods_price' | 'goods_stock' | 'goods_type' | 'deliver_plan' | 'parcel_radius' | 'limit_buy_num' | 'suit_goods_list' | 'desc' | 'deliver_radius' | 'freight_id' | 'verify_goods_type' | 'use_start_time' | 'use_end_time' | 'suit_id'>('shop/editGoodsSuit'),
  delGoodsSuitItem: post<'item_id'>('shop/delGoodsSuitItem'),
  getShopGoodsList: post<'page' | 'limit' | 'order' | 'keywords'>('shop/getShopGoodsList'),
}
