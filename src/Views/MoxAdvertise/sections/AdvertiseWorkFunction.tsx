import { RecruitmentApi } from '@/api/RecruitmentApi'
import { FormPage } from '@/components/forms/FormPage'
import { TextRow } from '@/components/forms/TextRow'
import { useResumeSection, type SectionParams } from './useResumeSection'

interface Props extends SectionParams {
  /** Of the skill to be edited, as the résumé has them. */
  vocation_name?: string
  vocation_time?: string
}

/** A skill, and for how long somebody has had it. */
export default function AdvertiseWorkFunction({ vocation_name = '', vocation_time = '', ...params }: Props) {
  const editing = useResumeSection(params, {
    empty: { vocation_name, vocation_time },
    add: RecruitmentApi.addVocationSkills,
    edit: RecruitmentApi.editJobMajor,
  })
  const { typed } = editing

  return (
    <FormPage editing={editing}>
      <TextRow title="职业技能" placeholder="请填写职业技能" {...typed('vocation_name')} />
      <TextRow title="掌握时间" placeholder="请填写掌握时间" {...typed('vocation_time')} />
    </FormPage>
  )
}
