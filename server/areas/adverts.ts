import { CommonApi } from '../../src/api/CommonApi'
import { HomeApi } from '../../src/api/HomeApi'
import { serve } from '../answers'
import { control } from '../controls'
import { linksOn } from '../records/adverts'

// Only the platform's own staff ever see the counts.
serve([CommonApi.addAdClickNum, CommonApi.addFixAdClickNum], () => null)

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
