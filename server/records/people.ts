import { photo } from '../pictures/photo'
import { byId, region } from '../region'
import type { User } from '../region/users'

/** A person, as lists show who wrote something. */
export const authorRecord = (id: number) => ({
  user_id: id,
  user_name: byId(region.people, id).nickname,
  user_pic: byId<User>(region.people, id).portrait || photo('头像', id),
})
