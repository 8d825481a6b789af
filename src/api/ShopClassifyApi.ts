import { post } from './client/operation'

export const ShopClassifyApi = {
  shopFirstClassifyList: post('shop/getShopFirstClassifyList', 'type'),
  shopSecondClassifyList: post('shop/getShopSecondClassifyList', 'shop_classify_1'),
  shopTypeList: post('shop/getShopTypeList', 'type'),
  shopExamineStatusInfo: post('shop/getShopExamineStatusInfo'),
  getSelectFreightList: post('shop/getSelectFreightList'),
  getGoodsFirstClassifyList: post('shop/getGoodsFirstClassifyList', 'shop_id'),
  getGoodsSecondClassifyList: post('shop/getGoodsSecondClassifyList', 'goods_classify_1_id'),
  getGoodsClassifyList: post('shop/getGoodsClassifyList', 'type'),
  getChooseGoodsList: post('shop/getChooseGoodsList', 'page', 'limit', 'goods_classify_1_id', 'goods_classify_2_id', 'keywords', 'scene', 'goods_type', 'deliver_plan', 'verify_goods_type'),
  getChooseGoodsSpecInfo: post('shop/getChooseGoodsSpecInfo', 'goods_id'),
  getShopHasClassifyInfo: post('shop/getShopHasClassifyInfo', 'scene', 'goods_type', 'deliver_plan', 'verify_goods_type'),
  getShopStaffList: post('shop/getShopStaffList'),
  addUserGetCoupon: post('shop/addUserGetCoupon', 'coupon_id'),
  getShopEntryNotice: post('shop/getShopEntryNotice', 'type'),
  getShopLevel1: post('shop/v1/getGoodsFirstClassifyList', 'shop_id'),
  getShopLevel2: post('shop/v1/getGoodsSecondClassifyList', 'shop_id', 'goods_classify_1_id'),
  getChooseAllGoodsList: post('shop/v1/getShopGoodsList', 'page', 'limit', 'shop_id', 'goods_classify_1_id', 'goods_classify_2_id', 'keywords'),
}
