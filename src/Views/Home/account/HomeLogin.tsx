/*
 * Lets a user log in by SMS code, by the carriers' one-tap login, or through QQ or WeChat. The
 * login buttons, and the submit key of the code field, lead into `selectType`, which checks the
 * fields for a code login, gets the agreement and then calls the matching function of `logins`.
 * Three of the four kinds finish within that call. The one-tap login only starts there: its result
 * arrives at the listener that `useLoginDuties` keeps while the screen is mounted. What happens
 * after an accepted login, such as leaving this screen, is not decided here.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { refusalOf } from '@/api/client/ApiClient'
import { Text } from '@/components/basics/Text'
import { PictureButton } from '@/components/buttons/PictureButton'
import { confirm } from '@/components/dialogs/confirm'
import { Icon } from '@/components/media/Picture'
import { AppConfig } from '@/config/AppConfig'
import { useScreen } from '@/hooks/useScreen'
import { backKey } from '@/platform/backKey'
import { oneTap } from '@/platform/oneTap'
import { exitOnSecondPress, toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { push } from '@/platform/push'
import { SocialApp } from '@/platform/share/types'
import { system } from '@/platform/system'
import { NavigationService, type OpenScreen } from '@/router/NavigationService'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { useAppState } from '@/store/useAppState'
import { track } from '@/store/track'
import { color, CommonStyles, look } from '@/styles'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { ApiEnvironmentDialog } from './ApiEnvironmentDialog'
import { CodeField, OwnPhoneField } from './fields'
import { codeLogin, phoneLogin, socialLogin, takeOneTapResult } from './logins'
import { SmsCodeButton } from './SmsCodeButton'
import { checkValidate, useSmsCode } from './useSmsCode'

/**
 * 'QQ' and 'WeChat' double as keys of `SocialApp` in `selectType`, so renaming one here breaks
 * that lookup.
 */
type LoginKind = 'code' | 'oneTap' | 'QQ' | 'WeChat'

/**
 * The component itself doesn't read `instead`. The session code takes it from the route's params
 * to reopen that screen after the login.
 */
interface Props {
  source_page_title_login?: string
  /** Of the screen that has nothing to show without a login, and whose place this one has taken. */
  instead?: OpenScreen
}

