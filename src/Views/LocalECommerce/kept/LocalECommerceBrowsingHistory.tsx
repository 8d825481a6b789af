import { ShopEntryApi } from '@/api/ShopEntryApi'
import { GoodsCard, type Goods } from '@/components/cards/GoodsCard'
import { BrowsingHistory } from '@/components/kept/BrowsingHistory'
import type { Kept } from '@/components/kept/KeptList'

export default function LocalECommerceBrowsingHistory() {
  return (
    <BrowsingHistory
      load={ShopEntryApi.getMyReadGoodsList<(Goods & Kept)[]>}
      remove={ShopEntryApi.delMyReadLog}
      clear={ShopEntryApi.delAllMyReadLog}
      nameOf={(goods) => goods.goods_name}
      card={(goods) => <GoodsCard goodInfo={goods} type={goods.activity_type} title="浏览记录" />}
    />
  )
}
