/*
 * Binds a phone number to an account that came from another service's login, then logs in with the
 * user the server returns. The form holds phone, code and agreement; the code button works on the
 * phone typed there, and the main button submits the form. After a successful binding the screen
 * leaves first and logs in second.
 */
import { StyleSheet, View } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { Page } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { RoundButton } from '@/components/buttons/RoundButton'
import { Icon } from '@/components/media/Picture'
import { useEditForm } from '@/hooks/useEditForm'
import { Pressable } from '@/platform/Pressable'
import { system } from '@/platform/system'
import { NavigationService } from '@/router/NavigationService'
import type { AppUserInfo } from '@/store/slices/login'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { CodeField, OwnPhoneField } from './fields'
import { logInAfterBinding } from './session'
import { SmsCodeButton } from './SmsCodeButton'
import { checkValidate, useSmsCode } from './useSmsCode'

interface Props {
  /**
   * The account to bind, sent along with the phone and the code.
   */
  user_id: Id
  /** Where the account comes from: 1 WeChat, 2 QQ. */
  type: 1 | 2
}

export default function BindPhone({ user_id, type }: Props) {
  // The two endpoints get the same fields, so `type` matters only here. The method is called
  // without its object later and mustn't rely on `this`.
  const bind = type === 1 ? CommonApi.addBindPhone : CommonApi.addQQBindPhone
  // The agreement starts as given, so its rule can fail only after the user has unticked it. The
  // phone has no rule in this list, as `save` checks it.
  const { form, change, typed, submit } = useEditForm({
    empty: { phone: '', verify_code: '', isAgree: true },
    rules: [
      [({ isAgree }) => isAgree, '请阅读并同意《Ovani服务协议》'],
      [({ verify_code }) => verify_code, '请输入验证码'],
    ],
    // When `checkValidate` refuses the phone, the `&&` stops here: nothing is sent, and `save`
    // yields that refusal in place of an answer.
    save: async ({ phone, verify_code }) =>
      checkValidate(phone) && bind<AppUserInfo>({ user_id, phone, verify_code, system_version: system }),
    after({ data }, leave) {
      leave() // the settings lead here without the login, which would close it
      // The binding's answer already carries the user's data, so no separate login request is made
      // here.
      logInAfterBinding(data)
    },
  })
  const { phone, isAgree } = form
  // Uses the same check as saving, so a phone that may ask for a code is also one that may be
  // submitted.
  const sms = useSmsCode(phone, { check: checkValidate })
  // Used by the tick box and also handed to the notice screen, which can thereby change the
  // agreement in this form.
  const changeAgreement = (isAgree: boolean) => change({ isAgree })
  // `isAgree` goes over as it is at the tap; later changes on the notice screen come back only
  // through the callback.
  const jumpNotice = () =>
    NavigationService.navigate('NoticeIssue', { isAgree, type: 6, name: 'Ovani服务协议', changeAgreement })

  return (
    <Page style={styles.page}>
      <Text role="heading" style={look.title}>
        绑定您的手机号
      </Text>
      <Text style={[look.hint, styles.reason]}>为了您的账户安全请及时绑定手机</Text>
      <View style={styles.row}>
        <OwnPhoneField style={styles.field} {...typed('phone')} />
      </View>
      <View style={styles.row}>
        <CodeField style={styles.field} {...typed('verify_code')} />
        <SmsCodeButton {...sms} />
      </View>
      <View style={styles.agreement}>
        <Pressable
          role="checkbox"
          aria-label="同意协议"
          aria-checked={isAgree}
          style={styles.tick}
          onPress={() => changeAgreement(!isAgree)}
        >
          <Icon picture={`/scondHandMarket/${isAgree ? 'isAgree' : 'disAgree'}.png`} width={32} />
        </Pressable>
        <Pressable role="link" style={styles.notice} onPress={jumpNotice}>
          <Text style={look.secondary}>
            我已阅读并同意<Text style={styles.name}>《Ovani服务协议》</Text>
          </Text>
        </Pressable>
      </View>
      <RoundButton title="确认绑定" btnHeight={SH(88)} textSize={32} sure={submit} />
    </Page>
  )
}

/**
 * The tick's padding of 28 enlarges the area that can be tapped. The negative margin of the same
 * size takes it back on the left, so the icon still lines up with the fields.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: SW(60), paddingTop: SH(72) },
  reason: { marginTop: SH(12), marginBottom: SH(48) },
  row: { ...CommonStyles.borderLine_1px, flexDirection: 'row', alignItems: 'center' },
  field: { height: SH(100) },
  agreement: { flexDirection: 'row', alignItems: 'center', marginTop: SH(8), marginBottom: SH(48) },
  tick: { padding: SW(28), paddingRight: SW(14), marginLeft: -SW(28) },
  notice: { paddingVertical: SW(28) },
  name: { color: color.themeColor, fontWeight: '700' },
})
