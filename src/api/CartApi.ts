import { post, postOnce } from './client/operation'

export const CartApi = {
  addNormalCart: postOnce('shop/addNormalCart', 'goods_id', 'goods_num', 'goods_spec_id', 'cart_type'),
  carList: post('shop/getCartList', 'shop_id'),
  editCartGoodsNum: post('shop/editCartGoodsNum', 'cart_id', 'goods_num', 'type', 'shop_id'),
  delUserCart: post('shop/delUserCart', 'cart_ids'),
  selectCartGoods: post('shop/selectCartGoods', 'cart_id', 'shop_id'),
  cancelSelectCartGoods: post('shop/cancelSelectCartGoods', 'cart_id', 'shop_id'),
  selectCartShop: post('shop/selectCartShop', 'is_shop_cart', 'shop_id'),
  cancelSelectCartShop: post('shop/cancelSelectCartShop', 'is_shop_cart', 'shop_id'),
  selectAllCartGoods: post('shop/selectAllCartGoods', 'shop_id'),
  cancelSelectAllCartGoods: post('shop/cancelSelectAllCartGoods', 'shop_id'),
  editCartGoodsSelectNumState: post('shop/v1/editShopSelectStatus', 'shop_id'),
  getCarList1: post('shop/v1/getShopCartPriceInfo', 'shop_id'),
}
