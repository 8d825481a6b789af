/*
 * Runs shownCode and showsStores on the same small orders, one per row of the table. "L 0" means
 * that code L shows below the line with goods_id 0, and undefined that no code shows.
 */
import { shownCode, showsStores } from './shown'

test.each([
  // status, the lines' ways, the order's code, the line's code → the code shown and below which line, stores
  [4, [2], '', 'L', 'L 0', true],
  [4, [2], 'O', '', undefined, true],
  [4, [2, 2], '', 'L', undefined, false],
  [8, [2, 2], '', 'L', 'L 0', false],
  [9, [2], '', 'L', undefined, true],
  [3, [1], 'O', '', 'O 0', true],
  [3, [1], '', 'L', undefined, true],
  [3, [1, 1], 'O', '', 'O 0', true],
  [3, [2, 1], 'O', 'L', 'O 1', true],
  [2, [1], 'O', 'L', undefined, false],
])('in state %i, lines of the ways %j with the codes "%s" and "%s"', (status, ways, own, goods_code, code, stores) => {
  // The index becomes the id, so "O 1" is the second line. Ways and states are passed as strings,
  // which covers their conversion too.
  const goods_list = ways.map((way, id) => ({ goods_id: id, order_goods_id: id, goods_type: String(way) }))
  const order = { order_status: String(status), order_code: own, shop_list: [{ shop_id: 1, goods_list }] }
  const shown = shownCode(order, { goods_code })
  expect([shown && `${shown.code.goods_code} ${shown.line.goods_id}`, showsStores(order)]).toEqual([code, stores])
})
