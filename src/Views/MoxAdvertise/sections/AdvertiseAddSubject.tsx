/*
 * The form for one project in a résumé. `useResumeSection` is given the calls to load, add and
 * edit it, and `FormPage` shows the rows that `typed` ties to the fields.
 */
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { FormPage } from '@/components/forms/FormPage'
import { TextPanel } from '@/components/forms/TextPanel'
import { TextRow } from '@/components/forms/TextRow'
import { PeriodRow } from './PeriodRow'
import { useResumeSection, type SectionParams } from './useResumeSection'

/**
 * Gives the blank form and, through `typeof empty`, the type of a loaded project, so a field
 * renamed here is expected under the new name from the server too.
 */
const empty = { project_name: '', project_start_time: '', project_end_time: '', position: '', project_detail: '' }

/** A project in which somebody has worked. */
export default function AdvertiseAddSubject(params: SectionParams) {
  const editing = useResumeSection(params, {
    empty,
    load: RecruitmentApi.subjectDetail<typeof empty>,
    // Loaded projects use the form's own field names, so nothing is renamed. The object is passed
    // on whole, with whatever else the answer holds.
    toForm: (project) => project,
    add: RecruitmentApi.addProjectExperience,
    edit: RecruitmentApi.editProjectExperience,
  })
  const { typed } = editing

  return (
    <FormPage editing={editing}>
      <TextRow title="项目名称" placeholder="请填写项目名称" {...typed('project_name')} />
      <PeriodRow start={typed('project_start_time')} end={typed('project_end_time')} />
      <TextRow title="职位" placeholder="请填写职位" {...typed('position')} />
      <TextPanel title="项目内容" placeholder="请填写项目内容" {...typed('project_detail')} />
    </FormPage>
  )
}
