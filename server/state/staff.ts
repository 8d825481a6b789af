// Who works for a shop, for goods or for home services, and in which role.
import { InvitationReply } from '@/utils/numberings'
import { needed, Refusal } from '../answers'
import { notify, shopInvitations } from './notices'
import { invitee } from '../records/people'
import { goodsShops, homeShops, workplaceIn, worksAt, type Shop } from '../records/shops'
import { byId, idsAfter, region } from '../region'
import { sampleUser, type User } from '../region/users'

interface Role {
  id: number
  shop_id: number
  name: string
  /** What it allows, by the ids of `rights.ts`. */
  rights: number[]
  /** The people who have it, also those who haven't accepted yet or have left. */
  holder_ids: number[]
}

const roles: Role[] = [
  { id: 1, shop_id: 301, name: '店员', rights: [2, 5, 12], holder_ids: [sampleUser('shopStaff').id] },
  { id: 2, shop_id: 301, name: '送餐员', rights: [8], holder_ids: [] },
  { id: 3, shop_id: 332, name: '客服', rights: [5, 6], holder_ids: [sampleUser('serviceStaff').id] },
  { id: 4, shop_id: 332, name: '上门保洁员', rights: [7], holder_ids: [sampleUser('cleaner').id] },
]
const newRoleId = idsAfter(roles)

export const rolesOf = (shop: Shop) => roles.filter(({ shop_id }) => shop_id === shop.id)

export const addRole = (shop: Shop, role: Pick<Role, 'name' | 'rights'>) =>
  roles.unshift({ ...role, id: newRoleId(), shop_id: shop.id, holder_ids: [] })

/** Who has it is left without any. */
export const removeRole = (role: Role) => roles.splice(roles.indexOf(role), 1)

export const roleOf = (shop: Shop, person_id: number) =>
  rolesOf(shop).find(({ holder_ids }) => holder_ids.includes(person_id))

export const rightsOf = (shop: Shop, { id }: User) => roleOf(shop, id)?.rights ?? []

export function giveRole(shop: Shop, person_id: number, role?: Role) {
  for (const one of rolesOf(shop)) one.holder_ids = one.holder_ids.filter((id) => id !== person_id)
  role?.holder_ids.push(person_id)
}

/** Those who are invited, the last one first, then those who work there. */
export function staffOf(shop: Shop) {
  const invited = shopInvitations(shop.id).map(({ person_id }) => ({ id: person_id!, isInvited: true }))
  return [...invited, ...(shop.staff_ids ?? []).map((id) => ({ id, isInvited: false }))]
}

// Coming and going

const isForHomes = ({ kind }: Shop) => kind === 'home'

/** Nobody works for two shops of a line: their pages are those of one. They are `called` by who reads the refusal. */
function refuseEmployed(shop: Shop, user: User, called: string) {
  if (worksAt(user, shop)) throw new Refusal(2000, `${called}已是本店员工`)
  if (workplaceIn(isForHomes(shop) ? homeShops() : goodsShops(), user))
    throw new Refusal(2000, `${called}已在其他店铺任职`)
}

export function invite(owner: User, shop: Shop, keywords: string) {
  const person = invitee(owner, needed(keywords, '请输入用户ID或手机号'))
  refuseEmployed(shop, person, '该用户')
  if (shopInvitations(shop.id).some(({ person_id }) => person_id === person.id))
    throw new Refusal(2000, '您已邀请过该用户，请等待对方确认')
  notify({
    module: isForHomes(shop) ? 'homeServices' : 'shops',
    person_id: person.id,
    shop_id: shop.id,
    title: '店铺邀请',
    text: `${owner.name}邀请您加入${shop.name}，接受后就是店里的员工。`,
    invite: true,
  })
  giveRole(shop, person.id) // no role, whatever they had here before
}

export function cancelInvitation(shop: Shop, person_id: number) {
  const invitation = shopInvitations(shop.id).find((one) => one.person_id === person_id)
  if (!invitation) throw new Refusal(2000, '对方已经回复过该邀请')
  invitation.reply = InvitationReply.cancelled
}

export function hire(user: User, shopId: number) {
  const shop: Shop = byId(region.shops, shopId)
  refuseEmployed(shop, user, '您')
  shop.staff_ids = [...(shop.staff_ids ?? []), user.id]
}

export function dismiss(shop: Shop, person_id: number) {
  if (shop.staff_ids?.includes(person_id)) shop.staff_ids = shop.staff_ids.filter((id) => id !== person_id)
  else cancelInvitation(shop, person_id)
}
