/*
 * A hook that returns the press handler for collecting goods. It turns away goods of the user's
 * own shop before any request, and otherwise toggles `is_collect`, with the same call in both
 * directions.
 */
import { GoodsApi } from '@/api/GoodsApi'
import { useToggle, type Held } from '@/hooks/useToggle'
import { toast } from '@/platform/overlays'
import { isOne, type Id } from '@/utils/values'

type LoadedGoods = Held<{ is_collect?: Id; is_shop_publish?: Id }>

/** The press on "收藏": collects goods, or takes them out of the collection. */
export function useCollect(goods_id: Id, goods: LoadedGoods, onCollected?: () => void) {
  const toggle = useToggle()
  return () => {
    if (isOne(goods.data.is_shop_publish)) return toast('不能收藏自己店铺的商品')
    toggle(
      goods,
      'is_collect',
      () => GoodsApi.addCollectGoods({ goods_id }),
      (isCollected, { msg }) => {
        // Skipped when goods leave the collection; the message is shown either way.
        if (isCollected) onCollected?.()
        toast(msg)
      },
    )
  }
}
