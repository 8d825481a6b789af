import { StyleSheet, View } from 'react-native'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { Page } from '@/components/basics/Page'
import { FormPlaceholder } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { FormPart } from '@/components/forms/FormPart'
import { FormRow } from '@/components/forms/FormRow'
import { NumberRow } from '@/components/forms/NumberRow'
import { Radio, Radios } from '@/components/forms/Radio'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { useEditForm } from '@/hooks/useEditForm'
import { useShellTitle } from '@/hooks/useShellTitle'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { isOfPastDay, type HealthReport } from './HealthReport'

/** A courier's report of today, new or corrected, or an older one to be read. */
export default function AddDeliveryHealthyLog({ id = '' }: { id?: Id }) {
  const editing = useEditForm(
    {
      empty: {
        temperature: '',
        is_nuclein: '' as Id,
        is_vaccine: '' as Id,
        health_code: [] as string[],
        create_time: '',
      },
      load: id === '' ? undefined : () => DeliverOrderApi.getHealthInfo<HealthReport>({ id }),
      toForm: ({ health_code, ...report }) => ({ ...report, health_code: health_code ? [health_code] : [] }),
      save: ({ temperature, is_nuclein, is_vaccine, health_code: [health_code = ''] }) =>
        DeliverOrderApi.addTodayHealth({ temperature, is_nuclein, is_vaccine, health_code }),
    },
    [id],
  )
  const { form, typed, choice, pictures, submit } = editing
  const isPast = isOfPastDay(form.create_time)
  useShellTitle(isPast ? '查看健康情况' : undefined)

  return (
    <Page {...editing} skeleton={<FormPlaceholder />} style={styles.page}>
      <NumberRow title="体温：" placeholder="请输入体温（℃）" {...typed('temperature')} />
      <FormRow title="是否核酸检测：">
        <Radios>
          <Radio label="是" {...choice('is_nuclein', 1)} />
          <Radio label="否" {...choice('is_nuclein', 2)} />
        </Radios>
      </FormRow>
      <FormRow title="是否接种疫苗：">
        <Radios>
          <Radio label="是" {...choice('is_vaccine', 1)} />
          <Radio label="否" {...choice('is_vaccine', 2)} />
        </Radios>
      </FormRow>
      <FormPart title="健康码截图：">
        <MultiImageUploader maxLength={1} {...pictures('health_code')} />
      </FormPart>
      <Text style={[look.hint, styles.promise]}>我已承诺当前信息如实填写，如有虚假，愿追究我法律责任。</Text>
      <View style={styles.save}>
        <GuardedButton
          title="保存"
          color={isPast ? color.btnBorderColor : undefined}
          uploadTo={() => isPast || submit()}
        />
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: SW(30) },
  promise: { color: color.orange },
  save: { marginVertical: SH(60) },
})
