/*
 * Plays the mobile carrier, which knows the number of the SIM card and vouches for it with a code.
 * A control changes the card, and both routes read the same object, so the next request sees the
 * new number.
 */
import { Hono } from 'hono'
import { API_PATH } from '@/api/client/operation'
import { refuseWaiting } from '../state/accounts'
import { Refusal } from '../answers'
import { control } from '../controls'
import { sampleUser } from '../region/users'
import { sendCode } from './sms'

const sim = { phone: sampleUser('buyer').phone }

control<typeof sim>('sim', {
  group: 'phone',
  title: 'Change the SIM card',
  hint: 'The number of the one-tap login. Empty: no card.',
  fields: { ...sim },
  run: ({ phone }) => void (sim.phone = String(phone ?? '')),
})

/** The one-tap login. Its request is the carrier's and not the app's, so it bears no signature. */
export const carrier = new Hono()
  .get('/phone/sim', (c) => c.json(sim))
  .get(`${API_PATH}Login/getOneClickPhone`, (c) => {
    try {
      // Comes before `sendCode`, so that a refused number gets no new code.
      refuseWaiting(sim.phone)
      return c.json({ code: 200, msg: 'success', data: { ...sim, verify_code: sendCode(sim.phone) } })
    } catch (error) {
      // This route answers refusals by itself, in the body and with the HTTP status left at 200.
      // Other errors are passed on.
      if (error instanceof Refusal) return c.json({ code: error.code, msg: error.message, data: error.data })
      throw error
    }
  })
