import { post, postOnce } from './client/operation'

export const SecondHandApi = {
  // Listings, labels and details
  IndexGoodsList: post<'page' | 'limit' | 'order' | 'lat' | 'lng' | 'goods_type' | 'label_id' | 'car_type' | 'is_index'>('hand/getHandGoodsList'),
  searchIndex: post<'keywords' | 'page' | 'limit' | 'lat' | 'lng'>('hand/getSearchGoodsList'),
  goodsLabelList: post<'type'>('hand/getGoodsLabelList'),
  getCarLabelList: post<'type' | 'car_type'>('hand/getCarLabelList'),
  handGoodsDetailInfo: post<'goods_id' | 'lat' | 'lng' | 'type'>('hand/getHandGoodsDetailInfo'),
  searchHistoryList: post('hand/getSearchHistoryList'),
  hotSearchList: post('hand/getHotSearchList'),

  // Comments, favourites, reports and appeals
  reviewList: post<'goods_id' | 'page' | 'limit' | 'lat' | 'lng'>('hand/getReviewList'),
  addCommentGoods: postOnce<'goods_id' | 'review_content'>('hand/addCommentGoods'),
  addCommentReply: postOnce<'review_id' | 'review_content'>('hand/addCommentReply'),
  addCommentPraise: post<'review_id'>('hand/addCommentPraise'),
  addCollectHandGoods: post<'goods_id'>('hand/addCollectHandGoods'),
  addReport: postOnce<'id' | 'reason_id' | 'reason' | 'type'>('hand/addReportLog'),
  reportReasonList: post<'page' | 'limit'>('hand/getReportReasonList'),
  addGoodsAppeal: postOnce<'appeal_desc' | 'appeal_pics' | 'goods_id' | 'discuss_id' | 'job_id' | 'house_type' | 'house_id' | 'resume_id'>('hand/addGoodsAppeal'),

  // Publishing
  publishGoodsLabelList: post<'type'>('hand/getGoodsLabelList'),
  vehicleNonBrandList: post<'type'>('hand/getVehicleNonBrandList'),
  licenseTimeSelectList: post('hand/getLicenseTimeSelectList'),
  buyYearSelectList: post('hand/getBuyYearSelectList'),
  kilometerNumSelectList: post('hand/getKilometerNumSelectList'),
  addPublishHandGoods: postOnce<'goods_name' | 'publish_type' | 'label_id' | 'goods_type' | 'goods_pic' | 'goods_video' | 'goods_desc' | 'phone' | 'is_meet_discuss' | 'goods_price' | 'video_pic' | 'province_id' | 'city_id' | 'region_id' | 'street_id' | 'address' | 'car_type' | 'car_classify' | 'car_color' | 'car_license_time_id' | 'car_emissions' | 'buy_year_id' | 'car_kilometer_num_id'>('hand/addPublishHandGoods'),
  buyPublishNum: postOnce<'goods_id' | 'pay_type' | 'source'>('hand/buyPublishNum'),
  cancelPublishPay: post<'goods_id'>('hand/cancelPublishPay'),
  publishAgreement: post('hand/getPublishAgreement'),
  userBaseInfo: post('hand/getUserBaseInfo'),

  // The user's publications, favourites and browsing log
  myPublishList: post<'page' | 'limit' | 'publish_type' | 'goods_type' | 'status'>('hand/getMyPublishList'),
  delMyPublish: post<'id' | 'status'>('hand/delMyPublish'),
  myReadLogList: post<'page' | 'limit' | 'time_range'>('hand/getMyReadLogList'),
  delAllMyReadLog: post('hand/delAllMyReadLog'),
  delMyReadLog: post<'log_id'>('hand/delMyReadLog'),
  myCollectList: post<'page' | 'limit' | 'publish_type' | 'goods_type' | 'status'>('hand/getMyCollectList'),
  delMyCollect: post<'log_id'>('hand/delMyCollect'),
}
