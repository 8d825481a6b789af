import { CommonApi } from '../../src/api/CommonApi'
import { HomeApi } from '../../src/api/HomeApi'
import { serve, TopLevel } from '../answers'
import { control } from '../controls'
import { linksOn } from '../records/adverts'
import { isOpen } from '../records/platforms'

// Only the platform's own staff ever see the counts.
serve([CommonApi.addAdClickNum, CommonApi.addFixAdClickNum], () => null)

const JOBS = '5'
const TOPICS = '8'

serve(CommonApi.bannerList, ({ type }, _, from) => {
  if (type === JOBS) return new TopLevel({ list: linksOn('招聘首页', 'banner_pic', [690, isOpen(from) ? 200 : 320]) })
  return new TopLevel({ list: type === TOPICS ? linksOn('圈子话题', 'banner_pic', [750, 300]) : [] })
})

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
