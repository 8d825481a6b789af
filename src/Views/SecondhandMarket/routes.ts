import { t } from '../../i18n'
import { titled, unbuilt } from '../../router/routes'

export const SecondhandMarketRouter = {
  SmHome: unbuilt<never, 'type' | 'goods_type' | 'bottomMenuClickStatus' | 'isPublish'>(
    titled(t('SMhome'), 'smBottomData'),
  ),
  SmMine: unbuilt(titled(t('user'), 'smBottomData')),
  SmPublish: unbuilt<'type'>(titled(t('upload'))),
  SmGoodsDetail: unbuilt<'id'>(titled('')),
  SmGoodsReport: unbuilt<'type' | 'id'>(titled(t('report'))),
  SmMyRelase: unbuilt(titled(t('myRelease'))),
  SmBrowsingLog: unbuilt(titled(t('browerLog'))),
  SmMyCollect: unbuilt(titled(t('myCollect'))),
  SmPostingDetails: unbuilt<'id', 'refresh'>({ statusBarType: 1 }),
}
