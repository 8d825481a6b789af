// Live shows, as those who watch them see them.
import { LiveApi } from '@/api/LiveApi'
import { ShopManageApi } from '@/api/ShopManageApi'
import { LiveEnding, LiveStatus } from '@/utils/numberings'
import { pageOf, said, serve, serveUser, TopLevel } from '../answers'
import { close, coverOf, endingOf, liveOf, lives, secondsLeft, type Live } from '../state/lives'
import { marks } from '../state/marks'
import { photo } from '../pictures/photo'
import { withAdverts } from '../records/adverts'
import { couponRecord, couponsOfShop } from '../records/coupons'
import { followers } from '../records/followers'
import { goodsRecord } from '../records/goods'
import { reportsOf } from '../records/reports'
import { isInClasses } from '../records/shops'
import { byId, region } from '../region'
import { loginOf, type User } from '../region/users'
import { mayUse } from '../state/rights'
import { addressesOf } from '../besides/streams'

/** Those on air first, then what is to come. */
const ORDER: Live['state'][] = ['onAir', 'waiting', 'planned', 'over', 'cancelled']

const shopOf = ({ shop_id }: Live) => byId(region.shops, shop_id)

/**
 * Shared by the list and by the detail, which spreads it and adds its own fields.
 */
function listRecord(live: Live) {
  const shop = shopOf(live)
  return {
    live_id: live.id,
    live_status: LiveStatus[live.state as keyof typeof LiveStatus],
    live_title: live.title,
    cover_pic: coverOf(live),
    shop_id: shop.id,
    shop_name: shop.name,
    logo: photo(shop.photos[0], shop.id),
    is_ad: 2,
  }
}

// Sorting is stable, so shows of the same state keep the order in which lives() gives them.
// Adverts join before the paging, and so they take up places on a page.
serve(LiveApi.getIndexLiveList, ({ page, limit, shop_classify_1 }) => {
  const rows = lives()
    .filter((live) => isInClasses(shopOf(live), shop_classify_1))
    .toSorted((a, b) => ORDER.indexOf(a.state) - ORDER.indexOf(b.state))
  return pageOf(withAdverts(rows.map(listRecord), '直播列表'), page, limit)
})

/**
 * Whoever may start the shop's shows counts as the anchor. The same test decides who is told the
 * push address and who is left out of the viewers, so changing it changes both.
 */
const isAnchorOf = (live: Live, user?: User) => mayUse(ShopManageApi.shopStartLive, shopOf(live), user)

// Open to guests, who get no name or picture. The ending is told here once the show is over, while
// getLiveStatus also gives the warnings before that. The push address needs both a show on air and
// its anchor; others get an empty text. Replacing the leading "http" by "ws" turns https into wss
// as well.
serve(LiveApi.getIndexLiveDetailInfo, ({ live_id }, user, { origin = '' }) => {
  const live = liveOf(live_id)
  const { push_url, play_url } = addressesOf(origin, live)
  const { user_name, user_pic } = user ? loginOf(user) : {}
  return {
    ...listRecord(live),
    end_live_type: live.state === 'over' ? endingOf(live) : 0,
    push_url: live.state === 'onAir' && isAnchorOf(live, user) ? push_url : '',
    play_url,
    room_id: live.id,
    chat_addr: [`${origin.replace(/^http/, 'ws')}/im`],
    user_name,
    user_pic,
    is_focus: followers.flag(user, live.shop_id),
    random_watch_num: live.watchers,
    live_person_multiple: 1,
  }
})

/** Who has watched which. */
export const watched = marks()

// Setting the mark again changes nothing, so an app that asks repeatedly still counts as one
// viewer. Guests can't be marked, and the anchor isn't.
serve(LiveApi.getLiveStatus, ({ live_id }, user) => {
  const live = liveOf(live_id)
  if (user && live.state === 'onAir' && !isAnchorOf(live, user)) watched.set(user, live.id, true)
  return { end_live_type: endingOf(live), expire_time: secondsLeft(live) }
})

serve(LiveApi.getLiveGoodsList, ({ live_id }, user) => {
  const goods = liveOf(live_id).goods_ids.map((id) => goodsRecord(byId(region.goods, id), user))
  return new TopLevel({ list: goods })
})

serve(LiveApi.getLiveCouponList, ({ live_id }, user) => {
  const coupons = couponsOfShop(liveOf(live_id).shop_id, user)
  // The undefined overrides the id that couponRecord gives, and JSON leaves out a key with that
  // value.
  return new TopLevel({ list: coupons.map((coupon) => ({ ...couponRecord(coupon, user), id: undefined })) })
})

const reports = reportsOf('直播')
/**
 * Reached by different people, since a second report by the same person is refused.
 */
const MOST_REPORTS = 3

// The report is added before the counting, so the third one closes the show itself. A repeated
// report throws in `add` and never gets that far. A show that isn't on air takes the report but
// isn't closed by it.
serveUser(LiveApi.addReportLive, ({ live_id, reason_id }, user) => {
  const live = liveOf(live_id)
  reports.add(user, live.id, reason_id)
  if (live.state === 'onAir' && reports.count(live.id) >= MOST_REPORTS) close(live, LiveEnding.reported)
  return said('举报成功')
})
