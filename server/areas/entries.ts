// Where somebody stands who wants to take part as a shop, and what they pay for that.
import { FamilyClassifyApi } from '../../src/api/FamilyClassifyApi'
import { ShopClassifyApi } from '../../src/api/ShopClassifyApi'
import { ShopEntryApi } from '../../src/api/ShopEntryApi'
import { serve, serveUser } from '../answers'
import { depositFlags } from '../deposits'
import { centsOf } from '../money'
import { charge } from '../payments'
import { inSeconds } from '../region'
import { entryFee, entryPackages, shopEntry } from '../sellers'

serveUser(ShopClassifyApi.shopExamineStatusInfo, (_, user) => ({
  ...shopEntry('shops', user),
  ...depositFlags('shops', user),
}))
serveUser(FamilyClassifyApi.getFamilyShopExamineStatus, (_, user) => ({
  ...shopEntry('homeServices', user),
  ...depositFlags('homeServices', user),
}))

serve(ShopEntryApi.getEntryDaysFeeList, () => entryPackages())

serveUser(ShopEntryApi.shopPayEntryFee, ({ pay_type, entry_fee_id }, user) => {
  const { entry_fee_title, entry_days, entry_fee, fee } = entryFee(user, entry_fee_id)
  return charge(pay_type, {
    key: `shop entry ${fee.id}`,
    title: `入驻费 ${entry_fee_title}`,
    cents: centsOf(entry_fee),
    onNotice: () => void (fee.paidUntil = inSeconds(entry_days * 24 * 3600)),
  })
})
