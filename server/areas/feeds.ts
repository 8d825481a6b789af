/*
 * Puts together the two feeds of the app, the home and the page for returning migrants, as ordered
 * lists of blocks. For each request blocksFor makes a builder for the platform and the user, and
 * the handlers decide which blocks come in what order and with which news or goods. Open platforms
 * get other goods than the rest, and on the home another order. The news are split by whether they
 * have a picture, and the two pages share out the illustrated ones.
 */
import { HomeApi } from '@/api/HomeApi'
import { MigrantApi } from '@/api/MigrantApi'
import { serve, TopLevel } from '../answers'
import { blocksFor, type Button } from '../records/blocks'
import { collections } from '../records/collections'
import { coverOf, latestNews } from '../records/news'
import { isOpen } from '../records/platforms'

const LINE_BUTTONS: Button[] = [
  ['商业街', 'convenience-store', '购物'],
  ['求职招聘', 'briefcase', '招聘'],
  ['房产信息', 'house-with-garden', '房产'],
  ['二手市场', 'recycling-symbol', '二手'],
  ['跑腿捎货', 'motor-scooter', '捎货'],
  ['到家服务', 'broom', '到家'],
  ['拼车出行', 'automobile', '拼车'],
  ['邻里圈', 'camera', '圈子'],
  ['专业服务', 'balance-scale', '专业服务'],
  ['优惠福利', 'wrapped-gift', '福利'],
]

/**
 * The third word is the same as in LINE_BUTTONS where both lead to one line, whatever the caption:
 * 找工作 here and 求职招聘 there both have 招聘.
 */
const MIGRANT_BUTTONS: Button[] = [
  ['找工作', 'briefcase', '招聘'],
  ['打零工', 'hammer-and-wrench', '零工'],
  ['找铺面', 'convenience-store', '房产'],
  ['问专家', 'graduation-cap', '专家'],
  ['搭车回家', 'automobile', '拼车'],
]

// News with a picture get a card, those without are the headlines: none is there twice.
const illustrated = () => latestNews().filter(coverOf)
/**
 * The exact opposite of the filter above, so the two must change together. Being functions, they
 * read the latest news at each request.
 */
const plain = () => latestNews().filter((news) => !coverOf(news))

// The head and the rest are the same for all platforms, and just the middle depends on isOpen.
// Both versions of the middle use the same five kinds of block, so each home has 3 + 5 + 6 = 14
// kinds. A block added to one version alone would make the homes differ.
serve(HomeApi.getComponentInfo, (_, user, from) => {
  const block = blocksFor(from, user)
  const head = [block.banners('首页'), block.grid(LINE_BUTTONS), block.headlines(plain().slice(0, 5))]
  // An open platform has tab pictures for three lines only, and heads all goods but the gift packs "核销抽奖专区".
  const offers = isOpen(from)
    ? [
        block.goodsTiles(collections.withLottery),
        block.flashSaleAndLives(),
        block.advertTrio('首页三栏'),
        block.goodsRows(collections.giftPacks),
        block.tabs(['job', 'house', 'hand']),
      ]
    : [
        block.flashSaleAndLives(),
        block.tabs(['service', 'job', 'house', 'car', 'hand']),
        block.goodsTiles(collections.local),
        block.advertTrio('首页三栏'),
        block.goodsRows(collections.deals, '首页好物'),
      ]
  // Takes the first five illustrated news; the migrants' page goes on with the sixth, so changing
  // the number here means changing it there.
  const rest = [
    block.smallEntries('首页小入口'),
    block.news('本地资讯', illustrated().slice(0, 5), '资讯列表'),
    block.advertPair('首页两栏'),
    block.couriers(),
    block.advert('首页通栏'),
    block.wideEntries('首页大入口'),
  ]
  return new TopLevel({ list: [...head, ...offers, ...rest] })
})

serve(MigrantApi.getMigrantTitle, () => ({ custom_title: '澄溪返乡创业' }))

// On an open platform the goods tiles stand under the lottery heading, so they must come from the
// collection with a lottery and not from the farms. The news are the sixth to the ninth
// illustrated ones, fewer or none if there aren't that many. The three headlines are also the
// first three of the home.
serve(MigrantApi.getMigrantIndex, (_, user, from) => {
  const block = blocksFor(from, user)
  const list = [
    block.banners('返乡创业'),
    block.grid(MIGRANT_BUTTONS),
    block.headlines(plain().slice(0, 3)),
    block.tabs(['job', 'house']),
    block.goodsTiles(isOpen(from) ? collections.withLottery : collections.farms),
    block.news('家乡的事', illustrated().slice(5, 9)),
  ]
  return new TopLevel({ list })
})
