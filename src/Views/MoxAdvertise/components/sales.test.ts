/*
 * Plays the sale of contacts and invitations through the hooks, with a fake server beneath the API
 * client and a fake `present` in place of the dialogs. Requests that change something, prices
 * shown, toasts and calls are pushed to `mockHappened` in the order they occur, and the cases
 * mostly compare that list. `serve` sets the answers, `mockMethod` how a payment dialog ends and
 * `mockRemarks` what an invitation says. They are read while a press runs, so a case has to set
 * them beforehand.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { setTransport, type Answer } from '@/api/client/operation'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { useLoad } from '@/hooks/useLoad'
import { links } from '@/platform/links'
import { overlays } from '@/platform/overlays'
import { PayType } from '@/utils/numberings'
import { Storage } from '@/utils/Storage'
import type { TalentRecord } from '../talentDetail/TalentRecord'
import { useTalentDeals } from '../talentDetail/useTalentDeals'
import { useTalentContact } from './useTalentContact'

/**
 * The prefix `mock` is needed: Jest hoists `jest.mock` above these declarations and lets its
 * factories refer to outer variables only if they are named so.
 */
const mockHappened: unknown[] = []
/**
 * What the payment dialog ends with. `undefined` stands for a user who closes it without paying.
 */
let mockMethod: number | undefined
/**
 * Part of the entries that the invitation dialog sends. Changing it makes `isSame` fail in
 * `useInterviewInvite`, so a new invitation is made.
 */
let mockRemarks = ''

jest.mock('@/hooks/askLogin', () => ({ askLogin: async () => true }))
jest.mock('@/hooks/present', () => ({
  ...jest.requireActual('@/hooks/present'),
  // Stands in for two dialogs, told apart by `send`, which the invitation dialog has. That one
  // sends its entries at once and ends with the answer only if its code is 200, so a refused
  // invitation never gets as far as payment.
  async present(draw: () => ReactElement<{ paymentMoney: string; send?(entries: object): Promise<Answer> }>) {
    const { paymentMoney, send } = draw().props
    if (send) {
      const answer = await send({ job_id: 2001, remarks: mockRemarks })
      return [{}, answer?.code === 200 ? answer : undefined]
    }
    // Noted before the method is returned, so a dialog that is closed without paying still leaves
    // its price in the list.
    mockHappened.push(`¥${paymentMoney}`)
    return mockMethod
  },
}))

/**
 * Case matters here: `buyLookResumeNum` matches, while the mere question `checkUserIsBuy` doesn't
 * and stays out of the list.
 */
const CHANGING = /free|buy|add/
const toStranger = {
  checkUserIsBuy: { is_buy: 2 },
  checkUserIsVip: { is_vip: 2 },
  getPayMoneyInfo: { look_resume_cost: '5.00', invite_interview_cost: '6.00' },
}
/**
 * The flag is a string here and a number in `toStranger`, since `isOne` has to cope with both. A
 * count of 0 leaves the member to pay 3.00 instead of everybody's price.
 */
const toMember = (count: number) => ({ checkUserIsVip: { is_vip: '1' }, checkFirmAllCount: { count, price: '3.00' } })
const bought = { checkUserIsBuy: { is_buy: '1' } }
const CALL = 'the call'
const FAILED = '网络不给力请稍后再试'

// The invitation cases share résumé 1, and so the order they are noted under. An order kept from
// one case would count as paid in the next.
beforeEach(() => {
  mockHappened.length = 0
  mockRemarks = ''
  void Storage.remove('paidOrders') // each case is about a talent of its own
  overlays.toast = (text) => void mockHappened.push(text)
  links.open = async () => void mockHappened.push(CALL)
})

/** What the server answers from now on, by the end of the path; whatever else is asked for fails. */
function serve(change: object) {
  // `change` comes last and so wins, even with `undefined`, which makes a request fail with 400.
  // `null` is different: it gives a good answer with no record, code 200.
  const answers: Record<string, unknown> = { ...toStranger, freeLookResumeNum: {}, buyLookResumeNum: {}, ...change }
  const request = async ({ url }: { url: string }) => {
    const name = url.split('/').pop()!
    if (CHANGING.test(name)) mockHappened.push(name)
    return { code: answers[name] === undefined ? 400 : 200, data: answers[name] } as never
  }
  setTransport({ request, system: 'android' })
}

