import { post, postOnce } from './client/operation'

export const LiveApi = {
  getIndexLiveList: post('shop/getIndexLiveList', 'page', 'limit', 'shop_classify_1'),
  getIndexLiveDetailInfo: post('shop/getIndexLiveDetailInfo', 'live_id'),
  getLiveGoodsList: post('shop/getLiveGoodsList', 'live_id'),
  getLiveCouponList: post('shop/getLiveCouponList', 'live_id'),
  getLiveStatus: post('shop/getLiveStatus', 'live_id'),
  addReportLive: postOnce('shop/addReportLive', 'live_id', 'reason_id', 'reason_text'),
}
