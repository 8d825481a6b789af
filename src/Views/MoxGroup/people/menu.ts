/*
 * Defines the entries of the grid on the user's own page, each with a title, an icon and the
 * screen it opens. Titles are looked up once, when the module loads. Two entries share the
 * `MyComment` screen and differ only in the tab they save first.
 */
import type { MenuEntry } from '@/components/lists/IconMenuGrid'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { CommentTab } from '../codes'

/**
 * Taken off its object, so `navigate` must work without `this`.
 */
const { navigate } = NavigationService

/**
 * The tab travels through the store and not as a parameter, so it is saved before the screen
 * opens.
 */
function openComments(tab: number) {
  AppStore.dispatch(AppActions.saveTopTabIndex(tab))
  navigate('MyComment')
}

// prettier-ignore
export const MENU: MenuEntry[] = [
  { title: t('myTidings'), icon: '/zorGroup/tends.png', imgWidth: 63.8, imgHeight: 63.6, onPress: () => navigate('MyTidings') },
  { title: t('myConcerns'), icon: '/zorGroup/myLike.png', imgWidth: 69.6, imgHeight: 59.8, onPress: () => navigate('MyAttention') },
  { title: '我的评论', icon: '/zorGroup/commentToMe.png', imgWidth: 63.6, imgHeight: 63.6, onPress: () => openComments(CommentTab.mine) },
  { title: t('replyToMe'), icon: '/zorGroup/replyToMe.png', imgWidth: 72, imgHeight: 58, onPress: () => openComments(CommentTab.toMe) },
  { title: t('myLikes'), icon: '/zorGroup/zan.png', imgWidth: 59.6, imgHeight: 59.6, onPress: () => navigate('MyZan') },
  { title: t('myFans'), icon: '/zorGroup/myFans.png', imgWidth: 60, imgHeight: 60, onPress: () => navigate('MyFans') },
]
