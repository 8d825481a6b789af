/*
 * Maps the route names of local news to their screens, with a title and, for some, the names of
 * parameters. Each page is given as a function around `import()`, so its module is not fetched
 * until that function is called.
 */
import { t } from '@/i18n'
import { screen, titled } from '@/router/routes'

/**
 * The keys are the names that navigation uses, as in `navigate('institutionDetail', { id })` from
 * an article, so renaming one means changing its callers as well. The names in the third argument
 * match what a page takes: VideoComment lists `id` and receives it as a prop. `t` runs while this
 * module is evaluated, so the texts must be available by then, and these calls are not repeated
 * when the language changes later.
 */
export const LocalInformationRouter = {
  LocalInformation: screen(() => import('./home/LocalInformation'), titled(t('localInfo'), 'locationBottomData')),
  LocalInformationVideo: screen(
    () => import('./home/LocalInformationVideo'),
    titled(t('informationViode'), 'locationBottomData'),
  ),
  LocalInformationUser: screen(() => import('./mine/LocalInformationUser'), titled(t('user'), 'locationBottomData')),
  InformationDetail: screen(() => import('./read/InformationDetail'), titled(''), ['id', 'type']),
  LoginLocaInformation: screen(() => import('./authority/LoginLocaInformation'), titled(t('login'))),
  CommonMessage: screen(() => import('@/Views/CommonPage/messages/SystemMsg'), titled(t('message')), ['modular_type']),
  BrokeNews: screen(() => import('./tipOff/BrokeNews'), titled(t('brokeNews'))),
  AuthorityRelease: screen(() => import('./authority/AuthorityRelease'), titled(t('authoritativeRelease')), ['id']),
  AddDetaill: screen(() => import('./authority/AddDetaill'), { ...titled(t('addDetail')), fromLink: false }),
  InformationMyComment: screen(() => import('./mine/InformationMyComment'), titled(t('comment')), ['type']),
  CommentInteraction: screen(() => import('./authority/CommentInteraction'), titled(t('ci'))),
  InformationAttention: screen(() => import('./mine/InformationAttention'), titled(t('myAttention'))),
  MyLike: screen(() => import('./mine/MyLike'), titled(t('myLike'))),
  MyCollection: screen(() => import('./mine/MyCollection'), titled(t('myCollection'))),
  AuthorityReleaseList: screen(() => import('./authority/AuthorityReleaseList'), titled(t('authoritativeRelease'))),
  institutionDetail: screen(() => import('./authority/institutionDetail'), titled(t('insDetails')), ['id']),
  InteractionDetail: screen(() => import('./authority/InteractionDetail'), titled(t('ci')), ['id']),
  VideoComment: screen(() => import('./read/VideoComment'), titled(t('details')), ['id']),
}
