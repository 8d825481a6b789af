import { quietly, tellFailure } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { confirm } from '@/components/dialogs/confirm'
import { playReallyCall } from '@/components/modules/ModuleHelpers'
import { visit } from '@/hooks/visit'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { ResumeKind } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'
import { askResume, COMPLETE_RESUME, CREATE_RESUME, deliverResume, hasDelivered } from '@/Views/MoxAdvertise'
import type { ChatCard } from '../message'
import type { Desk } from './Desk'
import { resumeCard } from './resumeCard'

/** A résumé card's `deliver`. On the card of an interview it is empty. */
const Deliver = { toJob: 1, toPeer: 2 } as const
type Choice = (typeof Deliver)[keyof typeof Deliver]

const { navigate } = NavigationService
const type = ResumeKind.fullTime
const NOT_YET = 2

interface Options {
  /** Of the job that the two talk about. */
  job_id?: Id
  /** The firm's. */
  phone?: string
  sendResume(card: ChatCard): void
}

/** What a seeker can do for a firm: mostly to show it the own full-time résumé. */
export function seekersDesk({ job_id, phone, sendResume }: Options) {
  /** Within a deed: leads through what is still missing, and then sends it. */
  async function send(deliver: Choice, isBack = false): Promise<Answer | void> {
    const facts = await askResume()
    if (facts.code !== 200) return facts
    const { resume_id, is_have_resume, is_release, completion_ratio, resume_min_completion } = facts.data
    const isThere = isOne(is_have_resume)
    const isShort = Number(completion_ratio) < Number(resume_min_completion)

    if (isThere && isOne(is_release) && !isShort) {
      if (isBack && !(await confirm('已完善简历，是否发送？', { sureText: '发送', cancleText: '稍后' }))) return
      return post(resume_id!, deliver)
    }
    // Who comes back from writing it has seen there what is missing.
    if (isBack || !(await confirm(...(isThere ? COMPLETE_RESUME : CREATE_RESUME)))) return
    const write = () =>
      isThere
        ? navigate('AdvertiseAddResumeTwo', { type, resume_id: resume_id!, isAdd: 1 })
        : navigate('AdvertiseAddResumeWhite', { type })
    if (await visit(write)) return send(deliver, true)
  }

  /** With the first words about a job, if there is one to send. */
  async function sendFirst() {
    const own = await quietly(() =>
      RecruitmentApi.getUserFullTimeResume<{ is_have_resume: Id; resume_id: Id } | null>(),
    )
    if (isOne(own?.data?.is_have_resume)) await post(own!.data!.resume_id, Deliver.toJob, true)
  }

  async function post(resume_id: Id, deliver: Choice, isFirst = false) {
    const card = await resumeCard(resume_id, true)
    if (!card) return tellFailure()
    if (deliver === Deliver.toPeer || (await deliverOnce(resume_id, isFirst))) sendResume({ ...card, deliver })
  }

  /** Ends with whether the job has got it by this. */
  async function deliverOnce(resume_id: Id, isFirst: boolean) {
    // The page that has opened the chat may have delivered it, and then only its card is missing.
    const beside = isFirst ? await hasDelivered(job_id!) : undefined
    if (beside !== undefined) return beside
    const known = await RecruitmentApi.checkIsSendResume<{ is_send_resume: Id }>({ job_id })
    if (known.code !== 200) return tellFailure(known)
    if (int(known.data.is_send_resume) === NOT_YET) return deliverResume({ resume_id, job_id: job_id! })
    if (!isFirst) toast('您已投递过该职位')
  }

  const show = () => send(Deliver.toPeer)
  const deliver = () => send(Deliver.toJob)
  const desk: Desk = {
    buttons: [{ title: '发送简历', run: show }, ...(job_id ? [{ title: '投递简历', run: deliver }] : [])],
    more: [{ title: '打电话', icon: '/MoxAdvertise/home/phone.png', run: async () => playReallyCall(phone) }],
  }
  return { desk, show, sendFirst }
}
