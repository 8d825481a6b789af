import type { Page } from 'playwright-core'
import type { Role } from '../../server/region/users'
import type { RouteName, RouteTable } from '@/router/routes'
import { rowsOf } from '@/Views/LocalECommerce/catalogue/specifications'
import { MoxAdvertiseRouter } from '@/Views/MoxAdvertise/routes'
import { MoxCarpool } from '@/Views/MoxCarpool/routes'
import { MoxHouse } from '@/Views/MoxHouse/routes'
import { MoxTakeDelivery } from '@/Views/MoxTakeDelivery/routes'
import { openScreen, type Server } from '../app'

export type Visitor = Role | 'guest'
type Visits = { [Name in RouteName]?: RouteTable[Name] }

/** Who opens the screens of a line, unless they are named below. The buyer opens those of all other lines. */
const regulars: [Visitor, object][] = [
  ['jobSeeker', MoxAdvertiseRouter],
  ['landlord', MoxHouse],
  ['courier', MoxTakeDelivery],
  ['carOwner', MoxCarpool],
]

const chosen = () => {}
const industries = {
  specialty_id: 1,
  specialty_name: '行政财务',
  children: [{ specialty_id: 2, specialty_name: '会计' }],
}

const keys = [
  { spec_key_id: 1, key_name: '颜色', spec_value_list: [{ spec_value_id: 2, value_name: '藏青' }] },
  { spec_key_id: 3, key_name: '尺码', spec_value_list: [{ spec_value_id: 4, value_name: 'M' }] },
]
const shirt = { goods_name: '文化衫', goods_spec: 2, spec_list: keys, goods_spec_list: rowsOf(keys, []) }

