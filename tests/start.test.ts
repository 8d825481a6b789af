import assert from 'node:assert/strict'
import test from 'node:test'
import { build } from 'esbuild'
import type { Page } from 'playwright-core'
import type { Storage } from '../src/utils/Storage'
import { openApp } from './app'

const GET_AGREEMENT = 'common/getAgreement'

test('the app asks its server, with a signature that the server accepts', async (t) => {
  const { page, server } = await openApp(t)
  await page.goto(server.url)
  await page.getByText('Ovani服务隐私政策').waitFor()
  assert.deepEqual(
    (await server.heard()).map(({ path, fields }) => [path, fields]),
    [[`/api/phone/ovaniService/${GET_AGREEMENT}`, { scene: '9' }]],
  )
  assert.deepEqual(server.log, [])
})

test('a server that fails is asked again', async (t) => {
  const { page, server } = await openApp(t)
  await server.next({ path: GET_AGREEMENT, drop: true })
  await server.next({ path: GET_AGREEMENT, code: 2000, msg: '系统维护中' })
  await page.goto(server.url)
  await page.getByText('网络不给力').waitFor()
  await page.getByText('刷新').tap()
  await page.getByRole('status').getByText('系统维护中').waitFor()
  await page.getByText('刷新').tap()
  await page.getByText('Ovani服务隐私政策').waitFor()
})

test('in a wide window the app is a phone', async (t) => {
  const { page, server } = await openApp(t, { viewport: { width: 1200, height: 900 }, isMobile: false })
  await page.goto(`${server.url}/?system=ios`)
  const phone = page.frameLocator('iframe')
  await phone.getByText('Ovani服务隐私政策').waitFor()
  assert.equal(await phone.locator('body').evaluate(() => innerWidth), 390)
  assert.equal((await server.heard())[0].headers.isandroid, '2')
})

/** The app's own storage, running in the page. */
async function storageIn(page: Page) {
  const { outputFiles } = await build({
    entryPoints: ['src/utils/Storage.ts'],
    bundle: true,
    write: false,
    format: 'iife',
    globalName: 'app',
    resolveExtensions: ['.web.ts', '.ts', '.js'],
  })
  await page.addScriptTag({ content: outputFiles[0].text })
  return page.evaluateHandle('app.Storage') as ReturnType<typeof page.evaluateHandle<typeof Storage>>
}

test('a login outlives the page and can’t be read in the browser’s storage', async (t) => {
  const { page, server } = await openApp(t)
  const stored = () =>
    page.evaluate(async () => {
      const open = indexedDB.open('ovani')
      await new Promise((resolve) => (open.onsuccess = resolve))
      const values = open.result.transaction('values').objectStore('values').getAll()
      await new Promise((resolve) => (values.onsuccess = resolve))
      return JSON.stringify([values.result, { ...localStorage }])
    })
  await page.goto(server.url)
  const user = { user_id: 7, user_token: 'secret' }
  await (await storageIn(page)).evaluate((storage, record) => storage.save('AppUserInfo', record), user)
  assert.match(await stored(), /sealed:[0-9a-f]+/)
  assert.doesNotMatch(await stored(), /secret/)

  await page.reload()
  await page.getByText('Ovani服务隐私政策').waitFor()
  assert.equal((await server.heard(GET_AGREEMENT)).at(-1)?.headers.usertoken, 'secret')
  assert.deepEqual(await (await storageIn(page)).evaluate((storage) => storage.load('AppUserInfo')), user)
})
