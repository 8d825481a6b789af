/*
 * Registers the handlers that answer with lists of choices. Most of them pair one API entry with
 * one list and the two field names that its rows carry, and leave the rest to serveChoices. Two
 * answers are built by hand: part-time pay, which sends two lists at once, and the tree of job
 * functions, which goes through functionTree with the name asked for and may get an extra row in
 * front.
 */
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { serve, TopLevel } from '../answers'
import { choices, functionTree, monthlyPay, numbered, partTimePay, partTimeTypes, UPDATES } from '../records/choices'
import { ANY, FORM, serveChoices } from './serveChoices'

/**
 * Each entry of UPDATES holds more than its title, but the title alone goes into this list.
 */
const updateTimes = numbered(UPDATES.map(([title]) => title))

serveChoices(RecruitmentApi.educationList, choices.education, 'education_id', 'education')
serveChoices(RecruitmentApi.experienceList, choices.experience, 'experience_id', 'experience_name')
serveChoices(RecruitmentApi.sexTypeList, choices.gender, 'sex_id', 'sex')
serveChoices(RecruitmentApi.reportDutyTime, choices.start, 'report_duty_id', 'report_duty')
serveChoices(RecruitmentApi.companyQuality, choices.nature, 'company_quailty_id', 'company_quailty')
serveChoices(RecruitmentApi.companyScale, choices.size, 'company_scale_id', 'company_scale')
serveChoices(RecruitmentApi.firmIndustryList, choices.industry, 'industry_id', 'industry_name')
serveChoices(RecruitmentApi.updateTimeList, updateTimes, 'update_time_id', 'update_time')
serveChoices(RecruitmentApi.moneyFullArea, monthlyPay.offered, 'money_id', 'money_area')
serveChoices(RecruitmentApi.partTimeTypeList, partTimeTypes, 'part_time_type_id', 'part_time_type_name')
serveChoices(RecruitmentApi.settlementPeriod, choices.settle, 'settlement_period_id', 'settlement_period_name')
serveChoices(RecruitmentApi.politicList, choices.political, 'political_id', 'political_name')
serveChoices(RecruitmentApi.maritalStatusList, choices.marital, 'id', 'set_name')
serveChoices(RecruitmentApi.getOnTheJobStatusList, choices.state, 'id', 'set_name')

// Amounts and the units they are paid by travel together here, each under its own pair of field
// names.
serve(RecruitmentApi.moneyPartArea, () => {
  const salary_list = partTimePay.offered.map(({ id, name }) => ({ money_id: id, money_area: name }))
  const salary_company_list = choices.per.map(({ id, name }) => ({ company_id: id, company_name: name }))
  return new TopLevel({ list: { salary_list, salary_company_list } })
})

serve([RecruitmentApi.workTradeList, RecruitmentApi.searchWorkTradeList], ({ type, classify_name }) => {
  const any = { specialty_id: ANY.id, specialty_name: ANY.name, children: [] }
  const tree = functionTree(classify_name)
  // A request of type FORM gets the tree as it is. For another type, or none, the row for any
  // comes first.
  return new TopLevel({ list: type === FORM ? tree : [any, ...tree] })
})
