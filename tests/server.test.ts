import assert from 'node:assert/strict'
import { once } from 'node:events'
import { get } from 'node:http'
import test from 'node:test'
import { sampleUser, tokenOf } from '../server/region/users'
import { sign } from '@/api/client/signature'
import { settings } from '@/config/settings'
import { openServer, regionTime } from './app'

const path = '/api/phone/ovaniService/common/getAgreement'

/** Calls the server as the app does, but for what is changed. */
function send(url: string, signed: object = {}, headers: Record<string, string> = {}, to = path, body = 'scene=9') {
  const text = {
    nonce: 0.5,
    timestamp: Date.now(),
    url: to,
    appkey: settings.appKey,
    userid: '',
    usersource: 1,
    usertoken: '',
    platformid: '',
    ...signed,
  }
  const joined = Object.entries(text).map((field) => field.join('='))
  return fetch(`${url}${to}?_timestamp=1&PREv1`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded', sign: sign(joined.join('&')), ...headers },
    body,
  })
}
const call = async (...request: Parameters<typeof send>) => (await send(...request)).status

test('the server holds the app to its contract', async (t) => {
  const { url, log, setClock } = await openServer(t, { time: regionTime() })
  assert.equal(await call(url), 200)
  assert.equal(await call(url, { usertoken: 'undefined', platformid: 3 }, { platformid: '3' }), 200, 'a guest')
  assert.equal(await call(url, {}, {}, `${path}s`), 404)
  assert.match(log.join(), /getAgreements/)
  assert.equal((await fetch(`${url}/v3/place/unknown?key=k`)).status, 404, 'an outside service')
  assert.match(log.join(), /place/)

  assert.equal(await call(url, {}, { sign: '' }), 403)
  assert.equal(await call(url, {}, { sign: sign('url=') }), 403)
  assert.equal(await call(url, {}, { usertoken: 'stolen' }), 403)
  assert.equal(await call(url, {}, { platformid: '3' }), 403)
  assert.equal(await call(url, { appkey: 'other' }), 403)
  assert.equal(await call(url, { url: path.toLowerCase() }), 403)
  const hoursAgo = (hours: number) => Date.now() - hours * 3_600_000
  assert.equal(await call(url, { timestamp: hoursAgo(23) }), 200, 'a phone whose clock is wrong')
  assert.equal(await call(url, { timestamp: hoursAgo(25) }), 403)
  await setClock(hoursAgo(25))
  assert.equal(await call(url), 403)
})

test('anyone may look, but what needs a user asks the others to sign in', async (t) => {
  const { url } = await openServer(t)
  const codes = (usertoken: string) =>
    Promise.all(
      [path, '/api/phone/ovaniService/system/addUserActivityLog'].map(
        async (to) => (await (await send(url, { usertoken }, { usertoken }, to)).json()).code,
      ),
    )
  assert.deepEqual(await codes(tokenOf(sampleUser('buyer'))), [200, 200])
  assert.deepEqual(await codes(''), [200, 5002])
  assert.deepEqual(await codes('unknown'), [200, 5002])
})

test('a share token turns back into its link, also amid other words; any other text does not', async (t) => {
  const { url } = await openServer(t)
  const ask = async (name: string, fields: Record<string, string>, usertoken = '') => {
    const to = `/api/phone/ovaniService/user/${name}`
    return (await send(url, { usertoken }, { usertoken }, to, String(new URLSearchParams(fields)))).json()
  }
  const share_url = '#/FriendPayOrder?order_id=3&a=%26'
  const { data } = await ask('createToken', { share_url }, tokenOf(sampleUser('buyer')))
  assert.deepEqual((await ask('exchangeUrl', { share_token: `看看 ${data.share_token}！` })).data, { share_url })
  assert.equal((await ask('exchangeUrl', { share_token: '￥12￥' })).code, 400)
})

test('no odd field or order breaks the server', async (t) => {
  const { url, log } = await openServer(t)
  const code = async (body: string) => (await (await send(url, {}, {}, path, body)).json()).code
  assert.equal(await code('scene=constructor'), 400)

  for (const order of ['next', 'clock'])
    for (const body of ['null', '{}', '{', '{"time": 1e99}'])
      assert.equal((await fetch(`${url}/test/${order}`, { method: 'POST', body })).status, 400, `${order} ${body}`)
  assert.equal(await code('scene=9'), 200)
  assert.deepEqual(log, [])
})

test('other websites can neither read the requests nor give orders', async (t) => {
  const { url } = await openServer(t)
  const origin = 'https://other.example'
  assert.equal((await fetch(`${url}/test/requests`, { headers: { origin } })).status, 403)
  assert.equal(
    (await fetch(`${url}/test/clock`, { method: 'POST', headers: { origin }, body: '{"time": 1}' })).status,
    403,
  )
  const [renamed] = await once(get(`${url}/test/requests`, { headers: { host: 'other.example' } }), 'response')
  assert.equal(renamed.resume().statusCode, 403)
})
