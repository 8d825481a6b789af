/*
 * Goes through buying from the choice of a spec to the checkout, with coupons and offers between.
 * Purchase loads its goods from the sample API, lays `change` over them, and sends the choice on
 * to the cart or the order. The coupons all grow out of `amountOff`, each variant naming only what
 * differs, and the cards, the lists and the ticket reuse them. Most other actions just show a
 * toast or close their Opener with an answer.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { photo } from '../server/pictures/photo'
import { SampleGoodsApi } from '../server/SampleGoodsApi'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { Price } from '@/components/cards/Price'
import { Card, GoodsLine, MessageBox, Row, ShopName } from '@/components/checkout/rows'
import { SubmitOrderBar } from '@/components/checkout/SubmitOrderBar'
import { CouponBoxList as Boxes } from '@/components/coupons/CouponBoxList'
import { CouponCard as HeldCoupon } from '@/components/coupons/CouponCard'
import type { CouponRecord } from '@/components/coupons/CouponRecord'
import { ReceiveCouponModal as CouponModal } from '@/components/coupons/ReceiveCouponModal'
import { conditionOf, Ticket as Coupon, unitOf } from '@/components/coupons/Ticket'
import { CardList } from '@/components/lists/CardList'
import { Intent, type GoodsForSale } from '@/components/purchase/purchase'
import { SpecPickerModal as Picker } from '@/components/purchase/SpecPickerModal'
import { useRows } from '@/hooks/useLoad'
import { toast } from '@/platform/overlays'
import { SH, SW } from '@/utils/ScreenUtils'
import * as Lent from '@/Views/LocalECommerce'
import { useGoodsPurchase } from '@/Views/LocalECommerce/purchase/useGoodsPurchase'
import { BidShopPaySheet as Bids } from '@/Views/ReachHome/needs/BidShopPaySheet'
import { Opener } from './Opener'

/** Each goes on to the cart or the checkout. */
export const SpecPickerModal = () => (
  <>
    <Purchase title="一种已售罄" goods_id={2022} />
    <Purchase title="库存很少" goods_id={2008} />
    <Purchase title="限购两份" goods_id={2002} change={{ limit_buy_num: 2 }} />
    <Purchase title="多次核销" goods_id={2006} change={{ write_off_max_num: 5 }} />
    <Purchase title="自己的商品" goods_id={2001} change={{ is_shop_publish: 1 }} />
  </>
)

/**
 * `change` gives the loaded goods a state that they may not have on the server, such as a limit of
 * two per buyer.
 */
function Purchase({ title, goods_id, change }: { title: string; goods_id: number; change?: GoodsForSale }) {
  // The id is also the dependency, so another `goods_id` loads again.
  const { data } = useRows(() => SampleGoodsApi.goods<GoodsForSale[]>({ ids: goods_id }), [goods_id])
  const { addCar, sureBuy } = useGoodsPurchase()
  // Later spreads win: the loaded row, then `change`, then the id, which neither can replace.
  // While `data` is still empty, `data[0]` is undefined and spreads to nothing, so the goods with
  // a limit start as just `limit_buy_num` 2 and `goods_id` 2002.
  const goods = { ...data[0], ...change, goods_id }
  return (
    <Opener title={title}>
      {(isOpen, close) => (
        <Picker
          modalVisible={isOpen}
          goodsInfo={goods}
          goods_id={goods_id}
          buttonType={4}
          clickCancel={() => close()}
          jumpConfirmCoder={(choice, intent) => {
            // Closes the picker before moving on, so it isn't left open over the cart or the
            // checkout.
            close(choice)
            // Only the cart is tested for; any other intent counts as buying now.
            if (intent === Intent.cart) addCar(goods, choice)
            else sureBuy(goods, choice)
          }}
        />
      )}
    </Opener>
  )
}

/** The shops that have made an offer for a need. */
export const BidShopPaySheet = () => (
  <Opener title="两家商家">
    {(isOpen, close) =>
      isOpen && (
        <Bids
          list={[
            { id: 1, shop_id: 336, name: '石头管道疏通', need_price: '60.00', difference_price: '0.00' },
            {
              id: 2,
              shop_id: 340,
              name: '小樊水电暖通安装维修服务部青澜街道店',
              need_price: '60.00',
              difference_price: '1280.00',
            },
          ].map((bid) => ({
            ...bid,
            logo: location.origin + photo('工具箱', bid.shop_id),
            sum_deal_num: 320,
            shop_score: 4.7,
          }))}
          paySelectItem={(id, difference_price) => close({ id, difference_price })}
          closePayment={() => close()}
        />
      )
    }
  </Opener>
)

/**
 * Base of the other coupons, so a change here reaches each variant that doesn't set the field
 * itself. They all inherit `coupon_id` 1 too, which is why ShopCouponCard sets ids 1 to 3 after
 * its spreads: its `keyOf` needs them distinct. Amounts are strings, here 8 off from 59.
 */
const amountOff: CouponRecord = {
  coupon_id: 1,
  coupon_title: '全店通用满减券',
  coupon_type: 1,
  coupon_money: '8',
  condition_type: 1,
  condition_money: '59',
  use_start_time: '2026-12-01',
  use_end_time: '2027-01-31',
  shop_or_family: 1,
  is_receive: 2,
}
/**
 * Switches to a condition by number, 3, but still carries the `condition_money` of 59 from the
 * base.
 */
