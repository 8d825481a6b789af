// WeChat's notice reaches the server late. Until it has, only the phone knows that something is paid.
import { quietly } from '@/api/client/ApiClient'
import { MOST_MS } from '@/api/client/send'
import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { AppStore } from '@/store/AppStore'
import { ModuleType, type ValueOf } from '@/utils/numberings'
import { Storage } from '@/utils/Storage'
import { int, type Id } from '@/utils/values'

/** What is paid for. */
export interface Due {
  line: ValueOf<typeof ModuleType>
  /** Left out for what a user pays once in the line, as a seller's deposit. */
  order_id?: Id
  /** Where one order is paid for more than once, as by a fee and later a difference. */
  part?: string
  /** It can be bought again and again, as a refresh: once it is paid, the next one is due. */
  canRepeat?: boolean
}

interface Note {
  pay_type: number
  /** From then on the server's word counts alone. */
  endsAt: number
}

/** WeChat repeats its notice for a day. */
const LONGEST_MS = 24 * 3600_000

// Read with the start: a page that was loaded anew, or a phone that has ended the app, mustn't ask for the money again.
const STORED = 'paidOrders'

/** Those that still count, by `keyOf`. */
function notes() {
  const all = Object.entries(Storage.known<Record<string, Note>>(STORED) ?? {})
  return Object.fromEntries(all.filter(([, { endsAt }]) => Date.now() <= endsAt))
}

/** Another user finds nothing. */
const keyOf = ({ line, order_id, part }: Due) =>
  [AppStore.getState().LoginReducer.appUserInfo?.user_id, line, order_id, part].join(' ')

const keep = async (changed: Record<string, Note | undefined>) =>
  Storage.save(STORED, { ...notes(), ...changed })?.catch(console.warn)

const noteNow = (pay_type: number): Note => ({ pay_type, endsAt: Date.now() + LONGEST_MS })

export const notePaid = (due: Due, pay_type: number) =>
  void keep({ [keyOf(due)]: noteNow(pay_type), [keyOf(openOf(due))]: undefined })

/** For what may be due anew, once the user has got what they paid for. */
export const forgetPaid = (due: Due) => void keep({ [keyOf(due)]: undefined })

/** Stands for a payment whose end nobody knows yet. It never counts as paid. */
const openOf = (due: Due): Due => ({ ...due, part: `open ${due.part ?? ''}` })

/** Before the payment app opens: phones may end this one meanwhile. */
export const noteOpen = (due: Due, pay_type: number) => keep({ [keyOf(openOf(due))]: noteNow(pay_type) })

export const forgetOpen = (due: Due) => forgetPaid(openOf(due))

/** Whether its user may have paid without this app hearing of it. */
export const mayBePaid = (due: Due) => !!notes()[keyOf(openOf(due))]

/**
 * The `PayType` by which the user has paid here, while the server's `status` is still the `unpaid` one or hasn't come yet.
 * Another status ends the note, so that a deposit that was paid back can be paid again.
 */
export function paidBy(due: Due, status: Id | undefined, unpaid: number) {
  const told = int(status)
  if (Number.isNaN(told) || told === unpaid) return notes()[keyOf(due)]?.pay_type
  for (const one of [due, openOf(due)]) endSoon(one)
  return undefined
}

/** Answers that were on their way before the server knew may still come. */
function endSoon(due: Due) {
  const note = notes()[keyOf(due)]
  if (note && isHeld(due)) void keep({ [keyOf(due)]: { ...note, endsAt: Date.now() + MOST_MS } })
}

/** Whether it was paid here and the server hasn't said yet that it knows. What is due after that is due anew. */
export const isHeld = (due: Due) => notes()[keyOf(due)]?.endsAt > Date.now() + MOST_MS

/** Whether it is still to be paid. Ask for what is paid too: that is how the phone learns that the server knows. */
export function isDue(due: Due, status: Id | undefined, unpaid: number) {
  const isPaid = !!paidBy(due, status, unpaid)
  return int(status) === unpaid && !isPaid
}

const PAID = 2

/** Of the lines that say whether an order is paid. Others give their payments an `askPaid`. */
const CHECKS = new Map<number, typeof GoodsOrderApi.checkIsBuy>([
  [ModuleType.shops, GoodsOrderApi.checkIsBuy],
  [ModuleType.homeServices, FamilyOrderApi.checkIsBuyHome],
])

/** What the server says; nothing when it doesn't answer that. */
export async function askPaid({ line, order_id, part }: Due) {
  const check = part ? undefined : CHECKS.get(line)
  const answer = check && (await quietly(() => check<{ pay_status?: Id }>({ order_id })))
  return answer?.code === 200 ? int(answer.data?.pay_status) === PAID : undefined
}
