/*
 * Shows the user's profile with two menus: one for what the user has done, and one for the
 * authority's account. `me` and `tipOffs` are loaded apart, so that either can arrive first.
 * `government_is_login` from `me` decides which entries of the second menu are on show. Signing in
 * happens on another screen, while signing out happens here and is written back into `me`.
 */
import { StyleSheet, View } from 'react-native'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { Page } from '@/components/basics/Page'
import { ProfileHead } from '@/components/basics/Profile'
import { SectionTitle } from '@/components/basics/SectionTitle'
import { IconMenuGrid, type MenuEntry } from '@/components/lists/IconMenuGrid'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'
import { actFor, openReleases } from '../authority/account'

/**
 * Called without its object from here on, so `navigate` must not depend on `this`.
 */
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
  // Loads again when the user returns, because the login screen may have changed
  // `government_is_login` in the meantime.
  const me = useLoad(() => LocalInformationApi.userInfo<NewsUser>(), [], { onReturn: true })
  // The entry for tip-offs joins the menu once this answer says 1; until then the plain `MENU` is
  // drawn.
  const tipOffs = useLoad(() => LocalInformationApi.getIsStartBrokeNews<{ is_start_broke_news: Id }>(), [])
  // A pull reloads both answers, but the page shows itself as reloading for `me` alone.
  const reload = () => [me, tipOffs].forEach((one) => one.reload())
  return (
    <Page reload={reload} isReloading={me.isReloading}>
      <ProfileHead ground="/zorGroup/userBackground.png" me={me}>
        ID：{me.data.user_id}
      </ProfileHead>
      <SectionTitle leftTitle="动态管理" />
      <IconMenuGrid managerList={isOne(tipOffs.data.is_start_broke_news) ? [...MENU, TIP_OFF] : MENU} />
      <View style={styles.gap} />
      <SectionTitle leftTitle={t('authoritativeRelease')} />
      <AuthorityMenu
        isSignedIn={isOne(me.data.government_is_login)}
        onSignedOut={() => me.patch({ government_is_login: 2 })}
      />
    </Page>
  )
}

/**
 * With `government_is_login` 1 the entries for publishing and leaving are on show and the login is
 * not; with 2 it is the other way round.
 */
function AuthorityMenu({ isSignedIn, onSignedOut }: { isSignedIn: boolean; onSignedOut(): void }) {
  const act = useAction()
  // What the app holds is changed in the answer's callback, so the menu stays signed in until the
  // server has replied. `onSignedOut` then patches 2 into `me`, which turns the menu round without
  // another request.
  const signOut = () =>
    act(LocalInformationApi.loginOut, ({ msg }) => {
      toast(msg)
      actFor(0)
      onSignedOut()
    })

  // `isShow` is a field of the entry, so the three keep one fixed order and each states its own
  // condition.
  const entry = (title: string, icon: string, isShow: boolean, onPress: () => void) => ({
    title,
    icon,
    imgWidth: 56,
    imgHeight: 56,
    isShow,
    onPress,
  })
  return (
    <IconMenuGrid
      managerList={[
        entry(t('login'), '/zorGroup/loginIcon.png', !isSignedIn, () => navigate('LoginLocaInformation')),
        entry('发布', '/LocalInformation/uploadIcon.png', isSignedIn, () => act(openReleases)),
        entry('退出', '/zorGroup/loginOutIcon.png', isSignedIn, signOut),
      ]}
    />
  )
}

const styles = StyleSheet.create({ gap: { height: SW(12), backgroundColor: color.inputBackground } })
