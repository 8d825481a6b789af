// Who takes part in a line as a shop, or has applied to: the platform's review, and the entry fee.
import { Review } from '@/utils/numberings'
import { Refusal } from '../answers'
import { now } from '../clock'
import { control } from '../controls'
import type { Form } from '../records/forms'
import { userNamed } from '../records/people'
import { factsIn, formOf, notedForm, serviceFactsIn } from '../records/shopForms'
import { goodsShops, homeShops, workplaceIn } from '../records/shops'
import { byId, dayText, idsAfter, region, timeOf, timeText } from '../region'
import { sampleUser, type Role, type User } from '../region/users'
import { dismiss, rightsOf } from './staff'

interface Application {
  /** A `Review`. */
  review: number
  refuse_reason?: string
  /** Nothing where the platform charges none. `paidUntil` is a time as in the region. */
  fee?: { id: number; paidUntil?: string }
  /** What the shop was applied for with. */
  form?: Form
}

let fees = 0
const newFee = (paidUntil?: string) => ({ id: ++fees, paidUntil })

const refused = () => ({
  review: Review.refused,
  refuse_reason: '<p>营业执照照片不清晰，请重新上传。</p><p>地址请填写到门牌号。</p>',
})

/** For one of the shops that the town's files only know as applied for. */
function applied(role: Role, id: number, state: Application): [User, Application] {
  return [sampleUser(role), { ...state, form: formOf(byId(region.shopEntries, id)) }]
}

/** Those that the town's records don't know. */
const applications = {
  shops: new Map<User, Application>([
    [sampleUser('shopOwner'), { review: Review.approved, fee: newFee('+203d') }],
    applied('carOwner', 391, { review: Review.waiting }),
    applied('expert', 393, refused()),
    applied('courier', 392, { review: Review.waiting, fee: newFee() }),
  ]),
  homeServices: new Map<User, Application>([
    [sampleUser('homeProvider'), { review: Review.approved, fee: newFee() }],
    applied('carOwner', 395, { review: Review.waiting }),
    applied('expert', 394, refused()),
  ]),
}

const NONE: Application = { review: 0 }
const APPROVED: Application = { review: Review.approved }

const told = ({ review, refuse_reason = '' }: Application) => ({ examine_status: review, refuse_reason })

type Line = keyof typeof applications

const shopsOf = (line: Line) => (line === 'shops' ? goodsShops() : homeShops())
const shopWhere = (line: Line, user: User) => workplaceIn(shopsOf(line), user)

/** Who answers for the shop where a user works. */
export function sellerFor(line: Line, user: User) {
  const shop = shopWhere(line, user)
  return shop ? byId(region.people, shop.owner_id) : user
}

/** How far a user has come with a shop for goods or for home services. */
export function shopEntry(line: Line, user: User) {
  const shop = shopWhere(line, user)
  const isOwner = shop?.owner_id === user.id
  const isStaff = !!shop && !isOwner
  const application = applications[line].get(user) ?? (isOwner ? APPROVED : NONE)
  const isOwed = !!application.fee && !application.fee.paidUntil
  return {
    ...told(application),
    status: 1,
    shop_id: shop?.id ?? user.id, // one that is applied for has its id already
    is_entry: application.review ? 1 : 0,
    staff_status: isStaff ? 1 : 2,
    rule: isStaff ? rightsOf(shop, user) : [],
    is_pay_entry_fee: application.fee ? 1 : 2,
    shop_is_pay_entry_fee: isOwed ? 2 : 1,
    shop_entry_fee: !isOwed ? '0.00' : line === 'shops' ? offered[0]?.entry_fee : SERVICE_FEE,
  }
}

/** The last day that the entry fee of a user's shop for goods has paid for; 0 where there is none. */
export function lastPaidDay(user_id: number) {
  const paidUntil = applications.shops.get(byId(region.people, user_id))?.fee?.paidUntil
  return paidUntil ? dayText(timeOf(paidUntil)) : 0
}