export default function HomeLogin({ source_page_title_login = '' }: Props) {
  // While this flag is falsy only the code login is drawn. The settings page reads the same flag
  // the other way round: there a truthy value hides the row for deleting the account.
  const offersAllKinds = useAppState((state) => state.LoginReducer.appUploadStoreStatus)
  const [phone, setPhone] = useState('')
  const [verify_code, setCode] = useState('')
  const [isAgree, changeAgreement] = useState(false)
  // Serves the look of the two login buttons only. `selectType` goes by its argument, since this
  // state still holds the former kind during the call that sets it.
  const [clickType, setClickType] = useState<LoginKind>('code')
  const [showSelectPicker, setShowSelectPicker] = useState(false)
  // The hook gets the phone as it stands at each render, so a code is asked for the number now in
  // the field. Both outcomes go to one tracking event and differ in its value.
  const sms = useSmsCode(phone, {
    check: checkValidate,
    onAnswer: (isSent) => track('KX_Event_GetCode', { KX_Key_GetCodeResult: isSent ? '获取成功' : '获取失败' }),
  })
  useLoginDuties(source_page_title_login)

  // The order matters: empty fields are reported before the agreement is asked for, and nothing is
  // sent to a login service before the user has agreed.
  async function selectType(kind: LoginKind) {
    setClickType(kind)
    // Only the code login needs the fields. The phone comes first: with both empty, or with just a
    // code typed, the toast asks for the phone; with a phone and no code it asks for the code.
    if (kind === 'code' && !(phone && verify_code)) return toast(phone ? '请输入验证码' : '请输入手机号')
    // A ticked box skips the dialog. Declining ends the attempt and leaves the box as it was.
    if (!isAgree && !(await confirm('请先阅读并同意《Ovani服务协议》', { cancleText: '取消', sureText: '确定' })))
      return
    // Agreeing in the dialog ticks the box as well, so another attempt after a refused code
    // doesn't ask again.
    changeAgreement(true)
    // Resolves once the one-tap login has been started, not when the user is logged in.
    if (kind === 'oneTap') return phoneLogin()
    if (kind !== 'code') return socialLogin(SocialApp[kind])
    // By now `codeLogin` has dealt with the answer itself, by logging in or by telling the user
    // what went wrong. Just the code field is left to look after.
    const answer = await codeLogin({ phone, verify_code })
    if (refusalOf(answer) !== undefined) setCode('') // or the next one would be added to it
  }

  // The notice gets the setter along with the current value, so it can change the box on this
  // screen. `isAgree` is a snapshot from the moment of the press.
  const jumpNotice = (type: number, name: string) =>
    NavigationService.navigate('NoticeIssue', { isAgree, type, name, changeAgreement })

  // The background picture is positioned absolutely and takes no room, so the content's top
  // padding places the card: 434 down on a picture 820 high, which makes them overlap. With
  // "handled", a press on a button works at once while the keyboard is open, instead of merely
  // closing it.
  return (
    <View style={styles.page}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={[CommonStyles.clippedAside, styles.content]}
      >
        <Icon picture="/home/loginBg.png" width={750} height={820} resizeMode="cover" style={styles.sky} />
        <View style={styles.card}>
          <View style={styles.logo}>
            <Icon picture="/home/logo.png" width={168} style={styles.round} />
          </View>
          <View style={styles.row}>
            <Icon picture="/home/loginPhone.png" width={34} />
            <OwnPhoneField style={styles.field} value={phone} onChangeText={setPhone} />
          </View>
          <View style={styles.row}>
            <Icon picture="/home/loginCode.png" width={34} />
            <CodeField
              style={styles.field}
              value={verify_code}
              onChangeText={setCode}
              onSubmitEditing={() => selectType('code')}
            />
            <SmsCodeButton {...sms} />
          </View>
          <View style={styles.agreement}>
            <Pressable
              role="checkbox"
              aria-label="我已阅读并同意"
              aria-checked={isAgree}
              hitSlop={SW(28)}
              style={styles.tick}
              onPress={() => changeAgreement(!isAgree)}
            >
              <Icon picture={isAgree ? '/zorGroup/selected.png' : '/zorGroup/noSelect.png'} width={30} />
            </Pressable>
            <Text style={[look.secondary, styles.terms]}>
              我已阅读并同意
              <Text role="link" style={styles.link} onPress={() => jumpNotice(6, 'Ovani服务协议')}>
                《Ovani服务协议》
              </Text>
              及
              <Text role="link" style={styles.link} onPress={() => jumpNotice(9, '')}>
                《隐私协议》
              </Text>
            </Text>
          </View>
          <LoginButton title="登录" isFilled={clickType === 'oneTap'} onPress={() => selectType('code')} />
          {offersAllKinds && (
            <LoginButton title="手机号一键登录" isFilled={clickType === 'code'} onPress={() => selectType('oneTap')} />
          )}
        </View>
        {offersAllKinds && (
          <View style={styles.others}>
            <View style={styles.divider}>
              <View style={styles.line} />
              <Text style={look.hint}>使用第三方账号登录</Text>
              <View style={styles.line} />
            </View>
            <View style={styles.apps}>
              <PictureButton
                label="QQ登录"
                picture="/zorGroup/qq_logo.png"
                width={92}
                onPress={() => selectType('QQ')}
              />
              <PictureButton
                label="微信登录"
                picture="/zorGroup/wechat_logo.png"
                width={92}
                onPress={() => selectType('WeChat')}
              />
            </View>
          </View>
        )}
      </ScrollView>
      {!AppConfig.IS_RELEASE && (
        <Pressable role="button" style={styles.environment} onPress={() => setShowSelectPicker(true)}>
          <Text style={look.link}>切换域名</Text>
        </Pressable>
      )}
      {showSelectPicker && <ApiEnvironmentDialog clickCancel={() => setShowSelectPicker(false)} />}
    </View>
  )
}

