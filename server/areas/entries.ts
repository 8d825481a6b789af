// Where somebody stands who wants to take part as a shop, and what they pay for that.
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { Review } from '@/utils/numberings'
import { serve, serveUser } from '../answers'
import { depositFlags } from '../state/deposits'
import { centsOf } from '../money'
import { charge } from '../state/payments'
import { inSeconds } from '../region'
import { entryFee, entryPackages, serviceFee, shopEntry } from '../state/sellers'

// The deposit flags are spread last, so they win wherever both objects have a field of the same
// name.
serveUser(ShopClassifyApi.shopExamineStatusInfo, (_, user) => ({
  ...shopEntry('shops', user),
  ...depositFlags('shops', user),
}))
serveUser(FamilyClassifyApi.getFamilyShopExamineStatus, (_, user) => ({
  ...shopEntry('homeServices', user),
  ...depositFlags('homeServices', user),
}))

// Ownership is looked at first: an approved owner gets 1 even with staff_status 1. Somebody whose
// entry is still unapproved gets 2 if they are staff, and 0 otherwise.
serveUser(FamilyClassifyApi.getShopIdentity, (_, user) => {
  const { staff_status, rule, is_entry, examine_status } = shopEntry('homeServices', user)
  const isOwner = is_entry === 1 && examine_status === Review.approved
  return { is_family_shop: isOwner ? 1 : staff_status === 1 ? 2 : 0, rule_list: rule }
})

serve(ShopEntryApi.getEntryDaysFeeList, () => entryPackages())

serveUser(ShopEntryApi.shopPayEntryFee, ({ pay_type, entry_fee_id }, user) => {
  const { entry_fee_title, entry_days, entry_fee, fee } = entryFee(user, entry_fee_id)
  return charge(pay_type, {
    key: `shop entry ${fee.id}`,
    title: `入驻费 ${entry_fee_title}`,
    cents: centsOf(entry_fee),
    // The paid time is set when the payment's notice comes in, not when the charge is made. A
    // package of 30 days gives 30 * 24 * 3600 = 2592000 seconds. The void keeps the callback from
    // returning the assigned value.
    onNotice: () => void (fee.paidUntil = inSeconds(entry_days * 24 * 3600)),
  })
})

serveUser(FamilyEntryApi.shopPayEntryFee, ({ pay_type }, user) => {
  const { entry_fee, fee } = serviceFee(user)
  return charge(pay_type, {
    key: `home service entry ${fee.id}`,
    title: '到家服务入驻费',
    cents: centsOf(entry_fee),
    // There are no packages to choose from here: the term is fixed at 365 days. The key has its
    // own prefix, so a fee with the same id as a shop's still gets a different key.
    onNotice: () => void (fee.paidUntil = inSeconds(365 * 24 * 3600)),
  })
})
