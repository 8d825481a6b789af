import { setTimeout as wait } from 'node:timers/promises'
import { Hono } from 'hono'
import { expo } from '../../app.json'
import { CommonApi } from '@/api/CommonApi'
import { serve } from '../answers'
import { control } from '../controls'

const own = { packageName: expo.android.package, certificates: ['sample'] }

/** A package here is only what the installer checks of it. */
const PACKAGES = new Map([
  ['genuine', own],
  ['other-name', { ...own, packageName: 'com.example.other' }],
  ['other-certificate', { ...own, certificates: ['other'] }],
])

const installed = { version: expo.version, content: '首页加载更快\n修复了一些已知问题', forced: false, file: 'genuine' }
let release = installed

control<Partial<typeof release>>('update', {
  group: 'platform',
  title: 'Offer an update',
  hint: `Then reload the app, which is ${expo.version}.`,
  fields: { version: '2.0.0', forced: false, file: [...PACKAGES.keys(), 'missing'] },
  run: (order) => void (release = { ...installed, ...order }),
})

const fileFor = (bits: number) => `/ovani/package/${release.file}/${bits}.apk`

serve(CommonApi.getAppVersion, () => {
  const { version, content, forced } = release
  return {
    android_update_version: version,
    android_is_force_update: forced ? 1 : 2,
    android_update_content: content,
    android_64_file: fileFor(64),
    android_32_file: fileFor(32),
    ios_version: version,
    ios_is_force_update: forced ? 1 : 2,
    ios_update_content: content,
  }
})

serve(CommonApi.PGY_Check, () => ({
  buildVersion: release.version,
  buildUpdateDescription: (release.forced ? 'vqx' : '') + release.content,
  downloadURL: fileFor(32),
}))

const [PIECES, PIECE_BYTES] = [20, 2048]

/** A download takes a second, so that its progress can be seen. */
export const packages = new Hono().get('/ovani/package/:file/:bits', (c) => {
  const identity = PACKAGES.get(c.req.param('file'))
  if (!identity) return c.notFound()
  const bytes = Buffer.from(JSON.stringify(identity).padEnd(PIECES * PIECE_BYTES))
  let sent = 0
  const body = new ReadableStream({
    async pull(stream) {
      await wait(1000 / PIECES)
      stream.enqueue(bytes.subarray(sent, (sent += PIECE_BYTES)))
      if (sent === bytes.length) stream.close()
    },
  })
  return c.body(body, 200, { 'Content-Type': 'application/octet-stream', 'Content-Length': `${bytes.length}` })
})
