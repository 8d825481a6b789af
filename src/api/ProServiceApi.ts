import { post, postOnce } from './client/operation'

export const ProServiceApi = {
  getClassifyList: post<'type'>('service/getClassifyList'),
  getInnovationClassifyList: post<'type'>('service/getInnovationClassifyList'),
  getDevelopmentClassifyList: post<'type'>('service/getDevelopmentClassifyList'),
  applyService: postOnce<'classify_id' | 'user_name' | 'employment_year' | 'province_id' | 'city_id' | 'region_id' | 'street_id' | 'field_id' | 'position_id' | 'education_id' | 'company_name' | 'desc' | 'certificates_pic' | 'sound_src' | 'certificates' | 'sound_time'>('service/applyService'),
  editService: post<'classify_id' | 'user_name' | 'employment_year' | 'province_id' | 'city_id' | 'region_id' | 'street_id' | 'field_id' | 'position_id' | 'education_id' | 'company_name' | 'desc' | 'certificates_pic' | 'sound_src' | 'certificates' | 'sound_time'>('service/editService'),
  getApplyServiceInfo: post('service/getApplyServiceInfo'),
  selectFieldList: post<'classify_id'>('service/selectFieldList'),
  selectPositionList: post<'classify_id'>('service/selectPositionList'),
  selectEducationList: post<'classify_id'>('service/selectEducationList'),
  selectEmploymentList: post('service/selectEmploymentList'),
  selectServiceOneLevel: post<'classify_id'>('service/selectServiceOneLevel'),
  selectServiceTwoLevel: post<'one_classify_id'>('service/selectServiceTwoLevel'),
  getUserIdentity: post('service/getUserIdentity'),
  selectCompanyList: post('service/selectCompanyList'),
  getRecommendServiceList: post<'service_type' | 'service_id' | 'page' | 'limit'>('service/getRecommendServiceList'),
  getServiceGuarantee: post('service/getServiceGuarantee'),
  getMoneyInfo: post<'page' | 'limit'>('service/getMoneyInfo'),
  getArticleInfo: post<'type'>('service/getArticleInfo'),
}
