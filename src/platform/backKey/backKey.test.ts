/*
 * Checks that a handler's layer outranks its time of arrival, by pressing the key before and after
 * the popup closes.
 */
import { backKey } from '.'
import { listenToBackKey } from './source'

jest.mock('./source', () => ({ listenToBackKey: jest.fn() }))

test('the front layer is asked first, whoever came last', () => {
  const asked: string[] = []
  const listen = (name: string, uses: boolean) => () => {
    asked.push(name)
    return uses
  }
  backKey.onPress(listen('stack', true), 'stack')
  const close = backKey.onPress(listen('popup', true), 'popup')
  backKey.onPress(listen('screen', false))
  const [press] = jest.mocked(listenToBackKey).mock.lastCall!
  press()
  expect(backKey.isOverScreens()).toBe(true)
  close()
  expect(backKey.isOverScreens()).toBe(false)
  press()
  // The first press ends at the popup, which uses it; the second passes the screen, which returns
  // false, and reaches the stack.
  expect(asked).toEqual(['popup', 'screen', 'stack'])
})
