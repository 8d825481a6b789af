// The blocks of which the server composes a feed, one function for each kind.
import type { From } from '../answers'
import { coverOf, lives } from '../state/lives'
import { emblem } from '../pictures/photo'
import { region, type Fact } from '../region'
import type { User } from '../region/users'
import { advertsOn, linksOn } from './adverts'
import { firstGoodsOf, type Collection } from './collections'
import { goodsOnSale, goodsRecord } from './goods'
import { lineLink, type LINES } from './links'
import { newsRecord } from './news'
import { authorRecord } from './people'
import { isOpen as isOpenPlatform, platformOf } from './platforms'

export type Button = [name: string, drawing: string, line: keyof typeof LINES]

/** Pictures have the sizes of their places, and some of these differ on an open platform. */
export function blocksFor(from: From, user?: User) {
  // Read once per call, so every block built from this result agrees on the picture sizes for this
  // caller's platform.
  const isOpen = isOpenPlatform(from)
  const closed = platformOf(from.platformId)?.closed ?? {}
  // Only the presence of the key counts, not its value: 2 for a line that the platform lists as
  // closed, otherwise 1. A platform without such a list has every line at 1.
  const switchOf = (line: string) => (line in closed ? 2 : 1)
  // Shared by the rows and the tiles. Adverts go behind the last of the goods, and the user is
  // passed on so that each record is made for whoever is looking.
  const collection = (goods: Collection, adverts: object[] = []) => ({
    template_component_name: goods.name,
    info: { collection_id: goods.id, goods_status: 1 },
    list: [...firstGoodsOf(goods).map((one) => goodsRecord(one, user)), ...adverts],
  })

  return {
    banners: (on: string) => ({ component_id: 1, list: linksOn(on, 'banner_pic', [690, isOpen ? 200 : 320]) }),
    // The order of the buttons matters where the platform isn't open: there the index is passed to
    // the drawing as well.
    grid: (buttons: Button[]) => ({
      component_id: 2,
      list: buttons.map(([button_name, drawing, line], place) => ({
        button_name,
        button_pic: emblem(drawing, isOpen ? undefined : place),
        ...lineLink(line),
      })),
    }),
    headlines: (news: Fact<'news'>[]) => ({
      component_id: 3,
      info: { restriction_status: 2 },
      list: news.map(({ id, title }) => ({ id, news_name: title })),
    }),
    flashSaleAndLives() {
      // The check for the field narrows the type of the record, and `flatMap` hands on the
      // narrowed one, so `surplus_time` can be read below.
      const list = goodsOnSale()
        .map((goods) => goodsRecord(goods, user))
        .flatMap((goods) => ('is_start' in goods && goods.is_start === 1 && goods.activity_type === 2 ? [goods] : []))
      const live_list = lives()
        .filter(({ state }) => state === 'onAir')
        .map((live) => ({ id: live.id, live_title: live.title, cover_pic: coverOf(live) }))
      // The sale that ends first sets the countdown: 300 and 120 left give 120. The length is
      // asked first because the minimum of an empty list is Infinity; without sales this is 0.
      const end_time = list.length && Math.min(...list.map(({ surplus_time = 0 }) => surplus_time))
      const info = { time_limit_status: list.length ? 1 : 2, live_status: live_list.length ? 1 : 2, end_time }
      return { component_id: 4, info, list, live_list }
    },
    // With `car` closed, the lines `job` and `car` give `job_status: 1` and `car_status: 2`.
    tabs: (lines: ('service' | 'job' | 'house' | 'car' | 'hand')[]) => ({
      component_id: 5,
      info: Object.fromEntries(lines.map((line) => [`${line}_status`, switchOf(line)])),
    }),
    goodsRows: (goods: Collection, on = '') => ({ component_id: 6, ...collection(goods, advertsOn(on)) }),
    // There is room for one advert, so only the first link counts; without links `info` is
    // undefined.
    advert: (on: string) => ({ component_id: 7, info: linksOn(on, 'ad_pic', [690, 160])[0] }),
    advertPair: (on: string) => ({ component_id: 8, list: linksOn(on, 'ad_pic', isOpen ? [340, 120] : [340, 160]) }),
    advertTrio: (on: string) => ({ component_id: 9, list: linksOn(on, 'ad_pic', [218, 202]) }),
    // Adverts stand behind the third piece of news: five pieces give three, the adverts, then two.
    // With three or fewer, the adverts come last.
    news: (name: string, news: Fact<'news'>[], on = '') => ({
      component_id: 10,
      template_component_name: name,
      list: [...news.slice(0, 3).map(newsRecord), ...advertsOn(on), ...news.slice(3).map(newsRecord)],
    }),
    smallEntries: (on: string) => ({ component_id: 11, list: linksOn(on, 'cover_pic', [212, 100]) }),
    wideEntries: (on: string) => ({
      component_id: 12,
      list: linksOn(on, 'cover_pic', isOpen ? [340, 120] : [330, 100]),
    }),
    goodsTiles: (goods: Collection) => ({ component_id: 13, ...collection(goods) }),
    // The status doesn't empty the list: up to three couriers are sent even when the line is
    // closed. They keep the order of the region's errands.
    couriers: () => ({
      component_id: 14,
      deliver_list: {
        deliver_man_status: switchOf('deliver'),
        deliver_list: region.errands
          .filter(({ kind }) => kind === 'courier')
          .slice(0, 3)
          .map(({ person_id, delivered: receive_order_num, score: cargo_score }) => {
            const { user_name: username, user_pic } = authorRecord(person_id)
            return { user_pic, username, receive_order_num, cargo_score }
          }),
      },
    }),
  }
}
