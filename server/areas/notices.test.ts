/** @jest-environment node */
import { CommonApi } from '../../src/api/CommonApi'
import { HouseAgencyApi } from '../../src/api/HouseAgencyApi'
import { HouseOptionApi } from '../../src/api/HouseOptionApi'
import { MessageModule } from '../../src/utils/numberings'
import { sampleUser } from '../region/users'
import { ask } from './ask'
import '.'

type Rows = { list: { id: number; detail_id: number }[] }

const paged = { page: '1', limit: '50' }
const [ACCEPT, REFUSE] = ['1', '2']

test('who refuses an agency leaves it as it was, and can be invited again, but nobody answers twice', () => {
  const staff = (agent_status: string) =>
    (ask('smallAgency', HouseAgencyApi.intermediaryAgentList, { ...paged, agent_status }) as Rows).list.length
  const all = () => ['1', '2', '3'].map(staff)
  const invite = () => ask('smallAgency', HouseAgencyApi.addInviteAgent, { user_id: String(sampleUser('expert').id) })
  function answer(type: string) {
    const notices = ask('expert', CommonApi.getSystemMessageList, { ...paged, modular_type: `${MessageModule.houses}` })
    const [{ id, detail_id }] = (notices as Rows).list
    const fields = { message_id: String(id), intermediary_id: String(detail_id), type }
    return ask('expert', CommonApi.userDealIntermediaryInvite, fields)
  }
  const before = all()

  invite()
  answer(REFUSE)
  expect(all()).toEqual(before)
  expect(() => answer(ACCEPT)).toThrow('您已拒绝过该邀请')

  invite()
  answer(ACCEPT)
  expect(all()).toEqual([before[0] + 1, ...before.slice(1)])
  expect(ask('expert', HouseOptionApi.userIdentity)).toMatchObject({ user_identity: 2 })
})

test("a line's count is what its list has brought since it was last asked for", () => {
  const counts = () => ask('buyer', CommonApi.getModularUnreadNum) as Record<string, number>
  const before = counts()
  expect(before).toMatchObject({ friend: 1 })
  ask('buyer', CommonApi.getSystemMessageList, { ...paged, modular_type: `${MessageModule.circle}` })
  expect(counts()).toEqual({ ...before, friend: 0 })
})
