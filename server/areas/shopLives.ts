// Live shows, as the shops plan and run them.
import { ShopManageApi } from '@/api/ShopManageApi'
import { LiveEnding, LiveStatus } from '@/utils/numberings'
import { needed, pageOf, Refusal, serveUser, TopLevel } from '../answers'
import { now } from '../clock'
import { control } from '../controls'
import { close, coverOf, lives, start, type Live } from '../state/lives'
import { centsOf, sumOf, yuanText } from '../money'
import { goodsOrders } from '../state/orderBook'
import { isIn, keptLines } from '../state/orders'
import { charge } from '../state/payments'
import { pathOf } from '../pictures/photo'
import { listIn, textOf, type Form } from '../records/forms'
import { goodsRecord } from '../records/goods'
import { lines, workplaceOf } from '../records/offers'
import { userNamed } from '../records/people'
import { byId, dayText, fromPhone, idsAfter, region, timeOf, timeText } from '../region'
import type { User } from '../region/users'
import { addressesOf } from '../besides/streams'
import { watched } from './lives'

// The right to sell live

const YEAR = 365 * 24 * 3_600_000
/**
 * An object, so that the control below can change the fee while the server runs. It is text in
 * yuan and becomes cents when it is charged.
 */
const terms = { fee: '365.00' }
/** Until when each shop has it. Those of the town that go on air have half a year left. */
const rights = new Map(region.lives.map(({ shop_id }) => [shop_id, '+182d']))

/**
 * The map holds texts that `timeOf` understands. A shop without an entry gets “-1d”, a moment
 * already past, and so has no right.
 */
const lastMoment = (shop_id: number) => timeOf(rights.get(shop_id) ?? '-1d')
const hasRight = (shop_id: number) => lastMoment(shop_id) > now()

/**
 * Asked both when a show is planned and when it starts, so a show that was planned in time can't
 * start after the right has run out.
 */
function checkHeld(shop_id: number) {
  if (!hasRight(shop_id)) throw new Refusal(2000, '您的直播权限已到期，请先开通或续费')
}

serveUser(ShopManageApi.getShopLiveStatus, (_, user) => {
  const { id } = workplaceOf(lines.goods, user)
  // 2 stands for a right that can be renewed, 1 for one that has yet to be opened. The date is
  // left empty unless the right is still running.
  return { opening_or_renewal: hasRight(id) ? 2 : 1, live_expire_time: hasRight(id) ? dayText(lastMoment(id)) : '' }
})

serveUser(ShopManageApi.getLiveEntryFee, () => ({ live_entry_fee: terms.fee }))

serveUser(ShopManageApi.addShopBuyLive, ({ pay_type }, user) => {
  const { id } = workplaceOf(lines.goods, user)
  // Renewing early loses nothing: with 30 days left the new end is 395 days away. A right that has
  // run out starts again from now.
  const from = Math.max(now(), lastMoment(id))
  // The key contains the stored end. It stays the same until that end changes, so the next renewal
  // gets a key of its own.
  return charge(pay_type, {
    key: `live right of ${id} from ${rights.get(id)}`,
    title: '直播权限（一年）',
    cents: centsOf(terms.fee),
    // The end is stored as a distance in milliseconds from `timeOf('now')`, a form that `timeOf`
    // can read again. `from` was fixed when the purchase was asked for, not when the notice
    // arrives.
    onNotice: () => void rights.set(id, `+${from + YEAR - timeOf('now')}ms`),
  })
})

control<{ user: string; held: boolean; fee: string }>('liveRight', {
  group: 'shops',
  title: "Give or take a shop's right to sell live, and set what it costs",
  hint: 'Shops that have just been approved have none.',
  fields: { user: 'shopOwner', held: false, fee: '365.00' },
  run({ user, held, fee }) {
    // This replaces whatever the shop had: a longer right shrinks to 182 days too. The fee applies
    // to all shops.
    rights.set(workplaceOf(lines.goods, userNamed(user)).id, held ? '+182d' : '-1d')
    terms.fee = fee
  },
})

// The shows

const newLiveId = idsAfter(region.lives)

