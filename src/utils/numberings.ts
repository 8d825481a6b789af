// The server counts its service lines, and the kinds of houses, in several ways that look alike and aren't.
// Write the name, never the number; what turns one numbering into another stands here and nowhere else.

export type ValueOf<Numbering> = Numbering[keyof Numbering]

/** The platform's switches, the menus' `MODULE_TYPE`, relay numbers and share titles. */
export const ModuleType = {
  news: 1,
  circle: 2,
  secondHand: 3,
  jobs: 4,
  houses: 5,
  shops: 6,
  homeServices: 7,
  professional: 8,
  errands: 9,
  benefits: 10,
  carpool: 11,
  shopkeeper: 12,
} as const

/** As what the recruitment knows a user: `user_identity`. */
export const JobUserKind = { none: 1, seeker: 2, employer: 3 } as const

/** What a row of news is, its `news_type`, and the `type` of `InformationDetail`, where all but a release is an article. */
export const NewsType = { article: 1, video: 2, release: 3 } as const

/** The search page's `fromPage`, its history and its hot words. */
export const SearchModule = {
  news: 1,
  secondHand: 2,
  jobs: 3,
  houses: 4,
  homeServices: 5,
  carpool: 6,
  circle: 7,
  shops: 8,
  errands: 9,
  benefits: 10,
  professional: 11,
} as const

/** The message centre's `modular_type`. */
export const MessageModule = {
  news: 1,
  secondHand: 2,
  carpool: 3,
  errands: 4,
  jobs: 5,
  houses: 6,
  homeServices: 7,
  circle: 8,
  shops: 9,
  benefits: 10,
  professional: 11,
  content: 12,
  system: 13,
} as const

/** The home on which the rewards entrance floats. */
export const PointsEntryModule = {
  shops: 1,
  homeServices: 2,
  news: 3,
  circle: 4,
  benefits: 5,
  professional: 6,
  errands: 7,
  jobs: 8,
  houses: 9,
  secondHand: 10,
  carpool: 11,
  appHome: 12,
} as const

/** What an administrator takes down: `module_type` of that button. */
export const TakedownModule = {
  news: 1,
  circlePost: 2,
  secondHand: 3,
  job: 4,
  house: 5,
  goods: 6,
  homeService: 7,
  consulting: 8,
  errandRoute: 9,
  carpool: 11,
  resume: 12,
  development: 13,
  expert: 14,
} as const

/** A share's `share_module`. */
export const ShareTitleKind = {
  homeServices: 2,
  shops: 3,
  news: 4,
  release: 5,
  secondHand: 6,
  consulting: 7,
  expert: 8,
  development: 9,
  houseAgency: 10,
  house: 11,
  jobs: 12,
  circle: 13,
  errands: 16,
  shopkeeper: 17,
  benefits: 19,
} as const

/** What a share token points to: its `module_type`. */
export const ShareTokenModule = {
  news: 1,
  circlePost: 2,
  development: 3,
  consulting: 4,
  expert: 5,
  secondHand: 6,
  secondHandHome: 7,
  rental: 8,
  commercial: 9,
  transfer: 10,
  newDevelopment: 11,
  houseWanted: 12,
  houseAgency: 13,
  houseAgent: 14,
  job: 15,
  company: 16,
  goods: 18,
  shop: 19,
  liveRoom: 20,
  homeService: 21,
  homeServiceShop: 22,
  activity: 23,
  friendPays: 24,
} as const

/** The module that a share's title names; second-hand goods and the shopkeeper's card name none. */
export const titleModules: ReadonlyMap<number, ValueOf<typeof ModuleType>> = new Map([
  [ShareTitleKind.homeServices, ModuleType.homeServices],
  [ShareTitleKind.shops, ModuleType.shops],
  [ShareTitleKind.news, ModuleType.news],
  [ShareTitleKind.release, ModuleType.news],
  [ShareTitleKind.consulting, ModuleType.professional],
  [ShareTitleKind.expert, ModuleType.professional],
  [ShareTitleKind.development, ModuleType.professional],
  [ShareTitleKind.houseAgency, ModuleType.houses],
  [ShareTitleKind.house, ModuleType.houses],
  [ShareTitleKind.jobs, ModuleType.jobs],
  [ShareTitleKind.circle, ModuleType.circle],
  [ShareTitleKind.errands, ModuleType.errands],
  [ShareTitleKind.benefits, ModuleType.benefits],
])

/** The app's own: `type` of `HouseInfo`, `homeType` of the lists, the map's tabs, the poster's `house_type`. */
export const HouseRouteKind = { secondHandHome: 1, rental: 2, commercial: 3, newDevelopment: 4, transfer: 6 } as const

