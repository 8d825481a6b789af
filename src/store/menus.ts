import { AppConfig } from '@/config/AppConfig'
import { t } from '@/i18n'
import { SW } from '@/utils/ScreenUtils'

const ICONS = {
  home: ['/home/home.png', '/home/home_select.png'],
  shopping: ['/home/shopping.png', '/home/shopping_select.png'],
  user: ['/home/user.png', '/home/user_select.png'],
  group: ['/zorGroup/group.png', '/zorGroup/group_select.png'],
  groupUser: ['/zorGroup/user.png', '/zorGroup/user_select.png'],
  newsHome: ['/LocalInformation/home.png', '/LocalInformation/home_select.png'],
  newsVideos: ['/LocalInformation/videos.png', '/LocalInformation/videos_select.png'],
  newsGroup: ['/LocalInformation/group.png', '/LocalInformation/group_select.png'],
  jobHome: ['/MoxAdvertise/tab/home.png', '/MoxAdvertise/tab/home_select.png'],
  findJob: ['/MoxAdvertise/tab/findJob.png', '/MoxAdvertise/tab/findJob_select.png'],
  findTalent: ['/MoxAdvertise/tab/findTalent.png', '/MoxAdvertise/tab/findTalent_select.png'],
  jobShare: ['/MoxAdvertise/tab/fenxian.png', '/MoxAdvertise/tab/findTalent_select.png'],
  jobMessages: ['/MoxAdvertise/tab/xiaoxi.png', '/MoxAdvertise/tab/findJob_select.png'],
  publishJob: ['/MoxAdvertise/tab/fabu.png', '/MoxAdvertise/tab/findTalent_select.png'],
  publishRecruitment: ['/MoxAdvertise/tab/zp.png', '/MoxAdvertise/tab/findJob_select.png'],
  jobUser: ['/MoxAdvertise/tab/user.png', '/MoxAdvertise/tab/user_select.png'],
  jobUpload: ['/MoxAdvertise/tab/upload1.png'],
  upload: ['/MoxAdvertise/tab/upload.png'],
  houseHome: ['/MoxHouse/home.png', '/MoxHouse/home_select.png'],
  map: ['/MoxHouse/map.png', '/MoxHouse/map_select.png'],
  houseWanted: ['/MoxHouse/hp.png', '/MoxHouse/hp_select.png'],
  houseUser: ['/MoxHouse/user.png', '/MoxHouse/user_select.png'],
  housePublish: ['/MoxHouse/publish.png'],
  shopkeeper: ['/Phase2/welfare/whiteShoper.png', '/Phase2/welfare/blueShoper.png'],
  market: ['/LocalECommerce/tab/marketNoSelect.png', '/LocalECommerce/tab/marketSelect.png'],
  live: ['/LocalECommerce/tab/liveNoSelect.png', '/LocalECommerce/tab/liveSelect.png'],
  shoppingCar: ['/LocalECommerce/tab/carNoSelect.png', '/LocalECommerce/tab/carSelect.png'],
  shopUser: ['/LocalECommerce/tab/userNoSelect.png', '/LocalECommerce/tab/userSelect.png'],
  servicesHome: [
    '/ProfessionalServices/tabBars/home_no_selected.png',
    '/ProfessionalServices/tabBars/home_selected.png',
  ],
  servicesMine: [
    '/ProfessionalServices/tabBars/mine_no_selected.png',
    '/ProfessionalServices/tabBars/mine_selected.png',
  ],
}

function item(
  id: number,
  title: string,
  router: string,
  isJump: 0 | 1 | 2,
  picture: keyof typeof ICONS,
  iconPosition?: 'top',
) {
  const [icon, iconSelect] = ICONS[picture]
  return {
    /** What the bar's highlight goes by. */
    id,
    title,
    /** The route that a press opens; "" where the screen handles the press. */
    router,
    /** The recruitment bar opens the route only with 1; any other press it hands to its screen. */
    isJump,
    icon: AppConfig.rootImg + icon,
    /** The picture while highlighted. */
    iconSelect: AppConfig.rootImg + (iconSelect ?? icon),
    /** What has but one picture is the large plus. */
    iconSize: SW(iconSelect ? 44 : 76),
    /** "top": raised above the others. */
    iconPosition,
  }
}

