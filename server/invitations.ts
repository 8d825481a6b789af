// Whom firms have invited to an interview. An invitation reaches the talent once nothing is left to pay for it.
import { Stage, type Delivery } from './deliveries'
import type { Firm } from './records/firms'
import type { Job } from './records/jobs'
import type { Resume } from './records/resumes'
import { byId, idsAfter, region } from './region'
import type { User } from './region/users'

export interface Invitation {
  id: number
  firm: Firm
  resume: Resume
  job: Job
  time: string
  address: InterviewAddress
  remarks: string
  /** What it answers, if anything. */
  delivery?: Delivery
  isSent: boolean
}

export const invitations: Invitation[] = []
const nextId = idsAfter([{ id: 9000 }])

export function invite(invitation: Omit<Invitation, 'id' | 'isSent'>) {
  const made = { ...invitation, id: nextId(), isSent: false }
  invitations.push(made)
  return made
}

export function send(invitation: Invitation) {
  invitation.isSent = true
  if (invitation.delivery) invitation.delivery.stage = Stage.invited
}

export const interviewsOf = (user: User) =>
  invitations.filter(({ isSent, resume }) => isSent && resume.person_id === user.id)

export const hasInvited = (firm: Firm, { person_id }: Resume) =>
  invitations.some((one) => one.isSent && one.firm === firm && one.resume.person_id === person_id)

type InterviewAddress = ReturnType<typeof interviewAddresses>[number]

/** Only the employer's company has written any down, the default one first. */
export function interviewAddresses(firm?: Firm) {
  const company = byId(region.companies, 501)
  if (firm !== company) return []
  const { phone, contact_id } = company
  const linkman = byId(region.people, contact_id).name
  const addressOf = (place: { district: string; street: string; address: string }, room: string) =>
    `澄溪市${place.district}${place.street}${place.address}${room}`
  return [
    { id: 9101, linkman, phone, text: addressOf(company, '办公楼二楼人事部') },
    { id: 9102, linkman, phone, text: addressOf(byId(region.places, 136), '丰和广场一楼服务台') },
  ]
}
