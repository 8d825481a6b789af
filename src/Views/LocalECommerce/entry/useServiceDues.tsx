import { Text } from '@/components/basics/Text'
import { confirm } from '@/components/dialogs/confirm'
import { isDue } from '@/components/payment/paidOrders'
import { useOrderPayment } from '@/components/payment/useOrderPayment'
import { toast } from '@/platform/overlays'
import { color } from '@/styles'
import type { Id } from '@/utils/values'
import { serviceDeposit, serviceFee } from '../components/serviceDues'

/** What the platform asks of who has just applied. */
export interface ServiceDues {
  /** 1: an entry fee is due. */
  is_entry_fee?: Id
  shop_entry_fee?: Id
  /** 1: a deposit is due. */
  is_margin?: Id
  margin_fee?: Id
}

/** Gives the deed that asks for it and takes it. It tells whether nothing is left to pay. */
export function useServiceDues() {
  const payOrder = useOrderPayment()

  async function take(isAsked: Id | undefined, called: string, due: ReturnType<typeof serviceFee>, otherwise: string) {
    if (!isDue(due, isAsked, 1)) return true
    const question = (
      <>
        入驻商铺需要支付
        <Text style={{ color: color.orange }}>
          {called}￥{due.amount}
        </Text>
        ，否则{otherwise}~
      </>
    )
    const end = (await confirm(question, { ignoresBack: true })) && (await payOrder(due))
    if (end === 'failed') toast('支付失败')
    return end === 'paid'
  }

  return async ({ is_entry_fee, shop_entry_fee, is_margin, margin_fee }: ServiceDues) =>
    (await take(is_entry_fee, '入驻费', serviceFee(shop_entry_fee), '不允许上架')) &&
    (await take(is_margin, '保证金', serviceDeposit(margin_fee), '不允许发布商品'))
}
