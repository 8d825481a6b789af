import { useState } from 'react'
import { quietly } from '@/api/client/ApiClient'
import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { useLoad, useRows, type LoadState } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import type { ShopEntry } from '@/utils/shopEntry'
import { int, isSame, type Id } from '@/utils/values'
import type { GoodsClass } from '../components/GoodsClass'
import type { OwnGoods } from '../components/OwnGoodsRow'

export type GoodsRecord = OwnGoods & { goods_id: Id; goods_spec: Id }
export type Subclass = { goods_classify_2_id: Id; classify_name: string }
type Named = Pick<GoodsClass & Subclass, 'goods_classify_1_id' | 'goods_classify_2_id'>

/** The server offers what fits it. */
export interface Purpose {
  /** A `PickerScene`. */
  scene?: Id
  /** Of a suit: only goods that go its way are on offer. */
  goods_type?: Id
  deliver_plan?: Id
  verify_goods_type?: Id
}

/** The shop's goods that fit a purpose, by two levels of classes. It begins with those that the server names. */
export function useOwnGoods(purpose: Purpose) {
  const shop = useLoad(() => ShopClassifyApi.shopExamineStatusInfo<ShopEntry>(), [])
  const start = useLoad(() => quietly(() => ShopClassifyApi.getShopHasClassifyInfo<Named>(purpose)), [purpose])
  const { shop_id } = shop.data
  const firsts = useRows(() => ShopClassifyApi.getGoodsFirstClassifyList<GoodsClass[]>({ shop_id }), [shop_id], {
    when: !!shop_id,
  })
  const classes = start.state === 'loading' ? [] : firsts.data

  const [chosen, setChosen] = useState<{ first: number; second: number }>()
  const named = { first: int(start.data.goods_classify_1_id), second: int(start.data.goods_classify_2_id) }
  const { first, second } = chosen ?? named
  const firstId = first || int(classes.at(0)?.goods_classify_1_id)
  const seconds = useRows(
    () => ShopClassifyApi.getGoodsSecondClassifyList<Subclass[]>({ goods_classify_1_id: firstId }),
    [firstId],
    { when: firstId > 0 },
  )
  const subclass = second ? seconds.data.find((one) => isSame(one.goods_classify_2_id, second)) : seconds.data.at(0)
  // Without one, the goods are those of the whole class.
  const secondId = seconds.state === 'ready' ? int(subclass?.goods_classify_2_id) : second

  const goods = usePagedList(
    (page, limit) =>
      ShopClassifyApi.getChooseGoodsList<GoodsRecord[]>({
        page,
        limit,
        goods_classify_1_id: firstId,
        goods_classify_2_id: secondId || '',
        keywords: '',
        ...purpose,
      }),
    [purpose, firstId, secondId],
    // Those of the named class come along with the names of all.
    { id: 'goods_id', when: seconds.state === 'ready' || (!chosen && second > 0) },
  )

  const isLoading = [start, shop, firsts, seconds].some(({ state }) => state === 'loading')
  return {
    firstId,
    first: {
      classes,
      chosen: classes.find((one) => isSame(one.goods_classify_1_id, firstId)),
      onChoose: (one: GoodsClass) => setChosen({ first: int(one.goods_classify_1_id), second: secondId || second }),
    },
    second: {
      subclasses: classes.length ? seconds.data : [],
      isLoading,
      chosen: subclass,
      onChoose: (one: Subclass) => setChosen({ first: firstId, second: int(one.goods_classify_2_id) }),
    },
    list: listBehind([shop, firsts, seconds], goods, isLoading, classes.length > 0),
  }
}

interface Step {
  state: LoadState
  refusal?: string
  reload(): void
}

/** A list that needs classes first. Until these steps have brought some, it shows that they load or have failed. */
export function listBehind<List extends object>(steps: Step[], list: List, isLoading: boolean, hasClasses: boolean) {
  const failed = steps.find(({ state }) => state === 'failed')
  if (!failed && !isLoading && hasClasses) return list
  const told = { state: failed ? 'failed' : isLoading ? 'loading' : 'ready', refusal: failed?.refusal } as const
  return { ...list, ...told, retry: failed?.reload, groupList: [], dataFlag: !failed && isLoading }
}
