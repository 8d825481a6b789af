import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { openApp } from './app'

const tap = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().tap()

test('a video that is liked and commented on in its page shows both in the list', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/LocalInformationVideo`)
  const row = page.getByRole('article').filter({ hasText: '赵师傅的最后一个早班' })
  await row.getByText('赵师傅').tap()
  const bar = page.getByTestId('VideoComment').getByRole('toolbar')
  await bar.getByRole('button', { name: '点赞' }).tap()
  await bar.getByText('213').waitFor()
  await bar.getByRole('button', { name: '评论' }).tap() // the picture opens the field too
  await page.getByPlaceholder('我也说两句').fill('赵师傅辛苦了')
  await server.next({ path: 'localInformation/addCommentDiscuss', code: 2000, msg: '评论太频繁' })
  await tap(page, '发送')
  await page.getByText('评论太频繁').waitFor()
  await tap(page, '发送')
  await page.getByRole('heading', { name: '共 5 条评论' }).waitFor()
  assert.equal(await page.getByRole('button', { name: '删除' }).count(), 0)

  await tap(page, '返回')
  await row.getByRole('button', { name: '取消点赞' }).getByText('213').waitFor()
  await row.getByRole('button', { name: '评论' }).getByText('5').waitFor()
})

test('a reward of .5 that was cancelled is paid at the second try, and counted once', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/InformationDetail?id=2021&type=1`)
  await page.getByRole('button', { name: '打赏作者' }).dispatchEvent('click') // pictures above may still move it
  await tap(page, '其他金额')
  await tap(page, '确认')
  await page.getByText('请输入打赏金额').waitFor()
  await page.getByPlaceholder('请输入打赏金额').fill('.5')
  for (const end of ['取消', '支付']) {
    await tap(page, '确认')
    await page.getByText('¥0.5', { exact: true }).waitFor()
    await tap(page, '立即支付')
    await tap(page, end)
  }
  await page.getByText('打赏成功~').waitFor()
  await page.getByText('已有13人赞赏').waitFor()
  const sent = (await server.heard('addReward')).map(({ fields }) => fields)
  assert.deepEqual(sent, Array(2).fill({ news_id: '2021', reward_money: '0.5', pay_type: '1', source: '1' }))
})

test('a shared notice opens itself, and not the article of that number', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/AdvnformationDetail?id=2`)
  await tap(page, '分享')
  await tap(page, '朋友圈')
  const card = await page.getByRole('alertdialog', { name: '分享到朋友圈' }).innerText()
  const [link] = /http\S+/.exec(card)!

  const { page: guest } = await openApp(t, { server })
  await guest.goto(link)
  await guest.getByRole('heading', { name: '青澜制造业技工专场' }).waitFor()
})
