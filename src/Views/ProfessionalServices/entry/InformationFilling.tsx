/*
 * Takes an application to be an expert, or changes an earlier one. On opening, a check of the
 * user's identity runs beside the form and closes the page when it ends in a no. The form starts
 * from `empty`, or in an edit from the stored record that `toForm` reshapes. The rows change it
 * through `change`, `typed` and `named`, and `save` turns it back into what the server takes. The
 * voice and the certificates are edited by parts of their own that write into this same form.
 */
import { StyleSheet } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { quietly } from '@/api/client/ApiClient'
import { ProServiceApi } from '@/api/ProServiceApi'
import { AgreementTick, type ReadFlag } from '@/components/agreement/AgreementTick'
import { Text } from '@/components/basics/Text'
import { confirm } from '@/components/dialogs/confirm'
import { FormPage } from '@/components/forms/FormPage'
import { FormPart } from '@/components/forms/FormPart'
import { FormRow } from '@/components/forms/FormRow'
import { QuantityStepper } from '@/components/forms/QuantityStepper'
import { TextPanel } from '@/components/forms/TextPanel'
import { TextRow } from '@/components/forms/TextRow'
import { ChoiceRow } from '@/components/pickers/ChoiceRow'
import { RegionRow } from '@/components/pickers/PlaceRows'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { useEditForm } from '@/hooks/useEditForm'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { visit } from '@/hooks/visit'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import { CertificateList } from './CertificateList'
import type { ProviderCertificate, ProviderEntryRecord } from './ProviderEntry'
import { VoiceField } from './VoiceField'

/** The server is told of a photo that was removed, but not of one that never was. */
const NO_PHOTO: string[] = []

/**
 * The values of a new form, whose types also make up `Form`. Texts such as `field_name` and
 * `address_info` are here to be shown; `save` sends the ids that go with them. `photo` must start
 * as the very object `NO_PHOTO`, since `save` tells by identity whether there has ever been one.
 */
const empty = {
  classify_id: '' as Id,
  classify_name: '',
  user_name: '',
  employment_year: '0',
  province_id: 0 as Id,
  city_id: '' as Id,
  region_id: '' as Id,
  street_id: '' as Id,
  address_info: '',
  field_id: '' as Id,
  field_name: '',
  position_id: '' as Id,
  position_name: '',
  education_id: '' as Id,
  education_name: '',
  company_name: '',
  desc: '',
  photo: NO_PHOTO,
  sound_src: '',
  sound_time: '' as Id,
  certificates: [] as ProviderCertificate[],
  is_read: 2 as ReadFlag,
}
type Form = typeof empty

/** The server's options depend on the type of expert. */
const CHOICES = [
  { label: '擅长领域', load: ProServiceApi.selectFieldList, idKey: 'field_id', nameKey: 'field_name' },
  { label: '职务职称', load: ProServiceApi.selectPositionList, idKey: 'position_id', nameKey: 'position_name' },
  { label: '教育背景', load: ProServiceApi.selectEducationList, idKey: 'education_id', nameKey: 'education_name' },
] as const

/**
 * Reshapes the server's record for the form. Missing or unreadable years become '0', and the one
 * photo becomes a list, so 'a.png' turns into ['a.png']. An absent photo has to become the shared
 * `NO_PHOTO`, not a new empty list, or an edit that never touched it would be sent as a removal.
 */
const toForm = ({ certificates_pic, certificates_list, ...entry }: Partial<ProviderEntryRecord>): Partial<Form> => ({
  ...entry,
  employment_year: String(int(entry.employment_year) || 0),
  photo: certificates_pic ? [certificates_pic] : NO_PHOTO,
  certificates: certificates_list ?? [],
})

/** Whether the user may go on: their name is proved, or the server doesn't tell. */
async function mayApply(): Promise<boolean> {
  // Goes round until the name is proved or the user gives up. After a visit to the certification
  // page the server is asked anew, as the visit alone proves nothing. No answer, or a code other
  // than 200, lets the user through, so a check that fails doesn't lock them out.
  const answer = await quietly(() => CommonApi.authIdentityInfo<{ is_auth?: Id }>())
  if (answer?.code !== 200 || isOne(answer.data?.is_auth)) return true
  return (
    (await confirm('入驻需要实名认证可发布，现在去实名认证吗？')) &&
    (await visit(() => NavigationService.navigate('Certification'))) &&
    mayApply()
  )
}

/**
 * The type is settled before this page opens and no row changes it. Its id also picks the options
 * that the choice rows load.
 */
