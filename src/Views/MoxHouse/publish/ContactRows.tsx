import { Radio, Radios } from '../../../components/forms/Radio'
import { TextRow } from '../../../components/forms/TextRow'
import type { useEditForm } from '../../../hooks/useEditForm'

interface Contact {
  sex: number
  phone: string
}

interface Props<Form extends Contact> {
  editing: Pick<ReturnType<typeof useEditForm<Form, never, never>>, 'typed' | 'choice'>
  /** The field that holds the name. */
  name: keyof Form
}

/** Whom to ask about what is published. */
export const ContactRows = <Form extends Contact>({ editing: { typed, choice }, name }: Props<Form>) => (
  <>
    <TextRow
      title="联系人"
      placeholder="请输入称呼"
      {...typed(name)}
      right={
        <Radios>
          <Radio label="先生" {...choice('sex', 1 as never)} />
          <Radio label="女士" {...choice('sex', 2 as never)} />
        </Radios>
      }
    />
    <TextRow title="联系方式( 已开启隐私保护 )" placeholder="请填写手机号" inputMode="numeric" {...typed('phone')} />
  </>
)
