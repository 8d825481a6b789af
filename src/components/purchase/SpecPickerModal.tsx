/*
 * Shows a bottom sheet in which a buyer picks a specification and a quantity, and hands both to
 * its owner through `jumpConfirmCoder`. Goods with several specifications have their list loaded
 * first; a tap, the specification given to begin with and the server's default then compete for
 * the choice, from which the price and the stock in the head follow. Goods with a single one
 * supply these values themselves. Confirming only makes sure that there is a specification and a
 * quantity; comparing the quantity with the limit and the stock is the work of the refusals in
 * `purchase`.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { FamilyShopApi } from '@/api/FamilyShopApi'
import { GoodsApi } from '@/api/GoodsApi'
import { useLoad } from '@/hooks/useLoad'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, isSame, listOf, type Id } from '@/utils/values'
import { FailedView } from '../basics/EmptyView'
import { Text } from '../basics/Text'
import { GuardedButton } from '../buttons/GuardedButton'
import { Price } from '../cards/Price'
import { BottomSheet } from '../dialogs/BottomSheet'
import { Chip, Chips } from '../forms/Chip'
import { QuantityStepper } from '../forms/QuantityStepper'
import { Photo } from '../media/Picture'
import { showPictures } from '../media/showPictures'
import { GoodsSpec, Intent, RED_PACKET_COVER, type Choice, type GoodsForSale, type IntentCode } from './purchase'

/**
 * With every field optional, `{}` can stand for "nothing chosen yet", and the goods themselves can
 * take the place of a specification.
 */
interface Specification {
  goods_spec_id?: Id
  spec_name?: string
  spec_pic?: string
  goods_price?: Id
  goods_stock?: Id
}

interface SpecRecord {
  spec_list: Specification[]
  default_spec_info?: Specification | null
}

interface Props {
  modalVisible: boolean
  goodsInfo: GoodsForSale
  /** Of the goods, or of the service. */
  goods_id: Id
  /** 1 = goods, 2 = a home service. */
  type?: 1 | 2
  /** The `Intent` of its one button, 4 for both. Without it the button reads "确定". */
  buttonType?: IntentCode | 4
  /** 2 = in a shop's home, where the quantity has no label. */
  status?: Id
  /** To begin with. */
  goods_num?: Id
  /** To begin with, in place of the server's default. */
  goods_spec_id?: Id
  clickCancel(): void
  /**
   * Told of each accepted tap on a specification, with the quantity as it stands at that moment.
   */
  updateDetail?(goods_spec_id: Id, goods_num: Id): void
  /** After "+" and "-". */
  updateGoodsNum?(goods_num: Id): void
  /** Its owner closes the sheet, and hands the choice to `useGoodsPurchase`. "确定" has no intent. */
  jumpConfirmCoder(choice: Choice, intent?: IntentCode): void
}

/** Lets the buyer choose a specification and a quantity. Each opening begins anew. */
export const SpecPickerModal = (props: Props) => props.modalVisible && <Picker {...props} />

/**
 * Mounted only while the sheet is visible, so closing it drops the tapped specification and the
 * quantity. The quantity is read from the props once, at mounting: a `goods_num` that changes
 * while the sheet is open does not reach it.
 */
