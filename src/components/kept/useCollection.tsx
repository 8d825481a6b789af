import { useState, type ComponentType } from 'react'
import type { Answer } from '../../api/client/operation'
import { useFilter } from '../../hooks/useFilter'
import { usePagedList } from '../../hooks/usePagedList'
import { useRowSelection } from '../../hooks/useRowSelection'
import { t } from '../../i18n'
import { toast } from '../../platform/overlays'
import type { Id } from '../../utils/values'
import { SortHeader } from '../bars/SortHeader'
import type { ClassSheetProps } from '../pickers/ClassSheet'
import type { Kept } from './KeptList'

const Tab = { all: 0, discounted: 1, classes: 2, edit: 4 }
const TABS = [
  { id: Tab.all, name: t('all') },
  { id: Tab.discounted, name: t('OvaniDiscount') },
  { id: Tab.classes, name: t('classify') },
  { id: Tab.edit, name: t('edit') },
]
const ALL = { is_discount: 2, goods_classify_1_id: '' as Id, goods_classify_2_id: '' as Id }

type Load<Row> = (fields: typeof ALL & { page: number; limit: number }) => Promise<Answer<Row[]>>

/** What the user has collected: a `list` under a `bar` of tabs, which narrow and edit it, and the `sheet` of one of them. */
export function useCollection<Row extends Kept>(load: Load<Row>, ClassPicker: ComponentType<ClassSheetProps>) {
  const [tab, setTab] = useState(Tab.all)
  const [isPicking, setPicking] = useState(false)
  const [filter, change] = useFilter(ALL)
  const list = usePagedList((page, limit) => load({ ...filter.fields, page, limit }), [load, filter], { id: 'log_id' })
  const selection = useRowSelection(list)

  function openTab(tab: number) {
    if (list.state === 'loading') return
    if (tab === Tab.edit && !list.groupList.length) return toast('暂无可编辑内容')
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

  return {
    list,
    selection,
    openAll: () => openTab(Tab.all),
    bar: (
      <SortHeader
        list={TABS.map(({ id, name }) => ({ name, isSelect: id === tab, hasChild: id === Tab.classes }))}
        handleClickTab={(position) => openTab(TABS[position].id)}
      />
    ),
    sheet: isPicking && <ClassPicker closeModal={() => setPicking(false)} handleSure={narrow} />,
  }
}
