/*
 * Signs people in by phone code or through WeChat and QQ, and lets them bind accounts, change
 * their number and leave. A network account that isn't linked yet gets a provisional id, kept in
 * `unbound` until a phone is proved for it; the binding then signs in and links the two. Changing
 * a number likewise takes two calls, with `mayChange` remembering between them who has proved the
 * old one. Both are held in memory and last as long as the process.
 */
import { CommonApi } from '@/api/CommonApi'
import { HomeApi } from '@/api/HomeApi'
import { deleteAccount, link, linked, newUserId, ownerOf, signIn, WAITING_PHONE, type Network } from '../state/accounts'
import { Refusal, serve, serveUser, type From } from '../answers'
import { byId, region } from '../region'
import { logins, type User } from '../region/users'
import { redeemCode, sendCode } from '../besides/sms'

// sendCode returns the code itself, and void keeps it out of the answer.
serve(CommonApi.sendPhoneSms, ({ phone }) => void sendCode(phone))

serve(CommonApi.appLogin, ({ phone, verify_code }, _, { platformId }) => {
  redeemCode(phone, verify_code)
  return signIn(phone, platformId)
})

/** WeChat and QQ accounts that have signed in and must still bind a phone, by the `user_id` they were told. */
const unbound = new Map<string, { network: Network; open_id: string }>()

/**
 * Made once for each network. A linked account signs in by its owner's phone. Otherwise nothing is
 * created yet: the new id is merely noted, and is_bind_phone 2 tells the app to ask for a phone.
 */
const signInBy =
  (network: Network) =>
  ({ open_id, access_token }: { open_id: string; access_token: string }) => {
    if (!open_id || !access_token) throw new Refusal(2000, '授权已失效，请重新授权')
    const user = linked[network].get(open_id)
    if (user) return signIn(user.phone)
    const user_id = newUserId()
    unbound.set(String(user_id), { network, open_id })
    return { user_id, is_bind_phone: 2 }
  }

serve(CommonApi.weChatLogin, signInBy('wechat'))
serve(CommonApi.qqLogin, signInBy('qq'))

type Binding = Record<'user_id' | 'phone' | 'verify_code', string>

/** A number that has an account already joins the two. */
const bindPhoneTo =
  (network: Network) =>
  ({ user_id, phone, verify_code }: Binding, _: unknown, { platformId }: From) => {
    const account = unbound.get(user_id)
    // The network must match too, so an id given out for WeChat can't be bound through the QQ
    // route. This comes before redeemCode, so a stale id doesn't use up the code.
    if (account?.network !== network) throw new Refusal(2000, '授权已失效，请重新授权')
    redeemCode(phone, verify_code)
    const login = signIn(phone, platformId, Number(user_id))
    // Uses the id from the login and not the one sent: if the phone already had an account, signIn
    // returns that account's id and the provisional one falls away.
    link(network, account.open_id, byId(region.people, login.user_id))
    unbound.delete(user_id)
    return login
  }

serve(CommonApi.addBindPhone, bindPhoneTo('wechat'))
serve(CommonApi.addQQBindPhone, bindPhoneTo('qq'))

/**
 * For someone already signed in, so neither a phone nor a provisional id is involved.
 */
const linkTo =
  (network: Network) =>
  ({ open_id, access_token }: { open_id: string; access_token: string }, user: User) => {
    if (!open_id || !access_token) throw new Refusal(2000, '授权已失效，请重新授权')
    link(network, open_id, user)
    return { user_id: user.id, is_bind_phone: 1 }
  }

serveUser(CommonApi.addUserBindWechat, linkTo('wechat'))
serveUser(CommonApi.addUserBindQQ, linkTo('qq'))

/** Who has proved their old number and may name a new one. */
const mayChange = new Set<User>()

serveUser(HomeApi.verifyOldPhone, ({ verify_code }, user) => {
  redeemCode(user.phone, verify_code)
  mayChange.add(user)
})

serveUser(HomeApi.changeUserPhone, ({ new_phone, verify_code }, user) => {
  if (!mayChange.has(user)) throw new Refusal(2000, '请先验证原手机号')
  // The code is spent before the number is checked for an owner. If the number is taken, the proof
  // of the old one remains, and the user can try another number with a new code.
  redeemCode(new_phone, verify_code)
  if (ownerOf(new_phone) || new_phone === WAITING_PHONE) throw new Refusal(2000, '该手机号已被注册')
  // One proof is good for one change.
  mayChange.delete(user)
  user.phone = new_phone
})

// Ends the login of this token alone; the same person's other logins go on.
serveUser(CommonApi.loginOut, (_, __, { token = '' }) => void logins.delete(token))

serveUser(CommonApi.unRegister, (_, user) => deleteAccount(user))
