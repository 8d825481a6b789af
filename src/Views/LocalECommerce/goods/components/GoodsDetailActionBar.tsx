/*
 * Draws the bar at the foot of the goods' page. `offerOf` reduces the record to one offer, the
 * offer picks its buttons from a table, and a press goes back to the page through the callbacks in
 * the props.
 */
import { BarSign, CollectSign, DetailBar } from '@/components/bars/DetailBar'
import type { JoinedButton } from '@/components/buttons/JoinedButtons'
import { color } from '@/styles'
import type { GoodsRecord } from '../GoodsRecord'
import { offerOf, type Offer } from './offers'

interface Props {
  goodsInfo: GoodsRecord
  onHome(): void
  onChat(): void
  onPromote(): void
  onCollect(): void
  onBuy(): void
  /** The price that friends' help brings. */
  onAssistance(): void
}

/** The foot of the goods' page. */
export function GoodsDetailActionBar({ goodsInfo: goods, onBuy, ...on }: Props) {
  // Typed by `Offer`, so a new offer doesn't compile until it has its buttons here. Those without
  // `onPress` only state why nothing can be bought.
  const buttons: Record<Offer, JoinedButton[]> = {
    soldOut: [{ title: '售罄' }],
    ended: [{ title: '商品已下架' }],
    buy: [{ title: '立即购买', onPress: onBuy }],
    reserve: [{ title: '立即预定', onPress: onBuy }],
    assistance: [
      { title: '单独购买', price: goods.goods_price, ground: '#E3F9FC', ink: color.textGrayColor, onPress: onBuy },
      { title: '助力后价', price: goods.assistance_goods_price, onPress: on.onAssistance },
    ],
  }
  // May be undefined, as when `is_end` is missing: the bar then has its signs but no buttons.
  const offer = offerOf(goods)
  return (
    <DetailBar buttons={offer ? buttons[offer] : []}>
      <BarSign title="首页" picture="/MoxAdvertise/tab/home.png" onPress={on.onHome} />
      <BarSign title="客服" picture="/LocalECommerce/home/customer.png" onPress={on.onChat} />
      <BarSign title="推广" picture="/LocalECommerce/home/tg_black.png" onPress={on.onPromote} />
      <CollectSign is_collect={goods.is_collect} onPress={on.onCollect} />
    </DetailBar>
  )
}
