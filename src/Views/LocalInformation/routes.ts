import { t } from '../../i18n'
import { screen, titled, unbuilt } from '../../router/routes'

export const LocalInformationRouter = {
  LocalInformation: unbuilt<never, 'type'>(titled(t('localInfo'), 'locationBottomData')),
  LocalInformationVideo: unbuilt(titled(t('informationViode'), 'locationBottomData')),
  LocalInformationUser: unbuilt(titled(t('user'), 'locationBottomData')),
  InformationDetail: unbuilt<'id' | 'type', 'is_interaction' | 'isShow' | 'callBack' | 'log_id'>(titled('')),
  LoginLocaInformation: screen(() => import('./authority/LoginLocaInformation'), titled(t('login'))),
  CommonMessage: screen(() => import('../CommonPage/messages/SystemMsg'), titled(t('message')), ['modular_type']),
  BrokeNews: screen(() => import('./tipOff/BrokeNews'), titled(t('brokeNews'))),
  AuthorityRelease: screen(() => import('./authority/AuthorityRelease'), titled(t('authoritativeRelease')), ['id']),
  AddDetaill: screen(() => import('./authority/AddDetaill'), { ...titled(t('addDetail')), fromLink: false }),
  InformationMyComment: unbuilt<never, 'type'>(titled(t('comment'))),
  CommentInteraction: screen(() => import('./authority/CommentInteraction'), titled(t('ci'))),
  InformationAttention: unbuilt(titled(t('myAttention'))),
  MyLike: unbuilt(titled(t('myLike'))),
  MyCollection: unbuilt(titled(t('myCollection'))),
  AuthorityReleaseList: screen(() => import('./authority/AuthorityReleaseList'), titled(t('authoritativeRelease'))),
  institutionDetail: unbuilt<'id', 'returnData'>(titled(t('insDetails'))),
  InteractionDetail: unbuilt<'id'>(titled(t('ci'))),
  VideoComment: unbuilt<'id', 'returnData'>(titled(t('details'))),
}
