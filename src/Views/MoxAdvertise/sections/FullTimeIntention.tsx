import { RecruitmentApi } from '../../../api/RecruitmentApi'
import { FormPage } from '../../../components/forms/FormPage'
import { PickRow } from '../../../components/forms/PickRow'
import { TextRow } from '../../../components/forms/TextRow'
import { ChoiceRow } from '../../../components/pickers/ChoiceRow'
import { RadioRow } from '../../../components/pickers/RadioRow'
import { useOptions } from '../../../components/pickers/useOptions'
import { NavigationService } from '../../../router/NavigationService'
import type { Id } from '../../../utils/values'
import { formChoices } from '../components/options'
import type { WorkFunctionNode } from '../components/WorkFunctionPicker'
import { HopedPlaceRow, placeIds, placeNames } from './HopedPlaceRow'
import { industriesIn } from './industries'
import { useResumeSection, type SectionParams } from './useResumeSection'

/** Of who can begin at any time. */
const FREE = 4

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
    toForm: (entry) => ({ ...entry, report_duty_name: entry.report_duty_time_name }),
    add: RecruitmentApi.addJobIntension,
    edit: RecruitmentApi.editJobIntension,
  })
  const { form, change, typed, named, choice } = editing

  return (
    <FormPage editing={editing}>
      <TextRow title="求职岗位" maxLength={15} {...typed('job_name')} />
      <IndustryRow form={form} change={change} />
      <ChoiceRow {...formChoices.salary} {...named('salary_id', 'salary_name')} />
      <HopedPlaceRow form={form} change={change} />
      <ChoiceRow {...formChoices.reportDuty} {...named('report_duty_time', 'report_duty_name')} />
      <RadioRow {...formChoices.jobState} choice={(id) => choice('current_status', id)} />
    </FormPage>
  )
}

interface Industries {
  work_function: Id
  work_function_name: string
}

function IndustryRow({ form, change }: { form: Industries; change(industries: Industries): void }) {
  const choose = useOptions(() => RecruitmentApi.workTradeList<WorkFunctionNode[]>({ type: 2 }), '所属行业')
  const ids = String(form.work_function).split(',')
  const pick = () =>
    choose(async (list) =>
      NavigationService.navigate('AdvertiseSelectIndustry', {
        list,
        resultList: industriesIn(list).filter(({ specialty_id }) => ids.includes(String(specialty_id))),
        getResultData: (chosen) =>
          change({
            work_function: chosen.map(({ specialty_id }) => specialty_id).join(','),
            work_function_name: chosen.map(({ specialty_name }) => specialty_name).join(','),
          }),
      }),
    )
  return <PickRow title="所属行业" value={form.work_function_name} onPress={pick} />
}
