import type { Answer } from '@/api/client/operation'
import { CANCEL_OR_CONFIRM, confirm } from '@/components/dialogs/confirm'
import { sendLine } from '@/components/dialogs/sendLine'
import { useAction, type Deed } from '@/hooks/useAction'
import { toast } from '@/platform/overlays'
import type { ShopKind } from '../../components/shopKinds'
import type { SpecKey, SpecValue } from '../specifications'

/** What the server tells of a new key or value. */
type Made = Pick<SpecKey, 'spec_key_id'> & Pick<SpecValue, 'spec_value_id'>

const KEY = '请输入规格名！'
const VALUE = '请输入规格值！'

/** What the user does to keys and their values goes to the server at once. `change` gets the keys as it has accepted them. */
export function useSpecKeys(kind: ShopKind, keys: SpecKey[], change: (keys: SpecKey[]) => void) {
  const act = useAction()
  const changeKey = (key: SpecKey, fields: Partial<SpecKey>) =>
    change(keys.map((one) => (one === key ? { ...key, ...fields } : one)))

  const write = (
    first: string,
    missing: string,
    send: (name: string) => Promise<Answer<Made>>,
    accepted: (name: string, made: Made) => void,
  ) => {
    const sendName = async (name: string) => {
      if (!name.trim()) return toast(missing)
      const answer = await send(name)
      if (answer.code === 200) accepted(name, answer.data)
      return answer
    }
    const field = { autoFocus: true, 'aria-label': '名称', placeholder: '必填', defaultValue: first }
    act(() => sendLine('添加规格', field, sendName, CANCEL_OR_CONFIRM))
  }
  const remove = (question: string, send: Deed<Answer>, accepted: () => void) =>
    act(async () => (await confirm(question, CANCEL_OR_CONFIRM)) && send(), accepted)

  return {
    addKey: () =>
      write(
        '',
        KEY,
        (key_name) => kind.addKey({ key_name }),
        (key_name, { spec_key_id }) => change([...keys, { spec_key_id, key_name, spec_value_list: [] }]),
      ),
    renameKey: (key: SpecKey) =>
      write(
        key.key_name,
        KEY,
        (key_name) => kind.editKey({ key_name, id: key.spec_key_id }),
        (key_name) => changeKey(key, { key_name }),
      ),
    removeKey: (key: SpecKey) =>
      remove(
        '确定要删除该规格项吗',
        async () =>
          key.spec_value_list.length
            ? toast('请先删除该规格项下的所有规格值！')
            : kind.deleteKey({ id: key.spec_key_id }),
        () => change(keys.filter((one) => one !== key)),
      ),

    addValue: (key: SpecKey) =>
      write(
        '',
        VALUE,
        (value_name) => kind.addValue({ value_name, spec_key_id: key.spec_key_id }),
        (value_name, { spec_value_id }) =>
          changeKey(key, { spec_value_list: [...key.spec_value_list, { spec_value_id, value_name }] }),
      ),
    renameValue: (key: SpecKey, value: SpecValue) =>
      write(
        value.value_name,
        VALUE,
        (value_name) => kind.editValue({ value_name, spec_key_id: key.spec_key_id, id: value.spec_value_id }),
        (value_name) =>
          changeKey(key, {
            spec_value_list: key.spec_value_list.map((one) => (one === value ? { ...value, value_name } : one)),
          }),
      ),
    removeValue: (key: SpecKey, value: SpecValue) =>
      remove(
        '确定要删除该规格值吗',
        () => kind.deleteValue({ id: value.spec_value_id }),
        () => changeKey(key, { spec_value_list: key.spec_value_list.filter((one) => one !== value) }),
      ),
  }
}
