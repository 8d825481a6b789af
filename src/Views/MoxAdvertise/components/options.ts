/*
 * Defines the choices of the recruitment pages as data: a label, a request for the options, and
 * the keys under which an option holds its id and its name. Filters are the base; the sets for
 * résumés, enterprises and jobs spread them and replace what differs, mostly the label and the
 * parameters of the request. Later properties win over spread ones, so a change to a base entry
 * reaches the sets built on it wherever they don't override it.
 */
import { RecruitmentApi } from '@/api/RecruitmentApi'
import type { Choice } from '@/components/pickers/ChoiceChip'
import type { Id } from '@/utils/values'

/**
 * The field names differ from list to list, so rows are plain records, read through idKey and
 * nameKey.
 */
type Option = Record<string, Id>

/** For filters: then the lists begin with "不限". */
const forFilters = { is_job: 2 }

/** What jobs and talents are filtered by, each from a list of the server. */
export const options = {
  education: {
    label: '学历',
    // A function, so that the request is made when somebody asks for the options and not when the
    // module is loaded. The same holds for the other entries.
    load: () => RecruitmentApi.educationList<Option[]>(forFilters),
    idKey: 'education_id',
    nameKey: 'education',
  },
  experience: {
    label: '经验',
    load: () => RecruitmentApi.experienceList<Option[]>(forFilters),
    idKey: 'experience_id',
    nameKey: 'experience_name',
  },
  salary: {
    label: '薪资',
    load: () => RecruitmentApi.moneyFullArea<Option[]>(),
    idKey: 'money_id',
    nameKey: 'money_area',
  },
  partTimeType: {
    label: '职位',
    title: '选择兼职类型',
    load: () => RecruitmentApi.partTimeTypeList<Option[]>({ type: 1 }),
    idKey: 'part_time_type_id',
    nameKey: 'part_time_type_name',
  },
  reportDuty: {
    label: '到岗时间',
    load: () => RecruitmentApi.reportDutyTime<Option[]>(),
    idKey: 'report_duty_id',
    nameKey: 'report_duty',
  },
  sex: { label: '性别', load: () => RecruitmentApi.sexTypeList<Option[]>(), idKey: 'sex_id', nameKey: 'sex' },
  updateTime: {
    label: '更新时间',
    load: () => RecruitmentApi.updateTimeList<Option[]>(),
    idKey: 'update_time_id',
    nameKey: 'update_time',
  },
  industry: {
    label: '行业',
    load: () => RecruitmentApi.firmIndustryList<Option[]>({ type: 1 }),
    idKey: 'industry_id',
    nameKey: 'industry_name',
  },
  nature: {
    label: '性质',
    title: '选择公司性质',
    load: () => RecruitmentApi.companyQuality<Option[]>(),
    idKey: 'company_quailty_id',
    nameKey: 'company_quailty',
  },
  scale: {
    label: '规模',
    title: '选择公司规模',
    load: () => RecruitmentApi.companyScale<Option[]>({ type: 1 }),
    idKey: 'company_scale_id',
    nameKey: 'company_scale',
  },
} satisfies Record<string, Choice>

/**
 * Shared by the requests of résumé and enterprise forms. The filters' versions of the same
 * requests send other parameters or none, which is why the forms override load.
 */
const forForms = { type: 2 }

/** What is written into a résumé. No list has "不限". */
export const formChoices = {
  sex: { ...options.sex, load: () => RecruitmentApi.sexTypeList<Option[]>(forForms) },
  politics: {
    label: '政治面貌',
    load: () => RecruitmentApi.politicList<Option[]>(forForms),
    idKey: 'political_id',
    nameKey: 'political_name',
  },
  marriage: {
    label: '婚姻状况',
    // This list and that of the job states name their fields generically, so both use id and
    // set_name.
    load: () => RecruitmentApi.maritalStatusList<Option[]>(forForms),
    idKey: 'id',
    nameKey: 'set_name',
  },
  education: {
    ...options.education,
    // Sends type 2 and is_job 2 together, unlike the filter, which sends is_job alone. Experience
    // below does the same.
    load: () => RecruitmentApi.educationList<Option[]>({ ...forForms, is_job: 2 }),
  },
  experience: {
    ...options.experience,
    label: '工作经验',
    load: () => RecruitmentApi.experienceList<Option[]>({ ...forForms, is_job: 2 }),
  },
  salary: {
    ...options.salary,
    label: '期望薪资',
    load: () => RecruitmentApi.moneyFullArea<Option[]>(forForms),
  },
  partTimeType: {
    ...options.partTimeType,
    label: '兼职类型',
    load: () => RecruitmentApi.partTimeTypeList<Option[]>(forForms),
  },
  reportDuty: { ...options.reportDuty, load: () => RecruitmentApi.reportDutyTime<Option[]>(forForms) },
  jobState: {
    label: '目前状态',
    load: () => RecruitmentApi.getOnTheJobStatusList<Option[]>(forForms),
    idKey: 'id',
    nameKey: 'set_name',
  },
  settlement: {
    label: '结算周期',
    load: () => RecruitmentApi.settlementPeriod<Option[]>(forForms),
    idKey: 'settlement_period_id',
    nameKey: 'settlement_period_name',
  },
}

/** What an enterprise tells of itself. */
export const firmChoices = {
  industry: {
    ...options.industry,
    label: '*行业',
    subject: '行业',
    // The label bears the star of the form, while subject holds the bare word. The keys for id and
    // name still come from the filter's entry.
    load: () => RecruitmentApi.firmIndustryList<Option[]>(forForms),
  },
  scale: {
    ...options.scale,
    // Only the request is replaced; label and title remain those of the filter.
    load: () => RecruitmentApi.companyScale<Option[]>(forForms),
  },
  nature: {
    ...options.nature,
    label: '*公司性质',
    subject: '性质',
    load: () => RecruitmentApi.companyQuality<Option[]>(forForms),
  },
}

/**
 * A neutral title for the job form. It also replaces longer ones that would be inherited, such as
 * "选择兼职类型".
 */
const ANY = '选择'

/** What is written into a job. The lists of what applicants must be like begin with "不限". */
export const jobChoices = {
  partTimeType: { ...formChoices.partTimeType, title: ANY },
  settlement: { ...formChoices.settlement, label: '结算方式', title: ANY },
  age: {
    label: '年龄要求',
    title: ANY,
    // Age has no counterpart among the filters, so it is defined in full. Around it, entries
    // spread from formChoices keep the form's request, as salary does with type 2, whereas
    // education and experience start from the filters and ask with neither type nor is_job. Sex
    // keeps the filter's request unchanged.
    load: () => RecruitmentApi.ageList<Option[]>(),
    idKey: 'year_id',
    nameKey: 'year',
  },
  experience: { ...options.experience, title: ANY, load: () => RecruitmentApi.experienceList<Option[]>({}) },
  salary: { ...formChoices.salary, label: '薪资待遇', title: ANY },
  education: { ...options.education, title: ANY, load: () => RecruitmentApi.educationList<Option[]>({}) },
  sex: { ...options.sex, title: ANY },
}
