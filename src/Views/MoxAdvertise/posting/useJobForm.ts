import { useRef } from 'react'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { orSeePosted } from '@/components/dialogs/askPosted'
import { confirm } from '@/components/dialogs/confirm'
import { holdsBackNewMember } from '@/components/payment/membership'
import { useMadeOrder } from '@/components/payment/useMadeOrder'
import { useOrderPayment } from '@/components/payment/useOrderPayment'
import { useOptionRows } from '@/components/pickers/useOptions'
import { useEditForm } from '@/hooks/useEditForm'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { ModuleType } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'
import { RecruitmentType } from '../codes'
import { jobChoices } from '../components/options'
import { shelfFee, trackSale } from '../components/sales'
import { EMPTY, requestOf, toForm, type JobForm, type SavedJob } from './jobPosting'

export interface JobParams {
  /** A `RecruitmentType`. */
  type?: Id
  /** 1 for office work, 2 for any other. */
  activeIndex?: Id
  /** Of the job to be edited. */
  id?: Id
  /** The job fair for which it is. */
  fair_id?: Id
  /** Some callers tell it. The server knows who it is. */
  userType?: Id
}

/** The server's word on what was sent. Past the free ones a job exists, and stays off the lists until its fee is paid. */
interface Published {
  is_pay?: Id
  job_id?: Id
  /** The fee in yuan. */
  money_info?: Id
}

/** The form of a job, from its first word to its fee. */
export function useJobForm({ type, activeIndex = 1, id, fair_id }: JobParams) {
  const kind = int(type)
  const edited = int(id) > 0 ? id : undefined
  const list = kind === RecruitmentType.gig ? 'AdvertiseQuickRecruitment' : 'AdvertiseJobManagement'
  const { close, closeBelow, replace } = useScreen()
  const payOrder = useOrderPayment()
  const { noteMade } = useMadeOrder(() => replace(list, { fair_id }))
  const { data: sexes } = useOptionRows(jobChoices.sex.load)
  /** The job, once the server has it: whoever leaves its payment and presses again changes that one, and makes no second. */
  const made = useRef(edited)

  async function save(form: JobForm) {
    const request = requestOf({ kind, activeIndex, job_id: made.current }, form)
    if (
      !request ||
      !(await confirm('职位信息一经发布不能修改，确认是否发布', { cancleText: '取消', sureText: '确认' }))
    )
      return
    const posting = RecruitmentApi[request.operation]<Published | null>(request.record)
    const answer = await orSeePosted(posting, list, { fair_id })
    if (answer?.code !== 200) return answer
    const { is_pay, money_info, job_id = made.current } = answer.data ?? {}
    made.current = job_id
    noteMade(job_id)
    if (!isOne(is_pay)) return answer
    // Once the membership is there, the list puts it up for free.
    if (await holdsBackNewMember(ModuleType.jobs)) return { ...answer, msg: '会员开通中，请稍后在列表中上架' }

    trackSale('KX_Event_ScendJob', {
      KX_Key_JobID: String(edited ?? ''),
      KX_Key_JobName: form.job_name,
      KX_Key_JobType: form.work_function_name,
    })
    const end = await payOrder({
      ...shelfFee({ job_id }),
      amount: money_info,
      order: (pay_type) =>
        RecruitmentApi.buyPublishJobNum({ job_id, pay_type, source: 1, job_publish_type: edited ? 2 : 1, fair_id }),
      alipay: true,
    })
    if (end === 'failed') toast('支付失败！')
    return end === 'paid' && { ...answer, msg: '发布成功' }
  }

  const editing = useEditForm(
    {
      empty: { ...EMPTY, sex: sexes[0]?.sex_id ?? EMPTY.sex },
      load: edited ? () => RecruitmentApi.jobDetailInfo<SavedJob>({ job_id: edited }) : undefined,
      toForm,
      rules: [[({ is_read }) => is_read === 1, '请阅读并同意求职信息发布协议！']],
      save,
      after({ msg }) {
        toast(msg)
        if (edited) return close() // its list lies below
        // The new one takes the place of the whole way here, also of the list where that began.
        closeBelow('AdvertiseSelect')
        closeBelow(list)
        replace(list, { fair_id })
      },
    },
    [edited],
  )
  return { ...editing, kind, activeIndex }
}
