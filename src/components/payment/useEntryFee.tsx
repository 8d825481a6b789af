import { ShopEntryApi } from '../../api/ShopEntryApi'
import { present } from '../../hooks/present'
import { ModuleType } from '../../utils/numberings'
import { owesFee, type ShopEntry } from '../../utils/shopEntry'
import type { Id } from '../../utils/values'
import { EntryFeeDialog, type EntryPackage } from './EntryFeeDialog'
import { isDue } from './paidOrders'
import { useOrderPayment } from './useOrderPayment'
import type { PaymentEnd } from './usePayment'

const entryFee = { line: ModuleType.shops, part: 'entryFee' } as const
const UNPAID = 2

/** As `owesFee`, for what offers a shop for goods to pay: the server may not have heard yet of what was paid here. */
export function isFeeDue(entry: ShopEntry) {
  const isUnpaid = isDue(entryFee, entry.shop_is_pay_entry_fee, UNPAID)
  return isUnpaid && owesFee(entry)
}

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
    return payOrder({ ...entryFee, amount: chosen.entry_fee, order })
  }
}
