import assert from 'node:assert/strict'
import { readFileSync } from 'node:fs'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { button, openApp, signIn } from './app'

const TITLE = '老街收摊前的十分钟'
const LINK = '/api/H5Index/index#/Views/LocalInformation/Page/InformationDetail/InformationDetail?&id=2021&type=1'

async function write(page: Page, text: string) {
  await page.getByPlaceholder('我也说两句').fill(text)
  await button(page, '发送').tap()
}

test('a guest reads a shared article, signs in on the way, and is back at the comment that was being written', async (t) => {
  const { page, server } = await openApp(t)
  await page.goto(server.url + LINK)
  await page.getByRole('heading', { name: TITLE }).waitFor()
  await page.frameLocator('iframe').getByText('茶摊的水壶还热着').waitFor()
  await button(page, '说说你的见解...').tap()
  await write(page, '茶还热着')
  await signIn(page, server, '13800001234')
  await button(page, '发送').tap()
  await page.getByText('评论成功').waitFor()
})

test('what stands below a picture can be read while that is still coming', async (t) => {
  const half = readFileSync('assets/icon.png').subarray(0, 5000)
  const slow = createServer((_, response) => void setTimeout(() => response.write(half), 500)).listen(0)
  t.after(() => slow.close().closeAllConnections())
  const { page, server } = await openApp(t)
  const url = `http://localhost:${(slow.address() as AddressInfo).port}`
  await page.route('**/ovani/photo/*/2021.png', (route) => route.continue({ url }))
  await page.goto(server.url + LINK)
  const text = await (await page.waitForSelector('iframe')).contentFrame()
  await text!.waitForFunction(
    () => document.images[0]?.naturalWidth && innerHeight >= document.body.offsetHeight, // the frame is high enough
  )
})

test('a reader answers, likes and deletes in a thread, and a refused comment stays in its field', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/InformationDetail?id=2021&type=1`)
  const comment = page.getByText('那个晚来的是我家老头子').locator('xpath=ancestor::*[.//*[@role="button"]][1]')
  await page.getByRole('heading', { name: '共 4 条评论' }).waitFor()
  await page.frameLocator('iframe').getByText('茶摊的水壶还热着').waitFor() // it moves the comments as it comes
  await button(comment, '回复').tap()
  const refuse = await server.hold('localInformation/addCommentReply', { code: 2000, msg: '评论含有违规内容' })
  await write(page, '原来如此')
  const field = page.getByPlaceholder('我也说两句')
  await field.and(page.locator(':not(:focus)')).waitFor() // the waiting mark has taken the keyboard
  await Promise.all([page.getByText('评论含有违规内容').waitFor(), refuse()])
  await field.and(page.locator(':focus')).waitFor()
  assert.equal(await field.inputValue(), '原来如此')

  // What was typed as an answer to one reader doesn't come up as a comment.
  await field.blur()
  await button(page, '说说你的见解...').tap()
  assert.equal(await field.inputValue(), '')
  await field.blur()
  await button(comment, '回复').tap()
  await button(page, '发送').tap()
  await page.getByRole('heading', { name: '共 5 条评论' }).waitFor()

  await button(comment, '点赞 11').tap()
  await button(comment, '取消点赞 12').waitFor()
  await button(page, '删除').tap()
  await button(page.getByRole('dialog'), '确认').tap()
  await page.getByText('原来如此').waitFor({ state: 'detached' })
  await page.getByRole('heading', { name: '共 4 条评论' }).waitFor()
})

test('what an administrator has taken down closes again for whoever opens it', async (t) => {
  const { page, server } = await openApp(t, { user: 'administrator' })
  await page.goto(`${server.url}/#/InformationDetail?id=2020&type=1`)
  await button(page, '下架').tap()
  await button(page.getByRole('alertdialog'), '下架').tap()
  await page.getByText('下架成功').waitFor()

  const { page: reader } = await openApp(t, { user: 'buyer', server })
  await reader.goto(`${server.url}/#/InformationDetail?id=2020&type=1`)
  await reader.getByRole('status').getByText('内容不存在或已删除').waitFor()
  await reader.getByTestId('InformationDetail').waitFor({ state: 'detached' })
})
