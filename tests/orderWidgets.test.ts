import assert from 'node:assert/strict'
import test from 'node:test'
import { opened, openWidget } from './app'

test('an unpaid order tells the right time after the page has slept', async (t) => {
  const { page } = await openWidget(t, 'StarRating')
  const start = Date.now()
  await page.clock.setFixedTime(start)
  await page.evaluate(() => (location.hash = 'AutoCancelCountdown'))
  assert.deepEqual((await page.getByTestId('states').innerText()).split('\n'), [
    '待支付(29分钟后自动取消订单)',
    '待支付(1天01小时00分钟后自动取消订单)',
    '已取消(系统超时取消)',
    '已取消',
    '待发货',
  ])
  await page.clock.setFixedTime(start + 2 * 3600_000)
  await page.getByText('(00分钟后自动取消订单)').waitFor()
  await page.getByText('(23小时00分钟后自动取消订单)').waitFor()
})

test('a review shows the score that it has, and opens its pictures at the touched one', async (t) => {
  const { page } = await openWidget(t, 'ReviewItem')
  const [goods, service] = [0, 1].map((place) => page.getByRole('article').nth(place))
  assert.match(await goods.innerText(), /好评[^]*卖家回复：谢谢/)
  assert.match(await service.innerText(), /中评/)
  assert.doesNotMatch(await service.innerText(), /卖家回复/)
  await goods.getByRole('button').nth(2).tap()
  await page.getByText(/3\s*\/\s*5/).waitFor()
})

test('the contact bar chats about the post, dials no empty number, and shares in fewer ways', async (t) => {
  const { page } = await openWidget(t, 'ContactBar')
  const press = (name: string) => page.getByRole('button', { name }).last().tap()
  await press('在线聊聊')
  assert.match(await opened(page), /^ChatPages {"id":7,"fromType":8,"customData":{"id":7,.*"homeFromType":5}/)
  await press('电话咨询')
  await page.getByText('电话号码为空').waitFor()
  await press('分享')
  await page.getByText('朋友圈').waitFor()
  assert.equal(await page.getByText(/钉钉|海报分享/).count(), 0)
})
