import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { button, openApp, openScreen, pickPictures, pull } from './app'

const TEXT = '湖边的荷花开了'
const LINK = `https://example.com/${'lotus'.repeat(60)}`

const card = (page: Page) => page.getByRole('article').filter({ hasText: TEXT })

async function writePost(page: Page) {
  await openScreen(page, 'Upload')
  await page.getByPlaceholder('请输入动态内容').fill(TEXT + LINK)
}

async function writeComment(page: Page) {
  await button(page, '说说你的见解...').tap()
  await page.getByPlaceholder('我也说两句').fill('真好看')
  await button(page, '发送').tap()
}

test('one user publishes a post with pictures; another comments on it, likes it and takes it down', async (t) => {
  const { page: author, server } = await openApp(t, { user: 'buyer' })
  await server.control('posts', { count: 0 })
  await author.goto(`${server.url}/#/GroupIndex`)
  await writePost(author)
  await author.getByRole('radio', { name: '图片' }).tap()
  await button(author, '添加图片').tap()
  await pickPictures(author, 3)
  await author.getByText('3/9').waitFor()
  await author.getByRole('radio', { name: '图片' }).tap() // chosen again, it keeps the pictures
  await button(author, '发布').last().tap()
  await card(author).waitFor()

  const { page: reader } = await openApp(t, { user: 'administrator', server })
  await reader.goto(`${server.url}/#/GroupIndex`)
  await card(reader).waitFor()
  assert.equal(await button(card(reader), '查看图片').count(), 3)
  await card(reader).getByText(TEXT).tap()
  await writeComment(reader)
  await reader.getByRole('heading', { name: '共 1 条评论' }).waitFor()
  await button(reader.getByRole('toolbar'), '点赞').tap()
  await button(reader.getByRole('toolbar'), '取消点赞').waitFor()

  // The card knows of both without asking the server again.
  await button(reader, '返回').tap()
  for (const name of ['取消点赞', '评论']) await button(card(reader), name).getByText('1', { exact: true }).waitFor()

  await card(author).getByText(TEXT).tap()
  await author.getByText('真好看').waitFor()
  assert.ok((await author.getByText(LINK).last().boundingBox())!.width < 390)

  await card(reader).getByText(TEXT).tap()
  await button(reader, '下架').tap()
  await button(reader.getByRole('alertdialog'), '下架').tap()
  await reader.getByRole('alertdialog').waitFor({ state: 'detached' })
  await pull(reader, reader.getByRole('link').first())
  await reader.getByText('内容不存在或已删除').waitFor() // and no toast repeats it

  await openScreen(author, 'MyTidings')
  await card(author).getByText('申诉').waitFor()
})

test('a refused first page, post and comment lose nothing and can be tried again', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  const refuse = (path: string, msg: string) => server.next({ path: `ovaniGroup/${path}`, code: 2000, msg })
  await page.clock.install()
  await server.control('posts', { count: 0 })
  await refuse('getDiscussList', '系统维护中')
  await page.goto(`${server.url}/#/GroupIndex`)
  await page.getByText('点此重试').tap()
  await page.getByText('数据努力更新中！').waitFor()

  await writePost(page)
  await refuse('addHotTopic', '发布太频繁')
  await button(page, '发布').last().tap()
  await page.getByText('发布太频繁').waitFor()
  await page.clock.fastForward(2000)
  await server.next({ path: 'ovaniGroup/addHotTopic', lose: true })
  await button(page, '发布').last().tap()
  await button(page, '查看').tap()
  const own = page.getByTestId('MyTidings')
  await own.getByText(TEXT).waitFor()
  await button(page, '返回').last().tap()
  await own.waitFor({ state: 'detached' })
  await button(page, '返回').last().tap()
  await card(page).getByText(TEXT).tap()

  await refuse('addCommentDiscuss', '评论太频繁')
  await writeComment(page)
  await page.getByText('评论太频繁').waitFor()
  await page.getByRole('heading', { name: '共 0 条评论' }).waitFor()
  await server.next({ path: 'ovaniGroup/addCommentDiscuss', lose: true })
  await button(page, '发送').tap()
  await page.getByText('刚才的操作可能已经成功').waitFor()
  await button(page, '确定').tap()
  await page.getByRole('heading', { name: '共 1 条评论' }).waitFor()
  await page.getByText('真好看').waitFor()
})
