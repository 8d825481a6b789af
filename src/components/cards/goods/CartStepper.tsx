/*
 * Decides whether a goods card gets a cart stepper, draws it and carries out its presses. Both
 * buttons run through `useAction`; the work asks the server first and writes the new count into
 * the shared goods record only on code 200. The number on show is the prop `card_num` and not the
 * record, so the parent has to render again after a change.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { CartApi } from '@/api/CartApi'
import { GoodsApi } from '@/api/GoodsApi'
import { useAction } from '@/hooks/useAction'
import { toast } from '@/platform/overlays'
import { keepAsker } from '@/router/screens'
import { look } from '@/styles'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { SW } from '@/utils/ScreenUtils'
import { int, isOne, isRecord, listOf, type Id } from '@/utils/values'
import { Text } from '../../basics/Text'
import { PictureButton } from '../../buttons/PictureButton'
import { hasActivity, isInShop, type Goods, type GoodsProps } from './goods'
import { withinLimit } from './withinLimit'

/** Only plain goods that are on sale and used at most once go into the cart from their card. */
export function hasStepper(props: GoodsProps) {
  // This `status` is the record's, where 2 means not on sale. `isInShop` reads the prop of the
  // same name, where 2 is required.
  const { is_end, status, wares_type, write_off_max_num } = props.goodInfo
  const isOnSale = !isOne(is_end) && int(status) !== 2
  // A missing `write_off_max_num` fails the comparison and so hides the stepper, whereas a missing
  // `is_end` or record `status` does not.
  return isInShop(props) && isOnSale && isOne(wares_type) && !hasActivity(props.type) && int(write_off_max_num) <= 1
}

export function CartStepper({ goodInfo, card_num, shop_id, handleA }: GoodsProps) {
  const act = useAction()
  // The promise of the last `handleA`, kept in a ref so that it outlasts a render without causing
  // one. It is not cleared, as waiting for a settled promise costs nothing.
  const update = useRef<Promise<void> | void>(undefined)
  const more = () => act(() => addOne(goodInfo))
  const less = () =>
    act(
      async () => {
        // Must come before `takeOne`, which reads `cart_id` when it is called: the refresh may
        // have put another cart line into the record.
        if (update.current) await keepAsker(update.current)
        return takeOne(goodInfo, shop_id)
      },
      () => (update.current = handleA?.(true)),
    )
  return (
    <View style={styles.stepper}>
      {int(card_num) > 0 && (
        <>
          <PictureButton label="减少" picture="/ProfessionalServices/shopcar/reduce.png" width={44} onPress={less} />
          <Text style={[look.body, styles.count]}>{card_num}</Text>
        </>
      )}
      <PictureButton label="加入购物车" picture="/ProfessionalServices/shopcar/add.png" width={44} onPress={more} />
    </View>
  )
}

/**
 * Goods that were not in the cart yet have no usable count and start from 0.
 */
const countOf = (goods: Goods) => int(goods.cart_num) || 0

/** Goods with specifications are left to the shop's page, which has the picker. */
async function addOne(goodInfo: Goods) {
  const { goods_id, select_goods_spec_id: goods_spec_id } = goodInfo
  // A specification already chosen needs no request: the event carries it along with the quantity
  // 1.
  if (goods_spec_id && int(goods_spec_id) !== 0)
    return emitEvent(AppEvents.CONFIRM_SPECIFICATIONS_ADD_PRODUCTS, { goodInfo, goods_num: 1, goods_spec_id })

  const answer = await GoodsApi.getGoodDetailSpecInfo<{
    spec_goods_info?: object[]
    default_spec_info?: unknown
  } | null>({ goods_id })
  if (!answer.data) return answer
  const { spec_goods_info, default_spec_info } = answer.data
  const picker = { modalVisible: true, goods_id, goodInfo } as const
  // More than one specification needs a choice by the user, so nothing is added here.
  if (listOf(spec_goods_info).length > 1) return emitEvent(AppEvents.UPDATE_SHOP_PEOPLE_CAR, picker)
  // A default specification counts only if it has fields; an object without keys goes on to the
  // plain add below.
  if (isRecord(default_spec_info) && Object.keys(default_spec_info).length)
    return emitEvent(AppEvents.UPDATE_SHOP_PEOPLE_CAR, { ...picker, default_spec_info })
  // The add is passed as a callback, so `withinLimit` decides whether it runs.
  return withinLimit({ is_cart: 2, goods_id, goods_num: 1 }, () => addCar(goodInfo))
}

async function addCar(goods: Goods) {
  const answer = await CartApi.addNormalCart<{ cart_id: Id } | undefined>({ goods_id: goods.goods_id, goods_num: 1 })
  if (answer.code === 200) {
    // `takeOne` needs this id to change or delete the line later.
    goods.cart_id = answer.data?.cart_id
    goods.cart_num = countOf(goods) + 1
    toast(answer.msg)
    // Sent after the record is updated, so that listeners who read it find the new count.
    emitEvent(AppEvents.UPDATE_SHOP_PEOPLE_CAR_COUNT_SPETION)
  }
  return answer
}

async function takeOne(goods: Goods, shop_id?: Id) {
  const { cart_id } = goods
  // A count of 3 leaves 2 and changes the line; a count of 1 or none leaves 0 and deletes it.
  const left = Math.max(0, countOf(goods) - 1)
  const answer = await (left
    ? CartApi.editCartGoodsNum({ cart_id, goods_num: -1, type: 0, shop_id })
    : CartApi.delUserCart({ cart_ids: cart_id }))
  if (answer.code === 200) {
    goods.cart_num = left
    // With the line gone its chosen specification is reset too, because `addOne` looks at this
    // field first.
    if (!left) goods.select_goods_spec_id = ''
  }
  return answer
}

const styles = StyleSheet.create({
  stepper: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  count: { minWidth: SW(60), textAlign: 'center' },
})
