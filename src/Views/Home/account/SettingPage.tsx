/*
 * Shows the user's profile and the rows for address, phone, linked WeChat and QQ accounts, updates
 * and leaving. Profile and phone come from two separate requests, so one can fail without the
 * other. A newly linked account reloads the profile, from which the rows learn that it is bound.
 * Logging out and deleting the account share one component and differ in the request they send;
 * both end in the same local `logOut`.
 */
import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { HomeApi } from '@/api/HomeApi'
import { Text } from '@/components/basics/Text'
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog'
import { SettingRow } from '@/components/lists/SettingRow'
import { Icon, Photo } from '@/components/media/Picture'
import { UpdateChecker, type UpdateCheckerHandle } from '@/components/update/UpdateChecker'
import { AppConfig } from '@/config/AppConfig'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { DeviceInfo } from '@/platform/DeviceInfo'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { SocialApp } from '@/platform/share/types'
import { socialAuth } from '@/platform/socialAuth'
import type { AuthApp } from '@/platform/socialAuth/types'
import { system } from '@/platform/system'
import { NavigationService } from '@/router/NavigationService'
import { keepAsker } from '@/router/screens'
import { useAppState } from '@/store/useAppState'
import { color, CommonStyles, look } from '@/styles'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { ApiEnvironmentDialog } from './ApiEnvironmentDialog'
import { authorise } from './authorise'
import { deleteAccount, endLogin, logOut } from './session'

/**
 * The two `is_bind_` fields may come as text or number, so they pass through `int` before the
 * comparison; 1 means bound.
 */
interface UserProfile {
  user_id: Id
  user_name: string
  user_pic: string
  is_bind_wx: Id
  is_bind_qq: Id
}

const { navigate } = NavigationService

/** Its rows work without the profile too: whoever can't reach the server can still look for an update. */
export default function SettingPage() {
  const profile = useLoad(() => CommonApi.userInfo<UserProfile>({}), [], { onReturn: true })
  const base = useLoad(() => HomeApi.getUserBaseInfo<{ phone: string }>(), [], { onReturn: true })
  const login = useAppState(({ LoginReducer }) => LoginReducer)
  // The checker is mounted below the list and does its work through this handle, which is null
  // until it is mounted.
  const checker = useRef<UpdateCheckerHandle>(null)
  const [showSelectPicker, setShowSelectPicker] = useState(false)
  // The stored number stands in while the request runs or after it has failed. `ResetPhone` gets
  // the same value as the old number to prove.
  const phone = base.data.phone ?? login.appUserInfo?.phone

  return (
    <View style={CommonStyles.greyContainer}>
      <ScrollView contentContainerStyle={styles.groups}>
        <Head {...profile.data} retry={profile.state === 'failed' ? profile.reload : undefined} />
        <View>
          <SettingRow title="地址管理" onPress={() => navigate('LocalECommerceAddressList', { comeType: 2 })} />
          <SettingRow title="更换手机号" value={phone} onPress={() => navigate('ResetPhone', { phone })} />
          {system === 'android' && <SettingRow title="推送通知设置" onPress={() => navigate('MsgManage')} />}
        </View>
        <View>
          <BindingRow {...WECHAT} isBound={int(profile.data.is_bind_wx) === 1} onBound={profile.reload} />
          <BindingRow {...QQ} isBound={int(profile.data.is_bind_qq) === 1} onBound={profile.reload} />
        </View>
        <View>
          <SettingRow
            title="检查更新"
            value={DeviceInfo.getVersion()}
            onPress={() => void checker.current?.checkVersion()}
          />
          {!AppConfig.IS_RELEASE && <SettingRow title="切换域名" onPress={() => setShowSelectPicker(true)} />}
        </View>
        <WayOut title="退出登录" question="确定退出登录吗？" send={endLogin} />
        {!login.appUploadStoreStatus && (
          <WayOut
            title="注销账号"
            question="注销账号将删除清空您的个人信息和账号数据，此操作将无法恢复，请您谨慎操作。"
            send={deleteAccount}
          />
        )}
      </ScrollView>
      <UpdateChecker ref={checker} needLatestVersionTip />
      {showSelectPicker && <ApiEnvironmentDialog clickCancel={() => setShowSelectPicker(false)} />}
    </View>
  )
}

// This screen loads again when the user is back from the editor; the others have to be told.
const edit = () => navigate('EditUserInfo', { refresh: () => emitEvent(AppEvents.UPDATE_USERINFO) })

/**
 * All fields are optional because the profile is empty until it has loaded. A `retry` is passed
 * only after a failed load, and its presence swaps name and ID for the line that loads again.
 */