/** The server's `house_type`. */
export const HouseServerKind = { secondHandHome: 1, commercial: 2, transfer: 3, rental: 4, newDevelopment: 5 } as const

/** The list of all houses, the tabs of one's own, taking down, and the quota for publishing. */
export const HouseListKind = {
  secondHandHome: 1,
  rental: 2,
  commercial: 3,
  transfer: 4,
  newDevelopment: 5,
  houseWanted: 6,
} as const

/**
 * The same thing in another numbering, found by its name; undefined where that has none:
 * `convert(house_type, HouseServerKind, HouseRouteKind)`, `convert(type, HouseRouteKind, ShareTokenModule)`.
 */
export function convert<To extends Record<string, number>>(value: unknown, from: Record<string, number>, to: To) {
  const name = Object.keys(from).find((one) => String(from[one]) === String(value))
  return name === undefined ? undefined : (to[name] as ValueOf<To> | undefined)
}

/** Kinds of jobs: `position_type`, and the `type` of `AdvertiseJobDetail`. */
export const JobKind = { fullTime: 1, worker: 2, partTime: 3, quick: 4, shop: 5 } as const

/** Kinds of résumés: `resume_type`, and the `type` of the screens that write one. */
export const ResumeKind = { fullTime: 1, worker: 2, shop: 3, partTime: 4, quick: 5 } as const

/** What is reported: `type` of `Report`. */
export const ReportKind = { circlePost: 1, job: 2, resume: 3, liveRoom: 4, house: 5 } as const

/** What the platform has taken down: `type` of `Appeal`. */
export const AppealKind = { secondHand: 1, circlePost: 2, job: 3, house: 4, resume: 5 } as const

/** How the platform has judged what somebody sent: every `examine_status`. */
export const Review = { waiting: 1, approved: 2, refused: 3 }

/** An errand's `order_status`. While it is published, its `examine_status` tells how its review stands. */
export const ErrandStatus = {
  unpaid: 1,
  published: 2,
  taken: 3,
  /** The courier paid another price than expected, and the publisher has yet to settle that. */
  changed: 4,
  onItsWay: 5,
  delivered: 6,
  cancelled: 7,
} as const

/** A live show's `live_status`. */
export const LiveStatus = { planned: 1, waiting: 2, onAir: 3, over: 4, cancelled: 5 } as const

/** Why a live show is over, or soon will be: its `end_live_type`. With any other it runs on. */
export const LiveEnding = { over: 1, byPlatform: 2, reported: 3, timeIsUp: 4, isNear: 5 } as const

/** Of job fairs and of the activities of houses and shops. */
export const EventStatus = { toCome: 1, running: 2, over: 3 } as const

/** What a promotion of the job line pays for, its `activity_type`: people who write a résumé, or jobs recommended. */
export const PromotionKind = { resumes: 1, jobs: 2 } as const

/** Its `activity_status`. */
export const PromotionStatus = { unpaid: 0, toCome: 1, running: 2, paused: 3, over: 4, cancelled: 5 } as const

/** How something is paid: `pay_type`. */
export const PayType = { wechat: 1, alipay: 2, balance: 3, friend: 4 } as const

/** The line for which a shared screen is opened: its `userStatus`, and the `type` of `PayStatus`. */
export const UserStatus = { homeServices: 7, shops: 9 } as const

/** Of which line a code is that the scanner reads: its `type`. */
export const WriteOffKind = { homeServices: 7, goods: 9, benefits: 10 } as const

/** The lines in which companies have an account, with memberships, orders and invoices: the `type` of those pages. */
export const CompanyLine = { jobs: 5, houses: 6 } as const

/** Who pays a deposit: the `fromPage` of `SecurityDeposit`, the server's `shop_type`. */
export const SellerType = { shops: 1, homeServices: 2, professional: 3 } as const

/** For which of the two lines that sell a coupon or goods are: `shop_or_family`. */
export const ShopOrFamily = { shops: 1, homeServices: 2 } as const

/** What a line of a cart or an order holds: `cart_type`. */
export const CartType = { goods: 1, suit: 2 } as const

/** What a post of the carpool is: free seats, a ride wanted, a lorry with room, a load to be moved. */
export const CarpoolKind = { seats: 1, ride: 2, lorry: 3, load: 4 } as const

/** What somebody drives for the carpool: `car_type`. */
export const VehicleType = { car: 1, lorry: 2 } as const

/** How far a user has proved their name: `is_apply` of `getUserExamineStatusInfo`. */
export const RealName = { missing: 1, noFace: 2, proved: 3 } as const
