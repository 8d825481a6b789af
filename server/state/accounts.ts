import { randomUUID } from 'node:crypto'
import { Refusal } from '../answers'
import { control } from '../controls'
import { note } from '../notes'
import { userNamed } from '../records/people'
import { chosenPlatforms, platformFields, platformFor } from '../records/platforms'
import { region } from '../region'
import { loginOf, logins, NO_PORTRAIT, platform, sampleUser, type User } from '../region/users'

/** Of the account that its platform hasn't admitted yet. */
export const WAITING_PHONE = '19900000002'
note('people', WAITING_PHONE, 'waits for its platform, and cannot sign in yet')

export function refuseWaiting(phone: string) {
  if (phone === WAITING_PHONE)
    throw new Refusal(2000, '您的账号正在等待平台审核，如有疑问请联系平台', {
      user_status: 2,
      platform_id: platform.id,
    })
}

export const ownerOf = (phone: string) => region.people.find((person) => person.phone === phone)

let lastId = 1900

export const newUserId = () => ++lastId

function register(phone: string, id: number, platformId?: number) {
  const name = `用户${phone.slice(-4)}`
  const user: User = {
    id,
    name,
    nickname: name,
    phone,
    gender: '女',
    age: 30,
    job: '',
    place_id: 101,
    room: '',
    line: '',
    portrait: NO_PORTRAIT,
  }
  region.people.push(user)
  chosenPlatforms.set(user, platformFor(platformId))
  return user
}

/** For a number that has been proved. An unknown one becomes a new user, of the platform that the guest has chosen. */
export function signIn(phone: string, platformId?: number, id = newUserId()) {
  refuseWaiting(phone)
  const known = ownerOf(phone)
  const user = known ?? register(phone, id, platformId)
  const user_token = randomUUID()
  logins.set(user_token, user)
  return { ...loginOf(user), ...platformFields(user), user_token, is_new_user: known ? 0 : 1 }
}

/** Whose WeChat and QQ accounts are, by their open id. */
export const linked = {
  wechat: new Map<string, User>([
    ['wechat-of-shopOwner', sampleUser('shopOwner')],
    ['wechat-of-shopkeeper', sampleUser('shopkeeper')],
  ]),
  qq: new Map<string, User>(),
}

export type Network = keyof typeof linked

export const isLinked = (network: Network, user: User) => [...linked[network].values()].includes(user)

function forget(table: Map<string, User>, user: User) {
  for (const [key, owner] of table) if (owner === user) table.delete(key)
}

/** In place of the user's former account there. */
export function link(network: Network, openId: string, user: User) {
  if ((linked[network].get(openId) ?? user) !== user) throw new Refusal(2000, '该账号已绑定其他用户')
  forget(linked[network], user)
  linked[network].set(openId, user)
}

/** The person stays in the town, whose records name them. Their number is free for a new account. */
export function deleteAccount(user: User) {
  for (const table of [logins, linked.wechat, linked.qq]) forget(table, user)
  Object.assign(user, { phone: '', nickname: '已注销用户', portrait: NO_PORTRAIT })
}

control<{ user: string }>('endLogins', {
  group: 'people',
  title: "Let somebody's login run out",
  hint: 'On all their phones. The user is a role or a phone number.',
  fields: { user: 'buyer' },
  run: ({ user }) => forget(logins, userNamed(user)),
})
