/*
 * Answers what the app asks about the signed-in user: one wide record for the whole app, a short
 * profile for editing, and the saving of that profile. The wide record is put together from
 * partial ones about the login, platforms, roles and balances, which are read afresh from the
 * shared state at every request. An edit changes the user object itself, so the next request for
 * either record already shows it.
 */
import { CommonApi } from '@/api/CommonApi'
import { HomeApi } from '@/api/HomeApi'
import { isLinked } from '../state/accounts'
import { Refusal, serve, serveUser } from '../answers'
import { isCourier } from '../state/couriers'
import { isDriver } from '../state/drivers'
import { identityOf, isAuthOf } from '../state/identity'
import { identityAmongHomes } from '../records/agencies'
import { countUsable } from '../records/coupons'
import { pointsOf } from '../state/points'
import { platformFields } from '../records/platforms'
import { isProvider } from '../records/providers'
import { goodsShops, homeShops, type Shop } from '../records/shops'
import { firmOf, isApproved } from '../state/recruiters'
import { loginOf, type Role, type User } from '../region/users'
import { isLeader, shopkeeperReview } from '../state/shopkeepers'
import { balanceRecord } from '../state/wallet'

/**
 * Yes is 1 and no is 2 throughout these records. Both are truthy, so compare with 1 rather than
 * testing the value.
 */
const owns = ({ id }: User, shops: Shop[]) => (shops.some(({ owner_id }) => owner_id === id) ? 1 : 2)
const isStaff = ({ id }: User, shops: Shop[]) => (shops.some(({ staff_ids }) => staff_ids?.includes(id)) ? 1 : 2)

function rolesOf(user: User) {
  const is = (wanted: Role) => (user.role === wanted ? 1 : 2)
  return {
    is_shop: owns(user, goodsShops()),
    is_shop_staff: isStaff(user, goodsShops()),
    is_family_shop: owns(user, homeShops()),
    is_family_staff: isStaff(user, homeShops()),
    is_car: isDriver(user) ? 1 : 2,
    is_clerk: is('courier'),
    is_deliver: isCourier(user) ? 1 : 2,
    is_service: isProvider(user) ? 1 : 2,
    job_is_firm: isApproved(firmOf(user)) ? 1 : 2,
    agent_identity: identityAmongHomes(user),
  }
}

const countersOf = (user: User) => ({
  ...balanceRecord(user),
  user_integral: pointsOf(user),
  cash_coupon_count: countUsable(user).vouchers,
  coupon_count: countUsable(user).coupons,
})

// Later keys win, so `user_token: undefined` has to stay below the spreads: it overrides a token
// from them, and JSON leaves out what is undefined.
serveUser(CommonApi.userInfo, (_, user) => ({
  ...loginOf(user),
  ...platformFields(user),
  ...rolesOf(user),
  ...countersOf(user),
  user_token: undefined,
  is_bind_wx: isLinked('wechat', user) ? 1 : 2,
  wechat_name: isLinked('wechat', user) ? user.nickname : '',
  is_bind_qq: isLinked('qq', user) ? 1 : 2,
  is_auth: isAuthOf(user),
  is_admin: user.role === 'administrator' ? 1 : 2,
  shopkeeper_examine_status: shopkeeperReview(user),
  level: isLeader(user) ? 1 : 2,
}))

serveUser(HomeApi.getUserBaseInfo, (_, user) => {
  // The real name and card number go out only when `isAuthOf` gives 1. Otherwise `identity` is
  // undefined and both fields become empty text.
  const identity = isAuthOf(user) === 1 ? identityOf(user) : undefined
  return {
    user_pic: loginOf(user).user_pic,
    username: user.nickname,
    sex: user.gender === '男' ? 1 : 2,
    phone: user.phone,
    birthday: user.birthday ?? '',
    email: user.email ?? '',
    real_name: identity?.user_name ?? '',
    user_card: identity?.user_card ?? '',
  }
})

// Both checks come before the assignment, so a refused edit changes nothing. Object.assign copies
// undefined too: an email, birthday or picture missing from the form clears the stored one.
serveUser(HomeApi.editUserInfo, ({ username, sex, user_pic, email, birthday }, user) => {
  if (!username?.trim()) throw new Refusal(2000, '请填写昵称')
  if (email && !email.includes('@')) throw new Refusal(2000, '邮箱格式不正确')
  const gender = Number(sex) === 1 ? '男' : '女'
  Object.assign(user, { nickname: username, gender, portrait: user_pic, email, birthday })
})

// Sent at each return to the app, by guests too. Nobody reads the log.
serve(HomeApi.addLoginLog, () => null)
