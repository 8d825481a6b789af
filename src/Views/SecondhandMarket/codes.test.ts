/*
 * Lays small changes over one approved post on the shelf and checks the word `statusOf` gives for
 * the list beside the title, reason and action `standingOf` gives for the page. A second test
 * covers the filter and a fee noted as paid on the phone. Its steps must keep their order, as
 * `notePaid` changes what later readings see.
 */
import { notePaid } from '@/components/payment/paidOrders'
import { PayType, SecondhandFilter } from '@/utils/numberings'
import { feeOf, standingOf, statusOf, type Standing } from './codes'

/** On the shelf. */
const shown = { goods_id: 1, pay_status: '2', examine_status: '2', cancel_status: '1', status: '1', is_deal: '2' }

// Sold posts show why two words are needed: `statusOf` asks for `is_deal` before the shelf,
// `stageOf` after it, so `{ is_deal: 1 }` reads 已成交 in the list but 已上架 on the page.
test.each<[Standing, list: string | undefined, page: string]>([
  [{}, '已上架', '已上架 takeDown'],
  [{ is_deal: 1 }, '已成交', '已上架 takeDown'],
  [{ is_deal: 1, status: 3 }, '已成交', '已成交'],
  [{ status: 2 }, '已下架', '已下架'],
  [{ status: 2, is_cancel: 1 }, '已下架', '已下架'],
  [{ examine_status: 1 }, '待审核', '待审核 withdraw'],
  [{ pay_status: 3, examine_status: 1 }, '待审核', '待审核 withdraw'],
  [{ examine_status: 1, cancel_status: 2 }, '已取消', '待审核(用户取消)'],
  [{ examine_status: 1, cancel_status: 2, is_cancel: 1 }, '已取消', '待审核(用户取消) withdraw'],
  [{ examine_status: 3, examine_reason: '图片不清楚' }, '审核未通过', '审核未通过(图片不清楚)'],
  [{ pay_status: 1, examine_status: 1 }, '待支付', '待支付 pay'],
  [{ pay_status: 1, examine_status: 1, is_cancel: 2 }, '待支付', '待支付'],
  [{ pay_status: 4, examine_status: 1, cancel_status: 3 }, '超时未支付', '超时未支付(超时未支付取消)'],
  [{ pay_status: 5, examine_status: 1 }, '待审核', '已取消'],
  [{ status: 3 }, undefined, ''],
])('a post with %p reads %p in the list, and has %p on its page', (change, word, page) => {
  const post = { ...shown, ...change }
  const { title, reason = '', action } = standingOf(post)
  expect([statusOf(post), [title + reason, action].filter(Boolean).join(' ')]).toEqual([word, page])
})

test('under a filter all read as it does, but nobody who has paid is asked to pay', () => {
  const unpaid = { ...shown, goods_id: 2, pay_status: 1, examine_status: 1 }
  // A function, so that the same post is read anew after the payment is noted.
  const seen = () => [statusOf(unpaid), statusOf(unpaid, SecondhandFilter.unpaid), standingOf(unpaid).action]
  expect(statusOf(shown, SecondhandFilter.cancelled)).toBe('已取消')
  expect(seen()).toEqual(['待支付', '待支付', 'pay'])
  notePaid(feeOf(2), PayType.wechat)
  expect(seen()).toEqual(['待审核', '待审核', 'withdraw'])
})
