/*
 * Serves as the form by which an agency applies, or with `type` 2 edits its stored record.
 * `useEditForm` holds the state: it gets a loader, `toForm` to turn the answer into form fields,
 * `RULES`, and `save` to turn the fields back into what the server takes. When applying, the
 * loader is `begin`, which looks at the state of an earlier application first and may lead to
 * another screen instead of filling the form. Both ways of saving end on `Auditing`.
 */
import { CommonApi } from '@/api/CommonApi'
import type { Answer } from '@/api/client/operation'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { HouseApi } from '@/api/HouseApi'
import { HousePublishApi } from '@/api/HousePublishApi'
import { AgreementTick, type ReadFlag } from '@/components/agreement/AgreementTick'
import { joined } from '@/components/cards/listing'
import { proveName } from '@/components/dialogs/proveName'
import { FormPage } from '@/components/forms/FormPage'
import { FormPart } from '@/components/forms/FormPart'
import { PhoneRow } from '@/components/forms/PhoneField'
import { TextRow } from '@/components/forms/TextRow'
import { RegionRow } from '@/components/pickers/PlaceRows'
import { IdentitySides } from '@/components/upload/CardSide'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { useEditForm, type Rule } from '@/hooks/useEditForm'
import { useScreen } from '@/hooks/useScreen'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { checkPhone } from '@/utils/validators'
import { Review } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'

/**
 * `is_read` starts at 2, so the agreement rule fails until it becomes 1. The uploaded pictures are
 * lists here, even the logo and the license that hold one at most, while the two card sides are
 * plain texts.
 */
const empty = {
  name: '',
  user_name: '',
  phone: '',
  business_area: '',
  province_id: '' as Id,
  city_id: '' as Id,
  region_id: '' as Id,
  street_id: '' as Id,
  /** The four as a text. */
  region: '',
  detail: '',
  logo: [] as string[],
  license: [] as string[],
  positive_card: '',
  reverse_card: '',
  qualifications: [] as string[],
  is_read: 2 as ReadFlag,
}
type Form = typeof empty

/** An agency as it is stored. Of somebody who applies there is only what they have proved. */
interface Agency extends Omit<Form, 'logo' | 'license'> {
  examine_status: Id
  /**
   * Goes before `user_name` in `toForm` when the answer has it.
   */
  username: string
  logo: string
  license: string
  /**
   * The four names only serve to build the `region` text; the ids beside them say which place is
   * meant.
   */
  province_name: string
  city_name: string
  region_name: string
  street_name: string
}

/**
 * Fits a record to the form. With `??`, `user_name` is used only if `username` is null or missing,
 * so an empty `username` still wins. A missing or empty logo or license becomes `[]`, not a list
 * with an empty address in it. `region` comes after the spread, so the joined names replace a
 * `region` that the record may bring.
 */
const toForm = ({ username, logo, license, ...agency }: Partial<Agency>): Partial<Form> => ({
  ...agency,
  user_name: username ?? agency.user_name,
  region: joined('', agency.province_name, agency.city_name, agency.region_name, agency.street_name),
  logo: logo ? [logo] : [],
  license: license ? [license] : [],
})

/**
 * A pair is a test and the message for when it fails. The agreement is compared strictly with the
 * number 1.
 */
const RULES: Rule<Form>[] = [
  [({ phone }) => checkPhone(phone), '请输入有效的手机号！'],
  [({ is_read }) => is_read === 1, '请阅读并同意房产入驻须知！'],
]

const EDIT = 2
/** The `examine_status` of who has never applied. */
const NONE = 0
/** The application among those that `Auditing` shows. */
const AGENCY = { type: 4 }

/** An agency applies to settle on the platform, or with `type` 2 changes its data. */
export default function HouseIntermediaryApply({ type }: { type?: Id }) {
  // An `Id` may be a text, so `int` lets '2' count as 2.
  const isEdit = int(type) === EDIT
  const { close, replace } = useScreen()

  // Gives the form something to load, or undefined once the user has been sent elsewhere or has
  // not proved their name.
  async function begin(): Promise<Answer<Partial<Agency>> | undefined> {
    const application = await HousePublishApi.getUserApplyInfo<Partial<Agency>>()
    // A failed answer goes back untouched, before anything reads its `data`.
    if (application.code !== 200) return application
    const state = int(application.data.examine_status)
    // An approved agency sees its stored record here even without `type` 2. `isEdit` is then still
    // false, so saving goes through `intermediaryApply`.
    if (state === Review.approved) return HouseAgencyApi.intermediaryInfo()
    // Whatever is neither approved nor 0 already has an application to look at. `void` turns the
    // result of `replace` into undefined, so nothing is loaded.
    if (state !== NONE) return void replace('Auditing', AGENCY)
    const isProved = await proveName('入驻需要实名认证可发布，现在去实名认证吗？')
    if (isProved) return CommonApi.getUserAuthenticationInfo()
    // Only a plain `false` closes the page; with another falsy result it stays open, with nothing
    // loaded.
    if (isProved === false) close()
  }

  const editing = useEditForm(
    {
      empty,
      load: isEdit ? HouseAgencyApi.intermediaryInfo<Partial<Agency>> : begin,
      toForm,
      rules: RULES,
      // `region` and `is_read` are taken out because they serve the page alone: the place is sent
      // as its four ids. `join()` puts commas between pictures, so ['a', 'b'] is sent as 'a,b' and
      // an empty list as ''.
      save({ region, is_read, logo, license, qualifications, ...form }) {
        const agency = { ...form, logo: logo.join(), license: license.join(), qualifications: qualifications.join() }
        return isEdit ? HouseAgencyApi.editIntermediaryInfo(agency) : HouseApi.intermediaryApply(agency)
      },
      // Shows the server's message, then replaces the form, so that it is not left beneath
      // `Auditing` to be sent again.
      after({ msg }) {
        toast(msg)
        replace('Auditing', AGENCY)
      },
    },
    [isEdit],
  )
  const { form, change, typed, pictures } = editing

  // `RegionRow` hands over the ids and the text together, and they go into one `change`, so the
  // address shown and the ids sent cannot drift apart.
  return (
    <FormPage editing={editing} title={t('sure')}>
      <TextRow title="中介机构" {...typed('name')} />
      <TextRow title="联系人" placeholder="联系人姓名" {...typed('user_name')} />
      <PhoneRow title="联系电话" placeholder="联系人电话" {...typed('phone')} />
      <TextRow title="主营区域" placeholder="请填写主营区域" {...typed('business_area')} />
      <RegionRow
        title="地址"
        place={form.region}
        placeholder="请选择"
        onRegion={({ province_id, city_id, region_id, street_id, allAddressInfo }) =>
          change({ province_id, city_id, region_id, street_id, region: allAddressInfo })
        }
      />
      <TextRow title="详细地址" placeholder="请填写详细地址" {...typed('detail')} />
      <FormPart title="公司logo">
        <MultiImageUploader maxLength={1} {...pictures('logo')} />
      </FormPart>
      <FormPart title="公司营业执照">
        <MultiImageUploader maxLength={1} {...pictures('license')} />
      </FormPart>
      <FormPart title="法人身份证">
        <IdentitySides form={form} change={change} />
      </FormPart>
      <FormPart title="资质上传">
        <MultiImageUploader {...pictures('qualifications')} />
      </FormPart>
      <AgreementTick title="房产入驻须知" type={2} is_read={form.is_read} readFn={(is_read) => change({ is_read })} />
    </FormPage>
  )
}
