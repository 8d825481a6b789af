/*
 * Shows the market's posts as a grid or a list, with tabs for the kind and headings that sort or
 * filter. The request fields live in `filter`: headings, panels and tabs change them through
 * `narrow`, and a new filter asks for the list again. `drawn` turns the same fields back into
 * headings and choices, so what is marked follows what was asked. Vehicles and goods share all
 * this except the label panel. Publishing can be asked for by whoever opens the page, and runs
 * through `usePublishChooser`.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SecondHandApi } from '@/api/SecondHandApi'
import { FilterOptionPanel } from '@/components/bars/FilterOptionPanel'
import { LineHome } from '@/components/bars/LineHome'
import { SortHeader } from '@/components/bars/SortHeader'
import { TopTabList } from '@/components/bars/tabs'
import { ImgContent } from '@/components/basics/Placeholders'
import { openSecondhand } from '@/components/cards/openSecondhand'
import { SecondhandGoodsCard } from '@/components/cards/SecondhandGoodsCard'
import { SecondhandPostCard, type SecondhandPost } from '@/components/cards/SecondhandPostCard'
import { ShopPlaceholder } from '@/components/cards/ShopCard'
import { PagedList } from '@/components/lists/PagedList'
import { RowOrAdvert } from '@/components/lists/RowOrAdvert'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { positionNow, useFirstPosition } from '@/components/place/position'
import { usePosition } from '@/components/place/usePosition'
import { isAdvert } from '@/hooks/rows'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useFilter } from '@/hooks/useFilter'
import { useRows } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { useWish } from '@/hooks/useWish'
import { CommonStyles } from '@/styles'
import { AppEvents } from '@/utils/AppEvents'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { GoodsType, ListOrder } from '../codes'
import type { GoodsLabel } from '../components/LabelChips'
import { drawn, Heading, nextPrice, unfiltered } from './postFilter'
import { SecondhandCarLabelFilter } from './SecondhandCarLabelFilter'
import { usePublishChooser } from '../components/usePublishChooser'

const KINDS = [
  { type_id: GoodsType.goods, type_name: '二手物品' },
  { type_id: GoodsType.cars, type_name: '二手车辆' },
]

/**
 * Anything but cars, a missing value included, counts as goods. "2" and 2 both give cars.
 */
const kindOf = (goods_type?: Id) => (int(goods_type) === GoodsType.cars ? GoodsType.cars : GoodsType.goods)

interface Props {
  /** The kind to show. */
  goods_type?: Id
  /** Asks at once what is to be posted. */
  bottomMenuClickStatus?: boolean
}

