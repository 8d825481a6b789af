/*
 * Draws one line of the cart, either as single goods with a stepper or as a suit with its parts
 * listed below. Both forms share the tick, which acts on the whole line, and both draw goods
 * through `Goods`. Nothing is stored here: each press calls a method of `cart`, and the changed
 * line comes back as a prop.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { openGoods } from '@/components/cards/goods/goods'
import { Cut, Gap, Line } from '@/components/cards/listing'
import { Price } from '@/components/cards/Price'
import { Mark } from '@/components/lists/selection'
import { Photo } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { CartType } from '@/utils/numberings'
import { lineOf, SH, SW } from '@/utils/ScreenUtils'
import { int, listOf } from '@/utils/values'
import { isTicked, type CartGoods, type CartLine } from '../cart'
import type { Cart } from '../useCart'

interface Props {
  line: CartLine
  cart: Cart
}

export function CartLineCard({ line, cart }: Props) {
  // Made once for both layouts. The tick shown is the line's own, so it changes only when `cart`
  // has a new state.
  const mark = <Mark label={line.goods_name} isChosen={isTicked(line)} onPress={() => cart.selectGood(line)} />
  // Anything but a suit, a missing `cart_type` included, is treated as single goods.
  if (int(line.cart_type) !== CartType.suit)
    return (
      <View role="article" style={[styles.card, styles.row]}>
        {mark}
        <Goods goods={line} picture={line.goods_pic}>
          <Stepper line={line} cart={cart} />
        </Goods>
      </View>
    )

  const items = listOf(line.suit_item_info)
  // A part without a number counts as one piece: parts with 2, none and 1 make 4. This is the
  // content of one suit and isn't multiplied by the line's `goods_num`.
  const pieces = items.reduce((sum, { suit_goods_num }) => sum + (int(suit_goods_num) || 1), 0)
  // The name and price of the suit come from the line, those of its parts from the items. A suit
  // gets no stepper; its number is merely shown, and only when it is above 1.
  return (
    <View role="article" style={styles.card}>
      <View style={styles.row}>
        {mark}
        <View style={styles.suit}>
          <Cut style={[look.cardTitle, styles.suitName]}>{line.goods_name}：</Cut>
          <Price amount={line.goods_price} />
          {int(line.goods_num) > 1 && <Text style={look.secondary}> x{line.goods_num}</Text>}
          <Gap />
          <Text style={look.hint}>共({pieces})件</Text>
        </View>
      </View>
      {items.map((item, place) => (
        <View key={place} style={[styles.row, styles.item]}>
          <Goods goods={item} picture={item.spec_pic} />
        </View>
      ))}
    </View>
  )
}

/**
 * Picture, texts and price all open the goods, but only the texts are a link to assistive
 * technology and the keyboard. The other two are hidden from both, or the same target would be met
 * three times. `children` stand outside these areas, so a press on the stepper doesn't open the
 * goods.
 */
function Goods({ goods, picture, children }: { goods: CartGoods; picture?: string; children?: ReactNode }) {
  // For a part of a suit this opens that part, with its own `activity_type`.
  const open = () => openGoods({ goodInfo: goods, type: goods.activity_type, title: '购物车' })
  return (
    <View style={styles.goods}>
      <Pressable accessible={false} tabIndex={-1} onPress={open}>
        <Photo uri={picture} style={styles.photo} />
      </Pressable>
      <View style={styles.rest}>
        <Pressable role="link" style={styles.texts} onPress={open}>
          <Cut lines={2} style={look.cardTitle}>
            {goods.goods_name}
          </Cut>
          <Cut style={look.hint}>{goods.spec_name}</Cut>
        </Pressable>
        <Line>
          <Pressable accessible={false} tabIndex={-1} style={styles.rest} onPress={open}>
            <Price amount={goods.goods_price} />
          </Pressable>
          {children}
        </Line>
      </View>
    </View>
  )
}

/**
 * The minus turns pale at 1 but can still be pressed, because `handleReduceClick` leaves the fate
 * of the last piece to the server. The number in the middle opens a dialog for typing another.
 * Limit and stock aren't checked here but in `cart`, before a higher number is sent.
 */
const Stepper = ({ line, cart }: Props) => (
  <View style={styles.stepper}>
    <Pressable role="button" aria-label="减少数量" style={styles.key} onPress={() => cart.handleReduceClick(line)}>
      <Text style={[look.heading, styles.box, int(line.goods_num) <= 1 && styles.faint]}>-</Text>
    </Pressable>
    <Pressable role="button" style={styles.key} onPress={() => cart.textonFocus(line)}>
      <Text style={[look.body, styles.box, styles.number]}>{line.goods_num}</Text>
    </Pressable>
    <Pressable role="button" aria-label="增加数量" style={styles.key} onPress={() => cart.handleAddClick(line)}>
      <Text style={[look.heading, styles.box]}>+</Text>
    </Pressable>
  </View>
)

/**
 * The negative margin of `stepper` cancels the vertical padding of `key`, so the larger touch area
 * doesn't make the row taller. Keep both at the same value. `faint` must follow the text style in
 * the array to override its colour.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: SW(20), paddingRight: SW(30) },
  row: { flexDirection: 'row' },
  suit: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: SH(64) },
  suitName: { flexShrink: 1 },
  item: { marginTop: SW(16), marginLeft: SW(86) },
  goods: { flex: 1, flexDirection: 'row', gap: SW(20) },
  photo: { width: SW(170), height: SW(170), borderRadius: SW(12) },
  rest: { flex: 1 },
  texts: { flexGrow: 1, gap: SW(6) },
  // Its keys lie too close for a `hitSlop`: they are higher than they look.
  stepper: { flexDirection: 'row', marginVertical: -SH(16) },
  key: { paddingHorizontal: SW(3), paddingVertical: SH(16) },
  box: {
    minWidth: SW(56),
    lineHeight: lineOf(SH(52)),
    borderRadius: SW(8),
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: color.inputBackground,
  },
  number: { minWidth: SW(72), paddingHorizontal: SW(8) },
  faint: { color: color.btnBorderColor },
})
