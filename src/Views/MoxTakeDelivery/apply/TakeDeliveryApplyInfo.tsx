import { StyleSheet, View } from 'react-native'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { Page } from '@/components/basics/Page'
import { FormPlaceholder } from '@/components/basics/Placeholders'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { FormRow } from '@/components/forms/FormRow'
import { Licences, VehiclePhotos } from '@/components/upload/VehiclePictures'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { SH, SW } from '@/utils/ScreenUtils'
import { int } from '@/utils/values'
import { CarType } from '../codes'
import { VehicleRows } from '../components/VehicleRows'
import { ApplicantPage } from './ApplicantPage'
import type { CarrierApplication } from './CarrierApplication'

/** What somebody has handed in to become a courier. */
export default function TakeDeliveryApplyInfo() {
  const application = useLoad(() => DeliverOrderApi.applyInfo<CarrierApplication>(), [], { onReturn: true })
  const { data } = application
  return (
    <ApplicantPage title={t('applyInfo')}>
      <Page {...application} skeleton={<FormPlaceholder />} style={styles.page}>
        <FormRow title="紧急联系人：">{data.urgent_user_name}</FormRow>
        <FormRow title="紧急联系人电话：">{data.urgent_phone}</FormRow>
        <VehicleRows vehicle={data} />
        {int(data.car_type) === CarType.motor && (
          <>
            <FormRow title="车牌号：">{data.plate_number}</FormRow>
            <Licences pictures={data} />
          </>
        )}
        <VehiclePhotos pictures={data} />
        <View style={styles.edit}>
          <GuardedButton title="编辑资料" uploadTo={() => NavigationService.navigate('TdSubmitApply', { isEdit: 1 })} />
        </View>
      </Page>
    </ApplicantPage>
  )
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: SW(30) },
  edit: { marginTop: SH(36), marginBottom: SH(60) },
})
