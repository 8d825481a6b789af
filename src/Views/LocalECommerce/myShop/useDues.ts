import { useEffect, useEffectEvent } from 'react'
import { confirm } from '../../../components/dialogs/confirm'
import { owesDeposit } from '../../../components/payment/deposits'
import { isFeeDue, useEntryFee } from '../../../components/payment/useEntryFee'
import { useAction } from '../../../hooks/useAction'
import { useScreen } from '../../../hooks/useScreen'
import { toast } from '../../../platform/overlays'
import { ModuleType, SellerType } from '../../../utils/numberings'
import { ownsShop, type ShopEntry } from '../../../utils/shopEntry'
import { isOne } from '../../../utils/values'

/** Asks an owner for what the shop owes, each time that its `entry` has come. Whoever won't pay leaves. */
export function useDues(entry: ShopEntry, reload: () => void) {
  const act = useAction()
  const payEntryFee = useEntryFee()
  const { close, replace } = useScreen()

  async function askFee(): Promise<void> {
    const end = await payEntryFee(entry.shop_id)
    if (end === 'closed') return askFee()
    if (end !== 'paid' && end !== 'failed') return close()
    toast(end === 'paid' ? '支付成功' : '支付失败')
    reload()
  }
  async function askDeposit() {
    const question = '店铺未缴纳保证金，是否去缴纳？'
    const isWilling = await confirm(question, { sureText: '去缴纳', cancleText: '暂不缴纳', Surewidth: 200 })
    if (isWilling) replace('SecurityDeposit', { fromPage: SellerType.shops })
    else close()
  }
  const ask = useEffectEvent(() => {
    // Staff may have applied for a shop of their own: what that owes mustn't keep them from their work.
    if (!isOne(entry.status) || !ownsShop(entry)) return
    if (isFeeDue(entry)) act(askFee)
    else if (owesDeposit(ModuleType.shops, entry)) act(askDeposit)
  })
  useEffect(() => ask(), [entry])
}
