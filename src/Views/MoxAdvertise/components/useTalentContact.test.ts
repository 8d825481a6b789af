/*
 * Plays `useTalentContact` from the button to the phone call, against a fake server and a fake
 * payment dialog. `openTalent` sets the answers and the payment method, renders the hook and gives
 * a function that presses twice at once. Spending requests, prices, toasts and calls gather in
 * `mockHappened`, whose order the cases compare.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { setTransport } from '../../../api/client/operation'
import { links } from '../../../platform/links'
import { overlays } from '../../../platform/overlays'
import { PayType } from '../../../utils/numberings'
import { useTalentContact } from './useTalentContact'

/**
 * Emptied in place before each case, because the mocks and the cases share this one array.
 */
const mockHappened: unknown[] = []
let mockMethod: number | undefined

jest.mock('../../../hooks/askLogin', () => ({ askLogin: async () => true }))
jest.mock('../../../hooks/present', () => ({
  ...jest.requireActual('../../../hooks/present'),
  // Ends like the payment dialog: with the chosen method, or with `undefined` when the user closes
  // it.
  async present(draw: () => ReactElement<{ paymentMoney: string }>) {
    mockHappened.push(`¥${draw().props.paymentMoney}`)
    return mockMethod
  },
}))

/**
 * The two requests that use up a free view or money. Questions about terms aren't recorded.
 */
const SPENDING = ['freeLookResumeNum', 'buyLookResumeNum']
const toStranger = {
  checkUserIsBuy: { is_buy: 2 },
  checkUserIsVip: { is_vip: 2 },
  getPayMoneyInfo: { look_resume_cost: '5.00' },
}
const toMember = (count: number) => ({ checkUserIsVip: { is_vip: '1' }, checkFirmAllCount: { count, price: '3.00' } })
const CALL = 'the call'
const FAILED = '网络不给力请稍后再试'

beforeEach(() => {
  mockHappened.length = 0
  overlays.toast = (text) => mockHappened.push(text)
  links.open = async () => void mockHappened.push(CALL)
})

/** Gives what presses the talent's button, twice as quick fingers do. */
function openTalent(user_phone: string, change: object, method?: number) {
  // An answer set to `undefined` fails with 400, while `null` succeeds without a record.
  const answers = { ...toStranger, freeLookResumeNum: {}, buyLookResumeNum: {}, ...change }
  mockMethod = method
  const request = async ({ url }: { url: string }) => {
    const name = url.split('/').pop() as keyof typeof answers
    if (SPENDING.includes(name)) mockHappened.push(name)
    return { code: answers[name] === undefined ? 400 : 200, data: answers[name] } as never
  }
  setTransport({ request, system: 'android' })

  const { result: contact } = renderHook(useTalentContact)
  const press = () => contact.current({ resume_id: 1, user_phone })
  return () => act(async () => [press(), press()])
}

// With two free views left, `freeLookResumeNum` is followed by the call and no price is shown. If
// the purchase itself is refused, the price and the request are listed, then the failure, and
// nobody is called.
test.each<[string, object, number | undefined, unknown[]]>([
  ['is bought', { checkUserIsBuy: { is_buy: '1' } }, undefined, [CALL]],
  ['is one of a member’s free ones', toMember(2), undefined, ['freeLookResumeNum', CALL]],
  ['costs a member less', toMember(0), PayType.balance, ['¥3.00', 'buyLookResumeNum', CALL]],
  ['is paid for', {}, PayType.balance, ['¥5.00', 'buyLookResumeNum', CALL]],
  ['is too dear', {}, undefined, ['¥5.00']],
  ['has no price', { getPayMoneyInfo: null }, PayType.balance, [FAILED]],
  ['is refused', { checkUserIsBuy: undefined }, PayType.balance, [FAILED]],
  ['is refused for money', { buyLookResumeNum: undefined }, PayType.balance, ['¥5.00', 'buyLookResumeNum', FAILED]],
])('a contact that %s', async (name, change, method, happened) => {
  // The name is used as the phone number, under which a contact's order is noted, so a purchase in
  // one case doesn't open the talent of another.
  await openTalent(name, change, method)()
  expect(mockHappened).toEqual(happened)
})

// Both presses use the same number. The server never confirms the purchase, so the noted order
// alone keeps the second from paying again.
test('a contact is sold once, also while the server has yet to hear of the payment', async () => {
  const press = openTalent('sold', {}, PayType.balance)
  await press()
  await press()
  expect(mockHappened).toEqual(['¥5.00', 'buyLookResumeNum', CALL, CALL])
})
