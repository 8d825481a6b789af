import { post } from './client/operation'

export const CarApi = {
  getTrunkClassifyList: post('car/getTrunkClassifyList'),
  articleInfo: post<'type' | 'user_source'>('car/getArticleInfo'),
  carApplyInfo: post('car/getCarApplyInfo'),
  UserIdentity: post('car/getUserIdentity'),
  carInfo: post('car/getCarInfo'),
  priceInfo: post<'type' | 'user_source'>('car/getPriceInfo'),
  addRecentContact: post<'publish_id'>('car/addRecentContact'),
  new_Agreement: post<'scene'>('common/getAgreement'),
}
