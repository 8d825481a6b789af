import { post, postOnce } from './client/operation'

export const CartApi = {
  addNormalCart: postOnce<'goods_id' | 'goods_num' | 'goods_spec_id' | 'cart_type'>('shop/addNormalCart'),
  carList: post<'shop_id'>('shop/getCartList'),
  editCartGoodsNum: post<'cart_id' | 'goods_num' | 'type' | 'shop_id'>('shop/editCartGoodsNum'),
  delUserCart: post<'cart_ids'>('shop/delUserCart'),
  selectCartGoods: post<'cart_id' | 'shop_id'>('shop/selectCartGoods'),
  cancelSelectCartGoods: post<'cart_id' | 'shop_id'>('shop/cancelSelectCartGoods'),
  selectCartShop: post<'is_shop_cart' | 'shop_id'>('shop/selectCartShop'),
  cancelSelectCartShop: post<'is_shop_cart' | 'shop_id'>('shop/cancelSelectCartShop'),
  selectAllCartGoods: post<'shop_id'>('shop/selectAllCartGoods'),
  cancelSelectAllCartGoods: post<'shop_id'>('shop/cancelSelectAllCartGoods'),
  editCartGoodsSelectNumState: post<'shop_id'>('shop/v1/editShopSelectStatus'),
  getCarList1: post<'shop_id'>('shop/v1/getShopCartPriceInfo'),
}
