import { Refusal } from '../answers'
import type { User } from '../region/users'
import { authorRecord } from './people'
import { shopRecord, type Shop } from './shops'

/** The two users of a chat, as its set-up names them. */
export function sidesOf(fromId: number, toId: number) {
  if (fromId === toId) throw new Refusal(2000, '不能和自己聊天')
  const to = authorRecord(toId)
  return { ...authorRecord(fromId), to_user_id: toId, to_user_name: to.user_name, to_user_pic: to.user_pic }
}

/** Its owner answers, under the shop's name. */
export function sidesWithShop(user: User, shop: Shop) {
  if (shop.owner_id === user.id) throw new Refusal(2000, '不能和自己的店铺聊天')
  const { name, logo } = shopRecord(shop)
  return { ...sidesOf(user.id, shop.owner_id), to_user_name: name, to_user_pic: logo }
}
