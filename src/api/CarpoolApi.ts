import { post, postOnce } from './client/operation'

export const CarpoolApi = {
  index: post<'type' | 'order_sort' | 'start_time' | 'lng' | 'lat' | 'page' | 'limit' | 'classify_id' | 'keywords'>('car/index'),
  publishInfo: post<'id'>('car/getPublishInfo'),
  addUserPublish: postOnce<'type' | 'phone' | 'start_time' | 'departure_address' | 'destination_address' | 'remarks' | 'pass_by_address' | 'people_num' | 'max_load' | 'goods_classify_id' | 'goods_long' | 'goods_width' | 'goods_height' | 'goods_weight'>('car/addUserPublish'),
  buyPublishNum: postOnce<'publish_id' | 'pay_type' | 'source'>('car/buyPublishNum'),
  goodsClassifyList: post('car/getGoodsClassifyList'),
  MyPublishList: post<'type' | 'status' | 'page' | 'limit'>('car/getUserPublishList'),
  myPublishInfo: post<'id'>('car/getUserPublishInfo'),
  delUserPublish: post<'id' | 'status'>('car/delUserPublish'),
  contactList: post<'page' | 'limit' | 'type'>('car/getRecentContactList'),
  cancelOrder: post<'order_id'>('car/cancelOrder'),
}
