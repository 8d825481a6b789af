import { post, postOnce } from './client/operation'

export const HouseAgencyApi = {
  // Listings of users, agents and agencies
  userPublishHouseList: post('house/getUserPublishHouseList', 'page', 'limit', 'type'),
  agentPublishHouseList: post('house/getAgentPublishHouseList', 'page', 'limit', 'type'),
  intermediaryMyHouseList: post('house/getIntermediaryMyHouseList', 'page', 'limit', 'type'),
  intermediaryHouseList: post('house/getIntermediaryHouseList', 'page', 'limit', 'type'),
  userCollectList: post('house/getUserCollectList', 'page', 'limit', 'type'),
  userReadLogList: post('house/getUserReadLogList', 'page', 'limit', 'type'),
  selectMyHouseList: post('house/getSelectMyHouseList', 'page', 'limit', 'type'),
  getEditMyHouseInfo: post('house/getEditMyHouseInfo', 'id', 'type'),
  editMyHouse: post('house/editMyHouse', 'id', 'type', 'title', 'street_id', 'residential_quarters', 'renovation_id', 'type_id', 'orientation_id', 'property_right_id', 'floor_id', 'total_layer', 'area', 'price', 'user_name', 'sex', 'phone', 'model_figure', 'video_pic', 'vr_src', 'desc', 'is_private', 'architectural_age_id', 'pic', 'video', 'covers', 'label_ids', 'house_type', 'publish_type', 'house_rent', 'lessee_way_id', 'house_configure_id', 'pay_way', 'house_type_id', 'nature_id', 'house_status', 'lease_term', 'floor', 'house_position', 'lng', 'lat', 'industry_id', 'fee_lease_term', 'width', 'long', 'deep', 'guest_flow', 'transfer_money', 'house_area', 'linkman', 'banner_pic', 'dispose_ids', 'house_desc'),
  delMyHouse: post('house/delMyHouse', 'id', 'type', 'status'),
  addAgentRecordHouse: post('house/addAgentRecordHouse', 'house_id', 'type'),

  // Refreshes and top placements
  intermediaryAllRefreshNum: post('house/getIntermediaryAllRefreshNum'),
  agentAllRefreshNum: post('house/getAgentAllRefreshNum'),
  freeRefreshAllHouse: post('house/freeRefreshAllHouse'),
  freeRefreshHouse: post('house/freeRefreshHouse', 'house_id', 'type'),
  getRefreshHouseMoneyInfo: post('house/getRefreshHouseMoneyInfo'),
  buyRefreshHouse: postOnce('house/buyRefreshHouse', 'pay_type', 'house_id', 'type'),
  buyOneKeyRefreshHouse: postOnce('house/oneKeyRefreshHouse', 'pay_type'),
  getSurplusPublishNum: post('house/getSurplusPublishNum', 'type'),
  userHouseTopList: post('house/getUserHouseTopList', 'page', 'limit', 'type'),
  IntermediaryHouseTopList: post('house/getIntermediaryHouseTopList', 'page', 'limit', 'type'),
  topHousePositionList: post('house/getTopHousePositionList', 'type'),
  calcHousePositionPrice: post('house/calcHousePositionPrice', 'start_time', 'end_time', 'position_id'),
  buyHouseTopPosition: postOnce('house/buyHouseTopPosition', 'house_id', 'house_type', 'pay_type', 'source', 'start_time', 'end_time', 'position_id'),

  // Wanted posts, entrustments and customers
  userRankBuyList: post('house/getUserRankBuyList', 'page', 'limit', 'publish_type'),
  userRankBuyInfo: post('house/getUserRankBuyInfo', 'id'),
  editUserRankBuy: post('house/editUserRankBuy', 'publish_type', 'title', 'residential_quarters', 'linkman', 'sex', 'phone', 'requirement', 'id', 'house_area', 'house_rent'),
  delUserRankBuy: post('house/delUserRankBuy', 'id'),
  userEntrustList: post('house/getUserEntrustList', 'page', 'limit', 'house_type'),
  getUserEntrustPublishList: post('house/getUserEntrustPublishList', 'page', 'limit', 'house_type'),
  getIntentionCustomerList: post('house/getIntentionCustomerList', 'page', 'limit'),

  // The agency and its staff
  intermediaryBaseInfo: post('house/getIntermediaryBaseInfo'),
  agentBaseInfo: post('house/getAgentBaseInfo'),
  intermediaryInfo: post('house/getEditIntermediaryInfo'),
  editIntermediaryInfo: post('house/editIntermediaryInfo', 'name', 'user_name', 'phone', 'business_area', 'province_id', 'city_id', 'region_id', 'street_id', 'detail', 'logo', 'license', 'positive_card', 'reverse_card', 'qualifications'),
  intermediaryAgentList: post('house/getIntermediaryAgentList', 'page', 'limit', 'agent_status'),
  agentDetail: post('house/getIntermediaryAgentInfo', 'agent_id'),
  editIntermediaryAgentInfo: post('house/editIntermediaryAgentInfo', 'agent_pic', 'agent_name', 'agent_phone', 'main_area', 'main_quarters', 'value_added_services', 'working_years', 'agent_status', 'agent_id', 'qualification'),
  addInviteAgent: post('house/addInviteAgent', 'user_id'),
  delIntermediaryAgent: post('house/delIntermediaryAgent', 'agent_id'),
  editIntermediaryLeader: post('house/editIntermediaryLeader', 'leader_status', 'agent_id'),
  getAgentPermissionInfo: post('house/getAgentPermissionInfo'),
  editAgentPermission: post('house/editAgentPermission', 'day_publish_house_num', 'day_all_refresh_num', 'day_refresh_num'),

  // Memberships, orders and invoices
  intermediaryVipInfo: post('house/getIntermediaryVipInfo'),
  houseVipLevelList: post('house/getVipLevelList', 'page', 'limit'),
  houseVipPackageList: post('house/getVipPackageList', 'page', 'limit'),
  houseBuyVip: postOnce('house/buyVip', 'vip_id', 'pay_type', 'source'),
  houseBuyVipPackage: postOnce('house/buyVipPackage', 'vip_package_id', 'pay_type'),
  orderListHouse: post('house/getOrderList', 'page', 'limit', 'type'),
  invoiceList: post('house/getInvoiceList', 'page', 'limit'),
  invoiceDetailInfoHouse: post('house/getInvoiceDetailInfo', 'invoice_id'),
  addInvoice: postOnce('house/addInvoice', 'order_id', 'title_type', 'invoice_type', 'invoice_content', 'invoice_title', 'firm_name', 'taxpayer_num', 'register_address', 'register_phone', 'bank_name', 'bank_account', 'taker_name', 'taker_phone', 'taker_email'),
  sendEmailHouse: post('house/sendEmail', 'id'),

  // Reports and appeals
  addReportHouse: postOnce('house/addReportHouse', 'house_id', 'house_type', 'reason_id', 'reason'),
  addHouseAppeal: postOnce('house/addHouseAppeal', 'appeal_desc', 'appeal_pics', 'goods_id', 'discuss_id', 'job_id', 'house_type', 'house_id', 'resume_id'),
}
