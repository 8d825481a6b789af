import { post, postOnce } from './client/operation'

export const GroupApi = {
  // Feed, topics and search
  discussList: post('ovaniGroup/getDiscussList', 'page', 'limit', 'type_id'),
  hotTopicList: post('ovaniGroup/getHotTopicList'),
  MoreHotTopicList: post('ovaniGroup/getAllHotTopicList', 'page', 'limit'),
  HotTopicDetail: post('ovaniGroup/getHotTopicDetail', 'id'),
  hotTopicDiscussList: post('ovaniGroup/getHotTopicDiscussList', 'page', 'limit', 'id'),
  getSearchDiscussList: post('ovaniGroup/getSearchDiscussList', 'page', 'limit', 'keywords'),
  addHotTopic: postOnce('ovaniGroup/addHotTopic', 'content', 'discuss_pics', 'discuss_videos', 'publish_address', 'id'),

  // Posts and comments
  discussDetail: post('ovaniGroup/getDiscussDetail', 'discuss_id', 'log_id'),
  discussPraise: post('ovaniGroup/addDiscussPraise', 'discuss_id', 'is_praise'),
  discussCollect: post('ovaniGroup/addDiscussCollect', 'discuss_id', 'is_collect'),
  addShareDiscussLog: post('ovaniGroup/addShareDiscussLog', 'discuss_id', 'share_platform'),
  commentList: post('ovaniGroup/getReviewList', 'page', 'limit', 'discuss_id'),
  SecondCommentList: post('ovaniGroup/getReviewSecondList', 'review_id', 'page', 'limit'),
  addCommentDiscuss: postOnce('ovaniGroup/addCommentDiscuss', 'discuss_id', 'review_content'),
  addCommentReply: postOnce('ovaniGroup/addCommentReply', 'review_id', 'review_content'),
  commentPraise: post('ovaniGroup/addCommentPraise', 'review_id', 'type'),
  delMyComment: post('ovaniGroup/delCommentDiscuss', 'review_id'),
  reportList: post('ovaniGroup/getReportReasonList'),
  uploadReport: postOnce('ovaniGroup/addReportDiscuss', 'discuss_id', 'reason_id', 'reason_text'),
  delTiding: post('ovaniGroup/delTiding', 'discuss_id', 'status'),
  addDiscussAppeal: postOnce('ovaniGroup/addDiscussAppeal', 'appeal_desc', 'appeal_pics', 'goods_id', 'discuss_id', 'job_id', 'house_type', 'house_id', 'resume_id'),

  // The user's circle records and other users
  MyUserInfo: post('ovaniGroup/getUserDetail'),
  myTidingList: post('ovaniGroup/getMyTidingList', 'page', 'limit'),
  myCollectList: post('ovaniGroup/getMyCollectList', 'page', 'limit'),
  myGiveZanList: post('ovaniGroup/getMyPraiseList', 'page', 'limit'),
  myCommentList: post('ovaniGroup/getMyCommentList', 'page', 'limit'),
  myReplyList: post('ovaniGroup/getReplyToMeList', 'page', 'limit'),
  myFollowList: post('ovaniGroup/getMyFollowList', 'page', 'limit'),
  myFansList: post('ovaniGroup/getMyFansList', 'page', 'limit'),
  delFan: post('ovaniGroup/delMyFans', 'user_id'),
  userInfo: post('ovaniGroup/getUserInfoDetail', 'user_id'),
  userIsFollow: post('ovaniGroup/addUserIsFollow', 'user_id', 'is_follow'),
  UserDiscussList: post('ovaniGroup/getUserDiscussList', 'page', 'limit', 'user_id'),
  userInfoPicList: post('ovaniGroup/getUserInfoPicList', 'page', 'limit', 'user_id', 'type'),
}