/** The latest first. */
function livesOf(user: User) {
  const { id } = workplaceOf(lines.goods, user)
  return lives()
    .filter(({ shop_id }) => shop_id === id)
    .toSorted((a, b) => timeOf(b.start_at) - timeOf(a.start_at))
}
/**
 * Searches the shows of the user's own shop, so the id of another shop's show isn't found. The
 * calls below that name a show rely on this.
 */
const ownLive = (user: User, id: string) => byId(livesOf(user), id)

/**
 * Sixteen characters are the length of “2026-01-09 08:30”; whatever follows the minute is cut off.
 */
const minuteText = (at: string) => timeText(timeOf(at)).slice(0, 16)
/**
 * The name of the state is the key in the enum. The cast hides a missing name from the compiler,
 * so a new state needs a member of the same name there.
 */
const statusOf = ({ state }: Live) => LiveStatus[state as keyof typeof LiveStatus]

serveUser(ShopManageApi.getShopLiveList, ({ page, limit, live_status }, user) => {
  // A `live_status` of 0, or none at all, lists the shows of all states.
  const rows = livesOf(user)
    .filter((live) => !Number(live_status) || statusOf(live) === Number(live_status))
    .map((live) => ({
      live_id: live.id,
      live_title: live.title,
      live_status: statusOf(live),
      start_time: minuteText(live.start_at),
      end_time: minuteText(live.end_at),
    }))
  return pageOf(rows, page, limit)
})

serveUser(ShopManageApi.getLiveDetailInfo, ({ live_id }, user) => {
  const live = ownLive(user, live_id)
  // The fields for day and time get the same text, which holds both the date and the time.
  const [start_time, end_time] = [live.start_at, live.end_at].map(minuteText)
  return {
    live_title: live.title,
    start_day: start_time,
    start_time,
    end_day: end_time,
    end_time,
    cover_pic: coverOf(live),
    goods_list: live.goods_ids.map((id) => goodsRecord(byId(region.goods, id))),
  }
})

/** A time as the app writes it, "2026-1-9  08:30". */
function timeIn(form: Form, field: string, called: string) {
  // Just the groups of digits count, not what stands between them: “2026-1-9  08:30” gives 2026,
  // 1, 9, 08 and 30, which are padded to “2026-01-09 08:30”. A missing minute becomes 00.
  const [year, month, day, hour, minute] = needed(form[field], `请选择${called}`).match(/\d+/g) ?? []
  const two = (digits = '') => digits.padStart(2, '0')
  return fromPhone(`${year}-${two(month)}-${two(day)} ${two(hour)}:${two(minute)}`)
}

/**
 * The part of a plan that can still be edited later. The times aren't in it; `addShopLive` reads
 * them itself.
 */
const planIn = (form: Form) => ({
  title: textOf(form, 'live_title', '直播标题'),
  cover: pathOf(needed(form.cover_pic, '请上传直播封面')),
  goods_ids: listIn<string>(form.live_goods_list).map(Number),
})

/**
 * An obstacle is told in an ordinary answer with `error` 1 and its words in `msg`, not thrown as a
 * `Refusal`.
 */
const saved = (obstacle?: string) => new TopLevel({ data: { error: obstacle ? 1 : 0 }, msg: obstacle ?? '保存成功' })

serveUser(ShopManageApi.addShopLive, (form, user) => {
  const { id: shop_id } = workplaceOf(lines.goods, user)
  checkHeld(shop_id)
  const plan = {
    ...planIn(form),
    start_at: timeIn(form, 'start_time', '开始时间'),
    end_at: timeIn(form, 'end_time', '结束时间'),
  }
  const [from, to] = [plan.start_at, plan.end_at].map(timeOf)
  // The end is compared, not the start, so a show whose start has just passed can still be
  // entered.
  if (to <= now()) return saved('直播结束时间已过，请重新选择')
  // Two shows clash when each starts before the other ends. With one from 10:00 to 11:00, another
  // from 11:00 is free, because 11:00 isn't before 11:00, but one from 10:30 clashes. Shows that
  // are over or cancelled block nothing.
  const isBusy = livesOf(user).some(
    ({ state, start_at, end_at }) =>
      !['over', 'cancelled'].includes(state) && timeOf(start_at) < to && from < timeOf(end_at),
  )
  if (isBusy) return saved('该时间段已有其他直播，请重新选择')
  region.lives.push({ ...plan, id: newLiveId(), shop_id, state: 'planned', watchers: 0, photos: [] })
  return saved()
})

