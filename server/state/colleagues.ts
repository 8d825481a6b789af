// Whom the other shopkeepers have brought, and what that has earned them and their leaders.
import { logShare } from '../areas/share'
import { teamRewardOf } from './incomes'
import { addInvitee, invitees } from './invitees'
import { byId, region } from '../region'
import type { User } from '../region/users'
import { isShopkeeper, shopkeepers } from './shopkeepers'
import { addReward } from './wallet'

const guests = region.people.filter((one) => !one.role && !shopkeepers.has(one.id))
const goods = ['老面馒头一袋', '洗衣液两瓶', '现磨豆浆月卡', '手工水饺', '时令水果箱']
let invited = 0

function invite(user: User) {
  const guest = guests[invited % guests.length].id
  // A guest's month with one inviter is over when the next one brings them.
  const at = `-${260 - 31 * Math.floor(invited / guests.length)}d 16:${10 + (invited % 50)}`
  const income = { title: `推荐“${goods[invited % goods.length]}”`, cents: 90 + ((invited * 173) % 900) }
  invited++
  addInvitee(guest, user.id, at)
  addReward(user, { ...income, from: { user_id: guest, as: 'guest' } }, at)
  const { leaderId } = shopkeepers.get(user.id)!
  const reward = { ...teamRewardOf(income), from: { user_id: user.id, as: 'member' as const } }
  if (leaderId) addReward(byId(region.people, leaderId), reward, at)
}

region.people
  .filter((one) => isShopkeeper(one) && one.role !== 'shopkeeper')
  .forEach((user, i) => Array.from({ length: 1 + ((i * 5) % 9) }, () => invite(user)))

/** Few follow the first link that they are sent. */
for (const { id, inviter_id } of invitees)
  for (let times = 0; times <= id % 4; times++) logShare(byId(region.people, inviter_id))
