import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { openApp, openScreen, openWidget } from './app'

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).tap()
const inText = (page: Page, words: string) => page.frameLocator('iframe').last().getByText(words).first()

test('a document that doesn’t load has a way back, and another try', async (t) => {
  const { page, server } = await openApp(t)
  await server.next({ path: 'common/getAgreement', drop: true })
  await page.goto(`${server.url}/#/NoticeIssue?type=6`)
  await page.getByText('点此重试').waitFor()
  await page.getByTestId('NoticeIssue').getByRole('button', { name: '返回' }).waitFor()
  await page.getByText('点此重试').tap()
  await inText(page, '服务内容').waitFor()
  await page.getByText('Ovani服务协议', { exact: true }).waitFor()
  assert.equal((await server.heard('getAgreement')).at(-1)?.fields.scene, '8')
})

test('an entry notice hands back the agreement, and only that', async (t) => {
  const { page, server } = await openApp(t)
  await page.clock.install()
  await page.goto(server.url)
  await page.waitForFunction('globalThis.openScreen')
  await page.evaluate(`openScreen('NoticeEntry', { comeType: 2, is_read: 2, readFn: (flag) => (window.told = flag) })`)
  await press(page, '确认')
  await page.getByText('您还没有同意入驻须知！').waitFor()
  assert.equal(await page.evaluate('window.told'), undefined)
  await page.getByText('《商家入驻须知》').tap()
  await page.clock.fastForward(2100)
  await press(page, '确认')
  await page.getByTestId('NoticeEntry').waitFor({ state: 'detached' })
  assert.equal(await page.evaluate('window.told'), 1)
})

test('an agreement is agreed to once its end was in view, a short one at once', async (t) => {
  const { page } = await openWidget(t, 'AgreementReadDialog')
  const isInColour = () =>
    page.waitForFunction(() =>
      [...document.querySelectorAll('[role=dialog] [role=button]')].some(
        (button) => getComputedStyle(button).backgroundColor === 'rgb(25, 209, 227)',
      ),
    )
  await press(page, '长协议')
  await inText(page, '取货').waitFor()
  await press(page, '确定')
  await page.getByText('请仔细阅读完《捎货接单协议》').waitFor()
  await page.waitForFunction(() => document.querySelector('iframe')!.offsetHeight > 500)
  await page.locator('iframe').evaluate((text) => text.scrollIntoView(false))
  await isInColour()
  await press(page, '确定')

  await press(page, '短协议')
  await inText(page, '按时出发').waitFor()
  await isInColour()
  await press(page, '确定')
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  assert.deepEqual(await page.getByTestId('chosen').allInnerTexts(), ['已同意', '已同意'])
})

test('a web page can’t lead the app elsewhere, and only web addresses are loaded', async (t) => {
  const { page, server } = await openApp(t)
  const body = `<body><script>try { top.location = 'about:blank' } catch { document.write('拦下了') }</script>`
  await page.route('http://localhost:1/**', (route) => route.fulfill({ contentType: 'text/html; charset=utf-8', body }))
  page.removeAllListeners('console') // the browser logs what it refuses
  await page.goto(server.url)
  await openScreen(page, 'Webview', { url: 'http://localhost:1/', title: 'VR看房' })
  await inText(page, '拦下了').waitFor()
  await openScreen(page, 'Webview', { url: 'javascript:alert(1)' })
  await page.getByText('数据努力更新中！').waitFor()
  await openScreen(page, 'Webview', { url: '<p>活动说明</p>', type: '2' })
  await inText(page, '活动说明').waitFor()
  await openScreen(page, 'Webview', { html_id: 3, type: 2 })
  await page.getByText('数据努力更新中！').nth(1).waitFor()
})