/** The screens that need parameters, or somebody else than their line's regular. */
const visits: Partial<Record<Visitor, Visits>> = {
  guest: {
    BindPhone: { user_id: 1, type: 1 },
    HomeLogin: {},
  },
  buyer: {
    AboutInfo: { id: 1 },
    AdvertiseQuickRecruitment: {},
    Advertisement: {
      list: [{ link_type: 2, link_name: '新菜单', rich_text: { title: '新菜单', content: '<p>一荤两素。</p>' } }],
    },
    AdvnformationDetail: { id: 2 },
    Appeal: { type: 2, id: 3074 },
    ArticleDetail: { discuss_id: 3001 },
    BenefitsVerification: { order_goods_id: 790023 },
    DefaultRichText: { info: { title: '活动规则', content: '<p>每人每天一次。</p>' } },
    ExchangeOrderInfo: { order_id: 790022 },
    FaceDetect: { type: 1 },
    HelpCenterDetail: { info: { title: '怎么退款', content: '<p>在订单里申请。</p>' } },
    HotSearchDetail: { id: 701 },
    NoticeEntry: { comeType: 2 },
    NoticeIssue: { type: 6 },
    ReachHomeCancelOrder: { order_id: 7842, userStatus: 1 },
    ReachHomeCheckEvaluate: { order_id: 7847 },
    ReachHomeComplaint: { order_id: 7846, shop_id: 332 },
    ReachHomeEvaluateGood: { order_id: 7846, order_type: 1 },
    ReachHomeOrderDetail: { order_id: 7844, userType: 1 },
    ReachHomeUserShopDetail: { shop_id: 332 },
    ReachHomeVerification: { order_id: 7843 },
    Report: { id: 3001, type: 1 },
    ResetPhone: { phone: '13800000000' },
    SearchAddress: { returnData: chosen },
    SelectAddressByMap: { returnData: chosen },
    SmSearch: { fromPage: 8 },
    UserDetails: { user_id: 1010 },
    Webview: { url: '<p>每人每天一次。</p>', type: 2 },

    AddDetaill: { returnData: chosen },
    InformationDetail: { id: 2021, type: 1 },
    InteractionDetail: { id: 2051 },
    VideoComment: { id: 2022 },
    institutionDetail: { id: 533 },

    ActivityGoodsInfo: { id: 7774, goods_id: 7774, log_id: 7774, activity_type: 1, activity_id: 7761 },
    BenefitsGoodDetail: { exchange_id: 7716, goods_id: 7716 },
    ConfirmOrder: { exchange_id: 7716 },
    CouponProducts: { coupon_id: 2524, shop_or_family: 2 },

    SmGoodsDetail: { id: 5013 },
    SmGoodsReport: { type: 1, id: 5013 },
    SmPostingDetails: { id: 5046 },

    BankingHours: {
      business_time_type: 1,
      business_date: [1, 2, 3, 4, 5],
      am_business_time: ['08:00', '12:00'],
      pm_business_time: ['13:00', '18:00'],
      day_business_time: [],
      refreshData: chosen,
    },
    LocalECommerceAddressAdd: { id: '' },
    LocalECommerceAddressList: { comeType: 2 },
    LocalECommerceAfterSale: { type: 0, userStatus: 1 },
    LocalECommerceCancelOrder: { order_id: 8002, userStatus: 1 },
    LocalECommerceComplaint: { order_id: 8011, shop_id: 301 },
    LocalECommerceConfirmOrder: { goods_id: 2035, goods_num: 1, comeType: 1 },
    LocalECommerceCouponBoxDetail: { coupon_box_id: 2552, is_fee: 1 },
    LocalECommerceEvaluate: { order_id: 8011 },
    LocalECommerceGoodsEvaluate: { goods_id: 2001 },
    LocalECommerceLiveUserRoom: { live_id: 7801 },
    LocalECommerceMyCoupons: { userStatus: 9 },
    LocalECommerceMyVoucher: { userStatus: 9 },
    LocalECommerceNormalGood: { collection_id: 119, type: 1 },
    LocalECommerceOrderDetail: { order_id: 8001 },
    LocalECommerceQuickTipsForTrading: { order_id: 8001, goods_id: 2001, goods_spec_id: 200102, type: 9 },
    LocalECommerceQuickTipsForTradingList: { order_id: 8001, type: 9 },
    LocalECommerceRaiseDetail: { goods_id: 2167 },
    LocalECommerceReview: { order_id: 8012 },
    LocalECommerceSaleOrderDetail: { order_id: 8801, userStatus: 1 },
    LocalECommerceSeasonPass: { goods_id: 2001 },
    LocalECommerceSelectGood: { order_id: 8008, type: 2 },
    LocalECommerceService: { order_id: 8011 },
    LocalECommerceUserShopDetail: { shop_id: 314 },
    LocalECommerceVerificationCertificate: { order_goods_id: 8513 },
    LocalECommerceWriteOffOrderDetail: { order_id: 8007 },
    LocalECommerceWriteOffRecordsList: { order_id: 8041 },
    ReachGoodEvaluate: { service_id: 7001 },
    VerificationLottery: { activity_id: 7791, goods_id: 2012, order_id: 8009 },
    localECommerceGoodDetail: { goods_id: 2001 },
    localECommerceSponsoredDetail: { goods_id: 2120 },
    ReachHomeCouponBoxDetail: { coupon_box_id: 2557, is_fee: 1 },
    ReachHomeAddressAdd: { id: '' },
    ReachHomeConfirmNeedOrderDetail: { need_id: 7101, shop_id: 340, order_id: 7801 },
    ReachHomeConfirmOrder: { service_id: 7040, goods_num: 2 },
    ReachHomeNeedOrderDetail: { order_id: 7801 },
    ReachHomeServiceDetail: { service_id: 7001 },
    FindFriendToPay: { order_id: 8002 },
    MyShareList: { type: 1 },
    PayStatus: { order_id: 8003, type: 9 },

    TakeDeliveryMyOrder: {},
    TakeDeliveryPublish: { type: 1 },
    BuyAddress: { returnData: chosen },
    TakeDeliveryAddressAdd: { id: '', type: 1 },
    TakeDeliveryAuditInfo: { examine_status: 1, type: 1 },
    TakeDeliveryEvaluate: { order_id: 7439, userType: 2 },
    TdViewComments: { order_id: 7438, userType: 2 },
    TakeDeliveryMine: {},

    DetailsOfConsultingServices: { id: 76012, service_type: 3 },
    ProfessionalServicesDevelopmentDetails: { id: 76080, service_type: 1 },
    ProfessionalServicesFillInTheRequirement: { id: 76080, service_type: 1, price: 2800 },
    EvaluateDetail: { order_id: 7677 },
    EvaluateList: { service_id: 76012 },
    EvaluateOrder: { order_id: 7675 },
    NeedOrderInfo: { order_id: 7684 },
    ProfessionalServicesExpertDetails: { id: 7601 },
    ProfessionalServicesLists: { service_type: 3 },
    ProfessionalServicesOrderDetails: { order_id: 7673 },
    VoucherImage: { order_id: 7683 },
  },
  expert: {
    StoreEntry: { editType: 1 },
    ProfessionalServicesMine: {},
    ProfessionalServicesMyAccount: {},
    ProfessionalServicesMyService: {},
    ProfessionalServicesNewServices: { id: 76010 },
    EntryDetails: {},
    ProfessionalServicesAddCertificate: { returnData: chosen },
    ProfessionalServicesInformationFilling: { classify_id: 1, classify_name: '法律', isEdit: true },
    ProfessionalServicesOrderManagement: {},
    ProfessionalServicesQualificationCertificateDetails: { service_id: 7601 },
  },
  shopOwner: {
    LCEvaluationManagement: {},
    LocalECommerceCouponManagement: {},
    LocalECommerceActivityManagement: {},
    LocalECommerceAddGoodActive: {},
    LocalECommerceChangeGoodInfo: { activity_id: 2724, activity_type: 2, goods_id: 2181, id: -1 },
    LocalECommerceEditFreightScheme: { freight_id: 1 },
    LocalECommerceRoleManagement: {},
    LocalECommerceSetLimits: { role_id: 1 },
    LocalECommerceShippingPlan: {},
    LocalECommerceStaffManagement: {},
    LocalECommerceEditAddress: { order_id: 8003, returnData: chosen },
    LocalECommerceEditGoodsInfo: { info: shirt, type: 1, returnData: chosen },
    LocalECommerceEditGoodsType: { id: 2181 },
    LocalECommerceEditSpecs: { info: shirt, type: 1, returnData: chosen },
    LocalECommerceGoodsManagement: {},
    LocalECommerceMyCrowdfunding: {},
    LocalECommerceManagementGoods: { activity_id: 2724 },
    LocalECommerceDeliveryDetail: { order_id: 8003 },
    LocalECommerceLiveDetail: { live_id: 7814 },
    LocalECommerceLiveManagement: {},
    LocalECommerceLiveRoom: { live_id: 7812 },
    LocalECommerceOpenLivedetails: { open: 1 },
    LocalECommerceSetLive: { id: 7811 },
    LocalECommerceMyDistribution: {},
    LocalECommerceSuccessRecode: {},
    LocalECommerceModifyState: { fromPage: 1, business_status: 2, suspend_business_reason: 3 },
    LocalECommerceMyShop: {},
    LocalECommerceSuccessCancel: { goods_code: '123456789012', type: 9 },
    LocalECommerceWriteOffQRCode: { type: 9 },
    LocalECommercePublishCoupon: { id: 2541 },
    LocalECommerceSuitManagement: {},
    LocalECommerceAddSuit: { id: 2284 },
    FriendPayOrder: { order_id: 8002 },
    LocalECommerceSelectGoods: { scene: 1, returnData: chosen },
    LocalECommerceShopOrder: {},
    LocalECommerceShopOrderDetail: { order_id: 8003 },
    SecurityDeposit: { fromPage: 1 },
  },
  homeProvider: {
    LocalECommerceEditServiceType: { id: 7009 },
  },
  serviceOwner: {
    ReachChangeGoodInfo: { activity_id: 2731, activity_type: 2, goods_id: 7001, id: -1 },
    ReachHomeActivityMan: {},
    ReachHomeAddActivity: {},
    ReachHomeCouponMan: {},
    ReachHomeDoorService: {},
    ReachHomeEvaluateMan: {},
    ReachHomeManGoods: { activity_id: 2731 },
    ReachHomeMyServiceShop: {},
    ReachHomePublishCoupon: { id: 2573 },
    ReachHomeSelectService: { scene: 1, returnData: chosen },
    ReachHomeShopOrder: {},
    ReachHomeStoryEntry: { editType: 1 },
  },
  shopkeeper: {
    MyBalance: {},
    MyEarnings: {},
    PromontionActivity: { activity_id: 4602 },
    PromontionDetail: { activity_id: 4601, activity_type: 1 },
    MyInvitation: {},
    MyTeam: {},
    PromotionMakeMoney: {},
    PromotionRichtext: {
      activity_id: 4601,
      activity_type: 1,
      orderinfo: { id: 4601, activity_status: 2, join_type: 1 },
    },
    SeeProfit: { fromPage: 2, id: 9212 },
    ShopkeeperCenter: {},
    ShopkeeperRanking: { level: 1 },
  },
  jobSeeker: {
    AdvertiseAddEducation: { resume_id: 4001, type: 1 },
    AdvertiseAddResumeTwo: { resume_id: 4001, type: 1 },
    AdvertiseAddSubject: { resume_id: 4001, type: 1 },
    AdvertiseAttend: { type: 1 },
    AdvertiseCompanyDetail: { company_id: 501, jumpFrom: 1 },
    AdvertiseJobDetail: { job_id: 2016, type: 1 },
    AdvertiseJobFairDetail: { jobFair_id: 4501, jobFair_status: 2 },
    AdvertiseJobIntension: { resume_id: 4001, type: 1 },
    AdvertisePosterDetail: { jobFair_id: 4501, jobFair_status: 2, type: 1 },
    AdvertiseSeekMap: { lng: 112.85472, lat: 30.24158, address: '湖心花园' },
    AdvertiseSelectIndustry: {
      list: [industries],
      resultList: [],
      getResultData: chosen,
    },
    AdvertiseWorkExperience: { resume_id: 4001, type: 1 },
    AdvertiseWorkFunction: { resume_id: 4001, type: 1 },
    ChatPages: {
      fromType: 3,
      id: 2016,
      customData: { job_id: 2016, job_name: '剪辑', position_type: 1 },
      infoShow: true,
    },
  },
  carOwner: {
    CarpoolDetail: { id: 7234, type: 4 },
    CarpoolOrderDetail: { id: 7242, order_id: 107242, type: 1 },
    CarpoolUpload: { type: 1 },
  },
  employer: {
    AdvertiseAddPromotion: {},
    AdvertiseAddressAdd: {},
    AdvertiseAddressList: {},
    AdvertiseBrowseMeCompanyList: { type: 2 },
    AdvertiseCompanyInfo: { id: 0 },
    AdvertiseFindTalent: {},
    AdvertiseJobManagement: {},
    AdvertiseJobPromotion: {},
    AdvertiseJobPromotionList: { callBack: chosen },
    AdvertiseJobTopManagement: {},
    AdvertiseMemberServices: {},
    AdvertiseRecruitment: { type: 1 },
    AdvertiseResumeCollect: {},
    AdvertiseResumeList: { id: 2003 },
    AdvertiseResumeManagement: {},
    AdvertiseSetTopJob: {},
    AdvertiseTalentDetail: { resume_id: 4006, type: 4 },
    AdvertiseTalentFollow: {},
    ApplyInvoice: { id: 5012, order_sn: '202612161010005012', type: 5 },
    CompanyOrder: { type: 5 },
    EnterpriseSettlement: { type: 1 },
    InvoiceInfo: { id: 9010, type: 5 },
    InvoiceManagement: { type: 5 },
    MemberPackage: { type: 5 },
  },
  landlord: {
    HouseActiveInfo: { id: 4552, type: 2, activeType: 1 },
    HouseActiveList: { type: 1 },
    HouseAgentInfo: { id: 1013 },
    HouseFilterMore: { house_type: 1, callBack: chosen },
    HouseInfo: { id: 3001, type: 1 },
    HouseIntermediaryStore: { id: 527 },
    HouseNewBuiltInfo: { id: 3108 },
    MoxHouseSetJobTop: { type: 1 },
    MyHousing: { userType: 1 },
    SelectHousing: { type: 1, refreshData: chosen },
  },
  estateAgent: {
    HouseBusinessPublish: { type: 3 },
    HousePublishInfo: { type: 1 },
  },
  agency: {
    ChangeStoreManager: {},
    CompanyHousing: {},
    EditStaff: { agent_id: 1013 },
    EmployeeAuthority: {},
    LandlordEntrustment: { publish_type: 1 },
    MemberServices: {},
    MyStaff: {},
    PotentialCustomers: {},
  },
  courier: {
    AddDeliveryHealthyLog: {},
    AdvertiseJobEntryOptions: {},
    Auditing: { type: 2 },
    TakeDeliveryOrderInfo: { order_id: 7434 },
    TakeDeliveryRouteInfo: { id: 7501 },
    TakeDeliverySureCode: { order_id: 7434, info: { type: 1, goods_name: '卤鸭半只', number: 2, price: '58.00' } },
    TakerManOrder: { type: 1 },
  },
}

