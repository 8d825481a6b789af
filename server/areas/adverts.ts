import { CommonApi } from '../../src/api/CommonApi'
import { HomeApi } from '../../src/api/HomeApi'
import { serve, TopLevel } from '../answers'
import { control } from '../controls'
import { linksOn } from '../records/adverts'

// Only the platform's own staff ever see the counts.
serve([CommonApi.addAdClickNum, CommonApi.addFixAdClickNum], () => null)

/** Where the banners of each `type` hang. */
const BANNER_PLACES = new Map([
  ['5', '招聘首页'],
  ['8', '圈子话题'],
])

serve(
  CommonApi.bannerList,
  ({ type }) => new TopLevel({ list: linksOn(BANNER_PLACES.get(type) ?? '', 'banner_pic', [750, 300]) }),
)

let isAdvertised = false

control<{ shown: boolean }>('advert', {
  title: 'Show an advert at the start',
  hint: 'Then reload the app.',
  fields: { shown: true },
  run: ({ shown }) => void (isAdvertised = shown),
})

serve(HomeApi.bootUpAd, () =>
  isAdvertised ? { ...linksOn('首页', 'ad_cover', [390, 844])[0], is_show: 1 } : { is_show: 2 },
)
