import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { AgreementTick, type ReadFlag } from '@/components/agreement/AgreementTick'
import { confirmSent } from '@/components/dialogs/confirm'
import { FormPage } from '@/components/forms/FormPage'
import { FormRow } from '@/components/forms/FormRow'
import { PhoneRow } from '@/components/forms/PhoneField'
import { Radio, Radios } from '@/components/forms/Radio'
import { TextRow } from '@/components/forms/TextRow'
import { VehicleModelLink } from '@/components/pickers/VehicleModelLink'
import { Licences, VehiclePhotos } from '@/components/upload/VehiclePictures'
import { useEditForm } from '@/hooks/useEditForm'
import { useScreen } from '@/hooks/useScreen'
import { t } from '@/i18n'
import { int, isOne, type Id } from '@/utils/values'
import { CAR_TYPES, CarType } from '../codes'
import { ApplicantPage } from './ApplicantPage'
import { EMPTY, type CarrierApplication } from './CarrierApplication'

const NO_MODEL = { classify_id: '' as Id, car_classify_name: '' }

const empty = { ...EMPTY, ...NO_MODEL, is_apply: 0 as Id, is_read: 2 as ReadFlag }

/** By `is_apply`. */
const BUTTONS = new Map([
  [0, '下一步'],
  [1, '重新认证'],
])

/** Somebody applies to become a courier, or with `isEdit` 1 corrects their application. */
export default function TdSubmitApply({ isEdit }: { isEdit?: Id }) {
  const { replace } = useScreen()
  const editing = useEditForm(
    {
      empty,
      load: isOne(isEdit) ? DeliverOrderApi.applyInfo<CarrierApplication> : undefined,
      toForm: (application): Partial<typeof empty> => application,
      rules: [[({ is_read }) => is_read === 1, '您还没有同意捎货员入驻须知！']],
      async save({ car_classify_name, is_apply, is_read, ...application }) {
        const answer = await DeliverOrderApi.addApplyCargoManSettlement(application)
        if (answer.code !== 200 || (await confirmSent('请进行考试！'))) return answer
      },
      after: () => replace('TdTestList'),
    },
    [isOne(isEdit)],
  )
  const { form, change, typed, choice } = editing
  const isMotor = int(form.car_type) === CarType.motor

  return (
    <ApplicantPage title={t('submitInfo')}>
      <FormPage editing={editing} title={BUTTONS.get(int(form.is_apply)) ?? ''}>
        <TextRow title="紧急联系人：" placeholder="" {...typed('urgent_user_name')} />
        <PhoneRow title="紧急联系人电话：" placeholder="" {...typed('urgent_phone')} />
        <FormRow title="配送工具：">
          <Radios>
            {[...CAR_TYPES].map(([type, name]) => (
              <Radio key={type} label={name} {...choice('car_type', type, NO_MODEL)} />
            ))}
          </Radios>
        </FormRow>
        <FormRow
          title="车型："
          right={
            <VehicleModelLink
              isMotor={isMotor}
              onModel={(classify_id, car_classify_name) => change({ classify_id, car_classify_name })}
            />
          }
        >
          {form.car_classify_name}
        </FormRow>
        <TextRow title="颜色：" placeholder="不限" {...typed('car_color')} />
        {isMotor && (
          <>
            <TextRow title="车牌号：" placeholder="" {...typed('plate_number')} />
            <Licences pictures={form} change={change} />
          </>
        )}
        <VehiclePhotos pictures={form} change={change} />
        <AgreementTick
          title="捎货员入驻须知"
          type={8}
          is_read={form.is_read}
          readFn={(is_read) => change({ is_read })}
        />
      </FormPage>
    </ApplicantPage>
  )
}
