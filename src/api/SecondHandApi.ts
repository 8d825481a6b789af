import { post, postOnce } from './client/operation'

export const SecondHandApi = {
  // Listings, labels and details
  IndexGoodsList: post('hand/getHandGoodsList', 'page', 'limit', 'order', 'lat', 'lng', 'goods_type', 'label_id', 'car_type', 'is_index'),
  searchIndex: post('hand/getSearchGoodsList', 'keywords', 'page', 'limit', 'lat', 'lng'),
  goodsLabelList: post('hand/getGoodsLabelList', 'type'),
  getCarLabelList: post('hand/getCarLabelList', 'type', 'car_type'),
  handGoodsDetailInfo: post('hand/getHandGoodsDetailInfo', 'goods_id', 'lat', 'lng', 'type'),
  searchHistoryList: post('hand/getSearchHistoryList'),
  hotSearchList: post('hand/getHotSearchList'),

  // Comments, favourites, reports and appeals
  reviewList: post('hand/getReviewList', 'goods_id', 'page', 'limit', 'lat', 'lng'),
  addCommentGoods: postOnce('hand/addCommentGoods', 'goods_id', 'review_content'),
  addCommentReply: postOnce('hand/addCommentReply', 'review_id', 'review_content'),
  addCommentPraise: post('hand/addCommentPraise', 'review_id'),
  addCollectHandGoods: post('hand/addCollectHandGoods', 'goods_id'),
  addReport: postOnce('hand/addReportLog', 'id', 'reason_id', 'reason', 'type'),
  reportReasonList: post('hand/getReportReasonList', 'page', 'limit'),
  addGoodsAppeal: postOnce('hand/addGoodsAppeal', 'appeal_desc', 'appeal_pics', 'goods_id', 'discuss_id', 'job_id', 'house_type', 'house_id', 'resume_id'),

  // Publishing
  publishGoodsLabelList: post('hand/getGoodsLabelList', 'type'),
  vehicleNonBrandList: post('hand/getVehicleNonBrandList', 'type'),
  licenseTimeSelectList: post('hand/getLicenseTimeSelectList'),
  buyYearSelectList: post('hand/getBuyYearSelectList'),
  kilometerNumSelectList: post('hand/getKilometerNumSelectList'),
  addPublishHandGoods: postOnce('hand/addPublishHandGoods', 'goods_name', 'publish_type', 'label_id', 'goods_type', 'goods_pic', 'goods_video', 'goods_desc', 'phone', 'is_meet_discuss', 'goods_price', 'video_pic', 'province_id', 'city_id', 'region_id', 'street_id', 'address', 'car_type', 'car_classify', 'car_color', 'car_license_time_id', 'car_emissions', 'buy_year_id', 'car_kilometer_num_id'),
  buyPublishNum: postOnce('hand/buyPublishNum', 'goods_id', 'pay_type', 'source'),
  cancelPublishPay: post('hand/cancelPublishPay', 'goods_id'),
  publishAgreement: post('hand/getPublishAgreement'),
  userBaseInfo: post('hand/getUserBaseInfo'),

  // The user's publications, favourites and browsing log
  myPublishList: post('hand/getMyPublishList', 'page', 'limit', 'publish_type', 'goods_type', 'status'),
  delMyPublish: post('hand/delMyPublish', 'id', 'status'),
  myReadLogList: post('hand/getMyReadLogList', 'page', 'limit', 'time_range'),
  delAllMyReadLog: post('hand/delAllMyReadLog'),
  delMyReadLog: post('hand/delMyReadLog', 'log_id'),
  myCollectList: post('hand/getMyCollectList', 'page', 'limit', 'publish_type', 'goods_type', 'status'),
  delMyCollect: post('hand/delMyCollect', 'log_id'),
}
