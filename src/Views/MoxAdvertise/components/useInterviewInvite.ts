import { useRef } from 'react'
import type { Answer } from '@/api/client/operation'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { forgetPaid, isDue, notePaid, type Due } from '@/components/payment/paidOrders'
import { toast } from '@/platform/overlays'
import { ModuleType, PayType } from '@/utils/numberings'
import { int, isSame, type Id } from '@/utils/values'
import { useInvitationDialog, type Invitation } from './InterviewInviteDialog'
import { askTerms, hasBought, Sold, trackSale, useSale, type Terms } from './sales'

interface Invited {
  resume_id: Id
  user_name?: string
  /** The job fair that has brought them together. */
  fair_id?: Id
  /** The résumé's delivery to the company. */
  log_id?: Id
  /** Of the job that is meant. Without it the user chooses one. */
  jobName?: string
}

interface Made {
  invitation: Invitation & Pick<Invited, 'resume_id' | 'fair_id' | 'log_id'>
  answer: Answer<{ log_id?: Id } | null>
  terms: Terms
}

const DONE = '面试邀请成功'

type Whom = Pick<Invited, 'resume_id' | 'log_id'>

/** The invitation that answers a delivered résumé or, without a delivery, any invitation of the talent. */
const invitationTo = ({ resume_id, log_id }: Whom): Due =>
  log_id
    ? { line: ModuleType.jobs, order_id: log_id, part: 'invitation for a delivery' }
    : { line: ModuleType.jobs, order_id: resume_id, part: 'any invitation' }

const INVITED = 3

/** By their `resume_status`, or by what was paid here: the server hears of that later than the phone. */
export const isInvited = (whom: Whom, resume_status?: Id) =>
  !isDue(invitationTo(whom), int(resume_status) === INVITED ? 1 : 0, 0)

/** Whoever is invited for a delivered résumé counts as invited everywhere else, too. */
const bothOf = ({ resume_id, log_id }: Whom) => [{ resume_id }, { resume_id, log_id }].map(invitationTo)

/** For who is found unsuitable after all. */
export const forgetInvitation = (whom: Whom) => bothOf(whom).forEach(forgetPaid)

/** Gives `invite`, which within a deed invites a talent to an interview. It ends with the invitation once that is paid for. */
export function useInterviewInvite() {
  const askInvitation = useInvitationDialog()
  const buy = useSale()
  /** The server makes an invitation before it is paid for. With the same entries it stays the same one, which is paid once. */
  const made = useRef<Made>(undefined)

  return async function invite({ resume_id, user_name, fair_id, log_id, jobName }: Invited) {
    async function send(entries: Invitation) {
      const terms = await askTerms(Sold.invitation, { resume_id, log_id, job_fair_id: fair_id })
      if (!terms) return undefined
      const invitation = { ...entries, resume_id, fair_id, log_id }
      const last = made.current
      if (last && isSame(last.invitation, invitation)) {
        made.current = { ...last, terms }
        return last.answer
      }
      const add = log_id ? RecruitmentApi.addInviteAudition : RecruitmentApi.addInviteOtherAudition
      const answer = await add<{ log_id?: Id } | null>(invitation)
      if (answer.code === 200) made.current = { invitation, answer, terms }
      if (answer.code !== 200 || terms.isBought)
        trackSale('KX_Event_JobInviteForInterview', {
          KX_Key_From: '',
          KX_Key_JobID: String(entries.job_id),
          KX_Key_JobName: entries.job_name,
          KX_Key_JobType: '',
          KX_Key_InviteForInterviewResult: answer.code === 200 ? DONE : answer.msg,
        })
      return answer
    }

    if (!(await askInvitation({ user_name, jobName, send })) || !made.current) return undefined
    const { invitation, answer, terms } = made.current
    const id = answer.data?.log_id ?? log_id // the delivery stands for an invitation that the server doesn't name
    // The server would make another invitation for who begins anew, but whom it is for stays the same.
    const whom = invitationTo({ resume_id, log_id })
    const due: Due = { ...whom, part: `fee of ${whom.part}` }
    const isDone =
      terms.isBought ||
      (await buy({
        ...due,
        free: int(terms.count) > 0 && (() => RecruitmentApi.freeOnlineInviteNum({ log_id: id, fair_id })),
        amount: terms.price,
        order: (pay_type) => RecruitmentApi.buyOnlineInviteNum({ log_id: id, pay_type, fair_id, source: 1 }),
        askPaid: () => hasBought(Sold.invitation, resume_id),
      }))
    if (!isDone) return undefined
    if (log_id) {
      made.current = undefined // who is found unsuitable after that can be invited again
      forgetPaid(due)
    }
    for (const answered of bothOf({ resume_id, log_id })) notePaid(answered, PayType.wechat)
    toast(DONE)
    return invitation
  }
}
