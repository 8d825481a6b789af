/*
 * Serves the events about homes: their list, pictures, participants and the sign-up with a
 * deposit. Signing up takes up to three calls: one tells the cost, one starts the payment, and the
 * last admits the user once the deposit has arrived. They agree on a deposit through the key that
 * depositOf builds, and the payment's notice puts that key into `received`. The sign-up calls
 * first pass activityToJoin, which refuses an event that is over. An agency that joins for a sales
 * office is added to the event's company_ids, from which the list of participants is read.
 */
import { HouseApi } from '@/api/HouseApi'
import { EventStatus } from '@/utils/numberings'
import { pageOf, Refusal, serve, serveUser, TopLevel } from '../answers'
import { centsOf, yuanText } from '../money'
import { charge, isPaid } from '../state/payments'
import { eventPicture } from '../pictures/photo'
import { bannersOn } from '../records/adverts'
import { agencies, agencyOf, agencyRecord } from '../records/agencies'
import { eventStatus, eventTimes } from '../records/events'
import { byId, region, type Fact } from '../region'
import type { User } from '../region/users'

type Activity = Fact<'houseActivities'>

/**
 * An activity_type outside these three finds undefined here, so no event matches and the list is
 * empty. Only the status has a value that stands for all.
 */
const KINDS: Record<string, string> = { 1: 'viewing', 2: 'decoration', 3: 'leasing' }
const ALL = '0'

serve(HouseApi.activityList, ({ page, limit, activity_type, activity_status }) => {
  const rows = region.houseActivities
    .filter(({ kind }) => kind === KINDS[activity_type])
    .map((activity) => ({
      id: activity.id,
      activity_name: activity.name,
      cover_pic: eventPicture(activity.id, [690, 240]),
      activity_status: eventStatus(activity),
      ...eventTimes(activity),
    }))
  // The request brings text and the row holds a number, hence the String. Comparing them directly
  // would match nothing.
  const isWanted = (status: number) => activity_status === ALL || activity_status === String(status)
  return pageOf(
    rows.filter((row) => isWanted(row.activity_status)),
    page,
    limit,
  )
})

serve(HouseApi.activityCoverPicInfo, ({ id }) => ({
  info_pic: eventPicture(byId(region.houseActivities, id).id, [750, 1334]),
}))

function participant(id: number) {
  // `agencies` is the imported list here. The constant of the same name in the handler below is
  // local to that handler and holds finished rows.
  const { logo, name, house_num } = agencyRecord(byId(agencies, id))
  return { firm_id: id, logo, name, house_num }
}

serve(HouseApi.activeInfo, ({ page, limit, keywords = '', id }) => {
  const agencies = byId(region.houseActivities, id).company_ids.map(participant)
  // An empty or blank keyword keeps everyone, since each name includes the empty text. The filter
  // runs before paging, so a search covers all participants and not just one page.
  return pageOf(
    agencies.filter(({ name }) => name.includes(keywords.trim())),
    page,
    limit,
  )
})

serve(HouseApi.activityBannerInfo, (_, __, from) => new TopLevel({ list: bannersOn('房产', from) }))

// Signing up

const SALES_OFFICE = '1'
const VISITOR = '2'

/**
 * Each step of the sign-up calls this afresh, so an event that ends between cost and payment is
 * refused at the payment.
 */
function activityToJoin(id: string) {
  const activity = byId(region.houseActivities, id)
  if (eventStatus(activity) === EventStatus.over) throw new Refusal(2000, '活动已结束')
  return activity
}

/** A user may come as a visitor and for a sales office, too: these are two deposits. */
function depositOf(activity: Activity, type: string, { id }: User) {
  // Any type other than the sales office pays the visitor's price, and a missing price counts as
  // 0. The key holds event, type and user: user 9 as a visitor of event 5 gets "house activity 5 2
  // 9". Changing its form would part deposits from their payments.
  const price = type === SALES_OFFICE ? activity.price : activity.visitor_price
  return { cents: centsOf(price ?? 0), key: `house activity ${activity.id} ${type} ${id}` }
}

/** The deposits that the platform has heard of. */
const received = new Set<string>()

// Once the deposit has been received the cost shown is 0, so the user is not asked for it twice.
serveUser(HouseApi.activityCost, ({ type, id }, user) => {
  const activity = activityToJoin(id)
  const { cents, key } = depositOf(activity, type, user)
  return { entry_cost: yuanText(received.has(key) ? 0 : cents), pay_notice: activity.notice }
})

serveUser(HouseApi.buyHouseActivityNum, ({ activity_id, pay_type, type }, user) => {
  const activity = activityToJoin(activity_id)
  const { cents, key } = depositOf(activity, type, user)
  // This asks the payments and not `received`, which is filled only when the notice comes. A
  // deposit that is paid but not yet heard of is therefore not charged again.
  if (isPaid(key)) return { is_charge: 2 }
  return charge(pay_type, { key, title: activity.name, cents, onNotice: () => void received.add(key) })
})

serveUser(HouseApi.addIntermediaryActivity, ({ activity_id }, user) => {
  const activity = activityToJoin(activity_id)
  // A free place counts as paid, because no notice would ever come for it.
  const hasPaid = (type: string) => {
    const { cents, key } = depositOf(activity, type, user)
    return !cents || received.has(key)
  }
  // Either deposit is enough to come. The refusal asks to try later because the notice may arrive
  // after the user is back from paying.
  if (![SALES_OFFICE, VISITOR].some(hasPaid)) throw new Refusal(2000, '还没有收到您的意向金，请稍后再试')
  const agency = agencyOf(user.id)
  // Only an agency whose sales-office deposit is settled joins the participants. The check with
  // `includes` keeps a repeated sign-up from listing it twice.
  if (agency && hasPaid(SALES_OFFICE) && !activity.company_ids.includes(agency.id)) activity.company_ids.push(agency.id)
  return new TopLevel({ msg: '报名成功，到时见' })
})