interface Params {
  classify_id: Id
  classify_name: string
  isEdit?: boolean
}

/** Somebody applies to be an expert, or changes what they have handed in. */
export default function InformationFilling({ classify_id, classify_name, isEdit }: Params) {
  // The load below yields no data: it matters just for closing the page when `mayApply` ends with
  // false. The form doesn't wait for it and is drawn in the meantime.
  const { close } = useScreen()
  useLoad(async () => void ((await mayApply()) || close()), [close])
  // A new application has nothing to load and starts with the chosen type filled in. The single
  // rule is the agreement: `is_read` starts at 2 and has to become 1 by the tick at the end of the
  // page.
  const editing = useEditForm({
    empty: { ...empty, classify_id, classify_name },
    load: isEdit ? ProServiceApi.getApplyServiceInfo<Partial<ProviderEntryRecord>> : undefined,
    toForm,
    rules: [[({ is_read }) => is_read === 1, '请阅读并同意专业服务入驻须知协议！']],
    save({ photo, certificates, ...form }) {
      // Names the fields one by one, so that the display texts and `is_read` stay behind. The
      // photo has three cases: `NO_PHOTO` itself gives undefined, another empty list joins to '',
      // and ['a.png'] gives 'a.png'. Certificates are cut down to name and picture, so nothing
      // else that the server sent along with them goes back.
      const entry = {
        classify_id: form.classify_id,
        user_name: form.user_name,
        employment_year: int(form.employment_year) || 0,
        province_id: form.province_id,
        city_id: form.city_id,
        region_id: form.region_id,
        street_id: form.street_id,
        field_id: form.field_id,
        position_id: form.position_id,
        education_id: form.education_id,
        company_name: form.company_name,
        desc: form.desc,
        certificates_pic: photo === NO_PHOTO ? undefined : photo.join(),
        sound_src: form.sound_src,
        certificates: certificates.map(({ name, pic }) => ({ name, pic })),
        sound_time: form.sound_time,
      }
      // Both calls take the same entry; what tells a change from a first application is just which
      // of them is made.
      return isEdit ? ProServiceApi.editService(entry) : ProServiceApi.applyService(entry)
    },
  })
  const { form, change, typed, named } = editing
  // The most years that the stepper may reach. In 2030 it is 60: '60' is taken, while '61' is
  // ignored and the form keeps its last value. Text that isn't a number is ignored too, as NaN <=
  // 60 is false. An emptied field passes, since Number('') is 0, and `save` sends it as 0.
  const most = new Date().getFullYear() - 1970

  // The region row sets its four ids and the address text in one change, so the place that is
  // shown and the ids that are sent belong together. The choice rows do likewise with the pair of
  // keys that they give to `named`.
  return (
    <FormPage editing={editing} title={t('sure')}>
      <Text style={[look.heading, styles.type]}>入驻类型：{form.classify_name}</Text>
      <TextRow title="姓名" {...typed('user_name')} />
      <FormRow
        title="执业年限"
        right={
          <QuantityStepper
            label="执业年限"
            least={0}
            quantity={form.employment_year}
            onChange={(employment_year) => Number(employment_year) <= most && change({ employment_year })}
          />
        }
      />
      <RegionRow
        title="所在地区"
        place={form.address_info}
        placeholder="请选择"
        onRegion={({ province_id, city_id, region_id, street_id, allAddressInfo: address_info }) =>
          change({ province_id, city_id, region_id, street_id, address_info })
        }
      />
      {CHOICES.map(({ load, ...choice }) => (
        <ChoiceRow
          key={choice.idKey}
          {...choice}
          title={choice.label}
          load={() => load({ classify_id })}
          {...named(choice.idKey, choice.nameKey)}
        />
      ))}
      <TextRow title="任职单位" {...typed('company_name')} />
      <TextPanel title="个人简介" placeholder="请填写个人简介……" {...typed('desc')} />
      <FormPart title="证件照" hint="(蓝底、像素不低于1000*1000)">
        <MultiImageUploader maxLength={1} is_water="2" {...editing.pictures('photo')} />
      </FormPart>
      <FormPart title="录音" hint="(60秒以内)">
        <VoiceField sound_src={form.sound_src} sound_time={form.sound_time} change={change} />
      </FormPart>
      <CertificateList certificates={form.certificates} change={change} />
      <AgreementTick
        title="专业服务入驻须知协议"
        comeType={8}
        is_read={form.is_read}
        readFn={(is_read) => change({ is_read })}
      />
    </FormPage>
  )
}

const styles = StyleSheet.create({ type: { paddingVertical: SW(24) } })
