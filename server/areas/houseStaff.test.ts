/** @jest-environment node */
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { HouseApi } from '@/api/HouseApi'
import { HouseOptionApi } from '@/api/HouseOptionApi'
import { HousePublishApi } from '@/api/HousePublishApi'
import { controls } from '../controls'
import { sampleUser, type Role } from '../region/users'
import { ask } from './ask'
import '.'

type Row = Record<string, unknown>

/**
 * Lists are asked for with one page large enough for these tests. `rowsOf` spreads its own fields
 * after this, so a case can override either value.
 */
const paged = { page: '1', limit: '50' }
const rowsOf = (role: Role, operation: { path: string }, fields = {}) =>
  (ask(role, operation, { ...paged, ...fields }) as { list: Row[] }).list
const idOf = (role: Role) => String(sampleUser(role).id)
const identity = (role: Role) => (ask(role, HouseOptionApi.userIdentity) as Row).user_identity
/**
 * Ids become strings here because `idOf` gives strings, and the tests compare the two directly.
 */
const staff = (role: Role, agent_status: string) =>
  rowsOf(role, HouseAgencyApi.intermediaryAgentList, { agent_status }).map(({ agent_id }) => String(agent_id))

/**
 * Plays a part that no user request covers, such as accepting an invitation or reviewing an
 * agency. A failed order throws with the server's text, so a test stops at the order itself and
 * not at some later expectation.
 */
async function play(name: string, order: object) {
  const answer = await controls.request(`http://localhost/${name}`, { method: 'POST', body: JSON.stringify(order) })
  if (!answer.ok) throw new Error(await answer.text())
}

/**
 * Values of `user_identity` as the tests expect them: someone merely invited is still 1, a working
 * agent is 2, and whoever runs the agency is 3.
 */
const [USER, AGENT, AGENCY] = [1, 2, 3]

/**
 * Serves both as the form that is sent and as the record expected back, so the edited fields must
 * return unchanged.
 */
const profile = { agent_pic: 'a.png', agent_name: '小唐', agent_phone: '13800009537', main_area: '老街' }
/**
 * A complete form. The refusal case blanks `license` alone, so that nothing else can be the cause,
 * while the approval test sends it whole.
 */
const application = {
  name: '豆豆房产',
  user_name: '周晓敏',
  phone: '19900005630',
  business_area: '青澜街道',
  province_id: '1',
  city_id: '2',
  region_id: '3',
  street_id: '4',
  detail: '稻香路1号',
  logo: 'logo.png',
  license: 'license.png',
  positive_card: 'front.png',
  reverse_card: 'back.png',
  qualifications: 'a.png,b.png',
}

// The table is evaluated while the file loads, before any test has run, so the ids in it come from
// the initial state. The tests below share one server state and change it in turn, so a new test
// has to allow for what earlier ones leave behind.
test.each<[string, Role, { path: string }, object]>([
  ['an agent invites', 'estateAgent', HouseAgencyApi.addInviteAgent, { user_id: idOf('buyer') }],
  ['an agent dismisses', 'estateAgent', HouseAgencyApi.delIntermediaryAgent, { agent_id: idOf('newAgent') }],
  ["one agency edits another's agent", 'smallAgency', HouseAgencyApi.agentDetail, { agent_id: idOf('estateAgent') }],
  ['a manager dismisses themselves', 'agency', HouseAgencyApi.delIntermediaryAgent, { agent_id: idOf('agency') }],
  ['an agency lures an agent away', 'smallAgency', HouseAgencyApi.addInviteAgent, { user_id: idOf('estateAgent') }],
  ['the invited are made manager', 'agency', HouseAgencyApi.editIntermediaryLeader, { agent_id: '1197' }],
  ['a landlord reads entrustments', 'landlord', HouseAgencyApi.userEntrustList, paged],
  ['a landlord reads customers', 'landlord', HouseAgencyApi.getIntentionCustomerList, paged],
  ['an agent pays for the agency', 'estateAgent', HouseAgencyApi.buyOneKeyRefreshHouse, { pay_type: '3' }],
  ['a form lacks a field', 'buyer', HouseApi.intermediaryApply, { ...application, license: '' }],
])('it is refused that %s', (_, role, operation, fields) => {
  // Only the code is matched, not the text, so these cases prove that a request is refused but not
  // which check refused it.
  expect(() => ask(role, operation, fields)).toThrow(expect.objectContaining({ code: 2000 }))
})

test('who is invited joins, is edited, runs the agency, and is an ordinary user once they have left', async () => {
  const courier = idOf('courier')
  ask('agency', HouseAgencyApi.addInviteAgent, { user_id: courier })
  // An invitation alone makes nobody an agent: the courier is listed under status 3 but keeps the
  // identity of an ordinary user.
  expect([identity('courier'), staff('agency', '3')]).toEqual([USER, expect.arrayContaining([courier])])

  await play('acceptInvitation', { user: 'courier' })
  const edit = { ...profile, agent_id: courier, agent_status: '1', qualification: 'a.png,b.png' }
  ask('agency', HouseAgencyApi.editIntermediaryAgentInfo, edit)
  expect(ask('agency', HouseAgencyApi.agentDetail, { agent_id: courier })).toMatchObject({
    ...profile,
    agent_status: 1,
    qualification: ['a.png', 'b.png'],
  })

  // `leader_status` '2' hands the agency over while the former manager stays on, hence AGENT for
  // them afterwards. With '1' they would leave as well.
  ask('agency', HouseAgencyApi.editIntermediaryLeader, { leader_status: '2', agent_id: courier })
  expect([identity('courier'), identity('agency')]).toEqual([AGENCY, AGENT])

  const homes = (role: Role) => (ask(role, HouseAgencyApi.agentAllRefreshNum) as Row).house_num
  // Counted while the courier is manager, then compared with the count of the restored manager, so
  // that neither the handovers nor the courier's leaving may change the agency's number of homes.
  const all = homes('courier')
  // The agency must be handed back first, since the next request edits the courier as the
  // manager's colleague, and only a manager can do that.
  ask('courier', HouseAgencyApi.editIntermediaryLeader, { leader_status: '2', agent_id: idOf('agency') })
  // The ordinary edit form doubles as a dismissal: status 2 makes the courier leave, after which
  // they are listed under that status.
  ask('agency', HouseAgencyApi.editIntermediaryAgentInfo, { ...edit, agent_status: '2' })
  expect([identity('courier'), staff('agency', '2').includes(courier), homes('agency')]).toEqual([USER, true, all])
})

