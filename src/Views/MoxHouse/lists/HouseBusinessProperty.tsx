import { Fragment, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { HouseApi } from '@/api/HouseApi'
import { HouseOptionApi } from '@/api/HouseOptionApi'
import { areaById } from '@/components/bars/listFilters'
import { useListFilters, type ListFilter } from '@/components/bars/useListFilters'
import { Text } from '@/components/basics/Text'
import { Icon } from '@/components/media/Picture'
import type { Choice } from '@/components/pickers/ChoiceChip'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { HouseRouteKind } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import type { HouseRow } from '../components/HouseRows'
import { area, houseOption } from './houseFilters'
import { HouseList, type HouseListParams } from './HouseList'

/** Options that differ by the kind of property: the key has them asked for anew. */
const optionOf = (kind: number, label: string, load: Choice['load']): ListFilter => {
  const { draw } = houseOption({ label, load, idKey: 'id', nameKey: 'set_name' })
  return { draw: (heading) => <Fragment key={kind}>{draw(heading)}</Fragment> }
}

const filtersOf = (business_type: 1 | 2 | 3, loadTypes?: Choice['load']) => ({
  area: areaById,
  nature_id: {
    ...optionOf(business_type, '性质', () => HouseOptionApi.businessNatureList({ type: 1, business_type })),
    none: undefined,
  },
  ...(loadTypes && { house_type_id: optionOf(business_type, '类型', loadTypes) }),
  area_id: area,
})
const others = filtersOf(3)

/** In the order in which the server counts them. */
const KINDS = [
  { name: '商铺', filters: filtersOf(1, () => HouseOptionApi.businessShopTypeList()) },
  { name: '写字楼', filters: filtersOf(2, () => HouseOptionApi.businessOfficeTypeList()) },
  { name: '厂房', filters: others },
  { name: '仓库', filters: others },
  { name: '土地', filters: others },
  { name: '车位', filters: others },
]

export default function HouseBusinessProperty({ homeType = HouseRouteKind.commercial }: HouseListParams) {
  const [type, setType] = useState(1)
  const filters = useListFilters(KINDS[type - 1].filters)
  const open = (chosen: number) => {
    if (chosen === type) return
    setType(chosen)
    filters.clear()
  }
  return (
    <HouseList
      kind={homeType}
      filters={filters}
      ask={(fields) => HouseApi.businessHouseList<HouseRow[]>({ house_type_id: '', ...fields, type })}
    >
      <View role="tablist" style={styles.kinds}>
        {KINDS.map(({ name }, i) => {
          const isOpen = i + 1 === type
          return (
            <Pressable key={name} role="tab" aria-selected={isOpen} style={styles.kind} onPress={() => open(i + 1)}>
              <Icon picture={`/MoxHouse/mold_${i + 1}${isOpen ? '_select' : ''}.png`} width={76} height={76} />
              <Text style={isOpen ? look.secondary : look.hint}>{name}</Text>
            </Pressable>
          )
        })}
      </View>
    </HouseList>
  )
}

const styles = StyleSheet.create({
  kinds: { flexDirection: 'row', paddingHorizontal: SW(12), backgroundColor: color.white },
  kind: { flex: 1, alignItems: 'center', gap: SH(10), paddingVertical: SH(16) },
})
