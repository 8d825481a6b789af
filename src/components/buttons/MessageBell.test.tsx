/*
 * Mounts two bells on one store, with the network replaced by a mock, then emits app events and
 * checks which requests go out and how many bells show a dot. The helpers wrap their work in
 * `act`, so pending answers have settled before anything is counted.
 */
import { act, render, screen } from '@testing-library/react-native'
import { setTransport } from '@/api/client/operation'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { AppEvents, emitEvent, type EventName } from '@/utils/AppEvents'
import { MessageBell } from './MessageBell'

const request = jest.fn()
const hear = (event: EventName) => act(async () => emitEvent(event))
/**
 * Two bells are mounted, so agreement means 0 or 2; a 1 would show that they differ.
 */
const dots = () => screen.queryAllByLabelText('消息，有未读').length

async function ring(user: object) {
  request.mockReset().mockResolvedValue({ code: 200, data: { is_unread: 2 } })
  setTransport({ system: 'ios', request })
  AppStore.dispatch(AppActions.setUserInfo(user))
  render(
    <>
      <MessageBell />
      <MessageBell />
    </>,
  )
  await act(async () => {})
}

test('nothing is asked for a guest: the refusal would open the login screen', async () => {
  await ring({ present_platform_id: 2 })
  for (const event of [AppEvents.UPDATE_PAGE, AppEvents.UPDATE_MSG, AppEvents.ON_SESSIONS]) await hear(event)
  expect(request).not.toHaveBeenCalled()
})

test('all bells show one state, in which read chats leave the dot of other messages', async () => {
  await ring({ user_token: 'tok' })
  // The rows run in order on the same mounted bells, each starting from the state the last one
  // left. The fifth answers with code 2000 and must leave the dot as it was.
  for (const [event, code, is_unread, shown] of [
    [AppEvents.ON_SESSIONS, 200, 3, 2],
    [AppEvents.ON_SESSIONS, 200, 0, 0],
    [AppEvents.UPDATE_MSG, 200, '1', 2],
    [AppEvents.ON_SESSIONS, 200, 0, 2],
    [AppEvents.UPDATE_PAGE, 2000, 2, 2],
    [AppEvents.UPDATE_PAGE, 200, 2, 0],
  ] as const) {
    request.mockResolvedValue({ code, data: { is_unread } })
    await hear(event)
    expect(dots()).toBe(shown)
  }
})
