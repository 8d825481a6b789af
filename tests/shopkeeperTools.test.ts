import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { openApp, openScreen, paramsOf } from './app'
import { scan } from './scan'

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().tap()

test('goods recommended by a poster earn their shopkeeper a commission when a stranger scans it and buys', async (t) => {
  const { page, server } = await openApp(t, { user: 'shopkeeper' })
  const { page: stranger } = await openApp(t, { user: 'carOwner', server })
  await server.control('creditEarnings', { user: 'shopkeeper' }) // what others have bought before
  await page.goto(`${server.url}/#/ShopkeeperCenter`)
  const earned = await page.getByRole('link', { name: /￥.*总收益/ }).innerText()
  await press(page, '掌柜主推')

  const goods = page.getByTestId('ShopkeeperMainPush')
  await goods.getByText('河边四人夜宵套餐').waitFor()
  await goods.getByRole('button', { name: '立即分享' }).nth(3).tap()
  const code = page.getByRole('img', { name: '二维码' })
  await code.waitFor()
  await press(page, '立即分享')
  await press(page, '取消')
  await code.waitFor() // the poster is back
  const [poster] = await Promise.all([page.waitForEvent('download'), press(page, '保存图片')])
  await press(page, '好的')

  await stranger.clock.install()
  await stranger.goto((await scan(poster))!)
  for (const step of ['立即购买', '立即购买', '提交订单', '立即支付', '支付']) {
    await press(stranger, step)
    await stranger.clock.fastForward(2000)
  }
  await stranger.getByRole('button', { name: '回首页' }).waitFor()
  await server.control('creditEarnings', { user: 'shopkeeper' })
  await page.goBack()
  await page.getByText(`￥${(parseFloat(earned.slice(1)) + 8.4).toFixed(2)}`).first().waitFor()
})
