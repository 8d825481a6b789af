import { ShopEntryApi } from '@/api/ShopEntryApi'
import { present } from '@/hooks/present'
import { ModuleType } from '@/utils/numberings'
import type { Id } from '@/utils/values'
import { EntryFeeDialog, type EntryPackage } from './EntryFeeDialog'
import { entryFeeOf } from './sellerDues'
import { useOrderPayment } from './useOrderPayment'
import type { PaymentEnd } from './usePayment'

/**
 * Gives the deed that asks a shop for its entry fee and takes it. It ends with nothing when the user declines, and as
 * 'closed' when they leave the payment sheet.
 */
export function useEntryFee() {
  const payOrder = useOrderPayment()

  return async function payEntryFee(shop_id?: Id): Promise<PaymentEnd | undefined> {
    const chosen = await present<EntryPackage | undefined>(
      (answer) => <EntryFeeDialog shop_id={shop_id} clickSure={answer} clickCancel={() => answer(undefined)} />,
      undefined,
    )
    if (!chosen) return undefined
    const order = (pay_type: number) => ShopEntryApi.shopPayEntryFee({ pay_type, entry_fee_id: chosen.id })
    return payOrder({ ...entryFeeOf(ModuleType.shops), amount: chosen.entry_fee, order })
  }
}
