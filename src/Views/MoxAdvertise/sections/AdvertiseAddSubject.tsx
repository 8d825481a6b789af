import { RecruitmentApi } from '../../../api/RecruitmentApi'
import { FormRow } from '../../../components/forms/FormRow'
import { TextField } from '../../../components/forms/TextField'
import { TextPanel } from '../../../components/forms/TextPanel'
import { PeriodRow, SectionForm } from './SectionForm'
import { useResumeSection, type SectionParams } from './useResumeSection'

const empty = { project_name: '', project_start_time: '', project_end_time: '', position: '', project_detail: '' }

/** A project in which somebody has worked. */
export default function AdvertiseAddSubject(params: SectionParams) {
  const editing = useResumeSection(params, {
    empty,
    load: RecruitmentApi.subjectDetail<typeof empty>,
    toForm: (project) => project,
    add: RecruitmentApi.addProjectExperience,
    edit: RecruitmentApi.editProjectExperience,
  })
  const { typed } = editing

  return (
    <SectionForm editing={editing}>
      <FormRow title="项目名称">
        <TextField placeholder="请填写项目名称" {...typed('project_name')} />
      </FormRow>
      <PeriodRow start={typed('project_start_time')} end={typed('project_end_time')} />
      <FormRow title="职位">
        <TextField placeholder="请填写职位" {...typed('position')} />
      </FormRow>
      <TextPanel title="项目内容" placeholder="请填写项目内容" {...typed('project_detail')} />
    </SectionForm>
  )
}
