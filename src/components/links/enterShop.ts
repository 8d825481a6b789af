import { tellFailure } from '@/api/client/ApiClient'
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { owesFee, ownsShop, type ShopEntry } from '@/utils/shopEntry'
import { isOne } from '@/utils/values'

const { navigate } = NavigationService

async function enter(
  load: typeof ShopClassifyApi.shopExamineStatusInfo,
  shop: 'LocalECommerceMyShop' | 'ReachHomeMyServiceShop',
  apply: (entry: ShopEntry) => void,
) {
  const answer = await load<ShopEntry | null>()
  if (answer.code !== 200) return tellFailure(answer)
  const entry = answer.data ?? {}
  if (!ownsShop(entry)) return apply(entry)
  toast('您已经入驻')
  navigate(shop)
}

/** Leads who wants a shop for goods to theirs, to how their application stands, or else to where one begins. */
export const enterShop = () =>
  enter(ShopClassifyApi.shopExamineStatusInfo, 'LocalECommerceMyShop', (entry) =>
    isOne(entry.is_entry) || owesFee(entry) ? navigate('Auditing', { type: 2 }) : navigate('StoreEntrySelect'),
  )

/** The same for home services. */
export const enterHomeShop = () =>
  enter(FamilyClassifyApi.getFamilyShopExamineStatus, 'ReachHomeMyServiceShop', ({ is_entry }) =>
    isOne(is_entry) ? navigate('Auditing', { type: 3 }) : navigate('StoreEntrySelect', { entryShopType: 2 }),
  )
