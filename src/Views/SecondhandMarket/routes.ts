import { t } from '@/i18n'
import { screen, titled } from '@/router/routes'

export const SecondhandMarketRouter = {
  SmHome: screen(() => import('./home/SmHome'), titled(t('SMhome'), 'smBottomData')),
  SmMine: screen(() => import('./mine/SmMine'), { bottomMenuType: 'smBottomData', statusBarType: 1 }),
  SmPublish: screen(() => import('./publish/SmPublish'), titled(t('upload')), ['type']),
  SmGoodsDetail: screen(() => import('./read/SmGoodsDetail'), titled(''), ['id']),
  SmGoodsReport: screen(() => import('./read/SmGoodsReport'), titled(t('report')), ['type', 'id']),
  SmMyRelase: screen(() => import('./mine/SmMyRelase'), titled(t('myRelease'))),
  SmBrowsingLog: screen(() => import('./mine/SmBrowsingLog'), titled(t('browerLog'))),
  SmMyCollect: screen(() => import('./mine/SmMyCollect'), titled(t('myCollect'))),
  SmPostingDetails: screen(() => import('./publish/SmPostingDetails'), { statusBarType: 1 }, ['id']),
}
