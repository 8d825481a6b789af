/*
 * Maps screen names to entries made by screen, out of a loader, navigation options and, for some,
 * the names of route parameters. Other views navigate by these keys: MoreHotSearch opens
 * HotSearchDetail with an id. Each loader wraps a dynamic import, so a view's code is asked for
 * when the loader is called, not when this table is read.
 */
import { t } from '@/i18n'
import { screen, titled } from '@/router/routes'

/**
 * Titles are translated while this object is built, not each time a screen opens.
 */
export const MoxGroupRouter = {
  GroupIndex: screen(() => import('./feed/GroupIndex'), titled(t('OvaniCircles'), 'groupBottomData')),
  GroupMine: screen(() => import('./people/GroupMine'), titled(t('user'), 'groupBottomData')),
  MoreHotSearch: screen(() => import('./topics/MoreHotSearch'), titled(t('moreTopics'))),
  Upload: screen(() => import('./publish/Upload'), titled(t('releaseNews'))),
  HotSearchDetail: screen(() => import('./topics/HotSearchDetail'), titled(t('topicDetails')), ['id']),
  ArticleDetail: screen(() => import('./read/ArticleDetail'), titled(t('OvaniCircles')), ['discuss_id']),
  Report: screen(() => import('./report/Report'), { navTitle: t('report'), fromLink: false }, ['id', 'type']),
  MyTidings: screen(() => import('./activity/MyTidings'), titled(t('myTidings'))),
  MyCollect: screen(() => import('./activity/MyCollect'), titled(t('myCollect'))),
  MyZan: screen(() => import('./activity/MyZan'), titled(t('myLikes'))),
  MyAttention: screen(() => import('./people/MyAttention'), titled(t('myConcerns'))),
  MyComment: screen(() => import('./activity/MyComment'), titled(t('IComment'))),
  UserDetails: screen(() => import('./people/UserDetails'), titled(t('userHomePage')), ['user_id']),
  MyFans: screen(() => import('./people/MyFans'), titled(t('myFans'))),
  LocationSelect: screen(() => import('./place/LocationSelect'), titled(t('location'))),
  SearchAddress: screen(() => import('./place/SearchAddress'), { ...titled(t('searchLocation')), fromLink: false }),
}
