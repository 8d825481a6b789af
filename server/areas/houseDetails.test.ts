import { HouseAgencyApi } from '../../src/api/HouseAgencyApi'
import { HouseApi } from '../../src/api/HouseApi'
import { handlerOf, Refusal } from '../answers'
import { sampleUser, type Role } from '../region/users'
import './houseDetails'

const call = ({ path }: { path: string }, role: Role, fields: object) =>
  handlerOf(path)?.({ page: '1', limit: '100', ...fields }, sampleUser(role), {})

test.each([
  [HouseApi.secondHouseInfo, HouseApi.addCollectSecondHouse, 3001, 3002],
  [HouseApi.leaseHouseInfo, HouseApi.addCollectLeaseHouse, 3047, 3049],
  [HouseApi.businessHouseInfo, HouseApi.addCollectBusinessHouse, 3079, 3081],
  [HouseApi.transferDetailInfo, HouseApi.addCollectTransferHouse, 3098, 3099],
  [HouseApi.newHouseInfo, HouseApi.addCollectNewHouse, 3108, 3109],
])('%j knows who has collected a home, until that is taken down', (info, collect, id, other) => {
  const detail = (role: Role, house_id = id) => JSON.stringify(call(info, role, { house_id, id: house_id }))
  const takeDown = (role: Role) => call(HouseAgencyApi.delMyHouse, role, { id, status: '2' })
  const collected = '"is_collect":1'

  call(collect, 'buyer', { id })
  expect([detail('buyer'), detail('courier')].map((text) => text.includes(collected))).toEqual([true, false])
  call(collect, 'buyer', { id })
  expect(detail('buyer')).not.toContain(collected)

  expect(() => takeDown('buyer')).toThrow(Refusal)
  expect(detail('buyer', other)).toContain(`"id":${id}`)
  takeDown('administrator')
  expect(() => detail('buyer')).toThrow(Refusal)
  expect(detail('buyer', other)).not.toContain(`"id":${id}`)
})
