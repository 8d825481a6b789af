/** @jest-environment node */
import { ChatApi } from '@/api/ChatApi'
import { handlerOf, Refusal, type TopLevel } from '../answers'
import { chatBetween, chatsOf, type Message } from '../state/chats'
import { relay } from '../besides/im'
import { byId, region } from '../region'
import { sampleUser, type Role, type User } from '../region/users'
import './chatPeers'
import './messages'

jest.mock('../besides/im', () => ({ relay: jest.fn() }))
jest.mock('../controls', () => ({ control() {} }))

const ask = (user: User, { path }: { path: string }, fields = {}) => handlerOf(path)!(fields, user, {})

test('a message bears its true sender, and is unread until its reader says otherwise', () => {
  const [owner, expert] = [sampleUser('shopOwner'), sampleUser('expert')]
  const notice = () => ask(expert, ChatApi.messageGetMessageNoticeInfo)
  const before = notice()

  const content = { content: '在吗', extend: { user_id: '1' } }
  ask(owner, ChatApi.sendMessage, { to_user_id: expert.id, band_id: chatBetween(owner, expert).id, content })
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

test('the prompt counts the messages that the conversations show, and no notices', () => {
  const buyer = sampleUser('buyer')
  const { list } = (ask(buyer, ChatApi.getUserFriendList) as TopLevel).fields as { list: { un_read_num: number }[] }
  const un_read_num = list.reduce((sum, row) => sum + row.un_read_num, 0)
  expect(ask(buyer, ChatApi.messageGetMessageNoticeInfo)).toMatchObject({ un_read_num })
})

test('history comes in batches that join without a gap, and not from before a deletion', () => {
  const [staff, driver] = [sampleUser('shopStaff'), sampleUser('carOwner')]
  const chat = chatBetween(staff, driver)
  const all = chat.messages.map(({ body }) => body.msg_id)
  function idsOf(operation: { path: string }, fields: object) {
    const answer = ask(staff, operation, { to_user_id: driver.id, ...fields }) as TopLevel
    return (answer.fields as { list: { content: Message['body'] }[] }).list.map(({ content }) => content.msg_id)
  }
  const newest = idsOf(ChatApi.getUserLastMessageInfo, { last_id: '0' })
  const older = idsOf(ChatApi.getUserBeforeMessageInfo, { first_id: newest.at(-1) })
  expect([...newest, ...older].reverse()).toEqual(all.slice(-20))
  expect(idsOf(ChatApi.getUserLastMessageInfo, { last_id: all[0] })).toEqual(all.slice(1))

  ask(staff, ChatApi.delUserFriende, { band_id: chat.id })
  expect(idsOf(ChatApi.getUserLastMessageInfo, { last_id: '0' })).toEqual([])
})

test.each([
  ['getJobChatInfo', { type: '1', job_id: '2001' }, 1012],
  ['getJobChatInfo', { type: '2', resume_id: '4001' }, 1008],
  ['getJobChatInfo', { type: '3', firm_id: '301' }, 1001],
  ['getServiceChatInfo', { type: '1', service_id: '7001' }, 1064],
  ['getHouseChatInfo', { house_id: '3001' }, 1013],
  ['getHouseAgentChatInfo', { type: '3', intermediary_id: '526' }, 1110],
  ['getServiceOrderChatInfo', { order_id: '7662' }, 1027],
  ['getPushMessageChatInfo', { id: '6027' }, 1002],
] as const)('%s of %j is addressed to %i', (name, fields, to_user_id) =>
  expect(ask(sampleUser('buyer'), ChatApi[name], fields)).toMatchObject({ to_user_id }),
)

test.each([
  ['getServiceOrderChatInfo', { order_id: '7651' }],
  ['getPushMessageChatInfo', { id: '6001' }],
  ['sendMessage', { to_user_id: '1001', band_id: '6025', content: { content: '好的' } }],
] as const)('%s refuses what belongs to others', (name, fields) =>
  expect(() => ask(sampleUser('buyer'), ChatApi[name], fields)).toThrow(Refusal),
)

test.each<[string, Role, unknown[], unknown[]]>([
  ['asks once for a résumé that stays away', 'jobSeeker', ['在吗', '还招人吗', '你好'], ['text', 'request']],
  ['asks nobody who has sent one', 'courier', ['在吗', { deliver: '2' }, '还招人吗', '你好'], ['text']],
])('a firm that answers by itself %s', (_, role, said, answers) => {
  const [writer, contact] = [sampleUser(role), byId<User>(region.people, 1139)]
  const chat = chatBetween(writer, contact)
  for (const content of said)
    ask(writer, ChatApi.sendMessage, { to_user_id: 1139, band_id: chat.id, content: { content } })
  const received = chat.messages.filter(({ senderId }) => senderId === contact.id)
  expect(received.map(({ body }) => (typeof body.content === 'string' ? 'text' : 'request'))).toEqual(answers)
})
