import { shownCode, showsStores } from './shown'

test.each([
  // status, the lines' ways, the order's code, the line's code → the code shown, stores
  [4, [2], '', 'L', 'L', true],
  [4, [2], 'O', '', undefined, true],
  [4, [2, 2], '', 'L', undefined, false],
  [8, [2, 2], '', 'L', 'L', false],
  [9, [2], '', 'L', undefined, true],
  [3, [1], 'O', '', 'O', true],
  [3, [1], '', 'L', undefined, true],
  [3, [1, 1], 'O', '', undefined, true],
  [2, [1], 'O', 'L', undefined, false],
])('in state %i, lines of the ways %j with the codes "%s" and "%s"', (status, ways, own, goods_code, code, stores) => {
  const goods_list = ways.map((way, id) => ({ goods_id: id, order_goods_id: id, goods_type: String(way) }))
  const order = { order_status: String(status), order_code: own, shop_list: [{ shop_id: 1, goods_list }] }
  expect([shownCode(order, { goods_code })?.goods_code, showsStores(order)]).toEqual([code, stores])
})
