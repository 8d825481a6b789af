import { PhoneRow } from './PhoneField'
import { Radio, Radios } from './Radio'
import { TextRow } from './TextRow'

interface Props {
  /** The form's `useEditForm`. */
  editing: {
    typed(name: string): { value: string; onChangeText(text: string): void }
    choice(name: 'sex', value: number): { isChosen: boolean; onPress(): void }
  }
  /** The field that holds the name. */
  name: 'linkman' | 'username' | 'user_name'
  phoneTitle?: string
}

/** Whom to ask about what is published or wanted. */
export const ContactRows = ({ editing, name, phoneTitle = '联系方式( 已开启隐私保护 )' }: Props) => (
  <>
    <TextRow
      title="联系人"
      placeholder="请输入称呼"
      {...editing.typed(name)}
      right={
        <Radios>
          <Radio label="先生" {...editing.choice('sex', 1)} />
          <Radio label="女士" {...editing.choice('sex', 2)} />
        </Radios>
      }
    />
    <PhoneRow title={phoneTitle} placeholder="请填写手机号" {...editing.typed('phone')} />
  </>
)
