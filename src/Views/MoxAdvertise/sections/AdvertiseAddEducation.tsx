/*
 * The form for one school in a résumé. `useResumeSection` gets the calls to load, add and edit an
 * entry, along with `toForm`, which turns a loaded entry into the form's fields. What it returns
 * goes whole to `FormPage`, and its `typed` and `named` tie each row to its fields.
 */
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { FormPage } from '@/components/forms/FormPage'
import { TextRow } from '@/components/forms/TextRow'
import { ChoiceRow } from '@/components/pickers/ChoiceRow'
import type { Id } from '@/utils/values'
import { formChoices } from '../components/options'
import { PeriodRow } from './PeriodRow'
import { useResumeSection, type SectionParams } from './useResumeSection'

/**
 * An entry as it is loaded. The period, the major and the degree's name are called differently in
 * the form, so this type and `empty` can't stand in for each other.
 */
interface Entry {
  school_name: string
  start_time: string
  end_time: string
  major_name: string
  educate_id: Id
  educate_name: string
}

const empty = {
  school_name: '',
  education_start_time: '',
  education_end_time: '',
  /** The major's name. */
  specialty_id: '',
  educate_id: '' as Id,
}

export default function AdvertiseAddEducation(params: SectionParams) {
  // `education_name` is kept under `shown`, apart from the fields of `empty`: the row displays
  // this name, while `educate_id` says which degree is meant.
  const editing = useResumeSection(params, {
    empty,
    shown: { education_name: '' },
    load: RecruitmentApi.educationDetail<Entry>,
    // Picks the fields one by one, so a new one has to be added here too or it stays blank when an
    // entry is edited. A `major_name` of 会计 lands in `specialty_id`, `start_time` in
    // `education_start_time`.
    toForm: ({ school_name, start_time, end_time, major_name, educate_id, educate_name }) => ({
      school_name,
      education_start_time: start_time,
      education_end_time: end_time,
      specialty_id: major_name,
      educate_id,
      education_name: educate_name,
    }),
    add: RecruitmentApi.addEducation,
    edit: RecruitmentApi.editEducationExperience,
  })
  // `typed` serves rows with one field. `named` takes two, the id and the name of the same choice.
  const { typed, named } = editing

  return (
    <FormPage editing={editing}>
      <TextRow title="学校名称" placeholder="请填写学校名称" {...typed('school_name')} />
      <PeriodRow start={typed('education_start_time')} end={typed('education_end_time')} />
      <TextRow title="专业" placeholder="请填写专业" {...typed('specialty_id')} />
      <ChoiceRow {...formChoices.education} {...named('educate_id', 'education_name')} placeholder="请选择学历" />
    </FormPage>
  )
}
