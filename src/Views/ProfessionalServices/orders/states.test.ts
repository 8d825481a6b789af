import { notePaid } from '@/components/payment/paidOrders'
import { PayType } from '@/utils/numberings'
import { buttonsFor } from './buttons'
import type { ServiceOrderRecord } from './ServiceOrderRecord'
import { dueOf, viewOf } from './states'

const CUSTOMER = '1'
const PROVIDER = '2'
const CONSULTING = { order_type: 3 }
const NEED = { order_type: '1' }

type Order = Partial<ServiceOrderRecord>
const seen = (order: Order, type?: string, id = 1) =>
  [viewOf({ id, ...order }, type).title, ...buttonsFor({ id, ...order }, type).buttons.map((one) => one.caption)].join(
    ' ',
  )

const asked = { order_status: 4, difference_price: '100.00', difference_price_pay_status: '1' }

test.each<[Order, customer: string, provider: string]>([
  [{ ...CONSULTING, order_status: 1 }, '待支付 取消订单 去支付', '待支付 取消订单 去支付'],
  [{ ...NEED, order_status: '1' }, '待支付 凭证图片 取消订单 去支付', '待支付 取消订单 去支付'],
  [{ ...CONSULTING, order_status: 2 }, '待接单 取消订单', '待接单 取消订单 接单'],
  [{ ...NEED, order_status: 2 }, '待接单 凭证图片 取消订单', '待接单 取消订单'],
  [{ ...CONSULTING, order_status: 3, advisory_type: 1 }, '服务中 提醒对方', '服务中 联系用户 完成'],
  [{ ...CONSULTING, order_status: 3, advisory_type: '2' }, '服务中 提醒对方 在线联系', '服务中 在线联系 完成'],
  [{ ...NEED, order_status: 3 }, '服务中 凭证图片 在线联系', '服务中 联系用户 在线联系 完成'],
  [{ ...CONSULTING, ...asked }, '待支付差价 拒绝支付 支付差价', '待支付差价'],
  [{ ...NEED, ...asked, difference_price_pay_status: 2 }, '待支付差价 凭证图片', '待支付差价'],
  [{ ...CONSULTING, order_status: 5, evaluate_status: 1 }, '已完成 删除订单 评价服务', '已完成 删除订单'],
  [{ ...CONSULTING, order_status: 5, evaluate_status: '2' }, '已完成 删除订单 查看评价', '已完成 删除订单 查看评价'],
  [{ ...NEED, order_status: 5, evaluate_status: 2 }, '已完成 凭证图片 删除订单', '已完成 删除订单'],
  [{ ...NEED, order_status: 6 }, '已取消 删除订单', '已取消 删除订单'],
  [{ ...NEED, order_status: 9 }, ' 凭证图片', ''],
])('%j', (order, customer, provider) => {
  expect([seen(order, CUSTOMER), seen(order, PROVIDER)]).toEqual([customer, provider])
  expect(seen(order)).toBe(customer)
})

test('what is paid is neither cancelled nor refused, though the server hasn’t heard of it; its price doesn’t pay for the difference', () => {
  notePaid(dueOf(7), PayType.wechat)
  expect(seen({ ...CONSULTING, order_status: 1 }, CUSTOMER, 7)).toBe('待接单')
  expect(seen({ ...CONSULTING, ...asked }, CUSTOMER, 7)).toContain('拒绝支付')
  expect(viewOf({ id: 7, ...asked }).difference).toBe('100.00')
  notePaid(dueOf(7, 'difference'), PayType.wechat)
  expect(seen({ ...CONSULTING, ...asked }, CUSTOMER, 7)).toBe('服务中 在线联系')
  expect(viewOf({ id: 7, ...asked }).difference).toBeUndefined()
})
