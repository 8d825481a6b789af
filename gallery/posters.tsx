/*
 * Makes one sample poster after another from the region's JSON records and opens each in
 * SharePoster. `samples` takes a few records, follows their ids to people, places, companies and
 * shops, and renames the fields to those a poster reads. The keys of its result become both the
 * titles and the React keys. Details such as dates and counts are written in by hand. For an
 * errand, the data's `type` is replaced by `typeSecond` at the last step, while the `type` prop
 * still names the kind.
 */
import companies from '../server/region/companies.json'
import coupons from '../server/region/coupons.json'
import errands from '../server/region/errands.json'
import experts from '../server/region/experts.json'
import allGoods from '../server/region/goods.json'
import homes from '../server/region/homes.json'
import jobs from '../server/region/jobs.json'
import news from '../server/region/news.json'
import people from '../server/region/people.json'
import places from '../server/region/places.json'
import posts from '../server/region/posts.json'
import rewards from '../server/region/rewards.json'
import secondhand from '../server/region/secondhand.json'
import services from '../server/region/services.json'
import shops from '../server/region/shops.json'
import { photo } from '../server/pictures/photo'
import { platform, sampleUser } from '../server/region/users'
import { PosterKind, SharePoster as Poster, type PosterData } from '@/components/share/SharePoster'
import { AppConfig } from '@/config/AppConfig'
import { Opener } from './Opener'

/**
 * The `!` quiets the compiler and checks nothing: an id that is missing or not in the list gives
 * undefined at run time. Callers that read a field at once therefore need an id that exists, and
 * those that may lack one use `?.` on the result.
 */
const one = <Row extends { id: number }>(rows: Row[], id?: number) => rows.find((row) => row.id === id)!
/**
 * Takes the first photo's name, or an empty name if the record has no photos or an empty list. The
 * id is passed in either case.
 */
const cover = ({ id, photos }: { id: number; photos?: string[] }) => location.origin + photo(photos?.[0] ?? '', id)
/**
 * A record may lack a person's id; 0 then stands in, so there is still an address for the picture.
 */
const portrait = (id?: number) => location.origin + photo('头像', id ?? 0)
/**
 * Picture and nickname come from the same id, so they belong to one person. The id must be in
 * `people`, or reading `nickname` throws.
 */
const author = (id: number) => ({ user_pic: portrait(id), user_name: one(people, id).nickname })
const publish_time = '2026-12-24 18:30'

/** As long as the links that the share sheet makes. */
const qrCodeKeywords =
  `${AppConfig.H_BASE_URL}Views/MoxGroup/Page/ArticleDetail/ArticleDetail?discuss_id=3003&log_id=10001` +
  `&share_link_id=12&platform_name=${encodeURIComponent(platform.name)}&platformid=${platform.id}`

/**
 * The return type makes `type` required in each sample, because SharePoster passes it on as a prop
 * of its own and compares it to find the errands.
 */
