/*
 * Shows goods to be had for points, with their stock and the number exchanged, and leads on to
 * `ConfirmOrder`. Whether the points suffice comes from the server with the goods and is checked
 * on the press.
 */
import { BenefitsApi } from '@/api/BenefitsApi'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { Way } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import { GoodsPage, type WelfareGoods } from './GoodsPage'

interface PointsGoodsInfo extends WelfareGoods {
  goods_stock?: Id
  exchange_num?: Id
  exchange_integral?: Id
  /** 2 = the user's points don't cover it. */
  is_enough_exchange?: Id
}

const TOO_FEW = 2
const ways = new Map<number, string>([
  [Way.delivered, '配送'],
  [Way.atStore, '到店使用'],
])

interface Props {
  /** The goods are loaded by the one id and ordered by the other: a banner's differ. */
  exchange_id: Id
  goods_id?: Id
}

export default function BenefitsGoodDetail({ exchange_id, goods_id }: Props) {
  const loaded = useLoad(
    () => BenefitsApi.getExchangeGoodsInfo<PointsGoodsInfo>({ goods_id: exchange_id }),
    [exchange_id],
    { onReturn: true },
  )
  const goods = loaded.data
  // Undefined for a type the map doesn't hold; `GoodsPage` leaves such a fact out.
  const way = ways.get(int(goods.goods_type))

  // Too few points end in a toast with the price. Otherwise the order's id travels under the name
  // `exchange_id`: with an `exchange_id` of 12 and a `goods_id` of 34, 12 is loaded and 34
  // ordered.
  const redeem = () =>
    int(goods.is_enough_exchange) === TOO_FEW
      ? toast(`您的积分不足，兑换此商品需要${goods.exchange_integral}积分`)
      : NavigationService.navigate('ConfirmOrder', { exchange_id: goods_id || exchange_id })

  return (
    <GoodsPage
      loaded={loaded}
      facts={[way, `库存：${goods.goods_stock ?? 0}`, `已兑：${goods.exchange_num ?? 0}`]}
      notice="购买须知"
      button={{ title: t('redeemNow'), onPress: redeem }}
    />
  )
}
