/*
 * Draws the form for posting or editing a job, whichever of the five kinds it is. `useJobForm`
 * holds the state, and the table `ROWS` holds the layout: the page walks it from top to bottom and
 * draws the entries that fit the current kind. Each entry receives the whole job and writes back
 * through `change`, or through helpers such as `typed`, `named` and `choice`. To add a field, put
 * an entry where it should appear and list its kinds.
 */
import { Fragment, type ReactNode } from 'react'
import { AgreementTick } from '@/components/agreement/AgreementTick'
import { PageHeader } from '@/components/bars/PageHeader'
import { joined } from '@/components/cards/listing'
import { FormPage } from '@/components/forms/FormPage'
import { PickRow } from '@/components/forms/PickRow'
import { TextPanel } from '@/components/forms/TextPanel'
import { TextRow } from '@/components/forms/TextRow'
import { ChoiceRow } from '@/components/pickers/ChoiceRow'
import { MapRow } from '@/components/pickers/PlaceRows'
import { RadioRow } from '@/components/pickers/RadioRow'
import { useAction } from '@/hooks/useAction'
import { isOne } from '@/utils/values'
import { RecruitmentType } from '../codes'
import { IndustryRow } from '../components/IndustryRow'
import { jobChoices } from '../components/options'
import { SalaryPicker } from '../components/SalaryPicker'
import { askWorkDays, dayNames } from './askWorkDays'
import { BenefitParts } from './BenefitParts'
import { KINDS } from './jobPosting'
import { useJobForm, type JobParams } from './useJobForm'

/** An employer writes a job, or a household a gig, and changes one of its own. */
export default function AdvertiseRecruitment(params: JobParams) {
  // The single source of the form's state; the rows keep no copy of their own.
  const job = useJobForm(params)
  const { kind, form, change } = job
  return (
    <>
      <PageHeader navTitle={KINDS.get(kind)?.title ?? '发布'} showLeftBtn type={2} />
      <FormPage editing={job} title="发布">
        {ROWS.map(([kinds, draw], i) => (kinds ?? [kind]).includes(kind) && <Fragment key={i}>{draw(job)}</Fragment>)}
        <AgreementTick
          title="招聘信息发布协议"
          comeType={5}
          is_read={form.is_read}
          readFn={(is_read) => change({ is_read })}
        />
      </FormPage>
    </>
  )
}

/**
 * Taken from the hook's return value, so a field added there reaches the rows without a second
 * declaration.
 */
type Job = ReturnType<typeof useJobForm>

const { company, shop, partTime, storedGig, gig } = RecruitmentType
/**
 * Regular jobs, which ask for age, industry, a salary choice, education and sex from a list.
 */
const LASTING: number[] = [company, shop]
/**
 * Work paid through `PayRow`, which asks for a category and offers sex as radio buttons instead of
 * a list.
 */
const BY_DAY: number[] = [partTime, storedGig, gig]
/**
 * Kinds whose first field is called a job name. Of the five, only `storedGig` is left out and gets
 * a plain title instead.
 */
const NAMED: number[] = [...LASTING, partTime, gig]

/**
 * Decides on the experience row for both regular kinds, and on the benefits for `company` alone.
 */
const isOffice = ({ activeIndex }: Job) => isOne(activeIndex)