/** The home of the line, and all that is on offer or wanted. */
export default function SmHome({ goods_type, bottomMenuClickStatus }: Props) {
  const publish = usePublishChooser()
  const [filter, change] = useFilter(unfiltered(kindOf(goods_type)))
  const { fields } = filter
  const isCars = fields.goods_type === GoodsType.cars
  // The position of the heading whose panel is open, as in `Heading`. Position 0 is a real one, so
  // test against `undefined` and not for truthiness.
  const [open, setOpen] = useState<number>()
  const [isGrid, setIsGrid] = useState(true)
  const locate = usePosition()

  // Choices for the goods panel alone; the panel for vehicles loads its own.
  const labels = useRows(() => SecondHandApi.goodsLabelList<GoodsLabel[]>({}), [])
  // The position is read as each page is asked for and isn't among the dependencies, so moving
  // about doesn't by itself load the list again.
  const posts = usePagedList(
    (page, limit) =>
      SecondHandApi.IndexGoodsList<OrAdvert<SecondhandPost>[]>({ page, limit, ...filter.fields, ...positionNow() }),
    [filter],
    { id: 'goods_id' },
  )
  // Posts may have been asked for before a position was known, so they are asked for again with
  // it.
  useFirstPosition(posts.refresh)
  useAppEvent(AppEvents.UPDATE_PAGE, () => {
    posts.restart()
    labels.reload()
  })

  // All fields start afresh, since a label or car type chosen for one kind means nothing for the
  // other.
  const showKind = (kind: typeof fields.goods_type) => narrow(unfiltered(kind))
  useWish({ goods_type, bottomMenuClickStatus }, (wish) => {
    // Asking for the kind already showing changes nothing, which keeps the order and labels in
    // force.
    if (wish.goods_type && kindOf(wish.goods_type) !== fields.goods_type) showKind(kindOf(wish.goods_type))
    if (wish.bottomMenuClickStatus) publish()
  })

  // Every change of the filter from this page goes through here, so no panel stays open over a
  // list that has changed.
  function narrow(changes: Partial<typeof fields>) {
    setOpen(undefined)
    change(changes)
  }
  function press(heading: number) {
    // Presses go from no order to cheapest, to dearest and back to none. From any other order,
    // such as newest, the first press gives cheapest.
    if (heading === Heading.price) return narrow({ order: nextPrice(fields.order) })
    if (heading === Heading.distance) {
      // Not awaited: the order changes at once, without waiting for the position.
      void locate()
      return narrow({ order: ListOrder.nearest })
    }
    // The press that opens the panel also serves as the retry for labels that failed to load.
    if (heading === Heading.label && labels.state === 'failed') labels.reload()
    const isFilter = isCars && heading === Heading.label
    // With a panel open, a press on 综合 or the goods labels closes it, even if it belongs to the
    // other heading. The vehicle labels are the exception: with `open` at 0, pressing heading 3
    // gives 3 for cars but `undefined` for goods.
    setOpen(open === undefined || isFilter ? heading : undefined)
  }

  // The headings must come in the order of `Heading`, as their index is compared with `open` and
  // handed to `press`.
  const { headings, orders, labels: goodsLabels } = drawn(fields, labels.data)
  // Choosing the order already in force takes back the order, labels and car type together, while
  // choosing the goods label in force takes back that label alone. The vehicle panel lies outside
  // `below`, unlike the two option panels, which cover just the list.
  return (
    <LineHome line="secondHand" changeLayout={(layout) => setIsGrid(layout === 'row')}>
      <TopTabList TopTabList={KINDS} activeIndex={fields.goods_type} handleClick={showKind} />
      <SortHeader list={headings.map((heading, i) => ({ ...heading, isOpen: i === open }))} handleClickTab={press} />
      <View style={[styles.below, open !== undefined && styles.covering]}>
        <PagedList
          {...posts}
          // An advert would leave a hole in the grid.
          groupList={isGrid ? posts.groupList.filter((row) => !isAdvert(row)) : posts.groupList}
          column={isGrid ? 2 : 1}
          columnStyle={styles.pair}
          contentContainerStyle={styles.list}
          maxToRenderPerBatch={2}
          skeleton={isGrid ? <PairPlaceholder /> : <ShopPlaceholder />}
          renderList={({ item }) =>
            isGrid ? (
              <SecondhandGoodsCard content={item} jumpInfo={openSecondhand} />
            ) : (
              <View style={styles.row}>
                <RowOrAdvert row={item} style={styles.advert}>
                  <SecondhandPostCard content={item} goods_type={fields.goods_type} jumpInfo={openSecondhand} />
                </RowOrAdvert>
              </View>
            )
          }
        />
        {open === Heading.order && (
          <FilterOptionPanel
            list={orders}
            closeModal={() => setOpen(undefined)}
            handleClickPanel={({ order, isSelect }) => narrow(isSelect ? unfiltered(fields.goods_type) : { order })}
          />
        )}
        {open === Heading.label && !isCars && (
          <FilterOptionPanel
            list={goodsLabels}
            closeModal={() => setOpen(undefined)}
            handleClickPanel={({ label_id, isSelect }) => narrow({ label_id: isSelect ? '' : label_id })}
          />
        )}
      </View>
      {open === Heading.label && isCars && (
        <SecondhandCarLabelFilter
          label_id={fields.label_id}
          closeModal={() => setOpen(undefined)}
          handleSure={(label_id, car_type) => narrow({ label_id, car_type })}
        />
      )}
    </LineHome>
  )
}

/**
 * Stands in for one row of the grid while it loads, and shares `pair` with the real rows so that
 * the margins agree.
 */
const PairPlaceholder = () => (
  <View style={[CommonStyles.flexBetweenWrap, styles.pair]}>
    <ImgContent width={330} height={486} radius={12} />
    <ImgContent width={330} height={486} radius={12} />
  </View>
)

const styles = StyleSheet.create({
  below: { flex: 1 },
  covering: { zIndex: 1 }, // an open panel lies over the rewards entrance, too
  list: { paddingTop: SW(20) },
  pair: { justifyContent: 'space-between', marginHorizontal: SW(30), marginBottom: SW(20) },
  row: { marginBottom: SW(20) },
  advert: { marginTop: 0 },
})
