import { ShopEntryApi } from '@/api/ShopEntryApi'
import { GoodsCard, type Goods } from '@/components/cards/GoodsCard'
import { KeptList, type Kept } from '@/components/kept/KeptList'
import { useCollection } from '@/components/kept/useCollection'
import { useAction } from '@/hooks/useAction'
import { GoodsClassifyPicker } from '../components/classPickers'

export default function LocalECommerceMyCollect() {
  const act = useAction()
  const { bar, list, selection, sheet } = useCollection(
    ShopEntryApi.myCollectGoodsList<(Goods & Kept)[]>,
    GoodsClassifyPicker,
  )

  const remove = (log_id: string) =>
    act(
      () => ShopEntryApi.delMyCollect({ log_id }),
      () => {
        selection.setEditing(false)
        list.restart()
      },
    )

  // The rows that are edited get no further page.
  const paging = selection.isEditing && list.state === 'ready' && { dataFlag: false, _endReached: undefined }

  return (
    <>
      {bar}
      <KeptList
        {...list}
        {...paging}
        selection={selection}
        nameOf={(goods) => goods.goods_name}
        card={(goods) => <GoodsCard goodInfo={goods} type={goods.activity_type} title="收藏商品" />}
        onDelete={remove}
      />
      {sheet}
    </>
  )
}
