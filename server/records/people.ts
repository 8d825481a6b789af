import { Refusal } from '../answers'
import { photo } from '../pictures/photo'
import { byId, region, type Fact } from '../region'
import type { User } from '../region/users'

/** A person, as lists show who wrote something. */
export const authorRecord = (id: number) => ({
  user_id: id,
  user_name: byId(region.people, id).nickname,
  user_pic: byId<User>(region.people, id).portrait || photo('头像', id),
})

/** The same for an institution that publishes. */
export const accountRecord = ({ id, name, short = name, photos }: Fact<'companies'>) => ({
  user_id: id,
  user_name: short,
  user_pic: photo(photos[0], id),
})

/** For controls: a sample user by their role, anybody by their phone. */
export function userNamed(name: string) {
  const user = region.people.find(({ role, phone }) => name && [role, phone].includes(name))
  if (!user) throw new Refusal(400, `"${name}" is neither a sample user nor a phone number`)
  return user
}

/** Whom a user wants to invite, by their id or phone number. */
export function invitee(user: User, typed: string) {
  const person = region.people.find(({ id, phone }) => [String(id), phone].includes(typed.trim()))
  if (!person) throw new Refusal(2000, '没有找到该用户，请检查后重新填写')
  if (person.id === user.id) throw new Refusal(2000, '不能邀请自己')
  return person
}
