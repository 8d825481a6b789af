import assert from 'node:assert/strict'
import test from 'node:test'
import { openApp, openScreen } from './app'

test('a seeker sees who invites them, and what they let go leaves its list and its count', async (t) => {
  const { page, server } = await openApp(t, { user: 'jobSeeker' })
  const link = (name: string) => page.getByRole('link', { name }).filter({ visible: true })
  await page.goto(`${server.url}/#/AdvertiseMine`)

  await link('投递记录').tap()
  await link('仓库管理员').tap()
  await page.getByText('已投简历').waitFor()
  await server.control('answerDelivery', { job_id: 2013, answer: 'refused' })
  await page.goBack()
  await page.getByText('待处理').nth(1).waitFor({ state: 'detached' })
  await page.getByRole('tab', { name: '被邀面试' }).tap()
  await link('仓库管理员').waitFor({ state: 'detached' })
  await link('前台接待').waitFor()
  assert.equal(await page.getByText('已邀面试').count(), 3)
  await page.goBack()

  await link('6 职位收藏').tap()
  await link('记账会计').hover() // waits until the row is at rest
  const { y } = (await link('记账会计').boundingBox())!
  await page.mouse.move(330, y + 20)
  await page.mouse.down()
  await page.mouse.move(130, y + 20, { steps: 5 })
  await page.mouse.up()
  await page.getByRole('button', { name: '删除' }).filter({ visible: true }).first().tap()
  await link('记账会计').waitFor({ state: 'detached' })
  await link('面包学徒').tap()
  await page.getByRole('button', { name: '收藏' }).tap()
  await page.getByText('取消收藏').waitFor()
  await page.goBack()
  await link('面包学徒').waitFor({ state: 'detached' })
  await page.goBack()
  await link('4 职位收藏').waitFor()

  await openScreen(page, 'AdvertiseFocusCompany')
  await link('澄溪清账财务咨询有限公司').tap()
  await page.getByRole('button', { name: '取消关注' }).tap()
  await page.getByRole('button', { name: '加关注' }).waitFor()
  await page.goBack()
  await link('澄溪清账财务咨询有限公司').waitFor({ state: 'detached' })
  await link('澄溪家门口超市有限公司').waitFor()
})
