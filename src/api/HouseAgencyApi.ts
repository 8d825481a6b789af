import { post, postOnce } from './client/operation'

export const HouseAgencyApi = {
  // Listings of users, agents and agencies
  userPublishHouseList: post<'page' | 'limit' | 'type'>('house/getUserPublishHouseList'),
  agentPublishHouseList: post<'page' | 'limit' | 'type'>('house/getAgentPublishHouseList'),
  intermediaryMyHouseList: post<'page' | 'limit' | 'type'>('house/getIntermediaryMyHouseList'),
  intermediaryHouseList: post<'page' | 'limit' | 'type'>('house/getIntermediaryHouseList'),
  userCollectList: post<'page' | 'limit' | 'type'>('house/getUserCollectList'),
  userReadLogList: post<'page' | 'limit' | 'type'>('house/getUserReadLogList'),
  selectMyHouseList: post<'page' | 'limit' | 'type'>('house/getSelectMyHouseList'),
  getEditMyHouseInfo: post<'id' | 'type'>('house/getEditMyHouseInfo'),
  editMyHouse: post<'id' | 'type' | 'title' | 'street_id' | 'residential_quarters' | 'renovation_id' | 'type_id' | 'orientation_id' | 'property_right_id' | 'floor_id' | 'total_layer' | 'area' | 'price' | 'user_name' | 'sex' | 'phone' | 'model_figure' | 'video_pic' | 'vr_src' | 'desc' | 'is_private' | 'architectural_age_id' | 'pic' | 'video' | 'covers' | 'label_ids' | 'house_type' | 'publish_type' | 'house_rent' | 'lessee_way_id' | 'house_configure_id' | 'pay_way' | 'house_type_id' | 'nature_id' | 'house_status' | 'lease_term' | 'floor' | 'house_position' | 'lng' | 'lat' | 'industry_id' | 'fee_lease_term' | 'width' | 'long' | 'deep' | 'guest_flow' | 'transfer_money' | 'house_area' | 'linkman' | 'banner_pic' | 'dispose_ids' | 'house_desc'>('house/editMyHouse'),
  delMyHouse: post<'id' | 'type' | 'status'>('house/delMyHouse'),
  addAgentRecordHouse: post<'house_id' | 'type'>('house/addAgentRecordHouse'),

  // Refreshes and top placements
  intermediaryAllRefreshNum: post('house/getIntermediaryAllRefreshNum'),
  agentAllRefreshNum: post('house/getAgentAllRefreshNum'),
  freeRefreshAllHouse: postOnce('house/freeRefreshAllHouse'),
  freeRefreshHouse: postOnce<'house_id' | 'type'>('house/freeRefreshHouse'),
  getRefreshHouseMoneyInfo: post('house/getRefreshHouseMoneyInfo'),
  buyRefreshHouse: postOnce<'pay_type' | 'house_id' | 'type'>('house/buyRefreshHouse'),
  buyOneKeyRefreshHouse: postOnce<'pay_type'>('house/oneKeyRefreshHouse'),
  getSurplusPublishNum: post<'type'>('house/getSurplusPublishNum'),
  userHouseTopList: post<'page' | 'limit' | 'type'>('house/getUserHouseTopList'),
  IntermediaryHouseTopList: post<'page' | 'limit' | 'type'>('house/getIntermediaryHouseTopList'),
  topHousePositionList: post<'type'>('house/getTopHousePositionList'),
  calcHousePositionPrice: post<'start_time' | 'end_time' | 'position_id'>('house/calcHousePositionPrice'),
  buyHouseTopPosition: postOnce<'house_id' | 'house_type' | 'pay_type' | 'source' | 'start_time' | 'end_time' | 'position_id'>('house/buyHouseTopPosition'),

  // Wanted posts, entrustments and customers
  userRankBuyList: post<'page' | 'limit' | 'publish_type'>('house/getUserRankBuyList'),
  userRankBuyInfo: post<'id'>('house/getUserRankBuyInfo'),
  editUserRankBuy: post<'publish_type' | 'title' | 'residential_quarters' | 'linkman' | 'sex' | 'phone' | 'requirement' | 'id' | 'house_area' | 'house_rent'>('house/editUserRankBuy'),
  delUserRankBuy: post<'id'>('house/delUserRankBuy'),
  userEntrustList: post<'page' | 'limit' | 'house_type'>('house/getUserEntrustList'),
  getUserEntrustPublishList: post<'page' | 'limit' | 'house_type'>('house/getUserEntrustPublishList'),
  getIntentionCustomerList: post<'page' | 'limit'>('house/getIntentionCustomerList'),

  // The agency and its staff
  intermediaryBaseInfo: post('house/getIntermediaryBaseInfo'),
  agentBaseInfo: post('house/getAgentBaseInfo'),
  intermediaryInfo: post('house/getEditIntermediaryInfo'),
  editIntermediaryInfo: post<'name' | 'user_name' | 'phone' | 'business_area' | 'province_id' | 'city_id' | 'region_id' | 'street_id' | 'detail' | 'logo' | 'license' | 'positive_card' | 'reverse_card' | 'qualifications'>('house/editIntermediaryInfo'),
  intermediaryAgentList: post<'page' | 'limit' | 'agent_status'>('house/getIntermediaryAgentList'),
  agentDetail: post<'agent_id'>('house/getIntermediaryAgentInfo'),
  editIntermediaryAgentInfo: post<'agent_pic' | 'agent_name' | 'agent_phone' | 'main_area' | 'main_quarters' | 'value_added_services' | 'working_years' | 'agent_status' | 'agent_id' | 'qualification'>('house/editIntermediaryAgentInfo'),
  addInviteAgent: post<'user_id'>('house/addInviteAgent'),
  delIntermediaryAgent: post<'agent_id'>('house/delIntermediaryAgent'),
  editIntermediaryLeader: post<'leader_status' | 'agent_id'>('house/editIntermediaryLeader'),
  getAgentPermissionInfo: post('house/getAgentPermissionInfo'),
  editAgentPermission: post<'day_publish_house_num' | 'day_all_refresh_num' | 'day_refresh_num'>('house/editAgentPermission'),

  // Memberships, orders and invoices
  intermediaryVipInfo: post('house/getIntermediaryVipInfo'),
  houseVipLevelList: post<'page' | 'limit'>('house/getVipLevelList'),
  houseVipPackageList: post<'page' | 'limit'>('house/getVipPackageList'),
  houseBuyVip: postOnce<'vip_id' | 'pay_type' | 'source'>('house/buyVip'),
  houseBuyVipPackage: postOnce<'vip_package_id' | 'pay_type'>('house/buyVipPackage'),
  orderListHouse: post<'page' | 'limit' | 'type'>('house/getOrderList'),
  invoiceList: post<'page' | 'limit'>('house/getInvoiceList'),
  invoiceDetailInfoHouse: post<'invoice_id'>('house/getInvoiceDetailInfo'),
  addInvoice: postOnce<'order_id' | 'title_type' | 'invoice_type' | 'invoice_content' | 'invoice_title' | 'firm_name' | 'taxpayer_num' | 'register_address' | 'register_phone' | 'bank_name' | 'bank_account' | 'taker_name' | 'taker_phone' | 'taker_email'>('house/addInvoice'),
  sendEmailHouse: post<'id'>('house/sendEmail'),

  // Reports and appeals
  addReportHouse: postOnce<'house_id' | 'house_type' | 'reason_id' | 'reason'>('house/addReportHouse'),
  addHouseAppeal: postOnce<'appeal_desc' | 'appeal_pics' | 'goods_id' | 'discuss_id' | 'job_id' | 'house_type' | 'house_id' | 'resume_id'>('house/addHouseAppeal'),
}
