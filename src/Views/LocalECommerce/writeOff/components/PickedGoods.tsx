/*
 * Loads a collection of goods page by page and sets it out in two columns of cards that open the
 * goods' detail page. Adverts that come among the rows are dropped before anything is drawn. Below
 * the cards stands either a button for more or a closing line, as dataFlag tells.
 */
import { StyleSheet, View } from 'react-native'
import { GoodsApi } from '@/api/GoodsApi'
import { Text } from '@/components/basics/Text'
import type { Goods } from '@/components/cards/GoodsCard'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { Photo } from '@/components/media/Picture'
import { positionNow } from '@/components/place/position'
import { isAdvert } from '@/hooks/rows'
import { usePagedList } from '@/hooks/usePagedList'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { screenW, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

/** The goods that a lottery recommends. */
export function PickedGoods({ collection_id }: { collection_id?: Id }) {
  // The position is read anew for each request and isn't a dependency, so moving about doesn't
  // start the list over; another collection_id does.
  const list = usePagedList(
    (page, limit) =>
      GoodsApi.getGoodsCollectionList<OrAdvert<Goods>[]>({ collection_id, page, limit, ...positionNow() }),
    [collection_id],
    { id: 'goods_id' },
  )
  // A card needs the fields of goods, which an advert doesn't have. There can be fewer cards than
  // rows loaded: ten rows with two adverts give eight cards.
  const rows = list.groupList.filter((row) => !isAdvert(row))
  // Covers loading, failure and an empty collection alike, as the heading and the closing line
  // would otherwise stand around nothing.
  if (!rows.length) return null
  return (
    <>
      <Text role="heading" style={[look.heading, styles.line]}>
        精选推荐
      </Text>
      <View style={styles.columns}>
        {rows.map((goods) => (
          <Card key={list.keyOf(goods)} goods={goods} />
        ))}
      </View>
      {list.dataFlag ? (
        <Pressable role="button" onPress={list.retry}>
          <Text style={[look.link, styles.line]}>查看更多</Text>
        </Pressable>
      ) : (
        <Text style={[look.hint, styles.line]}>我是有底线的</Text>
      )}
    </>
  )
}

function Card({ goods }: { goods: Goods }) {
  const { goods_id, activity_type } = goods
  const open = () =>
    NavigationService.push('localECommerceGoodDetail', { goods_id, activity_type, source_page_title: '商品详情页' })
  // The struck price is left out when market_price is missing or amounts to zero: Number turns
  // "0.00" into 0 and undefined into NaN, and both count as false.
  return (
    <Pressable role="link" style={styles.card} onPress={open}>
      <Photo uri={goods.cover_pic} style={styles.picture} />
      <Text numberOfLines={2} style={look.cardTitle}>
        {goods.goods_name}
      </Text>
      {!!goods.goods_label && (
        <Text numberOfLines={2} style={look.hint}>
          {goods.goods_label}
        </Text>
      )}
      <View style={styles.prices}>
        <View>
          {!!Number(goods.market_price) && <Text style={[look.time, styles.struck]}>¥{goods.market_price}</Text>}
          <Text style={look.price}>¥{goods.goods_price}</Text>
        </View>
        <Text style={look.time}>已售{goods.total_sales_num}</Text>
      </View>
    </Pressable>
  )
}

/**
 * Two cards take the screen's width less SW(90). The side padding uses SW(60) of that, which
 * leaves SW(30) between the columns, the same as rowGap. It is also the picture's height, which
 * makes the picture square. A change to the padding has to be made here too.
 */
const SIDE = screenW / 2 - SW(45)

/**
 * Cards in one row stretch to the same height, and the automatic top margin pushes the prices to
 * the bottom, so they line up even when one title takes two lines and its neighbour's takes one.
 */
const styles = StyleSheet.create({
  line: { padding: SW(30), textAlign: 'center' },
  columns: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: SW(30),
    paddingHorizontal: SW(30),
  },
  card: { width: SIDE, gap: SW(8) },
  picture: { height: SIDE, borderRadius: SW(12) },
  prices: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginTop: 'auto',
  },
  struck: { textDecorationLine: 'line-through' },
})
