import { post } from './client/operation'

export const CarApi = {
  getTrunkClassifyList: post('car/getTrunkClassifyList'),
  articleInfo: post('car/getArticleInfo', 'type', 'user_source'),
  carApplyInfo: post('car/getCarApplyInfo'),
  UserIdentity: post('car/getUserIdentity'),
  carInfo: post('car/getCarInfo'),
  priceInfo: post('car/getPriceInfo', 'type', 'user_source'),
  addRecentContact: post('car/addRecentContact', 'publish_id'),
  new_Agreement: post('common/getAgreement', 'scene'),
}
