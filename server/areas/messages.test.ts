/** @jest-environment node */
import { ChatApi } from '../../src/api/ChatApi'
import { handlerOf } from '../answers'
import { chatsOf } from '../chats'
import { relay } from '../im'
import { sampleUser, type User } from '../region/users'
import './messages'

jest.mock('../im', () => ({ relay: jest.fn() }))
jest.mock('../controls', () => ({ control() {} }))

const ask = (user: User, { path }: { path: string }, fields = {}) => handlerOf(path)!(fields, user, {})

test('a message bears its true sender, and is unread until its reader says otherwise', () => {
  const [owner, expert] = [sampleUser('shopOwner'), sampleUser('expert')]
  const notice = () => ask(expert, ChatApi.messageGetMessageNoticeInfo)
  const before = notice()

  const content = { content: '在吗', extend: { user_id: '1' } }
  ask(owner, ChatApi.sendMessage, { to_user_id: expert.id, content })
  const relayed = jest
    .mocked(relay)
    .mock.calls.map(([to, one]) => [to, one.flow, JSON.parse(one.content!).extend.user_id])
  expect(relayed).toEqual([
    [expert.id, 'in', String(owner.id)],
    [owner.id, 'out', String(owner.id)],
  ])

  const chat = { band_id: chatsOf(expert).at(-1)!.id }
  expect(() => ask(sampleUser('buyer'), ChatApi.editMessageReadStatus, chat)).toThrow()
  expect(notice()).toMatchObject({ is_pop_up: 1 })
  ask(expert, ChatApi.editMessageReadStatus, chat)
  expect(notice()).toEqual(before)
})
