// Whom firms have invited to an interview. An invitation reaches the talent once nothing is left to pay for it.
import { ResumeStage } from '@/utils/numberings'
import { deliveries, type Delivery } from './deliveries'
import { firmContactId, firmOfJob, type Firm } from '../records/firms'
import type { Job } from '../records/jobs'
import type { Resume } from '../records/resumes'
import { atNow, byId, idsAfter, region, timeOf, timeText } from '../region'
import { notify } from './notices'
import { rewardInviter } from './promotionRewards'
import type { User } from '../region/users'

export interface Invitation {
  id: number
  firm: Firm
  resume: Resume
  job: Job
  time: string
  address: InterviewAddress
  remarks: string
  /** When it was written. */
  at: string
  /** What it was written to answer, if anything. */
  delivery?: Delivery
  isSent: boolean
}

/** The newest first. */
export const invitations: Invitation[] = []
const nextId = idsAfter([{ id: 9000 }])

export function invite(invitation: Omit<Invitation, 'id' | 'at' | 'isSent'>) {
  const made = { ...invitation, id: nextId(), at: atNow(), isSent: false }
  invitations.unshift(made)
  return made
}

type Meeting = Pick<Invitation, 'job' | 'resume'>
const isSameMeeting = (one: Meeting, other: Meeting) =>
  one.job === other.job && one.resume.person_id === other.resume.person_id

/** What it answers, also where the firm had found the talent elsewhere, or wrote first. */
export const deliveryOf = (invitation: Invitation) =>
  invitation.delivery ?? deliveries.find((delivery) => isSameMeeting(delivery, invitation))

/** Nobody comes to an interview once they were found unsuitable. */
export const isInForce = (invitation: Invitation) =>
  invitation.isSent && deliveryOf(invitation)?.stage !== ResumeStage.refused

/** It takes the place of earlier ones to the same job, and of those that answered the same delivery. */
export function send(invitation: Invitation) {
  const delivery = deliveryOf(invitation)
  for (const former of invitations)
    if (isSameMeeting(former, invitation) || (delivery && deliveryOf(former) === delivery)) former.isSent = false
  invitation.isSent = true
  if (delivery) delivery.stage = ResumeStage.invited
  notify({
    module: 'jobs',
    person_id: invitation.resume.person_id,
    title: '面试邀请',
    text: `${invitation.firm.name}邀请您面试${invitation.job.title}，点击查看时间和地点。`,
    to: { line: '面试邀请' },
  })
  rewardInviter(invitation.resume, 'inviting_interviews', invitation.job.id)
}

export const interviewsOf = (user: User) =>
  invitations.filter((one) => isInForce(one) && one.resume.person_id === user.id)

export const hasInvited = (firm: Firm, { person_id }: Resume) =>
  invitations.some((one) => isInForce(one) && one.firm === firm && one.resume.person_id === person_id)

type InterviewAddress = ReturnType<typeof ownAddress>

/** Of the firm itself, with who receives people there. */
export const ownAddress = (firm: Firm) => ({
  linkman: byId(region.people, firmContactId(firm.id)).name,
  phone: firm.phone,
  text: `澄溪市${firm.district}${firm.street}${firm.address}`,
})

for (const { id, interview_at, remarks = '' } of region.deliveries) {
  if (!interview_at) continue
  const delivery = byId(deliveries, id)
  const { resume, job } = delivery
  const firm = firmOfJob(job)!
  invitations.push({
    id,
    firm,
    resume,
    job,
    // Reckoned when it is asked for: until then a test can set the clock.
    get time() {
      return timeText(timeOf(interview_at)).slice(0, 16).replace(' ', '  ')
    },
    address: ownAddress(firm),
    remarks,
    at: delivery.at,
    delivery,
    isSent: true,
  })
}