interface Phone {
  page: Page
  server: Server
}

/** Presses the first button of this name on another screen. */
const pressed =
  (route: RouteName, params: object, name: string) =>
  async ({ page }: Phone) => {
    await openScreen(page, route, params)
    await page.getByTestId(route).getByRole('button', { name, exact: true }).first().tap()
  }

async function signedInToAuthority({ page, server }: Phone) {
  const account = await (await server.control('account', { name: '青澜街道' })).text()
  const [name, password] = account.trim().split(' ')
  await openScreen(page, 'LoginLocaInformation')
  await page.getByPlaceholder('用户名').fill(name)
  await page.getByPlaceholder('密码').fill(password)
  await page.getByRole('button', { name: '登录', exact: true }).tap()
  await page.getByTestId('LoginLocaInformation').waitFor({ state: 'detached' })
}

const filledCart = pressed('LocalECommerceUserShopDetail', { shop_id: 302 }, '加入购物车')

/** What its visitor has done before, where a screen would else have nothing to show. */
export const preludes: { [Name in RouteName]?: (phone: Phone) => Promise<void> } = {
  AuthorityRelease: signedInToAuthority,
  AuthorityReleaseList: signedInToAuthority,
  CommentInteraction: signedInToAuthority,
  InteractionDetail: signedInToAuthority,
  LocalECommerceCar: filledCart,
  LocalECommerceConfirmCarOrder: filledCart,
  MyCollect: pressed('HouseInfo', { id: 3001, type: 1 }, '收藏'),
  MyZan: pressed('ArticleDetail', { discuss_id: 3002 }, '点赞'),
}

export interface Visit {
  user: Visitor
  params: object
}

/** Who usually opens a screen, and with what. */
export function visitOf(route: RouteName): Visit {
  for (const [user, screens] of Object.entries(visits) as [Visitor, Visits][])
    if (screens[route]) return { user, params: screens[route] }
  return { user: regulars.find(([, line]) => route in line)?.[0] ?? 'buyer', params: {} }
}
