import { useState } from 'react'
import { ShopClassifyApi } from '../../../api/ShopClassifyApi'
import { PickRow } from '../../../components/forms/PickRow'
import { askOption } from '../../../components/pickers/ask'
import { useOptionRows, useOptionsOf } from '../../../components/pickers/useOptions'
import { isSame, type Id } from '../../../utils/values'
import { ShopClassifyPicker } from '../components/classPickers'
import type { Form } from './application'

interface Editing {
  form: Form
  change(fields: Partial<Form>): void
}

export function ShopClassRow({ form, change }: Editing) {
  const first = { id: form.shop_classify_1, name: form.shop_classify_1_name }
  const second = { id: form.shop_classify_2, name: form.shop_classify_2_name }
  const [isPicking, setIsPicking] = useState(false)
  const close = () => setIsPicking(false)
  return (
    <>
      <PickRow
        title="店铺分类："
        value={`${first.name} ${second.name}`.trim()}
        placeholder="选择分类"
        onPress={() => setIsPicking(true)}
      />
      {isPicking && (
        <ShopClassifyPicker
          chosen={[first, second]}
          closeModal={close}
          handleSure={(shop_classify_1, shop_classify_2, shop_classify_1_name, shop_classify_2_name) => {
            change({ shop_classify_1, shop_classify_2, shop_classify_1_name, shop_classify_2_name })
            close()
          }}
        />
      )}
    </>
  )
}

interface ShopType {
  shop_type: Id
  classify_name: string
}

/** Each kind of entry has types of its own. What a stored one is called only their list knows. */
export function TypeRow({ form, change }: Editing) {
  const types = useOptionRows(() => ShopClassifyApi.shopTypeList<ShopType[]>({ type: form.entry_type }))
  const choose = useOptionsOf(types, '店铺类型')
  const stored = types.data.find(({ shop_type }) => isSame(shop_type, form.shop_type))
  const name = form.shop_type_name || stored?.classify_name
  const ask = () =>
    choose(async (options) => {
      const names = options.map(({ classify_name }) => classify_name)
      const at = await askOption('选择类型', names, name)
      if (at !== undefined) change({ shop_type: options[at].shop_type, shop_type_name: names[at] })
    })
  const unchosen = types.data.length ? '请选择' : '未设置'
  return (
    <PickRow title="店铺类型：" value={name} placeholder={types.state === 'loading' ? '' : unchosen} onPress={ask} />
  )
}
