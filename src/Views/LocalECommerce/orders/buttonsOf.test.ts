/*
 * Pins down which buttons stand at each place, and in what order, by comparing the names joined
 * with spaces. One table covers the buyer's card and detail, another the shop's, a single test the
 * after-sale page, and the last table the choice of an order's application. The helpers fill in an
 * ordinary order, so a row states just what makes it special. One payment is noted while the
 * module loads, and every test shares that state.
 */
import { notePaid } from '@/components/payment/paidOrders'
import { ModuleType } from '@/utils/numberings'
import { buttonsOf } from './buttonsOf'
import { refundIdOf, type GoodsOrderLine, type GoodsOrderRecord } from './GoodsOrderRecord'

/**
 * goods_id is 1 by default because 0 has a meaning of its own: the rows below show that such a
 * line leaves no button but receive, while undefined counts as ordinary.
 */
const line = (fields?: Partial<GoodsOrderLine>) => ({ order_goods_id: 1, goods_id: 1, ...fields })
/**
 * Way 1 is sent by express, as the shop's row with shipByExpress shows. Rows that need another way
 * name it.
 */
const order = (fields: Partial<GoodsOrderRecord>) => ({ id: 1, shop_id: 1, distribution_type: 1, ...fields })
/**
 * The count is a string on purpose, to show that it is read as a number.
 */
const used = line({ success_write_off_num: '1' })
const atStore = { distribution_type: 4, order_status: 4 }
// Has to run before the tests do. It is why the row with id 2 loses cancel and pay although its
// order_status is still 1.
notePaid({ line: ModuleType.shops, order_id: 2 }, 1)

// Each row holds the order's fields, its goods, the card's buttons and the detail page's. With one
// used and one unused good, for example, the card offers refund and certificate, while the detail
// page offers contact alone.
test.each<[Partial<GoodsOrderRecord>, GoodsOrderLine[], string, string]>([
  [{ order_status: '1' }, [line()], 'cancel contact pay', 'cancel contact pay'],
  [{ order_status: 1, id: 2 }, [line()], 'contact', 'contact'],
  [{ order_status: 3 }, [line()], 'contact receive', 'contact receive'],
  [{ order_status: 3, distribution_type: 3, is_send: 2, code_is_use: 2 }, [line()], 'deliveryCode contact', 'contact'],
  [atStore, [line()], 'contact refund certificate', 'contact refund'],
  [atStore, [used], 'contact records certificate', 'contact records'],
  [atStore, [used, line()], 'contact refund certificate', 'contact'],
  [{ ...atStore, order_status: 8 }, [used], 'contact records certificate', 'contact records'],
  [atStore, [line({ goods_type: 4 })], 'miniProgram', 'miniProgram'],
  [
    { order_status: 5, evaluate_status: 1 },
    [line()],
    'contact afterSale evaluate delete',
    'contact afterSale delete evaluate',
  ],
  [{ ...atStore, order_status: 5, evaluate_status: 2 }, [used], 'contact delete review', 'contact delete review'],
  [{ order_status: 5 }, [line()], '', ''],
  [{ ...atStore, order_status: 9 }, [used], 'delete contact records', ''],
  [{ order_status: 2, refund_status: 1 }, [line()], 'contact withdraw', 'contact withdraw'],
  [{ order_status: 2 }, [line({ goods_id: 0 })], '', ''],
  [{ order_status: 3 }, [line({ goods_id: 0 })], 'receive', 'receive'],
  [{ order_status: 3 }, [line({ goods_id: undefined })], 'contact receive', 'contact receive'],
  [{ order_status: 7, refund_status: 2 }, [line()], '', 'complain delete'],
  [{ order_status: 3, refund_status: 3 }, [line()], 'contact receive', 'complain contact receive'],
  [
    { order_status: 5, evaluate_status: 2, refund_status: 3 },
    [line(), line()],
    'contact afterSale delete review',
    'complain contact afterSale delete review',
  ],
])('%j of %j', (fields, goods_list, card, detail) => {
  // A card's record carries its goods in goods_list, a detail record inside its first shop. Both
  // shapes are fed here, so the reading of either is tested.
  expect(buttonsOf('card', order({ ...fields, goods_list })).join(' ')).toBe(card)
  expect(buttonsOf('detail', order({ ...fields, shop_list: [{ shop_id: 1, goods_list }] })).join(' ')).toBe(detail)
})

// The third entry is needed only where the detail page differs from the card. These orders have no
// goods at all, so the rows must also work without a first line.
test.each<[Partial<GoodsOrderRecord>, string, string?]>([
  [{ order_status: 2, distribution_type: '3' }, 'remark cancelAsSeller modifyAddress shipByStaff'],
  [{ order_status: 2, distribution_type: 4 }, 'remark cancelAsSeller modifyAddress'],
  [{ order_status: 2, refund_status: 3 }, 'remark cancelAsSeller modifyAddress shipByExpress'],
  [{ order_status: 2, refund_status: 1 }, '', 'refuse agree'],
  [{ order_status: 3, refund_status: 4 }, 'remark courierNumber'],
  [{ order_status: 3, distribution_type: 2 }, 'remark'],
  [{ order_status: 6 }, 'delete', ''],
  [{ order_status: 7, refund_status: 2 }, '', 'delete'],
])("the shop's buttons for %j", (...[fields, card, detail = card]) => {
  // The default fills in for undefined only. An expected empty row therefore has to be written as
  // '', as for status 6, where the card has delete and the detail page nothing.
  expect(buttonsOf('shopCard', order(fields)).join(' ')).toBe(card)
  expect(buttonsOf('shopDetail', order(fields)).join(' ')).toBe(detail)
})

// At the buyer's card the same fields give contact and receive, as a row above shows. Here the
// application's own state counts.
test('a refused application has ended, though its order goes on', () => {
  expect(buttonsOf('afterSale', order({ order_status: 3, refund_status: 3 }))).toEqual([
    'complain',
    'deleteApplication',
  ])
})

// The order's own refund_id wins, even beside goods that are mere pictures. Otherwise the line
// with refund_status 1 goes before an earlier one with 5, which gives 6; ids of 0 or an empty
// string count as none.
test.each<[Partial<GoodsOrderRecord>, number | undefined]>([
  [{ refund_id: 7, goods_list: ['a.png'] }, 7],
  [{ goods_list: [line({ refund_id: 5, refund_status: 5 }), line({ refund_id: 6, refund_status: 1 })] }, 6],
  [{ refund_id: 0, goods_list: [line({ refund_id: '' })] }, undefined],
])('the application of %j', (fields, id) => expect(refundIdOf(fields)).toBe(id))
