// What people, agents and agencies publish: homes and wanted posts.
import { CommonApi } from '@/api/CommonApi'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { HouseOptionApi } from '@/api/HouseOptionApi'
import { HousePublishApi } from '@/api/HousePublishApi'
import { convert, HouseListKind, HouseRouteKind, Shelf } from '@/utils/numberings'
import { needed, pageOf, Refusal, said, serveUser } from '../answers'
import { control } from '../controls'
import { yuanText } from '../money'
import { notify, unlink } from '../state/notices'
import { charge, payBack } from '../state/payments'
import { agencyOf } from '../records/agencies'
import { note } from '../notes'
import { countToday } from '../records/agencyLimits'
import { numberOf, textOf, type Form } from '../records/forms'
import { contactIn, contactOf, homeForm, homeIn } from '../records/homeForms'
import { commercialUses, homeOnOffer, type Home } from '../records/homes'
import { estateWanted, wantedHomes, type Wanted } from '../records/homesWanted'
import {
  countRefresh,
  listedHomes,
  listingRecord,
  ownHomes,
  ownWanted,
  ownWantedRecord,
  refreshesLeft,
  setFreeRefreshes,
  type Listing,
} from '../records/listings'
import { DELETED } from '../records/lists'
import { takeOffPlatform } from '../records/shelf'
import { byId, idsAfter, inSeconds, region } from '../region'
import type { User } from '../region/users'
import { countDeed, Deed } from '../state/tasks'

/**
 * Requests number the kinds of lists, the records go by the kinds of routes.
 */
const kindIn = (type: string) => convert(type, HouseListKind, HouseRouteKind)
const listedHome = (user: User, id: string, type: string) => byId(listedHomes(user, kindIn(type)), id)

/** Homes that an agent has only recorded are a colleague's to change. */
function ownHome(user: User, id: string, type: string) {
  // Looked up in two steps, to tell two cases apart: a home outside the user's lists isn't found
  // at all, while a colleague's home that the agent has recorded is found but refused.
  const home = listedHome(user, id, type)
  if (!ownHomes(user).includes(home)) throw new Refusal(2000, '这是同事发布的房源，您只能刷新或取消收录')
  return home
}

/**
 * Wanted posts and homes are kept apart and may share an id, so the type decides where to look.
 */
const listed = (user: User, id: string, type: string): Listing =>
  Number(type) === HouseListKind.houseWanted ? byId(ownWanted(user), id) : listedHome(user, id, type)

/** In cents. Agents and agencies pay for refreshes only, once the free ones are used up. */
const FEES = { publish: 990, refresh: 200 }
/**
 * Goes by membership of an agency alone, and settles the fee for publishing and for putting back.
 * The charge for a refresh doesn't ask it.
 */
const paysFees = ({ id }: User) => !agencyOf(id)

/**
 * What chargeOnce needs to know of a fee. isDue is asked again at each stage, so it must read the
 * listing as it is then, and onNotice has to change the listing so that isDue turns false.
 */
interface Fee {
  /**
   * Given for the publishing fee only, which is the one that discard may pay back. It must equal
   * what feeKeyOf gives for the listing.
   */
  key?: string
  title: string
  cents: number
  isDue(): boolean
  onNotice(): void
}

/** Those for which something was paid, of which the platform has yet to hear. */
const unheard = new Set<Listing>()

/** Takes a fee while it is due: never twice, even if two payments were begun. */
function chargeOnce(pay_type: string, listing: Listing, { isDue, onNotice, ...bill }: Fee) {
  // Nothing to pay is an answer, not an error: the 2 tells the caller that no charge was made.
  if (!isDue()) return { is_charge: 2 }
  return charge(pay_type, {
    ...bill,
    onPaid() {
      // Two payments may both have been begun while the fee was due. The first to be paid enters
      // unheard; the second is refused here, either because the listing is still in there or,
      // after the notice, because isDue is false.
      if (!isDue() || unheard.has(listing)) throw new Refusal(400, '已支付，请勿重复支付')
      unheard.add(listing)
    },
    onNotice() {
      // From here on isDue alone has to stop a second payment, which works because onNotice
      // changes the listing in the same step.
      unheard.delete(listing)
      onNotice()
    },
  })
}

/**
 * Homes name their people by owner_id or agent_id. A person_id on a home would make it pass for a
 * wanted post.
 */
const isWanted = (listing: Listing): listing is Wanted => 'person_id' in listing

/** Of what is paid for publishing. */
const feeKeyOf = (listing: Listing) => `${isWanted(listing) ? 'wanted post' : 'home'} ${listing.id}`

