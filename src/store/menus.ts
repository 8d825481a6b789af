import { AppConfig } from '../config/AppConfig'
import { t } from '../i18n'
import { SH, SW } from '../utils/ScreenUtils'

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
  width: number,
  height: number,
  iconPosition?: 'top',
) {
  const [icon, iconSelect = icon] = ICONS[picture]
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
    iconSelect: AppConfig.rootImg + iconSelect,
    iconWidth: SW(width),
    iconHeight: SH(height),
    /** "top": raised above the others. */
    iconPosition,
  }
}

export type MenuItem = ReturnType<typeof item>

/** The sets of items that a bottom bar shows. */
export const menuSets = {
  groupBottomData: [
    item(0, 'Ovani圈儿', 'GroupIndex', 2, 'group', 40, 40),
    item(1, '', 'Upload', 1, 'upload', 76, 76),
    item(2, '我的', 'GroupMine', 2, 'groupUser', 40, 40),
  ],
  benefitsBottomData: [
    item(0, t('home'), 'MoxBenefitsIndex', 2, 'newsHome', 40, 44),
    item(1, t('user'), 'MoxBenefitsMine', 2, 'user', 40, 40),
  ],
  advertiseBottomData: [
    item(0, t('home'), 'AdvertiseIndex', 1, 'jobHome', 36, 38),
    item(1, t('seekJob'), 'AdvertiseFullTime', 1, 'findJob', 37, 36),
    item(2, '发布', 'AdvertiseSelect', 1, 'jobUpload', 76, 76, 'top'),
    item(3, t('lookIngTalent'), 'AdvertiseFindTalent', 1, 'findTalent', 47.8, 35.4),
    item(4, t('user'), 'AdvertiseMine', 1, 'jobUser', 31.8, 35.8),
  ],
  advertiseCompanyBottomData: [
    item(0, t('home'), 'AdvertiseIndex', 1, 'jobHome', 36, 38),
    item(1, '分享', 'AdvertiseSelect', 0, 'jobShare', 47.8, 35.4),
    item(2, '发布职位', 'AdvertiseSelect', 1, 'jobUpload', 76, 76, 'top'),
    item(3, '消息', 'AdvertiseFindTalent', 0, 'jobMessages', 47.8, 35.4),
    item(4, t('user'), '', 0, 'jobUser', 31.8, 35.8),
  ],
  advertiseCompanyPeopleBottomData: [
    item(0, t('home'), 'AdvertiseIndex', 1, 'jobHome', 36, 38),
    item(1, '分享', 'AdvertiseSelect', 0, 'jobShare', 47.8, 35.4),
    item(3, '消息', '', 0, 'jobMessages', 47.8, 35.4),
    item(4, t('user'), 'AdvertiseCompanyInfo', 0, 'jobUser', 31.8, 35.8),
  ],
  advertiseEnterpriseBottomData: [
    item(0, t('home'), 'AdvertiseIndex', 1, 'jobHome', 36, 38),
    item(1, '简历', 'AdvertiseFindTalent', 1, 'findJob', 37, 36),
    item(2, '发布职位', 'AdvertiseSelect', 1, 'jobUpload', 76, 76, 'top'),
    item(3, '消息', 'AdvertiseFindTalent', 0, 'jobMessages', 47.8, 35.4),
    item(4, t('user'), 'AdvertiseMine', 1, 'jobUser', 31.8, 35.8),
  ],
  advertiseJobBottomData: [
    item(0, t('home'), 'AdvertiseIndex', 1, 'jobHome', 36, 38),
    item(1, '职位', 'AdvertiseFullTime', 1, 'findJob', 37, 36),
    item(2, '发布简历', 'AdvertiseSelect', 1, 'jobUpload', 76, 76, 'top'),
    item(3, '消息', 'AdvertiseFindTalent', 0, 'jobMessages', 47.8, 35.4),
    item(4, t('user'), 'AdvertiseMine', 1, 'jobUser', 31.8, 35.8),
  ],
  gigmarketBottomData: [item(0, t('home'), 'AdvertiseIndex', 2, 'newsHome', 40, 44)],
  gigmarketBottomPeopleData: [
    item(0, t('home'), 'AdvertiseIndex', 1, 'newsHome', 40, 44),
    item(1, '发布求职', 'AdvertiseRecruitment', 0, 'publishJob', 40, 44),
    item(2, '发布招聘', 'AdvertiseRecruitment', 0, 'publishRecruitment', 40, 44),
    item(3, t('user'), 'AdvertiseMine', 1, 'jobUser', 40, 44),
  ],
  gigmarketBottomEnterpriseData: [
    item(0, t('home'), 'AdvertiseIndex', 1, 'newsHome', 40, 44),
    item(1, '发布兼职', 'AdvertiseRecruitment', 0, 'publishJob', 40, 44),
    item(2, t('user'), 'AdvertiseMine', 1, 'jobUser', 40, 44),
  ],
  locationBottomData: [
    item(0, t('home'), 'LocalInformation', 2, 'newsHome', 40, 44),
    item(1, t('videos'), 'LocalInformationVideo', 2, 'newsVideos', 42, 36),
    item(2, t('moxGroup'), 'GroupIndex', 1, 'newsGroup', 40, 40),
    item(3, t('user'), 'LocalInformationUser', 2, 'user', 40, 40),
  ],
  indexBottomData: [
    item(0, t('home'), 'HomeIndex', 2, 'home', 40, 40),
    item(1, t('shopping'), 'NewYearHome', 2, 'shopping', 46, 43),
    item(2, '', '', 2, 'upload', 76, 76),
    item(3, t('shopkeeper'), 'ShopkeeperCenter', 2, 'shopkeeper', 44.6, 42),
    item(4, t('user'), 'HomeUser', 2, 'user', 40, 40),
  ],
  smBottomData: [
    item(0, t('home'), 'SmHome', 2, 'home', 40, 40),
    item(1, '', '', 2, 'upload', 76, 76),
    item(2, t('user'), 'SmMine', 2, 'user', 40, 40),
  ],
  carPoolBottomData: [
    item(0, t('home'), 'CarpoolIndex', 2, 'group', 40, 40),
    item(1, '', '', 1, 'upload', 76, 76),
    item(2, t('user'), 'CarpoolMine', 2, 'groupUser', 40, 40),
  ],
  houseBottomData: [
    item(0, t('home'), 'HouseHome', 2, 'houseHome', 40, 40),
    item(1, t('mapHouse'), 'HouseMap', 2, 'map', 40, 40),
    item(2, '', 'HousePublish', 2, 'housePublish', 76, 76),
    item(3, t('hp'), 'HouseHirePurchase', 2, 'houseWanted', 40, 40),
    item(4, t('user'), 'HouseMine', 2, 'houseUser', 40, 40),
  ],
  takeDeliveryBottomData: [
    item(0, t('home'), 'TakeDeliveryHome', 2, 'jobHome', 36, 38),
    item(1, t('nearby'), 'DeliveryNearBy', 2, 'map', 33.4, 43.2),
    item(2, '', '', 1, 'upload', 76, 76),
    item(3, t('user'), 'TakeDeliveryMine', 2, 'user', 31.8, 35.8),
  ],
  LocalECommerceBottomData: [
    item(0, t('home'), 'LocalECommerceHome', 2, 'home', 39.8, 39.6),
    item(1, t('market'), 'LocalECommerceMarket', 2, 'market', 44, 44),
    item(2, t('liveTeleCast'), 'LiveTeleCast', 2, 'live', 44, 39.8),
    item(3, t('shoppingCar'), 'LocalECommerceCar', 2, 'shoppingCar', 40.6, 39.8),
    item(4, t('user'), 'LocalECommerceMine', 2, 'shopUser', 40, 39.8),
  ],
  ProfessionalServicesBottomData: [
    item(0, t('professionalServicesHome'), 'ProfessionalServicesHome', 2, 'servicesHome', 39.8, 39.6),
    item(1, t('professionalServicesMine'), 'ProfessionalServicesMine', 2, 'servicesMine', 44, 39.8),
  ],
  reachHomeBottomData: [
    item(0, t('home'), 'ReachHomeIndex', 2, 'home', 39.8, 39.6),
    item(1, t('nearby'), 'ReachNearBy', 2, 'map', 33.4, 43.2),
    item(2, t('user'), 'ReachHomeMine', 2, 'user', 40, 37.8),
  ],
  MWToBBottomData: [
    item(0, t('home'), 'MWToBHome', 2, 'home', 40, 40),
    item(1, t('shopping'), 'LocalECommerceHome', 2, 'shopping', 46, 43),
    item(2, t('liveTeleCast'), 'LiveTeleCast', 2, 'live', 44, 39.8),
    item(3, t('shopkeeper'), 'ShopkeeperCenter', 2, 'shopkeeper', 44.6, 42),
  ],
}
