import { useState } from 'react'
import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import type { Id } from '@/utils/values'
import { PickRow } from '../forms/PickRow'
import { ClassSheet, type ClassSheetProps } from './ClassSheet'

/** What a shop sells, in two levels. */
export const ShopClassifyPicker = (props: ClassSheetProps) => (
  <ClassSheet
    {...props}
    fields={['shop_classify_1', 'shop_classify_2']}
    loadFirst={() => ShopClassifyApi.shopFirstClassifyList({})}
    loadSecond={(shop_classify_1) => ShopClassifyApi.shopSecondClassifyList({ shop_classify_1 })}
  />
)

interface ShopClasses {
  shop_classify_1: Id
  shop_classify_1_name: string
  shop_classify_2: Id
  shop_classify_2_name: string
}

interface Props {
  title: string
  placeholder?: string
  /** Stands between the names of the two. */
  between?: string
  form: ShopClasses
  change(classes: ShopClasses): void
}

/** A form's row for it. */
export function ShopClassRow({ title, placeholder, between = ' ', form, change }: Props) {
  const first = { id: form.shop_classify_1, name: form.shop_classify_1_name }
  const second = { id: form.shop_classify_2, name: form.shop_classify_2_name }
  const [isPicking, setIsPicking] = useState(false)
  const close = () => setIsPicking(false)
  return (
    <>
      <PickRow
        title={title}
        value={[first.name, second.name].filter(Boolean).join(between)}
        placeholder={placeholder}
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
