import { post, postOnce } from './client/operation'

export const LocalInformationApi = {
  // Lists, details and search
  bannerList: post('localInformation/getBannerList'),
  typeList: post('localInformation/getTypeList'),
  isNewMessage: post('localInformation/getIsMessageDetail'),
  informationList: post<'page' | 'limit' | 'keywords'>('localInformation/getInformationList'),
  sameCityInformation: post<'page' | 'limit' | 'keywords'>('localInformation/getRecommendList'),
  governmentNoticeList: post<'page' | 'limit' | 'keywords'>('localInformation/getGovernmentNoticeList'),
  informationDetail: post<'id' | 'log_id'>('localInformation/getInformationDetail'),
  governmentDetail: post<'id' | 'log_id'>('localInformation/getGovernmentDetail'),
  recruitmentDetail: post<'id'>('employment/v1/getJobNoticeInfo'),
  videoList: post<'page' | 'limit' | 'type_id' | 'keywords'>('localInformation/getvideoList'),
  videoInfo: post<'video_id'>('localInformation/getVideoInfo'),
  addVideoReadNum: post<'video_id'>('localInformation/addVideoReadNum'),
  groupList: post<'page' | 'limit' | 'type_id' | 'keywords'>('localInformation/getMoxGroupList'),
  searchNewsList: post<'keywords' | 'page' | 'limit'>('localInformation/searchNewsList'),
  addNewsShare: post<'id' | 'share_platform'>('localInformation/addNewsShare'),

  // Comments, replies and likes of comments
  informationCommentList: post<'page' | 'limit' | 'id' | 'type' | 'is_interaction'>('localInformation/getInformationCommentList'),
  addCommentDiscuss: postOnce<'id' | 'review_content'>('localInformation/addCommentDiscuss'),
  addNoticeDiscuss: postOnce<'id' | 'review_content'>('localInformation/addNoticeDiscuss'),
  addReply: postOnce<'review_id' | 'review_content'>('localInformation/addCommentReply'),
  addNoticeReply: postOnce<'review_id' | 'review_content'>('localInformation/addNoticeReply'),
  addNewsCommentPraise: post<'review_id' | 'type'>('localInformation/addNewsCommentPraise'),
  addCommentPraise: post<'review_id' | 'type'>('localInformation/addCommentPraise'),
  delReview: post<'review_id'>('localInformation/delReview'),
  noticeReviewList: post<'page' | 'limit' | 'review_id' | 'type'>('localInformation/getNoticeReviewList'),
  changeReviewStatus: post<'id' | 'status'>('localInformation/changeReviewStatus'),

  // Likes, collections, follows and the user's records
  addMyPraise: post<'type' | 'id'>('localInformation/addMyPraise'),
  delMyPraise: post<'type' | 'id'>('localInformation/delMyPraise'),
  addMyCollect: post<'collect_type' | 'id'>('localInformation/addMyCollect'),
  cancelcollect: post<'collect_type' | 'id'>('localInformation/delMyCollect'),
  myPraiseList: post<'page' | 'limit' | 'praise_type'>('localInformation/getMyPraiseList'),
  myCollectList: post<'page' | 'limit' | 'type'>('localInformation/getMyCollectList'),
  myCommentList: post<'comment_type' | 'page' | 'limit'>('localInformation/getMyCommentList'),
  delCommon: post<'news_type' | 'id'>('localInformation/delMyReview'),
  myFollowList: post<'page' | 'limit'>('localInformation/getMyFollowList'),
  addFollow: post<'user_id'>('localInformation/addFollow'),
  delFollow: post<'user_id'>('localInformation/delFollow'),
  userDetail: post<'user_id'>('localInformation/getUserDetail'),
  noticeList: post<'user_id' | 'page' | 'limit'>('localInformation/getNoticeList'),

  // Tips
  rewardMoneyList: post('localInformation/getRewardList'),
  addReward: postOnce<'news_id' | 'reward_money' | 'pay_type' | 'source'>('localInformation/addReward'),

  // Authority accounts
  login: post<'user_name' | 'password'>('Login/governmentLogin'),
  loginOut: post('Login/governmentLoginOut'),
  userInfo: post('localInformation/getUserInfo'),
  governmentNoticeMagList: post<'page' | 'limit' | 'keywords'>('localInformation/getGovernmentNoticeMagList'),
  governmentNoticeMagDetail: post<'id'>('localInformation/getGovernmentNoticeMagDetail'),
  addGovernmentNoticeMag: postOnce<'information_pic' | 'information_name' | 'information_video' | 'information_detail' | 'is_review' | 'video_pic'>('localInformation/addGovernmentNoticeMag'),
  editGovernmentNoticeMag: post<'information_pic' | 'information_name' | 'information_video' | 'information_detail' | 'is_review' | 'video_pic' | 'id'>('localInformation/editGovernmentNoticeMag'),
  delGovernmentNoticeMag: post<'id'>('localInformation/delGovernmentNoticeMag'),
  governmentNoticeInteractionDetail: post<'page' | 'limit'>('localInformation/getGovernmentNoticeInteractionDetail'),
  noticeInteractionInfo: post<'id'>('localInformation/getNoticeInteractionInfo'),
  addNoticeInteractionReply: postOnce<'review_id' | 'review_content'>('localInformation/addNoticeInteractionReply'),
  delNews: post<'id' | 'status'>('localInformation/delNews'),

  // Tip-offs
  getIsStartBrokeNews: post('system/isStartBrokeNews'),
  addTipOff: postOnce<'tipOff_name' | 'tipOff_desc' | 'tipOff_videos' | 'tipOff_pics'>('localInformation/addTipOff'),
}
