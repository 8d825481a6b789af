// The gallery signs in with these too: import nothing here that only runs on the server.
import type { AppUserInfo } from '@/store/slices/login'
import type { Fact } from '.'
import { photo } from '../pictures/photo'
import people from './people.json'

/** The town's own platform, a regional one: 2 and 4 are the open platforms. */
export const platform = { id: 3, name: '澄溪市平台' }

/** The portrait of who has none. */
export const NO_PORTRAIT = photo('无头像', 0)

/** With what they have since written into their profile. */
export type User = Fact<'people'> & { portrait?: string; email?: string; birthday?: string }
export type Role =
  | 'buyer'
  | 'shopOwner'
  | 'shopStaff'
  | 'homeProvider'
  | 'serviceOwner'
  | 'serviceStaff'
  | 'cleaner'
  | 'jobSeeker'
  | 'employer'
  | 'landlord'
  | 'estateAgent'
  | 'newAgent'
  | 'agency'
  | 'smallAgency'
  | 'courier'
  | 'carOwner'
  | 'lorryOwner'
  | 'shopkeeper'
  | 'expert'
  | 'administrator'

export function sampleUser(role: Role): User {
  const user = people.find((person) => person.role === role)
  if (!user) throw new Error(`Nobody is the ${role}`)
  return user
}

/** Lets tests and the gallery begin signed in, until a logout. It opens nothing but this made-up town. */
export const tokenOf = (user: User) => `sample-token-${user.id}`

/** Who is signed in, by token. */
export const logins = new Map<string, User>(people.filter(({ role }) => role).map((user) => [tokenOf(user), user]))

export const userOf = (token = '') => logins.get(token)

const signOf = (user: User) => `sample-sign-${user.id}`

/** Who logs in to the message service. */
export const userOfSign = (userId: string, sign: string) =>
  [...logins.values()].find((user) => String(user.id) === userId && signOf(user) === sign)

/** What a login answers and the app stores. Outside a handler, the portrait needs the server's `origin`. */
export const loginOf = (user: User, origin = '') =>
  ({
    user_id: user.id,
    user_token: tokenOf(user),
    tx_im_user_sign: signOf(user),
    wy_cloud_accid: String(user.id),
    wy_cloud_token: signOf(user),
    user_name: user.nickname,
    user_pic: user.portrait || origin + photo('头像', user.id),
    phone: user.phone,
    present_platform_id: platform.id,
    platform_name: platform.name,
    is_new_user: 0,
    is_bind_phone: 1,
  }) satisfies AppUserInfo