test('an application becomes an agency once it is approved', async () => {
  const state = () => (ask('buyer', HousePublishApi.getUserApplyInfo) as Row).examine_status
  // Collects the status after each step: 0 before applying, 1 while waiting, 3 once refused and 2
  // once approved. The edit after the refusal is what the second review decides on.
  const states = [state()]
  ask('buyer', HouseApi.intermediaryApply, application)
  states.push(state())
  await play('reviewAgency', { user: 'buyer', answer: 'refused' })
  states.push(state())
  ask('buyer', HouseAgencyApi.editIntermediaryInfo, { ...application, name: '豆豆家' })
  await play('reviewAgency', { user: 'buyer', answer: 'approved' })
  expect([...states, state(), identity('buyer')]).toEqual([0, 1, 3, 2, AGENCY])
  // The name is that of the edited form and not of the first application. The single agent counted
  // is the applicant, for nobody else has been invited.
  expect(ask('buyer', HouseAgencyApi.intermediaryBaseInfo)).toMatchObject({ name: '豆豆家', is_vip: 2, agent_num: 1 })
})

test("an agency's free refreshes are used up by all its people, then it may pay", async () => {
  // Leaves the agency exactly one free refresh, which the agent's request below uses up for
  // everyone.
  await play('agent', { user: 'agency', refreshes: 1 })
  ask('estateAgent', HouseAgencyApi.freeRefreshAllHouse)
  const refresh = (role: Role) => () => ask(role, HouseAgencyApi.freeRefreshAllHouse)
  expect(refresh('estateAgent')).toThrow(expect.objectContaining({ code: 2000 }))
  // With nothing free left, the same request gets a different code for the manager than for an
  // agent: 1200 with the price to pay, where the agent is simply refused.
  expect(refresh('agency')).toThrow(expect.objectContaining({ code: 1200, data: { order_money: '19.90' } }))
})

test('an agent does no more in a day than the agency allows', () => {
  // Zero stands for no limit, so only single refreshes are restricted here, to one a day. The
  // first call passes and the second meets the limit.
  const limits = { day_publish_house_num: '0', day_all_refresh_num: '0', day_refresh_num: '1' }
  ask('agency', HouseAgencyApi.editAgentPermission, limits)
  const refresh = () => ask('newAgent', HouseAgencyApi.freeRefreshHouse, { house_id: '3049', type: '2' })
  refresh()
  expect(refresh).toThrow('今日上限')
})

test('a recorded home stands among its own, until the agent leaves it out again', () => {
  // This list leaves out the agent's own homes, so its first row is sure to be a colleague's and
  // can be recorded.
  const [home] = rowsOf('estateAgent', HouseAgencyApi.intermediaryHouseList, { type: '1' })
  // One request both records and forgets, which is why the test calls it twice and expects
  // opposite results.
  const record = () => ask('estateAgent', HouseAgencyApi.addAgentRecordHouse, { house_id: home.id, type: '1' })
  const own = () => rowsOf('estateAgent', HouseAgencyApi.agentPublishHouseList, { type: '1' }).map(({ id }) => id)
  record()
  expect(own()).toContain(home.id)
  record()
  expect(own()).not.toContain(home.id)
})

test('what a landlord entrusts reaches the agencies, but for who may not see it', async () => {
  const form = { publish_type: '2', house_type: '1', address: '稻香路3号', house_area: '80', linkman: '方' }
  ask('landlord', HousePublishApi.entrustPublish, { ...form, phone: '13800006969' })
  // The first row is taken, so this also checks that the newest entrustment leads the list. The
  // form carries no price, and the record shows '面议' in its place.
  const [first] = rowsOf('smallAgency', HouseAgencyApi.userEntrustList, { house_type: '1' })
  expect(first).toMatchObject({ address: '稻香路3号', house_price: '面议', publish_type: 2 })
  // Turning off this one permission is enough for the whole list to be refused, even to the
  // manager.
  await play('agent', { user: 'smallAgency', is_look_landlord: 2 })
  expect(() => rowsOf('smallAgency', HouseAgencyApi.userEntrustList)).toThrow()
})

test('collected and opened homes are told by their kind, the latest first', () => {
  for (const id of ['3002', '3001', '3047']) ask('courier', HouseApi.addCollectSecondHouse, { id })
  ask('courier', HouseApi.secondHouseInfo, { ...paged, house_id: '3001' })
  const ids = (operation: { path: string }) => rowsOf('courier', operation, { type: '1' }).map(({ id }) => id)
  // Collected in the order 3002, 3001, 3047, the homes come back newest first as 3001, 3002. The
  // last is missing because type '1' asks for one kind only. Just one home was opened, so the
  // other list has a single entry.
  expect([ids(HouseAgencyApi.userCollectList), ids(HouseAgencyApi.userReadLogList)]).toEqual([[3001, 3002], [3001]])
})
