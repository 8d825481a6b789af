import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { usePayment } from '@/components/payment/usePayment'
import { toast } from '@/platform/overlays'
import { HouseListKind, type ValueOf } from '@/utils/numberings'
import type { Id } from '@/utils/values'

/** Gives `buyRefresh`, a deed that brings something published to the top of its list. It can be bought again and again. */
export function useRefreshSale() {
  const pay = usePayment()

  return async function buyRefresh(house_id: Id, type?: ValueOf<typeof HouseListKind>, after?: () => void) {
    const price = await HouseAgencyApi.getRefreshHouseMoneyInfo<{ refresh_house_cost?: Id } | null>()
    if (price.code !== 200) return price
    const end = await pay({
      amount: price.data?.refresh_house_cost,
      order: (pay_type) => HouseAgencyApi.buyRefreshHouse({ pay_type, house_id, type }),
      alipay: type !== HouseListKind.houseWanted,
    })
    if (end === 'failed') toast('支付失败！')
    if (end !== 'paid') return
    toast('刷新成功')
    after?.()
  }
}
