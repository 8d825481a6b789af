import { post, postOnce } from './client/operation'

export const GroupApi = {
  // Feed, topics and search
  discussList: post<'page' | 'limit' | 'type_id'>('ovaniGroup/getDiscussList'),
  hotTopicList: post('ovaniGroup/getHotTopicList'),
  MoreHotTopicList: post<'page' | 'limit'>('ovaniGroup/getAllHotTopicList'),
  HotTopicDetail: post<'id'>('ovaniGroup/getHotTopicDetail'),
  hotTopicDiscussList: post<'page' | 'limit' | 'id'>('ovaniGroup/getHotTopicDiscussList'),
  getSearchDiscussList: post<'page' | 'limit' | 'keywords'>('ovaniGroup/getSearchDiscussList'),
  addHotTopic: postOnce<'content' | 'discuss_pics' | 'discuss_videos' | 'publish_address' | 'id'>('ovaniGroup/addHotTopic'),

  // Posts and comments
  discussDetail: post<'discuss_id' | 'log_id'>('ovaniGroup/getDiscussDetail'),
  discussPraise: post<'discuss_id' | 'is_praise'>('ovaniGroup/addDiscussPraise'),
  discussCollect: post<'discuss_id' | 'is_collect'>('ovaniGroup/addDiscussCollect'),
  addShareDiscussLog: post<'discuss_id' | 'share_platform'>('ovaniGroup/addShareDiscussLog'),
  commentList: post<'page' | 'limit' | 'discuss_id'>('ovaniGroup/getReviewList'),
  SecondCommentList: post<'review_id' | 'page' | 'limit'>('ovaniGroup/getReviewSecondList'),
  addCommentDiscuss: postOnce<'discuss_id' | 'review_content'>('ovaniGroup/addCommentDiscuss'),
  addCommentReply: postOnce<'review_id' | 'review_content'>('ovaniGroup/addCommentReply'),
  commentPraise: post<'review_id' | 'type'>('ovaniGroup/addCommentPraise'),
  delMyComment: post<'review_id'>('ovaniGroup/delCommentDiscuss'),
  reportList: post('ovaniGroup/getReportReasonList'),
  uploadReport: postOnce<'discuss_id' | 'reason_id' | 'reason_text'>('ovaniGroup/addReportDiscuss'),
  delTiding: post<'discuss_id' | 'status'>('ovaniGroup/delTiding'),
  addDiscussAppeal: postOnce<'appeal_desc' | 'appeal_pics' | 'goods_id' | 'discuss_id' | 'job_id' | 'house_type' | 'house_id' | 'resume_id'>('ovaniGroup/addDiscussAppeal'),

  // The user's circle records and other users
  MyUserInfo: post('ovaniGroup/getUserDetail'),
  myTidingList: post<'page' | 'limit'>('ovaniGroup/getMyTidingList'),
  myCollectList: post<'page' | 'limit'>('ovaniGroup/getMyCollectList'),
  myGiveZanList: post<'page' | 'limit'>('ovaniGroup/getMyPraiseList'),
  myCommentList: post<'page' | 'limit'>('ovaniGroup/getMyCommentList'),
  myReplyList: post<'page' | 'limit'>('ovaniGroup/getReplyToMeList'),
  myFollowList: post<'page' | 'limit'>('ovaniGroup/getMyFollowList'),
  myFansList: post<'page' | 'limit'>('ovaniGroup/getMyFansList'),
  delFan: post<'user_id'>('ovaniGroup/delMyFans'),
  userInfo: post<'user_id'>('ovaniGroup/getUserInfoDetail'),
  userIsFollow: post<'user_id' | 'is_follow'>('ovaniGroup/addUserIsFollow'),
  UserDiscussList: post<'page' | 'limit' | 'user_id'>('ovaniGroup/getUserDiscussList'),
  userInfoPicList: post<'page' | 'limit' | 'user_id' | 'type'>('ovaniGroup/getUserInfoPicList'),
}
