import { post, postOnce, special } from './client/operation'

export const HomeApi = {
  // Home feed and start-up
  getComponentInfo: post('system/getComponentInfo'),
  getIndexHouseList: post<'page' | 'limit' | 'lat' | 'lng'>('system/getIndexHouseList'),
  getIndexJobList: post<'page' | 'limit'>('system/getIndexJobList'),
  bootUpAd: post<'type'>('common/getBootUpAd'),
  addLoginLog: post('/api/user/v1/addLoginLog'),
  getPlatformInfo: post('system/getPlatformInfo'),

  // Lists of an earlier home page
  bannerList: post('ovaniHome/getBannerList'),
  broadcastList: post('ovaniHome/getBroadcastList'),
  hotRecommend: post('ovaniHome/getHotRecomendList'),
  limitTimeInfo: post('ovaniHome/getTimeLimitList'),
  liveBroadcast: post('ovaniHome/getLiveBroadcastList'),
  foodDrinkList: post('ovaniHome/getFoodDrinkList'),

  // User profile, help centre and about-us pages
  getUserBaseInfo: post('user/getUserBaseInfo'),
  editUserInfo: post<'username' | 'sex' | 'user_pic' | 'email' | 'birthday'>('user/editUserInfo'),
  verifyOldPhone: post<'verify_code'>('user/verifyOldPhone'),
  changeUserPhone: post<'new_phone' | 'verify_code'>('user/changeUserPhone'),
  getHelpCenterList: post<'size' | 'limit'>('system/getHelpCenterList'),
  getHelpContentInfo: post<'id'>('system/getHelpContentInfo'),
  getAboutUsList: post<'page' | 'limit'>('system/getAboutUsList'),
  getAboutUsInfo: post<'id'>('system/getAboutUsInfo'),

  // Traffic restriction and its reminders
  getCarRestrictionInfo: post('system/getCarRestrictionInfo'),
  getAreaSelectList: post('system/getAreaSelectList'),
  getUserCarNumberList: post('system/getUserCarNumberList'),
  addUserCarNumber: postOnce<'area_id' | 'car_num'>('system/addUserCarNumber'),
  editUserCarNumber: post<'area_id' | 'car_num' | 'id'>('system/editUserCarNumber'),
  delUserCarNumber: post<'id'>('system/delUserCarNumber'),
  getEditCarNumberInfo: post<'id'>('system/getEditCarNumberInfo'),
  setLimitNumberRemind: post<'remind_day' | 'remind_time'>('system/setLimitNumberRemind'),
  carTimeList: post<string>('system/carTimeList'),
  addCarTime: post<'remind_day' | 'remind_time' | 'car_time_status'>('system/addCarTime'),
  delCarTime: post<'id'>('system/delCarTime'),
  isBeginCarTime: post<'id' | 'car_time_status'>('system/isBeginCarTime'),

  // Shopkeeper programme
  addApplyShopkeeper: postOnce<'name' | 'sex' | 'phone' | 'work' | 'province_id' | 'city_id' | 'region_id' | 'street_id' | 'address' | 'person_num'>('system/addApplyShopkeeper'),
  editShopkeeperInfo: post<'name' | 'sex' | 'phone' | 'work' | 'province_id' | 'city_id' | 'region_id' | 'street_id' | 'address' | 'person_num'>('system/editShopkeeperInfo'),
  getShopkeeperDetailInfo: post('system/getShopkeeperDetailInfo'),
  getShopkeeperExamineInfo: post('system/getShopkeeperExamineInfo'),
  getShopkeeperBalanceInfo: post('user/getShopkeeperBalanceInfo'),
  checkWithdraw: post<'money' | 'is_check_threshold'>('user/applyWithdraw'),
  applyWithdraw: postOnce<'money' | 'is_check_threshold'>('user/applyWithdraw'),
  getShopkeeperIncomeList: post<'limit' | 'page' | 'time_range'>('user/getShopkeeperIncomeList'),
  getFromUserIncomeList: post<'page' | 'limit' | 'time_range' | 'id'>('user/getFromUserIncomeList'),
  getFromTeamUserIncomeList: post<'page' | 'limit' | 'time_range' | 'shopkeeper_id'>('user/getFromTeamUserIncomeList'),
  getShopkeeperManualInfo: post('user/getShopkeeperManualInfo'),
  getShopkeeperGoodsList: post<'page' | 'limit'>('user/getShopkeeperGoodsList'),
  getSpreadTemplateList: post<'page' | 'limit'>('user/getSpreadTemplateList'),
  getShareCopyList: post<'page' | 'limit'>('system/getShareCopyList'),
  copyShareCopy: post<'id'>('system/copyShareCopy'),
  getMyInviteList: post<'page' | 'limit'>('user/getMyInviteList'),
  getMyShopkeeperTeam: post<'page' | 'limit' | 'examine_status'>('user/getMyShopkeeperTeam'),
  inviteShopkeeper: postOnce<'invite_type' | 'keywords'>('user/inviteShopkeeper'),
  quitShopkeeperTeam: post('user/quitShopkeeperTeam'),
  addShopkeeperInvite: post<'shopkeeper_id'>('user/addShopkeeperInvite'),
  moneyTopList: post<'page' | 'limit'>('user/moneyTopList'),
  shareTopList: post<'page' | 'limit'>('user/shareTopList'),
  inviteTopList: post<'page' | 'limit'>('user/inviteTopList'),
  teamMoneyTopList: post<'page' | 'limit'>('user/teamMoneyTopList'),
  teamShareTopList: post<'page' | 'limit'>('user/teamShareTopList'),
  teamInviteTopList: post<'page' | 'limit'>('user/teamInviteTopList'),
  teamManTopList: post<'page' | 'limit'>('user/teamManTopList'),

  // Promotion activities
  activityList: post<'page' | 'limit' | 'join_type'>('/api/job/v1/activity/list'),
  PromonDetail: post<'activity_id'>('/api/job/v1/activity/detail'),
  getJoinJobList: post<'page' | 'limit' | 'activity_id' | 'keywords'>('/api/job/v1/activity/getJoinJobList'),
  incomeInfo: post<'activity_id'>('/api/job/v1/activity/incomeInfo'),
  incomeList: post<'page' | 'limit' | 'activity_id' | 'type' | 'income_type' | 'order' | 'time_info' | 'keywords'>('/api/job/v1/activity/incomeList'),
  getTypeNumInfo: post<'activity_id'>('/api/job/v1/activity/getTypeNumInfo'),
  remind: post<'log_id'>('/api/job/v1/activity/remind'),
  createWechatCode: post<'page_info' | 'scene' | 'type' | 'other_id'>('/api/wechat/v1/createWechatCode'),

  // The map provider's web service
  mapLocation: special<'key' | 'longitude' | 'latitude'>('/v3/geocode/regeo', {
    service: 'map',
    query: ({ key, longitude, latitude }) => ({ key, location: `${longitude},${latitude}`, radius: 1000, extensions: 'all', batch: false, roadlevel: 0 }),
  }),
  poiSearch: special<'key' | 'long' | 'lat' | 'keywords' | 'city' | 'types' | 'radius' | 'page' | 'offset'>('/v3/place/text', {
    service: 'map',
    query: ({ long, lat, ...others }) => ({ location: `${long},${lat}`, ...others }),
  }),
  mapSearch: special<'key' | 'keywords' | 'city' | 'page'>('/v3/place/text', {
    service: 'map',
    method: 'get',
    query: (given) => ({ ...given, citylimit: true, offset: 20 }),
  }),
}
