import { CarApi } from '@/api/CarApi'
import { CarSettlementApi } from '@/api/CarSettlementApi'
import { AgreementTick, type ReadFlag } from '@/components/agreement/AgreementTick'
import { confirmSent } from '@/components/dialogs/confirm'
import { FormPage } from '@/components/forms/FormPage'
import { FormPart } from '@/components/forms/FormPart'
import { FormRow } from '@/components/forms/FormRow'
import { NumberFields } from '@/components/forms/NumberFields'
import { NumberRow } from '@/components/forms/NumberRow'
import { Radio, Radios } from '@/components/forms/Radio'
import { TextRow } from '@/components/forms/TextRow'
import { VehicleModelLink } from '@/components/pickers/VehicleModelLink'
import { Licences, NO_PICTURES, VehiclePhotos } from '@/components/upload/VehiclePictures'
import { useEditForm } from '@/hooks/useEditForm'
import { useScreen } from '@/hooks/useScreen'
import { useShellTitle } from '@/hooks/useShellTitle'
import { t } from '@/i18n'
import { Review, VehicleType } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'
import { TruckTypeLink } from './TruckTypePicker'

const NO_MODEL = { classify_id: '' as Id, car_classify_name: '' }

const empty = {
  car_type: VehicleType.car as Id,
  ...NO_MODEL,
  car_color: '',
  plate_number: '',
  car_long: '',
  car_width: '',
  car_height: '',
  max_load: '',
  ...NO_PICTURES,
  is_apply: 0 as Id,
  is_read: 2 as ReadFlag,
}
type Form = typeof empty

interface Progress {
  is_apply: Id
  examine_status: Id
}

/**
 * The form is empty only for somebody who has never applied. If an application just fails to load, so does the page: an
 * empty form would overwrite it.
 */
async function loadApplication() {
  const progress = await CarApi.carApplyInfo<Partial<Form>>()
  if (progress.code !== 200 || int(progress.data?.is_apply) === 0) return progress
  const application = await CarSettlementApi.carSettlementInfo<Partial<Form>>()
  return application.code !== 200 || application.data?.car_type ? application : undefined
}

/** Who wants to offer a vehicle in the carpool registers it, or corrects what was handed in. */
export default function MinBus() {
  const { closeBelow, replace } = useScreen()
  const showReview = () => {
    closeBelow('Auditing') // from where a refused application is corrected
    replace('Auditing', { type: 1 })
  }
  const editing = useEditForm({
    empty,
    load: loadApplication,
    toForm: (application): Partial<Form> => (application.car_type ? { ...application, is_apply: 1, is_read: 1 } : {}),
    rules: [[({ is_read }) => is_read === 1, '您还没有同意入驻须知！']],
    async save({ car_classify_name, is_apply, is_read, ...application }) {
      // It may be waiting by now, as after an answer that was lost.
      const progress = await CarApi.carApplyInfo<Progress>()
      if (progress.code !== 200 || int(progress.data?.examine_status) === Review.waiting) return progress
      const answer = await CarSettlementApi.applyCarSettlement(application)
      if (answer.code === 200)
        await confirmSent('您的拼车入驻资料已提交完毕，请等待审核！', { hideCancelBtn: true, sureText: t('sure') })
      return answer
    },
    after: showReview,
  })
  const { form, change, typed, choice } = editing
  const isLorry = int(form.car_type) === VehicleType.lorry
  useShellTitle(t(isLorry ? 'freightCar' : 'minBus'))
  // With its category: while a list was on its way, the user may have chosen the other.
  const setModel = (car_type: number) => (classify_id: Id, car_classify_name: string) =>
    change({ car_type, classify_id, car_classify_name })

  return (
    <FormPage editing={editing} title={isOne(form.is_apply) ? '重新认证' : '下一步'}>
      <FormRow title="类别：">
        <Radios>
          <Radio label={t('minBus')} {...choice('car_type', VehicleType.car, NO_MODEL)} />
          <Radio label={t('freightCar')} {...choice('car_type', VehicleType.lorry, NO_MODEL)} />
        </Radios>
      </FormRow>
      <FormRow
        title="车型："
        right={
          isLorry ? (
            <TruckTypeLink onType={setModel(VehicleType.lorry)} />
          ) : (
            <VehicleModelLink isMotor onModel={setModel(VehicleType.car)} />
          )
        }
      >
        {form.car_classify_name}
      </FormRow>
      <TextRow title="颜色：" placeholder="不限" {...typed('car_color')} />
      <TextRow title="车牌号：" placeholder="" {...typed('plate_number')} />
      {isLorry && (
        <>
          <FormPart title="车厢尺寸(米)：">
            <NumberFields
              fields={{ '长：': typed('car_long'), '宽：': typed('car_width'), '高：': typed('car_height') }}
            />
          </FormPart>
          <NumberRow title="最大载重量(吨)：" {...typed('max_load')} />
        </>
      )}
      <Licences pictures={form} change={change} />
      <VehiclePhotos pictures={form} change={change} />
      <AgreementTick
        title="Ovani拼车入驻须知"
        comeType={1}
        is_read={form.is_read}
        readFn={(is_read) => change({ is_read })}
      />
    </FormPage>
  )
}
