import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { FilterBar, FilterHeading } from '@/components/bars/FilterBar'
import { Text } from '@/components/basics/Text'
import { askOption } from '@/components/pickers/ask'
import { usePosition } from '@/components/place/usePosition'
import { useAction } from '@/hooks/useAction'
import { useFilter } from '@/hooks/useFilter'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { ListKind } from '../codes'
import { ServiceCategoryFilter } from './ServiceCategoryFilter'
import type { ServiceCategory } from './useServiceCategories'

// The server knows each by its place.
const ORDERS = ['综合排序', '评分最高', '服务次数最多', '粉丝从高到低', '粉丝从低到高']
const DISTANCES = ['默认', '1km', '2km', '3km', '4km', '5km']

const UNFILTERED = {
  type_id: ListKind.services,
  /** Those of the category filter as a list, that of a chip by itself. */
  classify_id: [] as Id[] | Id,
  order: '' as '' | number,
  distance: '' as '' | number,
}

/** What is listed of services and shops: their kind, a `bar` of headings that narrow it, and the `panel` of one of them. */
export function useServiceFilters() {
  const act = useAction()
  const locate = usePosition()
  const [filter, change] = useFilter(UNFILTERED)
  const [categories, setCategories] = useState<ServiceCategory[]>([])
  const [isPicking, setPicking] = useState(false)
  const { classify_id, order, distance } = filter.fields

  const sort = () =>
    act(async () => {
      const chosen = await askOption('选择', ORDERS, ORDERS[Number(order)])
      if (chosen !== undefined) change({ order: chosen })
    })

  const limitDistance = () =>
    act(async () => {
      const chosen = await askOption('选择', DISTANCES, DISTANCES[Number(distance)])
      if (chosen === undefined) return
      change({ distance: chosen })
      void locate()
    })

  const narrow = (chosen: ServiceCategory[]) => {
    setPicking(false)
    setCategories(chosen)
    change({ classify_id: chosen.map(({ id }) => id) })
  }

  return {
    filter,
    change,
    bar: (
      <View style={styles.bar}>
        <FilterBar>
          <FilterHeading title="全部类型" isActive={[classify_id].flat().length > 0} onPress={() => setPicking(true)} />
          <FilterHeading title={ORDERS[Number(order)]} isActive={!!order} onPress={sort} />
          <FilterHeading
            title={distance === '' ? '距离筛选' : DISTANCES[distance]}
            isActive={!!distance}
            onPress={limitDistance}
          />
        </FilterBar>
        {/* A chip shows its own. */}
        {Array.isArray(classify_id) && categories.length > 0 && (
          <Text numberOfLines={2} style={[look.hint, styles.chosen]}>
            {categories.map(({ classify_name }) => classify_name).join('、')}
          </Text>
        )}
      </View>
    ),
    panel: (
      <ServiceCategoryFilter
        modalVisible={isPicking}
        resultClassifyList={categories}
        clickCancel={() => setPicking(false)}
        clickSure={narrow}
      />
    ),
  }
}

const styles = StyleSheet.create({
  bar: { backgroundColor: color.white },
  chosen: { paddingHorizontal: SW(30), paddingBottom: SH(16), color: color.themeColor },
})
