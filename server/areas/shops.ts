import { ShopClassifyApi } from '../../src/api/ShopClassifyApi'
import { serveUser } from '../answers'
import { region } from '../region'

// The town's shops have all passed their review, and its platform asks no entry fee.
serveUser(ShopClassifyApi.shopExamineStatusInfo, (_, user) => {
  const shops = region.shops.filter(({ kind }) => kind !== 'home')
  const own = shops.find(({ owner_id }) => owner_id === user.id)
  const workplace = shops.find(({ staff_ids }) => staff_ids?.includes(user.id))
  return {
    shop_id: (own ?? workplace)?.id,
    is_entry: own ? 1 : 0,
    examine_status: own ? 2 : 0,
    staff_status: workplace ? 1 : 2,
    is_pay_entry_fee: 2,
    shop_is_pay_entry_fee: 2,
  }
})
