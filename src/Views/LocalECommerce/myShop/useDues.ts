/*
 * Watches a shop's entry and, if the user owns the shop and it owes something, asks for the fee or
 * the deposit. A fee is paid from here and followed by `reload`, whose new entry starts the check
 * again; a deposit is paid on a page that replaces this one.
 */
import { useEffect, useEffectEvent } from 'react'
import { confirm } from '@/components/dialogs/confirm'
import { isFeeDue, owesDeposit } from '@/components/payment/sellerDues'
import { useEntryFee } from '@/components/payment/useEntryFee'
import { useOrderPayment } from '@/components/payment/useOrderPayment'
import { useAction } from '@/hooks/useAction'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { ownsShop, type ShopEntry } from '@/utils/shopEntry'
import { isOne } from '@/utils/values'
import { serviceFee } from '../components/serviceDues'
import { serviceShop, type ShopKind } from '../components/shopKinds'

const isWilling = (question: string) =>
  confirm(question, { sureText: '去缴纳', cancleText: '暂不缴纳', Surewidth: 200 })

/** Asks an owner for what the shop owes, each time that its `entry` has come. Whoever won't pay leaves. */
export function useDues(kind: ShopKind, entry: ShopEntry, reload: () => void) {
  const act = useAction()
  const payEntryFee = useEntryFee()
  const payOrder = useOrderPayment()
  const { close, replace } = useScreen()

  async function payServiceFee() {
    const fee = entry.shop_entry_fee
    const question = `店铺入驻费金额为：￥${fee}，为了不影响您的店铺正常使用，请尽早缴纳入驻费`
    return (await isWilling(question)) ? payOrder(serviceFee(fee)) : undefined
  }
  // Nothing in `end` means that the user declined, so the page closes. 'closed' puts the question
  // again, and 'refused' reloads without a toast.
  async function askFee(): Promise<void> {
    const end = await (kind === serviceShop ? payServiceFee() : payEntryFee(entry.shop_id))
    if (!end) return close()
    if (end === 'closed') return askFee()
    if (end !== 'refused') toast(end === 'paid' ? '支付成功' : '支付失败')
    reload()
  }
  async function askDeposit() {
    if (await isWilling('店铺未缴纳保证金，是否去缴纳？')) replace('SecurityDeposit', { fromPage: kind.comeType })
    else close()
  }
  const ask = useEffectEvent(() => {
    // Staff may have applied for a shop of their own: what that owes mustn't keep them from their work.
    if (!isOne(entry.status ?? 1) || !ownsShop(entry)) return
    // The fee goes first. If both are owed, the deposit's turn comes with the entry that `reload`
    // brings.
    if (isFeeDue(kind.line, entry)) act(askFee)
    else if (owesDeposit(kind.line, entry)) act(askDeposit)
  })
  // Depends on `entry` alone: `ask` is an effect event, so it sees the latest `reload` and `kind`
  // without running again when they change.
  useEffect(() => ask(), [entry])
}
