/*
 * Lets somebody state what part-time work they want, with pay, settlement and place, and saves it.
 * Unlike the forms that find their entry by its own id, this one is found by the résumé. The
 * loaded entry names its place and its job otherwise than the form does, so `toForm` translates
 * both before the rows show them.
 */
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { FormPage } from '@/components/forms/FormPage'
import { ChoiceRow } from '@/components/pickers/ChoiceRow'
import type { Region } from '@/components/pickers/RegionPicker'
import type { Id } from '@/utils/values'
import { formChoices } from '../components/options'
import { SalaryPicker } from '../components/SalaryPicker'
import { HopedPlaceRow, hopedPlace, placeIds, placeNames } from './HopedPlaceRow'
import { useResumeSection, type SectionParams } from './useResumeSection'

const empty = {
  time_job_id: '' as Id,
  salary_id: '' as Id,
  salary_company_id: '' as Id,
  ...placeIds,
  settle_id: '' as Id,
}
const shown = { time_job_name: '', salary_name: '', salary_company_name: '', settle_name: '', ...placeNames }

type Entry = typeof empty & typeof shown & Region & { job_trade_name: string }

/** A résumé has one of these at most. */
export function PartTimeIntention(params: SectionParams) {
  // `params.id` still decides whether an entry is loaded and edited or a new one is added. As `by`
  // replaces the default key, though, `load` and `edit` get the `resume_id` and never that id.
  const editing = useResumeSection(params, {
    empty,
    shown,
    by: { resume_id: params.resume_id },
    load: RecruitmentApi.getPartTimeJobIntentionInfo<Entry>,
    // `hopedPlace` has to come last: its keys replace whatever the entry has under the `hope_`
    // names, so `province_id` 5 becomes `hope_province_id` 5.
    toForm: (entry) => ({ ...entry, time_job_name: entry.job_trade_name, ...hopedPlace(entry) }),
    add: RecruitmentApi.addPartTimeIntension,
    edit: RecruitmentApi.editPartTimeIntension,
  })
  const { form, change, named } = editing

  return (
    <FormPage editing={editing}>
      <ChoiceRow {...formChoices.partTimeType} {...named('time_job_id', 'time_job_name')} />
      <SalaryPicker title="期望薪资" form={form} change={change} />
      <ChoiceRow {...formChoices.settlement} {...named('settle_id', 'settle_name')} />
      <HopedPlaceRow form={form} change={change} />
    </FormPage>
  )
}