export type MenuItem = ReturnType<typeof item> & {
  /** What its route is opened with. */
  params?: object
}

/** The sets of items that a bottom bar shows. */
export const menuSets = {
  groupBottomData: [
    item(0, 'Ovani圈儿', 'GroupIndex', 2, 'group'),
    item(1, '', 'Upload', 1, 'upload'),
    item(2, '我的', 'GroupMine', 2, 'groupUser'),
  ],
  benefitsBottomData: [
    item(0, t('home'), 'MoxBenefitsIndex', 2, 'newsHome'),
    item(1, t('user'), 'MoxBenefitsMine', 2, 'user'),
  ],
  advertiseBottomData: [
    item(0, t('home'), 'AdvertiseIndex', 1, 'jobHome'),
    item(1, t('seekJob'), 'AdvertiseFullTime', 1, 'findJob'),
    item(2, '发布', 'AdvertiseSelect', 1, 'jobUpload', 'top'),
    item(3, t('lookIngTalent'), 'AdvertiseFindTalent', 1, 'findTalent'),
    item(4, t('user'), 'AdvertiseMine', 1, 'jobUser'),
  ],
  advertiseCompanyBottomData: [
    item(0, t('home'), 'AdvertiseIndex', 1, 'jobHome'),
    item(1, '分享', 'AdvertiseSelect', 0, 'jobShare'),
    item(2, '发布职位', 'AdvertiseSelect', 1, 'jobUpload', 'top'),
    item(3, '消息', 'AdvertiseFindTalent', 0, 'jobMessages'),
    item(4, t('user'), '', 0, 'jobUser'),
  ],
  advertiseCompanyPeopleBottomData: [
    item(0, t('home'), 'AdvertiseIndex', 1, 'jobHome'),
    item(1, '分享', 'AdvertiseSelect', 0, 'jobShare'),
    item(3, '消息', '', 0, 'jobMessages'),
    item(4, t('user'), 'AdvertiseCompanyInfo', 0, 'jobUser'),
  ],
  advertiseEnterpriseBottomData: [
    item(0, t('home'), 'AdvertiseIndex', 1, 'jobHome'),
    item(1, '简历', 'AdvertiseFindTalent', 1, 'findJob'),
    item(2, '发布职位', 'AdvertiseSelect', 1, 'jobUpload', 'top'),
    item(3, '消息', 'AdvertiseFindTalent', 0, 'jobMessages'),
    item(4, t('user'), 'AdvertiseMine', 1, 'jobUser'),
  ],
  advertiseJobBottomData: [
    item(0, t('home'), 'AdvertiseIndex', 1, 'jobHome'),
    item(1, '职位', 'AdvertiseFullTime', 1, 'findJob'),
    item(2, '发布简历', 'AdvertiseSelect', 1, 'jobUpload', 'top'),
    item(3, '消息', 'AdvertiseFindTalent', 0, 'jobMessages'),
    item(4, t('user'), 'AdvertiseMine', 1, 'jobUser'),
  ],
  gigmarketBottomData: [item(0, t('home'), 'AdvertiseIndex', 2, 'newsHome')],
  gigmarketBottomPeopleData: [
    item(0, t('home'), 'AdvertiseIndex', 1, 'newsHome'),
    item(1, '发布求职', 'AdvertiseRecruitment', 0, 'publishJob'),
    item(2, '发布招聘', 'AdvertiseRecruitment', 0, 'publishRecruitment'),
    item(3, t('user'), 'AdvertiseMine', 1, 'jobUser'),
  ],
  gigmarketBottomEnterpriseData: [
    item(0, t('home'), 'AdvertiseIndex', 1, 'newsHome'),
    item(1, '发布兼职', 'AdvertiseRecruitment', 0, 'publishJob'),
    item(2, t('user'), 'AdvertiseMine', 1, 'jobUser'),
  ],
  locationBottomData: [
    item(0, t('home'), 'LocalInformation', 2, 'newsHome'),
    item(1, t('videos'), 'LocalInformationVideo', 2, 'newsVideos'),
    item(2, t('moxGroup'), 'GroupIndex', 1, 'newsGroup'),
    item(3, t('user'), 'LocalInformationUser', 2, 'user'),
  ],
  indexBottomData: [
    item(0, t('home'), 'HomeIndex', 2, 'home'),
    item(1, t('shopping'), 'NewYearHome', 2, 'shopping'),
    item(2, '', '', 2, 'upload'),
    item(3, t('shopkeeper'), 'ShopkeeperCenter', 2, 'shopkeeper'),
    item(4, t('user'), 'HomeUser', 2, 'user'),
  ],
  smBottomData: [
    item(0, t('home'), 'SmHome', 2, 'home'),
    item(1, '', '', 2, 'upload'),
    item(2, t('user'), 'SmMine', 2, 'user'),
  ],
  carPoolBottomData: [
    item(0, t('home'), 'CarpoolIndex', 2, 'group'),
    item(1, '', '', 1, 'upload'),
    item(2, t('user'), 'CarpoolMine', 2, 'groupUser'),
  ],
  houseBottomData: [
    item(0, t('home'), 'HouseHome', 2, 'houseHome'),
    item(1, t('mapHouse'), 'HouseMap', 2, 'map'),
    item(2, '', 'HousePublish', 2, 'housePublish'),
    item(3, t('hp'), 'HouseHirePurchase', 2, 'houseWanted'),
    item(4, t('user'), 'HouseMine', 2, 'houseUser'),
  ],
  takeDeliveryBottomData: [
    item(0, t('home'), 'TakeDeliveryHome', 2, 'jobHome'),
    item(1, t('nearby'), 'DeliveryNearBy', 2, 'map'),
    item(2, '', '', 1, 'upload'),
    item(3, t('user'), 'TakeDeliveryMine', 2, 'user'),
  ],
  LocalECommerceBottomData: [
    item(0, t('home'), 'LocalECommerceHome', 2, 'home'),
    item(1, t('market'), 'LocalECommerceMarket', 2, 'market'),
    item(2, t('liveTeleCast'), 'LiveTeleCast', 2, 'live'),
    item(3, t('shoppingCar'), 'LocalECommerceCar', 2, 'shoppingCar'),
    item(4, t('user'), 'LocalECommerceMine', 2, 'shopUser'),
  ],
  ProfessionalServicesBottomData: [
    item(0, t('professionalServicesHome'), 'ProfessionalServicesHome', 2, 'servicesHome'),
    item(1, t('professionalServicesMine'), 'ProfessionalServicesMine', 2, 'servicesMine'),
  ],
  reachHomeBottomData: [
    // It may be open already, at another of its pages.
    { ...item(0, t('home'), 'ReachHomeIndex', 2, 'home'), params: { type: 0 } },
    item(1, t('nearby'), 'ReachNearBy', 2, 'map'),
    item(2, t('user'), 'ReachHomeMine', 2, 'user'),
  ],
  MWToBBottomData: [
    item(0, t('home'), 'MWToBHome', 2, 'home'),
    item(1, t('shopping'), 'LocalECommerceHome', 2, 'shopping'),
    item(2, t('liveTeleCast'), 'LiveTeleCast', 2, 'live'),
    item(3, t('shopkeeper'), 'ShopkeeperCenter', 2, 'shopkeeper'),
  ],
}
