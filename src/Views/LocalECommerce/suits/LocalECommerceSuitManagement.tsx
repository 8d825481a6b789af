/*
 * Lets a shop follow its suits through sale and review under four tabs. The chosen tab drives the
 * rest: it is sent with the request, picks the test that filters the rows, and decides which
 * buttons a card gets. Changes of shelf status and withdrawals from review share one path, `move`,
 * which takes the suit off the current tab and shows the server's message. Adding and editing lead
 * to the suit form.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { SuitApi } from '@/api/SuitApi'
import { TopTabList } from '@/components/bars/tabs'
import { ImgContent, Paragraph } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { OutlinedPill } from '@/components/buttons/small'
import { Cut, Line } from '@/components/cards/listing'
import { Price } from '@/components/cards/Price'
import { CardList } from '@/components/lists/CardList'
import { Photo } from '@/components/media/Picture'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { alert, toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { Shelf, SuitEnd, SuitReview } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, listOf, type Id } from '@/utils/values'
import { NEW } from '../components/shopKinds'

/**
 * These numbers identify the tabs and are also the `status` that the list is requested with. A
 * suit's own `status` is another matter and is compared with `Shelf`.
 */
const Tab = { onShelf: 1, inReview: 2, refused: 3, offShelf: 4 } as const
const TABS = [
  { type_id: Tab.onShelf, type_name: '已上架' },
  { type_id: Tab.inReview, type_name: '审核中' },
  { type_id: Tab.refused, type_name: '未通过' },
  { type_id: Tab.offShelf, type_name: '已下架' },
]

interface Suit {
  suit_id: Id
  suit_name: string
  goods_price: Id
  goods_count: Id
  goods_list?: { spec_pic?: string; goods_price?: Id }[]
  status: Id
  /** A `SuitReview`. */
  examine_status: Id
  /** A `SuitEnd`. */
  off_suit_type?: Id
}

/** Whether a suit stands below a tab: the server may send others too. */
const BELONGS: Record<number, (suit: Suit) => boolean> = {
  [Tab.onShelf]: ({ status }) => int(status) === Shelf.on,
  // The two middle tabs go by the review, the outer two by the shelf. The fields are independent,
  // so a refused suit that is off the shelf passes the tests of both `refused` and `offShelf`.
  [Tab.inReview]: ({ examine_status }) => int(examine_status) === SuitReview.waiting,
  [Tab.refused]: ({ examine_status }) => int(examine_status) === SuitReview.refused,
  [Tab.offShelf]: ({ status }) => int(status) === Shelf.off,
}

/**
 * Why a suit isn't on sale, by its `off_suit_type`. The dialog falls back to an empty text for a
 * type that isn't here.
 */
const REASONS = new Map<number, string>([
  [SuitEnd.byPlatform, '您的商品不符合平台规定，已被管理员下架！'],
  [SuitEnd.byShop, '商品已由您自行下架。'],
  [SuitEnd.outOfStock, '商品库存不足已自动下架'],
])

/**
 * Opens the form for a stored suit, or for a new one when given `NEW`.
 */
const edit = (id: Id) => NavigationService.navigate('LocalECommerceAddSuit', { id })

/** The suits that a shop sells, by how they stand. With `isNew` it begins where a new one does. */
export default function LocalECommerceSuitManagement({ isNew }: { isNew?: boolean }) {
  // `isNew` counts for the first render alone; afterwards the tab is whatever was last pressed.
  const [tab, setTab] = useState<number>(isNew ? Tab.inReview : Tab.onShelf)
  // The tab is a dependency as well as a parameter, so the request and the `only` filter change
  // together.
  const suits = usePagedList(
    (page, limit) => SuitApi.getShopGoodsSuitList<Suit[]>({ page, limit, status: tab }),
    [tab],
    { id: 'suit_id', only: BELONGS[tab] },
  )
  const remove = useRemoval(suits)
  // Each deed passed here changes where the suit belongs, so success means that it leaves the tab
  // being shown.
  const move = (suit: Suit, deed: () => Promise<Answer>) => remove(suit, deed, ({ msg }) => toast(msg))
  // This call names the suit `id`, unlike the cancelling of a review, which takes `suit_id`.
  const setShelf = (suit: Suit, status: number) =>
    move(suit, () => SuitApi.editGoodsSuitStatus({ id: suit.suit_id, status }))

  const grey = (title: string, onPress: () => void) => (
    <OutlinedPill title={title} tint={color.textGrayColorFirst} onPress={onPress} />
  )
  // A suit in review can just be withdrawn, hence the early return. One on the shelf can be taken
  // down or edited. The other two tabs share their buttons: see the reason, delete, put on the
  // shelf, edit.
  const drawButtons = (suit: Suit) => {
    if (tab === Tab.inReview)
      return (
        <OutlinedPill
          title="取消审核"
          onPress={() => move(suit, () => SuitApi.cancelExamineSuit({ suit_id: suit.suit_id }))}
        />
      )
    return (
      <>
        {tab === Tab.onShelf ? (
          grey('下架', () => setShelf(suit, Shelf.off))
        ) : (
          <>
            {grey('查看原因', () =>
              alert('未通过原因', REASONS.get(int(suit.off_suit_type)) ?? '', [{ text: '知道了' }]),
            )}
            {grey('删除', () => setShelf(suit, Shelf.deleted))}
            {grey('上架', () => setShelf(suit, Shelf.on))}
          </>
        )}
        <OutlinedPill title="编辑" onPress={() => edit(suit.suit_id)} />
      </>
    )
  }

  return (
    <View style={styles.screen}>
      <TopTabList TopTabList={TABS} activeIndex={tab} handleClick={setTab} />
      <CardList
        {...suits}
        skeleton={<SuitSkeleton />}
        draw={(suit) => <SuitCard suit={suit} />}
        drawButtons={drawButtons}
      >
        <GuardedButton title="添加套装" uploadTo={() => edit(NEW)} />
      </CardList>
    </View>
  )
}

/**
 * How many goods a card pictures. Of five, the first three appear with two plus signs between
 * them, while the count beside the price is still the server's `goods_count`.
 */
const SHOWN = 3

const SuitCard = ({ suit }: { suit: Suit }) => (
  <>
    <Cut lines={2} style={look.cardTitle}>
      {suit.suit_name}
    </Cut>
    <Line>
      <Price amount={suit.goods_price} />
      <Text style={look.hint}>(共{suit.goods_count}件)</Text>
    </Line>
    <Line>
      {listOf(suit.goods_list)
        .slice(0, SHOWN)
        .map((goods, at) => (
          <Line key={at}>
            {at > 0 && <Text style={look.heading}>+</Text>}
            <View style={styles.goods}>
              <Photo uri={goods.spec_pic} style={styles.photo} />
              <Text style={look.hint}>¥{goods.goods_price}</Text>
            </View>
          </Line>
        ))}
    </Line>
  </>
)

const SuitSkeleton = () => (
  <>
    <Paragraph widths={[60, 30]} />
    <ImgContent width={PHOTO} height={PHOTO} radius={12} />
  </>
)

/**
 * Has to stand before `styles`, which reads it as soon as the module runs. `SuitSkeleton` may
 * stand above it because it reads the value only when it is drawn.
 */
const PHOTO = 170

const styles = StyleSheet.create({
  screen: { flex: 1 },
  goods: { alignItems: 'center', gap: SW(8) },
  photo: { width: SW(PHOTO), height: SW(PHOTO), borderRadius: SW(12) },
})
