import { useState } from 'react'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { PickRow } from '@/components/forms/PickRow'
import { TopForm } from '@/components/payment/TopForm'
import { NavigationService } from '@/router/NavigationService'
import { HouseListKind, ModuleType } from '@/utils/numberings'
import type { Id } from '@/utils/values'

/** Buys a place at the top of a kind's lists for some days. `type` is a `HouseListKind`. */
export default function MoxHouseSetJobTop({ type = HouseListKind.secondHandHome }: { type?: Id }) {
  const [home, choose] = useState<{ house_id: Id; house_type?: Id; name: string }>()
  const pick = () =>
    NavigationService.navigate('SelectHousing', {
      type,
      refreshData: ({ id, title, type }) =>
        choose(id === '' ? undefined : { house_id: id, house_type: type, name: title }),
    })
  return (
    <TopForm
      kind="房源"
      key={type}
      load={() => HouseAgencyApi.topHousePositionList({ type })}
      askTotal={HouseAgencyApi.calcHousePositionPrice}
      order={(days) =>
        HouseAgencyApi.buyHouseTopPosition({ ...days, house_id: home?.house_id, house_type: home?.house_type })
      }
      chosen={home && { line: ModuleType.houses, order_id: home.house_id }}
    >
      <PickRow title="选择置顶房源" value={home?.name} onPress={pick} />
    </TopForm>
  )
}
