/*
 * Shows one of three lists: the user's prizes, what an activity exchanges, or the goods for
 * points. The first two share `Prizes`, where only the call and the title differ. The third has a
 * search, an order and a grid of its own; search and order lie in a filter that is sent with each
 * page, while the grid only changes how the loaded rows are drawn.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { BenefitsApi } from '@/api/BenefitsApi'
import { SearchBar } from '@/components/bars/SearchBar'
import { PictureButton } from '@/components/buttons/PictureButton'
import { PointsGoodsRow, type PointsGoods } from '@/components/cards/PointsGoodsRow'
import { ShopPlaceholder } from '@/components/cards/ShopCard'
import { PagedList } from '@/components/lists/PagedList'
import { RowOrAdvert } from '@/components/lists/RowOrAdvert'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { useShellTitle } from '@/hooks/useShellTitle'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { WelfareOrder, WelfareSortBar } from '../components/WelfareSortBar'
import { PointsGoodsTile } from './PointsGoodsTile'

interface Activity {
  activity_type?: Id | null
  activity_id?: Id | null
}

interface Props extends Activity {
  isMy?: Id
}

/** With `isMy`, whatever its value, the user's prizes; with an `activity_type` what that activity has to exchange. */
export default function BenefitsRedeem(params: Props) {
  // Only undefined counts as absent: an `activity_type` of null still leads to `Prizes`. Where
  // both params are given, `isMy` wins there.
  const isForPoints = params.isMy === undefined && params.activity_type === undefined
  return isForPoints ? <GoodsForPoints /> : <Prizes {...params} />
}

type Prize = OrAdvert<PointsGoods & Activity>

function Prizes({ isMy, activity_type, activity_id }: Props) {
  const isMine = isMy !== undefined
  useShellTitle(isMine ? '我的奖品' : undefined)
  // The dependencies hold `isMine` and not `isMy`, as its mere presence picks the call: a change
  // from 1 to 2 is no other list.
  const prizes = usePagedList(
    (page, limit) =>
      isMine
        ? BenefitsApi.getPrizeList<Prize[]>({ page, limit })
        : BenefitsApi.getChangeGoodsList<Prize[]>({ page, limit, activity_type, activity_id }),
    [isMine, activity_type, activity_id],
    { id: 'id' },
  )
  return (
    <PagedList
      {...prizes}
      skeleton={<ShopPlaceholder />}
      renderList={({ item, index }) => (
        <RowOrAdvert row={item} style={styles.advert}>
          <PointsGoodsRow
            goodInfo={item}
            index={index}
            isMy={isMy}
            // One that was won may be of another activity than that which has led here.
            activity_type={item.activity_type || activity_type || null}
            activity_id={item.activity_id || activity_id || undefined}
          />
        </RowOrAdvert>
      )}
    />
  )
}

const { priceUp, priceDown } = WelfareOrder
const GOODS = 2

/** From the bar's code for an order to this list's own, and back: the prices are numbered the other way round. */
const turned = (order: Id) => (order === priceUp ? priceDown : order === priceDown ? priceUp : order)

function GoodsForPoints() {
  // `order` is kept in this list's own numbering, since the filter is sent as it stands. `turned`
  // is applied only at the bar, both ways: a choice of `priceUp` is stored as `priceDown`, and the
  // bar is shown `priceUp` again. Other codes pass through unchanged.
  const [filter, change] = useFilter({ keywords: '', order: WelfareOrder.usual as Id })
  const goods = usePagedList(
    (page, limit) => BenefitsApi.getExchangeGoodsList<OrAdvert<PointsGoods>[]>({ page, limit, ...filter.fields }),
    [filter],
    { id: 'goods_id' },
  )
  // Kept out of the filter, so the switch asks the server for nothing. In the grid the adverts are
  // dropped from the loaded rows: ten rows with two adverts among them give eight tiles, in four
  // pairs.
  const [isGrid, setIsGrid] = useState(false)
  return (
    <>
      <SearchBar
        removeShadow
        searchTo={(keywords) => change({ keywords })}
        beside={
          <PictureButton
            label={isGrid ? '列表' : '宫格'}
            picture={`/moxBenefits/${isGrid ? 'listIcon' : 'gongGeIcon'}.png`}
            width={36}
            style={styles.toggle}
            onPress={() => setIsGrid(!isGrid)}
          />
        }
      />
      <WelfareSortBar
        status={turned(filter.fields.order)}
        SearchSelectTo={(code) => change({ order: turned(code) || '' })}
      />
      <PagedList
        {...goods}
        // An advert would leave a hole in the grid.
        groupList={isGrid ? goods.groupList.filter((row) => int(row.is_ad) === GOODS) : goods.groupList}
        column={isGrid ? 2 : 1}
        columnStyle={styles.pair}
        skeleton={<ShopPlaceholder />}
        renderList={({ item, index }) =>
          isGrid ? (
            <PointsGoodsTile goodInfo={item} />
          ) : (
            <RowOrAdvert row={item} style={styles.advert}>
              <PointsGoodsRow goodInfo={item} index={index} />
            </RowOrAdvert>
          )
        }
      />
    </>
  )
}

/**
 * In a `pair`, two tiles of 334 and the margins of 30 take 728 units, and what is left of the
 * width becomes the gap. A single last tile stays at the left.
 */
const styles = StyleSheet.create({
  advert: { marginTop: 0 }, // the rows bring their own room
  toggle: { marginLeft: SW(24) },
  pair: { justifyContent: 'space-between', marginHorizontal: SW(30), marginTop: SW(20) },
})