function samples(): Record<string, PosterData & Required<Pick<PosterData, 'type'>>> {
  // Takes the first record of each list. Names and lists are matched by position alone, so both
  // must keep the same order: the sixth name, `article`, reads the sixth list, `news`. An empty
  // list would leave its name undefined and fail at the first field read.
  const [[used], [job], [home], [service], [goods], [article], [expert], [coupon]] = [
    secondhand,
    jobs,
    homes,
    services,
    allGoods,
    news,
    experts,
    coupons,
  ]
  // From here on, ids stored in the first records lead to their owners, so a new first job or
  // article brings its own company along. The fixed numbers among these lines must stay in the
  // JSON.
  const employer = one(companies, job.company_id)
  const agency = one(companies, 526)
  const authority = one(companies, article.company_id)
  const provider = one(shops, service.shop_id)
  const shop = one(shops, goods.shop_id)
  // The same post that `qrCodeKeywords` names as its `discuss_id`; change both together.
  const post = one(posts, 3003)
  const activity = one(rewards, 7761)
  // Looked up apart from `expert`, the first in the list, who already fills the other two
  // professional posters.
  const developer = one(experts, 7608)
  const shopkeeper = sampleUser('shopkeeper')
  // Both errand posters share these fields and differ in the record and in the `typeSecond` set by
  // the caller.
  const errand = (id: number) => {
    const { person_id, to_person_id, from_shop_id } = one(errands, id)
    // Without a `to_person_id` the sender is also the recipient, so both halves of the poster show
    // the same name, phone and home.
    const [sender, recipient] = [one(people, person_id), one(people, to_person_id ?? person_id)]
    // Joins the place's name and the room with nothing between; a person without a room gets the
    // place alone.
    const homeOf = ({ place_id, room }: typeof sender) => `${one(places, place_id).name}${room ?? ''}`
    // An errand need not start at a shop. Then `from_shop_id` finds nothing, and the `?.` leaves
    // address and shop name undefined instead of throwing.
    return {
      buy_type: 1,
      address_info: one(shops, from_shop_id)?.address,
      shop_name: one(shops, from_shop_id)?.name,
      sender_linkman: sender.name,
      sender_phone: sender.phone,
      sender_address_info: homeOf(sender),
      recipient_linkman: recipient.name,
      recipient_phone: recipient.phone,
      recipient_address_info: homeOf(recipient),
      pick_up_goods_day_time: '12月25日',
      pick_up_goods_time_name: '16:00-16:30',
      send_goods_day_time: '12月25日',
      send_goods_time_name: '17:00-17:30',
      publish_time,
    }
  }
  // `typeSecond` chooses among posters of one kind, so house, errand, news and professional appear
  // more than once. Some fields are put together here: a pay of 5000 and 8000 per 月 would read
  // '5000-8000元/月', and a home's price gets 万 added. `services?.[0].name` gives undefined for an
  // expert without `services`, but an empty list there would throw.
  return {
    二手: {
      type: PosterKind.secondHand,
      ...author(used.person_id),
      publish_time,
      goods_pic: cover(used),
      goods_desc: `${used.title}。${used.text}`,
      goods_price: used.price,
      publish_type: 1,
      address_info: used.handover,
    },
    职位: {
      type: PosterKind.job,
      job_name: job.title,
      money_area: `${job.pay?.join('-')}元/${job.per}`,
      job_type: 1,
      benefits: employer.benefits,
      company_name: employer.name,
      is_attestation: 1,
      company_quailty: employer.nature,
      company_scale: employer.size,
      company_trade: employer.industry,
    },
    中介: {
      type: PosterKind.house,
      typeSecond: 1,
      logo: cover(agency),
      name: agency.name,
      phone: agency.phone,
      business_area: agency.about,
      address_info: agency.street + agency.address,
      agent_num: 4,
      house_num: 36,
      service_num: 1280,
    },
    房源: {
      type: PosterKind.house,
      typeSecond: 2,
      logo: portrait(home.agent_id),
      name: one(people, home.agent_id).name,
      covers: cover(home),
      residential_quarters: one(places, home.place_id).name,
      house_type_name: '3室2厅1卫',
      price: `${home.price}万`,
    },
    到家: {
      type: PosterKind.homeService,
      shop_logo: cover(provider),
      shop_name: provider.name,
      cover_pic: cover(service),
      service_name: service.name,
      goods_price: service.price,
      shop_address: provider.street + provider.address,
    },
    圈子: {
      type: PosterKind.post,
      ...author(post.person_id),
      publish_time,
      discuss_pic: cover(post),
      discuss_desc: post.text,
      publish_address: one(places, post.place_id).name,
    },
    商品: {
      type: PosterKind.goods,
      shop_logo: cover(shop),
      shop_name: shop.name,
      cover_pic: cover(goods),
      goods_name: goods.name,
      goods_price: goods.price,
    },
    帮买: { type: PosterKind.errand, typeSecond: 1, ...errand(7401) },
    帮送: { type: PosterKind.errand, typeSecond: 2, ...errand(7407) },
    活动: {
      type: PosterKind.activity,
      share_cover: cover(activity),
      activity_name: activity.name,
      start_end_time: '2026.12.17-2027.01.07',
      join_num: activity.joined,
    },
    资讯: {
      type: PosterKind.news,
      typeSecond: 1,
      platform_name: platform.name,
      title: article.title,
      author: authority.short,
      publish_time,
    },
    发布: {
      type: PosterKind.news,
      typeSecond: 2,
      user_pic: cover(authority),
      user_name: authority.name,
      is_attestation: 1,
      title: article.title,
      publish_time,
    },
    咨询: {
      type: PosterKind.professional,
      typeSecond: 1,
      ...author(expert.person_id),
      classify_name: expert.class,
      cover_pic: cover(expert),
      title: expert.services?.[0].name,
      goods_price: expert.services?.[0].price,
    },
    专家: {
      type: PosterKind.professional,
      typeSecond: 2,
      expert_cover: portrait(expert.person_id),
      expert_name: one(people, expert.person_id).name,
      employment_name: '19年',
      major_name: expert.field,
      expert_detail: expert.about,
    },
    开发: {
      type: PosterKind.professional,
      typeSecond: 3,
      cover_pic: cover(developer),
      service_name: developer.services?.[0].name,
      service_price: developer.services?.[0].price,
    },
    优惠券: {
      type: PosterKind.coupon,
      coupon_type: 1,
      coupon_money: coupon.amount,
      condition_type: 1,
      condition_money: coupon.min_spend,
      coupon_range_type: 1,
      use_start_time: '2026.10.27',
      use_end_time: '2027.01.25',
    },
    店主: {
      type: PosterKind.shopkeeper,
      background_cover: cover(places[0]),
      user_pic: portrait(shopkeeper.id),
      username: shopkeeper.nickname,
      logo: `${AppConfig.rootImg}/home/logo.png`,
      platform_name: platform.name,
      content: shopkeeper.line,
    },
  }
}

/** The sharer and the platform show once somebody is signed in. */
export const SharePoster = () =>
  Object.entries(samples()).map(([title, data]) => (
    <Opener key={title} title={title}>
      {(isOpen, close) =>
        isOpen && (
          <Poster
            type={data.type}
            typeSecond={Number(data.typeSecond)}
            posterData={{ ...data, qrCodeKeywords, ...(data.type === PosterKind.errand && { type: data.typeSecond }) }}
            success={() => close('已保存')}
            toClose={() => close()}
          />
        )
      }
    </Opener>
  ))
