import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { BenefitsApi } from '../../../api/BenefitsApi'
import { SearchBar } from '../../../components/bars/SearchBar'
import { PictureButton } from '../../../components/buttons/PictureButton'
import { PointsGoodsRow, type PointsGoods } from '../../../components/cards/PointsGoodsRow'
import { ShopPlaceholder } from '../../../components/cards/ShopCard'
import { PagedList } from '../../../components/lists/PagedList'
import { AdvertItem, type OrAdvert } from '../../../components/media/AdvertItem'
import { isAdvert } from '../../../hooks/rows'
import { useFilter } from '../../../hooks/useFilter'
import { usePagedList } from '../../../hooks/usePagedList'
import { useShellTitle } from '../../../hooks/useShellTitle'
import { SW } from '../../../utils/ScreenUtils'
import { int, type Id } from '../../../utils/values'
import { WelfareOrder, WelfareSortBar } from '../components/WelfareSortBar'
import { PointsGoodsTile } from './PointsGoodsTile'

interface Props {
  /** Given, whatever its value: the user's own prizes. */
  isMy?: Id
  /** Given, whatever its value: what this activity has to exchange. Without either it is all goods for points. */
  activity_type?: Id | null
  activity_id?: Id | null
}

/** The row of an activity's goods, or of a prize, which may be of any activity. */
type Row = OrAdvert<PointsGoods & Pick<Props, 'activity_type' | 'activity_id'>>

const { priceUp, priceDown } = WelfareOrder
const GOODS = 2

/** From the bar's code for an order to this list's own, and back: the prices are numbered the other way round. */
const turned = (order: Id) => (order === priceUp ? priceDown : order === priceDown ? priceUp : order)

export default function BenefitsRedeem({ isMy, activity_type, activity_id }: Props) {
  const isMine = isMy !== undefined
  const isForPoints = !isMine && activity_type === undefined
  useShellTitle(isMine ? '我的奖品' : undefined)
  const [filter, change] = useFilter({ keywords: '', order: WelfareOrder.usual as Id })
  const [isGrid, setIsGrid] = useState(false)

  const list = usePagedList(
    (page, limit) =>
      isMine
        ? BenefitsApi.getPrizeList<Row[]>({ page, limit })
        : isForPoints
          ? BenefitsApi.getExchangeGoodsList<Row[]>({ page, limit, ...filter.fields })
          : BenefitsApi.getChangeGoodsList<Row[]>({ page, limit, activity_type, activity_id }),
    [isMine, isForPoints, activity_type, activity_id, filter],
    { id: isForPoints ? 'goods_id' : 'id' },
  )

  /** A prize was won where its own record says, whichever activity has led here. */
  function activityOf(row: Row) {
    const here = { activity_type, activity_id }
    const [first, other] = isMine ? [row, here] : [here, row]
    return {
      activity_type: first.activity_type || other.activity_type || null,
      activity_id: first.activity_id || other.activity_id || undefined,
    }
  }

  return (
    <>
      {isForPoints && (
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
        </>
      )}
      <PagedList
        {...list}
        // An advert would leave a hole in the grid.
        groupList={isGrid ? list.groupList.filter((row) => int(row.is_ad) === GOODS) : list.groupList}
        column={isGrid ? 2 : 1}
        columnStyle={styles.pair}
        skeleton={<ShopPlaceholder />}
        renderList={({ item, index }) =>
          isGrid ? (
            <PointsGoodsTile goodInfo={item} />
          ) : isAdvert(item) ? (
            <AdvertItem advertiseItem={item} style={styles.advert} />
          ) : (
            <PointsGoodsRow goodInfo={item} index={index} isMy={isMy} {...(!isForPoints && activityOf(item))} />
          )
        }
      />
    </>
  )
}

const styles = StyleSheet.create({
  // The rows bring their own room.
  advert: { marginTop: 0 },
  toggle: { marginLeft: SW(24) },
  pair: { justifyContent: 'space-between', marginHorizontal: SW(30), marginTop: SW(20) },
})