/** Those that have been on offer. Their fee isn't paid back any more. */
const onceUp = new Set<Listing>()

/**
 * Only marks the listing and leaves it in its array, so it still counts when a later one is
 * checked for being the first. The text of the refund is added for a listing that was never
 * approved.
 */
function discard(listing: Listing) {
  listing.state = DELETED
  return said(`删除成功${onceUp.has(listing) ? '' : payBack(feeKeyOf(listing))}`)
}

// Publishing and changing

/** Each change is reviewed anew, but nothing is before its fee is paid. */
function submit(listing: Listing) {
  // Leaves the review as it is, so that changing an unpaid home can't carry it into review. The
  // answer has the fee instead, the same as after the first sending.
  if (listing.review === 'unpaid') return { status: 1, house_id: listing.id, price: yuanText(FEES.publish) }
  listing.review = 'waiting'
  return { status: 2, house_id: listing.id }
}

note(
  'homes',
  'New homes',
  "cost the landlord a fee, as new wanted posts do; everybody's first is free, and agents pay for no home",
)

/** What every new one begins with. The first is free. */
const newIn = (rows: Listing[], isFree: boolean) => ({
  id: idsAfter(rows)(),
  review: isFree ? 'waiting' : 'unpaid',
  views: 0,
  at: inSeconds(0),
})

/**
 * The spreads are in order of weight: the id, review, views, time, publisher and kind set here win
 * over anything of that name among the facts from the form.
 */
function publish(kind: string, facts: Partial<Home>, user: User) {
  // Must be worked out before the push, or the new home would count as an earlier one and no first
  // home would be free. Deleted homes count as well, since they stay in the array.
  const isFree = !paysFees(user) || !region.homes.some(({ owner_id }) => owner_id === user.id)
  countToday('day_publish_house_num', user)
  // Homes of agents get no owner_id, so they don't use up the free first home of the person.
  const publisher = agencyOf(user.id) ? { agent_id: user.id } : { owner_id: user.id }
  const home = { ...facts, ...newIn(region.homes, isFree), ...publisher, kind } as Home
  region.homes.push(home)
  return submit(home)
}

serveUser(HousePublishApi.addSecondHouse, (form, user) => publish('sale', homeIn('sale', form), user))
serveUser(HousePublishApi.addLeaseHouse, (form, user) => publish('rent', homeIn('rent', form), user))
serveUser(HousePublishApi.addBusinessTransfer, (form, user) => publish('transfer', homeIn('transfer', form), user))
serveUser(HousePublishApi.addBusinessHouse, (form, user) => {
  // The form counts the uses from 1. A type outside the list gives undefined and is refused before
  // anything is stored.
  const use = needed(commercialUses[Number(form.type) - 1], '请选择商业地产类型')
  return publish('commercial', { use, ...homeIn('commercial', form) }, user)
})

serveUser(HouseAgencyApi.getEditMyHouseInfo, ({ id, type }, user) => homeForm(ownHome(user, id, type)))
serveUser(HouseAgencyApi.editMyHouse, (form, user) => {
  const home = ownHome(user, form.id, form.type)
  // homeIn reads the whole form before Object.assign writes, so a refused form leaves the home
  // untouched. The kind is taken from the home and not from the form, so an edit can't change it.
  return submit(Object.assign(home, homeIn(home.kind, form)))
})

const TO_RENT = '1'

/**
 * Gives only the amount that belongs to the kind: a price to rent, an area to buy. In an edit that
 * changes the kind, the other amount therefore keeps its old value.
 */
function wantedIn(form: Form) {
  const toRent = form.publish_type === TO_RENT
  return {
    title: textOf(form, 'title', '标题'),
    estate: textOf(form, 'residential_quarters', '小区名称'),
    kind: toRent ? 'rent' : 'sale',
    ...(toRent ? { price: numberOf(form, 'house_rent', '租金') } : { area: numberOf(form, 'house_area', '面积', 1) }),
    contact: contactIn(form, 'linkman'),
    text: textOf(form, 'requirement', '要求'),
  }
}

serveUser(HousePublishApi.addSeekRentBuyHouse, (form, user) => {
  // Asked before the push, for the same reason as with homes.
  const isFree = !wantedHomes.some(({ person_id }) => person_id === user.id)
  // The zeros come first, so that wantedIn overwrites one of them and the other remains as the
  // default.
  const post = { price: 0, area: 0, ...wantedIn(form), ...newIn(wantedHomes, isFree), person_id: user.id }
  wantedHomes.push(post)
  return submit(post)
})

