import { post, postOnce } from './client/operation'

export const LocalInformationApi = {
  // Lists, details and search
  bannerList: post('localInformation/getBannerList'),
  typeList: post('localInformation/getTypeList'),
  isNewMessage: post('localInformation/getIsMessageDetail'),
  informationList: post('localInformation/getInformationList', 'page', 'limit', 'keywords'),
  sameCityInformation: post('localInformation/getRecommendList', 'page', 'limit', 'keywords'),
  governmentNoticeList: post('localInformation/getGovernmentNoticeList', 'page', 'limit', 'keywords'),
  informationDetail: post('localInformation/getInformationDetail', 'id', 'log_id'),
  governmentDetail: post('localInformation/getGovernmentDetail', 'id', 'log_id'),
  recruitmentDetail: post('employment/v1/getJobNoticeInfo', 'id'),
  videoList: post('localInformation/getvideoList', 'page', 'limit', 'type_id', 'keywords'),
  videoInfo: post('localInformation/getVideoInfo', 'video_id'),
  addVideoReadNum: post('localInformation/addVideoReadNum', 'video_id'),
  groupList: post('localInformation/getMoxGroupList', 'page', 'limit', 'type_id', 'keywords'),
  searchNewsList: post('localInformation/searchNewsList', 'keywords', 'page', 'limit'),
  addNewsShare: post('localInformation/addNewsShare', 'id', 'share_platform'),

  // Comments, replies and likes of comments
  informationCommentList: post('localInformation/getInformationCommentList', 'page', 'limit', 'id', 'type', 'is_interaction'),
  addCommentDiscuss: postOnce('localInformation/addCommentDiscuss', 'id', 'review_content'),
  addNoticeDiscuss: postOnce('localInformation/addNoticeDiscuss', 'id', 'review_content'),
  addReply: postOnce('localInformation/addCommentReply', 'review_id', 'review_content'),
  addNoticeReply: postOnce('localInformation/addNoticeReply', 'review_id', 'review_content'),
  addNewsCommentPraise: post('localInformation/addNewsCommentPraise', 'review_id', 'type'),
  addCommentPraise: post('localInformation/addCommentPraise', 'review_id', 'type'),
  delReview: post('localInformation/delReview', 'review_id'),
  noticeReviewList: post('localInformation/getNoticeReviewList', 'page', 'limit', 'review_id', 'type'),
  changeReviewStatus: post('localInformation/changeReviewStatus', 'id', 'status'),

  // Likes, collections, follows and the user's records
  addMyPraise: post('localInformation/addMyPraise', 'type', 'id'),
  delMyPraise: post('localInformation/delMyPraise', 'type', 'id'),
  addMyCollect: post('localInformation/addMyCollect', 'collect_type', 'id'),
  cancelcollect: post('localInformation/delMyCollect', 'collect_type', 'id'),
  myPraiseList: post('localInformation/getMyPraiseList', 'page', 'limit', 'praise_type'),
  myCollectList: post('localInformation/getMyCollectList', 'page', 'limit', 'type'),
  myCommentList: post('localInformation/getMyCommentList', 'comment_type', 'page', 'limit'),
  delCommon: post('localInformation/delMyReview', 'news_type', 'id'),
  myFollowList: post('localInformation/getMyFollowList', 'page', 'limit'),
  addFollow: post('localInformation/addFollow', 'user_id'),
  delFollow: post('localInformation/delFollow', 'user_id'),
  userDetail: post('localInformation/getUserDetail', 'user_id'),
  noticeList: post('localInformation/getNoticeList', 'user_id', 'page', 'limit'),

  // Tips
  rewardMoneyList: post('localInformation/getRewardList'),
  addReward: postOnce('localInformation/addReward', 'news_id', 'reward_money', 'pay_type', 'source'),

  // Authority accounts
  login: post('Login/governmentLogin', 'user_name', 'password'),
  loginOut: post('Login/governmentLoginOut'),
  userInfo: post('localInformation/getUserInfo'),
  governmentNoticeMagList: post('localInformation/getGovernmentNoticeMagList', 'page', 'limit', 'keywords'),
  governmentNoticeMagDetail: post('localInformation/getGovernmentNoticeMagDetail', 'id'),
  addGovernmentNoticeMag: postOnce('localInformation/addGovernmentNoticeMag', 'information_pic', 'information_name', 'information_video', 'information_detail', 'is_review', 'video_pic'),
  editGovernmentNoticeMag: post('localInformation/editGovernmentNoticeMag', 'information_pic', 'information_name', 'information_video', 'information_detail', 'is_review', 'video_pic', 'id'),
  delGovernmentNoticeMag: post('localInformation/delGovernmentNoticeMag', 'id'),
  governmentNoticeInteractionDetail: post('localInformation/getGovernmentNoticeInteractionDetail', 'page', 'limit'),
  noticeInteractionInfo: post('localInformation/getNoticeInteractionInfo', 'id'),
  addNoticeInteractionReply: postOnce('localInformation/addNoticeInteractionReply', 'review_id', 'review_content'),
  delNews: post('localInformation/delNews', 'id', 'status'),

  // Tip-offs
  getIsStartBrokeNews: post('system/isStartBrokeNews'),
  addTipOff: postOnce('localInformation/addTipOff', 'tipOff_name', 'tipOff_desc', 'tipOff_videos', 'tipOff_pics'),
}
