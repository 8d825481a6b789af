import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { GoodsApi } from '@/api/GoodsApi'
import { SearchBar } from '@/components/bars/SearchBar'
import { SortHeader } from '@/components/bars/SortHeader'
import type { Goods } from '@/components/cards/GoodsCard'
import { GoodsTile } from '@/components/cards/GoodsTile'
import { ShopPlaceholder } from '@/components/cards/ShopCard'
import { GoodsOrAdvert } from '@/components/feed/goodsRows'
import { PagedList } from '@/components/lists/PagedList'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { positionNow, useFirstPosition } from '@/components/place/position'
import { usePosition } from '@/components/place/usePosition'
import { isAdvert } from '@/hooks/rows'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { t } from '@/i18n'
import { system } from '@/platform/system'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { GoodsClassifyPicker } from '../components/classPickers'

const TABS = ['acquiesce', 'grade', 'distance', 'classify'] as const
type Tab = (typeof TABS)[number]

const Order = { usual: 1, scoreHigh: 2, scoreLow: 3, distance: 4 }
const UNFILTERED = {
  keywords: undefined as string | undefined,
  goods_classify_1_id: '' as Id,
  goods_classify_2_id: '' as Id,
  order: Order.usual,
}

interface Props {
  collection_id?: Id
  /** 1 = cards in one column, 2 = tiles in two. */
  type: Id
}

/** All goods of a collection. */
export default function LocalECommerceNormalGood({ collection_id, type }: Props) {
  const locate = usePosition()
  const [filter, change] = useFilter(UNFILTERED)
  const [marked, setMarked] = useState<Tab>('acquiesce')
  const [scoreOrder, setScoreOrder] = useState<number>()
  const [isPicking, setPicking] = useState(false)
  const goods = usePagedList(
    (page, limit) =>
      GoodsApi.getGoodsCollectionList<OrAdvert<Goods>[]>({
        ...filter.fields,
        collection_id,
        page,
        limit,
        ...positionNow(),
      }),
    [collection_id, filter],
    { id: 'goods_id' },
  )
  useFirstPosition(() => filter.fields.order === Order.distance && goods.restart())

  function sortBy(tab: Tab) {
    setMarked(tab)
    if (tab === 'classify') setPicking(true)
    else if (tab === 'acquiesce') change(UNFILTERED)
    else if (tab === 'distance') {
      if (system === 'android') void locate()
      change({ order: Order.distance })
    } else {
      const order = scoreOrder === Order.scoreHigh ? Order.scoreLow : Order.scoreHigh
      setScoreOrder(order)
      change({ order })
    }
  }

  function narrow(goods_classify_1_id: Id, goods_classify_2_id: Id) {
    setPicking(false)
    change({ goods_classify_1_id, goods_classify_2_id })
  }

  const arrow = marked === 'acquiesce' || !scoreOrder ? 0 : scoreOrder === Order.scoreHigh ? 2 : 1
  const list = { ...goods, skeleton: <ShopPlaceholder /> }
  return (
    <>
      <SearchBar removeShadow searchTo={(text) => change({ keywords: text || undefined })} />
      <SortHeader
        list={TABS.map((tab) => ({
          name: t(tab),
          isSelect: tab === marked,
          hasChild: tab === 'classify',
          sort: tab === 'grade' ? arrow : undefined,
        }))}
        handleClickTab={(position) => sortBy(TABS[position])}
      />
      {int(type) === 1 && (
        <PagedList {...list} renderList={({ item }) => <GoodsOrAdvert row={item} maxWidth={436} />} />
      )}
      {int(type) === 2 && (
        <PagedList
          {...list}
          groupList={goods.groupList.filter((row) => !isAdvert(row))}
          column={2}
          columnStyle={styles.pair}
          renderList={({ item }) => <GoodsTile goodInfo={item} title={t('goodList')} />}
        />
      )}
      {isPicking && <GoodsClassifyPicker closeModal={() => setPicking(false)} handleSure={narrow} />}
    </>
  )
}

const styles = StyleSheet.create({
  pair: { justifyContent: 'space-between', marginHorizontal: SW(30), marginTop: SW(20) },
})
