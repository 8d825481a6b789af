/*
 * Shows the application that the user has handed in, from the facts and the introduction to the
 * certificates and the voice. One load feeds the whole page and runs again on return, so changes
 * made in the form appear here afterwards. The voice player is set up from the loaded sound and
 * passed down to the bar that draws it. The button at the end opens the form that is also used for
 * a first application, this time as an edit.
 */
import { StyleSheet, View } from 'react-native'
import { ProServiceApi } from '@/api/ProServiceApi'
import { DetailPart, DetailSkeleton, Facts } from '@/components/basics/DetailPart'
import { Page } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { PictureStrip } from '@/components/media/PictureStrip'
import { useVoice } from '@/components/media/useVoice'
import { useLoad } from '@/hooks/useLoad'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { SH, ST } from '@/utils/ScreenUtils'
import type { ProviderEntryRecord } from './ProviderEntry'
import { VoicePlayBar } from './VoicePlayBar'

/** What the user has handed in to be an expert. */
export default function EntryDetails() {
  const entry = useLoad(() => ProServiceApi.getApplyServiceInfo<ProviderEntryRecord>(), [], { onReturn: true })
  // Read on the first render too, before there is an answer, so its fields can still be missing.
  // That is why the code below falls back to '' and [].
  const known = entry.data
  const classify_name = known.classify_name ?? ''
  const voice = useVoice(known.sound_src)
  // `isEdit` makes the form load the stored record and save it through `editService`. Without it
  // the form would open empty and hand in a new application.
  const edit = () =>
    NavigationService.navigate('ProfessionalServicesInformationFilling', {
      classify_id: known.classify_id ?? '',
      classify_name,
      isEdit: true,
    })

  return (
    <Page {...entry} skeleton={<DetailSkeleton />}>
      <DetailPart title={`入驻类型：${classify_name}`}>
        <Facts
          facts={[
            ['姓名：', known.user_name],
            ['执业年限：', known.employment_name],
            ['所在地区：', known.address_info],
            ['擅长领域：', known.field_name],
            ['职务职称：', known.position_name],
            ['教育背景：', known.education_name],
            ['任职单位：', known.company_name],
          ]}
        />
      </DetailPart>
      <DetailPart title="个人简介">
        <Text style={[look.body, styles.words]}>{known.desc}</Text>
      </DetailPart>
      <DetailPart title="证件图片" hint="(蓝底、像素不低于1000*1000)">
        {!!known.certificates_pic && <PictureStrip title="证件图片" pictures={[known.certificates_pic]} />}
      </DetailPart>
      <DetailPart title="资质证书">
        <PictureStrip title="资质证书" pictures={(known.certificates_list ?? []).map(({ pic }) => pic)} />
      </DetailPart>
      <DetailPart title="录音" hint="(60秒以内)">
        <VoicePlayBar voice={voice} sound_time={known.sound_time} />
      </DetailPart>
      <View style={styles.edit}>
        <GuardedButton title="编辑资料" uploadTo={edit} />
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({
  words: { lineHeight: ST(40) },
  edit: { marginVertical: SH(60) },
})
