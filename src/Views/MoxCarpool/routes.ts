import { t } from '@/i18n'
import { screen, titled } from '@/router/routes'

export const MoxCarpool = {
  CarpoolIndex: screen(() => import('./home/CarpoolIndex'), titled(t('OvaniCarpools'), 'carPoolBottomData')),
  CarpoolMine: screen(() => import('./home/CarpoolMine'), {
    bottomMenuType: 'carPoolBottomData',
    statusBarType: 1,
  }),
  CarpoolUpload: screen(() => import('./publish/CarpoolUpload'), { statusBarType: 2 }, ['type']),
  ApplyResidence: screen(() => import('./home/ApplyResidence'), titled(t('ApplyResidence'))),
  MinBus: screen(() => import('./vehicle/MinBus'), titled(t('minBus'))),
  Auditing: screen(() => import('@/Views/CommonPage/company/Auditing'), titled(t('auditing')), ['type']),
  CarpoolDetail: screen(() => import('./read/CarpoolDetail'), { statusBarType: 1 }, ['id']),
  MyUpload: screen(() => import('./mine/MyUpload'), titled(t('myUpload'))),
  RecentContact: screen(() => import('./read/RecentContact'), titled(t('recentContact'))),
  CarpoolOrderDetail: screen(() => import('./mine/CarpoolOrderDetail'), { statusBarType: 1 }, ['id']),
}