function Picker(props: Props) {
  const { goodsInfo, goods_id, type, buttonType, status, clickCancel } = props
  const hasSeveral = int(goodsInfo.goods_spec) === GoodsSpec.several
  const specs = useLoad(() => specsOf(goods_id, type), [goods_id, type], { when: hasSeveral })
  const [tapped, setTapped] = useState<Specification>()
  // Held as text and turned into a number only in `confirm`. A missing or numeric 0 `goods_num`
  // starts at "1", but the text "0" is truthy and stays, and `confirm` then turns it down.
  const [quantity, setQuantity] = useState(String(props.goods_num || 1))

  const list = listOf(specs.data.spec_list)
  // The specification to begin with counts only while it has stock; a sold-out one is passed over,
  // and the server's default takes its turn.
  const former = list.find((spec) => isSame(spec.goods_spec_id, props.goods_spec_id) && !isSoldOut(spec))
  // A tap wins over the former specification, and that over the default: with 7 given to begin
  // with and 9 tapped, 9 is chosen. While nothing is known yet, `{}` leaves the price and the
  // stock undefined instead of failing. For a single specification the goods' own price and stock
  // are used.
  const chosen: Specification = hasSeveral
    ? (tapped ?? former ?? specs.data.default_spec_info ?? {})
    : { ...goodsInfo, goods_spec_id: '' }
  // Having no id can mean that there is nothing to choose or that nothing is chosen yet, so
  // `confirm` has to look at `hasSeveral` as well.
  const goods_spec_id = chosen.goods_spec_id ?? ''
  // What is written off several times is bought one at a time, and never through the cart.
  const isCountable = int(goodsInfo.write_off_max_num) <= 1
  const limit = int(goodsInfo.limit_buy_num)

  // Tapping a sold-out specification only brings up a message and leaves the earlier choice as it
  // was.
  function choose(spec: Specification) {
    if (isSoldOut(spec)) return toast('库存不足~')
    setTapped(spec)
    props.updateDetail?.(spec.goods_spec_id ?? '', quantity)
  }
  // The comparison is negated so that NaN is refused too; `int(quantity) < 1` would be false for
  // it and let it pass. The stock travels with the choice, because `stockRefusal` compares the
  // quantity with it.
  function confirm(intent?: IntentCode) {
    if (hasSeveral && goods_spec_id === '') return toast('请选择商品规格')
    if (!(int(quantity) >= 1)) return toast('请填写购买数量')
    props.jumpConfirmCoder({ goods_num: int(quantity), goods_spec_id, goods_stock: chosen.goods_stock }, intent)
  }

  // Holds the buttons back only during loading. After a failed load they can be pressed again, and
  // `confirm` still asks for a specification if none is chosen.
  const isWaiting = specs.state === 'loading'
  return (
    <BottomSheet opacity={0.5} style={styles.sheet} onBack={clickCancel} onOutside={clickCancel}>
      <View style={styles.head}>
        <Pressable
          role="button"
          aria-label="查看大图"
          style={styles.frame}
          onPress={() => showPictures([chosen.spec_pic || goodsInfo.cover_pic || ''])}
        >
          <Photo uri={goodsInfo.cover_pic} style={styles.photo} />
        </Pressable>
        <View style={styles.facts}>
          <Price amount={chosen.goods_price} />
          {hasSeveral && (
            <Text numberOfLines={2} style={look.secondary}>
              已选：{chosen.spec_name}
            </Text>
          )}
          <Text style={look.hint}>库存：{chosen.goods_stock}</Text>
        </View>
      </View>

      {hasSeveral && (
        <ScrollView style={styles.specs} contentContainerStyle={styles.reach} keyboardShouldPersistTaps="handled">
          {specs.state === 'failed' && <FailedView isSmall retry={specs.reload} />}
          <Chips>
            {list.map((spec) => (
              <Chip
                key={spec.goods_spec_id}
                role="radio"
                label={spec.spec_name ?? ''}
                isChosen={isSame(spec.goods_spec_id, goods_spec_id)}
                isFaint={isSoldOut(spec)}
                onPress={() => choose(spec)}
              />
            ))}
          </Chips>
        </ScrollView>
      )}

      {isCountable && int(goodsInfo.goods_type) !== RED_PACKET_COVER && (
        <View style={styles.quantity}>
          {int(status) !== 2 && (
            <Text style={[look.body, styles.label]}>
              数量{limit > 0 && <Text style={look.hint}>(每人限购{limit}份)</Text>}
            </Text>
          )}
          <QuantityStepper quantity={quantity} onChange={setQuantity} onStep={props.updateGoodsNum} />
        </View>
      )}

      <View style={styles.buttons}>
        {(buttonType === Intent.cart || (buttonType === 4 && isCountable)) && (
          <GuardedButton
            title="加入购物车"
            color={color.orange}
            disabled={isWaiting}
            uploadTo={() => confirm(Intent.cart)}
          />
        )}
        {(buttonType === Intent.buy || buttonType === 4) && (
          <GuardedButton title="立即购买" disabled={isWaiting} uploadTo={() => confirm(Intent.buy)} />
        )}
        {!buttonType && <GuardedButton title="确定" disabled={isWaiting} uploadTo={() => confirm()} />}
      </View>
    </BottomSheet>
  )
}

/**
 * Services and goods have separate endpoints, each with its own name for the id. Without a `type`
 * the goods are asked. Both answers are read as the same `SpecRecord`.
 */
const specsOf = (id: Id, type: Props['type']) =>
  type === 2
    ? FamilyShopApi.getServiceDetailSpecInfo<SpecRecord>({ service_id: id })
    : GoodsApi.getGoodDetailSpecInfo<SpecRecord>({ goods_id: id })

/**
 * Serves the faint chips, the refused tap and the former specification alike, so the three cannot
 * disagree. A stock of "0" is sold out, "3" is not.
 */
const isSoldOut = (spec: Specification) => int(spec.goods_stock) <= 0

/** A chip takes presses beyond its edge: without this room the list would scroll by as much. */
const REACH = SW(12)

/**
 * `frame` rises above the sheet's upper edge by its negative margin, so `sheet` must leave its
 * overflow visible or the picture would be cut. The negative margin of `specs` takes back the
 * padding of `reach`, which keeps the chips in line with the rest of the sheet.
 */
const styles = StyleSheet.create({
  sheet: { gap: SH(36), paddingHorizontal: SW(30), paddingBottom: SH(40), overflow: 'visible' },
  head: { flexDirection: 'row', gap: SW(24) },
  frame: {
    width: SW(200),
    height: SW(200),
    marginTop: -SW(40),
    padding: SW(6),
    borderRadius: SW(18),
    backgroundColor: color.white,
  },
  photo: { flex: 1, borderRadius: SW(12) },
  facts: { flex: 1, gap: SH(6), paddingTop: SW(24) },
  // Keeps a row's room while the specifications load.
  specs: { minHeight: SH(56) + 2 * REACH, flexGrow: 0, margin: -REACH },
  reach: { padding: REACH },
  quantity: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  label: { flex: 1 },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: SW(50), marginTop: SH(12) },
})