serveUser(HouseAgencyApi.userRankBuyInfo, ({ id }, user) => {
  const post = byId(ownWanted(user), id)
  // A post without a contact of its own falls back on that of the user. The name is split off
  // because the form calls it linkman; the other fields keep their names.
  const { name, ...contact } = post.contact ?? contactOf(user.id)
  return {
    title: post.title,
    residential_quarters: estateWanted(post),
    house_rent: post.price,
    house_area: post.area,
    linkman: name,
    ...contact,
    requirement: post.text,
  }
})

// Works on the stored post, so its id, views and time stay, while the review starts again.
serveUser(HouseAgencyApi.editUserRankBuy, (form, user) =>
  submit(Object.assign(byId(ownWanted(user), form.id), wantedIn(form))),
)

serveUser(HouseAgencyApi.delUserRankBuy, ({ id }, user) => discard(byId(ownWanted(user), id)))

// One's own lists

serveUser(
  [HouseAgencyApi.userPublishHouseList, HouseAgencyApi.agentPublishHouseList, HouseAgencyApi.intermediaryMyHouseList],
  ({ page, limit, type }, user) => {
    // Records are made for the user who asks, from all homes listed for them, including those of
    // colleagues that an agent has recorded.
    const rows = listedHomes(user, kindIn(type)).map((home) => listingRecord(home, user))
    return pageOf(rows, page, limit)
  },
)

serveUser(HouseAgencyApi.userRankBuyList, ({ page, limit, publish_type }, user) => {
  // Without the unpaid ones: only the form that made them takes their fee.
  const paid = ownWanted(user).filter(({ review }) => review !== 'unpaid')
  const rows = paid.map(ownWantedRecord)
  return pageOf(
    rows.filter((post) => String(post.publish_type) === publish_type),
    page,
    limit,
  )
})

// On and off the shelf

const PAID_BACK = 'paidBack'

function takeDown(home: Home) {
  // Sets the state only where there is none. A home taken down by the platform keeps that mark and
  // can't lose it by being taken down again, and one that is paid for but not yet up keeps its
  // payment.
  home.state ??= 'off'
  return said('下架成功')
}

/** Only agents and agencies have a form for appeals. */
function refuseTakenDown({ state }: Listing, { id }: User) {
  const way = agencyOf(id) ? '请先申诉' : '请通过“我的—联系我们”联系平台'
  // Called before a home is put back and before money is taken for it, so nobody pays for what
  // can't go up.
  if (state === 'takenDown') throw new Refusal(2000, `该房源已被平台下架，${way}`)
}

function putBack(home: Home, user: User) {
  refuseTakenDown(home, user)
  // Paid means that the publishing fee isn't open and that the home is either still on the shelf
  // or bought back. With state 'off' it is false, so a landlord has to pay first.
  const isPaid = home.review !== 'unpaid' && (!home.state || home.state === PAID_BACK)
  if (!isPaid && paysFees(user)) throw new Refusal(2000, '还没有收到上架费用，如已支付请稍后再试')
  // Uses up the payment too: clearing PAID_BACK means that the next time down costs a fee again.
  home.state = undefined
  // An approved home has no review left and is up at once. The other text is for one whose review
  // isn't cleared.
  return said(home.review ? '已提交，请等待审核' : '上架成功')
}

serveUser(HouseOptionApi.delHouse, ({ id, type, status }, user) => {
  const home = ownHome(user, id, type)
  return Number(status) === Shelf.off ? takeDown(home) : putBack(home, user)
})

serveUser(HouseAgencyApi.delMyHouse, ({ id, type, status }, user) => {
  // An administrator takes down a home on offer by its id alone, without it being their own. This
  // must come before ownHome, which would refuse it.
  if (Number(status) === Shelf.off && user.role === 'administrator') return takeOffPlatform(user, homeOnOffer(id))
  const home = ownHome(user, id, type)
  if (Number(status) === Shelf.off) return takeDown(home)
  // Reached for any status other than off, which here means deleting. Notices are unlinked from
  // the home before it is marked as deleted.
  unlink(user, { home_id: home.id })
  return discard(home)
})

serveUser(CommonApi.checkUserPayMoney, (_, user) => ({
  pay_status: paysFees(user) ? 1 : 2,
  price: yuanText(FEES.publish),
}))

const TO_PUT_BACK = '3'

