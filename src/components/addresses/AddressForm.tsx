import type { ReactNode } from 'react'
import type { TextInputProps } from 'react-native'
import type { useEditForm } from '@/hooks/useEditForm'
import { isOne, type Id } from '@/utils/values'
import { FormPage } from '../forms/FormPage'
import { FormRow } from '../forms/FormRow'
import { PhoneRow } from '../forms/PhoneField'
import { TextPanel } from '../forms/TextPanel'
import { TextRow } from '../forms/TextRow'
import { Toggle } from '../forms/Toggle'
import { IsDefault } from './UserAddress'

type Texts = Record<'linkman' | 'phone' | 'detail', string>
type Editing<Form extends object> = ReturnType<typeof useEditForm<Form, never, never>>

interface Props {
  /** Whether it is the default is asked where the form has an `is_default`. */
  editing: Pick<Editing<Texts & { is_default?: Id }>, 'form' | 'change' | 'submit' | 'state' | 'retry'> &
    Pick<Editing<Texts>, 'typed'>
  /** What its phone field does otherwise. */
  phone?: TextInputProps
  /** Its `RegionRow`, or its `MapRow` where the line's places come from the map. */
  children: ReactNode
}

/** The form for whom to look for, and where. */
export const AddressForm = ({ editing, phone, children }: Props) => (
  <FormPage editing={editing}>
    <TextRow title="姓名：" placeholder="请填写姓名" {...editing.typed('linkman')} />
    <PhoneRow title="电话：" placeholder="请填写电话" {...editing.typed('phone')} {...phone} />
    {children}
    <TextPanel title="详细地址：" placeholder="请输入详细地址" {...editing.typed('detail')} />
    {editing.form.is_default !== undefined && (
      <FormRow
        title="设为默认地址："
        right={
          <Toggle
            label="设为默认地址"
            value={isOne(editing.form.is_default)}
            onChange={(on) => editing.change({ is_default: on ? IsDefault.yes : IsDefault.no })}
          />
        }
      />
    )}
  </FormPage>
)
