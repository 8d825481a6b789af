import { useState } from 'react'
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { useFilter } from '@/hooks/useFilter'
import { useRows } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { isSame, type Id } from '@/utils/values'
import { listBehind, type GoodsRecord } from './useOwnGoods'

interface First {
  first_category_id: Id
  classify_name: string
}
interface Second {
  second_category_id: Id
  classify_name: string
}

/** What the second level is listed for. */
const OWN = 1

/** As `useOwnGoods`, for the services of a shop: the first class of each level comes first, and words narrow them. */
export function useOwnServices(scene?: Id) {
  const firsts = useRows(() => FamilyClassifyApi.getFirstCategoryList<First[]>(), [])
  const [firstId, setFirstId] = useState<Id>()
  const first = firsts.data.find((one) => isSame(one.first_category_id, firstId)) ?? firsts.data.at(0)
  const first_category_id = first?.first_category_id

  const seconds = useRows(
    () => FamilyClassifyApi.getSecondCategoryList<Second[]>({ first_category_id, type: OWN }),
    [first_category_id],
    { when: !!first },
  )
  const [secondId, setSecondId] = useState<Id>()
  const second = seconds.data.find((one) => isSame(one.second_category_id, secondId)) ?? seconds.data.at(0)
  const goods_classify_2_id = second?.second_category_id ?? ''

  const [filter, change] = useFilter({ keywords: '' })
  const isLoading = [firsts, seconds].some(({ state }) => state === 'loading')
  const services = usePagedList(
    (page, limit) =>
      FamilyClassifyApi.getChooseGoodsList<GoodsRecord[]>({
        page,
        limit,
        goods_classify_1_id: first_category_id,
        goods_classify_2_id,
        scene,
        ...filter.fields,
      }),
    [scene, first_category_id, goods_classify_2_id, filter],
    { id: 'goods_id', when: seconds.state === 'ready' },
  )
  return {
    search: (keywords: string) => change({ keywords }),
    first: {
      classes: firsts.data,
      chosen: first,
      onChoose(one: First) {
        setFirstId(one.first_category_id)
        setSecondId(undefined)
      },
    },
    second: {
      subclasses: first ? seconds.data : [],
      isLoading,
      chosen: second,
      onChoose: (one: Second) => setSecondId(one.second_category_id),
    },
    list: listBehind([firsts, seconds], services, isLoading, !!first),
  }
}
