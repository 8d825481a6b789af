import { t } from '@/i18n'
import { screen, titled } from '@/router/routes'

export const MoxTakeDelivery = {
  TakeDeliveryHome: screen(
    () => import('./home/TakeDeliveryHome'),
    titled(t('TakeDelivery'), 'takeDeliveryBottomData'),
  ),
  TakeDeliveryMine: screen(() => import('./mine/TakeDeliveryMine'), {
    bottomMenuType: 'takeDeliveryBottomData',
    statusBarType: 1,
  }),
  TakeDeliveryPublish: screen(
    () => import('./publish/TakeDeliveryPublish'),
    { statusBarType: 1, fromLink: { form: false, addInfo: false } },
    ['type', 'form', 'addInfo'],
  ),
  ApplyForResidence: screen(() => import('./apply/ApplyForResidence'), titled(t('ApplyResidence'))),
  TdSubmitApply: screen(() => import('./apply/TdSubmitApply'), { statusBarType: 2 }, ['isEdit']),
  TdTestList: screen(() => import('./exam/TdTestList'), titled(t('ExamAnswers'))),
  TakerManOrder: screen(() => import('./work/TakerManOrder'), titled(t('MyOrder')), ['type']),
  TakeDeliveryMyOrder: screen(() => import('./orders/TakeDeliveryMyOrder'), titled(t('MyOrder')), [
    'type',
    'order_status',
  ]),
  TakeDeliveryOrderInfo: screen(() => import('./orders/TakeDeliveryOrderInfo'), { statusBarType: 1 }, ['order_id']),
  TakeDeliverySureCode: screen(
    () => import('./orders/TakeDeliverySureCode'),
    { ...titled(t('ConfirmGoods')), fromLink: false },
    ['order_id'],
  ),
  TakeDeliveryEvaluate: screen(() => import('./evaluation/TakeDeliveryEvaluate'), titled(t('evaluate')), [
    'order_id',
    'userType',
  ]),
  TdViewComments: screen(() => import('./evaluation/TdViewComments'), titled(t('viewComments')), [
    'order_id',
    'userType',
  ]),
  BuyAddress: screen(() => import('./publish/BuyAddress'), { ...titled(t('BuyAddress')), fromLink: false }),
  CarrierHomepage: screen(() => import('./work/CarrierHomepage'), titled(t('TakeDelivery'))),
  TakeDeliveryAddressAdd: screen(
    () => import('./addresses/TakeDeliveryAddressAdd'),
    { ...titled(t('addressAdd')), fromLink: { returnData: false } },
    ['id'],
  ),
  TakeDeliveryAddressList: screen(() => import('./addresses/TakeDeliveryAddressList'), {
    ...titled(t('addressM')),
    fromLink: { callBackFn: false },
  }),
  TakeDeliveryReleaseRoute: screen(() => import('./trips/TakeDeliveryReleaseRoute'), titled(t('ReleaseRoute'))),
  TakeDeliveryAuditInfo: screen(() => import('./orders/TakeDeliveryAuditInfo'), {
    ...titled(t('audit')),
    fromLink: false,
  }),
  TakeDeliveryApplyInfo: screen(() => import('./apply/TakeDeliveryApplyInfo'), { statusBarType: 2 }),
  TakeDeliveryRouteInfo: screen(() => import('./trips/TakeDeliveryRouteInfo'), titled(t('routeInfo')), ['id']),
  RouteMmanagement: screen(() => import('./trips/RouteMmanagement'), titled(t('routeMmanagement'))),
  DeliveryNearBy: screen(() => import('./home/DeliveryNearBy'), titled(t('DeliveryNearBy'))),
  DeliveryHealthyLog: screen(() => import('./health/DeliveryHealthyLog'), titled(t('DeliveryHealthyLog'))),
  AddDeliveryHealthyLog: screen(() => import('./health/AddDeliveryHealthyLog'), titled(t('AddDeliveryHealthyLog')), [
    'id',
  ]),
}
