import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { useOrderPayment } from '@/components/payment/useOrderPayment'
import { toast } from '@/platform/overlays'
import { HouseListKind, ModuleType, type ValueOf } from '@/utils/numberings'
import type { Id } from '@/utils/values'

/** Gives `buyRefresh`, a deed that brings something published to the top of its list. */
export function useRefreshSale() {
  const payOrder = useOrderPayment()

  return async function buyRefresh(house_id: Id, type?: ValueOf<typeof HouseListKind>, after?: () => void) {
    const price = await HouseAgencyApi.getRefreshHouseMoneyInfo<{ refresh_house_cost?: Id } | null>()
    if (price.code !== 200) return price
    const end = await payOrder({
      line: ModuleType.houses,
      order_id: house_id,
      part: `refresh ${type}`,
      canRepeat: true,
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
