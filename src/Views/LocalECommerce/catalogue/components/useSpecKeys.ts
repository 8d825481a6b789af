import { quietly } from '../../../../api/client/ApiClient'
import type { Answer } from '../../../../api/client/operation'
import { CANCEL_OR_CONFIRM, confirm } from '../../../../components/dialogs/confirm'
import { useAction, type Deed } from '../../../../hooks/useAction'
import { GONE } from '../../../../hooks/useScreen'
import { toast } from '../../../../platform/overlays'
import type { Id } from '../../../../utils/values'
import type { ShopKind } from '../../components/shopKinds'
import type { SpecKey, SpecValue } from '../specifications'
import { sendName, type NameToSend } from './sendName'

export type KeysChange = (keys: SpecKey[]) => SpecKey[]

const ofKey =
  (id: Id, to: (key: SpecKey) => Partial<SpecKey>): KeysChange =>
  (keys) =>
    keys.map((key) => (key.spec_key_id === id ? { ...key, ...to(key) } : key))
const ofValues = (keyId: Id, to: (values: SpecValue[]) => SpecValue[]) =>
  ofKey(keyId, ({ spec_value_list }) => ({ spec_value_list: to(spec_value_list) }))

const KEY = { missing: '请输入规格名！' }
const VALUE = { missing: '请输入规格值！' }

/** What the user does to keys and their values goes to the server at once, and what it has accepted to `change`. */
export function useSpecKeys(kind: ShopKind, change: (to: KeysChange) => void) {
  const act = useAction()
  const write = <Made>(dialog: NameToSend<Made>, to: (name: string, made: Made) => KeysChange) =>
    act(async () => {
      const sent = await sendName(dialog)
      if (sent) change(to(sent.name, sent.made))
    })
  const remove = (question: string, erase: Deed<Answer>, rename: () => Promise<Answer>, without: KeysChange) =>
    act(async () => {
      const answer = (await confirm(question, CANCEL_OR_CONFIRM)) && (await erase())
      if (!answer) return
      // Others may have deleted it already: then it is refused even the name that it has.
      const isGone = answer.code === GONE && (await quietly(rename))?.code === GONE
      if (answer.code === 200 || isGone) change(without)
      return answer
    })

  return {
    addKey: () =>
      write(
        { ...KEY, send: (key_name) => kind.addKey<Pick<SpecKey, 'spec_key_id'>>({ key_name }) },
        (key_name, made) => (keys) => [...keys, { ...made, key_name, spec_value_list: [] }],
      ),
    renameKey: ({ spec_key_id: id, key_name: first }: SpecKey) =>
      write({ ...KEY, first, send: (key_name) => kind.editKey({ key_name, id }) }, (key_name) =>
        ofKey(id, () => ({ key_name })),
      ),
    removeKey: ({ spec_key_id: id, key_name, spec_value_list }: SpecKey) =>
      remove(
        '确定要删除该规格项吗',
        async () => (spec_value_list.length ? toast('请先删除该规格项下的所有规格值！') : kind.deleteKey({ id })),
        () => kind.editKey({ key_name, id }),
        (keys) => keys.filter(({ spec_key_id }) => spec_key_id !== id),
      ),

    addValue: ({ spec_key_id }: SpecKey) =>
      write(
        {
          ...VALUE,
          send: (value_name) => kind.addValue<Pick<SpecValue, 'spec_value_id'>>({ value_name, spec_key_id }),
        },
        (value_name, made) => ofValues(spec_key_id, (values) => [...values, { ...made, value_name }]),
      ),
    renameValue: ({ spec_key_id }: SpecKey, { spec_value_id: id, value_name: first }: SpecValue) =>
      write({ ...VALUE, first, send: (value_name) => kind.editValue({ value_name, spec_key_id, id }) }, (value_name) =>
        ofValues(spec_key_id, (values) =>
          values.map((value) => (value.spec_value_id === id ? { ...value, value_name } : value)),
        ),
      ),
    removeValue: ({ spec_key_id }: SpecKey, { spec_value_id: id, value_name }: SpecValue) =>
      remove(
        '确定要删除该规格值吗',
        () => kind.deleteValue({ id }),
        () => kind.editValue({ value_name, spec_key_id, id }),
        ofValues(spec_key_id, (values) => values.filter(({ spec_value_id }) => spec_value_id !== id)),
      ),
  }
}
