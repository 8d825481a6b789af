import { useState, type ComponentType } from 'react'
import type { Answer } from '@/api/client/operation'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { useRowSelection } from '@/hooks/useRowSelection'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import type { Id } from '@/utils/values'
import { SortHeader } from '../bars/SortHeader'
import type { ClassSheetProps } from '../pickers/ClassSheet'
import type { Kept } from './KeptList'

const ALL = { is_discount: 2, goods_classify_1_id: '' as Id, goods_classify_2_id: '' as Id }

type Load<Row> = (fields: typeof ALL & { page: number; limit: number }) => Promise<Answer<Row[]>>

/** What the user has collected: a `list` under a `bar` that narrows and edits it, and the `sheet` of its classes. */
export function useCollection<Row extends Kept>(load: Load<Row>, ClassPicker: ComponentType<ClassSheetProps>) {
  const [isPicking, setPicking] = useState(false)
  /** Of the class that it is narrowed to. */
  const [className, setClassName] = useState('')
  const [filter, change] = useFilter(ALL)
  const list = usePagedList((page, limit) => load({ ...filter.fields, page, limit }), [load, filter], { id: 'log_id' })
  const selection = useRowSelection(list)
  const { isEditing, setEditing } = selection

  function narrow(fields: Partial<typeof ALL> = {}, className = '') {
    setEditing(false)
    setClassName(className)
    change({ ...ALL, ...fields })
  }

  const isDiscounted = filter.fields.is_discount === 1
  const headings = [
    { name: t('all'), isSelect: !isDiscounted && !className, press: () => narrow() },
    { name: t('OvaniDiscount'), isSelect: isDiscounted, press: () => narrow({ is_discount: 1 }) },
    {
      name: className || t('classify'),
      isSelect: !!className,
      hasChild: true,
      press() {
        setEditing(false)
        setPicking(true)
      },
    },
    {
      name: t('edit'),
      isSelect: isEditing,
      press: () => (list.groupList.length ? setEditing(true) : toast('暂无可编辑内容')),
    },
  ]

  return {
    list,
    selection,
    showAll: () => narrow(),
    bar: (
      <SortHeader
        list={headings}
        handleClickTab={(position) => list.state !== 'loading' && headings[position].press()}
      />
    ),
    sheet: isPicking && (
      <ClassPicker
        closeModal={() => setPicking(false)}
        handleSure={(goods_classify_1_id, goods_classify_2_id, first, second) => {
          setPicking(false)
          narrow({ goods_classify_1_id, goods_classify_2_id }, second || first)
        }}
      />
    ),
  }
}
