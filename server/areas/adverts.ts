/*
 * Serves banners and adverts, choosing the place they are made for by the `type` in the request.
 * Clicks are accepted and not counted. The advert at the start depends on a switch that a control
 * sets and that lasts as long as the process.
 */
import { CommonApi } from '@/api/CommonApi'
import { HomeApi } from '@/api/HomeApi'
import { serve, TopLevel } from '../answers'
import { control } from '../controls'
import { bannersOn, linksOn } from '../records/adverts'

// Only the platform's own staff ever see the counts.
serve([CommonApi.addAdClickNum, CommonApi.addFixAdClickNum], () => null)

/** The homes of service lines, by the `type` with which they ask. */
const HOMES = new Map([
  ['1', '资讯首页'],
  ['4', '捎货首页'],
  ['5', '招聘首页'],
  ['6', '房产首页'],
  ['10', '福利首页'],
  ['11', '专业服务首页'],
  ['19', '直播首页'],
])
const TOPICS = '8'

// A type that is neither a home nor the topics gets an empty list, not a refusal.
serve(CommonApi.bannerList, ({ type }, _, from) => {
  const home = HOMES.get(type)
  if (home) return new TopLevel({ list: bannersOn(home, from) })
  return new TopLevel({ list: type === TOPICS ? linksOn('圈子话题', 'banner_pic', [750, 300]) : [] })
})

let isAdvertised = false

control<{ shown: boolean }>('advert', {
  group: 'platform',
  title: 'Show an advert at the start',
  hint: 'Then reload the app.',
  fields: { shown: true },
  run: ({ shown }) => void (isAdvertised = shown),
})

const ON_HOUSE_HOME = '3'

// The house home's advert ignores the switch. For other types, `is_show` is 2 until the control
// turns adverts on.
serve(HomeApi.bootUpAd, ({ type }) => {
  if (type === ON_HOUSE_HOME) return { ...linksOn('房产通栏', 'ad_cover', [690, 180])[0], is_show: 1 }
  return isAdvertised ? { ...linksOn('首页', 'ad_cover', [390, 844])[0], is_show: 1 } : { is_show: 2 }
})
