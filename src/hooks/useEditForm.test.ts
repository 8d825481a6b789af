import { act, renderHook } from '@testing-library/react-native'
import type { Answer } from '@/api/client/operation'
import { overlays } from '@/platform/overlays'
import type { Id } from '@/utils/values'
import { useEditForm, type Rule } from './useEditForm'

const answer = (fields: object = {}) => ({ code: 200, ...fields }) as Answer<{ name: string }>
const later = () => {
  let answered = (_: Answer<{ name: string }>) => {}
  const asked = new Promise<Answer<{ name: string }>>((resolve) => (answered = resolve))
  return { asked, answer: (fields?: object) => act(async () => answered(answer(fields))) }
}

const RULES: Rule<{ name: string; phone: string }>[] = [
  [({ name }) => name, '请输入姓名'],
  [({ phone }) => phone.length === 11, '请输入手机号'],
]
const empty = { name: '', phone: '' }

test('the first broken rule is shown, and only a whole form goes out, once', async () => {
  const toasts: string[] = []
  overlays.toast = (text) => toasts.push(text)
  const save = jest.fn((_: object) => reply.asked)
  let reply = later()
  const after = jest.fn()
  const { result } = renderHook(() =>
    useEditForm({ empty, rules: RULES, save: ({ phone }) => save({ tel: phone }), after }),
  )
  const submit = () => act(async () => result.current.submit())
  await submit()
  act(() => result.current.change({ name: '林' }))
  await submit()
  expect(toasts).toEqual(['请输入姓名', '请输入手机号'])

  act(() => result.current.change({ phone: '13800000000' }))
  await submit()
  await submit()
  expect(save.mock.calls).toEqual([[{ tel: '13800000000' }]])
  await reply.answer({ code: 500 })
  expect([after.mock.calls.length, result.current.form.name]).toEqual([0, '林'])
  reply = later()
  await submit()
  await reply.answer()
  expect(after).toHaveBeenCalledTimes(1)
})

test('nothing is saved before the record that is edited has come', async () => {
  const loads = [later(), later(), later()]
  const waiting = [...loads]
  const load = () => waiting.shift()!.asked
  const save = jest.fn(async (_: object) => answer())
  const { result, rerender } = renderHook(
    ({ id }: { id: number }) => useEditForm({ empty, load, toForm: ({ name }) => ({ name }), save, after() {} }, [id]),
    { initialProps: { id: 1 } },
  )
  await loads[0].answer({ code: 500 })
  await act(async () => result.current.submit())
  expect([result.current.state, save.mock.calls.length]).toEqual(['failed', 0])

  act(() => result.current.retry())
  expect(result.current.state).toBe('loading')
  await loads[1].answer({ data: { name: '周' } })
  act(() => result.current.change({ phone: '1' }))
  await act(async () => result.current.submit())
  expect(save.mock.calls).toEqual([[{ name: '周', phone: '1' }]])

  rerender({ id: 2 })
  await act(async () => result.current.submit())
  expect(save).toHaveBeenCalledTimes(1)
  await loads[2].answer({ data: {} })
  expect(result.current.form).toEqual(empty)
})

test('what the record holds is chosen, whether numbers or texts, and a list takes several', async () => {
  const loaded = later()
  const { result } = renderHook(() =>
    useEditForm({
      empty: { sex: 1 as Id, labels: [] as Id[], price: '' as Id, model: '' },
      load: () => loaded.asked,
      toForm: () => ({ sex: '2', labels: ['4', '7'], price: 12.5, model: 'A1' }),
      save: async () => answer(),
      after() {},
    }),
  )
  await loaded.answer()
  const sexes = () => [1, 2].map((sex) => result.current.choice('sex', sex, { model: '' }))
  const labels = () => [4, 5, 7].map((label) => result.current.choice('labels', label))
  const chosen = () => [...sexes(), ...labels()].map(({ isChosen }) => isChosen)
  expect([chosen(), result.current.typed('price').value]).toEqual([[false, true, true, false, true], '12.5'])

  act(() => {
    sexes()[0].onPress()
    labels()[0].onPress()
    labels()[1].onPress()
  })
  expect([chosen(), result.current.form.model]).toEqual([[true, false, false, true, true], ''])
})
