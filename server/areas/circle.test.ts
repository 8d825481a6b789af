import { GroupApi } from '@/api/GroupApi'
import { handlerOf, Refusal, type TopLevel } from '../answers'
import { sampleUser, type Role } from '../region/users'
import './circle'

const call = ({ path }: { path: string }, role: Role, fields: object = {}) =>
  handlerOf(path)?.({ page: '1', limit: '100', ...fields }, sampleUser(role), {})
const rows = (...request: Parameters<typeof call>) =>
  ((call(...request) as TopLevel).fields as { list: Record<string, unknown>[] }).list

test('only its author deletes a post, only an administrator takes it down', () => {
  call(GroupApi.addHotTopic, 'courier', { content: '新来的' })
  const { discuss_id } = rows(GroupApi.myTidingList, 'courier')[0]
  const post = (...request: Parameters<typeof call>) => rows(...request).find((row) => row.discuss_id === discuss_id)
  expect(post(GroupApi.discussList, 'buyer', { type_id: '1' })).toMatchObject({ publish_time: '刚刚' })
  expect(() => call(GroupApi.delTiding, 'administrator', { discuss_id })).toThrow(Refusal)
  expect(() => call(GroupApi.delTiding, 'courier', { discuss_id, status: '2' })).toThrow(Refusal)

  call(GroupApi.delTiding, 'administrator', { discuss_id, status: '2' })
  expect(post(GroupApi.discussList, 'buyer', { type_id: '1' })).toBeUndefined()
  expect(() => call(GroupApi.discussDetail, 'buyer', { discuss_id })).toThrow(Refusal)
  expect(post(GroupApi.myTidingList, 'courier')).toMatchObject({ report_off_type: 1 })

  call(GroupApi.delTiding, 'courier', { discuss_id })
  expect(post(GroupApi.myTidingList, 'courier')).toBeUndefined()
})

test('a reply to a reply stands under their comment, and goes with what it answers', () => {
  const answer = (role: Role, review_id: unknown) =>
    (call(GroupApi.addCommentReply, role, { review_id, review_content: '同意' }) as { review_id: number }).review_id
  const replies = () => rows(GroupApi.SecondCommentList, 'buyer', { review_id: 4012 })
  const review_id = answer('buyer', 4012)
  answer('courier', review_id)
  expect(replies().slice(26)).toMatchObject([{ to_user_name: sampleUser('buyer').nickname }])
  expect(() => call(GroupApi.delMyComment, 'courier', { review_id })).toThrow(Refusal)
  call(GroupApi.delMyComment, 'buyer', { review_id })
  expect(replies()).toHaveLength(25)
})

test('a follow shows on both sides, until the fan is removed', () => {
  const [fan, author] = [sampleUser('courier'), sampleUser('buyer')]
  const followed = () => rows(GroupApi.myFollowList, 'courier').map(({ user_id }) => user_id)
  call(GroupApi.userIsFollow, 'courier', { user_id: author.id, is_follow: '1' })
  expect(followed()).toContain(author.id)
  const row = rows(GroupApi.myFansList, 'buyer').find(({ user_id }) => user_id === fan.id)
  call(GroupApi.delFan, 'buyer', { user_id: row?.fan_id })
  expect(followed()).not.toContain(author.id)
})
