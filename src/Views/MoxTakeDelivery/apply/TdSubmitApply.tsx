import { StyleSheet } from 'react-native'
import { DeliverOrderApi } from '../../../api/DeliverOrderApi'
import { SecondHandApi } from '../../../api/SecondHandApi'
import { AgreementTick, type ReadFlag } from '../../../components/agreement/AgreementTick'
import { Page } from '../../../components/basics/Page'
import { FormPlaceholder } from '../../../components/basics/Placeholders'
import { GuardedButton } from '../../../components/buttons/GuardedButton'
import { confirm } from '../../../components/dialogs/confirm'
import { FormRow } from '../../../components/forms/FormRow'
import { Radio, Radios } from '../../../components/forms/Radio'
import { RowLink } from '../../../components/forms/RowButton'
import { TextRow } from '../../../components/forms/TextRow'
import { CarModelPicker } from '../../../components/pickers/CarModelPicker'
import { useOptions } from '../../../components/pickers/useOptions'
import { present } from '../../../hooks/present'
import { useAction } from '../../../hooks/useAction'
import { useEditForm } from '../../../hooks/useEditForm'
import { useScreen } from '../../../hooks/useScreen'
import { t } from '../../../i18n'
import { toast } from '../../../platform/overlays'
import { NavigationService } from '../../../router/NavigationService'
import { SH, SW } from '../../../utils/ScreenUtils'
import { int, isOne, type Id } from '../../../utils/values'
import { CAR_TYPES, CarType } from '../codes'
import { ApplicantPage } from './ApplicantPage'
import { Licences, VehiclePhotos } from './ApplicationPictures'
import { EMPTY, type CarrierApplication } from './CarrierApplication'

const NO_MODEL = { classify_id: '' as Id, car_classify_name: '' }

const empty = { ...EMPTY, ...NO_MODEL, is_apply: 0 as Id, is_read: 2 as ReadFlag }

/** By `is_apply`. */
const BUTTONS = new Map([
  [0, '下一步'],
  [1, '重新认证'],
])

/** For who reads that all has arrived, before the next question. */
const READING = 500

interface Kind {
  label_name: string
  classify_id: Id
}
const loadKinds = () => SecondHandApi.vehicleNonBrandList<Kind[]>({ type: 2 })

/** Somebody applies to become a courier, or with `isEdit` 1 corrects their application. */
export default function TdSubmitApply({ isEdit }: { isEdit?: Id }) {
  const { replace } = useScreen()
  const ask = useAction()
  const offerExam = async () => {
    if (await confirm('请进行考试！')) replace('TdTestList')
  }
  const editing = useEditForm(
    {
      empty,
      load: isOne(isEdit) ? DeliverOrderApi.applyInfo<CarrierApplication> : undefined,
      toForm: (application): Partial<typeof empty> => application,
      rules: [[({ is_read }) => is_read === 1, '您还没有同意捎货员入驻须知！']],
      save: ({ car_classify_name, is_apply, is_read, ...application }) =>
        DeliverOrderApi.addApplyCargoManSettlement(application),
      after() {
        toast('上传成功')
        setTimeout(() => ask(offerExam), READING)
      },
    },
    [isOne(isEdit)],
  )
  const { form, change, typed, choice } = editing
  const isMotor = int(form.car_type) === CarType.motor
  const button = BUTTONS.get(int(form.is_apply))

  const chooseAmong = useOptions(loadKinds, '车型')
  const chooseKind = () =>
    chooseAmong(async (kinds) => {
      const kind = await present<Kind | undefined>(
        (answer) => (
          <CarModelPicker<Kind> modalVisible list={kinds} handleSelect={answer} closeModal={() => answer(undefined)} />
        ),
        undefined,
      )
      if (kind) change({ classify_id: kind.classify_id, car_classify_name: kind.label_name })
    })
  const chooseModel = () =>
    NavigationService.navigate('SelectVehicle', {
      refreshData: ({ id, classify_name }) => change({ classify_id: id, car_classify_name: classify_name }),
    })

  return (
    <ApplicantPage title={t('submitInfo')}>
      <Page {...editing} skeleton={<FormPlaceholder />} style={styles.page}>
        <TextRow title="紧急联系人：" placeholder="" {...typed('urgent_user_name')} />
        <TextRow title="紧急联系人电话：" placeholder="" keyboardType="phone-pad" {...typed('urgent_phone')} />
        <FormRow title="配送工具：">
          <Radios>
            {[...CAR_TYPES].map(([type, name]) => (
              <Radio key={type} label={name} {...choice('car_type', type, NO_MODEL)} />
            ))}
          </Radios>
        </FormRow>
        <FormRow title="车型：" right={<RowLink onPress={isMotor ? chooseModel : chooseKind}>选择车型</RowLink>}>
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
        {button && <GuardedButton title={button} uploadTo={editing.submit} />}
      </Page>
    </ApplicantPage>
  )
}

const styles = StyleSheet.create({ page: { paddingHorizontal: SW(30), paddingBottom: SH(60) } })
