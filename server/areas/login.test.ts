/*
 * Walks through signing in, binding, changing a number and leaving, by calling the handlers
 * directly with the fields and token a request would carry. Codes come straight from sendCode,
 * which returns what it sends. The accounts are shared by all the tests, so those that need a new
 * one use phone numbers of their own. The clock is moved on in the first test to let a code run
 * out.
 */
import { CommonApi } from '@/api/CommonApi'
import { HomeApi } from '@/api/HomeApi'
import { WAITING_PHONE } from '../state/accounts'
import { handlerOf } from '../answers'
import { now, setClock } from '../clock'
import { authorRecord } from '../records/people'
import { NO_PORTRAIT, sampleUser, userOf } from '../region/users'
import { sendCode } from '../besides/sms'
import './login'

jest.spyOn(console, 'warn').mockImplementation()

type Login = { user_id: number; user_token: string; is_new_user: number; is_bind_phone: number }

/**
 * The token serves twice, as it does in a request: it finds the user, and it is passed on for the
 * logout, which ends that one login. Without it the call is a guest's.
 */
const ask = ({ path }: { path: string }, fields: object, token?: string) =>
  handlerOf(path)?.(fields, userOf(token), { token }) as Login
/**
 * The default is evaluated at each call, so every login without a code of its own gets a fresh
 * one.
 */
const logIn = (phone: string, verify_code = sendCode(phone)) => ask(CommonApi.appLogin, { phone, verify_code })

test('a code counts once, for its own number and for five minutes', () => {
  const { phone, id } = sampleUser('buyer')
  const code = sendCode(phone)
  // The code is right but belongs to another number. The failed try mustn't use it up, as the next
  // line still signs in with it.
  expect(() => logIn('13900000001', code)).toThrow('验证码错误')
  expect(logIn(phone, code)).toMatchObject({ user_id: id, is_new_user: 0 })
  expect(() => logIn(phone, code)).toThrow('验证码错误')
  const late = sendCode(phone)
  // One second beyond the five minutes.
  setClock(now() + 301_000)
  expect(() => logIn(phone, late)).toThrow('已失效')
  expect(() => logIn(WAITING_PHONE)).toThrow('等待平台')
})

test('a logout ends one login, a deletion all of them and frees the number', () => {
  // The first login creates the account and the other two join it, so there are three tokens for
  // one person.
  const logins = [1, 2, 3].map(() => logIn('13900000002'))
  const alive = () => logins.map(({ user_token }) => !!userOf(user_token))
  ask(CommonApi.loginOut, {}, logins[0].user_token)
  expect(alive()).toEqual([false, true, true])
  // Gives the account a portrait first; otherwise finding NO_PORTRAIT after the deletion would
  // prove nothing.
  userOf(logins[1].user_token)!.portrait = '/me.png'
  ask(CommonApi.unRegister, {}, logins[1].user_token)
  expect(alive()).toEqual([false, false, false])
  expect(authorRecord(logins[1].user_id)).toMatchObject({ user_name: '已注销用户', user_pic: NO_PORTRAIT })
  expect(logIn('13900000002').is_new_user).toBe(1)
})

test('a new account is of the platform that its guest has chosen, and a known one stays where it was', () => {
  const from = (platformId: number, phone = '13900000005') =>
    handlerOf(CommonApi.appLogin.path)?.({ phone, verify_code: sendCode(phone) }, undefined, { platformId })
  expect(from(5)).toMatchObject({ present_platform_id: 5, platform_name: '栖云市平台' })
  // The same phone comes back by way of platform 2 and is still of platform 5, where it was
  // created.
  expect(from(2)).toMatchObject({ present_platform_id: 5 })
})

// The first sign-in gets a provisional id and the request to bind. After the binding the same QQ
// account leads to the courier's own id, and the provisional one can't be used again.
test('a QQ account binds a phone once, and then signs in as its owner', () => {
  const { phone, id } = sampleUser('courier')
  const byQQ = () => ask(CommonApi.qqLogin, { open_id: 'qq', access_token: 'granted' })
  const { user_id, is_bind_phone } = byQQ()
  expect(is_bind_phone).toBe(2)
  const bind = () => ask(CommonApi.addQQBindPhone, { user_id: `${user_id}`, phone, verify_code: sendCode(phone) })
  bind()
  expect(bind).toThrow('授权已失效')
  expect(byQQ()).toMatchObject({ user_id: id, is_bind_phone: 1 })
})

test('a new number needs the old one proved and must be free', () => {
  const phone = '13900000003'
  const { user_token } = logIn(phone)
  const changeTo = (new_phone: string) =>
    ask(HomeApi.changeUserPhone, { new_phone, verify_code: sendCode(new_phone) }, user_token)
  // A good code for the new number isn't enough before the old one is proved. Once it is, a number
  // that belongs to someone else is still refused.
  expect(() => changeTo('13900000004')).toThrow('原手机号')
  ask(HomeApi.verifyOldPhone, { verify_code: sendCode(phone) }, user_token)
  expect(() => changeTo(sampleUser('buyer').phone)).toThrow('已被注册')
})
