import { useState } from 'react'
import { ShopEntryApi } from '../../../api/ShopEntryApi'
import { SortHeader } from '../../../components/bars/SortHeader'
import { useAction } from '../../../hooks/useAction'
import { useFilter } from '../../../hooks/useFilter'
import { usePagedList } from '../../../hooks/usePagedList'
import { useRowSelection } from '../../../hooks/useRowSelection'
import { t } from '../../../i18n'
import { toast } from '../../../platform/overlays'
import type { Id } from '../../../utils/values'
import { GoodsClassifyPicker } from '../components/classPickers'
import { KeptGoodsList, type KeptGoods } from './components/KeptGoodsList'

const Tab = { all: 0, discounted: 1, classes: 2, edit: 4 }
const TABS = [
  { id: Tab.all, name: t('all') },
  { id: Tab.discounted, name: t('OvaniDiscount') },
  { id: Tab.classes, name: t('classify') },
  { id: Tab.edit, name: t('edit') },
]
const ALL = { is_discount: 2, goods_classify_1_id: '' as Id, goods_classify_2_id: '' as Id }

export default function LocalECommerceMyCollect() {
  const act = useAction()
  const [tab, setTab] = useState(Tab.all)
  const [isPicking, setPicking] = useState(false)
  const [filter, change] = useFilter(ALL)
  const goods = usePagedList(
    (page, limit) => ShopEntryApi.myCollectGoodsList<KeptGoods[]>({ ...filter.fields, page, limit }),
    [filter],
    { id: 'log_id' },
  )
  const selection = useRowSelection(goods)

  function openTab(tab: number) {
    if (goods.state === 'loading') return
    if (tab === Tab.edit && !goods.groupList.length) return toast('暂无可编辑内容')
    setTab(tab)
    selection.setEditing(tab === Tab.edit)
    if (tab === Tab.all) change(ALL)
    if (tab === Tab.discounted) change({ ...ALL, is_discount: 1 })
    if (tab === Tab.classes) setPicking(true)
  }

  function narrow(goods_classify_1_id: Id, goods_classify_2_id: Id) {
    setPicking(false)
    change({ ...ALL, goods_classify_1_id, goods_classify_2_id })
  }

  const remove = (log_id: string) =>
    act(
      () => ShopEntryApi.delMyCollect({ log_id }),
      () => {
        selection.setEditing(false)
        goods.restart()
      },
    )

  // The rows that are edited get no further page.
  const paging = selection.isEditing && goods.state === 'ready' && { dataFlag: false, _endReached: undefined }

  return (
    <>
      <SortHeader
        list={TABS.map(({ id, name }) => ({ name, isSelect: id === tab, hasChild: id === Tab.classes }))}
        handleClickTab={(position) => openTab(TABS[position].id)}
      />
      <KeptGoodsList {...goods} {...paging} title="收藏商品" selection={selection} onDelete={remove} />
      {isPicking && <GoodsClassifyPicker closeModal={() => setPicking(false)} handleSure={narrow} />}
    </>
  )
}
