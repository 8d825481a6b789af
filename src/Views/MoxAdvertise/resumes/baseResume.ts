import type { Answer } from '@/api/client/operation'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import type { ReadFlag } from '@/components/agreement/AgreementTick'
import { keepAsker } from '@/router/screens'
import { Storage } from '@/utils/Storage'
import { int, isOne, type Id } from '@/utils/values'
import type { ResumeRecord } from '../components/ResumeRecord'

/** What every kind of résumé sends. */
const PERSON = {
  user_pic: '',
  resume_name: '',
  user_name: '',
  user_phone: '',
  sex: 1 as Id,
  birthday: '',
  living_province_name: '',
  living_city_name: '',
  living_region_name: '',
  living_street_name: '',
  living_detail: '',
}

/** And the full-time ones. Where somebody comes from has no row: it goes back as it came. */
const OF_FULL_TIME = {
  province_id: '' as Id,
  city_id: '' as Id,
  region_id: '' as Id,
  street_id: '' as Id,
  address_detail: '',
  policital_status: '' as Id,
  marital_status: 13 as Id,
  education: '' as Id,
  school_name: '',
  require_id: '' as Id,
}

/** And those for part-time work and quick jobs. */
const OF_PART_TIME = {
  salary_id: '' as Id,
  salary_company_id: '' as Id,
  time_job_id: '' as Id,
  job_name: '',
  self_evaluate: '',
}

export const EMPTY = {
  ...PERSON,
  ...OF_FULL_TIME,
  ...OF_PART_TIME,
  education_name: '',
  require_name: '',
  salary_name: '',
  salary_company_name: '',
  is_read: 2 as ReadFlag,
}
type BaseForm = typeof EMPTY

/** The server keeps much by the form's names. */
interface Info extends Partial<Omit<BaseForm, 'sex' | 'education'>> {
  sex_id?: Id
  old_province_id?: Id
  old_city_id?: Id
  old_region_id?: Id
  old_street_id?: Id
  old_address?: string
  living_address?: string
  education_id?: Id
  education?: string
  experience_id?: Id
  experience_name?: string
  political_id?: Id
  marry_id?: Id
  job_trade?: string
  money_area?: string
}

export type BaseRecord = Pick<ResumeRecord<Info>, 'base_info' | 'assessment_self'>

export const toForm = ({ base_info: info = {}, assessment_self }: Partial<BaseRecord>): Partial<BaseForm> => ({
  ...info,
  sex: info.sex_id,
  province_id: info.old_province_id,
  city_id: info.old_city_id,
  region_id: info.old_region_id,
  street_id: info.old_street_id,
  address_detail: info.old_address,
  living_detail: info.living_address,
  education: info.education_id,
  education_name: info.education,
  require_id: info.experience_id,
  require_name: info.experience_name,
  policital_status: info.political_id,
  marital_status: info.marry_id,
  job_name: info.job_trade,
  salary_name: info.money_area,
  self_evaluate: assessment_self,
})

export interface Saved {
  resume_id?: Id
  is_exist_resume?: Id
  /** 0 if there is none. */
  update_id?: Id
}

/** The résumé of the same kind that the user has already. */
export const otherOf = ({ data }: Answer<Saved | null>) =>
  isOne(data?.is_exist_resume) ? data?.resume_id : int(data?.update_id) || undefined

/** How résumés of some kinds are saved. */
interface Calls {
  /** With the invitation of the link that has led to the form. */
  add(form: BaseForm, type: number, log_id?: Id): Promise<Answer<Saved>>
  edit(form: BaseForm, type: number, resume_id: Id): Promise<Answer<Saved>>
  /** Answers as `otherOf` reads it. */
  find(form: BaseForm, resume_type: number): Promise<Answer<Saved>>
}

/** Gives what a form sends of itself: the fields of the sample. */
const only = <Name extends keyof BaseForm>(sample: Pick<BaseForm, Name>) => {
  const names = Object.keys(sample) as Name[]
  return (form: BaseForm) =>
    Object.fromEntries<unknown>(names.map((name) => [name, form[name]])) as Pick<BaseForm, Name>
}
const ofFullTime = only({ ...PERSON, ...OF_FULL_TIME })
const ofPartTime = only({ ...PERSON, ...OF_PART_TIME })

export const fullTimeCalls: Calls = {
  async add(form, type, log_id) {
    const lastLink = () => Storage.load<{ log_id?: Id }>('InvitationData').catch(() => undefined)
    const invite_share_log_id = log_id || (await keepAsker(lastLink()))?.log_id
    return RecruitmentApi.addWhiteFirstResumeV1({ ...ofFullTime(form), type, invite_share_log_id })
  },
  edit: (form, type, resume_id) => RecruitmentApi.editWhiteFirstResumeV1({ ...ofFullTime(form), type, resume_id }),
  find: (_, type) => RecruitmentApi.isAddResume({ type }),
}

export const partTimeCalls: Calls = {
  add: (form, publish_type) => RecruitmentApi.addPartTimeResume({ ...ofPartTime(form), publish_type }),
  edit: (form, publish_type, resume_id) =>
    RecruitmentApi.editPartTimeResume({ ...ofPartTime(form), publish_type, resume_id }),
  find: ({ time_job_id }, resume_type) => RecruitmentApi.checkResumeUnique({ time_job_id, resume_type }),
}
