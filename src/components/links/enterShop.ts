import { tellFailure } from '../../api/client/ApiClient'
import { ShopClassifyApi } from '../../api/ShopClassifyApi'
import { toast } from '../../platform/overlays'
import { NavigationService } from '../../router/NavigationService'
import { owesFee, ownsShop, type ShopEntry } from '../../utils/shopEntry'
import { isOne } from '../../utils/values'

const { navigate } = NavigationService

/** Leads who wants a shop for goods to theirs, to how their application stands, or else to where one begins. */
export async function enterShop() {
  const answer = await ShopClassifyApi.shopExamineStatusInfo<ShopEntry | null>()
  if (answer.code !== 200) return tellFailure(answer)
  const entry = answer.data ?? {}
  if (ownsShop(entry)) {
    toast('您已经入驻')
    return navigate('LocalECommerceMyShop')
  }
  if (isOne(entry.is_entry) || owesFee(entry)) navigate('Auditing', { type: 2 })
  else navigate('StoreEntrySelect')
}
