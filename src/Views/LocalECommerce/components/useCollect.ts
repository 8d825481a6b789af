import { GoodsApi } from '../../../api/GoodsApi'
import { useAction } from '../../../hooks/useAction'
import { toast } from '../../../platform/overlays'
import { isOne, type Id } from '../../../utils/values'

interface LoadedGoods {
  data: { is_collect?: Id; is_shop_publish?: Id }
  patch(change: { is_collect: 1 | 2 }): void
}

/** The press on "收藏": collects goods, or takes them out of the collection. */
export function useCollect(goods_id: Id, { data, patch }: LoadedGoods, onCollected?: () => void) {
  const act = useAction()
  return () => {
    if (isOne(data.is_shop_publish)) return toast('不能收藏自己店铺的商品')
    const wasCollected = isOne(data.is_collect)
    act(
      () => GoodsApi.addCollectGoods({ goods_id }),
      ({ msg }) => {
        patch({ is_collect: wasCollected ? 2 : 1 })
        if (!wasCollected) onCollected?.()
        toast(msg)
      },
    )
  }
}
