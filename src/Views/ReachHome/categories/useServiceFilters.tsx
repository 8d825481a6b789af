import { useState } from 'react'
import { FilterBar, FilterHeading } from '../../../components/bars/FilterBar'
import { askOption } from '../../../components/pickers/ask'
import { useFirstPosition } from '../../../components/place/position'
import { usePosition } from '../../../components/place/usePosition'
import { useAction } from '../../../hooks/useAction'
import { useFilter } from '../../../hooks/useFilter'
import type { Id } from '../../../utils/values'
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
  useFirstPosition(() => distance && change({})) // until then nothing was known to be near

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

  // A chip beside the headings shows its own.
  const [first, ...others] = Array.isArray(classify_id) ? categories : []
  const chosen = first && first.classify_name + (others.length ? `等${others.length + 1}类` : '')

  return {
    filter,
    change,
    bar: (
      <FilterBar>
        <FilterHeading
          title={chosen ?? '全部类型'}
          isActive={[classify_id].flat().length > 0}
          onPress={() => setPicking(true)}
        />
        <FilterHeading title={ORDERS[Number(order)]} isActive={!!order} onPress={sort} />
        <FilterHeading
          title={distance === '' ? '距离筛选' : DISTANCES[distance]}
          isActive={!!distance}
          onPress={limitDistance}
        />
      </FilterBar>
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
