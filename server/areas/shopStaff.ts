// The staff of a shop, for goods or for home services, and the roles that its owner gives them.
import { FamilyShopManageApi as Services } from '@/api/FamilyShopManageApi'
import { ShopManageApi as Goods } from '@/api/ShopManageApi'
import { pageOf, Refusal, said, serveUser, TopLevel } from '../answers'
import { textOf, type Form } from '../records/forms'
import { lines, ownShop } from '../records/offers'
import { authorRecord } from '../records/people'
import type { Shop } from '../records/shops'
import { byId, region } from '../region'
import type { User } from '../region/users'
import { goodsRights, serviceRights } from '../state/rights'
import {
  addRole,
  cancelInvitation,
  dismiss,
  giveRole,
  invite,
  removeRole,
  roleOf,
  rolesOf,
  staffOf,
} from '../state/staff'

/**
 * Serves the staff and the roles of a shop, once for goods and once for home services. Each entry
 * joins a line of business with its rights and its calls, and the loop below writes the handlers
 * once for both. A handler that deals with a shop finds it through `ownShop` and looks up roles
 * there, so ids from other shops lead nowhere. A further call needs a field in both entries.
 */
const pairs = [
  {
    line: lines.goods,
    rights: goodsRights,
    staff: Goods.getStaffList,
    invite: Goods.addStaff,
    cancel: Goods.cancelInviteStaff,
    dismiss: Goods.delShopStaff,
    giveRole: Goods.setShopStaffRole,
    roles: Goods.getStaffRoleList,
    deleteRole: Goods.delStaffRole,
    rightList: Goods.getStaffRuleList,
    role: Goods.getEditRoleRuleInfo,
    editRole: Goods.editRoleRule,
    addRole: Goods.addStaffRole,
  },
  {
    line: lines.services,
    rights: serviceRights,
    staff: Services.getHomeStaffList,
    invite: Services.addHomeStaff,
    cancel: Services.cancelHomeInviteStaff,
    dismiss: Services.delFamilyShopStaff,
    giveRole: Services.setHomeShopStaffRole,
    roles: Services.getReachStaffRoleList,
    deleteRole: Services.delReachStaffRole,
    rightList: Services.getReachStaffRuleList,
    role: Services.getHomeEditRoleRuleInfo,
    editRole: Services.editHomeRoleRule,
    addRole: Services.addReachStaffRole,
  },
]

const WORKING = 1
const INVITED = 2

/** The `staff_id` is the person's id. */
function staffRecord(shop: Shop, { id, isInvited }: ReturnType<typeof staffOf>[number]) {
  // An entry of the staff holds just the id and whether the person is still invited; name and
  // picture are looked up. Somebody without a role gets an empty `role_name`.
  const { user_id, user_pic } = authorRecord(id)
  return {
    staff_id: id,
    user_id,
    user_pic,
    staff_name: byId(region.people, id).name,
    role_name: roleOf(shop, id)?.name ?? '',
    staff_status: isInvited ? INVITED : WORKING,
  }
}

// What isn't `line` or `rights` ends up in `calls`. The names are new in each round, so the
// handlers of one line don't see the rights of the other.
for (const { line, rights, ...calls } of pairs) {
  const shopOf = (user: User) => ownShop(line, user)

  serveUser(calls.staff, ({ page, limit }, user) => {
    const shop = shopOf(user)
    const rows = staffOf(shop).map((one) => staffRecord(shop, one))
    return pageOf(rows, page, limit)
  })

  serveUser(calls.invite, ({ keywords }, user) => {
    // `invite` throws when somebody can't be invited, so the words below are said only after it
    // went through.
    invite(user, shopOf(user), keywords)
    return said('邀请已发送，请等待对方确认')
  })

  serveUser(calls.cancel, ({ staff_id }, user) => {
    cancelInvitation(shopOf(user), Number(staff_id))
    return said('已取消邀请')
  })

  serveUser(calls.dismiss, ({ staff_id }, user) => dismiss(shopOf(user), Number(staff_id)))

  serveUser(calls.giveRole, ({ role_id, staff_id }, user) => {
    const shop = shopOf(user)
    // Both the person and the role must belong to this shop before anything is given. The staff
    // includes those who are invited and haven't accepted yet, so they are found here too.
    const { id } = byId(staffOf(shop), staff_id)
    giveRole(shop, id, byId(rolesOf(shop), role_id))
  })

  // Without a page all of them, to choose from.
  serveUser(calls.roles, ({ page, limit }, user) => {
    const rows = rolesOf(shopOf(user)).map(({ id, name }) => ({ role_id: id, role_name: name }))
    return page ? pageOf(rows, page, limit) : new TopLevel({ list: rows })
  })

  serveUser(calls.deleteRole, ({ role_id }, user) => {
    // The role is looked up in the owner's shop first, so a `role_id` of another shop removes
    // nothing.
    removeRole(byId(rolesOf(shopOf(user)), role_id))
    return said('删除成功')
  })

  // The first row stands for all rights. The app leaves it out.
  serveUser(
    calls.rightList,
    () => new TopLevel({ list: [{ id: 0, name: '全部权限' }, ...rights.map(({ id, name }) => ({ id, name }))] }),
  )

  serveUser(calls.role, ({ role_id }, user) => {
    // The ids go out as one text, such as “1,4”, the same form that `roleIn` reads. They are
    // renamed `held` because `rights` already means all those of the line.
    const { name, rights: held } = byId(rolesOf(shopOf(user)), role_id)
    return { role_name: name, rule: held.join(',') }
  })

  function roleIn(form: Form) {
    // “1,4” becomes [1, 4]. Splitting an empty text gives one empty part, which `Number` would
    // turn into 0, so empty parts are dropped first. A role without any rights is therefore
    // possible.
    const held = (form.rule ?? '').split(',').filter(Boolean).map(Number)
    // A single id that this line doesn't know refuses the whole form, including an id that only
    // the other line has.
    if (held.some((id) => !rights.some((one) => one.id === id))) throw new Refusal(2000, '请选择正确的权限')
    return { name: textOf(form, 'role_name', '角色名称'), rights: held }
  }

  serveUser(calls.addRole, (form, user) => {
    addRole(shopOf(user), roleIn(form))
    return said('添加成功')
  })

  serveUser(calls.editRole, (form, user) => {
    // The role is changed in place and keeps its id. `roleIn` runs before the assignment, so a
    // wrong form leaves the role as it was.
    Object.assign(byId(rolesOf(shopOf(user)), form.role_id), roleIn(form))
    return said('保存成功')
  })
}
