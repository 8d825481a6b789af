import { quietly } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { HouseOptionApi } from '@/api/HouseOptionApi'
import { forgetPaid } from '@/components/payment/paidOrders'
import { useOrderPayment } from '@/components/payment/useOrderPayment'
import { toast } from '@/platform/overlays'
import { Shelf, type HouseListKind, type ValueOf } from '@/utils/numberings'
import { isOne, type Id } from '@/utils/values'
import { shelfFee } from '../components/shelfFee'

/** What `checkUserPayMoney` is asked about, and `buyPublishHouseNum` sells. */
const PUTTING_UP = 3

/**
 * Gives `changeShelf`, a deed that takes a listing down or puts it up again. The latter may cost a fee, which stays paid
 * until it is up.
 */
export function useShelf() {
  const payOrder = useOrderPayment()

  return async function changeShelf(id: Id, type: ValueOf<typeof HouseListKind> | undefined, status: number) {
    const due = shelfFee(id, type)
    const move = () => HouseOptionApi.delHouse({ id, status, type })
    if (status === Shelf.on) {
      const asked = { type: PUTTING_UP, goods_id: '' }
      const fee = await CommonApi.checkUserPayMoney<{ pay_status?: Id; price?: Id } | null>(asked)
      if (fee.code !== 200) return fee
      if (isOne(fee.data?.pay_status)) {
        const end = await payOrder({
          ...due,
          amount: fee.data?.price,
          order: (pay_type) =>
            HouseOptionApi.buyPublishHouseNum({ house_id: id, pay_type, type, publish_type: PUTTING_UP }),
          // Only what is paid for can be put up.
          askPaid: async () => (await quietly(move))?.code === 200,
          alipay: true,
        })
        if (end === 'failed') toast('支付失败！')
        if (end !== 'paid') return
      }
    }
    const answer = await move()
    if (answer.code === 200) forgetPaid(due)
    return answer
  }
}
