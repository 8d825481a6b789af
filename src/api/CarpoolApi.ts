import { post, postOnce } from './client/operation'

export const CarpoolApi = {
  index: post('car/index', 'type', 'order_sort', 'start_time', 'lng', 'lat', 'page', 'limit', 'classify_id', 'keywords'),
  publishInfo: post('car/getPublishInfo', 'id'),
  addUserPublish: postOnce('car/addUserPublish', 'type', 'phone', 'start_time', 'departure_address', 'destination_address', 'remarks', 'pass_by_address', 'people_num', 'max_load', 'goods_classify_id', 'goods_long', 'goods_width', 'goods_height', 'goods_weight'),
  buyPublishNum: postOnce('car/buyPublishNum', 'publish_id', 'pay_type', 'source'),
  goodsClassifyList: post('car/getGoodsClassifyList'),
  MyPublishList: post('car/getUserPublishList', 'type', 'status', 'page', 'limit'),
  myPublishInfo: post('car/getUserPublishInfo', 'id'),
  delUserPublish: post('car/delUserPublish', 'id', 'status'),
  contactList: post('car/getRecentContactList', 'page', 'limit', 'type'),
  cancelOrder: post('car/cancelOrder', 'order_id'),
}
