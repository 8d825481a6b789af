import { NavigationService } from '@/router/NavigationService'
import { SellerWaresType } from '@/utils/numberings'
import { goodsShop, NEW } from '../components/shopKinds'
import { OfferList } from './OfferList'

const CROWDFUNDED = { wares_type: SellerWaresType.crowdfunded }

/** The goods for which a shop collects money first. */
export default function LocalECommerceMyCrowdfunding() {
  return (
    <OfferList
      kind={goodsShop}
      filter={{ fields: CROWDFUNDED }}
      add={() => goodsShop.openForm({ id: NEW, ...CROWDFUNDED })}
      openEvaluations={() => NavigationService.navigate('LCEvaluationManagement')}
    />
  )
}
