import { StyleSheet, View } from 'react-native'
import { LocalInformationApi } from '../../../api/LocalInformationApi'
import { Page } from '../../../components/basics/Page'
import { ProfileHead } from '../../../components/basics/Profile'
import { SectionTitleLine } from '../../../components/basics/SectionTitleLine'
import { IconMenuGrid, type MenuEntry } from '../../../components/lists/IconMenuGrid'
import { useAction } from '../../../hooks/useAction'
import { useLoad } from '../../../hooks/useLoad'
import { visit } from '../../../hooks/visit'
import { t } from '../../../i18n'
import { toast } from '../../../platform/overlays'
import { NavigationService } from '../../../router/NavigationService'
import { AppActions } from '../../../store/AppActions'
import { AppStore } from '../../../store/AppStore'
import { color } from '../../../styles'
import { SW } from '../../../utils/ScreenUtils'
import { Storage } from '../../../utils/Storage'
import { isOne, type Id } from '../../../utils/values'

const { navigate } = NavigationService

interface NewsUser {
  user_pic: string
  user_name: string
  user_id: Id
  /** 1: the server knows an authority's account for which this user acts. */
  government_is_login: Id
}

// prettier-ignore
const MENU: MenuEntry[] = [
  { title: t('replyToMe'), icon: '/zorGroup/replyToMe.png', imgWidth: 72, imgHeight: 58, onPress: () => navigate('InformationMyComment', { type: 1 }) },
  { title: t('myCollection'), icon: '/zorGroup/myCollect.png', imgWidth: 65.6, imgHeight: 54.2, onPress: () => navigate('MyCollection') },
  { title: t('myAttention'), icon: '/zorGroup/myLike.png', imgWidth: 69.6, imgHeight: 59.8, onPress: () => navigate('InformationAttention') },
  { title: '我评论的', icon: '/zorGroup/commentToMe.png', imgWidth: 63.6, imgHeight: 63.6, onPress: () => navigate('InformationMyComment', { type: 2 }) },
  { title: t('myLike'), icon: '/LocalInformation/myLike.png', imgWidth: 60, imgHeight: 60, onPress: () => navigate('MyLike') },
]
// prettier-ignore
const TIP_OFF: MenuEntry = { title: t('brokeNews'), icon: '/LocalInformation/brokeNews.png', imgWidth: 68, imgHeight: 60, onPress: () => navigate('BrokeNews') }

export default function LocalInformationUser() {
  const me = useLoad(() => LocalInformationApi.userInfo<NewsUser>(), [], { onReturn: true })
  const tipOffs = useLoad(() => LocalInformationApi.getIsStartBrokeNews<{ is_start_broke_news: Id }>(), [])
  const reload = () => [me, tipOffs].forEach((one) => one.reload())
  return (
    <Page reload={reload} isReloading={me.isReloading}>
      <ProfileHead ground="/zorGroup/userBackground.png" me={me} line={`ID：${me.data.user_id}`} />
      <SectionTitleLine title="动态管理" />
      <IconMenuGrid managerList={isOne(tipOffs.data.is_start_broke_news) ? [...MENU, TIP_OFF] : MENU} />
      <View style={styles.gap} />
      <SectionTitleLine title={t('authoritativeRelease')} />
      <AuthorityMenu
        isSignedIn={isOne(me.data.government_is_login)}
        onSignedOut={() => me.patch({ government_is_login: 2 })}
      />
    </Page>
  )
}

const account = () => AppStore.getState().LoginReducer.governmentId

function AuthorityMenu({ isSignedIn, onSignedOut }: { isSignedIn: boolean; onSignedOut(): void }) {
  const act = useAction()
  const signIn = () => navigate('LoginLocaInformation')

  /** The server remembers a sign-in for longer than the app, which then can't say for whom it publishes. */
  const publish = () =>
    act(async () => {
      if (!account()) await visit(signIn)
      if (account()) navigate('AuthorityReleaseList')
    })

  const signOut = () =>
    act(LocalInformationApi.loginOut, ({ msg }) => {
      toast(msg)
      void Storage.save('governmentId', 0)
      AppStore.dispatch(AppActions.saveGovernmentId(0))
      onSignedOut()
    })

  const entry = (title: string, icon: string, isShow: boolean, onPress: () => void) => ({
    ...{ title, icon, isShow, onPress },
    ...{ imgWidth: 56, imgHeight: 56 },
  })
  return (
    <IconMenuGrid
      managerList={[
        entry(t('login'), '/zorGroup/loginIcon.png', !isSignedIn, signIn),
        entry('发布', '/LocalInformation/uploadIcon.png', isSignedIn, publish),
        entry('退出', '/zorGroup/loginOutIcon.png', isSignedIn, signOut),
      ]}
    />
  )
}

const styles = StyleSheet.create({ gap: { height: SW(12), backgroundColor: color.inputBackground } })
