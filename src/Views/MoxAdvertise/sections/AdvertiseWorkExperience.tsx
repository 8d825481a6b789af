/*
 * Shows the form for one job in a résumé and saves it as a new or changed entry. The entry is
 * loaded only when `params` carries an `id`, and `toForm` turns it into form fields. On saving,
 * `useResumeSection` sends the fields named in `empty` together with the résumé's id.
 */
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { FormPage } from '@/components/forms/FormPage'
import { TextPanel } from '@/components/forms/TextPanel'
import { TextRow } from '@/components/forms/TextRow'
import { PeriodRow } from './PeriodRow'
import { useResumeSection, type SectionParams } from './useResumeSection'

interface Entry {
  company_name: string
  start_time: string
  end_time: string
  job_name: string
  job_statement: string
}

export default function AdvertiseWorkExperience(params: SectionParams) {
  const editing = useResumeSection(params, {
    empty: { company_name: '', work_start_time: '', work_end_time: '', job_name: '', work_duty: '' },
    load: RecruitmentApi.workExperienceDetail<Entry>,
    // The server reads and writes under different names, so `start_time` has to become
    // `work_start_time` and `job_statement` `work_duty`. A value left under its old name would
    // miss both its row and the save.
    toForm: ({ company_name, start_time, end_time, job_name, job_statement }) => ({
      company_name,
      work_start_time: start_time,
      work_end_time: end_time,
      job_name,
      work_duty: job_statement,
    }),
    add: RecruitmentApi.addWorkExperience,
    edit: RecruitmentApi.editJobWorkExperience,
  })
  const { typed } = editing

  return (
    <FormPage editing={editing}>
      <TextRow title="公司名称" placeholder="请填写公司名称" {...typed('company_name')} />
      <PeriodRow start={typed('work_start_time')} end={typed('work_end_time')} />
      <TextRow title="岗位名称" placeholder="请填写岗位名称" {...typed('job_name')} />
      <TextPanel title="岗位职责" placeholder="请填写岗位职责" {...typed('work_duty')} />
    </FormPage>
  )
}