const shopOwnedBy = (line: Line, { id }: User) => shopsOf(line).find(({ owner_id }) => owner_id === id)

/** What the owner of a shop has told of it, or whoever wants to open one. */
export function shopForm(line: Line, user: User) {
  const shop = shopOwnedBy(line, user)
  return applications[line].get(user)?.form ?? (shop && formOf(shop))
}

const factsOf = (line: Line, form: Form) => (line === 'shops' ? factsIn(form) : serviceFactsIn(form))

/** Takes an application, or what is changed in it. A shop that is open changes at once, any other waits for a review. */
export function enterShop(line: Line, user: User, form: Form) {
  const facts = factsOf(line, form)
  const shop = shopOwnedBy(line, user)
  const before = applications[line].get(user)
  if (shop) Object.assign(shop, facts)
  applications[line].set(user, {
    review: shop ? Review.approved : Review.waiting,
    fee: shop || before ? before?.fee : newFee(),
    form,
  })
}

const newShopId = idsAfter([...region.shops, ...region.shopEntries])

function openShop(line: Line, owner: User, form: Form) {
  const employer = shopWhere(line, owner)
  if (employer) dismiss(employer, owner.id) // nobody works for two
  const begins = { score: 5, sales: 0, fans: 0, since: Number(timeText(now()).slice(0, 4)), known_for: [], notice: '' }
  region.shops.push({ id: newShopId(), owner_id: owner.id, ...factsOf(line, form), ...begins })
}

/** For how long an entry lasts, and what that costs in yuan. */
const packages = [
  { id: 1, entry_fee_title: '季度入驻', entry_days: 90, entry_fee: '199.00' },
  { id: 2, entry_fee_title: '年度入驻', entry_days: 365, entry_fee: '599.00' },
]

/** What home services pay once, in yuan. */
const SERVICE_FEE = '299.00'

let offered = packages
export const entryPackages = () => offered

/** What a user who owes the fee pays for one of the packages. */
export function entryFee(user: User, packageId: string) {
  const fee = applications.shops.get(user)?.fee
  if (!fee || fee.paidUntil) throw new Refusal(2000, '您的店铺无需缴纳入驻费')
  return { ...byId(offered, packageId), fee }
}

/** The same for home services. */
export function serviceFee(user: User) {
  const fee = applications.homeServices.get(user)?.fee
  if (!fee || fee.paidUntil) throw new Refusal(2000, '您的店铺无需缴纳入驻费')
  return { entry_fee: SERVICE_FEE, fee }
}

control<{ user: string; line: Line; answer: keyof typeof Review; fee?: boolean }>('reviewEntry', {
  group: 'shops',
  title: 'Review the application of a shop',
  hint: '"waiting" sends it again, after a correction or for the first time; with a fee, the shop then owes that. Refusing who has none plays the staff: they note who calls, and the app has the rest filled in. Who is approved has a shop in the town.',
  fields: {
    user: 'carOwner',
    line: ['shops', 'homeServices'],
    answer: ['approved', 'refused', 'waiting'],
    fee: false,
  },
  run({ user, line, answer, fee }) {
    if (!Object.hasOwn(applications, line) || !Object.hasOwn(Review, answer))
      throw new Refusal(400, 'Expected a line and an answer')
    const who = userNamed(user)
    const before = applications[line].get(who)
    const form = before?.form ?? (answer === 'refused' ? notedForm(who.phone) : undefined)
    if (answer === 'approved' && before?.form && !shopOwnedBy(line, who)) openShop(line, who, before.form)
    applications[line].set(who, {
      form,
      fee: fee ? newFee() : before?.fee,
      ...(answer === 'refused' ? refused() : { review: Review[answer] }),
    })
  },
})

control<{ offered: boolean }>('entryPackages', {
  group: 'shops',
  title: 'Offer packages for the entry fee, or none',
  fields: { offered: false },
  run: ({ offered: isOffered }) => void (offered = isOffered ? packages : []),
})
