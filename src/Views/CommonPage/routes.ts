/*
 * Declares the common pages as a table from screen name to component, options and parameter names.
 * Each component is given as a function around `import()`, so its code is loaded when that
 * function is called and not together with this table.
 */
import { t } from '@/i18n'
import { screen, titled } from '@/router/routes'

/**
 * The names in the last argument have to match the props that the page reads: `PayStatus` takes
 * `order_id` and `type`, `SmSearch` takes `fromPage`. Callbacks are not listed there; `onRefresh`
 * of `SelectPlatform`, for one, is named under `fromLink` with false. Where a page needs more than
 * a title, the options from `titled` are spread first and the others added, while `PayStatus`,
 * `ChatPages` and `GuidePage` set a `statusBarType` and no title. The calls of `t` run when this
 * module is loaded, not when a page opens.
 */
export const CommonPageRouter = {
  SmSearch: screen(() => import('./search/SmSearch'), titled(t('search')), ['fromPage']),
  Certification: screen(() => import('./identity/Certification'), {
    ...titled(t('Certification')),
    fromLink: { onRefresh: false },
  }),
  FaceDetect: screen(() => import('./identity/FaceDetect'), { ...titled(t('FaceDetect')), fromLink: false }),
  SelectVehicle: screen(() => import('./vehicle/SelectVehicle'), {
    ...titled(t('selectVehicle')),
    fromLink: { refreshData: false },
  }),
  Webview: screen(() => import('./pages/Webview'), { ...titled(''), fromLink: false }, ['url', 'html_id']),
  InvoiceManagement: screen(() => import('./company/InvoiceManagement'), titled(t('invoiceManage')), ['type']),
  InvoiceInfo: screen(() => import('./company/InvoiceInfo'), titled(t('invoiceInfo')), ['id', 'type']),
  CompanyOrder: screen(() => import('./company/CompanyOrder'), titled(t('orderList')), ['type']),
  ApplyInvoice: screen(() => import('./company/ApplyInvoice'), titled(t('applyInvoice')), ['id', 'type']),
  NoticeIssue: screen(() => import('./pages/NoticeIssue'), { ...titled(''), fromLink: { changeAgreement: false } }, [
    'type',
  ]),
  MemberPackage: screen(() => import('./company/MemberPackage'), titled(t('MP')), ['type']),
  SelectAddressByMap: screen(() => import('./place/SelectAddressByMap'), { ...titled(t('map')), fromLink: false }),
  NoticeEntry: screen(() => import('./pages/NoticeEntry'), { ...titled(t('noticeEntry')), fromLink: false }, [
    'comeType',
  ]),
  PayStatus: screen(() => import('./payment/PayStatus'), { statusBarType: 1, fromLink: false }, ['order_id', 'type']),
  SecurityDeposit: screen(() => import('./company/SecurityDeposit'), titled(t('SecurityDeposit')), ['fromPage']),
  ChatPages: screen(() => import('./chat/ChatPages'), { statusBarType: 2, fromLink: false }, [
    'fromType',
    'id',
    'customData',
  ]),
  SelectPlatform: screen(() => import('./region/SelectPlatform'), {
    ...titled(t('selectPlatform')),
    fromLink: { onRefresh: false },
  }),
  SystemMsg: screen(() => import('./messages/SystemMsg'), titled(t('SystemMsg')), ['modular_type']),
  GuidePage: screen(() => import('./guide/GuidePage'), { statusBarType: 1, fromLink: false }),
  MyShareList: screen(() => import('./shares/MyShareList'), titled('我的分享'), ['type']),
  Appeal: screen(() => import('./appeals/Appeal'), { ...titled('申诉'), fromLink: { info: false } }, ['type', 'id']),
  FindFriendToPay: screen(() => import('./payment/FindFriendToPay'), titled('找人代付'), ['order_id']),
  FriendPayOrder: screen(() => import('./payment/FriendPayOrder'), titled('代付订单'), ['order_id']),
}
