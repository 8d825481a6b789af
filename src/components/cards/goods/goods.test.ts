/*
 * Checks which badge a goods card gets and when it shows the cart stepper, with some numbers given
 * as texts.
 */
import { hasStepper } from './CartStepper'
import { badgeOf } from './parts'

test.each([
  [1, { goods_stock: '0' }, '售罄'],
  ['1', { goods_stock: '3' }, '预售'],
  [0, { goods_stock: '5', wares_type: 3 }, '团购'],
  [0, { goods_stock: 5, wares_type: 1 }, undefined],
  [2, { goods_stock: '很多' }, undefined],
])('the badge of type %p with %j', (type, fields, text) =>
  expect(badgeOf({ type, goodInfo: { goods_id: 1, ...fields } })?.text).toBe(text),
)

// After the first row, each one changes a single field of a case that passes.
test.each([
  [{}, {}, true],
  [{ type: 3 }, {}, false],
  [{ status: undefined }, {}, false],
  [{}, { write_off_max_num: 2 }, false],
  [{}, { write_off_max_num: undefined }, false],
  [{}, { is_end: '1' }, false],
  [{}, { status: 2 }, false],
  [{}, { wares_type: 3 }, false],
])('the stepper with %j and %j', (props, fields, isShown) => {
  // Spread last, so an explicit `undefined` replaces the default and stands for a missing field.
  const goodInfo = { goods_id: 1, wares_type: '1', write_off_max_num: 1, ...fields }
  expect(hasStepper({ goodInfo, status: 2, type: 0, ...props })).toBe(isShown)
})
