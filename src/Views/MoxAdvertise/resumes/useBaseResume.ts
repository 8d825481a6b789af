import { useRef } from 'react'
import { isLost, quietly } from '../../../api/client/ApiClient'
import type { Answer } from '../../../api/client/operation'
import { CommonApi } from '../../../api/CommonApi'
import { RecruitmentApi } from '../../../api/RecruitmentApi'
import { confirm } from '../../../components/dialogs/confirm'
import { askOption } from '../../../components/pickers/ask'
import { useOptions } from '../../../components/pickers/useOptions'
import { useEditForm } from '../../../hooks/useEditForm'
import { useIsSignedIn } from '../../../hooks/useIsSignedIn'
import { useLoad } from '../../../hooks/useLoad'
import { useScreen } from '../../../hooks/useScreen'
import { toast } from '../../../platform/overlays'
import { keepAsker } from '../../../router/screens'
import { track } from '../../../store/track'
import { useAppState } from '../../../store/useAppState'
import { AppEvents, emitEvent } from '../../../utils/AppEvents'
import { ResumeKind } from '../../../utils/numberings'
import { Storage } from '../../../utils/Storage'
import { int, isOne, type Id } from '../../../utils/values'
import { RESUME_NAMES } from '../codes'
import { formChoices } from '../components/options'
import { EMPTY, fullTimeFields, partTimeFields, toForm, type BaseForm, type BaseRecord } from './baseFields'

export interface BaseParams {
  /** A `ResumeKind`; full-time when left out. */
  type?: Id
  /** The résumé to be edited. */
  resume_id?: Id
  refreshData?(): void
  /** A job waits for the résumé. */
  isJobDetail?: boolean
  /** 1: a new résumé for part-time work leads back to whoever has opened the form. */
  sourceType?: Id
  /** Of the link that has led here. */
  log_id?: Id
  userType?: Id
  KX_Key_From?: Id
}

interface Found {
  resume_id?: Id
  is_exist_resume?: Id
  /** The user's other résumé of that kind, or 0. */
  update_id?: Id
}

const otherOf = ({ data }: Answer<Found | null>) => int(data?.update_id) || undefined

/** Of the link that has led here, or of the last one. */
async function invitationOf(log_id?: Id) {
  if (log_id) return log_id
  const invitation = Storage.load<{ log_id?: Id }>('InvitationData').catch(() => undefined)
  return (await keepAsker(invitation))?.log_id
}

/** The form for the first part of a résumé, or for the whole of one for part-time work. */
export function useBaseResume(params: BaseParams) {
  const { resume_id, refreshData } = params
  const type = int(params.type) || ResumeKind.fullTime
  const isPartTime = type === ResumeKind.partTime || type === ResumeKind.quick
  const { replace, setParams } = useScreen()

  // A guest is led to the login before there is anything to lose, whoever else has begun to write is left in peace.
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
    const answer = await RecruitmentApi.checkResumeUnique<Found>({ time_job_id, resume_type: type, resume_id })
    if (answer.code !== 200) return answer
    const other = otherOf(answer)
    if (!other) return change({ time_job_id, job_name: names[at] })
    change({ time_job_id: '', job_name: '' })
    if (!(await editInstead(other))) return askJob(jobs)
  }
  const pickJob = () => chooseJob(askJob)

  /** An answer was lost, so the last press may have made one. */
  const isDoubtful = useRef(false)
  async function addFullTime(form: BaseForm) {
    if (isDoubtful.current) {
      const found = await RecruitmentApi.isAddResume<Found>({ type })
      if (found.code !== 200) return found
      isDoubtful.current = false
      const { is_exist_resume, resume_id } = found.data
      if (isOne(is_exist_resume)) return (await editInstead(resume_id!)) && false
    }
    const invite_share_log_id = await invitationOf(params.log_id)
    const answer = await RecruitmentApi.addWhiteFirstResumeV1<Found>({
      ...fullTimeFields(form),
      type,
      invite_share_log_id,
    })
    isDoubtful.current = isLost(answer)
    return answer
  }

  async function goOn(resume_id: Id) {
    // From now on the form edits it, also for those who press back or load the page again.
    setParams({ resume_id })
    const message = '您当前创建的简历不完整，为了更快的找到满意工作，需前往完善简历'
    if (await confirm(message, { hideCancelBtn: true, sureText: '确定' }))
      replace('AdvertiseAddResumeTwo', { isAdd: 1, resume_id, type, refreshData })
  }

  const editing = useEditForm(
    {
      empty: { ...EMPTY, user_name: user.data.user_name ?? '', user_phone: user.data.phone || ownPhone },
      load: resume_id
        ? () => RecruitmentApi.resumeDetail<BaseRecord>({ type, resume_id, user_type: params.userType })
        : undefined,
      toForm(resume) {
        const fields = toForm(resume)
        return { ...fields, user_phone: fields.user_phone || ownPhone }
      },
      rules: [[({ is_read }) => is_read === 1, '请阅读并同意求职信息发布协议!']],
      async save(form) {
        if (isPartTime) {
          const fields = { ...partTimeFields(form), publish_type: type }
          return resume_id
            ? RecruitmentApi.editPartTimeResume<Found>({ ...fields, resume_id })
            : RecruitmentApi.addPartTimeResume<Found>(fields)
        }
        if (!resume_id) return addFullTime(form)
        return RecruitmentApi.editWhiteFirstResumeV1<Found>({ ...fullTimeFields(form), type, resume_id })
      },
      async after(answer: Answer<Found>, leave) {
        const other = isPartTime && otherOf(answer)
        if (other) return void ((await editInstead(other)) || pickJob())

        toast(answer.msg)
        track('KX_Event_ScendResume', {
          ...(resume_id && { KX_Key_ResumeID: String(resume_id) }),
          KX_Key_ResumeType: RESUME_NAMES.get(type) ?? '',
          KX_Key_DesiredPosition: form.job_name,
          KX_Key_From: String(params.KX_Key_From ?? 2),
        })
        refreshData?.()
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
