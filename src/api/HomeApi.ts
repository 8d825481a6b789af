import { post, postOnce, special } from './client/operation'

export const HomeApi = {
  // Home feed and start-up
  getComponentInfo: post('system/getComponentInfo'),
  getIndexHouseList: post('system/getIndexHouseList', 'page', 'limit', 'lat', 'lng'),
  getIndexJobList: post('system/getIndexJobList', 'page', 'limit'),
  bootUpAd: post('common/getBootUpAd', 'type'),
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
  editUserInfo: post('user/editUserInfo', 'username', 'sex', 'user_pic', 'email', 'birthday'),
  verifyOldPhone: post('user/verifyOldPhone', 'verify_code'),
  changeUserPhone: post('user/changeUserPhone', 'new_phone', 'verify_code'),
  getHelpCenterList: post('system/getHelpCenterList', 'size', 'limit'),
  getHelpContentInfo: post('system/getHelpContentInfo', 'id'),
  getAboutUsList: post('system/getAboutUsList', 'page', 'limit'),
  getAboutUsInfo: post('system/getAboutUsInfo', 'id'),

  // Traffic restriction and its reminders
  getCarRestrictionInfo: post('system/getCarRestrictionInfo'),
  getAreaSelectList: post('system/getAreaSelectList'),
  getUserCarNumberList: post('system/getUserCarNumberList'),
  addUserCarNumber: postOnce('system/addUserCarNumber', 'area_id', 'car_num'),
  editUserCarNumber: post('system/editUserCarNumber', 'area_id', 'car_num', 'id'),
  delUserCarNumber: post('system/delUserCarNumber', 'id'),
  getEditCarNumberInfo: post('system/getEditCarNumberInfo', 'id'),
  setLimitNumberRemind: post('system/setLimitNumberRemind', 'remind_day', 'remind_time'),
  carTimeList: post<string>('system/carTimeList'),
  addCarTime: post('system/addCarTime', 'remind_day', 'remind_time', 'car_time_status'),
  delCarTime: post('system/delCarTime', 'id'),
  isBeginCarTime: post('system/isBeginCarTime', 'id', 'car_time_status'),

  // Shopkeeper programme
  addApplyShopkeeper: postOnce('system/addApplyShopkeeper', 'name', 'sex', 'phone', 'work', 'province_id', 'city_id', 'region_id', 'street_id', 'address', 'person_num'),
  editShopkeeperInfo: post('system/editShopkeeperInfo', 'name', 'sex', 'phone', 'work', 'province_id', 'city_id', 'region_id', 'street_id', 'address', 'person_num'),
  getShopkeeperDetailInfo: post('system/getShopkeeperDetailInfo'),
  getShopkeeperExamineInfo: post('system/getShopkeeperExamineInfo'),
  getShopkeeperBalanceInfo: post('user/getShopkeeperBalanceInfo'),
  applyWithdraw: postOnce('user/applyWithdraw', 'money', 'is_check_threshold'),
  getShopkeeperIncomeList: post('user/getShopkeeperIncomeList', 'limit', 'page', 'time_range'),
  getFromUserIncomeList: post('user/getFromUserIncomeList', 'page', 'limit', 'time_range', 'id'),
  getFromTeamUserIncomeList: post('user/getFromTeamUserIncomeList', 'page', 'limit', 'time_range', 'shopkeeper_id'),
  getShopkeeperManualInfo: post('user/getShopkeeperManualInfo'),
  getShopkeeperGoodsList: post('user/getShopkeeperGoodsList', 'page', 'limit'),
  getSpreadTemplateList: post('user/getSpreadTemplateList', 'page', 'limit'),
  getShareCopyList: post('system/getShareCopyList', 'page', 'limit'),
  copyShareCopy: post('system/copyShareCopy', 'id'),
  getMyInviteList: post('user/getMyInviteList', 'page', 'limit'),
  getMyShopkeeperTeam: post('user/getMyShopkeeperTeam', 'page', 'limit', 'examine_status'),
  inviteShopkeeper: post('user/inviteShopkeeper', 'invite_type', 'keywords'),
  quitShopkeeperTeam: post('user/quitShopkeeperTeam'),
  addShopkeeperInvite: post('user/addShopkeeperInvite', 'shopkeeper_id'),
  moneyTopList: post('user/moneyTopList', 'page', 'limit'),
  shareTopList: post('user/shareTopList', 'page', 'limit'),
  inviteTopList: post('user/inviteTopList', 'page', 'limit'),
  teamMoneyTopList: post('user/teamMoneyTopList', 'page', 'limit'),
  teamShareTopList: post('user/teamShareTopList', 'page', 'limit'),
  teamInviteTopList: post('user/teamInviteTopList', 'page', 'limit'),
  teamManTopList: post('user/teamManTopList', 'page', 'limit'),

  // Promotion activities
  activityList: post('/api/job/v1/activity/list', 'page', 'limit', 'join_type'),
  PromonDetail: post('/api/job/v1/activity/detail', 'activity_id'),
  getJoinJobList: post('/api/job/v1/activity/getJoinJobList', 'page', 'limit', 'activity_id', 'keywords'),
  incomeInfo: post('/api/job/v1/activity/incomeInfo', 'activity_id'),
  incomeList: post('/api/job/v1/activity/incomeList', 'page', 'limit', 'activity_id', 'type', 'income_type', 'order', 'time_info', 'keywords'),
  getTypeNumInfo: post('/api/job/v1/activity/getTypeNumInfo', 'activity_id'),
  remind: post('/api/job/v1/activity/remind', 'log_id'),
  createWechatCode: post('/api/wechat/v1/createWechatCode', 'page_info', 'scene', 'type', 'other_id'),

  // The map provider's web service
  mapLocation: special('/v3/geocode/regeo', ['key', 'longitude', 'latitude'], {
    service: 'map',
    query: ({ key, longitude, latitude }) => ({ key, location: `${longitude},${latitude}`, radius: 1000, extensions: 'all', batch: false, roadlevel: 0 }),
  }),
  poiSearch: special('/v3/place/text', ['key', 'long', 'lat', 'keywords', 'city', 'types', 'radius', 'page', 'offset'], {
    service: 'map',
    query: ({ long, lat, ...others }) => ({ location: `${long},${lat}`, ...others }),
  }),
  mapSearch: special('/v3/place/text', ['key', 'keywords', 'city', 'page'], {
    service: 'map',
    method: 'get',
    query: (given) => ({ ...given, citylimit: true, offset: 20 }),
  }),
}
