import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { GoodsApi } from '../../../api/GoodsApi'
import { SearchBar } from '../../../components/bars/SearchBar'
import { StatusTabBar } from '../../../components/bars/tabs'
import { GoodsCard, type Goods } from '../../../components/cards/GoodsCard'
import { GoodsTile } from '../../../components/cards/GoodsTile'
import { ShopPlaceholder } from '../../../components/cards/ShopCard'
import type { OrAdvert } from '../../../components/feed/HomeComponent'
import { PagedList } from '../../../components/lists/PagedList'
import { AdvertItem } from '../../../components/media/AdvertItem'
import { usePosition } from '../../../components/place/usePosition'
import { usePagedList } from '../../../hooks/usePagedList'
import { t } from '../../../i18n'
import { system } from '../../../platform/system'
import { CommonStyles } from '../../../styles'
import { SW } from '../../../utils/ScreenUtils'
import { int, isOne, type Id } from '../../../utils/values'
import { GoodsClassifyPicker } from '../components/classPickers'
import { positionNow, useHasPosition } from '../components/position'
import { useFilter } from '../components/useFilter'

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
  const hasPosition = useHasPosition()
  const locate = usePosition()
  const [filter, change] = useFilter(UNFILTERED)
  const [marked, setMarked] = useState<Tab>('acquiesce')
  const [scoreOrder, setScoreOrder] = useState<number>()
  const [isPicking, setPicking] = useState(false)
  const knowsDistances = filter.fields.order === Order.distance && hasPosition
  const goods = usePagedList(
    (page, limit) =>
      GoodsApi.getGoodsCollectionList<OrAdvert<Goods>[]>({
        ...filter.fields,
        collection_id,
        page,
        limit,
        ...positionNow(),
      }),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- The first position begins a list by distance anew.
    [collection_id, filter, knowsDistances],
    { id: (row) => (isOne(row.is_ad) ? undefined : row.goods_id) },
  )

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

  const arrow = marked === 'acquiesce' || !scoreOrder ? '' : scoreOrder === Order.scoreHigh ? '_height' : '_low'
  const list = { ...goods, skeleton: <ShopPlaceholder /> }
  return (
    <>
      <SearchBar removeShadow searchTo={(text) => change({ keywords: text || undefined })} />
      <StatusTabBar
        status={TABS.map((id) => ({
          id,
          title: t(id),
          isSelect: Number(id === marked),
          icon: id === 'grade' ? `/LocalECommerce/home/grade${arrow}.png` : undefined,
        }))}
        handleClick={sortBy}
      />
      {int(type) === 1 && <PagedList {...list} renderList={({ item }) => <Row row={item} />} />}
      {int(type) === 2 && (
        <PagedList
          {...list}
          groupList={goods.groupList.filter((row) => !isOne(row.is_ad))}
          column={2}
          columnStyle={styles.pair}
          renderList={({ item }) => <GoodsTile goodInfo={item} title={t('goodList')} />}
        />
      )}
      {isPicking && <GoodsClassifyPicker closeModal={() => setPicking(false)} handleSure={narrow} />}
    </>
  )
}

const Row = ({ row }: { row: OrAdvert<Goods> }) =>
  isOne(row.is_ad) ? (
    <AdvertItem advertiseItem={row} />
  ) : (
    <View style={CommonStyles.containerBox}>
      <GoodsCard goodInfo={row} type={row.activity_type} maxWidth={436} />
    </View>
  )

const styles = StyleSheet.create({
  pair: { justifyContent: 'space-between', marginHorizontal: SW(30), marginTop: SW(20) },
})
