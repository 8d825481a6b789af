import { act, renderHook } from '@testing-library/react-native'
import { RequestError } from '@/api/client/send'
import { DOUBLE_PRESS } from './useDoublePress'
import { flagged, useToggle } from './useToggle'

jest.mock('@/platform/overlays')

test.each([
  [{ is_praise: '2', praise_num: '5' }, 1, 6],
  [{ is_praise: 1, praise_num: 6 }, 2, 5],
  [{ is_praise: '1', praise_num: '6' }, 1, '6'], // liked in its detail already
  [{ is_praise: 2, praise_num: 6 }, 2, 6],
  [{ is_praise: 2 }, 1, 1],
  [{ is_praise: 1, praise_num: 0 }, 2, 0],
] as const)('%j at %s has %s likes', (post: { is_praise: unknown; praise_num?: unknown }, is_praise, praise_num) => {
  expect({ ...post, ...flagged(post, 'is_praise', is_praise) }).toEqual({ is_praise, praise_num })
})

test('a press counts once the server has taken it, and the next only then; a double press is one', async () => {
  jest.useFakeTimers()
  const goods = { is_collect: '2' as string | number }
  const patch = jest.fn((change: object) => void Object.assign(goods, change))
  const after = jest.fn()
  const refresh = jest.fn()
  const sent: { state: 1 | 2; answer(code?: number): Promise<void> }[] = []
  const send = (state: 1 | 2) =>
    new Promise<{ code: number; msg: string; data: null }>((resolve, reject) => {
      const answer = (code?: number) =>
        act(async () => (code ? resolve({ code, msg: '', data: null }) : reject(new RequestError(0, ''))))
      sent.push({ state, answer })
    })
  const { result } = renderHook(useToggle)
  let isReloading = false
  const pressAgain = () => result.current({ data: goods, patch, refresh, isReloading }, 'is_collect', send, after)
  const press = () => {
    jest.advanceTimersByTime(DOUBLE_PRESS)
    pressAgain()
  }

  press()
  press()
  await sent[0].answer()
  expect([sent.length, patch.mock.calls, after.mock.calls]).toEqual([1, [], []])
  expect(refresh).toHaveBeenCalledTimes(1) // the server may have taken it all the same
  isReloading = true
  press()
  expect(sent.length).toBe(1)
  isReloading = false

  press()
  press()
  await sent[1].answer(200)
  pressAgain()
  press()
  await sent[2].answer(200)
  expect(sent.map(({ state }) => state)).toEqual([1, 1, 2])
  expect(after.mock.calls.map(([isOn]) => isOn)).toEqual([true, false])
  expect(goods).toEqual({ is_collect: 2 })
})
