/*
 * Draws the cards and tabs of the listings from sample records, with a card shown several times
 * where its fields or flags change the look. Most kinds keep one full record at module level; a
 * case spreads it and then overrides the few fields it is about, so an edit to the record reaches
 * each case that spreads it. Some cases are written from nothing with very few fields, to show a
 * card that has to do without the rest. The records build their picture addresses while the module
 * loads, so `location` must exist by then.
 */
import { useRef, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { eventPicture, photo } from '../server/pictures/photo'
import { Text } from '@/components/basics/Text'
import { CarpoolItemCard } from '@/components/cards/CarpoolItemCard'
import { EventCard } from '@/components/cards/EventCard'
import { HouseItemCard } from '@/components/cards/HouseItemCard'
import { HouseWantedCard } from '@/components/cards/HouseWantedCard'
import { JobCallCard, JobItemCard } from '@/components/cards/JobCards'
import { SecondhandGoodsCard as SecondhandTile } from '@/components/cards/SecondhandGoodsCard'
import { SecondhandPostCard } from '@/components/cards/SecondhandPostCard'
import { ServiceItemCard } from '@/components/cards/ServiceItemCard'
import { openTabsOf } from '@/components/feed/modularTabs'
import { HomeModularTabs, type ModularTabsHandle } from '@/components/feed/HomeModularTabs'
import { RoutePoints as Points } from '@/components/lists/RoutePoints'
import { toast } from '@/platform/overlays'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { CompanyCard, TalentCard, type CompanyListItem, type Talent } from '@/Views/MoxAdvertise'
import { JobListCard } from '@/Views/MoxAdvertise/components/JobListCard'
import { HouseAgencyStripCard as StripCard } from '@/Views/MoxHouse/home/components/HouseAgencyStripCard'

/**
 * Called by the records below while the module loads, so it must stand above them: a `const` can't
 * be used before its line. The second argument is fixed, so records that give the same name ask
 * for the same picture.
 */
const picture = (name: string) => location.origin + photo(name, 1)
/**
 * Spaces the cases through the `gap` of one style, so that a case can be added or taken out
 * without touching its neighbours.
 */
const Cards = ({ children }: { children: ReactNode }) => <View style={styles.cards}>{children}</View>

/**
 * All five statuses are 1 here, against the single one in `CarpoolTab`. The text below the tabs
 * starts a refresh from outside, through the handle and not through a prop.
 */
export function ModularTabs() {
  // Null until the tabs have mounted, hence the `?.` in the press: a press before that does
  // nothing.
  const tabs = useRef<ModularTabsHandle>(null)
  return (
    <>
      <HomeModularTabs
        ref={tabs}
        list={openTabsOf({ service_status: 1, job_status: 1, house_status: 1, car_status: 1, hand_status: 1 })}
        isHome
      />
      <Text role="button" style={[look.link, styles.cards]} onPress={() => tabs.current?.ajaxSending()}>
        刷新
      </Text>
    </>
  )
}

/**
 * The other four statuses are left out, not set to 0, so `openTabsOf` gets undefined for them.
 */
export const CarpoolTab = () => <HomeModularTabs list={openTabsOf({ car_status: 1 })} isHome />

/**
 * The pay is ready text with its unit, so a case that changes it must write the unit too, as in
 * '20元/小时'. `firm_type` is a string here but a number in `company`.
 */
const job = {
  job_id: 1,
  job_name: '仓库管理员',
  money_area: '4500-5500元/月',
  city_name: '澄溪市',
  region_name: '临禾区',
  address: '青澜大道240号',
  experience_name: '1-3年',
  education: '高中',
  lately_time: '2小时前',
  upload_time: '3天前',
  benefits: ['五险一金', '包午餐', '班车'],
  company_name: '澄溪禾味食品有限公司',
  firm_id: 501,
  firm_type: '1',
  is_attestation: 1,
}

/**
 * The names tell what the numbers mean: `job_status` 2 goes with a job taken down, 3 with a
 * deleted one. The deleted job and the last card don't spread `job`, so they have no benefits,
 * address or company name. Where `firm_id` is 0, a person's name stands in place of a company's.
 * Overrides must follow the spread, or `job` would win.
 */
export const JobCards = () => (
  <Cards>
    <JobItemCard
      jobItem={{ ...job, is_top_info: 1, shopkeeper_income: '200元' }}
      type={1}
      shopkeeper_examine_status={2}
      isHome
    />
    <JobItemCard
      jobItem={{ ...job, job_name: '已下架的米粉车间普工（长白班，包吃住，可以预支工资）', job_status: 2, sort: 1 }}
      type={2}
    />
    <JobItemCard
      jobItem={{ job_id: 3, job_name: '已删除的职位', money_area: '面议', lately_time: '9天前', job_status: 3 }}
    />
    <JobCallCard
      jobItem={{ ...job, job_id: 4, job_name: '周末打包', money_area: '20元/小时', company_phone: '0000-4842472' }}
      type={3}
    />
    <JobCallCard
      jobItem={{ ...job, job_name: '帮忙搬家', money_area: '150元/次', firm_id: 0, company_name: '老罗' }}
      canWarp
    />
    <JobListCard
      jobItem={{
        ...job,
        is_top_info: 1,
        share_cover_pic: picture('红包'),
        job_name: '展会三天的登记和引导，会说普通话，中午管饭',
        money_area: '180元/天',
        company_name: '澄溪禾味食品有限公司青澜大道第二分公司',
      }}
      type={4}
    />
    <JobListCard jobItem={{ job_id: 5, job_name: '搬家', money_area: '面议', firm_id: 0, username: '老罗' }} type={4} />
  </Cards>
)

/**
 * Name and dates are the same in all three, so a difference between the cards comes from `status`
 * or from the picture. The picture number moves with the status: 1, 2 and 3 give 4554, 4555 and
 * 4556.
 */
export const EventCards = () => (
  <Cards>
    {[1, 2, 3].map((status) => (
      <EventCard
        key={status}
        picture={location.origin + eventPicture(4553 + status, [690, 240])}
        name="禾兴建材城老房翻新与小户型收纳装修会，带上户型图，当面算一笔明白账"
        start_time="2026-12-24 09:00"
        end_time="2026-12-26 17:00"
        status={status}
        onPress={() => {}}
      />
    ))}
  </Cards>
)

/**
 * The `Talent` annotation makes a misspelt or wrongly typed field fail here, at the record, and
 * not in the cases that spread it.
 */
const talent: Talent = {
  resume_id: 4001,
  user_phone: '0000-4842472',
  user_pic: picture('头像'),
  user_name: '周小禾',
  time_label: '新简历',
  money_area: '3000-4000元/月',
  year: 23,
  experience_name: '应届',
  education: '本科',
  sex_id: 2,
  sex: '女',
  create_time: '2小时前',
  login_time_info: '今天活跃',
  hope_job: '会计',
}
/**
 * Built on `talent`, so name, phone and picture are shared, and `hope_job` stays beside the new
 * `time_job_name`. The fields after the spread win: the pay becomes '20元/小时'.
 */
const partTimer: Talent = {
  ...talent,
  time_label: '急找工作',
  money_area: '20元/小时',
  time_job_name: '传单派发',
  settle_name: '日结',
  region_name: '临禾区',
}

/**
 * Full-time records go with `type` 1 and part-time ones with 4. The second card has a long name
 * and four hoped-for jobs, to crowd the row. The last has an id, a name and a pay and nothing
 * else, so picture, age and schooling are missing.
 */
export const TalentCards = () => (
  <Cards>
    <TalentCard userItem={talent} type={1} />
    <TalentCard
      userItem={{
        ...talent,
        is_top_info: 1,
        user_name: '阿依古丽·买买提江',
        hope_job: '食品加工、仓库管理、行政财务、会计',
      }}
      type={1}
      btnType={2}
    />
    <TalentCard userItem={partTimer} type={4} />
    <TalentCard userItem={partTimer} type={4} btnType={2} selectType={2} />
    <TalentCard
      userItem={{ resume_id: 1, user_name: '老罗', money_area: '面议' }}
      type={4}
      btnType={2}
      selectType={2}
    />
  </Cards>
)

/**
 * Four jobs in `job_info`; the cases below also try one job and none.
 */
const company: CompanyListItem = {
  company_id: 501,
  logo: picture('食品工厂'),
  company_name: '澄溪禾味食品有限公司',
  is_attestation: 1,
  firm_type: 1,
  company_quailty: '民营企业',
  company_trade: '食品加工',
  company_scale: '100-499人',
  address_info: '临禾区青澜大道240号',
  job_info: ['仓库管理员', '米粉车间普工', '送货司机', '会计'],
}

/**
 * The second card makes name, trade and address long at once, and adds a cover picture. The third
 * has `firm_type` 2 and a single job. The last doesn't spread `company`, so logo, address, scale
 * and jobs are undefined.
 */
export const CompanyCards = () => (
  <Cards>
    <CompanyCard companyInfo={company} />
    <CompanyCard
      companyInfo={{
        ...company,
        share_cover_pic: picture('红包'),
        company_name: '澄溪禾味食品有限公司青澜大道第二分公司',
        company_trade: '食品加工、冷链运输、农产品批发和零售',
        address_info: '临禾区青澜街道青澜大道240号禾味产业园三号楼一层东侧',
      }}
    />
    <CompanyCard companyInfo={{ ...company, company_name: '老街米粉店', firm_type: 2, job_info: ['帮厨'] }} />
    <CompanyCard companyInfo={{ company_id: 2, company_name: '青竹编织', firm_type: 1, company_quailty: '个体' }} />
  </Cards>
)

/**
 * Prices are strings and `chat_num` is a number; the second case below follows the same rule.
 */
const service = {
  id: 1,
  service_type: 3,
  service_name: '看一份租房合同',
  service_cover: picture('律师'),
  user_name: '顾明',
  employment_name: '律师',
  service_price: '60',
  chat_num: 3820,
}

/**
 * The second card carries its price in `goods_price`. It has to override `service_price` as well,
 * because the spread would otherwise bring along '60'.
 */
export const ServiceCards = () => (
  <Cards>
    <ServiceItemCard content={service} space={false} />
    <ServiceItemCard
      content={{ ...service, service_type: 1, service_price: '', goods_price: '680' }}
      space={false}
      hideInfoBtn
    />
  </Cards>
)

/**
 * Has no `type`: each entry of `houses` adds its own. Area and price are texts that already hold
 * their units.
 */
const house = {
  id: 1,
  title: '青禾雅苑三房，下楼就是小学，家具都留',
  covers: picture('客厅沙发'),
  house_mold: '中介',
  label_name: ['近学校', '满五唯一', '有钥匙', '电梯房'],
  house_type_name: '3室2厅',
  area: '108m²',
  orientation_name: '南北',
  price: '76万',
  city_name: '澄溪市',
  region_name: '临禾区',
  street_name: '青澜街道',
}
/**
 * `type` is also the React key in `HouseCards`, so no two entries may share one. The first keeps
 * the price and area of `house`: 760000 over 108 m² is about 7037, so change these three together.
 * Prices come in several forms: '76万', '1300.00' and the number 0. The entry of type 4 adds an
 * average price but still carries the inherited '76万'.
 */
const houses = [
  { ...house, type: 1, unit_price: '7037元/m²' },
  { ...house, type: 2, title: '两房，可以月付', price: '1300.00', label_name: [] },
  { ...house, type: 3, title: '三楼拐角大铺', publish_type_name: '租', lessee_way_name: '整租', price: 0 },
  { ...house, type: 4, title: '柳浪新居', average_price: '8800元/m²', house_area: '89-143m²' },
  { ...house, type: 6, title: '理发店转让', price: '3.2万' },
]
/**
 * `publish_type` and `examine_status` are left to the two cases that use it, which differ in both.
 */
const wanted = {
  title: '想在小学附近找两房',
  linkman: '周女士',
  user_pic: picture('头像'),
  residential_quarters: '青禾雅苑',
  requirement: '低楼层或有电梯，能养猫',
  house_rent: '1200元/月',
  house_area: '90m²',
}

/**
 * The card is told the type twice, in the record and as a prop. Both come from `one.type`, so they
 * can't disagree.
 */
export const HouseCards = () => (
  <Cards>
    {houses.map((one) => (
      <HouseItemCard key={one.type} content={one} type={one.type} isHome />
    ))}
    <HouseWantedCard info={{ ...wanted, publish_type: 1, examine_status: 2 }} isHome />
    <HouseWantedCard info={{ ...wanted, publish_type: 2, examine_status: 3 }} />
  </Cards>
)

/**
 * `StripCard` takes an agency or an agent through the same `item`. The two records have no field
 * name in common, except that an agent names its agency in `intermediary_name`.
 */
const agency = { intermediary_id: 527, logo: picture('二手房橱窗'), name: '置家青禾', house_num: 12, agent_num: 3 }
const agent = { agent_id: 1, agent_pic: picture('头像'), agent_name: '周小禾', intermediary_name: '置家青禾' }
/**
 * Twenty-one characters, tried in two places: as an agency's own name and as the agency under an
 * agent.
 */
const agencyName = '置家青禾房产经纪有限公司青澜大道第二分公司'

/**
 * The second card sets 12408 and 1000 against the 12 and 3 of the first, to show wide counts
 * beside a long name. The last agent has no picture.
 */
export const HouseAgencyStripCard = () => (
  <View style={styles.strip}>
    <StripCard item={agency} />
    <StripCard item={{ ...agency, name: agencyName, house_num: 12408, agent_num: 1000 }} />
    <StripCard item={agent} />
    <StripCard item={{ agent_id: 2, agent_name: '阿依古丽·买买提江', intermediary_name: agencyName }} />
  </View>
)

/**
 * Holds seats, load and goods all at once, so that one record can serve all four types in
 * `CarpoolCards`; it has no `type` itself.
 */
const ride = {
  id: 1,
  start_time: '明天 06:30',
  departure_address: '澄溪汽车站',
  destination_address: '栖云市儿童公园东门',
  car_classify_name: '小货车',
  people_num: 2,
  max_load: 1.5,
  car_size: '3.3×1.8×0.4',
  goods_weight: 260,
  goods_size: '2.4×1.6×1.5',
  goods_classify_name: '工艺品',
  pay_title: '已支付',
}

/**
 * The type goes in twice, within the item and as `showType`, from the same number. The cards
 * differ by nothing else.
 */
export const CarpoolCards = () => (
  <Cards>
    {[1, 2, 3, 4].map((type) => (
      <CarpoolItemCard key={type} item={{ ...ride, type }} showType={type} />
    ))}
  </Cards>
)

/**
 * The one point with a position; the other two in `RoutePoints` have none.
 */
const start = { name: '长风小区', address: '澄溪市临禾区青澜街道长风路18号', lng: 120.11, lat: 30.26 }
/**
 * Three degrees of detail in one route: name, address and position, then a name alone, then name
 * and address. The order of the array is the order of the route.
 */
export const RoutePoints = () => (
  <Cards>
    <Points points={[start, { name: '溪口镇大桥头' }, { name: '栖云市儿童公园东门', address: '栖云市云台区' }]} />
  </Cards>
)

/**
 * `is_meet_discuss` is 2 beside a price in figures. The cases that set it to 1 also change the
 * price to '面议', so the two fields must be changed together.
 */
const post = {
  goods_id: 1,
  goods_name: '折叠自行车，骑了两个夏天，刹车皮刚换',
  goods_pic: picture('折叠自行车'),
  publish_type: 1,
  label_name: ['八成新', '运动户外', '自提', '可小刀', '送车锁'],
  car_classify: '自行车',
  car_color: '浅绿色',
  is_meet_discuss: 2,
  goods_price: '120',
  user_pic: picture('头像'),
  username: '长风小周',
  distance: '1.2km',
  read_num: 286,
}

/**
 * The first two cards share the very same record and differ by props alone. In the third
 * `distance` is the number 0, where `post` has a text with its unit.
 */
export const SecondhandCards = () => (
  <Cards>
    <SecondhandPostCard content={post} isHome />
    <SecondhandPostCard content={post} goods_type={2} />
    <SecondhandPostCard
      content={{ ...post, publish_type: 2, is_meet_discuss: 1, goods_price: '面议', distance: 0 }}
      isReverse
      removeShodow
    />
  </Cards>
)

/**
 * Only the first tile gets `jumpInfo`, which answers a press with a toast; the others are left to
 * what the tile does without it. The second has a price in the millions, 102400 reads and a long
 * name, all competing for a narrow tile. The last has an id and a name and nothing more.
 */
export const SecondhandGoodsCard = () => (
  <View style={styles.strip}>
    <SecondhandTile content={post} jumpInfo={({ goods_id }) => toast(`闲置 ${goods_id}`)} />
    <SecondhandTile
      content={{
        ...post,
        publish_type: 2,
        goods_price: '1286000.00',
        read_num: 102400,
        username: '澄溪禾味食品有限公司的小周',
        distance: '128.5km',
      }}
    />
    <SecondhandTile content={{ ...post, goods_name: '自行车', is_meet_discuss: 1, goods_price: '面议', distance: 0 }} />
    <SecondhandTile content={{ goods_id: 2, goods_name: '台灯' }} />
  </View>
)

/**
 * Both have the same gap and side padding. `strip` wraps, so its gap also parts one line of tiles
 * from the next.
 */
const styles = StyleSheet.create({
  cards: { gap: SW(20), paddingHorizontal: SW(30) },
  strip: { flexDirection: 'row', flexWrap: 'wrap', gap: SW(20), paddingHorizontal: SW(30) },
})