/** Gives what presses the button of a talent in a list, twice as quick fingers do. */
function openTalent(user_phone: string, change: object, method?: number) {
  mockMethod = method
  serve(change)
  const { result: contact } = renderHook(useTalentContact)
  const press = () => contact.current({ resume_id: 1, user_phone })
  return () => act(async () => [press(), press()])
}

// The doubled press must leave a single pass in the list. For `toMember(0)` the contact isn't
// bought and the count is 0, so `free` is false: ¥3.00 is shown, `buyLookResumeNum` follows, then
// the call. A price of `null` ends in `askTerms`, before a payment dialog opens.
test.each<[string, object, number | undefined, unknown[]]>([
  ['is bought', bought, undefined, [CALL]],
  ['is one of a member’s free ones', toMember(2), undefined, ['freeLookResumeNum', CALL]],
  ['costs a member less', toMember(0), PayType.balance, ['¥3.00', 'buyLookResumeNum', CALL]],
  ['is paid for', {}, PayType.balance, ['¥5.00', 'buyLookResumeNum', CALL]],
  ['is too dear', {}, undefined, ['¥5.00']],
  ['has no price', { getPayMoneyInfo: null }, PayType.balance, [FAILED]],
  ['is refused', { checkUserIsBuy: undefined }, PayType.balance, [FAILED]],
  ['is refused for money', { buyLookResumeNum: undefined }, PayType.balance, ['¥5.00', 'buyLookResumeNum', FAILED]],
])('a contact that %s', async (name, change, method, happened) => {
  // The name of the case serves as the phone number, which is the `order_id` of a contact, so the
  // cases don't share orders.
  await openTalent(name, change, method)()
  expect(mockHappened).toEqual(happened)
})

// The server goes on answering `is_buy: 2`. The second press is spared the payment by the order
// noted on the phone, so ¥5.00 appears once and the call twice.
test('a contact is sold once, also while the server has yet to hear of the payment', async () => {
  const press = openTalent('sold', {}, PayType.balance)
  await press()
  await press()
  expect(mockHappened).toEqual(['¥5.00', 'buyLookResumeNum', CALL, CALL])
})

/** Gives what presses the buttons on the page of a talent. */
async function openPage(talent: object, log_id?: number) {
  serve({ getResumeDetails: talent })
  const { result } = renderHook(() => {
    const talent = useLoad(() => RecruitmentApi.talentDetail<TalentRecord>({}), [])
    return useTalentDeals({ talent, resume_id: 1, log_id })
  })
  // Lets the talent's record load before a button is pressed.
  await act(async () => {})
  // Reads `result.current` at the press, to get the deed of the latest render and not one made
  // before the record had loaded.
  return (deed: 'call' | 'invite') => act(async () => result.current[deed]())
}

// The second call shows what the first has left behind. After a purchase or a free view it goes
// straight through, while a refused view or a closed dialog is gone through again. A price of
// '0.00' opens no dialog, so the call succeeds although no method is chosen.
test.each<[string, object, object, number | undefined, unknown[]]>([
  ['known', { is_hide_phone: 2 }, {}, undefined, [CALL, CALL]],
  ['seen for free', { look_resume_num: 1 }, {}, undefined, ['freeLookResumeNum', CALL, CALL]],
  [
    'refused a free view',
    { look_resume_num: 1 },
    { freeLookResumeNum: undefined },
    undefined,
    ['freeLookResumeNum', FAILED, 'freeLookResumeNum', FAILED],
  ],
  ['paid for', {}, {}, PayType.balance, ['¥5.00', 'buyLookResumeNum', CALL, CALL]],
  ['too dear', {}, {}, undefined, ['¥5.00', '¥5.00']],
  ['without a price', {}, { getPayMoneyInfo: undefined }, PayType.balance, [FAILED, FAILED]],
  ['that costs nothing', {}, { getPayMoneyInfo: { look_resume_cost: '0.00' } }, undefined, [CALL, CALL]],
])('a contact on a talent’s page, called twice: %s', async (user_phone, talent, change, method, happened) => {
  // The fields are put both at the top and in `base_info`, so that they are found on either level.
  const press = await openPage({ base_info: { user_phone, is_hide_phone: 1, ...talent }, ...talent })
  mockMethod = method
  serve(change)
  await press('call')
  await press('call')
  expect(mockHappened).toEqual(happened)
})

