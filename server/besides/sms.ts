/*
 * Makes and checks the codes that prove a phone number. `sendCode` stores one for each number,
 * `redeemCode` uses it up, and the control reads it for whoever is testing.
 */
import { randomInt } from 'node:crypto'
import { Refusal } from '../answers'
import { now } from '../clock'
import { control } from '../controls'

const VALID_MS = 5 * 60_000
const MOST_TRIES = 5

/** The last code of each number, the newest at the end. */
const sent = new Map<string, { code: string; until: number; tries: number }>()

export function sendCode(phone: string) {
  if (!/^1[3-9]\d{9}$/.test(phone)) throw new Refusal(2000, '请输入有效的手机号')
  // The upper bound is exclusive, so the code has six digits and no leading zero.
  const code = String(randomInt(100_000, 1_000_000))
  // A Map keeps the old place of a key that is set again. Deleting it first moves the number to
  // the end, where the control looks for the last code.
  sent.delete(phone)
  sent.set(phone, { code, until: now() + VALID_MS, tries: 0 })
  console.warn(`SMS to ${phone}: ${code}`)
  return code
}

/** Refuses the request unless this is the number's code, which counts once. */
export function redeemCode(phone: string, code: string) {
  // Without this, a missing code would equal the missing code of a number that was sent none, and
  // be accepted.
  if (!code) throw new Refusal(2000, '请输入验证码')
  const sms = sent.get(phone)
  // A try counts before the code is compared, so the fifth may still succeed and the sixth fails
  // even with the right code.
  if (sms && (now() > sms.until || ++sms.tries > MOST_TRIES)) throw new Refusal(2000, '验证码已失效，请重新获取')
  if (sms?.code !== code) throw new Refusal(2000, '验证码错误')
  sent.delete(phone)
}

control<{ phone?: string }>('sms', {
  group: 'people',
  title: 'Read an SMS code',
  hint: 'Any number can sign in, an unknown one as a new user. Without a number: the last code sent. It is valid for five minutes.',
  fields: { phone: '' },
  run({ phone }) {
    const sms = phone ? sent.get(phone) : [...sent.values()].at(-1)
    if (!sms) throw new Refusal(400, 'No code is waiting')
    return sms.code
  },
})
