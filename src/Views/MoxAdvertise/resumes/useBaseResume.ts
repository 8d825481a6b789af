import { useRef } from 'react'
import { isLost, quietly } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { CommonApi } from '@/api/CommonApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { confirm } from '@/components/dialogs/confirm'
import { askOption } from '@/components/pickers/ask'
import { useOptions } from '@/components/pickers/useOptions'
import { useEditForm } from '@/hooks/useEditForm'
import { useIsSignedIn } from '@/hooks/useIsSignedIn'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { track } from '@/store/track'
import { useAppState } from '@/store/useAppState'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { ResumeKind } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'
import { isPartTimeResume, RESUME_NAMES } from '../codes'
import { formChoices } from '../components/options'
import { EMPTY, fullTimeCalls, otherOf, partTimeCalls, toForm, type BaseRecord, type Saved } from './baseResume'

export interface BaseParams {
  /** A `ResumeKind`; full-time when left out. */
  type?: Id
  /** The résumé to be edited. */
  resume_id?: Id
  /** A job waits for the résumé. */
  isJobDetail?: boolean
  /** 1: a new résumé for part-time work leads back to whoever has opened the form. */
  sourceType?: Id
  /** Of the link that has led here. */
  log_id?: Id
  KX_Key_From?: Id
  /** The job fair from which the user comes. */
  fair_id?: Id
}

/** The form for the first part of a résumé, or for the whole of one for part-time work. */
export function useBaseResume(params: BaseParams) {
  const { resume_id } = params
  const type = int(params.type) || ResumeKind.fullTime
  const isPartTime = isPartTimeResume(type)
  const calls = isPartTime ? partTimeCalls : fullTimeCalls
  const { replace, setParams } = useScreen()

  // A guest is led to the login before there is anything to lose. Whoever else has begun to write is left in peace.
  const isSignedIn = useIsSignedIn()
  const askUser = () => CommonApi.getUserAuthenticationInfo<{ user_name?: string; phone?: string }>()
  const user = useLoad(async () => (isSignedIn ? quietly(askUser) : askUser()), [isSignedIn], { when: !resume_id })
  const ownPhone = useAppState(({ LoginReducer }) => LoginReducer.appUserInfo?.phone) ?? ''

  /** What was typed gives way to the other résumé, if the user wants that. */
  async function editInstead(other: Id) {
    const isWanted = await confirm('已有同类型的简历，是否去编辑', { sureText: '是', cancleText: '否' })
    if (isWanted) setParams({ resume_id: other })
    return isWanted
  }

  const chooseJob = useOptions(formChoices.partTimeType.load, '兼职类型', { when: isPartTime })
  async function askJob(jobs: Record<string, Id>[]): Promise<Answer | void> {
    const names = jobs.map(({ part_time_type_name }) => String(part_time_type_name))
    const at = await askOption('选择兼职类型', names, form.job_name)
    if (at === undefined) return
    const time_job_id = jobs[at].part_time_type_id
    const answer = await RecruitmentApi.checkResumeUnique<Saved>({ time_job_id, resume_type: type, resume_id })
    if (answer.code !== 200) return answer
    const other = otherOf(answer)
    if (!other) return change({ time_job_id, job_name: names[at] })
    change({ time_job_id: '', job_name: '' })
    if (!(await editInstead(other))) return askJob(jobs)
  }
  const pickJob = () => chooseJob(askJob)

  /** The last answer was lost, and a résumé may have been made all the same. */
  const isDoubtful = useRef(false)
  const add = async (form: typeof EMPTY) => {
    const found = await calls.find(form, type)
    if (found.code !== 200) return found
    const other = otherOf(found)
    // A link may have led somebody here who has such a résumé already.
    if (other && !isDoubtful.current) return (await editInstead(other)) && false
    const answer = await (other ? calls.edit(form, type, other) : calls.add(form, type, params.log_id))
    isDoubtful.current ||= isLost(answer)
    return other ? { ...answer, data: { ...answer.data, resume_id: other } } : answer
  }

  async function goOn(resume_id: Id) {
    // From now on the form edits it, also for those who press back or load the page again.
    setParams({ resume_id })
    const message = '您当前创建的简历不完整，为了更快的找到满意工作，需前往完善简历'
    if (await confirm(message, { hideCancelBtn: true, sureText: '确定' }))
      replace('AdvertiseAddResumeTwo', { isAdd: 1, resume_id, type })
  }

  const editing = useEditForm(
    {
      empty: { ...EMPTY, user_name: user.data.user_name ?? '', user_phone: user.data.phone || ownPhone },
      load: resume_id ? () => RecruitmentApi.resumeDetail<BaseRecord>({ type, resume_id, user_type: 2 }) : undefined,
      toForm(resume) {
        const fields = toForm(resume)
        return { ...fields, user_phone: fields.user_phone || ownPhone }
      },
      rules: [[({ is_read }) => is_read === 1, '请阅读并同意求职信息发布协议!']],
      save: (form) => (resume_id ? calls.edit(form, type, resume_id) : add(form)),
      async after(answer, leave) {
        const other = otherOf(answer)
        if (other) return void ((await editInstead(other)) || pickJob())

        track('KX_Event_ScendResume', {
          ...(resume_id && { KX_Key_ResumeID: String(resume_id) }),
          KX_Key_ResumeType: RESUME_NAMES.get(type) ?? '',
          KX_Key_DesiredPosition: form.job_name,
          KX_Key_From: String(params.KX_Key_From ?? 2),
        })
        toast(answer.msg)
        if (!resume_id) emitEvent(AppEvents.UPDATE_SWITCH_IDENTITY) // a first one makes the user a seeker
        if (resume_id || (isPartTime && (params.isJobDetail || isOne(params.sourceType)))) leave()
        else if (isPartTime) replace('AdvertiseQuickJobMan')
        else await goOn(answer.data.resume_id!)
      },
    },
    [type, resume_id],
  )
  const { form, change } = editing
  return { ...editing, type, pickJob }
}
