/*
 * Lets somebody state what full-time work they want, and saves that as a new or an edited entry.
 * Each picked value has two sides: an id from `empty`, which is sent, and a name from `shown`,
 * which is there to be read. `toForm` fills both from the loaded entry, and the rows change them
 * through the same `editing` object.
 */
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { FormPage } from '@/components/forms/FormPage'
import { TextRow } from '@/components/forms/TextRow'
import { ChoiceRow } from '@/components/pickers/ChoiceRow'
import { RadioRow } from '@/components/pickers/RadioRow'
import type { Id } from '@/utils/values'
import { IndustryRow } from '../components/IndustryRow'
import { formChoices } from '../components/options'
import { HopedPlaceRow, placeIds, placeNames } from './HopedPlaceRow'
import { useResumeSection, type SectionParams } from './useResumeSection'

/** Of who can begin at any time. */
const FREE = 4

/**
 * These keys decide what is saved: `useResumeSection` copies just them out of the form. A new
 * field that the server should get must be added here, not in `shown`.
 */
const empty = {
  job_name: '',
  ...placeIds,
  current_status: FREE as Id,
  report_duty_time: '' as Id,
  salary_id: '' as Id,
  /** Ids, joined by commas. */
  work_function: '' as Id,
}
const shown = { work_function_name: '', salary_name: '', report_duty_name: '', ...placeNames }

type Entry = typeof empty & typeof shown & { report_duty_time_name: string }

export function FullTimeIntention(params: SectionParams) {
  const editing = useResumeSection(params, {
    empty,
    shown,
    load: RecruitmentApi.getJobIntentionInfo<Entry>,
    // The entry is spread whole, as keys that aren't in `empty` are dropped on saving. Just the
    // name of the start has to be moved to where its row reads it.
    toForm: (entry) => ({ ...entry, report_duty_name: entry.report_duty_time_name }),
    add: RecruitmentApi.addJobIntension,
    edit: RecruitmentApi.editJobIntension,
  })
  const { form, change, typed, named, choice } = editing

  return (
    <FormPage editing={editing}>
      <TextRow title="求职岗位" maxLength={15} {...typed('job_name')} />
      <IndustryRow title="所属行业" form={form} change={change} />
      <ChoiceRow {...formChoices.salary} {...named('salary_id', 'salary_name')} />
      <HopedPlaceRow form={form} change={change} />
      <ChoiceRow {...formChoices.reportDuty} {...named('report_duty_time', 'report_duty_name')} />
      <RadioRow {...formChoices.jobState} choice={(id) => choice('current_status', id)} />
    </FormPage>
  )
}
