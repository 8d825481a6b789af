import { t } from '../../i18n'
import { screen, titled, unbuilt } from '../../router/routes'

export const LocalInformationRouter = {
  LocalInformation: unbuilt<never, 'type'>(titled(t('localInfo'), 'locationBottomData')),
  LocalInformationVideo: unbuilt(titled(t('informationViode'), 'locationBottomData')),
  LocalInformationUser: unbuilt(titled(t('user'), 'locationBottomData')),
  InformationDetail: unbuilt<'id' | 'type', 'is_interaction' | 'isShow' | 'callBack' | 'log_id'>(titled('')),
  LoginLocaInformation: unbuilt<never, 'returnData' | 'scene'>(titled(t('login'))),
  CommonMessage: screen(() => import('../CommonPage/messages/SystemMsg'), titled(t('message')), ['modular_type']),
  BrokeNews: unbuilt(titled(t('brokeNews'))),
  AuthorityRelease: unbuilt<'id', 'callBack'>(titled(t('authoritativeRelease'))),
  AddDetaill: unbuilt<'info' | 'returnData', 'maxLength'>({ ...titled(t('addDetail')), fromLink: false }),
  InformationMyComment: unbuilt<never, 'type'>(titled(t('comment'))),
  CommentInteraction: unbuilt(titled(t('ci'))),
  InformationAttention: unbuilt(titled(t('myAttention'))),
  MyLike: unbuilt(titled(t('myLike'))),
  MyCollection: unbuilt(titled(t('myCollection'))),
  AuthorityReleaseList: unbuilt(titled(t('authoritativeRelease'))),
  institutionDetail: unbuilt<'id', 'returnData'>(titled(t('insDetails'))),
  InteractionDetail: unbuilt<'id'>(titled(t('ci'))),
  VideoComment: unbuilt<'id', 'returnData'>(titled(t('details'))),
}
