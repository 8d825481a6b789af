// What is sold in a live show. Only viewers can open it: for them there is an `open`.
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { EmptyView } from '@/components/basics/EmptyView'
import { Page } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { PictureButton } from '@/components/buttons/PictureButton'
import { Cut, Gap, Line } from '@/components/cards/listing'
import { Price } from '@/components/cards/Price'
import { BottomSheet } from '@/components/dialogs/BottomSheet'
import { Ground, Icon, Photo } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

/**
 * Only goods_id is certain; a row has to do without any of the others.
 */
export interface LiveGoods {
  goods_id: Id
  /**
   * Handed on together with goods_id when a viewer opens the goods page.
   */
  activity_type?: Id
  cover_pic?: string
  goods_name?: string
  goods_price?: Id
}

/**
 * What a single row needs. The card and the drawer draw their goods with the same row, the card
 * without a number.
 */
interface GoodsProps {
  goods: LiveGoods
  /** Its place in the show, from 1 on. */
  number?: number
  /**
   * Its presence alone makes the row a link: without it the press is disabled, the role is left
   * out and the cart icon isn't drawn.
   */
  open?(goods: LiveGoods): void
}

const PICTURES = '/LocalECommerce/Live'

/**
 * A number of 0 must not come in here: the && would then put a bare 0 into a View, and React
 * Native takes text only inside Text. Without a number the badge is simply left out.
 */
const GoodsRow = ({ goods, number, open }: GoodsProps) => (
  <Pressable role={open && 'link'} disabled={!open} style={styles.goods} onPress={() => open?.(goods)}>
    <View>
      <Photo uri={goods.cover_pic} style={styles.photo} />
      {number && <Text style={[look.time, styles.number]}>{number}</Text>}
    </View>
    <View style={styles.texts}>
      <Cut lines={2} style={look.cardTitle}>
        {goods.goods_name}
      </Cut>
      <Line>
        <Price amount={goods.goods_price} />
        <Gap />
        {open && <Icon picture={`${PICTURES}/liveCar.png`} width={40} />}
      </Line>
    </View>
  </Pressable>
)

/**
 * Everything but close is passed straight on to GoodsRow, so a prop added to GoodsProps reaches
 * the row of the card by itself.
 */
interface CardProps extends GoodsProps {
  close(): void
}

/** Over the picture: the first goods of the show. */
export const LiveGoodsCard = ({ close, ...goods }: CardProps) => (
  <View style={styles.card}>
    <Ground picture={`${PICTURES}/goodBack.png`} />
    <Line style={styles.heading}>
      <Cut style={look.secondary}>宝贝上架了，快来抢~</Cut>
      <Gap />
      <PictureButton label="收起商品" picture={`${PICTURES}/goodClose.png`} width={26} onPress={close} />
    </Line>
    <GoodsRow {...goods} />
  </View>
)

/**
 * The goods serve twice: spread into Page they tell it the state of the loading, and their data
 * makes the rows. The buyer's room passes open and openCart, the anchor's room neither, and then
 * the drawer is only for looking.
 */
interface DrawerProps {
  /** As `useRows` has loaded them. */
  goods: ComponentProps<typeof Page> & { data: LiveGoods[] }
  /**
   * Called for the back key as well as for a press outside the sheet. The drawer keeps no open
   * state of its own: it is there as long as the room renders it.
   */
  close(): void
  open?(goods: LiveGoods): void
  /**
   * Without it the heading has no cart button.
   */
  openCart?(): void
}

/** All goods of the show. */
export const LiveGoodsDrawer = ({ goods, close, open, openCart }: DrawerProps) => (
  <BottomSheet style={styles.sheet} onBack={close} onOutside={close}>
    <Line style={styles.title}>
      <Text role="heading" style={look.heading}>
        所有商品
      </Text>
      <Gap />
      {openCart && (
        <Pressable role="button" hitSlop={SW(20)} style={styles.cart} onPress={openCart}>
          <Icon picture={`${PICTURES}/live_car2.png`} width={36} />
          <Text style={look.body}>购物车</Text>
        </Pressable>
      )}
    </Line>
    <Page isClear {...goods} style={styles.list}>
      {!goods.data.length && <EmptyView style={styles.none} />}
      {goods.data.map((one, at) => (
        <GoodsRow key={at} goods={one} number={at + 1} open={open} />
      ))}
    </Page>
  </BottomSheet>
)

/**
 * Inside the card 500 - 2 * 16 = 468 are left for the row; photo and gap take 140 + 20, so the
 * texts get 308. Their minWidth of 0 lets them shrink below the length of a long name, which can
 * then be cut. The badge repeats the photo's radius of 12 at the top left, so that it fits into
 * that corner.
 */
const styles = StyleSheet.create({
  goods: { flexDirection: 'row', gap: SW(20) },
  photo: { width: SW(140), height: SW(140), borderRadius: SW(12) },
  number: {
    position: 'absolute',
    top: 0,
    left: 0,
    minWidth: SW(36),
    paddingHorizontal: SW(8),
    borderTopLeftRadius: SW(12),
    borderBottomRightRadius: SW(12),
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    color: color.white,
    lineHeight: ST(32),
    textAlign: 'center',
  },
  texts: { flex: 1, justifyContent: 'space-between', minWidth: 0 },
  card: { width: SW(500), marginTop: SW(16), padding: SW(16), borderRadius: SW(16), overflow: 'hidden' },
  heading: { marginBottom: SW(12) },
  sheet: { height: SH(856) },
  title: { padding: SW(30) },
  cart: { flexDirection: 'row', alignItems: 'center', gap: SW(8) },
  list: { gap: SW(30), paddingHorizontal: SW(30), paddingBottom: SW(30) },
  none: { marginTop: SH(120) },
})
