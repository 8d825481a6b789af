import { AppConfig } from '../config/AppConfig'
import { API_PATH, post, postOnce, special } from './client/operation'

export const CommonApi = {
  // Sign-in and account
  sendPhoneSms: post('Login/sendPhoneSms', 'phone'),
  appLogin: post('Login/login', 'phone', 'verify_code', 'log_id', 'shop_id', 'shop_type', 'platform_id', 'system_version'),
  weChatLogin: special('login/weChatLogin', ['open_id', 'access_token', 'platform_id', 'user_id'], { body: (given, { system }) => ({ ...given, system_version: system }) }),
  qqLogin: post('login/qqLogin', 'open_id', 'access_token', 'platform_id', 'system_version'),
  addBindPhone: post('login/addBindPhone', 'user_id', 'phone', 'verify_code', 'system_version'),
  addQQBindPhone: post('login/addQQBindPhone', 'user_id', 'phone', 'verify_code', 'system_version'),
  addUserBindWechat: post('System/addUserBindWechat', 'type', 'open_id', 'access_token', 'system_version'),
  addUserBindQQ: post('System/addUserBindQQ', 'type', 'open_id', 'access_token', 'system_version'),
  /** For the phone carrier's own sign-in, which asks this address by itself. */
  oneStepLoginUrl: `${AppConfig.BASE_URL}${API_PATH}Login/getOneClickPhone`,
  loginOut: post('Login/loginOut'),
  unRegister: post('Login/cancelAccount'),

  // The user, identity and review states
  userInfo: post('common/getUserInfo', 'transfer_source'),
  getUserExamineStatusInfo: post('common/getUserExamineStatusInfo'),
  getUserInfoIdentity: post('employment/v1/getJobUserIdentity'),
  checkUserAuth: post('car/checkUserAuth'),
  authIdentityInfo: post('common/getUserAuthenticationInfo'),
  getUserAuthenticationInfo: post('common/getUserAuthenticationInfo'),
  addUserAuthentication: post('common/addUserAuthentication', 'user_name', 'user_card', 'positive_card', 'reverse_card'),
  addLivingThing: post('common/addLivingThing', 'status', 'human_face'),
  getUserWriteOffInfo: post('common/getUserWriteOffInfo'),
  getMarginInfo: post('family/getMarginInfo', 'type'),
  applyCloseShop: postOnce('common/applyCloseShop', 'shop_type'),
  checkUserPayMoney: post('house/checkUserPayMoney', 'type', 'goods_id'),
  getContactPlatformInfo: post('employment/getContactPlatformInfo'),

  // Regions and regional platforms
  getProvince: post('common/getProvince', 'type'),
  getCity: post('common/getCity', 'province_id', 'type'),
  getRegion: post('common/getRegion', 'city_id', 'type'),
  getStreet: post('common/getStreet', 'region_id', 'type'),
  provinceList: special('common/getProvince', ['type'], { body: ({ type = 2 }) => ({ type }) }),
  cityList: post('/api/Common/getAreaList', 'province_id', 'type'),
  getPlatfromProvince: post('/api/region/getPlatfromProvince'),
  getPlatfromCity: post('/api/region/getPlatfromCity', 'province_id'),
  getPlatfromRegion: post('/api/region/getPlatfromRegion', 'city_id'),
  getPlatfromList: post('common/getPlatfromList', 'keywords'),
  getSelectPlatformId: post('common/getSelectPlatformId', 'city_name', 'region_name'),
  changePlatfrom: post('common/changePlatfrom', 'platform_id', 'jump_id'),
  getUserPlatfromInfo: post('common/getUserPlatfromInfo'),

  // System messages and invitations
  getSystemMessageList: post('system/getSystemMessageList', 'page', 'limit', 'modular_type'),
  getUnreadNum: post('system/getUnreadNum', 'type'),
  getModularUnreadNum: post('system/getModularUnreadNum'),
  isMessage: post('comment/getIsMessage', 'type'),
  userDealShopInvite: post('shop/userDealShopInvite', 'message_id', 'shop_id', 'type'),
  userDealIntermediaryInvite: post('house/userDealIntermediaryInvite', 'message_id', 'intermediary_id', 'type'),
  userDealShopkeeperInvite: post('user/userDealShopkeeperInvite', 'message_id', 'shopkeeper_id', 'type'),
  userDealFamilyInvite: post('family/userDealFamilyInvite', 'message_id', 'shop_id', 'type'),

  // Sharing, share tokens and inviters
  getShareDomain: post('System/getShareDomain'),
  getShareKeywords: post('System/getShareKeywords', 'share_module'),
  getAddShareLogId: post('/api/job/v1/addShareLog', 'job_id'),
  createToken: post('user/createToken', 'share_url', 'jump_id', 'module_type'),
  exchangeUrl: post('user/exchangeUrl', 'share_token'),
  bindRelationShip: post('common/bindRelationShip', 'log_id', 'user_id', 'is_new_user', 'shopkeeper_id', 'share_user_id'),
  makeQrcode: post('common/makeQrcode', 'keywords'),

  // App versions, switches, adverts and contact entries
  getAppVersion: special('common/getAppVersion', [], { method: 'get' }),
  checkIsUpdate: post('system/checkIsUpdate', 'version_number'),
  appModuleSwitch: post('system/appModuleSwitch'),
  addUserActivityLog: post('system/addUserActivityLog'),
  bannerList: post('common/getBannerList', 'type'),
  addAdClickNum: post('System/addAdClickNum', 'id'),
  addFixAdClickNum: post('System/addFixAdClickNum', 'id'),
  getEnterpriseWechatInfo: post('/api/System/getEnterpriseWechatInfo', 'type'),
  getNoticeInfo: post('common/getNoticeInfo', 'type'),
  addUserFeedback: postOnce('system/addUserFeedback', 'feedback_content', 'feedback_pic'),

  // Search, content checks and virtual numbers
  searchHistoryList: post('common/getSearchHistoryList', 'module_type'),
  hotSearchList: post('common/getHotSearchList', 'name'),
  filterSensitiveWords: post('common/filterSensitiveWords', 'content'),
  delUnderCarrige: post('Common/delUnderCarrige', 'type', 'id'),
  getXPhone: post('common/getXphone', 'phone', 'type'),
  cancelXphone: post('common/cancelXphone', 'phone', 'type'),

  // Look-ups of single lines
  getFirstCarBrand: post('common/getFirstCarBrand'),
  getSecondCarBrand: post('common/getSecondCarBrand', 'pid'),
  getRecruitmentsList: post('employment/v1/getJobNoticeList'),
  getHomeJobList: post('employment/v1/getAllJobList', 'type', 'lng', 'lat', 'page', 'limit'),

  // The app distribution service of test builds
  PGY_Check: special('/apiv2/app/check', ['_api_key', 'appKey', 'channelKey'], { service: 'testBuilds' }),
}
