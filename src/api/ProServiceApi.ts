import { post, postOnce } from './client/operation'

export const ProServiceApi = {
  getClassifyList: post('service/getClassifyList', 'type'),
  getInnovationClassifyList: post('service/getInnovationClassifyList', 'type'),
  getDevelopmentClassifyList: post('service/getDevelopmentClassifyList', 'type'),
  applyService: postOnce('service/applyService', 'classify_id', 'user_name', 'employment_year', 'province_id', 'city_id', 'region_id', 'street_id', 'field_id', 'position_id', 'education_id', 'company_name', 'desc', 'certificates_pic', 'sound_src', 'certificates', 'sound_time'),
  editService: post('service/editService', 'classify_id', 'user_name', 'employment_year', 'province_id', 'city_id', 'region_id', 'street_id', 'field_id', 'position_id', 'education_id', 'company_name', 'desc', 'certificates_pic', 'sound_src', 'certificates', 'sound_time'),
  getApplyServiceInfo: post('service/getApplyServiceInfo'),
  selectFieldList: post('service/selectFieldList', 'classify_id'),
  selectPositionList: post('service/selectPositionList', 'classify_id'),
  selectEducationList: post('service/selectEducationList', 'classify_id'),
  selectEmploymentList: post('service/selectEmploymentList'),
  selectServiceOneLevel: post('service/selectServiceOneLevel', 'classify_id'),
  selectServiceTwoLevel: post('service/selectServiceTwoLevel', 'one_classify_id'),
  getUserIdentity: post('service/getUserIdentity'),
  selectCompanyList: post('service/selectCompanyList'),
  getRecommendServiceList: post('service/getRecommendServiceList', 'service_type', 'service_id', 'page', 'limit'),
  getServiceGuarantee: post('service/getServiceGuarantee'),
  getMoneyInfo: post('service/getMoneyInfo', 'page', 'limit'),
  getArticleInfo: post('service/getArticleInfo', 'type'),
}