const discount = {
  ...amountOff,
  coupon_type: 2,
  coupon_money: '8.5',
  condition_type: 2,
  condition_num: 3,
  is_receive: 1,
}
/**
 * Strains the layout with a long title, amounts with decimals and dates with a time of day.
 */
const crowded = {
  ...amountOff,
  coupon_title: '年货节大家电专享券，一个一行写不完的名字',
  coupon_money: '1200.00',
  condition_money: '19999.00',
  use_start_time: '2026-12-01 00:00:00',
  use_end_time: '2027-01-31 23:59:59',
}
/**
 * Has both a value of 50 and a price of 39.90, and keeps the base's condition of 59.
 */
const voucher = { ...amountOff, coupon_title: '50元代金券', coupon_money: '50', cash_coupon_price: '39.90' }

/**
 * The voucher is drawn twice, with its button props and without them, to set the two looks side by
 * side.
 */
export const CouponCard = () => (
  <View style={styles.tickets}>
    <HeldCoupon info={amountOff} type={1} btnShow={1} sendTo={() => toast('转赠')} />
    <HeldCoupon info={discount} type={1} btnShow={1} />
    <HeldCoupon info={crowded} type={1} buttonType={1} getCoupon={() => toast('领取')} />
    <HeldCoupon info={voucher} type={2} btnShow={1} couponsType={1} />
    <HeldCoupon info={voucher} type={2} />
  </View>
)

/**
 * `ask` is the bare API function, called without its object, so it must not depend on `this`.
 */
export const CouponBoxList = () => (
  <View style={styles.screen}>
    <Boxes
      ask={ShopEntryApi.couponBoxList}
      take={({ box_name }) => toast(`领取${box_name}`)}
      open={({ coupon_box_id }) => toast(`券包 ${coupon_box_id}`)}
    />
  </View>
)

const times = { use_time: '2026-12-01 至 2027-01-31', get_time: '2026-12-01 至 2026-12-31' }
/**
 * Spread after a coupon, so these fields win over the coupon's own. The third card in turn sets
 * `examine_status` to 3 after the spread and so replaces the 2 given here.
 */
const ofShop = { ...times, publish_type: 1, examine_status: 2, status: 1 }
/**
 * The two ratios share out the whole cost, 40 + 60 = 100, so change them together.
 */
const ofPlatform = { ...ofShop, publish_type: 2, shop_ratio: 40, platform_ratio: 60 }
/**
 * The numbers agree with each other: 12803 taken and 87197 left make 100000, and the 10244 used
 * stay below those taken.
 */
const figures = { get_num: 12803, coupon_num: 87197, use_num: 10244 }
const sellersCalls = {
  changeStatus: () => toast('上架或下架'),
  toDel: () => toast('删除'),
  addToShop: () => toast('添加到店铺'),
}

/** In the cards of their list. */
export const ShopCouponCard = () => (
  <CardList
    groupList={[
      { ...crowded, ...ofShop, ...figures, coupon_id: 1 },
      { ...discount, ...ofPlatform, ...figures, coupon_id: 2, is_add_coupon: 1 },
      { ...amountOff, ...ofPlatform, ...figures, coupon_id: 3, examine_status: 3 },
    ]}
    keyOf={({ coupon_id }) => coupon_id}
    draw={(coupon) => <Lent.ShopCouponCard content={coupon} {...sellersCalls} />}
  />
)

/** With another ground than its type has. */
export const Ticket = () => (
  <Coupon
    coupon={crowded}
    ground="/moxBenefits/fullReduction_used.png"
    unit={unitOf(crowded)}
    condition={conditionOf(crowded)}
    validity="2026-12-01 00:00:00 - 2027-01-31 23:59:59"
  />
)

/**
 * The total is fixed text, not a sum made here: 2 × 26.80 is 53.60, less the coupon's 5 gives
 * 48.60. Whoever changes the goods or the coupon must work it out again.
 */
export function Checkout() {
  // Shared by the message box, which edits it, and the submit bar, which reads it. An empty note
  // falls back to '没有留言'.
  const [note, setNote] = useState('')
  return (
    <View>
      <Card>
        <ShopName name="老罗牛肉面" />
        <GoodsLine
          goods={{ goods_name: '招牌红烧牛肉面', spec_name: '大碗', goods_price: '26.80', goods_num: 2 }}
          tag="到店"
        />
        <Row title="配送方式" value="商家自送" note="一到三天送达" />
        <Row title="优惠券" value="-￥5" saves onPress={() => toast('优惠券')} />
        <MessageBox placeholder="填写留言" value={note} onChangeText={setNote} />
      </Card>
      <SubmitOrderBar amount={<Price amount="48.60" />} uploadTo={() => toast(note || '没有留言')} />
    </View>
  )
}

/**
 * `amountOff` stands at both ends, so four entries show three different coupons. Taking one closes
 * with its title, dismissing with nothing.
 */
export const ReceiveCouponModal = () => (
  <Opener>
    {(isOpen, close) => (
      <CouponModal
        modalVisible={isOpen}
        coupon_list={[amountOff, discount, crowded, amountOff]}
        clickCancel={() => close()}
        getCoupon={({ coupon_title }) => close(coupon_title)}
      />
    )}
  </Opener>
)

/**
 * The fixed height of `screen` bounds the list of coupon boxes.
 */
const styles = StyleSheet.create({ screen: { height: SH(800) }, tickets: { gap: SW(20) } })
