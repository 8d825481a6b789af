import { useState } from 'react'
import { CarpoolApi } from '@/api/CarpoolApi'
import { FailedView } from '@/components/basics/EmptyView'
import { SidePanel } from '@/components/dialogs/SidePanel'
import { FormRow } from '@/components/forms/FormRow'
import { OptionGroup } from '@/components/forms/OptionGroup'
import { RowLink } from '@/components/forms/RowButton'
import { NEEDED } from '@/components/pickers/TripRows'
import { useOptionRows } from '@/components/pickers/useOptions'
import { isSame, type Id } from '@/utils/values'
import type { RideEditing } from './rows'

interface GoodsType {
  classify_id: Id
  classify_name: string
}

const NONE = { goods_classify_id: '', goods_classify_name: '' }

/** What is to be moved: a choice counts at once, also when the panel is left. */
export function GoodsTypeRow({ form, change }: RideEditing) {
  const [isOpen, setIsOpen] = useState(false)
  const types = useOptionRows(() => CarpoolApi.goodsClassifyList<GoodsType[]>())
  const close = () => setIsOpen(false)
  return (
    <>
      <FormRow title="货物类型：" right={<RowLink onPress={() => setIsOpen(true)}>选择货物类型</RowLink>}>
        {form.goods_classify_name || NEEDED}
      </FormRow>
      {isOpen && (
        <SidePanel head="选择货物类型" closePanel={close} handleRest={() => change(NONE)} handleSure={close}>
          {types.state === 'failed' && <FailedView isSmall retry={types.reload} />}
          <OptionGroup
            title="类型"
            list={types.data}
            nameIndex="classify_name"
            index={types.data.findIndex(({ classify_id }) => isSame(classify_id, form.goods_classify_id))}
            handleClick={(position) => {
              const { classify_id, classify_name } = types.data[position]
              change({ goods_classify_id: classify_id, goods_classify_name: classify_name })
            }}
          />
        </SidePanel>
      )}
    </>
  )
}
