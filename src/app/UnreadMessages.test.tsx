import { act, render, screen } from '@testing-library/react-native'
import { setTransport } from '@/api/client/operation'
import { OverlayHost } from '@/components/dialogs/Overlay'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { UnreadMessages } from './UnreadMessages'

const notice = { is_pop_up: '1', un_read_num: 3, friend_num: 2 }

test.each([
  ['with messages', { user_token: 'tok' }, notice, true],
  ['without messages', { user_token: 'tok' }, { ...notice, un_read_num: 0 }, false],
  ['who is a guest: the refusal would open the login screen', { present_platform_id: 2 }, notice, false],
])('a user %s', async (_, user, data, isTold) => {
  jest.useFakeTimers()
  const request = jest.fn().mockResolvedValue({ code: 200, data })
  setTransport({ system: 'ios', request })
  AppStore.dispatch(AppActions.setUserInfo(user))
  render(<UnreadMessages />, { wrapper: OverlayHost })

  emitEvent(AppEvents.END_OF_UPDATE_PROMPT)
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(request).toHaveBeenCalledTimes('user_token' in user ? 1 : 0)
  expect(!!screen.queryByText('共有2个人给你发来了3条消息，要去看看么？')).toBe(isTold)
})
