// What a shop for home services pays the platform, for `payOrder`.
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { depositOf, entryFeeOf } from '@/components/payment/sellerDues'
import { ModuleType } from '@/utils/numberings'
import type { Id } from '@/utils/values'

/** It has one price. */
export const serviceFee = (amount?: Id) => ({
  ...entryFeeOf(ModuleType.homeServices),
  amount,
  order: (pay_type: number) => FamilyEntryApi.shopPayEntryFee({ pay_type }),
})

export const serviceDeposit = (amount?: Id) => ({
  ...depositOf(ModuleType.homeServices),
  amount,
  order: (pay_type: number) => FamilyEntryApi.ReachShopPayMargin({ pay_type }),
})
