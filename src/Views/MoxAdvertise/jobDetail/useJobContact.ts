/*
 * Carries out what `nextStep` decides. A press asks for login, then gathers the facts and hands
 * them to `goOn`, which puts the step's question, if it has one, and acts on the step. Some steps
 * fetch new facts and call `goOn` again, so one press can pass through several steps before it
 * ends in a call, a chat or a delivery. The hook also keeps whether the job has the résumé, for
 * the page to show.
 */
import { useState } from 'react'
import type { Answer } from '@/api/client/operation'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { confirm } from '@/components/dialogs/confirm'
import { playReallyCall } from '@/components/modules/ModuleHelpers'
import { askLogin } from '@/hooks/askLogin'
import { useAction } from '@/hooks/useAction'
import { visit } from '@/hooks/visit'
import { alert, toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { keepAsker } from '@/router/screens'
import { JobKind, ResumeKind } from '@/utils/numberings'
import { Storage } from '@/utils/Storage'
import { int, isOne, type Id } from '@/utils/values'
import { ActionBarCode } from '../codes'
import { chatAboutJob } from './chatAboutJob'
import { askResume, COMPLETE_RESUME, CREATE_RESUME, together } from './askResume'
import { deliverResume } from './deliverResume'
import type { JobDetailRecord } from './JobDetailRecord'
import { isPartTime, nextStep, type Approach, type Facts, type Step } from './nextStep'
import { trackJob } from './trackJob'

const { navigate } = NavigationService

export const LOGIN = { source_page_title_login: '全职招聘工作详情' }

const DELIVER = { sureText: '投递简历', cancleText: '稍后' }
/**
 * A step that is missing here is carried out without a question.
 */
const QUESTIONS: Partial<Record<Step, Parameters<typeof confirm>>> = {
  createResume: CREATE_RESUME,
  deliverFirst: ['请投递简历后联系对方，是否投递简历并联系？', { sureText: '立即投递', cancleText: '稍后' }],
  completeResume: COMPLETE_RESUME,
  deliver: ['已完善简历，是否投递简历？', DELIVER],
  deliverNow: ['已完善简历，是否投递', DELIVER],
}

/** By the kind of the job, as the analytics name them. */
const RESUME_TYPES = new Map<number, string>([
  [JobKind.fullTime, ' 全职简历'],
  [JobKind.shop, '零工求职'],
])

/** What a shared link carries. */
interface Shared {
  log_id?: Id
  share_log_id?: Id
}

interface Props {
  job_id: Id
  /** A `JobKind`; some links name none. */
  type?: Id
  job: JobDetailRecord
  /** Of the link that has led to the job. */
  shared: Shared
}

/**
 * The ways from a job to who offers it: a call, a chat, a résumé. `press` takes one, and leads the seeker through what is
 * still missing for it.
 */
export function useJobContact({ job_id, type, job, shared }: Props) {
  const act = useAction()
  // Set by a delivery made here or by facts that tell of an earlier one; the job's own record
  // isn't loaded again for it.
  const [isFoundThere, setIsFoundThere] = useState(false)
  // Only part-time work and quick jobs are told apart for the path; any other value leads to the
  // delivery of a résumé.
  const kind = int(type)

  // Success is shown and tracked only after `deliverResume` gives a truthy result; otherwise the
  // job stays undelivered here.
  async function deliver(resume_id?: Id) {
    const invitation = await keepAsker(Storage.load<Shared>('InvitationData').catch(() => shared))
    // Both ids come from the same source: the link's if it has a `log_id`, else the stored
    // invitation's. Picking them one by one could join ids of two different shares.
    const { log_id, share_log_id } = shared.log_id ? shared : invitation
    if (!(await deliverResume({ resume_id, job_id, log_id, share_log_id }))) return
    setIsFoundThere(true)
    toast('投递成功')
    trackJob('KX_Event_JobScendResume', job, {
      KX_Key_JobID: String(job_id),
      KX_Key_JobType: job.job_deions?.classify_name ?? '',
      KX_Key_ResumeID: String(resume_id),
      KX_Key_ResumeType: RESUME_TYPES.get(kind) ?? '',
    })
  }

  const press = (code: Approach) =>
    act(async () => {
      if (!(await askLogin(LOGIN))) return

      const reach = () => {
        if (code === ActionBarCode.phone) playReallyCall(job.company_info?.company_phone)
        // The chat is returned so that `act` waits for it; the call isn't.
        if (code === ActionBarCode.chat) return chatAboutJob(job_id, type, job)
      }

      // `isBack` is true once the user has been sent to write the résumé. If the facts then still
      // show it too short, `nextStep` says 'stop' instead of sending the user there again.
      async function goOn(asked: Promise<Answer<Facts>>, isBack = false): Promise<Answer | false | void> {
        const facts = await asked
        // A failed answer goes back to `act` as it is, and no step is taken.
        if (facts.code !== 200) return facts
        const { is_send_resume, resume_id } = facts.data
        if (isOne(is_send_resume)) setIsFoundThere(true)

        // The facts don't carry the weekly delivery, so it is added from the job's record; being
        // last, it also wins over a field of that name.
        const step = nextStep(kind, code, { ...facts.data, is_week_send: job.is_week_send, isBack })
        const question = QUESTIONS[step]
        // Declining ends the press, whatever step was to follow.
        if (question && !(await confirm(...question))) return
        switch (step) {
          case 'createResume':
            // For part-time work and quick jobs the press ends after the visit, since `askResume`
            // serves the delivery that only the other kinds need.
            return (await visit(() => create(kind, shared))) && !isPartTime(kind) && goOn(askResume(), true)
          case 'completeResume':
            return (await visit(() => edit(resume_id))) && goOn(askResume(), true)
          case 'publishResume':
            // Nothing follows the edit screen here: the user has to press again.
            return alert('温馨提示', '请前往发布简历', [{ text: '确定', onPress: () => edit(resume_id) }])
          case 'showResume':
            return alert('温馨提示', '需上架简历后继续沟通，是否去管理简历？', [
              { text: '取消' },
              { text: '确定', onPress: () => navigate('AdvertiseQuickJobMan', { isJobDetail: true }) },
            ])
          case 'refuseEmployer':
            return toast('抱歉！企业身份不能投递简历！')
          case 'deliverFirst':
          case 'checkResume':
            // For a call with a published but undelivered résumé this is the second round:
            // 'deliverFirst' is confirmed, the résumé is asked for, and with a ratio of 80 against
            // a minimum of 80 the next step is 'deliver'.
            return goOn(askResume())
          case 'deliver':
          case 'deliverNow': {
            const delivery = deliver(resume_id)
            return code === ActionBarCode.main ? delivery : reach() // neither a call nor a chat waits for it
          }
          case 'reach':
            return reach()
        }
      }

      if (isPartTime(kind)) return goOn(RecruitmentApi.getUserResumeNumInfo())
      // These requests start together, and `together` makes one answer of them. The identity is
      // added only for a delivery, the one press for which `nextStep` refuses employers.
      const asked = [RecruitmentApi.isFirstResume<Facts>(), RecruitmentApi.checkIsSendResume<Facts>({ job_id })]
      if (code === ActionBarCode.main) asked.push(RecruitmentApi.getUserIdentity())
      return goOn(together(asked))
    })

  return { press, isDelivered: isFoundThere || isOne(job.is_week_send) }
}

/**
 * Only the full-time form is given the `log_id` of the link.
 */
function create(kind: number, { log_id }: Shared) {
  if (!isPartTime(kind))
    return navigate('AdvertiseAddResumeWhite', { type: ResumeKind.fullTime, isJobDetail: true, log_id })
  const type = kind === JobKind.quick ? ResumeKind.quick : ResumeKind.partTime
  navigate('AdvertiseAddResumeWhite', { type, sourceType: 1, KX_Key_From: 1 })
}

const edit = (resume_id?: Id) =>
  navigate('AdvertiseAddResumeTwo', { type: ResumeKind.fullTime, resume_id: resume_id!, isAdd: 1 })
