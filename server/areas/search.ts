// The search through all lines.
import { BenefitsApi } from '@/api/BenefitsApi'
import { CarpoolApi } from '@/api/CarpoolApi'
import { CommonApi } from '@/api/CommonApi'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { FamilyShopApi } from '@/api/FamilyShopApi'
import { GoodsApi } from '@/api/GoodsApi'
import { GroupApi } from '@/api/GroupApi'
import { HouseApi } from '@/api/HouseApi'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { SecondHandApi } from '@/api/SecondHandApi'
import { SearchModule } from '@/utils/numberings'
import { pageOf, Refusal, serve, serveUser, TopLevel } from '../answers'
import { control } from '../controls'
import { errandOrders } from '../state/errandBook'
import { withAdverts } from '../records/adverts'
import { openErrands, taskRecord, wayTo } from '../records/errands'
import { firmOfJob, firmRecord, hiringFirms } from '../records/firms'
import { goodsOnSale, goodsRecord } from '../records/goods'
import { homeRecord, homesOnOffer, placeOf } from '../records/homes'
import { estateWanted, wantedOnOffer, wantedRecord } from '../records/homesWanted'
import { jobRecord, openJobs, placeOfJob } from '../records/jobs'
import { hasWords, lengthen, type Texts } from '../records/lists'
import { latestNews, newsRecord } from '../records/news'
import { note } from '../notes'
import { authorRecord } from '../records/people'
import type { Point } from '../records/places'
import { postRecord, shownPosts, topicName, topicsOf } from '../records/posts'
import { proServiceRecord } from '../records/proServiceRecord'
import { listedServices, proServices, textsOf } from '../records/proServices'
import { rewardRecord, rewards, rewardsBy } from '../records/rewards'
import { rideRecord, ridesFor } from '../records/rides'
import { secondhandOnOffer, secondhandRecord } from '../records/secondhand'
import { homeServiceRecord, homeServices } from '../records/services'
import { goodsShops, homeShops, shopRecord, type Shop } from '../records/shops'
import { byId, region } from '../region'
import type { User } from '../region/users'

/**
 * One shape for the fields of all the lines. It is put on by a cast and nothing checks it, so each
 * field is text, and a line must expect any optional one to be missing.
 */
interface Asked {
  page: string
  limit: string
  /** What the recruitment calls the limit. */
  limti: string
  /** The home's tabs ask without. */
  keywords?: string
  /** Only the goods for points are sorted. */
  order?: string
  /** What the carpool is narrowed by. */
  type?: string
  start_time?: string
  classify_id?: string
  lng?: string
  lat?: string
}

/** What can be found by the words in its texts, the name first. */
interface Entry {
  texts: Texts
  record(): object
}

/**
 * The record is wrapped in a function because building it is put off until the entry has matched.
 * Texts are taken for each row at once, records just for the hits.
 */
const entries = <Row>(rows: Row[], textsOf: (row: Row) => Texts, recordOf: (row: Row) => object): Entry[] =>
  rows.map((row) => ({ texts: textsOf(row), record: () => recordOf(row) }))

/** Those with each of the words in their texts. What is named so leads, unless the user has chosen an order. */
function found(among: Entry[], { keywords, order }: Asked) {
  const hits = among.filter(({ texts }) => hasWords(texts, keywords))
  // `slice(0, 1)` leaves the name alone to be matched, which is why each line must put its name
  // first in the texts. A missing order or '0' lets the named lead; with '1' the list of named is
  // empty and the hits keep the order they came in.
  const named = Number(order) ? [] : hits.filter(({ texts }) => hasWords(texts.slice(0, 1), keywords))
  // A `Set` keeps the first place of what is added twice. If A, B and C are hits and B is named
  // so, [B, A, B, C] becomes B, A, C.
  return [...new Set([...named, ...hits])].map(({ record }) => record())
}

/** The places whose adverts stand among what is found, and in the home's tab. */
interface Adverts {
  found?: string
  tab?: string
}

/** Answers the search through the line of this `SearchModule`. */
function search(
  module: number,
  operation: { path: string },
  entriesFor: (asked: Asked, user?: User, position?: Point) => Entry[],
  adverts: Adverts = {},
) {
  serve(operation, (fields, user, { position }) => {
    const asked = fields as Asked
    // The default steps in when `limit` is undefined, so a call that sends both is cut by `limit`.
    const { page, limti, limit = limti, keywords } = asked
    // Later pages belong to the same search, so the first one alone is noted, and just for a
    // signed-in user.
    if (user && page === '1') remember(user, module, keywords)
    const rows = found(entriesFor(asked, user, position), asked)
    // An empty search box sends '' and counts as a search. A missing field means the home's tab.
    const on = keywords === undefined ? adverts.tab : adverts.found
    // Adverts go in before the cut, so they take up places on the pages like any other row.
    return pageOf(on ? withAdverts(rows, on) : rows, page, limit)
  })
}

