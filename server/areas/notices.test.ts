/** @jest-environment node */
import { CommonApi } from '@/api/CommonApi'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { HouseOptionApi } from '@/api/HouseOptionApi'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { SecondHandApi } from '@/api/SecondHandApi'
import { MessageModule } from '@/utils/numberings'
import { sampleUser, type Role } from '../region/users'
import { ask } from './ask'
import '.'

type Rows = { list: { id: number; detail_id: number }[] }

const paged = { page: '1', limit: '50' }
const [ACCEPT, REFUSE] = ['1', '2']

const latest = (role: Role, module: keyof typeof MessageModule) =>
  (ask(role, CommonApi.getSystemMessageList, { ...paged, modular_type: `${MessageModule[module]}` }) as Rows).list[0]

test('who refuses an agency leaves it as it was, and can be invited again, but nobody answers twice', () => {
  const staff = (agent_status: string) =>
    (ask('smallAgency', HouseAgencyApi.intermediaryAgentList, { ...paged, agent_status }) as Rows).list.length
  const all = () => ['1', '2', '3'].map(staff)
  const invite = () => ask('smallAgency', HouseAgencyApi.addInviteAgent, { user_id: String(sampleUser('expert').id) })
  function answer(type: string) {
    const { id, detail_id } = latest('expert', 'houses')
    const fields = { message_id: String(id), intermediary_id: String(detail_id), type }
    return ask('expert', CommonApi.userDealIntermediaryInvite, fields)
  }
  const before = all()

  invite()
  answer(REFUSE)
  expect(all()).toEqual(before)
  expect(() => answer(ACCEPT)).toThrow('您已拒绝过该邀请')

  invite()
  answer(ACCEPT)
  expect(all()).toEqual([before[0] + 1, ...before.slice(1)])
  expect(ask('expert', HouseOptionApi.userIdentity)).toMatchObject({ user_identity: 2 })
})

test('whose second-hand post is taken down gets from the notice to where they can appeal', () => {
  ask('administrator', SecondHandApi.delMyPublish, { id: '5034', status: '2' })
  expect(latest('buyer', 'secondHand')).toMatchObject({ jump_id: 219, detail_id: 5034 })
})

test('both sides get from the notice to the application for after-sale, unless they have deleted it', () => {
  const claim = { order_id: '8003', order_goods_id: '', refund_type: '1', refund_reason: '不想要了' }
  ask('buyer', GoodsOrderApi.userRefundOrder, claim)
  const { detail_id: id, ...link } = latest('shopOwner', 'shops')
  expect(link).toMatchObject({ jump_id: 212, order_type: 2 })
  ask('shopOwner', GoodsOrderApi.examineRefund, { id, is_agree: '1' })
  expect(latest('buyer', 'shops')).toMatchObject({ jump_id: 212, order_type: 1, detail_id: id })
  ask('buyer', GoodsOrderApi.delSaleAfterOrder, { id })
  expect(latest('buyer', 'shops')).toMatchObject({ jump_id: 0 })
})

test.each([
  ['release', '4523', { jump_id: 26, detail_id: 2055 }],
  ['video', '4503', { jump_id: 29, detail_id: 2005 }],
])('whose comment on a %s is answered gets to that', (_, review_id, link) => {
  ask('jobSeeker', LocalInformationApi.addReply, { review_id, review_content: '是的' })
  expect(latest('buyer', 'news')).toMatchObject(link)
})

test("a line's count is what its list has brought since it was last asked for", () => {
  const counts = () => ask('buyer', CommonApi.getModularUnreadNum) as Record<string, number>
  const before = counts()
  expect(before).toMatchObject({ friend: 1 })
  ask('buyer', CommonApi.getSystemMessageList, { ...paged, modular_type: `${MessageModule.circle}` })
  expect(counts()).toEqual({ ...before, friend: 0 })
})
