// The cards in the town's own chats, as the app makes them of what its pages know.
import { parse } from 'qs'
import { formBody } from '@/api/client/form'
import { invitations } from './invitations'
import { errandRoutes, routeRecord } from '../records/errandRoutes'
import { firmById, firmDetail } from '../records/firms'
import { goodsRecord } from '../records/goods'
import { developmentDetail, homeDetail } from '../records/homeDetail'
import { kindOf } from '../records/homes'
import { wantedHomes, wantedRecord } from '../records/homesWanted'
import { jobRecord } from '../records/jobs'
import { proServiceRecord } from '../records/proServiceRecord'
import { proServices } from '../records/proServices'
import { isPartTime, resumes, talentRecord, type Resume } from '../records/resumes'
import { rideRecord, rides } from '../records/rides'
import { secondhandRecord } from '../records/secondhand'
import { homeServiceRecord, homeServices } from '../records/services'
import { byId, region } from '../region'

/** `fromType` is the app's number for what a chat is about. */
type Card = Record<string, unknown> & { fromType?: number }

/**
 * The base of the four cards that carry a résumé. Callers spread it first and add `deliver` and
 * other states after it, so a key added here must not be one that they mean to set themselves.
 */
function resumeCard(resume: Resume) {
  const { user_name, user_pic, education, sex, year, hope_job } = talentRecord(resume)
  const is_full_time_resume = !isPartTime(resume)
  const told = { id: resume.id, user_name, user_pic, job_name: hope_job, education, sex, year, is_full_time_resume }
  return { ...told, fromType: 3, status: 1 }
}

/**
 * Looked up by the `card` name of a message. In the entries that spread a record, the card's own
 * numbers come after it, so that they win over a field of the same name.
 */
const CARDS: Record<string, (id: number) => Card> = {
  secondhand(id) {
    const post = byId(region.secondhand, id)
    return { ...secondhandRecord(post), fromType: 1, goods_type: post.vehicle ? 2 : 1 }
  },
  expert: (id) => ({ ...proServiceRecord(byId(proServices(), id)), fromType: 2, type: 1 }),
  job: (id) => ({ ...jobRecord(byId(region.jobs, id)), fromType: 3 }),
  service: (id) => ({ ...homeServiceRecord(byId(homeServices(), id)), fromType: 4 }),
  goods: (id) => ({ ...goodsRecord(byId(region.goods, id)), fromType: 5, shopFromType: 1 }),
  ride: (id) => ({ ...rideRecord(byId(rides(), id)), fromType: 7, showType: 1 }),
  home(id) {
    const home = byId(region.homes, id)
    // A development is told by the `new_house_info` part of its detail alone, any other home by
    // its whole detail.
    const told = home.kind === 'development' ? developmentDetail(home).new_house_info : homeDetail(home)
    return { ...told, type: kindOf(home), fromType: 8, homeFromType: 6 }
  },
  // Shares `fromType` 8 with `home`; `homeFromType`, 5 here and 6 there, tells the two apart.
  homeWanted: (id) => ({ ...wantedRecord(byId(wantedHomes, id)), fromType: 8, homeFromType: 5 }),
  route: (id) => ({ ...routeRecord(byId(errandRoutes(), id)), fromType: 9 }),
  /** A text in the form of a card. */
  greeting: () => ({ content_status: 1, content: '您好，请问现在方便聊聊吗？' }),

  // What seekers and employers send each other.
  company(id) {
    // Takes over only these fields, some under new names. Without a `fromType`, the card goes out
    // as '0'.
    const { company_name: firm_name, address_info: address, logo, company_trade } = firmDetail(firmById(id))
    return { company_type: 1, firm_id: id, firm_name, address, logo, company_trade }
  },
  place(id) {
    const { company_name: firm_name, address_info: address, lat, lng } = firmDetail(firmById(id))
    return { address_type: 1, firm_name, address, lat, lng }
  },
  resumeWanted: () => ({ look_status: 1, status: 2 }),
  resumeRefused: () => ({ look_status: 2, status: 1 }),
  // Differs from `resume` only in `deliver`: 1 here, 2 there.
  resumeDelivered: (id) => ({ ...resumeCard(byId(resumes, id)), deliver: 1 }),
  resume: (id) => ({ ...resumeCard(byId(resumes, id)), deliver: 2 }),
  invited: (id) => ({ ...resumeCard(byId(resumes, id)), deliver: '', talen_status: 2 }),
  interview(id) {
    // The id is an invitation's here, not a résumé's; résumé, job, time and address all come from
    // it.
    const { resume, job, time: interview_time, address } = byId(invitations, id)
    const { job_id, job_name, money_area } = jobRecord(job)
    const interview = { interview_time, job_id, job_name, money_area, address_info: address.text }
    return { ...resumeCard(resume), deliver: '', talen_status: 2, ...interview }
  },
}

/** In the form in which it comes back from the server: all texts, without empty lists and what was left out. */
export function chatCard(kind: string, id = 0) {
  // An unknown kind throws here, since there is no function to call. The default id 0 serves kinds
  // that ignore it, such as `greeting`.
  const card = CARDS[kind](id)
  // `fromType` is read from the card before it becomes text, and stands beside the content as well
  // as in it. `resumeWanted` has none: it gives '0' and the content { look_status: '1', status:
  // '2' }.
  return { fromType: String(card.fromType ?? 0), content: parse(formBody(card)) }
}
