import { OrderStatusTexts } from './OrderStatusTexts'

test.each([
  [{ order_status: '3' }, [3, '待收货', '待收货', '待收货']],
  [{ order_status: 5, evaluate_status: 2 }, [7, '已完成-已评价', '已完成-已评价', '已评价']],
  [{ order_status: 2, refund_status: 1 }, [10, '退款中（正在进行退款审核，请耐心等待）', '退款中', '退款中']],
  [{ order_status: 7, is_in_use: 1, refund_status: 2 }, [11, '退款成功', '退款成功', '退款成功']],
  [{ order_status: 2, refund_status: '2', refund_type: '3' }, [11, '换货成功', '换货成功', '换货成功']],
  [{ order_status: 7, refund_status: 3 }, [11, '申请失败', '申请失败', '申请被拒绝']],
  [{ order_status: 10, oStatus: 4, userTip: 'a', shopTip: 'b', smallTip: 'c' }, [4, 'a', 'b', 'c']],
])('%j', (order, texts) => {
  const shown = OrderStatusTexts.oStatus(order)
  expect(shown).toBe(order)
  expect([shown.oStatus, shown.userTip, shown.shopTip, shown.smallTip]).toEqual(texts)
})

test('a refused after-sale request has a text of its own', () => {
  expect([3, '5', 6].map((status) => OrderStatusTexts.afterSaleStatus(status))).toEqual(['退款拒绝', '取消退款', ''])
})
