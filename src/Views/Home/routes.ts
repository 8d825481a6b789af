/*
 * Maps the names of the home's screens to their pages and options. Each page is given as a
 * function that imports it, so its module is loaded when that function is called and not along
 * with this table. The options are different: they are worked out as soon as this module is
 * evaluated, and each t(...) in them runs at that moment. A title therefore keeps the language
 * that was set then, and whatever t needs must be ready before this module is first imported.
 */
import { t } from '@/i18n'
import { screen, titled } from '@/router/routes'

/**
 * The keys are what a screen is opened by, as strings, so renaming one means changing its callers
 * too, while moving a page's file changes only the path here. Where titled(...) is spread into an
 * object, fromLink stands after it and so can't be overwritten by it. Some names in these options
 * and arrays are those of a page's own props: ApplyShopkeeper takes its answer to an invitation as
 * params, the name that stands in its fromLink. Rename such a prop in both places.
 * AdvnformationDetail has its route here though its page lies under LocalInformation.
 */
export const homeRouter = {
  HomeIndex: screen(() => import('./home/HomeIndex'), { statusBarType: 1 }),
  HomeShop: screen(() => import('./unlinked/HomeShop'), { bottomMenuType: 'indexBottomData', statusBarType: 1 }),
  HomeTakeDelivery: screen(() => import('./unlinked/HomeTakeDelivery'), {
    bottomMenuType: 'indexBottomData',
    statusBarType: 1,
  }),
  HomeUser: screen(() => import('./centre/HomeUser'), { bottomMenuType: 'indexBottomData', statusBarType: 1 }),
  HomeLogin: screen(() => import('./account/HomeLogin'), { statusBarType: 1, fromLink: { instead: false } }),
  SelectCity: screen(() => import('./unlinked/SelectCity'), titled(t('searchLocation'))),
  SettingPage: screen(() => import('./account/SettingPage'), titled(t('setting'))),
  MsgManage: screen(() => import('./account/MsgManage'), titled(t('MsgManage'))),
  MoreCertification: screen(() => import('./certifications/MoreCertification'), {
    ...titled(t('MoreCertification')),
    fromLink: false,
  }),
  HomeMsg: screen(() => import('./messages/HomeMsg'), titled(t('message'))),
  EditUserInfo: screen(() => import('./account/EditUserInfo'), {
    ...titled(t('personalDataEditing')),
    fromLink: { refresh: false },
  }),
  BindPhone: screen(() => import('./account/BindPhone'), { ...titled(t('BindPhone')), fromLink: false }),
  MyBalance: screen(() => import('./wallet/MyBalance'), titled(t('balance'))),
  ApplyShopkeeper: screen(() => import('./shopkeeper/ApplyShopkeeper'), {
    ...titled(t('ShopkeeperRecruitment')),
    fromLink: { params: false },
  }),
  ShopkeeperCenter: screen(() => import('./shopkeeper/ShopkeeperCenter'), { statusBarType: 1 }),
  HelpCenter: screen(() => import('./help/HelpCenter'), titled(t('helpCenter'))),
  HelpCenterDetail: screen(
    () => import('./help/HelpCenterDetail'),
    { ...titled(t('HelpCenterDetail')), fromLink: false },
    ['info'],
  ),
  ShopkeeperRanking: screen(() => import('./shopkeeper/ShopkeeperRanking'), titled(t('ShopkeeperRanking'))),
  ManagerWords: screen(() => import('./shopkeeper/ManagerWords'), titled(t('ShopkeeperCopy'))),
  MyTeam: screen(() => import('./shopkeeper/MyTeam'), titled(t('MyTeam'))),
  ResetPhone: screen(() => import('./account/ResetPhone'), { ...titled(t('setting')), fromLink: false }),
  Feedback: screen(() => import('./help/Feedback'), titled(t('Feedback'))),
  MyInvitation: screen(() => import('./shopkeeper/MyInvitation'), titled(t('MyInvitation'))),
  ContactPlatform: screen(() => import('./help/ContactPlatform'), titled(t('ContactPlatform'))),
  SeeProfit: screen(() => import('./wallet/SeeProfit'), titled(t('ViewRevenue')), ['fromPage', 'shopkeeper_id', 'id']),
  AboutUs: screen(() => import('./help/AboutUs'), titled(t('aboutUs'))),
  MyEarnings: screen(() => import('./wallet/MyEarnings'), titled(t('MyEarnings'))),
  ShopkeeperManual: screen(() => import('./shopkeeper/ShopkeeperManual'), titled(t('ShopkeeperManual'))),
  Withdrawal: screen(() => import('./wallet/Withdrawal'), titled(t('Withdrawal'))),
  ShopkeeperMainPush: screen(() => import('./shopkeeper/ShopkeeperMainPush'), titled(t('ShopkeeperMainPromotion'))),
  PromotionPoster: screen(() => import('./shopkeeper/PromotionPoster'), titled(t('PromotionPoster'))),
  PromotionMakeMoney: screen(
    () => import('./shopkeeper/promotions/PromotionMakeMoney'),
    titled(t('PromotionMakeMoney')),
  ),
  TrafficRestriction: screen(() => import('./traffic/TrafficRestriction'), titled(t('TrafficRestriction'))),
  CarNumEdit: screen(
    () => import('./traffic/CarNumEdit'),
    { ...titled(t('carNumEdit')), fromLink: { refreshData: false } },
    ['id'],
  ),
  AboutInfo: screen(() => import('./help/AboutInfo'), titled(t('details')), ['id', 'type']),
  ComprehensiveShare: screen(() => import('./share/ComprehensiveShare'), titled(t('share'))),
  AdvnformationDetail: screen(() => import('@/Views/LocalInformation/read/AdvnformationDetail'), titled('公告详情'), [
    'id',
  ]),
  PromontionDetail: screen(() => import('./shopkeeper/promotions/PromontionDetail'), titled('我的收益'), [
    'activity_id',
  ]),
  PromotionRichtext: screen(
    () => import('./shopkeeper/promotions/PromotionRichtext'),
    { ...titled(''), fromLink: false },
    ['activity_id'],
  ),
  PromontionActivity: screen(() => import('./shopkeeper/promotions/PromontionActivity'), titled('活动职位'), [
    'activity_id',
  ]),
  DefaultRichText: screen(() => import('./help/DefaultRichText'), { ...titled(''), fromLink: false }, ['info']),
}
