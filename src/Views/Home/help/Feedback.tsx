import { StyleSheet, View } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { Page } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { CountedTextArea } from '@/components/forms/CountedTextArea'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { useEditForm } from '@/hooks/useEditForm'
import { t } from '@/i18n'
import { CommonStyles, look } from '@/styles'
import { SH } from '@/utils/ScreenUtils'

export default function Feedback() {
  const { typed, pictures, submit } = useEditForm({
    empty: { val: '', imageList: [] as string[] },
    save: ({ val, imageList }) =>
      CommonApi.addUserFeedback({ feedback_content: val, feedback_pic: imageList.join(',') }),
  })

  return (
    <Page style={CommonStyles.boxPadding}>
      <Text role="heading" style={look.heading}>
        {t('Feedback')}
      </Text>
      <View style={styles.panel}>
        <CountedTextArea title="输入意见……" maxLength={200} {...typed('val')} />
      </View>
      <Text role="heading" style={look.heading}>
        添加图片
      </Text>
      <View style={styles.pictures}>
        <MultiImageUploader numShow {...pictures('imageList')} />
      </View>
      <GuardedButton title={t('sure')} uploadTo={submit} />
    </Page>
  )
}

const styles = StyleSheet.create({
  panel: { marginTop: SH(24), marginBottom: SH(40) },
  pictures: { marginTop: SH(24), marginBottom: SH(80) },
})
