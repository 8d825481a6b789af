import { HouseRouteKind } from '@/utils/numberings'
import { rightsTo, stateOf, type OwnListing } from './ownListing'

const { rental, newDevelopment } = HouseRouteKind
const waiting = { examine_status: 1, status: 1 }
const on = { examine_status: '2', status: '1' }
const off = { examine_status: 2, status: 2 }
const refused = { examine_status: 3, status: 1 }

test.each<[state: string, listing: Partial<OwnListing>, owner: string, dealer: string]>([
  ['待审核', waiting, 'edit', 'refresh edit remove'],
  ['上架', on, 'refresh takeDown edit remove', 'refresh takeDown edit remove'],
  ['下架', off, 'putUp edit remove', 'putUp edit remove'],
  ['下架', { ...off, off_house_type: 1 }, 'putUp edit remove', 'putUp appeal edit remove'],
  ['审核拒绝', refused, 'edit remove', 'refresh edit remove'],
  [
    '上架',
    { ...on, is_record: 1, is_private: 2 },
    'refresh takeDown edit remove',
    'refresh takeDown giveBack edit remove',
  ],
])('what can be done with a listing that reads %s: %o', (state, fields, owner, dealer) => {
  const listing = { id: 0, ...fields }
  const rights = (kind: number, isDealer: boolean) =>
    Object.entries(rightsTo(listing, kind, isDealer)).flatMap(([right, isGiven]) => (isGiven ? right : []))

  expect(stateOf(listing, rental)).toBe(state)
  expect(rights(rental, false).join(' ')).toBe(owner)
  expect(rights(rental, true).join(' ')).toBe(dealer)
  expect(rights(newDevelopment, true)).not.toContain('edit')
})
