import type { Operation } from '../../src/api/client/operation'
import { RecruitmentApi } from '../../src/api/RecruitmentApi'
import { serve, TopLevel } from '../answers'
import { choices, functionTree, partTimeTypes, SALARIES, UPDATES } from '../records/choices'

/** The `type` with which forms ask. Filters need a way back to no condition. */
const FORM = '2'
const ANY = { id: 0, name: '不限' }

const numbered = (names: string[]) => names.map((name, i) => ({ id: i + 1, name }))

function serveChoices(operation: Operation<'type'>, rows: (typeof ANY)[], idField: string, nameField: string) {
  serve(operation, ({ type }) => {
    const offered = type === FORM ? rows : [ANY, ...rows]
    return new TopLevel({ list: offered.map(({ id, name }) => ({ [idField]: id, [nameField]: name })) })
  })
}

const titles = (bands: [string, ...number[]][]) => numbered(bands.map(([title]) => title))

serveChoices(RecruitmentApi.educationList, numbered(choices.education), 'education_id', 'education')
serveChoices(RecruitmentApi.experienceList, numbered(choices.experience), 'experience_id', 'experience_name')
serveChoices(RecruitmentApi.sexTypeList, numbered(choices.gender), 'sex_id', 'sex')
serveChoices(RecruitmentApi.reportDutyTime, numbered(choices.start), 'report_duty_id', 'report_duty')
serveChoices(RecruitmentApi.companyQuality, numbered(choices.nature), 'company_quailty_id', 'company_quailty')
serveChoices(RecruitmentApi.companyScale, numbered(choices.size), 'company_scale_id', 'company_scale')
serveChoices(RecruitmentApi.firmIndustryList, numbered(choices.industry), 'industry_id', 'industry_name')
serveChoices(RecruitmentApi.updateTimeList, titles(UPDATES), 'update_time_id', 'update_time')
serveChoices(RecruitmentApi.moneyFullArea, titles(SALARIES), 'money_id', 'money_area')
serveChoices(RecruitmentApi.partTimeTypeList, partTimeTypes, 'part_time_type_id', 'part_time_type_name')

serve([RecruitmentApi.workTradeList, RecruitmentApi.searchWorkTradeList], ({ type, classify_name }) => {
  const any = { specialty_id: ANY.id, specialty_name: ANY.name, children: [] }
  const tree = functionTree(classify_name)
  return new TopLevel({ list: type === FORM ? tree : [any, ...tree] })
})
