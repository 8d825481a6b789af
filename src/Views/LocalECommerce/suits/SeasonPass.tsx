/*
 * Lists the suits that contain given goods and lets a buyer put a whole suit into the cart. Each
 * suit starts folded, as a strip of pictures, and unfolds into full goods cards with the cart
 * button below them. Whether it is unfolded is kept in the list's record: a press on the head
 * patches the row, and the new value comes back down as part of `suit`.
 */
import { Fragment } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { CartApi } from '@/api/CartApi'
import { GoodsApi } from '@/api/GoodsApi'
import { OrderPlaceholder } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { GoodsCard, type Goods } from '@/components/cards/GoodsCard'
import { Cut, Gap, Line } from '@/components/cards/listing'
import { Price } from '@/components/cards/Price'
import { PagedList } from '@/components/lists/PagedList'
import { Icon, Photo } from '@/components/media/Picture'
import { useAction } from '@/hooks/useAction'
import { usePagedList } from '@/hooks/usePagedList'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles, look } from '@/styles'
import { CartType, GoodsActivity } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { listOf, type Id } from '@/utils/values'

/**
 * A row as the server sends it, plus the one field that this screen adds.
 */
interface GoodsSuitRecord {
  suit_id: Id
  suit_name: string
  suit_price: Id
  goods_count: Id
  goods_list?: Goods[]
  /** Not the server's: in the record it outlives a row that is scrolled out. */
  isUnfolded?: boolean
}

/** The suits that contain these goods. */
export default function SeasonPass({ goods_id }: { goods_id: Id }) {
  const suits = usePagedList(
    (page, limit) => GoodsApi.goodsSuitList<GoodsSuitRecord[]>({ page, limit, goods_id }),
    [goods_id],
    { id: 'suit_id' },
  )
  const act = useAction()
  // The cart takes a suit through the same call as goods: the suit's id goes in as `goods_id`, and
  // `cart_type` tells that it is a suit. The toast is the handler for the answer, so it doesn't
  // appear on the press itself.
  const addToCart = ({ suit_id }: GoodsSuitRecord) =>
    act(
      () => CartApi.addNormalCart({ goods_id: suit_id, cart_type: CartType.suit }),
      () => toast('加入购物车'),
    )

  return (
    <PagedList
      {...suits}
      skeleton={<OrderPlaceholder />}
      renderList={({ item }) => (
        <Suit
          suit={item}
          onToggle={() => suits.patchRow(item, { isUnfolded: !item.isUnfolded })}
          onAdd={() => addToCart(item)}
        />
      )}
    />
  )
}

/**
 * Draws the head and, below it, one of two views of the same goods. It holds no state, so folding
 * has to go through `onToggle`.
 */
function Suit({ suit, onToggle, onAdd }: { suit: GoodsSuitRecord; onToggle(): void; onAdd(): void }) {
  // A record fresh from the server lacks the field, so missing counts as folded.
  const { isUnfolded = false } = suit
  // With an empty list nothing is drawn below the head in either state, and so there is no cart
  // button either.
  const goods = listOf(suit.goods_list)
  return (
    <View role="article" style={styles.suit}>
      <Pressable role="button" aria-expanded={isUnfolded} onPress={onToggle}>
        <Line style={styles.head}>
          <Cut style={look.cardTitle}>{suit.suit_name}：</Cut>
          <Line>
            <Price amount={suit.suit_price} />
            <Text style={look.hint}>(共{suit.goods_count}件)</Text>
          </Line>
          <Gap />
          <Icon
            picture={isUnfolded ? '/LocalECommerce/home/suit_1.png' : '/LocalECommerce/home/suit_2.png'}
            width={26}
          />
        </Line>
      </Pressable>
      {goods.length > 0 && (isUnfolded ? <Cards goods={goods} onAdd={onAdd} /> : <Pictures goods={goods} />)}
    </View>
  )
}

/**
 * The plus sign goes before each picture but the first, so three goods get two. The place serves
 * as the key, which also holds when the same goods occur twice in a suit.
 */
const Pictures = ({ goods }: { goods: Goods[] }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.pictures}>
    {goods.map(({ spec_pic, goods_price }, place) => (
      <Fragment key={place}>
        {place > 0 && <Icon picture="/LocalECommerce/home/add.png" width={32} style={styles.plus} />}
        <View style={styles.member}>
          <Photo uri={spec_pic} style={styles.photo} />
          <Text style={look.secondary}>￥{goods_price}</Text>
        </View>
      </Fragment>
    ))}
  </ScrollView>
)

/**
 * One button below all the cards, since `onAdd` adds the suit as a whole and not the single goods.
 */
const Cards = ({ goods, onAdd }: { goods: Goods[]; onAdd(): void }) => (
  <>
    {goods.map((one, place) => (
      <GoodsCard key={place} goodInfo={one} type={GoodsActivity.none} showSpec maxWidth={436} />
    ))}
    <View style={styles.add}>
      <GuardedButton title="加入购物车" uploadTo={onAdd} />
    </View>
  </>
)

/**
 * `flexGrow` with `justifyContent` centres a few pictures in the strip, while a longer row still
 * scrolls. The top margin of `plus` follows from the photo's height: for a sign 32 high, (192 −
 * 32) / 2 = 80 puts it at the middle of the photo rather than of photo and price together, so the
 * two sizes must change together.
 */
const styles = StyleSheet.create({
  suit: { ...CommonStyles.bottomLine, paddingHorizontal: SW(30), backgroundColor: color.white },
  head: { height: SH(100) },
  pictures: { flexGrow: 1, justifyContent: 'center', gap: SW(10), paddingBottom: SW(30) },
  plus: { marginTop: SW(80) },
  member: { alignItems: 'center', gap: SW(10) },
  photo: { width: SW(192), height: SW(192), borderRadius: SW(12) },
  add: { paddingVertical: SW(36) },
})
