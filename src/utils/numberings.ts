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

/** How a job stands: `job_status`. Lists ask for `all`. */
export const JobStatus = { all: 0, online: 1, offline: 2, expired: 3, review: 4 } as const

/** What has become of a résumé that was sent to a job: `resume_status`. Lists ask for `all`. */
export const ResumeStage = { all: 0, waiting: 1, seen: 2, invited: 3, refused: 4 } as const

/** As what a user of the recruitment acts now: `current_identity`. */
export const ActsAs = { seeker: 1, employer: 2 } as const

/** Who offers jobs: `firm_type`, and the `type` of `EnterpriseSettlement`. */
export const FirmType = { company: 1, shop: 2 } as const

/** How somebody stands with a house agency: `agent_status`. */
export const AgentStatus = { working: 1, left: 2, invited: 3 } as const

/** The `type` that answers an invitation; whoever has invited somebody can cancel. */
export const InvitationReply = { accepted: 1, refused: 2, cancelled: 3 } as const

/** What is reported: `type` of `Report`. */
export const ReportKind = { circlePost: 1, job: 2, resume: 3, liveRoom: 4, house: 5 } as const

/** What the platform has taken down: `type` of `Appeal`. */
export const AppealKind = { secondHand: 1, circlePost: 2, job: 3, house: 4, resume: 5 } as const

/** How the platform has judged what somebody sent: every `examine_status` but a suit's. */
export const Review = { waiting: 1, approved: 2, refused: 3 }

/**
 * Whether something is on offer, or is to be from now on: the `status` of goods, suits, homes, jobs, second-hand posts and
 * errand routes.
 */
export const Shelf = { on: 1, off: 2, deleted: -1 } as const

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

/** What the list of one's own errands is narrowed to: also an `order_status`, but no `ErrandStatus`. */
export const ErrandFilter = {
  unpaid: 1,
  review: 2,
  open: 3,
  taken: 4,
  onItsWay: 5,
  delivered: 6,
  cancelled: 7,
  refused: 8,
  changed: 9,
} as const

/** What an errand is for: its `type`. */
export const ErrandType = { buy: 1, send: 2 } as const

/** The `order_status` of what was ordered in a shop, and of its lines. */
export const GoodsOrderStatus = {
  unpaid: 1,
  toShip: 2,
  toReceive: 3,
  toUse: 4,
  done: 5,
  cancelled: 6,
  afterSale: 7,
  inUse: 8,
  expired: 9,
} as const

/** Who has called such an order off: `cancel_order_type`. */
export const CancelledBy = { buyer: 1, shop: 2, timeout: 3 } as const

/** The `order_status` of home services, whether they were booked or a need was posted. */
export const HomeOrderStatus = { unpaid: 1, open: 2, agreed: 3, offered: 4, begun: 5, done: 6, cancelled: 7 }

/** The `order_status` of what experts do. `difference`: they ask for more, and wait for the customer's answer. */
export const ProOrderStatus = { unpaid: 1, toAccept: 2, serving: 3, difference: 4, done: 5, cancelled: 6 } as const

/** The `order_status` of what was exchanged for points or won. */
export const ExchangeOrderStatus = { toShip: 1, toReceive: 2, toUse: 3, done: 4, cancelled: 5 } as const

/** The `refund_status` of goods and home services. Only of goods can an application be withdrawn. */
export const RefundStatus = { underWay: 1, refunded: 2, refused: 3, failed: 4, withdrawn: 5 } as const

/** How goods reach their buyer: `goods_type`, and an order's `son_goods_type`. */
export const Way = { delivered: 1, atStore: 2, inWeChat: 4 } as const

/** The `goods_type` of goods whose buyer chooses the way. */
export const EITHER_WAY = '1,2'

/** An order's `distribution_type`. How its goods are delivered is their `deliver_plan`, with the same numbers. */
export const Distribution = { express: 1, errand: 2, byShop: 3, writeOff: 4 } as const

/** What is done at the store with goods that aren't delivered: `verify_goods_type`. */
export const StoreUse = { used: 1, pickedUp: 2, inWeChat: 3 } as const

/** Whether a freight scheme costs anything: `freight_type`. */
export const FreightKind = { free: 1, charged: 2 } as const

