// Inviting a talent to an interview. The invitation is written first, then paid for.
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { needed, Refusal, serveUser, TopLevel } from '../answers'
import { now } from '../clock'
import { receivedBy } from '../state/deliveries'
import { invitations, invite, send, type Invitation } from '../state/invitations'
import { addressBookOf, areaText } from '../records/addresses'
import { openJobsOf } from '../records/jobs'
import { resumes } from '../records/resumes'
import { approvedFirmOf, firmOf } from '../state/recruiters'
import { atNow, byId, timeOf, timeChosen } from '../region'
import type { User } from '../region/users'
import { buy, hasBought, takeFree } from '../state/talentDeals'

/**
 * The time has two spaces between date and hour, which must become a T before it is read. The
 * comparison is negated instead of turned round so that a time that comes out as NaN is refused
 * too: NaN is never greater than now.
 */
function refuseOver({ time, at }: Pick<Invitation, 'time' | 'at'>) {
  if (!(timeChosen(time.replace('  ', 'T'), timeOf(at)) > now())) throw new Refusal(2000, '面试时间已过，请重新选择')
}

serveUser(RecruitmentApi.selectJobList, (_, user) => {
  const firm = firmOf(user)
  // Someone without a firm gets an empty list here, where writing an invitation calls for an
  // approved firm.
  const jobs = firm ? openJobsOf(firm) : []
  return new TopLevel({ list: jobs.map(({ id, title }) => ({ id, job_name: title })) })
})

serveUser(
  [RecruitmentApi.addInviteAudition, RecruitmentApi.addInviteOtherAudition],
  ({ resume_id, job_id, interview_time, address_id, remarks = '', log_id }, user) => {
    const firm = approvedFirmOf(user)
    const resume = byId(resumes, resume_id)
    // `log_id` in this request names a delivery that the firm received, while the one in the
    // answer below names the new invitation. Ids are compared as text, so a missing one simply
    // matches nothing.
    const answered = receivedBy(firm).find(({ id }) => String(id) === log_id)
    if (!job_id && !answered) throw new Refusal(2000, '请选择面试职位')
    refuseOver({ time: needed(interview_time, '请选择面试时间'), at: atNow() })
    if (!address_id) throw new Refusal(2000, '请选择联系人信息')
    // A job chosen in the form wins over that of the delivery. Without one, `answered` is surely
    // set, because the check above refuses when both are missing.
    const job = job_id ? byId(openJobsOf(firm), job_id) : answered!.job
    const { linkman, phone, ...where } = byId(addressBookOf(user, 'interviews'), address_id)
    const address = { linkman, phone, text: areaText(where) + where.detail }
    const invitation = invite({ firm, resume, job, time: interview_time, address, remarks, delivery: answered })
    // Goes out at once only if this resume has already been paid for. Otherwise it stays unsent
    // until one of the two operations below is called with the returned id.
    if (hasBought('invitation', user, resume)) send(invitation)
    return { log_id: invitation.id }
  },
)

/**
 * Looks only among the invitations of the user's firm and checks the time once more, since the
 * interview may have passed between writing and sending.
 */
function ownInvitation(user: User, id: string) {
  const own = invitations.filter(({ firm }) => firm === firmOf(user))
  const invitation = byId(own, id)
  refuseOver(invitation)
  return invitation
}

serveUser(RecruitmentApi.freeOnlineInviteNum, ({ log_id }, user) => {
  const invitation = ownInvitation(user, log_id)
  // The free turn is taken first: if that is refused, the invitation is not sent.
  takeFree('invitation', user, invitation.resume)
  send(invitation)
})

serveUser(RecruitmentApi.buyOnlineInviteNum, ({ log_id, pay_type }, user) => {
  const invitation = ownInvitation(user, log_id)
  return buy('invitation', user, invitation.resume, pay_type, {
    check: () => refuseOver(invitation), // the payment may have taken its time
    // Sending hangs on the purchase going through, so calling `buy` does not by itself send
    // anything.
    onBought: () => send(invitation),
  })
})
