import { t } from '../../i18n'
import { screen, titled, unbuilt } from '../../router/routes'

export const SecondhandMarketRouter = {
  SmHome: screen(() => import('./home/SmHome'), titled(t('SMhome'), 'smBottomData')),
  SmMine: unbuilt(titled(t('user'), 'smBottomData')),
  SmPublish: screen(() => import('./publish/SmPublish'), titled(t('upload')), ['type']),
  SmGoodsDetail: screen(() => import('./read/SmGoodsDetail'), titled(''), ['id']),
  SmGoodsReport: screen(() => import('./read/SmGoodsReport'), titled(t('report')), ['type', 'id']),
  SmMyRelase: unbuilt(titled(t('myRelease'))),
  SmBrowsingLog: unbuilt(titled(t('browerLog'))),
  SmMyCollect: unbuilt(titled(t('myCollect'))),
  SmPostingDetails: screen(() => import('./publish/SmPostingDetails'), { statusBarType: 1 }, ['id']),
}
