import { t } from '../../i18n'
import { screen, titled, unbuilt } from '../../router/routes'

export const MoxCarpool = {
  CarpoolIndex: unbuilt<never, 'type' | 'isPublish'>(titled(t('OvaniCarpools'), 'carPoolBottomData')),
  CarpoolMine: unbuilt({ bottomMenuType: 'carPoolBottomData', statusBarType: 1 }),
  CarpoolUpload: unbuilt<'type', 'refreshData'>({ statusBarType: 2 }),
  ApplyResidence: unbuilt(titled(t('ApplyResidence'))),
  MinBus: unbuilt(titled(t('minBus'))),
  Auditing: screen(() => import('../CommonPage/company/Auditing'), titled(t('auditing')), ['type']),
  CarpoolDetail: screen(() => import('./read/CarpoolDetail'), { statusBarType: 1 }, ['id']),
  MyUpload: unbuilt(titled(t('myUpload'))),
  RecentContact: screen(() => import('./read/RecentContact'), titled(t('recentContact'))),
  CarpoolOrderDetail: unbuilt<'id' | 'order_id' | 'type', 'refresh'>(titled(t('detail'))),
}
