/*
 * One form serves both steps, and its `isOldProved` picks the request, the title, whether the
 * number can be edited and what follows a success. The first success empties the form for the new
 * number; the second updates the stored user and opens the screen afresh.
 */
import { StyleSheet, View } from 'react-native'
import { HomeApi } from '@/api/HomeApi'
import { Page } from '@/components/basics/Page'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { FormRow } from '@/components/forms/FormRow'
import { useEditForm } from '@/hooks/useEditForm'
import { useScreen } from '@/hooks/useScreen'
import { t } from '@/i18n'
import { CommonStyles } from '@/styles'
import { SH } from '@/utils/ScreenUtils'
import { CodeField, OwnPhoneField } from './fields'
import { changeUser } from './session'
import { SmsCodeButton } from './SmsCodeButton'
import { useSmsCode } from './useSmsCode'

/** Two steps, each with a code: the user proves the old number, then the new one. */
export default function ResetPhone({ phone: oldPhone = '' }: { phone?: string }) {
  const screen = useScreen()
  const { form, change, typed, submit } = useEditForm({
    empty: { phone: oldPhone, verify_code: '', isOldProved: false },
    // The first step sends the code alone; the old number is shown but isn't part of the request.
    save: ({ phone, verify_code, isOldProved }) =>
      isOldProved
        ? HomeApi.changeUserPhone({ new_phone: phone, verify_code })
        : HomeApi.verifyOldPhone({ verify_code }),
    // The flag still tells which step was submitted, because `askForNew` is what turns it true.
    after: () => (form.isOldProved ? finish(form.phone) : askForNew()),
  })
  const sms = useSmsCode(form.phone)

  // The button's state belongs to the code for the old number, so it is reset along with the
  // fields.
  function askForNew(): void {
    sms.reset()
    change({ phone: '', verify_code: '', isOldProved: true })
  }

  // The replacement starts at step one again, with the number just bound as the old one.
  function finish(phone: string): void {
    changeUser({ phone })
    screen.replace('ResetPhone', { phone })
  }

  return (
    <Page style={CommonStyles.boxPadding}>
      <FormRow title={form.isOldProved ? '请输入新手机号：' : '原手机号：'}>
        <OwnPhoneField placeholder="必填" editable={form.isOldProved} {...typed('phone')} />
      </FormRow>
      <FormRow title="验证码：" right={<SmsCodeButton {...sms} />}>
        <CodeField placeholder="必填" {...typed('verify_code')} />
      </FormRow>
      <View style={styles.foot}>
        <GuardedButton title={t('sure')} uploadTo={submit} />
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({ foot: { marginVertical: SH(80) } })