/** From top to bottom, each with the kinds of jobs that it belongs to; without any, to all. */
const ROWS: [kinds: number[] | undefined, draw: (job: Job) => ReactNode][] = [
  [
    undefined,
    ({ kind, typed }) => <TextRow title={NAMED.includes(kind) ? '职位名称' : '标题'} {...typed('job_name')} />,
  ],
  [
    BY_DAY,
    ({ kind, named }) => (
      <ChoiceRow
        {...jobChoices.partTimeType}
        label={kind === gig ? '零工类别' : '兼职类别'}
        {...named('classify_id', 'time_job_name')}
      />
    ),
  ],
  [[storedGig], ({ named }) => <ChoiceRow {...jobChoices.settlement} {...named('settle_id', 'settle_name')} />],
  [BY_DAY, (job) => <PayRow {...job} />],
  [[company], ({ typed }) => <TextRow title="招聘人数" keyboardType="numeric" {...typed('person_num')} />],
  [BY_DAY, ({ choice }) => <RadioRow {...jobChoices.sex} choice={(sex) => choice('sex', sex)} />],
  [[storedGig], (job) => <DaysRow {...job} />],
  [LASTING, ({ named }) => <ChoiceRow {...jobChoices.age} {...named('age_id', 'age')} />],
  [
    LASTING,
    (job) => isOffice(job) && <ChoiceRow {...jobChoices.experience} {...job.named('require_id', 'require_name')} />,
  ],
  [LASTING, ({ form, change }) => <IndustryRow title="职位类型" isMultiple={false} form={form} change={change} />],
  [LASTING, ({ named }) => <ChoiceRow {...jobChoices.salary} {...named('salary_id', 'salary_name')} />],
  [LASTING, ({ named }) => <ChoiceRow {...jobChoices.education} {...named('education_id', 'education_name')} />],
  [LASTING, ({ named }) => <ChoiceRow {...jobChoices.sex} {...named('sex', 'sex_name')} />],
  [undefined, (job) => job.kind !== partTime && job.kind !== gig && <PlaceRows {...job} />],
  [
    [company],
    (job) =>
      isOffice(job) && (
        <BenefitParts
          benefits={job.form.benefits}
          change={(to) => job.change(({ benefits }) => ({ benefits: to(benefits) }))}
        />
      ),
  ],
  [
    undefined,
    ({ typed }) => <TextPanel title="职位要求" placeholder="请填写具体招聘要求..." {...typed('job_require')} />,
  ],
]

/**
 * The picker speaks of `salary_id` and `salary_name`, but the form keeps this pay under
 * `salary_money` and `salary_money_name`, because the regular jobs use the other two for their
 * salary choice. Names are therefore swapped on the way in and back on the way out. A change of `{
 * salary_id: 5, salary_company_id: 2 }` reaches the form as `{ salary_money: 5, salary_company_id:
 * 2 }`: whatever else the picker reports passes through `unit` unchanged.
 */
const PayRow = ({ kind, form, change }: Job) => (
  <SalaryPicker
    title={kind === gig ? '零工薪资' : '兼职薪资'}
    form={{
      salary_id: form.salary_money,
      salary_name: form.salary_money_name,
      salary_company_id: form.salary_company_id,
      salary_company_name: form.salary_company_name,
    }}
    change={({ salary_id, salary_name, ...unit }) =>
      change({ salary_money: salary_id, salary_money_name: salary_name, ...unit })
    }
  />
)

/**
 * A component of its own because it uses a hook. The functions in `ROWS` are called directly and
 * only for some kinds, so a hook inside one of them would break React's fixed order of hooks.
 */
function DaysRow({ form, change }: Job) {
  const act = useAction()
  const ask = () =>
    act(async () => {
      const work_time = await askWorkDays(form.work_time)
      // `undefined` means that no answer was given and keeps the earlier days. Any other result
      // replaces them, even an empty one.
      if (work_time !== undefined) change({ work_time })
    })
  return <PickRow title="工作时间" value={dayNames(form.work_time)} onPress={ask} />
}

/** The server knows the place by its names. */
const PlaceRows = ({ form, change, typed }: Job) => (
  <>
    <MapRow
      title="工作地址"
      place={joined(' ', form.province_name, form.city_name, form.region_name)}
      onPlace={({ province_name, city_name, region_name, detail }) =>
        change({ province_name, city_name, region_name, address: detail })
      }
    />
    <TextPanel title="详细地址" placeholder="请输入详细地址" {...typed('address')} />
  </>
)