function useLoginDuties(source: string) {
  const screen = useScreen()
  // An effect event sees the current `source` without being a dependency, so the opening is
  // tracked once per mount even if the source changes.
  const trackOpening = useEffectEvent(() => track('KX_Event_IntoLogin', { KX_Key_SourcePage: source }))

  useEffect(() => {
    trackOpening()
    // The token goes to the store when the push service hands it over, which may be after this
    // effect has finished.
    push.appInfo((token) => AppStore.dispatch(AppActions.setDeviceToken(token)))
    // What `onResult` returns becomes the effect's cleanup, so the listener goes with the screen.
    return oneTap.onResult(takeOneTapResult)
  }, [])

  useEffect(() => {
    // After a logout the screens beneath are those of the user who has left.
    if (system !== 'android' || source !== '设置') return
    // The comma expression runs the exit prompt and then yields true. If another screen lies on
    // top, such as a notice, the result is false and no prompt runs. The source compared above is
    // the exact title that `logOut` passes, so the two strings must change together.
    return backKey.onPress(() => screen.isOnTop() && (exitOnSecondPress(), true))
  }, [screen, source])
}

const LoginButton = ({ title, isFilled, onPress }: { title: string; isFilled: boolean; onPress(): void }) => (
  <Pressable
    role="button"
    style={({ pressed }) => [styles.button, isFilled && styles.filled, pressed && styles.pressed]}
    onPress={onPress}
  >
    <Text style={[look.heading, { color: isFilled ? color.white : color.themeColor }]}>{title}</Text>
  </Pressable>
)

/**
 * Opacity, offset and radius shape the shadow on iOS, while Android draws its own from
 * `elevation`. A change to the look therefore needs both.
 */
const floating = (shadowColor: string, shadowOpacity: number) => ({
  shadowColor,
  shadowOpacity,
  shadowOffset: { width: 0, height: SW(12) },
  shadowRadius: SW(28),
  elevation: 4,
})

/**
 * Several numbers depend on each other. The logo is 168 wide with a padding of 10 on each side,
 * 188 in all; half of that, 94, is both its radius, which makes it round, and the negative margin
 * that lifts its centre onto the card's upper edge. The picture inside is rounded by 84, half of
 * 168. In the same way the button's radius of 38 is half its height of 76.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  content: { flexGrow: 1, paddingTop: SW(434) },
  sky: { position: 'absolute', top: 0 },
  card: {
    ...floating('#0A6C80', 0.1),
    marginHorizontal: SW(30),
    paddingHorizontal: SW(40),
    paddingBottom: SH(20),
    borderRadius: SW(24),
    backgroundColor: color.white,
  },
  logo: {
    ...floating(color.themeColor, 0.16),
    alignSelf: 'center',
    marginTop: -SW(94),
    marginBottom: SH(24),
    padding: SW(10),
    borderRadius: SW(94),
    backgroundColor: color.white,
  },
  round: { borderRadius: SW(84) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(24),
    height: SH(88),
    borderBottomWidth: 1,
    borderBottomColor: color.borderBottomColor,
  },
  field: { alignSelf: 'stretch', fontSize: ST(32) },
  agreement: { flexDirection: 'row', alignItems: 'center', minHeight: SH(94) },
  tick: { marginRight: SW(14) },
  // The last bracket is half empty, and may reach into the card's margin.
  terms: { flex: 1, marginRight: -SW(30), paddingVertical: SH(20) },
  link: { color: color.themeColor, fontWeight: '700' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    height: SH(76),
    marginBottom: SH(24),
    borderWidth: 1,
    borderColor: color.themeColor,
    borderRadius: SH(38),
  },
  filled: { ...floating(color.themeColor, 0.3), backgroundColor: color.themeColor },
  pressed: { opacity: 0.7 },
  others: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SH(36),
    paddingTop: SH(80),
    paddingBottom: SH(40),
  },
  divider: { flexDirection: 'row', alignItems: 'center', gap: SW(24) },
  line: { width: SW(100), height: 1, backgroundColor: color.borderGray },
  apps: { flexDirection: 'row', gap: SW(108) },
  environment: { position: 'absolute', right: 0, bottom: SH(40), padding: SW(30) },
})
