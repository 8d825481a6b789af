import { post, postOnce } from './client/operation'

export const ShopClassifyApi = {
  shopFirstClassifyList: post<'type'>('shop/getShopFirstClassifyList'),
  shopSecondClassifyList: post<'shop_classify_1'>('shop/getShopSecondClassifyList'),
  shopTypeList: post<'type'>('shop/getShopTypeList'),
  shopExamineStatusInfo: post('shop/getShopExamineStatusInfo'),
  getSelectFreightList: post('shop/getSelectFreightList'),
  getGoodsFirstClassifyList: post<'shop_id'>('shop/getGoodsFirstClassifyList'),
  getGoodsSecondClassifyList: post<'goods_classify_1_id'>('shop/getGoodsSecondClassifyList'),
  getGoodsClassifyList: post<'type'>('shop/getGoodsClassifyList'),
  getChooseGoodsList: post<'page' | 'limit' | 'goods_classify_1_id' | 'goods_classify_2_id' | 'keywords' | 'scene' | 'goods_type' | 'deliver_plan' | 'verify_goods_type'>('shop/getChooseGoodsList'),
  getChooseGoodsSpecInfo: post<'goods_id'>('shop/getChooseGoodsSpecInfo'),
  getShopHasClassifyInfo: post<'scene' | 'goods_type' | 'deliver_plan' | 'verify_goods_type'>('shop/getShopHasClassifyInfo'),
  getShopStaffList: post('shop/getShopStaffList'),
  addUserGetCoupon: postOnce<'coupon_id'>('shop/addUserGetCoupon'),
  getShopEntryNotice: post<'type'>('shop/getShopEntryNotice'),
  getShopLevel1: post<'shop_id'>('shop/v1/getGoodsFirstClassifyList'),
  getShopLevel2: post<'shop_id' | 'goods_classify_1_id'>('shop/v1/getGoodsSecondClassifyList'),
  getChooseAllGoodsList: post<'page' | 'limit' | 'shop_id' | 'goods_classify_1_id' | 'goods_classify_2_id' | 'keywords'>('shop/v1/getShopGoodsList'),
}