/** The words by which people search for what the region's records call by a code. */
const KINDS = new Map([
  ['sale', '二手房、买房'],
  ['rent', '租房、出租'],
  ['transfer', '转让'],
  ['development', '新房、新楼盘'],
  ['fullTime', '全职'],
  ['worker', '全职'],
  ['partTime', '兼职'],
  ['quick', '零工'],
  ['seats', '车找人'],
  ['ride', '人找车'],
  ['lorry', '车找货'],
  ['load', '货找车'],
  ['buy', '帮买'],
  ['send', '帮送'],
  ['sell', '出售'],
  ['want', '求购'],
  ['give', '免费送'],
])
/**
 * Gives undefined for a kind without an entry. The callers pass that on among the texts, as they
 * do with other values that may be missing.
 */
const called = ({ kind }: { kind: string }) => KINDS.get(kind)

// Paragraphs come last and may be missing, so an item can be found by its body but does not lead
// by it.
search(SearchModule.news, LocalInformationApi.searchNewsList, () =>
  entries(
    latestNews(),
    (news) => [news.title, news.class, news.summary, news.paragraphs?.map(({ text }) => text)],
    newsRecord,
  ),
)

// The position is used for the records alone and has no part in which posts are found.
search(SearchModule.secondHand, SecondHandApi.searchIndex, ({ lng, lat }) =>
  entries(
    secondhandOnOffer(),
    (post) => [post.title, post.labels, post.vehicle?.model, called(post), post.text],
    (post) => secondhandRecord(post, lng, lat),
  ),
)

// Jobs and the firms that hire stand in one list. A job has its firm's name in second place and
// the firm has it in first, so a search for 宾馆 puts the firm before its jobs, unless their own
// titles have the word too.
search(
  SearchModule.jobs,
  RecruitmentApi.searchEmploymentList,
  () => [
    ...entries(
      openJobs(),
      (job) => [job.title, firmOfJob(job)?.name, job.classes, called(job), placeOfJob(job).street, job.duties],
      jobRecord,
    ),
    ...entries(hiringFirms(), ({ firm }) => [firm.name, firm.about], firmRecord),
  ],
  { found: '招聘' },
)

/**
 * Written after the spread of the wanted record below, so it wins over a `type` set there.
 */
const WANTED = 5

// Homes on offer and homes wanted are searched together. A wanted post is worded 求租 or 求购 here
// instead of through `called`, which would turn the kind 'rent' into the words for homes to let.
// So 求租 finds those who look for a home.
search(SearchModule.houses, HouseApi.searchList, () => [
  ...entries(
    homesOnOffer(),
    (home) => {
      // A home is found by where it stands as well as by its own title. The title comes first, so
      // a match in the street or address does not make it lead.
      const { name, street, address } = placeOf(home)
      return [home.title, name, street, address, home.use, home.tags, called(home), home.text]
    },
    homeRecord,
  ),
  ...entries(
    wantedOnOffer(),
    (post) => [post.title, estateWanted(post), post.kind === 'rent' ? '求租' : '求购', post.text],
    (post) => ({ ...wantedRecord(post), type: WANTED }),
  ),
])

// Shops and what they offer

const GOODS = { is_goods: 1 }
/**
 * Shops and goods share one list, and this field is what tells the rows apart.
 */
const SHOP = { is_goods: 2 }
/**
 * Lets goods and services be found by their shop's name, which stands last in their texts.
 */
const sellerOf = ({ shop_id }: { shop_id: number }) => byId(region.shops, shop_id).name

/**
 * Used for both the shops and the home services, so a change to a shop's texts shows in the two
 * searches.
 */
const shopEntries = (shops: Shop[], { lng, lat }: Asked) =>
  entries(
    shops,
    (shop) => [shop.name, shop.classes, shop.known_for, shop.about],
    (shop) => ({ ...shopRecord(shop, lng, lat), ...SHOP }),
  )

// Shops are listed before goods, and that order holds within the named and within the rest. For
// 牛肉面 a shop with the word in its name comes before goods with it in theirs, and those before a
// shop merely known for it.
search(SearchModule.shops, GoodsApi.searchGoodsList, (asked, user) => [
  ...shopEntries(goodsShops(), asked),
  ...entries(
    goodsOnSale(),
    (goods) => [goods.name, goods.class, goods.label, sellerOf(goods)],
    (goods) => ({ ...goodsRecord(goods, user), ...GOODS }),
  ),
])

// Services are marked like goods, so the same field separates them from their shops.
search(SearchModule.homeServices, FamilyShopApi.searchFamilyList, (asked) => [
  ...shopEntries(homeShops(), asked),
  ...entries(
    homeServices(),
    (service) => [service.name, service.classes, service.label, sellerOf(service)],
    (service) => ({ ...homeServiceRecord(service, asked.lng, asked.lat), ...GOODS }),
  ),
])

// People

search(
  SearchModule.carpool,
  CarpoolApi.index,
  (asked) =>
    entries(
      ridesFor(asked),
      (ride) => [ride.route.map(({ name }) => name), called(ride), ride.goods?.name, ride.goods?.class, ride.remarks],
      rideRecord,
    ),
  { tab: '拼车' },
)

