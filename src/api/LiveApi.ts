import { post, postOnce } from './client/operation'

export const LiveApi = {
  getIndexLiveList: post<'page' | 'limit' | 'shop_classify_1'>('shop/getIndexLiveList'),
  getIndexLiveDetailInfo: post<'live_id'>('shop/getIndexLiveDetailInfo'),
  getLiveGoodsList: post<'live_id'>('shop/getLiveGoodsList'),
  getLiveCouponList: post<'live_id'>('shop/getLiveCouponList'),
  getLiveStatus: post<'live_id'>('shop/getLiveStatus'),
  addReportLive: postOnce<'live_id' | 'reason_id' | 'reason_text'>('shop/addReportLive'),
}
