/*
 * Checks collecting, taking down and review of homes through the same handlers that the app calls.
 * Importing the two modules registers those handlers, and `call` finds them by path. The steps
 * within a case build on each other, since they change shared records, so their order matters.
 */
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { HouseApi } from '@/api/HouseApi'
import { handlerOf, Refusal } from '../answers'
import { sampleUser, type Role } from '../region/users'
import './houseDetails'
import './housePublishing'

/**
 * The fields come after page and limit and can override them. A limit of 100 leaves room for the
 * recommended homes that the checks look for.
 */
const call = ({ path }: { path: string }, role: Role, fields: object) =>
  handlerOf(path)?.({ page: '1', limit: '100', ...fields }, sampleUser(role), {})

// Both ids in a row are of the same kind, so that the page of the second recommends the first.
test.each([
  ['secondHouseInfo', 'addCollectSecondHouse', 3001, 3002],
  ['leaseHouseInfo', 'addCollectLeaseHouse', 3047, 3049],
  ['businessHouseInfo', 'addCollectBusinessHouse', 3079, 3081],
  ['transferDetailInfo', 'addCollectTransferHouse', 3098, 3099],
  ['newHouseInfo', 'addCollectNewHouse', 3108, 3109],
] as const)('%s knows who has collected a home, until that is taken down', (info, collect, id, other) => {
  // The id goes out under both names, because some of these paths read `house_id` and others `id`.
  const detail = (role: Role, house_id: number = id) =>
    JSON.stringify(call(HouseApi[info], role, { house_id, id: house_id }))
  const takeDown = (role: Role) => call(HouseAgencyApi.delMyHouse, role, { id, status: '2' })
  const collected = '"is_collect":1'

  // The same call collects and, when repeated, takes it back. The courier shows that the mark
  // belongs to one user and not to the home.
  call(HouseApi[collect], 'buyer', { id })
  expect([detail('buyer'), detail('courier')].map((text) => text.includes(collected))).toEqual([true, false])
  call(HouseApi[collect], 'buyer', { id })
  expect(detail('buyer')).not.toContain(collected)

  // After the refusal the home must still be among the recommendations of the other one. Without
  // that check, its absence at the end would prove nothing.
  expect(() => takeDown('buyer')).toThrow(Refusal)
  expect(detail('buyer', other)).toContain(`"id":${id}`)
  // From here on the home stays gone for later tests in this file too.
  takeDown('administrator')
  expect(() => detail('buyer')).toThrow(Refusal)
  expect(detail('buyer', other)).not.toContain(`"id":${id}`)
})

// The landlord is the publisher here, and the buyer stands for everyone else.
test('a home in review is found by its publisher alone', () => {
  const detail = (role: Role) => call(HouseApi.secondHouseInfo, role, { house_id: 3113 })
  expect(detail('landlord')).toMatchObject({ id: 3113 })
  expect(() => detail('buyer')).toThrow(Refusal)
})