const Head = ({ user_pic, user_name, user_id, retry }: Partial<UserProfile> & { retry?(): void }) => (
  <View style={styles.head}>
    <Photo uri={user_pic} name={user_name} style={styles.avatar} />
    {retry ? (
      <Pressable role="button" style={styles.names} onPress={retry}>
        <Text style={look.hint}>加载失败，点此重试</Text>
      </Pressable>
    ) : (
      <View style={styles.names}>
        <Text numberOfLines={1} style={look.heading}>
          {user_name}
        </Text>
        {user_id !== undefined && <Text style={look.hint}>ID: {user_id}</Text>}
      </View>
    )}
    <Pressable role="button" hitSlop={SW(24)} style={styles.edit} onPress={edit}>
      <Icon picture="/common/edit.png" width={28} />
      <Text style={look.secondary}>{t('edit')}</Text>
    </Pressable>
  </View>
)

/**
 * The numbers must agree with those that `handleLogin` passes to `BindPhone`: 1 for WeChat, 2 for
 * QQ.
 */
const WECHAT = { name: '微信', app: SocialApp.WeChat, bind: CommonApi.addUserBindWechat, phoneType: 1 } as const
const QQ = { name: 'QQ', app: SocialApp.QQ, bind: CommonApi.addUserBindQQ, phoneType: 2 } as const

interface BindingProps {
  name: string
  app: AuthApp
  /**
   * Typed after the QQ request, so the WeChat one has to accept the same fields.
   */
  bind: typeof CommonApi.addUserBindQQ
  /** The `type` of `BindPhone`. */
  phoneType: 1 | 2
  isBound: boolean
  onBound(): void
}

/**
 * Links an account for the first time or anew: the app's grant is fetched first, then sent to the
 * server, and the answer decides between success and binding a phone.
 */
function BindingRow({ name, app, bind, phoneType, isBound, onBound }: BindingProps) {
  const act = useAction()
  const bindAnew = () =>
    act(
      async () => {
        if (isBound && system === 'ios') toast(`您已经绑定${name}了！`)
        else if (isBound) await keepAsker(socialAuth.deleteOauth(app))
        // Without a grant the user has already been told why by `authorise`, and the `&&` below
        // then keeps the bind request from being sent.
        const grant = await authorise(app)
        // 1 asks for a first binding, 2 for replacing one. The grant is spread after these fields,
        // so a key of the same name in it would win.
        const fields = { type: isBound ? 2 : 1, system_version: system }
        return grant && bind<{ is_bind_phone?: Id; user_id: Id }>({ ...fields, ...grant })
      },
      ({ data }) => {
        // A 2 here, as number or text, sends the user on to bind a phone. The row then neither
        // reports success nor reloads the profile, which happens when the user returns to this
        // page.
        if (int(data?.is_bind_phone) === 2) return navigate('BindPhone', { user_id: data.user_id, type: phoneType })
        toast('绑定成功')
        onBound()
      },
    )
  return <SettingRow title={`绑定${name}`} value={isBound ? '重新绑定' : '去绑定'} onPress={bindAnew} />
}

/** The question stays while the server refuses. */
function WayOut({ title, question, send }: { title: string; question: string; send: typeof endLogin }) {
  // Pressing the row merely opens the question; the request goes out once the user confirms.
  const [isAsking, setIsAsking] = useState(false)
  const act = useAction()
  // `send` ends the login at the server and the callback clears it on the phone. That order
  // matters: `logOut` forgets the user, so running it before the server has agreed would leave a
  // login open there.
  const bowOut = () =>
    act(send, () => {
      // The question is closed first, since `logOut` then restarts the navigation at the login
      // screen.
      setIsAsking(false)
      logOut()
    })
  return (
    <>
      <Pressable role="button" style={styles.wayOut} onPress={() => setIsAsking(true)}>
        <Text style={look.body}>{title}</Text>
      </Pressable>
      <ConfirmDialog
        modalVisible={isAsking}
        title={question}
        cancleText="取消"
        sureText={t('sure')}
        clickSure={bowOut}
        clickCancel={() => setIsAsking(false)}
      />
    </>
  )
}

/**
 * The avatar's radius of 60 is half its side of 120, which makes it a circle. `names` takes the
 * width left between it and the edit button.
 */
const styles = StyleSheet.create({
  groups: { gap: SW(20), paddingBottom: SW(60) },
  head: { ...CommonStyles.flexCenter, gap: SW(24), padding: SW(30), backgroundColor: color.white },
  avatar: { width: SW(120), height: SW(120), borderRadius: SW(60) },
  names: { flex: 1, minWidth: 0, alignSelf: 'stretch', justifyContent: 'center', gap: SW(8) },
  edit: { ...CommonStyles.flexCenter, gap: SW(8) },
  wayOut: { alignItems: 'center', justifyContent: 'center', height: SH(94), backgroundColor: color.white },
})
