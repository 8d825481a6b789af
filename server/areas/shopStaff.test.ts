/** @jest-environment node */
import { CommonApi } from '@/api/CommonApi'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { GoodsOrderApi as Orders } from '@/api/GoodsOrderApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { ShopManageApi as Goods } from '@/api/ShopManageApi'
import { sampleUser } from '../region/users'
import { checkRight } from '../state/rights'
import { ask } from './ask'
import '.'

/**
 * Checks what staff with a role for deliveries may do, and whom a shop can invite. The first table
 * hands paths and fields straight to `checkRight`, so the calls it lists aren't carried out. The
 * other tests go through the owner's and the buyer's own calls and depend on the state that these
 * leave behind.
 */
const staff = sampleUser('shopStaff')

// The path alone doesn't decide. `getOrderList` is refused with type 2, for what the shop has
// sold, and allowed with type 1, for one's own orders; `getOrderInfo` is refused for 8003 and
// allowed for 8005, which another shop has sold.
test.each([
  ['deliveries', Goods.getDeliveryOrderList, {}, true],
  ['the code at the door, on record', RecruitmentApi.getWriteOffList, {}, true],
  ['the snapshots to which a delivery leads', Orders.getSnapshotList, { order_id: '8003' }, true],
  ['goods', Goods.setShopGoods, {}, false],
  ['the orders that the shop has sold', Orders.getOrderList, { type: '2' }, false],
  ['one of them', Orders.getOrderInfo, { order_id: '8003' }, false],
  ['what is asked back for one', Orders.getRefundOrderInfo, { id: '8801' }, false],
  ['their own orders', Orders.getOrderList, { type: '1' }, true],
  ['an order that another shop has sold', Orders.getOrderInfo, { order_id: '8005' }, true],
  [
    'an errand with what the shop has sold',
    DeliverOrderApi.addHelpSend,
    { sender_id: '1', shop_order_id: '8024' },
    false,
  ],
  ['an errand of their own', DeliverOrderApi.addHelpSend, { sender_id: '1' }, true],
])('of a role for deliveries: %s', (_, { path }, fields, isAllowed) => {
  // The role is given anew in every row, so a row also holds when it runs alone.
  ask('shopOwner', Goods.setShopStaffRole, { role_id: '2', staff_id: String(staff.id) })
  // Nothing is checked yet: the function runs when one of the matchers below is called.
  const check = expect(() => checkRight(path, fields, staff))
  if (isAllowed) check.not.toThrow()
  else check.toThrow('您没有该权限，请联系店主')
  // The owner passes with the same path and fields, so a refusal above comes from the role and not
  // from the request.
  expect(() => checkRight(path, fields, sampleUser('shopOwner'))).not.toThrow()
})

// The keywords may be an id or a phone number, and the rows use both. Each reason has its own
// words, so a row can't pass because of another refusal.
test.each([
  ['nobody', '', '请输入用户ID或手机号'],
  ['somebody unknown', '1', '没有找到该用户'],
  ['oneself', sampleUser('shopOwner').phone, '不能邀请自己'],
  ['who works here', String(staff.id), '该用户已是本店员工'],
  ['who works elsewhere', '1051', '该用户已在其他店铺任职'],
])('a shop can’t invite %s', (_, keywords, words) =>
  expect(() => ask('shopOwner', Goods.addStaff, { keywords })).toThrow(words),
)

test('an invitation that was cancelled can’t be accepted', () => {
  const { id, phone } = sampleUser('buyer')
  ask('shopOwner', Goods.addStaff, { keywords: phone })
  // Takes the first message of this type, which has to be the invitation just sent. It is read
  // before the cancelling, while the invitation still stands.
  const notices = ask('buyer', CommonApi.getSystemMessageList, { page: '1', limit: '1', modular_type: '9' })
  const [notice] = (notices as { list: { id: number; detail_id: number }[] }).list
  ask('shopOwner', Goods.cancelInviteStaff, { staff_id: String(id) })
  // The `detail_id` of the notice is the id of the shop that invites.
  const accept = { message_id: String(notice.id), shop_id: String(notice.detail_id), type: '1' }
  // The buyer still holds the ids from the notice, so the refusal has to come from the invitation
  // itself, looked up when it is accepted.
  expect(() => ask('buyer', CommonApi.userDealShopInvite, accept)).toThrow('对方已取消该邀请')
})