/** A shop's `business_status`, as it is sent. */
export const BusinessStatus = { open: 1, paused: 2 } as const

/** For what a shop's own goods are chosen: the picker's `scene`. */
export const PickerScene = { coupon: 1, suit: 2, activity: 3, live: 4, crowdfunding: 5 } as const

/** In which activity goods or a home service are sold: `activity_type`. */
export const GoodsActivity = { none: 0, presale: 1, seckill: 2, promotion: 3, crowdfunding: 4 } as const

/** The `wares_type` of goods, as their buyers get it. */
export const WaresType = { normal: 1, groupBuy: 3, assistance: 4 } as const

/** The `wares_type` by which the goods' own shop lists and changes them: its numbers are others. */
export const SellerWaresType = { normal: 1, crowdfunded: 2, promoted: 3 } as const

/** What experts offer: `service_type`, and the `order_type` of their orders. */
export const ProServiceType = { development: 1, innovation: 2, consulting: 3, expert: 4 } as const

/** In what prizes are won: the benefits' `activity_type`, and the `type` of `ActiveWebview`. */
export const BenefitActivity = { luckyBag: 1, goldenEggs: 2, wheel: 3, couponSharing: 4 } as const

/** A coupon's `coupon_type`. */
export const CouponType = { amountOff: 1, discount: 2 } as const

/** Of what an order must have enough for a coupon or an activity: `condition_type`. */
export const CouponCondition = { amount: 1, count: 2 } as const

/** For which of a shop's goods a coupon is: `coupon_range_type`. */
export const CouponRange = { all: 1, classes: 2, goods: 3 } as const

/** A coupon's `coupon_status`. What the user doesn't hold has none. */
export const CouponStatus = { usable: 1, used: 2, expired: 3 } as const

/** Whose coupon it is: the `publish_type` in a shop's own list. */
export const CouponPublisher = { shop: 1, platform: 2 } as const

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

/** Whether it pays for what somebody did, or why not: `is_reward`. */
export const RewardState = {
  earned: 1,
  waiting: 2,
  quotaUsedUp: 3,
  doneTooOften: 4,
  promotionOver: 5,
  resumeIncomplete: 7,
  resumeInReview: 8,
  resumeRefused: 9,
}

/** How far an income has come: `distribution_money_type`. */
export const IncomeState = { uncredited: 1, credited: 2, refunded: 3, withdrawable: 4 } as const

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

/** How a suit's review stands: its `examine_status`. */
export const SuitReview = { waiting: 1, refused: 2, approved: 3 } as const

/** Why a suit is off the shelf: `off_suit_type`. */
export const SuitEnd = { byPlatform: 1, byShop: 2, outOfStock: 3 } as const

/** How the fee for a second-hand post stands: its `pay_status`. */
export const PostingFee = { due: 1, settled: 2, settledToo: 3, late: 4, cancelled: 5 } as const

/** Whether such a post was withdrawn: its `cancel_status`. */
export const PostWithdrawal = { none: 1, byUser: 2, unpaid: 3 } as const

/** The `status` by which one's own second-hand posts are asked for. It isn't that of a post. */
export const SecondhandFilter = { onShelf: 1, offShelf: 2, inReview: 3, refused: 4, cancelled: 5, unpaid: 6 } as const

/** What a post of the carpool is: free seats, a ride wanted, a lorry with room, a load to be moved. */
export const CarpoolKind = { seats: 1, ride: 2, lorry: 3, load: 4 } as const

/** How such a post stands: `car_order_status`. */
export const CarpoolStatus = { listed: 1, off: 2, unpaid: 3, cancelled: 4, review: 5, refused: 6 } as const

/** The `status` by which one's own posts are asked for: no `CarpoolStatus`. */
export const CarpoolFilter = { unpaid: 1, review: 2, refused: 3, off: 4, listed: 5, cancelled: 6 } as const

/** What somebody drives for the carpool: `car_type`. */
export const VehicleType = { car: 1, lorry: 2 } as const

/** How far a user has proved their name: `is_apply` of `getUserExamineStatusInfo`. */
export const RealName = { missing: 1, noFace: 2, proved: 3 } as const
