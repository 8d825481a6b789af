/*
 * Pins down how an invitation is recognized and how its question is worded. The module numbers
 * appear both as numbers and as text, because the code under test has to take either.
 */
import { MessageModule } from '@/utils/numberings'
import { isInvitation, questionOf } from './invitation'

const { shops, system, circle } = MessageModule

// The row with two commas shows that the place reaches up to the last one: from "乙，丙，来吧" it keeps
// "乙，丙".
test.each<[string, string, number | string, string]>([
  ['a shop', '邹婷婷邀请您加入半盏茶饮，接受后可以处理订单。', shops, '邹婷婷邀请您成为半盏茶饮中的员工，是否接受？'],
  ['a team', '戴红霞邀请您加入红霞姐的团队，来吧。', `${system}`, '戴红霞邀请您成为红霞姐的团队中的一员，是否接受？'],
  ['a name with a comma', '甲邀请您加入乙，丙，来吧。', shops, '甲邀请您成为乙，丙中的员工，是否接受？'],
  ['other words', '半盏茶饮想请您来帮忙。', shops, '半盏茶饮想请您来帮忙。'],
])('it asks about %s', (_, content, modular_type, question) =>
  expect(questionOf({ id: 1, content, modular_type })).toBe(question),
)

// Both conditions are needed: a set `confirm_type` from `circle`, a module without a reply
// operation, is no invitation.
test.each([
  [1, shops, true],
  ['1', `${system}`, true],
  [0, shops, false],
  ['0', shops, false],
  [undefined, shops, false],
  [1, circle, false],
])('with confirm_type %p from module %p: %p', (confirm_type, modular_type, is) =>
  expect(isInvitation({ id: 1, confirm_type, modular_type })).toBe(is),
)
