import assert from 'node:assert/strict'
import test from 'node:test'
import { button, opened, openWidget, stopTime } from './app'

test('a reply is liked and answered, and a refused answer stays in its field', async (t) => {
  const { page } = await openWidget(t, 'CommentThread', { user: 'buyer' })
  await button(page, '点赞 8').first().tap()
  await button(page, '取消点赞 9').waitFor()

  await button(page, '回复').nth(1).tap()
  const field = page.getByPlaceholder('回复@豆豆妈')
  await field.fill('广告位招租')
  await button(page, '发送').tap()
  await page.getByText('评论含有违规内容').waitFor()
  assert.equal(await field.inputValue(), '广告位招租')

  await field.fill('六点就开')
  await button(page, '发送').click()
  await page.getByText('回复@豆豆妈：六点就开').waitFor()
  await field.waitFor({ state: 'detached' })
  await button(page, '回复').nth(1).tap()
  assert.equal(await field.inputValue(), '')

  await page.getByRole('link', { name: '老罗牛肉面' }).first().tap()
  assert.equal(await opened(page), 'UserDetails {"user_id":1001}')
  await field.waitFor({ state: 'detached' })
})

test('replies come page by page, and only her own can be deleted', async (t) => {
  const { page } = await openWidget(t, 'CommentThread', { user: 'buyer' })
  for (const last of [20, 25]) {
    await button(page, '查看更多回复').tap()
    await page.getByText(`第${last}个报名`).waitFor()
  }
  assert.equal(await page.getByText(/第\d+个报名/).count(), 25)
  assert.equal(await button(page, '查看更多回复').count(), 0)
  assert.equal(await button(page, '删除').count(), 12 + 1) // not the one that was taken down
})

test('every like bursts once', async (t) => {
  const { page } = await openWidget(t, 'LikeBurst')
  await page.clock.install()
  await stopTime(page)
  for (const [name, bursts] of [
    ['点赞', 1],
    ['取消点赞', 0],
    ['点赞', 1],
  ] as const) {
    await button(page, name).dispatchEvent('click')
    assert.equal(await page.getByText('+1').count(), bursts)
  }
  await page.clock.resume()
  await page.getByText('+1').waitFor({ state: 'detached' })
})

test('an administrator takes a house down, at the second try', async (t) => {
  const { page, server } = await openWidget(t, 'TakedownButton', { user: 'administrator' })
  await button(page, '下架').tap()
  await page.getByText('温馨提示').waitFor()
  await server.control('next', { path: 'house/delMyHouse', drop: true })
  await button(page, '下架').last().tap()
  await page.getByText('网络不给力').first().waitFor()

  await server.control('next', { path: 'house/delMyHouse', code: 200, msg: '下架成功' })
  await button(page, '下架').last().tap()
  await page.getByText('下架成功，请自行刷新数据~').waitFor()
  await page.getByText('温馨提示').waitFor({ state: 'detached' })
  assert.deepEqual((await server.heard('delMyHouse')).at(-1)?.fields, { id: '1', type: '2', status: '2' })
})