// A post has no title, so its text takes the first place. Posts that say the word lead over those
// found by a topic or by their author's name.
search(SearchModule.circle, GroupApi.getSearchDiscussList, (_, user) =>
  entries(
    shownPosts(),
    (post) => [post.text, topicsOf(post).map(topicName), authorRecord(post.person_id).user_name],
    (post) => postRecord(post, user),
  ),
)

// The user decides which errands are open to be found, the position just adds the way to those
// that were.
search(SearchModule.errands, DeliverOrderApi.taskList, (_, user, position) =>
  entries(
    openErrands(user),
    (errand) => {
      // The texts are read from the finished record, so the search matches what the row shows. The
      // record is built a second time for a hit, with the way added.
      const { goods_name, shop_name, address_info, user_address_info, remarks } = taskRecord(errand)
      return [goods_name, called(errand), shop_name, address_info, user_address_info, remarks]
    },
    (errand) => ({ ...taskRecord(errand), ...wayTo(errand, position) }),
  ),
)

// `order` is used twice: here to sort the goods, and in `found` to keep that sorting from being
// broken by names that match.
search(
  SearchModule.benefits,
  BenefitsApi.getExchangeGoodsList,
  ({ order }) => entries(rewardsBy(order), (reward) => [reward.name, reward.label, reward.text], rewardRecord),
  { found: '福利', tab: '福利' },
)

search(
  SearchModule.professional,
  ProfessionalServicesApi.serviceIndex,
  () => entries(listedServices(), textsOf, proServiceRecord),
  { found: '专业服务', tab: '专业服务' },
)

// Keywords to choose from

const HOT = new Map<number, string>([
  [SearchModule.news, '通知 停水 公园 文化馆 孩子'],
  [SearchModule.secondHand, '家电 电动车 洗衣机 婴儿 免费送'],
  [SearchModule.jobs, '全职 兼职 司机 服务员 厨师'],
  [SearchModule.houses, '租房 电梯 两房 学校 商铺 新楼盘'],
  [SearchModule.homeServices, '保洁 维修 空调 搬家 月嫂 开锁'],
  [SearchModule.carpool, '车找人 人找车 货找车 栖云市 明湾市'],
  [SearchModule.circle, '今天 孩子 推荐 公园 猫'],
  [SearchModule.shops, '牛肉面 水果 面包 便利店 鸡蛋 火锅'],
  [SearchModule.errands, '帮买 帮送 面包 便利店'],
  [SearchModule.benefits, '牛肉面 电影票 雨伞 洗衣液'],
  [SearchModule.professional, '合同 律师 报税 验房 孩子'],
])

note(
  'platform',
  'Found on three pages or more',
  '人 in the news, 出售 (second-hand), 全职 (jobs), 电梯 (homes), 维修 (home services), 车 (carpool), 今天 (circle), 便利店 (shops)',
)

/**
 * Hot and past keywords are answered in this one shape, a row for each word.
 */
const listOfWords = (words: string[]) => new TopLevel({ list: words.map((keywords) => ({ keywords })) })

// The field comes as text while `HOT` is keyed by number. A line without hot words gets an empty
// list.
serve(CommonApi.hotSearchList, ({ name }) => listOfWords(HOT.get(Number(name))?.split(' ') ?? []))

/**
 * For each user and line. The eleventh word pushes out the oldest.
 */
const MOST_WORDS = 10

/** What each user has searched for in a line, the latest first. */
const past = new Map<string, string[]>()
/**
 * The module is a number when a search is noted and text when the list is asked for. Both give the
 * same key within the string, so 8 and '8' meet.
 */
const pastOf = ({ id }: User, module: number | string) => past.get(`${id} ${module}`) ?? []

function remember(user: User, module: number, keywords = '') {
  const word = keywords.trim()
  // Taking the word out before it is put in front keeps it from standing twice: 奶茶 after [花, 奶茶]
  // gives [奶茶, 花].
  const others = pastOf(user, module).filter((one) => one !== word)
  // A blank search leaves the list as it was.
  if (word) past.set(`${user.id} ${module}`, [word, ...others].slice(0, MOST_WORDS))
}

serveUser(CommonApi.searchHistoryList, ({ module_type }, user) => listOfWords(pastOf(user, module_type)))

// `times` is the length to reach, the rows already shown included: 8 of them and 25 times make
// 200.
control<{ times: number }>('search', {
  group: 'platform',
  title: 'Lengthen the search through errands, goods for points and professional services',
  hint: "Adds copies of the town's own, until there are so many times as many.",
  fields: { times: 25 },
  run({ times = 25 }) {
    // Written as a negation so that NaN is refused too, since each comparison with it is false.
    if (!(times >= 1 && times <= 50)) throw new Refusal(400, 'Expected {"times": 1 to 50}')
    // Copies are added to the stored rows, but measured and modelled on those that are shown.
    // Hidden rows therefore do not count towards the length.
    const multiply = <Row extends { id: number }>(rows: Row[], shown: Row[]) =>
      lengthen(rows, shown, () => '', shown.length * times)
    multiply(errandOrders(), openErrands())
    multiply(region.rewards, rewards())
    multiply(proServices(), listedServices())
  },
})
