import { Review } from '@/utils/numberings'
import { Refusal } from '../answers'
import type { User } from '../region/users'
import { agencyOf, agencyRunBy, openAgency, type Agency, type AgencyForm } from './agencies'

/** The `examine_status` of who has never applied. */
const NONE = 0

interface Application {
  form?: AgencyForm
  review: number
  refuse_reason?: string
}

/** What isn't approved, by the agency that has sent it, or by who wants to open one. */
const applications = new Map<Agency | User, Application>()

/** The last that a user has sent for their agency. */
export function applicationOf(user: User): Application {
  const agency = agencyRunBy(user)
  const approved = agency ? { form: agency.form, review: Review.approved } : { review: NONE }
  return applications.get(agency ?? user) ?? approved
}

export function apply(user: User, form: AgencyForm) {
  const agency = agencyRunBy(user)
  if (!agency && agencyOf(user.id)) throw new Refusal(2000, '您已在中介机构任职，离职后才能申请入驻')
  applications.set(agency ?? user, { form, review: Review.waiting })
}

export function review(user: User, answer: 'approved' | 'refused') {
  const agency = agencyRunBy(user)
  const { form, review } = applicationOf(user)
  if (!form || review !== Review.waiting) throw new Refusal(400, 'They have sent nothing to review')
  if (answer === 'refused') {
    const refuse_reason = '<p>营业执照照片不清晰，请重新上传。</p>'
    applications.set(agency ?? user, { form, review: Review.refused, refuse_reason })
    return
  }
  if (agency) agency.form = form
  else openAgency(form, user)
  applications.delete(agency ?? user)
}