const DONE = '面试邀请成功'
/**
 * The request for a talent without a delivery, which is what `openPage` gives when it gets no
 * `log_id`.
 */
const ADD = 'addInviteOtherAudition'
const BUY = 'buyOnlineInviteNum'
const mayInvite = { getUserIdentity: { examine_status: '2' }, freeOnlineInviteNum: {}, [BUY]: {} }

// Terms are asked for before the invitation is made, so a missing price leaves no `ADD`, whereas a
// price to pay shows up after it. Here `log_id` is the id that the server gives the new
// invitation, not a delivery.
test.each<[string, object, number | undefined, unknown[]]>([
  ['whose invitations are bought', bought, undefined, [ADD, DONE]],
  ['by a member with some left', toMember(1), undefined, [ADD, 'freeOnlineInviteNum', DONE]],
  ['by a member with none left', toMember(0), PayType.balance, [ADD, '¥3.00', BUY, DONE]],
  ['by anybody else', {}, PayType.balance, [ADD, '¥6.00', BUY, DONE]],
  ['without a price', { getPayMoneyInfo: {} }, PayType.balance, [FAILED]],
  ['in vain', { [ADD]: undefined }, PayType.balance, [ADD]],
  [
    'by a company under review',
    { getUserIdentity: { is_entry: 1, examine_status: 1 } },
    PayType.balance,
    ['抱歉，请您耐心等待审核！'],
  ],
])('a talent is invited %s', async (log_id, change, method, happened) => {
  const press = await openPage({})
  mockMethod = method
  serve({ ...mayInvite, [ADD]: { log_id }, ...change })
  await press('invite')
  expect(mockHappened).toEqual(happened)
})

// The first press makes the invitation and shows ¥6.00. The second has the same entries and shows
// just the price. New remarks make another invitation, which the fourth press reuses and pays for:
// two `add`, four prices, one `BUY`.
test('an invitation is made once, however often its payment is begun, and anew with other entries', async () => {
  const press = await openPage({}, 301)
  const add = 'addInviteAudition' // for who has applied
  serve({ ...mayInvite, [add]: { log_id: 8 } })
  mockMethod = undefined
  await press('invite')
  await press('invite')
  mockRemarks = '请带作品'
  await press('invite')
  mockMethod = PayType.balance
  await press('invite')
  expect(mockHappened).toEqual([add, '¥6.00', '¥6.00', add, '¥6.00', '¥6.00', BUY, DONE])
})

// The second row is a good answer without a record, so `answer.data?.log_id` is undefined and the
// delivery's 302 is used.
test.each([
  [{ log_id: 7 }, 7],
  [null, 302], // then the application stands for it
])('an invitation for which the server answers %j is paid by its id', async (addInviteAudition, log_id) => {
  const press = await openPage({}, 302)
  serve({ ...mayInvite, addInviteAudition })
  mockMethod = PayType.balance
  // The spy still lets the call through to the fake server, so the payment runs to its end.
  const paying = jest.spyOn(RecruitmentApi, 'buyOnlineInviteNum')
  await press('invite')
  expect(paying).toHaveBeenLastCalledWith(expect.objectContaining({ log_id }))
})

// The first press makes the invitation, but spending the free one fails. By the second the server
// says it is bought: `send` keeps the earlier answer and takes the new terms, so `DONE` follows
// without another `ADD` or a free one spent.
test('an invitation isn’t sent again when it turns out that the server had taken it', async () => {
  const press = await openPage({})
  const unheard = { ...mayInvite, ...toMember(1), [ADD]: { log_id: 9 }, freeOnlineInviteNum: undefined }
  serve(unheard)
  await press('invite')
  serve({ ...unheard, ...bought })
  await press('invite')
  expect(mockHappened).toEqual([ADD, 'freeOnlineInviteNum', FAILED, DONE])
})
