// What sellers leave with the platform while they sell. Whoever sells in two lines has two deposits.
import { Review, SellerType } from '@/utils/numberings'
import { Refusal } from '../answers'
import { control } from '../controls'
import { note } from '../notes'
import { userNamed } from '../records/people'
import { isProvider } from '../records/providers'
import { atNow } from '../region'
import { sampleUser, type User } from '../region/users'
import { sellerFor, shopEntry } from './sellers'

export type SellerLine = keyof typeof SellerType

interface Deposit {
  /** In cents, as all sums here. 0 where the platform asks for none. */
  asked: number
  held: number
  /** How the platform judges that it was asked back. */
  refund?: number
  /** The latest first. */
  log: { title: string; cents: number; at: string }[]
}

const USUAL: Record<SellerLine, number> = { shops: 200_000, homeServices: 100_000, professional: 50_000 }

/** Twice a month or so a customer gets something out of the deposit, and the shop fills it up again. */
const longLog = [
  ...Array.from({ length: 12 }, (_, n) => {
    const cents = 800 + 350 * n
    const reason = n === 1 ? '顾客反映外送的牛肉面漏发两份小菜，平台核实后先行赔付' : '订单售后赔付'
    return [
      { title: '补缴保证金', cents, at: `-${15 * n + 2}d 09:${20 + n}` },
      { title: reason, cents: -cents, at: `-${15 * n + 3}d 20:${10 + n}` },
    ]
  }).flat(),
  { title: '缴纳保证金', cents: USUAL.shops, at: '-200d 10:05' },
]

const keyOf = (line: SellerLine, user: User) => `${line} ${user.id}`

/** Of all others nothing has been paid yet. */
const deposits = new Map<string, Deposit>([
  [keyOf('shops', sampleUser('shopOwner')), { asked: USUAL.shops, held: USUAL.shops, log: longLog }],
  [keyOf('shops', sampleUser('carOwner')), { asked: 0, held: 0, log: [] }],
  [
    keyOf('homeServices', sampleUser('serviceOwner')),
    {
      asked: USUAL.homeServices,
      held: USUAL.homeServices,
      log: [{ title: '缴纳保证金', cents: USUAL.homeServices, at: '-90d 09:30' }],
    },
  ],
])

function sells(line: SellerLine, user: User) {
  if (line === 'professional') return isProvider(user)
  const { is_entry, examine_status } = shopEntry(line, user)
  return is_entry === 1 && examine_status !== Review.refused
}

note(
  'shops',
  'Deposits',
  "are owed by courier, homeProvider and expert; the shopOwner has paid, with pages of a log; the carOwner's shop for goods needs none",
)

export function depositOf(line: SellerLine, user: User) {
  const key = keyOf(line, user)
  const deposit = deposits.get(key) ?? { asked: USUAL[line], held: 0, log: [] }
  // Whose shop is refused after they have paid can still ask for it back.
  if (!deposit.held && !sells(line, user)) throw new Refusal(2000, '您还没有入驻，申请入驻后再来缴纳保证金')
  deposits.set(key, deposit)
  return deposit
}

/** As the state of a shop tells it: whether the platform asks for one, and whether it is paid. */
export function depositFlags(line: Exclude<SellerLine, 'professional'>, user: User) {
  const seller = sellerFor(line, user)
  const { asked, held } = sells(line, seller) ? depositOf(line, seller) : { asked: 0, held: 0 }
  return { is_margin: asked ? 1 : 2, is_pay_margin: held ? 1 : 2 }
}

export function takeDeposit(deposit: Deposit) {
  Object.assign(deposit, { held: deposit.asked, refund: undefined })
  deposit.log.unshift({ title: '缴纳保证金', cents: deposit.held, at: atNow() })
}

control<{ answer: 'approved' | 'refused' }>('reviewDeposit', {
  group: 'shops',
  title: 'Pay back the deposits that were asked back, or refuse to',
  fields: { answer: ['approved', 'refused'] },
  run({ answer }) {
    for (const deposit of deposits.values()) {
      if (deposit.refund !== Review.waiting) continue
      deposit.refund = Review[answer]
      if (answer === 'refused') continue
      deposit.log.unshift({ title: '退还保证金', cents: -deposit.held, at: atNow() })
      deposit.held = 0
    }
  },
})

control<{ user: string; line: SellerLine }>('useUpDeposit', {
  group: 'shops',
  title: "Pay a customer from a seller's deposit, all of it",
  hint: 'The seller then owes it again.',
  fields: { user: 'shopOwner', line: Object.keys(SellerType) },
  run({ user, line }) {
    if (!Object.hasOwn(SellerType, line)) throw new Refusal(400, 'Expected a line')
    const deposit = depositOf(line, userNamed(user))
    deposit.log.unshift({ title: '订单售后赔付', cents: -deposit.held, at: atNow() })
    deposit.held = 0
  },
})
