import { AppConfig } from '@/config/AppConfig'
import { API_PATH, post, postOnce, special } from './client/operation'

export const CommonApi = {
  // Sign-in and account
  sendPhoneSms: post<'phone'>('Login/sendPhoneSms'),
  appLogin: post<'phone' | 'verify_code' | 'log_id' | 'shop_id' | 'shop_type' | 'platform_id' | 'system_version'>('Login/login'),
  weChatLogin: special<'open_id' | 'access_token' | 'platform_id' | 'user_id'>('login/weChatLogin', { body: (given, { system }) => ({ ...given, system_version: system }) }),
  qqLogin: post<'open_id' | 'access_token' | 'platform_id' | 'system_version'>('login/qqLogin'),
  addBindPhone: post<'user_id' | 'phone' | 'verify_code' | 'system_version'>('login/addBindPhone'),
  addQQBindPhone: post<'user_id' | 'phone' | 'verify_code' | 'system_version'>('login/addQQBindPhone'),
  addUserBindWechat: post<'type' | 'open_id' | 'access_token' | 'system_version'>('System/addUserBindWechat'),
  addUserBindQQ: post<'type' | 'open_id' | 'access_token' | 'system_version'>('System/addUserBindQQ'),
  /** For the phone carrier's own sign-in, which asks this address by itself. */
  oneStepLoginUrl: `${AppConfig.BASE_URL}${API_PATH}Login/getOneClickPhone`,
  loginOut: post('Login/loginOut'),
  unRegister: post('Login/cancelAccount'),

  // The user, identity and review states
  userInfo: post<'transfer_source'>('common/getUserInfo'),
  getUserExamineStatusInfo: post('common/getUserExamineStatusInfo'),
  getUserInfoIdentity: post('employment/v1/getJobUserIdentity'),
  checkUserAuth: post('car/checkUserAuth'),
  authIdentityInfo: post('common/getUserAuthenticationInfo'),
  getUserAuthenticationInfo: post('common/getUserAuthenticationInfo'),
  addUserAuthentication: post<'user_name' | 'user_card' | 'positive_card' | 'reverse_card'>('common/addUserAuthentication'),
  addLivingThing: post<'status' | 'human_face'>('common/addLivingThing'),
  getUserWriteOffInfo: post('common/getUserWriteOffInfo'),
  getMarginInfo: post<'type'>('family/getMarginInfo'),
  applyCloseShop: postOnce<'shop_type'>('common/applyCloseShop'),
  checkUserPayMoney: post<'type' | 'goods_id'>('house/checkUserPayMoney'),
  getContactPlatformInfo: post('employment/getContactPlatformInfo'),

  // Regions and regional platforms
  getProvince: post<'type'>('common/getProvince'),
  getCity: post<'province_id' | 'type'>('common/getCity'),
  getRegion: post<'city_id' | 'type'>('common/getRegion'),
  getStreet: post<'region_id' | 'type'>('common/getStreet'),
  provinceList: special<'type'>('common/getProvince', { body: ({ type = 2 }) => ({ type }) }),
  cityList: post<'province_id' | 'type'>('/api/Common/getAreaList'),
  getPlatfromProvince: post('/api/region/getPlatfromProvince'),
  getPlatfromCity: post<'province_id'>('/api/region/getPlatfromCity'),
  getPlatfromRegion: post<'city_id'>('/api/region/getPlatfromRegion'),
  getPlatfromList: post<'keywords'>('common/getPlatfromList'),
  getSelectPlatformId: post<'city_name' | 'region_name'>('common/getSelectPlatformId'),
  changePlatfrom: post<'platform_id' | 'jump_id'>('common/changePlatfrom'),
  getUserPlatfromInfo: post('common/getUserPlatfromInfo'),

  // System messages and invitations
  getSystemMessageList: post<'page' | 'limit' | 'modular_type'>('system/getSystemMessageList'),
  getUnreadNum: post<'type'>('system/getUnreadNum'),
  getModularUnreadNum: post('system/getModularUnreadNum'),
  isMessage: post<'type'>('comment/getIsMessage'),
  userDealShopInvite: post<'message_id' | 'shop_id' | 'type'>('shop/userDealShopInvite'),
  userDealIntermediaryInvite: post<'message_id' | 'intermediary_id' | 'type'>('house/userDealIntermediaryInvite'),
  userDealShopkeeperInvite: post<'message_id' | 'shopkeeper_id' | 'type'>('user/userDealShopkeeperInvite'),
  userDealFamilyInvite: post<'message_id' | 'shop_id' | 'type'>('family/userDealFamilyInvite'),

  // Sharing, share tokens and inviters
  getShareDomain: post('System/getShareDomain'),
  getShareKeywords: post<'share_module'>('System/getShareKeywords'),
  getAddShareLogId: post<'job_id'>('/api/job/v1/addShareLog'),
  createToken: post<'share_url' | 'jump_id' | 'module_type'>('user/createToken'),
  exchangeUrl: post<'share_token'>('user/exchangeUrl'),
  bindRelationShip: post<'log_id' | 'user_id' | 'is_new_user' | 'shopkeeper_id' | 'share_user_id'>('common/bindRelationShip'),
  makeQrcode: post<'keywords'>('common/makeQrcode'),

  // App versions, switches, adverts and contact entries
  getAppVersion: special('common/getAppVersion', { method: 'get' }),
  checkIsUpdate: post<'version_number'>('system/checkIsUpdate'),
  appModuleSwitch: post('system/appModuleSwitch'),
  addUserActivityLog: post('system/addUserActivityLog'),
  bannerList: post<'type'>('common/getBannerList'),
  addAdClickNum: post<'id'>('System/addAdClickNum'),
  addFixAdClickNum: post<'id'>('System/addFixAdClickNum'),
  getEnterpriseWechatInfo: post<'type'>('/api/System/getEnterpriseWechatInfo'),
  getNoticeInfo: post<'type'>('common/getNoticeInfo'),
  addUserFeedback: postOnce<'feedback_content' | 'feedback_pic'>('system/addUserFeedback'),

  // Search, content checks and virtual numbers
  searchHistoryList: post<'module_type'>('common/getSearchHistoryList'),
  hotSearchList: post<'name'>('common/getHotSearchList'),
  filterSensitiveWords: post<'content'>('common/filterSensitiveWords'),
  delUnderCarrige: post<'type' | 'id'>('Common/delUnderCarrige'),
  getXPhone: post<'phone' | 'type'>('common/getXphone'),
  cancelXphone: post<'phone' | 'type'>('common/cancelXphone'),

  // Look-ups of single lines
  getFirstCarBrand: post('common/getFirstCarBrand'),
  getSecondCarBrand: post<'pid'>('common/getSecondCarBrand'),
  getRecruitmentsList: post('employment/v1/getJobNoticeList'),
  getHomeJobList: post<'type' | 'lng' | 'lat' | 'page' | 'limit'>('employment/v1/getAllJobList'),

  // The app distribution service of test builds
  PGY_Check: special<'_api_key' | 'appKey' | 'channelKey'>('/apiv2/app/check', { service: 'testBuilds' }),
}