// Two fees share this operation. A listing that is still unpaid owes the one for publishing,
// whatever publish_type says; the other is for putting a home back.
serveUser(HouseOptionApi.buyPublishHouseNum, ({ house_id, pay_type, type, publish_type }, user) => {
  const listing = listed(user, house_id, type)
  if (publish_type !== TO_PUT_BACK || listing.review === 'unpaid') {
    return chargeOnce(pay_type, listing, {
      key: feeKeyOf(listing),
      title: '发布房源信息',
      cents: FEES.publish,
      isDue: () => listing.review === 'unpaid',
      // Payment only opens the way to review. The home or post still has to be approved before it
      // is listed.
      onNotice: () => void (listing.review = 'waiting'),
    })
  }
  refuseTakenDown(listing, user)
  return chargeOnce(pay_type, listing, {
    title: '重新上架房源',
    cents: FEES.publish,
    // Due for a home that is 'off', but not for one without a state, which is still up, nor for
    // one already bought back.
    isDue: () => !!listing.state && listing.state !== PAID_BACK,
    // The home isn't up yet after this: putBack accepts the mark and clears it.
    onNotice: () => void (listing.state = PAID_BACK),
  })
})

// Refreshing

const refresh = (listing: Listing) => void (listing.at = inSeconds(0))

/** To refresh is to bring back to the top of a list, so it must be in one. */
const refreshable = <Found extends Listing>(listing: Found) =>
  needed(!listing.review && !listing.state && listing, '上架并通过审核后才能刷新')

serveUser(HouseAgencyApi.getRefreshHouseMoneyInfo, () => ({ refresh_house_cost: yuanText(FEES.refresh) }))

serveUser(HouseAgencyApi.freeRefreshHouse, ({ house_id, type }, user) => {
  const home = refreshable(listedHome(user, house_id, type))
  // Checked after the home itself and before the counting, so a refused request costs no free
  // refresh.
  if (!refreshesLeft(user)) throw new Refusal(2000, '免费刷新次数已用完')
  countToday('day_refresh_num', user)
  countRefresh(user)
  refresh(home)
})

serveUser(HouseAgencyApi.buyRefreshHouse, ({ house_id, pay_type, type }, user) => {
  const listing = refreshable(listed(user, house_id, type))
  // Remembers the time the home had when the bill was made. Any refresh changes it, so a bill
  // begun earlier is no longer due.
  const { at } = listing
  return chargeOnce(pay_type, listing, {
    title: '刷新房源信息',
    cents: FEES.refresh,
    isDue: () => listing.at === at, // or another phone was first
    onNotice: () => refresh(listing),
  })
})

// Controls

control<{ id?: number; answer: 'approved' | 'refused' }>('reviewHouse', {
  group: 'homes',
  title: 'Review a home or a wanted post',
  hint: 'Without an id, all that wait. What waits for its fee is not reviewed.',
  fields: { id: 0, answer: ['approved', 'refused'] },
  run({ id, answer }) {
    // Only what waits can be answered, so the id of an unpaid or already reviewed listing isn't
    // found. The filter makes a new array, which the changes in the loop don't disturb.
    const waiting = [...region.homes, ...wantedHomes].filter(({ review }) => review === 'waiting')
    const isApproved = answer === 'approved'
    // An id of 0 counts as none, and then all that wait are answered.
    for (const listing of id ? [byId<Listing>(waiting, id)] : waiting) {
      // Approval is the absence of a review: listings count as approved when this is undefined.
      listing.review = isApproved ? undefined : 'refused'
      // From now on the fee for this listing is not paid back, even if it is refused after a later
      // change.
      if (isApproved) onceUp.add(listing)
      // A home has an owner or an agent, whichever published it, and that person gets the notice.
      const person_id = isWanted(listing) ? listing.person_id : (listing.owner_id ?? listing.agent_id)
      // Approved homes count towards the tasks of the person, wanted posts and refusals don't.
      if (isApproved && !isWanted(listing)) countDeed(byId(region.people, person_id!), Deed.publishHome)
      notify({
        module: 'houses',
        person_id,
        title: isApproved ? '您的房产信息已通过审核' : '您的房产信息未通过审核',
        text: `“${listing.title}”`,
        // Only a home on offer has a page of its own, and no link leads to wanted posts.
        to: isWanted(listing) ? undefined : isApproved ? { home_id: listing.id } : { line: '我的房源' },
      })
    }
  },
})

control<{ left: number }>('freeRefreshes', {
  group: 'homes',
  title: 'Set how many homes each agent and agency may still refresh for nothing',
  fields: { left: 0 },
  run: ({ left }) => void setFreeRefreshes(left),
})
