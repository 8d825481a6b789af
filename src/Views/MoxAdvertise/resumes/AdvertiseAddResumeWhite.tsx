import { Fragment, useState, type ReactNode } from 'react'
import { AgreementTick } from '@/components/agreement/AgreementTick'
import { PageHeader } from '@/components/bars/PageHeader'
import { FormPage } from '@/components/forms/FormPage'
import { PhoneRow } from '@/components/forms/PhoneField'
import { PickRow } from '@/components/forms/PickRow'
import { TextPanel } from '@/components/forms/TextPanel'
import { TextRow } from '@/components/forms/TextRow'
import { ChoiceRow } from '@/components/pickers/ChoiceRow'
import { DatePicker } from '@/components/pickers/DatePicker'
import { MapRow } from '@/components/pickers/PlaceRows'
import { RadioRow } from '@/components/pickers/RadioRow'
import { PortraitUploader } from '@/components/upload/PortraitUploader'
import { ResumeKind } from '@/utils/numberings'
import { RESUME_NAMES } from '../codes'
import { formChoices } from '../components/options'
import { SalaryPicker } from '../components/SalaryPicker'
import { useBaseResume, type BaseParams } from './useBaseResume'

export default function AdvertiseAddResumeWhite(params: BaseParams) {
  const resume = useBaseResume(params)
  const { type, form, change } = resume
  return (
    <>
      <PageHeader navTitle={RESUME_NAMES.get(type)} showLeftBtn type={2} />
      <FormPage editing={resume}>
        {ROWS.map(([kinds, draw], i) => kinds.includes(type) && <Fragment key={i}>{draw(resume)}</Fragment>)}
        <AgreementTick
          title="求职信息发布协议"
          comeType={4}
          is_read={form.is_read}
          readFn={(is_read) => change({ is_read })}
        />
      </FormPage>
    </>
  )
}

type Resume = ReturnType<typeof useBaseResume>

const { fullTime, worker, shop, partTime, quick } = ResumeKind
const ALL: number[] = Object.values(ResumeKind)
const NAMED: number[] = [fullTime, worker, partTime, quick]

/** From top to bottom, each with the kinds of résumé that it belongs to. */
const ROWS: [kinds: number[], draw: (resume: Resume) => ReactNode][] = [
  [NAMED, ({ form, change }) => <PortraitUploader uri={form.user_pic} imageAdd={(user_pic) => change({ user_pic })} />],
  [[shop], ({ typed }) => <TextRow title="职位名称" {...typed('resume_name')} />],
  [[partTime], ({ form, pickJob }) => <PickRow title="兼职岗位名称" value={form.job_name} onPress={pickJob} />],
  [[quick], ({ form, pickJob }) => <PickRow title="零工岗位名称" value={form.job_name} onPress={pickJob} />],
  [NAMED, ({ typed }) => <TextRow title="姓名" {...typed('user_name')} />],
  [NAMED, ({ typed }) => <PhoneRow title="电话" {...typed('user_phone')} />],
  [ALL, ({ choice }) => <RadioRow {...formChoices.sex} choice={(id) => choice('sex', id)} />],
  [NAMED, (resume) => <BirthdayRow {...resume} />],
  [[partTime], (resume) => <SalaryPicker title="薪资" {...resume} />],
  [[quick], (resume) => <SalaryPicker title="期望薪资" {...resume} />],
  [[fullTime], (resume) => <HomeRow {...resume} />],
  [[fullTime], ({ choice }) => <RadioRow {...formChoices.politics} choice={(id) => choice('policital_status', id)} />],
  [[fullTime], ({ choice }) => <RadioRow {...formChoices.marriage} choice={(id) => choice('marital_status', id)} />],
  [
    [fullTime],
    ({ named }) => (
      <ChoiceRow {...formChoices.education} {...named('education', 'education_name')} placeholder="请选择学历" />
    ),
  ],
  [
    [fullTime],
    ({ named }) => (
      <ChoiceRow {...formChoices.experience} {...named('require_id', 'require_name')} placeholder="请选择工作经验" />
    ),
  ],
  [
    [partTime, quick],
    ({ typed }) => <TextPanel title="自我介绍" placeholder="请填写自我介绍......" {...typed('self_evaluate')} />,
  ],
]

/** Where most begin to turn the wheels. */
const A_BIRTHDAY = '1990-01-01'

function BirthdayRow({ form: { birthday }, change }: Resume) {
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)
  const pick = (birthday: string) => {
    change({ birthday })
    close()
  }
  return (
    <>
      <PickRow title="出生日期" value={birthday} placeholder="请选择出生日期" onPress={() => setIsOpen(true)} />
      {isOpen && <DatePicker start={birthday || A_BIRTHDAY} pickTime={pick} closeDatePicker={close} />}
    </>
  )
}

/** The server knows the place by its names. */
function HomeRow({ form, change }: Resume) {
  const { living_province_name, living_city_name, living_region_name, living_street_name } = form
  const place = living_city_name && living_province_name + living_city_name + living_region_name + living_street_name
  return (
    <MapRow
      title="现居地(选填)"
      place={place}
      onPlace={({ province_name, city_name, region_name }) =>
        change({
          living_province_name: province_name,
          living_city_name: city_name,
          living_region_name: region_name,
          // They belong to the former place.
          living_street_name: '',
          living_detail: '',
        })
      }
    />
  )
}
