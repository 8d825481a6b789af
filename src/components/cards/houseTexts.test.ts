/*
 * Checks price and unit price per kind of listing, above all when a price counts as none.
 */
import { HouseRouteKind } from '@/utils/numberings'
import { houseTexts } from './houseTexts'

test.each([
  ['secondHandHome', '86万', '86万', '7288元/m²'],
  ['secondHandHome', 0, 0, undefined],
  ['rental', '1300.50', '1300.5元/月', '7288元/m²'],
  ['rental', '0.00', '面议', undefined],
  ['rental', '', '面议', undefined],
  ['commercial', '0.5万', '面议', undefined],
  ['commercial', '电询', '电询', undefined],
  ['newDevelopment', 0, '面议', undefined],
  ['transfer', '0.5万', '0.5万', undefined],
] as const)('%s at %p reads %p', (kind, price, shown, besidePrice) => {
  // The same value goes in as `price` and `average_price`, because a new development reads the
  // latter and the others the former.
  const texts = houseTexts({ id: 1, price, average_price: price, unit_price: '7288元/m²' }, HouseRouteKind[kind])
  expect([texts.price, texts.besidePrice]).toEqual([shown, besidePrice])
})