serveUser(ShopManageApi.editShopLive, (form, user) => {
  const live = ownLive(user, form.live_id)
  if (live.state !== 'planned') return saved('直播已开始或已结束，不能修改')
  // Start and end stay as planned, which is why no clash has to be looked for here.
  Object.assign(live, planIn(form))
  return saved()
})

serveUser(ShopManageApi.cancelBookLive, ({ live_id }, user) => {
  const live = ownLive(user, live_id)
  // A show that is `waiting` can be cancelled, although it can't be edited any more.
  if (live.state !== 'planned' && live.state !== 'waiting') throw new Refusal(2000, '直播已开始或已结束，不能取消')
  live.state = 'cancelled'
})

serveUser(ShopManageApi.shopStartLive, ({ live_id }, user, { origin = '' }) => {
  const live = ownLive(user, live_id)
  // This has to come before `start`, so that a refusal leaves the show as it was.
  checkHeld(live.shop_id)
  start(live)
  return { push_url: addressesOf(origin, live).push_url }
})

serveUser(ShopManageApi.shutdownShopLive, ({ live_id }, user) => {
  const live = ownLive(user, live_id)
  // The refusal carries the current status along, so the caller learns what the show is doing
  // instead.
  if (live.state !== 'onAir') throw new Refusal(2000, '直播不在进行中', { live_status: statusOf(live) })
  close(live, LiveEnding.over)
})

function lengthText({ begun_at, ended_at, state, start_at, end_at }: Live) {
  if (state === 'cancelled') return '0分钟'
  // The real times count where there are any, otherwise the planned ones stand in, each end for
  // itself.
  const minutes = Math.round((timeOf(ended_at ?? end_at) - timeOf(begun_at ?? start_at)) / 60_000)
  // 45 minutes give “45分钟”, 125 give “2小时5分”, and 120 just “2小时”, because a rest of 0 is left out.
  const rest = minutes % 60 ? `${minutes % 60}分` : ''
  return minutes < 60 ? `${minutes}分钟` : `${Math.floor(minutes / 60)}小时${rest}`
}

/** What was bought out of it and paid for. */
const linesSoldIn = ({ id }: Live) =>
  goodsOrders()
    .filter((order) => order.live_id === id && !isIn(order, 'unpaid'))
    .flatMap(keptLines)

serveUser(ShopManageApi.getShopLiveInfo, ({ live_id }, user) => {
  const live = ownLive(user, live_id)
  const sold = linesSoldIn(live)
  // Goods that are listed twice in a show get one row. Otherwise their orders would count twice in
  // the total.
  const rows = [...new Set(live.goods_ids)].map((id, at) => {
    const goods = byId(region.goods, id)
    const own = sold.filter(({ ware }) => ware.id === id)
    // Pieces on record with the show count at today's price, those from orders at the price in
    // their line. With 3 pieces on record at 10.00 and an order for 2 at 900 cents, the row has 5
    // pieces and 3 × 1000 + 2 × 900 = 4800 cents.
    const before = live.pieces?.[at] ?? 0
    return {
      record: goodsRecord(goods),
      sales_num: before + sumOf(own, ({ goods_num }) => goods_num),
      cents: before * centsOf(goods.price) + sumOf(own, ({ cents, goods_num }) => cents * goods_num),
    }
  })
  // The rows are added up in cents and turned into yuan once, at the end. Their own cents aren't
  // sent.
  return {
    live_title: live.title,
    live_time: `${minuteText(live.start_at)} 至 ${minuteText(live.end_at)}`,
    live_length: lengthText(live),
    watch_num: live.watchers + watched.count(live.id),
    sales_volume: yuanText(sumOf(rows, ({ cents }) => cents)),
    live_goods_list: rows.map(({ record: { goods_name, goods_price, goods_stock }, sales_num }) => ({
      goods_name,
      goods_price,
      goods_stock,
      sales_num,
    })),
  }
})
